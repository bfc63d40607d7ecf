/*
 * Runs Control through its routes on a test cabinet: switches it on, reads the feed and follows
 * the findings into their trails. The shared helper also hands out the world itself, so a test can
 * change consents or terms between requests and see the next answer differ.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { ControlFeed, ControlTrail } from "../../../client/core/api/reports/control";
import { FIRST_PLACE } from "../../demoPlaces";
import { staffOf } from "../../till/staff/staffOf";
import { testCabinet } from "../../till/testCabinet";
import { THRESHOLDS } from "./thresholds";

const ON = { version: 1, staff_consents: true };

function control() {
  const { world, call } = testCabinet();
  const send = <T>(method: string, path: string, body?: unknown) => call<T>(method, `/../control/${path}`, body);
  const feed = async (query = "") => (await send<ControlFeed>("GET", `feed${query}`)).answer;
  const findings = async () => {
    // One feed answer spans seven days, so a second request with an earlier last day is needed to
    // reach the other week.
    const weeks = [await feed(), await feed("?day=2026-03-11")];
    return weeks.flatMap(({ days = [] }) => days).flatMap((day) => day.findings ?? []);
  };
  return { world, send, feed, findings };
}

test("two weeks hold every rule and every kind of step, and each trail frames its finding", async () => {
  const { send, findings } = control();
  await send("POST", "switch", ON);
  const all = await findings();
  // THRESHOLDS has a key for every rule, so a rule that yields no finding in the demo weeks fails
  // here.
  assert.deepEqual(new Set(all.map(({ rule }) => rule)), new Set(Object.keys(THRESHOLDS)));
  const kinds = new Set<string>();
  for (const { id, trail } of all) {
    const { steps } = (await send<ControlTrail>("GET", `${trail.kind}s/${trail.id}?finding=${id}`)).answer;
    assert.ok(
      steps.some((step) => step.in_finding),
      id,
    );
    for (const { kind } of steps) kinds.add(kind);
  }
  // Order trails can give 17 kinds of step and shift trails 6. Only trails with a finding are
  // opened, so each kind has to occur in one of those.
  assert.equal(kinds.size, 23, [...kinds].join(" "));
});

test("a name leaves the findings with its consent mark", async () => {
  const { world, send, findings } = control();
  await send("POST", "switch", ON);
  assert.match(JSON.stringify(await findings()), /Сауле Ибраева/);
  // Consent is read when findings are requested, so clearing it changes the next answer. The
  // pattern's opening quote keeps discount_name from matching.
  for (const member of staffOf(world, FIRST_PLACE).members) member.consent = null;
  assert.doesNotMatch(JSON.stringify(await findings()), /"name":/);
});

test("Control comes on only under the present terms, after the staff-data terms", async () => {
  const { world, send, feed } = control();
  assert.equal((await send("POST", "switch", { ...ON, version: 2 })).said, "409 CONTROL_TERMS_VERSION");
  assert.deepEqual((await feed()).days, []);
  staffOf(world, FIRST_PLACE).terms.accepted = null;
  assert.equal((await send("POST", "switch", ON)).said, "403 STAFF_TERMS_REQUIRED");
  assert.equal((await feed()).switch?.state, "staff_terms");
});
