import type { BookingStatusChange, PosDispatch, VorodazeBooking } from "../../../core/api/bookings";
import { cutTo } from "../../../core/format/cutTo";
import { LOCALES } from "../../../core/i18n/locale";
import { type B2BDashboardTexts, b2bDashboardCopy } from "../../b2bDashboardCopy";
import { NO_PICK, type TablePick } from "../../tables/tablePick";

/** The table assignment dialog while it is open. */
export type TableAssigning = {
  /** as it was when the dialog opened */
  booking: VorodazeBooking;
  /** what the free field held at first */
  prefill: string;
  table: string;
  notes: string;
  dispatch: PosDispatch | null;
  pick: TablePick;
};

// The language may change while the dialog is open.
const emptyTables = new Set(LOCALES.map((locale) => b2bDashboardCopy[locale].tablePrefill.trim()));

export const TABLE_LENGTH = 40;

const open = (booking: VorodazeBooking, table: string, notes: string): TableAssigning => ({
  booking,
  prefill: table,
  table,
  notes,
  dispatch: null,
  pick: NO_PICK,
});

export function assignTable(booking: VorodazeBooking, copy: B2BDashboardTexts): TableAssigning {
  const { seating_area: area } = booking;
  return open(booking, area ? cutTo(TABLE_LENGTH, copy.tableInArea(area)) : copy.tablePrefill, "");
}

export function assignForPreorder(booking: VorodazeBooking): TableAssigning {
  return open(booking, booking.table_number ?? "", booking.hostess_notes ?? "");
}

/** With a table directory the free field goes, and what was typed into it must not go out beside the chosen table. */
export function withPick(assigning: TableAssigning, pick: TablePick): TableAssigning {
  return { ...assigning, pick, table: pick.configured ? assigning.prefill : assigning.table };
}

export const picksTable = ({ booking }: TableAssigning): boolean => !booking.preorder;

export const typesTable = (assigning: TableAssigning): boolean =>
  !picksTable(assigning) || assigning.pick.configured !== true;

export const dispatchesPreorder = ({ booking }: TableAssigning, managesVenue: boolean): boolean =>
  managesVenue && booking.preorder?.delivery_status === "not_sent";

/** What confirms the booking; null while something is missing. */
export function confirmationOf(assigning: TableAssigning, managesVenue: boolean): BookingStatusChange | null {
  const { table, notes, dispatch, pick } = assigning;
  const dispatches = dispatchesPreorder(assigning, managesVenue);
  if (dispatches ? !dispatch : picksTable(assigning) && !pick.ready) return null;
  const typed = table.trim();
  return {
    status: "confirmed",
    table_number: emptyTables.has(typed) ? "" : typed,
    ...(notes.trim() && { hostess_notes: notes.trim() }),
    ...(dispatches && dispatch && { pos_dispatch: dispatch }),
    ...(picksTable(assigning) && pick.assignment && { table_assignment: pick.assignment }),
  };
}
