/*
 * Completes a sparsely described booking into the full stored form. Defaults are laid down first
 * and the given members spread over them, so whatever the caller states wins, and the two kinds of
 * pre-order are filled in the same way. The visit is reduced to the few facts from which visitView
 * later works out the rest. Only when the card is complete is its start computed, because the
 * answer deadline depends on the final date, time and status.
 */
import { randomUUID } from "node:crypto";
import type { BookingVisit, VorodazeBooking } from "../../client/core/api/bookings";
import type { CatalogPreorder, Preorder } from "../../client/core/api/preorders";
import { almatyDay, DAY, HOUR, momentOf } from "../almaty";
import { FIRST_PLACE } from "../demoPlaces";
import { instant } from "../instant";
import type { StoredBooking, VisitFacts } from "./record";
import { visitStart } from "./visitStart";

type Total = { total_minor: number };
const sum = (items: Total[]) => items.reduce((total, item) => total + item.total_minor, 0);

/** A booking as a test or the demo describes it: the wire record with any members left out, also of its pre-order. */
export type GivenBooking = Partial<Omit<VorodazeBooking, "preorder" | "catalog_preorder" | "visit">> & {
  preorder?: Partial<Preorder> | null;
  catalog_preorder?: Partial<CatalogPreorder> | null;
  visit?: GivenVisit | null;
};
/**
 * A no-show mark is given in its stored form, without can_withdraw and can_answer, because those
 * depend on the clock and are worked out on viewing.
 */
type GivenVisit = Partial<Omit<BookingVisit, "no_show"> & Pick<VisitFacts, "no_show">>;

export function storedBooking(given: GivenBooking, now: number): StoredBooking {
  // These three may be partial, so they are kept out of the spread below and completed by their
  // own functions.
  const { preorder, catalog_preorder, visit, ...members } = given;
  const id = given.id ?? randomUUID();
  const card: StoredBooking["card"] = {
    id,
    code: shortCode(id),
    place_id: FIRST_PLACE,
    kind: "table",
    status: "pending",
    status_reason: null,
    ...nextEvening(now),
    created_at: instant(now),
    guests_count: 2,
    guest_name: given.guest_removed ? "" : "Айгерим Нурланова",
    guest_phone: given.guest_removed ? "" : "+77012345678",
    guest_removed: false,
    seating_area: null,
    special_requests: null,
    occasion: null,
    table_number: null,
    hostess_notes: null,
    guest_signals: null,
    ...members,
    preorder: preorder ? fullPreorder(preorder) : null,
    catalog_preorder: catalog_preorder ? fullCatalogPreorder(catalog_preorder) : null,
  };
  const start = visitStart(card);
  // A visit given as null stays null, and marking or seating is then refused as "off"; one left
  // out gets default facts. Only a pending booking that starts in the future gets a deadline,
  // which is its own start.
  return {
    card,
    visit: visit === null ? null : visitFacts(visit ?? {}),
    answer_until: card.status === "pending" && start > now ? start : null,
    operations: [],
    changes: [],
  };
}

/**
 * Reads the last 12 hex digits as a number, which at 48 bits is still exact, and keeps at most six
 * base-36 characters. The same id gives the same code; an id ending in 000000000024 is 36, hence
 * "10".
 */
function shortCode(id: string): string {
  return Number.parseInt(id.slice(-12), 16).toString(36).slice(-6).toUpperCase();
}

function nextEvening(now: number) {
  const today = momentOf(almatyDay(now), "19:30");
  // The evening must be more than two hours away: at 17:29 the booking is for today, at 17:30
  // already for tomorrow.
  const start = now + 2 * HOUR < today ? today : today + DAY;
  return { booking_date: almatyDay(start), booking_time: "19:30" };
}

function fullPreorder(given: Partial<Preorder>): Preorder {
  const items = given.items ?? [
    { item_id: randomUUID(), name: "Бешбармак", quantity: 1, total_minor: 590000, modifiers: [] },
  ];
  // The sum stands before the given members, so a stated total wins over it, even one that
  // disagrees with the items. The items come last, so that an explicit undefined cannot displace
  // the fallback dish.
  return {
    total_minor: sum(items),
    delivery_status: "not_sent",
    serving_requested_at: null,
    serving_proposals: [],
    serving_agreed: null,
    price_proposals: [],
    price_agreed: null,
    composition_agreed: null,
    ...given,
    items,
  };
}

function fullCatalogPreorder(given: Partial<CatalogPreorder>): CatalogPreorder {
  const items = given.items ?? [{ name: "Лагман", portion: "400 г", quantity: 1, total_minor: 320000 }];
  return {
    total_minor: sum(items),
    agreed_total_minor: null,
    price_offers: [],
    serving_requested_at: null,
    ...given,
    items,
  };
}

function visitFacts({ marks_on = true, seated_at = null, seat_refusal, no_show = null }: GivenVisit): VisitFacts {
  // Of the seat refusals only "till" is a stored fact; the others follow from the clock and the
  // card and are dropped here.
  return { marks_on, seated_at, till_seats: seat_refusal === "till", no_show };
}
