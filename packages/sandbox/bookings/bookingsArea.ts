/*
 * Serves a venue's bookings: the list, the changes of one booking, its POS operations, the tables
 * and the guest data terms. Requests for one booking first run catchUp, so that they see what the
 * clock has changed, and then look the booking up; the venue's own calls also settle which place
 * it belongs to. Changes run as callbacks handed to recordChange together with the action and its
 * origin, and the venue's answer is built from the stored state afterwards. Bodies are read by the
 * functions that stand beside each act, so a handler mostly joins a reader to an act.
 */
import type { GuestDataTermsState } from "../../client/core/api/bookings";
import type { Capability } from "../../client/core/api/session";
import { capabilitiesOf } from "../account/capabilities";
import { type Area, inPlace, type Method, open, type PlaceCall, placeOf, type SignedInCall, signedIn } from "../area";
import { Refusal } from "../Refusal";
import { record, whole } from "../read";
import { bookingActs, storedBookings } from "./bookingActs";
import { bookingsPage } from "./bookingsPage";
import { catchUp } from "./catchUp";
import { changeStatus, readStatusChange } from "./changeStatus";
import { dispatchOptions } from "./dispatchOptions";
import { inspect, inspectionView } from "./inspection";
import { findOperation, operationsView, readResolution, recheck, resolve } from "./posOperations";
import {
  answerPrice,
  offerPrice,
  proposePrice,
  proposeServing,
  readPriceAnswer,
  readPriceOffer,
  readPriceProposal,
  readServingProposal,
} from "./proposals";
import type { StoredBooking, StoredOperation } from "./record";
import { bookingView, findBooking, originOf, recordChange, venueOf } from "./stored";
import { addTable, changeTable, readNewTable, readTableChange } from "./tables";
import { answerNoShow, markNoShow, readNoShowAnswer, seat, withdrawNoShow } from "./visits";

/**
 * acceptTerms takes this version and no other: a body with version 2 is refused with 409.
 */
const TERMS_VERSION = 1;
/**
 * Shared by the list of operations and the paths of a single one; bookingInPlace reads the booking
 * id from it.
 */
const OPERATIONS = "/pos/bookings/:bookingId/operations";

/** A change of one booking by the venue; the answer is the booking as it stands afterwards. */
function change(
  method: Method,
  action: string,
  capability: Capability,
  run: (stored: StoredBooking, call: SignedInCall) => void,
) {
  return signedIn(method, `/api/v1/b2b/bookings/:bookingId/${action}`, capability, (call) => {
    const { world, account, param } = call;
    // Comes before run, because a pending booking whose time has run out is rejected here and run
    // has to see that state.
    catchUp(world);
    const stored = findBooking(world, param("bookingId"));
    // The path holds no place, so it is taken from the booking's card. The result is not needed; a
    // throw here stops the request before run.
    placeOf(world, account, stored.card.place_id);
    recordChange(world, stored, action, originOf(call), () => run(stored, call));
    return bookingView(world, stored);
  });
}

/**
 * The lookup goes by id through the whole world, so the booking's place has to be compared with
 * the place of the call. A booking of another venue is answered with 404, as if it did not exist.
 */
function bookingInPlace({ world, place, param }: PlaceCall): StoredBooking {
  catchUp(world);
  const stored = findBooking(world, param("bookingId"));
  if (stored.card.place_id !== place.id) throw new Refusal(404, "NOT_FOUND", "No such booking of this venue.");
  return stored;
}

/**
 * Acts of the venue on one POS operation. The operation is looked up inside a booking that
 * bookingInPlace has already tied to the place, so both ids in the path must belong together. The
 * action is the last part of the path and also the label given to recordChange.
 */
function changeOperation(
  action: string,
  run: (stored: StoredBooking, operation: StoredOperation, call: PlaceCall) => void,
) {
  return inPlace("POST", `${OPERATIONS}/:operationId/${action}`, "venue", (call) => {
    const stored = bookingInPlace(call);
    const operation = findOperation(stored, call.param("operationId"));
    recordChange(call.world, stored, action, originOf(call), () => run(stored, operation, call));
    // Built after run: an inspection is answered with the one operation, the other actions with
    // the operations of the booking.
    return action === "inspection" ? inspectionView(call.world, stored, operation) : operationsView(call.world, stored);
  });
}

/**
 * Acceptance is kept per venue, while can_accept depends on who asks: an account without the owner
 * capability can read the state but gets false there.
 */
function termsState({ world, place, account }: PlaceCall): GuestDataTermsState {
  return {
    marks_on: true,
    accepted: venueOf(world, place.id).guest_data_terms,
    can_accept: capabilitiesOf(account).includes("owner"),
  };
}

/** The owner accepts for all venues of the restaurant. */
function acceptTerms(call: PlaceCall): GuestDataTermsState {
  const { world, place, body } = call;
  // The version is compared before a venue is touched, so a refusal leaves the flags as they were.
  if (record({ version: whole(1) })(body).version !== TERMS_VERSION) {
    throw new Refusal(409, "GUEST_DATA_TERMS_VERSION", "The section has changed.");
  }
  // Places count as one restaurant when their names are exactly equal. With two places of one name
  // and a third of another, accepting at either of the two sets both flags and leaves the third
  // alone.
  for (const { id, name } of world.places) if (name === place.name) venueOf(world, id).guest_data_terms = true;
  return termsState(call);
}

/**
 * change goes by booking id and finds the place itself, inPlace hands its callback a place, and
 * open has no account to pass on. The capability named with a route is the least it asks for; a
 * handler can ask for more.
 */
export const bookingsArea: Area = {
  routes: [
    inPlace("GET", "/bookings", "bookings", ({ world, place, query }) => {
      catchUp(world);
      return bookingsPage(world, place.id, query.get("cursor"));
    }),
    change("PATCH", "status", "bookings", (stored, { world, account, body }) => {
      // The route asks for the bookings capability, but a change with pos_dispatch needs venue
      // too. That shows only once the body is read, and it is checked before changeStatus so that
      // a refused request confirms nothing.
      const wanted = readStatusChange(body);
      if (wanted.pos_dispatch && !capabilitiesOf(account).includes("venue")) {
        throw new Refusal(403, "FORBIDDEN", "Sending dishes to the outside POS is for those who manage the venue.");
      }
      changeStatus(world, stored, wanted);
    }),

    change("POST", "seat", "bookings", (stored, { world }) => seat(world, stored)),
    change("POST", "no-show", "bookings", (stored, { world, account }) => markNoShow(world, stored, account.name)),
    change("POST", "no-show/withdraw", "bookings", (stored, { world }) => withdrawNoShow(world, stored)),
    change("POST", "no-show/answer", "bookings", (stored, { world, body }) =>
      answerNoShow(world, stored, readNoShowAnswer(body)),
    ),
    inPlace("GET", "/guest-data-terms", "bookings", termsState),
    inPlace("POST", "/guest-data-terms", "owner", acceptTerms),

    change("POST", "serving-proposals", "venue", (stored, { world, body }) =>
      proposeServing(world, stored, readServingProposal(body)),
    ),
    change("POST", "price-proposals", "venue", (stored, { world, body }) =>
      proposePrice(world, stored, readPriceProposal(body)),
    ),
    change("POST", "catalog-price-offers", "venue", (stored, { world, body }) =>
      offerPrice(world, stored, readPriceOffer(body)),
    ),
    open("POST", "/api/v1/bookings/:bookingId/price-answer", ({ world, param, headers, body }) => {
      catchUp(world);
      const stored = findBooking(world, param("bookingId"));
      // A guest has no account to take the origin from, so it is put together by hand. The handler
      // returns nothing, so the guest gets no view of the booking.
      const origin = { by: "guest", request_id: headers.get("x-request-id"), sent: body };
      recordChange(world, stored, "price-answer", origin, () => answerPrice(world, stored, readPriceAnswer(body)));
    }),

    inPlace("GET", "/pos/dispatch-options", "venue", ({ world, place }) => {
      // catchUp also runs catchUpConnections, which has to come before the options are made from
      // the venue.
      catchUp(world);
      return dispatchOptions(venueOf(world, place.id));
    }),
    inPlace("GET", OPERATIONS, "venue", (call) => operationsView(call.world, bookingInPlace(call))),
    changeOperation("recheck", (stored, operation, { world }) => recheck(world, stored, operation)),
    changeOperation("resolve", (stored, operation, { world, account, body }) =>
      resolve(world, stored, operation, readResolution(body), account.id),
    ),
    inPlace("GET", `${OPERATIONS}/:operationId/inspection`, "venue", (call) => {
      const stored = bookingInPlace(call);
      return inspectionView(call.world, stored, findOperation(stored, call.param("operationId")));
    }),
    changeOperation("inspection", (stored, operation, { world }) => inspect(world, stored, operation)),

    inPlace("GET", "/tables", "bookings", ({ world, place }) => ({ tables: venueOf(world, place.id).tables })),
    inPlace("POST", "/tables", "venue", ({ world, place, body }) => addTable(world, place.id, readNewTable(body))),
    inPlace("PUT", "/tables/:tableId", "venue", ({ world, place, param, body }) =>
      changeTable(world, place.id, param("tableId"), readTableChange(body)),
    ),

    open("GET", "/sandbox/bookings", ({ world }) => storedBookings(world)),
  ],
  acts: bookingActs,
};
