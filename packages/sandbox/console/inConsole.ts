/*
 * Wraps the console's handlers in layers of checks. `forStaff` wants the admin role, `inMode` adds
 * an open mode, its CSRF token and a level, and `inGroup` ties a set of routes to one group; a
 * handler runs only when its layers have passed. Actions that need a passkey call `checkConfirmed`
 * themselves, which rebuilds the purpose with `purposeOf` and looks for an answer to it.
 */
import { allows } from "../../client/console/levels";
import type { ManageAction, ManageGroup, ManageLevel, ManagePayloads } from "../../client/core/api/console";
import { type Method, type Route, type SignedInCall, signedIn } from "../area";
import { Refusal } from "../Refusal";
import { optional, record, text } from "../read";
import { answeringKey, readResult } from "./ceremonies";
import type { OpenSession } from "./record";

type Handle = (call: SignedInCall) => unknown;

/** For the service's admins, in the open mode or not. */
export const forStaff = (method: Method, path: string, handle: Handle): Route =>
  signedIn(method, `/api/v1/b2b/manage${path}`, null, (call) => {
    if (call.account.role !== "admin") throw new Refusal(403, "FORBIDDEN", "The console is for the service's staff.");
    return handle(call);
  });

export function openSession({ world, session }: SignedInCall): OpenSession | null {
  const open = world.console.sessions.get(session);
  if (!open) return null;
  // The earlier limit wins. With `expires_at` at 12:00 and 600 idle seconds, a last call at 10:20
  // ends the mode at 10:30, while one at 11:55 ends it at 12:00.
  const ends = Math.min(Date.parse(open.view.expires_at), open.last_call + open.view.idle_seconds * 1000);
  return ends > world.clock() ? open : null;
}

export const modeClosed = () => new Refusal(401, "MANAGE_SESSION_REQUIRED", "Open the mode first.");

/** For the open mode; `right` is the group and the level that it takes. */
export const inMode = (method: Method, path: string, right: [ManageGroup, ManageLevel] | null, handle: Handle): Route =>
  forStaff(method, path, (call) => {
    const open = openSession(call);
    if (!open || call.headers.get("x-manage-csrf-token") !== open.view.csrf_token) throw modeClosed();
    // Set before the level is checked, so a call refused for its level still keeps the mode from
    // idling out.
    open.last_call = call.world.clock();
    if (right && !allows(open.view.groups[right[0]], right[1]))
      throw new Refusal(403, "FORBIDDEN", "The level is too low.");
    return handle(call);
  });

/** The routes of one group: its lists, its plain actions and those that are confirmed with a passkey. */
export const inGroup = (group: ManageGroup) => ({
  read: (path: string, handle: Handle) => inMode("GET", path, [group, "read"], handle),
  low: (path: string, handle: Handle) => inMode("POST", path, [group, "low"], handle),
  // The level alone asks for no passkey; a handler that needs one must call `checkConfirmed`
  // before it changes anything.
  high: (path: string, handle: Handle) => inMode("POST", path, [group, "high"], handle),
});

/**
 * Sorting makes the order of the payload's keys irrelevant: `{b: 1, a: 2}` and `{a: 2, b: 1}` both
 * give `[["a",2],["b",1]]`. Only the top level is sorted, so nested objects must keep their order.
 */
export const purposeOf = (action: string, target: string | null, payload: object): string =>
  JSON.stringify([action, target, Object.entries(payload).sort(([a], [b]) => a.localeCompare(b))]);

/**
 * Optional, so that a body without a confirmation reaches the 409 in `checkConfirmed`, which tells
 * the client to ask for a passkey.
 */
const readConfirmed = record({ confirmation: optional(record({ ceremony_id: text(), assertion: readResult })) });

/** Refuses unless the call carries a passkey's answer to exactly these values. */
export function checkConfirmed<A extends ManageAction>(
  call: SignedInCall,
  action: A,
  target: string | null,
  payload: ManagePayloads[A],
): void {
  const { confirmation } = readConfirmed(call.body);
  const purpose = purposeOf(action, target, payload);
  if (!confirmation || !answeringKey(call, confirmation.ceremony_id, purpose, confirmation.assertion)) {
    throw new Refusal(409, "MANAGE_CONFIRMATION_REQUIRED", "Confirm the action with a passkey.");
  }
}

export function found<T>(thing: T | null | undefined): T {
  // Loose equality catches null and undefined alike, while 0, false and an empty string pass as
  // found.
  if (thing == null) throw new Refusal(404, "NOT_FOUND", "There is no such record.");
  return thing;
}

export const placeNamed = ({ world }: Pick<SignedInCall, "world">, placeId: string) =>
  found(world.places.find(({ id }) => id === placeId));
