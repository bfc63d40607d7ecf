/**
 * How an area of the sandbox is written.
 *
 * An area is a list of routes and a record of acts, named in `areas.ts`. Its data are one sub-record of the World,
 * made by its `demo…` function; its rules are plain functions over the World.
 *
 *   export const bookingsArea: Area = {
 *     routes: [
 *       inPlace("GET", "/bookings", "bookings", ({ world, place, query }) => bookingsPage(world, place, query)),
 *       signedIn("PATCH", "/api/v1/b2b/bookings/:bookingId/status", "bookings", ({ world, account, param, body }) =>
 *         changeStatus(world, account, param("bookingId"), readStatusChange(body))),
 *     ],
 *     acts: { booking: (world, body) => addBooking(world, body) },   // POST /sandbox/acts/booking
 *   };
 *
 * - `open` asks for no session, `signedIn` for an active account with the capability (null: any), `inPlace` also for a
 *   venue of that account: its path goes on behind `/api/v1/b2b/places/:placeId`. Elsewhere call `placeOf`.
 * - `keyed(route)`: the call carries an Idempotency-Key; a repeat gets the first answer and the handler doesn't run.
 *   For ids made by the client and for `expected_version` see `repeats.ts`.
 * - `cookieAlone(route)`: for pictures and files that the browser fetches by itself.
 * - `body` is unknown until a reader of `read.ts` has checked it.
 * - Handlers and acts are synchronous: no call sees another one half done. Check everything first, then change the World.
 * - A value is answered as 200 JSON, undefined as 204, a `Response` as it is; `throw new Refusal(409, "CODE")` says no.
 */
import type { Capability } from "../client/core/api/session";
import { Refusal } from "./Refusal";
import type { Account, Place, Session, World } from "./world";

export type Area = { routes: Route[]; acts: Record<string, Act> };
export type Act = (world: World, body: unknown) => unknown;
export type Method = "GET" | "POST" | "PUT" | "PATCH" | "DELETE";

export type Call = {
  world: World;
  /** The address that the client used: "http://localhost:4100". */
  origin: string;
  headers: Headers;
  param: (name: string) => string;
  query: URLSearchParams;
  body: unknown;
  /** The body as it came. A picture has no `body`. */
  bytes: Uint8Array<ArrayBuffer>;
};
export type SignedInCall = Call & { account: Account; session: Session };
export type PlaceCall = SignedInCall & { place: Place };

type RouteBase = { method: Method; path: string; keyed?: true; cookieAlone?: true };
export type Route = RouteBase &
  (
    | { access: "open"; handle: (call: Call) => unknown }
    | { access: "signedIn"; capability: Capability | null; handle: (call: SignedInCall) => unknown }
  );

export function open(method: Method, path: string, handle: (call: Call) => unknown): Route {
  return { method, path, access: "open", handle };
}

export function signedIn(
  method: Method,
  path: string,
  capability: Capability | null,
  handle: (call: SignedInCall) => unknown,
): Route {
  return { method, path, access: "signedIn", capability, handle };
}

export function inPlace(
  method: Method,
  path: string,
  capability: Capability | null,
  handle: (call: PlaceCall) => unknown,
): Route {
  return signedIn(method, `/api/v1/b2b/places/:placeId${path}`, capability, (call) =>
    handle({ ...call, place: placeOf(call.world, call.account, call.param("placeId")) }),
  );
}

export function keyed(route: Route): Route {
  return { ...route, keyed: true };
}

/** Pictures and prepared files: the browser fetches them itself, without the CSRF token. */
export function cookieAlone(route: Route): Route {
  return { ...route, cookieAlone: true };
}

/** The venue, if it is one of the account's. */
export function placeOf(world: World, account: Account, placeId: string): Place {
  const place = world.places.find(({ id }) => id === placeId);
  if (!place || !account.place_ids.includes(place.id))
    throw new Refusal(403, "FORBIDDEN", "Not a venue of this account.");
  return place;
}
