/*
 * Checks how the till's catalogue treats repeated calls, old versions and records shared between
 * two places. Calls go through `testCabinet`, and the results are then read from the same world.
 * The steps within a test build on one another, so their order matters.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { TillShareResult } from "../../../client/core/api/ownTill/tillSalesRules";
import { FIRST_PLACE, SECOND_PLACE } from "../../demoPlaces";
import { testCabinet } from "../testCabinet";
import { catalogueOf } from "./catalogueOf";

test("a station that arrives twice is stored once, and an old version is refused", async () => {
  const { call, world } = testCabinet();
  const fields = { name: "Тандыр", kind: "kitchen", printer: null, active: true };
  const create = async (name: string) => (await call("POST", "/stations", { id: "s", ...fields, name })).said;
  const rename = async (name: string) =>
    (await call("PUT", "/stations/s", { ...fields, name, expected_version: 1 })).said;
  const conflict = "409 TILL_VERSION_CONFLICT";
  // All three use the id "s": the second is an exact repeat, the third brings another name and
  // conflicts.
  assert.deepEqual([await create("А"), await create("А"), await create("Б")], ["ok", "ok", conflict]);
  // Each rename expects version 1. The first makes it 2, the second repeats an accepted change,
  // and the third is a new change on an old version. The stored version stays 2, so the repeat did
  // not count.
  assert.deepEqual([await rename("В"), await rename("В"), await rename("Г")], ["ok", "ok", conflict]);
  const stored = catalogueOf(world, FIRST_PLACE).stations.filter(({ id }) => id === "s");
  assert.deepEqual(stored, [{ ...fields, id: "s", name: "В", version: 2 }]);
});

test("sharing links a namesake, adds what is missing and answers a repeat alike; unsharing leaves the copies", async () => {
  const { call, world } = testCabinet();
  const staffDiscounts = () =>
    world.places
      .flatMap(({ id }) => catalogueOf(world, id).discounts)
      .filter(({ name }) => name === "Сотрудникам")
      .map(({ network_id }) => network_id);
  // The second place's only discount has a namesake in the first place, hence one linked and none
  // added.
  const own = catalogueOf(world, SECOND_PLACE).discounts[0];
  const step = (name: string) => call<TillShareResult>("POST", `/discounts/${own?.id}/${name}`, {}, SECOND_PLACE);

  const { answer } = await step("share");
  assert.deepEqual({ ...answer, network_id: null }, { network_id: null, places: 2, added: 0, linked: 1 });
  assert.deepEqual((await step("share")).answer, answer);
  assert.deepEqual(staffDiscounts(), Array(2).fill(answer.network_id));
  await step("unshare");
  assert.deepEqual(staffDiscounts(), [null, null]);

  const birthday = catalogueOf(world, FIRST_PLACE).discounts[1];
  // The second place has no such discount, so it gets a copy at position 1, behind its own at 0.
  assert.equal((await call<TillShareResult>("POST", `/discounts/${birthday?.id}/share`, {})).answer.added, 1);
  const { name, percent_bp, position } = catalogueOf(world, SECOND_PLACE).discounts[1] ?? {};
  assert.deepEqual([name, percent_bp, position], ["День рождения", 1500, 1]);

  // A namesake that belongs to another share blocks this one.
  for (const discount of catalogueOf(world, FIRST_PLACE).discounts) discount.network_id = "another";
  assert.equal((await step("share")).said, "409 TILL_STATE_INVALID");
  // The right to all places is checked before the state, so the answer turns from 409 to 403.
  Object.assign(world.accounts[0] ?? {}, { place_ids: [SECOND_PLACE] });
  assert.equal((await step("share")).said, "403 FORBIDDEN");
});
