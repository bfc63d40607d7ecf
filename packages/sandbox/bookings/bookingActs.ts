/*
 * Lets a test add bookings, move the clock and play the guest, the team or the outside POS. An act
 * on a stored booking reads the body, finds the booking and passes its change to `act`, which
 * records it under the name of whoever made it and answers with the booking's view. Where time
 * matters, `catchUp` runs before the search, so the act meets the booking as it stands at the
 * current clock.
 */
import type { VorodazeBooking } from "../../client/core/api/bookings";
import type { Area } from "../area";
import { Refusal } from "../Refusal";
import { flag, oneOf, record, text, whole } from "../read";
import type { World } from "../world";
import { catchUp } from "./catchUp";
import { fillVenue, readFill } from "./fillVenue";
import { guestActs, readGuestAct } from "./guestActs";
import { readCheckAct, readOperationAct, setOperation, setOrder } from "./posActs";
import type { AppliedChange, StoredBooking, StoredOperation } from "./record";
import { bookingView, changedMeanwhile, findBooking, recordChange, venueOf } from "./stored";
import { type GivenBooking, storedBooking } from "./storedBooking";
import { decideDispute } from "./visits";

const readDecision = record({ booking_id: text(), decision: oneOf("kept", "removed") });
const readTerms = record({ place_id: text(), accepted: flag });
const readClock = record({ ms: whole() });

/** Tests write these by the wire types, which are checked there. */
function readGivenBooking(body: unknown): GivenBooking {
  // `typeof null` is "object" too, hence the second condition.
  if (typeof body !== "object" || body === null) throw new Refusal(422, "VALIDATION_ERROR", "A booking is a record.");
  return { ...body };
}

/**
 * The change itself comes as `run`, so that `recordChange` can carry it out and journal it in one
 * place. `request_id` is null because an act has no client request behind it.
 */
function act(world: World, stored: StoredBooking, by: string, what: string, sent: unknown, run: () => void) {
  recordChange(world, stored, what, { by, request_id: null, sent }, run);
  return bookingView(world, stored);
}

function bookingOfOperation(world: World, operationId: string): StoredBooking {
  // An operation is stored inside its booking, so its id alone means a search through all
  // bookings.
  const stored = world.bookings.bookings.find(({ operations }) => operations.some(({ id }) => id === operationId));
  if (!stored) throw changedMeanwhile("No such operation.");
  return stored;
}

export type BookingJournal = { booking: VorodazeBooking; operations: StoredOperation[]; changes: AppliedChange[] };

/** Every booking as the API shows it now, with all that has ever changed it. */
export function storedBookings(world: World): BookingJournal[] {
  // Without this step the list would miss changes that fell due since the last call, such as the
  // expiry of an unanswered request.
  catchUp(world);
  return world.bookings.bookings.map((stored) => ({
    booking: bookingView(world, stored),
    operations: stored.operations,
    changes: stored.changes,
  }));
}

export const bookingActs: Area["acts"] = {
  booking: (world, body) => {
    // A test names only the fields it cares about, and `storedBooking` makes a full record of
    // them.
    const stored = storedBooking(readGivenBooking(body), world.clock());
    // The result isn't needed. The lookup stands before the push so that a refusal here leaves
    // nothing stored.
    venueOf(world, stored.card.place_id);
    world.bookings.bookings.push(stored);
    return bookingView(world, stored);
  },
  guest: (world, body) => {
    const { booking_id, action } = readGuestAct(body);
    catchUp(world);
    const stored = findBooking(world, booking_id);
    return act(world, stored, "guest", action, body, () => guestActs(world, stored, action));
  },
  "dispute-decision": (world, body) => {
    const { booking_id, decision } = readDecision(body);
    catchUp(world);
    const stored = findBooking(world, booking_id);
    return act(world, stored, "team", "dispute-decision", body, () => decideDispute(world, stored, decision));
  },
  "pos-operation": (world, body) => {
    const wanted = readOperationAct(body);
    catchUp(world);
    const stored = bookingOfOperation(world, wanted.operation_id);
    return act(world, stored, "pos", "pos-operation", body, () => setOperation(world, stored, wanted));
  },
  "pos-check": (world, body) => {
    const wanted = readCheckAct(body);
    const stored = bookingOfOperation(world, wanted.operation_id);
    return act(world, stored, "pos", "pos-check", body, () => setOrder(stored, wanted));
  },
  "guest-data-terms": (world, body) => {
    const { place_id, accepted } = readTerms(body);
    // The terms belong to the venue and not to a booking, so nothing is journaled and the answer
    // is empty.
    venueOf(world, place_id).guest_data_terms = accepted;
  },
  fill: (world, body) => fillVenue(world, readFill(body)),
  "advance-clock": (world, body) => {
    const { ms } = readClock(body);
    // The old clock is kept in a constant, since a new clock that called `world.clock` would call
    // itself forever. Advances add up: two of 4000 ms put the world 8000 ms ahead.
    const before = world.clock;
    world.clock = () => before() + ms;
  },
};
