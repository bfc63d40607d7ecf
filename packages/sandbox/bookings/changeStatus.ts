/*
 * Reads and carries out a change of a booking's status. The reader turns the two shapes of a POS
 * dispatch into one; changeStatus then checks that the step is allowed and either confirms or
 * closes. A confirmation passes its checks before it writes to the calendar, the card and the
 * operations, so a refused one leaves no half-made change. Closing gives the table back.
 */
import { MINUTE } from "../almaty";
import { Refusal } from "../Refusal";
import { listOf, oneOf, optional, type ReadBy, type Reader, record, text, whole } from "../read";
import type { World } from "../world";
import { checkOpen, checkTableFree, checkTableSize, keepTable, releaseTable } from "./calendar";
import { addOperation, cancelOrder } from "./posOperations";
import type { BookingPos, BookingVenue, StoredBooking } from "./record";
import { changedMeanwhile, venueOf } from "./stored";
import { visitStart } from "./visitStart";

const USUAL_MINUTES = 120;

const duration = { duration_minutes: whole(1, 1440), order_settings_revision: optional(whole(1)) };
const readIiko = record({
  ...duration,
  provider: oneOf("iiko"),
  table_ids: listOf(text(), 1),
  order_type_id: optional(text(36, 36)),
});
const readRkeeper = record({
  ...duration,
  provider: oneOf("rkeeper"),
  table_code: whole(),
  order_type_code: optional(whole(1)),
  order_category_code: optional(whole(1)),
});
type Dispatch = { provider: BookingPos["provider"]; table_key: string; minutes: number; revision?: number };

/**
 * The provider is read alone first, since it decides which full record applies. Both end in one
 * shape with the table key as a string: a table code of 12 becomes "12", which posFor can compare
 * with the keys of the connection.
 */
const readDispatch: Reader<Dispatch> = (value, location) => {
  const { provider } = record({ provider: oneOf("iiko", "rkeeper") })(value, location);
  if (provider === "iiko") {
    const { table_ids, duration_minutes, order_settings_revision: revision } = readIiko(value, location);
    // The list may name several tables, but only the first becomes the key.
    return { provider, table_key: table_ids[0] ?? "", minutes: duration_minutes, revision };
  }
  const { table_code, duration_minutes, order_settings_revision: revision } = readRkeeper(value, location);
  return { provider, table_key: String(table_code), minutes: duration_minutes, revision };
};

export const readStatusChange = record({
  status: oneOf("confirmed", "rejected", "completed", "cancelled"),
  table_number: optional(text(40)),
  hostess_notes: optional(text(1000)),
  pos_dispatch: optional(readDispatch),
  table_assignment: optional(record({ table_id: text(), duration_minutes: whole(1, 1440) })),
  rejection_reason: optional(oneOf("no_tables", "cannot_prepare", "other")),
});
type StatusChange = ReadBy<typeof readStatusChange>;

export function changeStatus(world: World, stored: StoredBooking, change: StatusChange) {
  const { card } = stored;
  if (change.rejection_reason && change.status !== "rejected") {
    throw new Refusal(422, "VALIDATION_ERROR", "A reason belongs to a refusal.", [{ location: ["rejection_reason"] }]);
  }
  if (!fits(card, change.status)) throw changedMeanwhile(`The booking is ${card.status}.`);
  if (change.status === "confirmed") return confirm(world, stored, change);
  close(world, stored, change.status);
}

/**
 * A pending booking can be confirmed or rejected. A confirmed one can be completed or cancelled,
 * or confirmed again while its pre-order is not sent; without a pre-order a second confirmation is
 * refused. No other status leads on from here.
 */
function fits(card: StoredBooking["card"], next: StatusChange["status"]): boolean {
  if (card.status === "pending") return next === "confirmed" || next === "rejected";
  if (card.status !== "confirmed") return false;
  return next === "confirmed" ? card.preorder?.delivery_status === "not_sent" : next !== "rejected";
}

/**
 * Releasing does no harm when the booking holds no table. The order is cancelled only with the
 * booking; a rejected or completed one does not touch it.
 */
export function close(world: World, stored: StoredBooking, status: "rejected" | "completed" | "cancelled") {
  stored.card.status = status;
  releaseTable(venueOf(world, stored.card.place_id), stored.card.id);
  if (status === "cancelled") cancelOrder(world, stored);
}

function confirm(world: World, stored: StoredBooking, change: StatusChange) {
  const { card } = stored;
  const venue = venueOf(world, card.place_id);
  const { table_assignment: assignment, pos_dispatch: dispatch } = change;
  // This lookup and the next can throw, so they run before anything is written.
  const pos = dispatch && posFor(venue, card, dispatch);
  const table = tableFor(venue, change);

  // The assignment wins over the dispatch, and both win over the default. A table visit at 19:00
  // with neither lasts until 21:00, while a takeaway gets no length at all.
  const minutes = assignment?.duration_minutes ?? dispatch?.minutes ?? (card.kind === "takeaway" ? 0 : USUAL_MINUTES);
  const from = visitStart(card);
  const to = from + minutes * MINUTE;
  checkOpen(venue.hours, from, to);
  // Without a match in the directory the booking is still confirmed, but no time is held for it
  // and neither seats nor overlaps are checked.
  if (table) {
    const hold = { holder: card.id, table_id: table.id, from, to };
    checkTableSize(table, card.guests_count);
    checkTableFree(venue, hold);
    keepTable(venue, hold);
  }

  card.status = "confirmed";
  // For an assigned table the directory's name wins. Otherwise a sent text is kept, an empty one
  // falls back to the name of the table found, and an absent one leaves the card as it is.
  if (assignment && table) card.table_number = table.name;
  else if (change.table_number !== undefined) card.table_number = change.table_number || (table?.name ?? "");
  if (change.hostess_notes !== undefined) card.hostess_notes = change.hostess_notes;
  if (pos) addOperation(stored, "create", pos, world.clock());
}

function badAssignment(detail: string): Refusal {
  return new Refusal(409, "TABLE_ASSIGNMENT_INVALID", detail);
}

/**
 * The dispatch must match the connection as it is now: ready, the same provider, a table it knows
 * and the same settings revision. A dispatch without a revision passes that last test.
 */
function posFor({ pos }: BookingVenue, { preorder }: StoredBooking["card"], dispatch: Dispatch): BookingPos {
  if (preorder?.delivery_status !== "not_sent") throw changedMeanwhile("There is no pre-order to be sent.");
  const known =
    pos?.ready &&
    pos.provider === dispatch.provider &&
    pos.tables.some(({ key }) => key === dispatch.table_key) &&
    (dispatch.revision ?? pos.order_settings_revision) === pos.order_settings_revision;
  if (!known) throw badAssignment("The outside POS has changed.");
  return pos;
}

/** The table of the directory that is meant: the chosen one, the one behind the POS table, or the one of that name. */
function tableFor({ tables }: BookingVenue, { table_assignment, pos_dispatch, table_number }: StatusChange) {
  if (table_assignment) {
    const table = tables.find(({ id, active }) => id === table_assignment.table_id && active !== false);
    if (!table) throw badAssignment("This table can't be chosen.");
    return table;
  }
  // May find nothing, when no table of the directory carries this key; confirm then goes on
  // without a hold.
  if (pos_dispatch) return tables.find(({ pos_key }) => pos_key === pos_dispatch.table_key);
  return tables.find(({ name }) => name === table_number);
}
