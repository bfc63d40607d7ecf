import type { VorodazeBooking } from "../../core/api/bookings";

export type InboxFilter = "all" | "pending" | "confirmed";

/** What of the list is shown, and which booking stands open beside it. */
export type InboxView = {
  placeId: string;
  filter: InboxFilter;
  /** the booking that the address asked for last; it is applied once */
  handledRequest: string | null;
  /** shown first among all bookings */
  pinned: string | null;
  selected: string | null;
  sheetOpen: boolean;
};

export const firstView = (placeId: string): InboxView => ({
  placeId,
  filter: "all",
  handledRequest: null,
  pinned: null,
  selected: null,
  sheetOpen: false,
});

export const inVenue = (view: InboxView, placeId: string): InboxView => ({
  ...view,
  placeId,
  pinned: null,
  selected: null,
  sheetOpen: false,
});

export const filtered = (view: InboxView, filter: InboxFilter): InboxView => ({ ...view, filter, pinned: null });

/** Opens the booking that the address names, as soon as it has been loaded. */
export function requested(
  view: InboxView,
  request: string | null,
  bookings: readonly VorodazeBooking[],
  beside: boolean,
): InboxView {
  if (request === null || request === view.handledRequest) return view;
  const booking = bookings.find(({ id }) => id === request);
  if (!booking) return view;
  const pending = booking.status === "pending";
  return {
    ...view,
    handledRequest: request,
    selected: request,
    sheetOpen: !beside,
    filter: pending ? "pending" : "all",
    pinned: pending ? null : request,
  };
}

export function shownBookings(view: InboxView, bookings: readonly VorodazeBooking[]): readonly VorodazeBooking[] {
  const { filter } = view;
  if (filter === "all") return withFirst(bookings, view.pinned);
  const some = bookings.filter(({ status }) => status === filter);
  return filter === "pending" ? withFirst(some, view.handledRequest) : some;
}

function withFirst(bookings: readonly VorodazeBooking[], id: string | null): readonly VorodazeBooking[] {
  const first = bookings.find((booking) => booking.id === id);
  return first ? [first, ...bookings.filter((booking) => booking !== first)] : bookings;
}
