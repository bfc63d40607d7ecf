/*
 * Lets a staff account into the console and manages its passkeys. An account without a key enrols
 * one, opens the mode with its password and a passkey, and inside the mode may add, list or revoke
 * keys and start confirmations. Each passkey exchange takes two requests, one that starts a
 * ceremony and one that answers it, tied together by the ceremony's id and purpose. Keys and open
 * modes live in `world.console`, the modes keyed by the account's own session. Routes needed
 * before the mode opens, or to get it back, use `forStaff`; the others use `inMode`.
 */
import { randomUUID } from "node:crypto";
import type { ManageKey, ManageSession, ManageStatus } from "../../client/core/api/console";
import { endSessionsOf, secret } from "../account/sessions";
import { HOUR } from "../almaty";
import type { Route, SignedInCall } from "../area";
import { ENROLLMENT_CODE } from "../demoAccounts";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { nullable, optional, record, text } from "../read";
import { answeringKey, keysOf, readResult, startCreation, startRequest, takeCeremony } from "./ceremonies";
import { checkConfirmed, forStaff, found, inMode, modeClosed, openSession, purposeOf } from "./inConsole";

const SESSION_MS = 2 * HOUR;

const readEnrollment = record({ code: text(), password: text() });
const readKey = record({ ceremony_id: text(), name: text(60, 1), credential: readResult });
/**
 * Reads the same body as `readKey` once more, only for the attachment, which may be absent.
 */
const readAttachment = record({ credential: record({ authenticatorAttachment: optional(text()) }) });
const readOpening = record({ ceremony_id: text(), password: text(), assertion: readResult });
const readConfirmationStart = record({
  action: text(),
  target: nullable(text()),
  // `Object` turns null into `{}`, so an action without a payload gets the same purpose as a
  // `checkConfirmed` call with `{}`.
  payload: (value): object => Object(value),
});

const mismatch = () => new Refusal(422, "MANAGE_VERIFICATION_FAILED", "The password or the passkey does not match.");
/**
 * Makes codes comparable however they were typed: "ab-o1 l" becomes "ABO1L", then "AB01L", then
 * "AB011". The capitals must come first, as the later patterns match capitals only.
 */
const symbolsOf = (code: string) => code.replace(/[\s-]/g, "").toUpperCase().replace(/O/g, "0").replace(/[IL]/g, "1");

function status(call: SignedInCall): ManageStatus {
  const view = openSession(call)?.view;
  // Picks three fields by hand, which keeps the CSRF token out of an answer that is given without
  // one.
  const session = view && { opened_at: view.opened_at, expires_at: view.expires_at, key_name: view.key_name };
  return { keys: keysOf(call).length, session: session ?? null };
}

function enrol(call: SignedInCall) {
  const { code, password } = readEnrollment(call.body);
  if (password !== call.account.password) throw mismatch();
  // Only the first key comes in by code. An account that has a key gets the same refusal as a
  // wrong code, and adds more through `/keys/registration`.
  if (keysOf(call).length > 0 || symbolsOf(code) !== symbolsOf(ENROLLMENT_CODE)) {
    throw new Refusal(422, "MANAGE_ENROLLMENT_INVALID", "The code is not valid.");
  }
  return startCreation(call);
}

function addKey(call: SignedInCall) {
  const { world, account, body } = call;
  const { ceremony_id, name, credential } = readKey(body);
  // The password or the confirmation was checked when the ceremony started, so here the ceremony
  // alone admits the key.
  if (!takeCeremony(call, ceremony_id, "creation", credential)) throw mismatch();
  // Looks through the keys of all accounts, so one credential cannot serve two of them.
  if (world.console.keys.some(({ credential_id }) => credential_id === credential.id)) {
    throw new Refusal(409, "MANAGE_KEY_EXISTS", "This passkey is there already.");
  }
  world.console.keys.push({
    id: randomUUID(),
    account_id: account.id,
    credential_id: credential.id,
    name,
    created_at: instant(world.clock()),
    last_used_at: null,
    backed_up: readAttachment(body).credential.authenticatorAttachment === "platform",
  });
  return { name };
}

function startOpening(call: SignedInCall) {
  if (keysOf(call).length === 0) throw new Refusal(409, "MANAGE_KEY_REQUIRED", "Add a passkey first.");
  return startRequest(call, "opening");
}

function open(call: SignedInCall): ManageSession {
  const { world, account, session, body } = call;
  const { ceremony_id, password, assertion } = readOpening(body);
  const key = answeringKey(call, ceremony_id, "opening", assertion);
  if (!key || password !== account.password) throw mismatch();
  // One reading of the clock serves all three times: a mode opened at 10:00 expires at 12:00 and
  // counts 10:00 as its last call.
  const now = world.clock();
  const view = {
    opened_at: instant(now),
    expires_at: instant(now + SESSION_MS),
    key_name: key.name,
    csrf_token: secret(),
    ...world.console.terms,
  };
  // Opening again in the same session replaces the former mode, and its token stops working.
  world.console.sessions.set(session, { view, last_call: now });
  return view;
}

/**
 * Asks for no CSRF token, because it is how a client that lost the token gets it back. It counts
 * as a call against the idle limit but leaves `expires_at` as it was.
 */
function restore(call: SignedInCall): ManageSession {
  const session = openSession(call);
  if (!session) throw modeClosed();
  session.last_call = call.world.clock();
  return session.view;
}

function revoke(call: SignedInCall) {
  const { world, account, param } = call;
  // The search covers the caller's own keys, so the id of another account's key gives 404.
  const key = found(keysOf(call).find(({ id }) => id === param("keyId")));
  checkConfirmed(call, "key_revoke", key.id, {});
  if (keysOf(call).length === 1) throw new Refusal(409, "MANAGE_LAST_KEY", "The last passkey stays.");
  world.console.keys = world.console.keys.filter((other) => other !== key);
  endSessionsOf(world, account.id);
}

export const entryRoutes: Route[] = [
  forStaff("GET", "/status", status),
  forStaff("POST", "/keys/enrollment", enrol),
  forStaff("POST", "/keys", addKey),
  forStaff("POST", "/session/options", startOpening),
  forStaff("POST", "/session", open),
  forStaff("GET", "/session", restore),
  inMode("DELETE", "/session", null, ({ world, session }) => void world.console.sessions.delete(session)),
  inMode("POST", "/confirmations", null, (call) => {
    const { action, target, payload } = readConfirmationStart(call.body);
    // The purpose is fixed here; the action itself must later rebuild the same one from its own
    // values.
    return startRequest(call, purposeOf(action, target, payload));
  }),
  inMode("GET", "/keys", null, (call) => ({
    items: keysOf(call).map(({ account_id, credential_id, ...key }): ManageKey => key),
  })),
  inMode("POST", "/keys/registration", null, (call) => {
    checkConfirmed(call, "key_add", null, {});
    return startCreation(call);
  }),
  inMode("POST", "/keys/:keyId/revoke", null, revoke),
];
