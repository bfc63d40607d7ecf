/*
 * Runs the setup routes against a test cabinet with a demo till, whose contents the expected
 * numbers rely on. Each test makes its own cabinet, so the keys, devices and clock of one don't
 * reach another.
 */
import assert from "node:assert/strict";
import { randomUUID } from "node:crypto";
import { test } from "node:test";
import type { OneTimeSecret, TillPairing, TillSettings, TillSummary } from "../../../client/core/api/ownTill/till";
import { MINUTE } from "../../almaty";
import { testCabinet } from "../testCabinet";
import { pairDevice } from "./deviceRoutes";

test("settings keep their register, take a repeat, and refuse a stale version or a register that isn't connected", async () => {
  const { call } = testCabinet();
  // No provider is named, so the answer must keep the demo till's "rekassa". Its settings start at
  // version 1.
  const body = {
    service_bp: 0,
    day_cutoff: "05:00",
    tax_mode: "vat",
    vat_bp: 1200,
    auto_send: false,
    expected_version: 1,
  };
  const save = (change = {}) => call<TillSettings>("PUT", "/settings", { ...body, ...change });
  const { answer } = await save();
  assert.deepEqual([answer.fiscal_provider, answer.version], ["rekassa", 2]);
  assert.deepEqual((await save()).answer, answer);
  assert.equal((await save({ service_bp: 1 })).said, "409 TILL_VERSION_CONFLICT");
  // The current version 2 is sent here, so that the refusal comes from the unconnected register
  // and not from the version.
  assert.equal((await save({ fiscal_provider: "webkassa", expected_version: 2 })).said, "409 TILL_STATE_INVALID");
});

test("a key's secret is given once, and a venue has five keys at most", async () => {
  const { call, get } = testCabinet();
  const issue = (id = randomUUID()) => call<OneTimeSecret>("POST", "/api-keys", { id, name: "Сайт", scopes: ["menu"] });
  const id = randomUUID();
  const { secret } = (await issue(id)).answer;
  assert.ok(secret);
  assert.deepEqual(await issue(id), { answer: {}, said: "ok" });
  assert.ok(!JSON.stringify(await get("/api-keys")).includes(secret));
  // Together with the key issued above, three more succeed and the next fails, so the demo till
  // begins with one live key of the five.
  for (const said of ["ok", "ok", "ok", "409 TILL_STATE_INVALID"]) assert.equal((await issue()).said, said);
});

test("a pairing code works once, and for ten minutes", async () => {
  const { world, time, call, get } = testCabinet();
  const issue = async () =>
    (await call<TillPairing>("POST", "/devices/pairing", { name: "Зал 3", mode: "hall" })).answer;
  const [used, late] = [await issue(), await issue()];
  pairDevice(world, used);
  assert.throws(() => pairDevice(world, used));
  // Exactly ten minutes is already too late, because the expiry must lie after the clock.
  time.now += 10 * MINUTE;
  assert.throws(() => pairDevice(world, late));
  // Six devices stood there before, and only the first code added one.
  assert.equal((await get<TillSummary>("")).devices, 7);
});
