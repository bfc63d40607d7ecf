/*
 * Tests the console through its HTTP calls, on a clock that the tests move by hand. Before each
 * test a new world gets an admin's web session, one enrolled key and an opened manage session, in
 * that order. The ceremony helper plays the device, call sends the current headers, and said
 * shortens a reply to "ok" or its error code.
 */
import assert from "node:assert/strict";
import { randomUUID } from "node:crypto";
import { beforeEach, test } from "node:test";
import { startWebSession } from "../account/sessions";
import { MINUTE } from "../almaty";
import { areas } from "../areas";
import { createWorld } from "../createWorld";
import { ENROLLMENT_CODE } from "../demoAccounts";
import { sandboxApp } from "../server/sandboxApp";
import type { World } from "../world";

const PASSWORD = "vorodaze-1";

/**
 * The world reads this variable through a closure, so adding to it moves time on without waiting.
 */
let now: number;
let world: World;
let app: ReturnType<typeof sandboxApp>;
let headers: Record<string, string>;

async function call(method: string, path: string, body?: object) {
  const response = await app.request(`/api/v1/b2b/manage/${path}`, {
    method,
    headers: { ...headers, "X-Request-ID": randomUUID() },
    body: body && JSON.stringify(body),
  });
  // A reply without a body is read as an empty object, so that parsing does not fail on it.
  const answer = JSON.parse((await response.text()) || "{}");
  return { answer, said: response.ok ? "ok" : answer.code };
}
const said = async (...request: Parameters<typeof call>) => (await call(...request)).said;

/** Begins a ceremony and answers it as a device would. */
async function ceremony(path: string, body?: object, id = "key") {
  // The client data holds nothing but the challenge, since that is all takeCeremony looks for.
  // Another id than "key" answers as a device the account has not enrolled.
  const { ceremony_id, public_key } = (await call("POST", path, body)).answer;
  const clientDataJSON = Buffer.from(JSON.stringify({ challenge: public_key.challenge })).toString("base64url");
  return { ceremony_id, assertion: { id, response: { clientDataJSON } } };
}

async function open() {
  const { answer } = await call("POST", "session", { ...(await ceremony("session/options")), password: PASSWORD });
  // Kept in the shared headers, so later calls carry it; opening again replaces the token.
  headers["X-Manage-CSRF-Token"] = answer.csrf_token;
}

beforeEach(async () => {
  now = Date.parse("2026-03-18T15:00:00+05:00");
  world = createWorld(() => now);
  app = sandboxApp(areas, world);
  const admin = world.accounts.find(({ role }) => role === "admin");
  assert.ok(admin);
  const { cookie, csrf } = startWebSession(world, admin, "partner");
  headers = { Cookie: `tavo_session=${cookie}`, "X-CSRF-Token": csrf };
  // The enrolled credential gets the default id "key", the one with which open and the
  // confirmations then answer.
  const { ceremony_id, assertion } = await ceremony("keys/enrollment", { code: ENROLLMENT_CODE, password: PASSWORD });
  await call("POST", "keys", { ceremony_id, name: "Mac", credential: assertion });
  await open();
});

test("the code enrols only the first key, and the last key stays", async () => {
  // The setup has already used the code for the first key, so the same code and password are
  // refused now.
  assert.equal(
    await said("POST", "keys/enrollment", { code: ENROLLMENT_CODE, password: PASSWORD }),
    "MANAGE_ENROLLMENT_INVALID",
  );
  const target = world.console.keys[0]?.id;
  // The confirmation matches the call, so the refusal comes from this being the last key and not
  // from the confirmation.
  const confirmation = await ceremony("confirmations", { action: "key_revoke", target, payload: {} });
  assert.equal(await said("POST", `keys/${target}/revoke`, { confirmation }), "MANAGE_LAST_KEY");
});

test("a confirmation holds once, for its own action, target, values and key", async () => {
  const start = { action: "group_rename", target: "g", payload: { report_id: null, name: "Друзья" } };
  const rename = (confirmation: object) =>
    said("POST", "groups/g/rename", { name: "Друзья", report_id: null, confirmation });
  // Each round departs from the right confirmation in one member only, so each refusal proves that
  // this member is compared.
  for (const other of [{ action: "guest_ban" }, { target: "h" }, { payload: { report_id: null, name: "Враги" } }]) {
    assert.equal(await rename(await ceremony("confirmations", { ...start, ...other })), "MANAGE_CONFIRMATION_REQUIRED");
  }
  // Everything fits except the credential, which is none of the account's keys.
  assert.equal(await rename(await ceremony("confirmations", start, "stranger")), "MANAGE_CONFIRMATION_REQUIRED");
  const confirmation = await ceremony("confirmations", start);
  assert.equal(await rename(confirmation), "ok");
  // The very same confirmation fails the second time, because its ceremony was spent by the first.
  assert.equal(await rename(confirmation), "MANAGE_CONFIRMATION_REQUIRED");
});

test("calls keep the mode open, the status does not", async () => {
  // With ten idle minutes allowed, the keys call at minute 9 starts the count again. The status at
  // minute 18 still finds the session, and at minute 19 ten minutes have passed since that call.
  // Had the first status call renewed the session, it would still be open then.
  now += 9 * MINUTE;
  assert.equal(await said("GET", "keys"), "ok");
  now += 9 * MINUTE;
  assert.notEqual((await call("GET", "status")).answer.session, null);
  now += MINUTE;
  assert.equal((await call("GET", "status")).answer.session, null);
  assert.equal(await said("GET", "keys"), "MANAGE_SESSION_REQUIRED");
});

test("a call above the group's level is refused", async () => {
  // The terms are set before opening anew, so that the session under test begins with them. "read"
  // allows the list of claims but not a rejection, and reports, whose group has no level here,
  // cannot even be listed.
  world.console.terms = { groups: { claims: "read" }, idle_seconds: 600 };
  await open();
  assert.equal(await said("GET", "claims?status=pending"), "ok");
  assert.equal(await said("POST", `claims/${world.claims[0]?.id}/reject`, { admin_notes: null }), "FORBIDDEN");
  assert.equal(await said("GET", "reports?status=open"), "FORBIDDEN");
});
