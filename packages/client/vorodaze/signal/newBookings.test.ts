/*
 * Plays successive poll answers to `useNewBookings` under fake timers, then checks the text made
 * from a batch. `watch` mounts the hook for venue "one", and its `answer` rerenders with the next
 * pages, or with undefined for a time without watching. The clock has to be faked before the hook
 * mounts, because a batch ends by a timeout.
 */
import { act, renderHook } from "@testing-library/react-native";
import type { BookingsPage, VorodazeBooking } from "../../core/api/bookings";
import { bookingCalendarLabel } from "../../core/format/bookingCalendarLabel";
import { newBookingText } from "./bookingSummary";
import { NEW_BOOKING_MS, useNewBookings } from "./newBookings";

const booking = (id: string, more: Partial<VorodazeBooking> = {}): VorodazeBooking => ({
  id,
  code: id,
  place_id: "one",
  kind: "table",
  status: "pending",
  booking_date: "2025-01-05",
  booking_time: "19:30",
  created_at: "2025-01-05T10:00:00Z",
  guests_count: 2,
  guest_name: "Aida",
  guest_phone: "+77010000000",
  guest_removed: false,
  preorder: null,
  catalog_preorder: null,
  visit: null,
  guest_signals: null,
  ...more,
});
const page = (...items: VorodazeBooking[]): BookingsPage => ({ items, next_cursor: null });

/**
 * Without `first` the hook mounts before any page was read, so the next answer only fills the set
 * of known ids.
 */
function watch(first?: BookingsPage[]) {
  const { result, rerender } = renderHook(
    ({ pages, place }: { pages: BookingsPage[] | undefined; place: string }) => useNewBookings(pages, place),
    { initialProps: { pages: first, place: "one" } },
  );
  // These are functions because each rerender replaces `result.current`; a value taken out here
  // would go stale.
  return {
    answer: (pages: BookingsPage[] | undefined, place = "one") => rerender({ pages, place }),
    fresh: () => [...result.current.fresh],
    notice: () => result.current.notice,
    seen: (id: string) => act(() => result.current.seen(id)),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it("counts pending bookings that are new on the first page, and never those of the first answer", () => {
  const signal = watch();
  signal.answer([page(booking("a"))]);
  expect([signal.fresh(), signal.notice()]).toEqual([[], null]);

  // "done" is just as new as "b" and "c", but it is not pending and so is not announced.
  signal.answer([page(booking("c"), booking("b"), booking("done", { status: "confirmed" }), booking("a"))]);
  expect(signal.fresh()).toEqual(["c", "b"]);
  expect(signal.notice()).toEqual({ batch: 1, ids: ["c", "b"] });

  // "old" turns up on the second page, which makes it known without announcing it. When it moves
  // to the first page in the next answer it is no arrival, and neither is "c", which was gone for
  // one poll and came back.
  signal.answer([page(booking("a")), page(booking("old"))]);
  signal.answer([page(booking("c"), booking("old"), booking("a"))]);
  expect(signal.notice()).toEqual({ batch: 1, ids: ["c", "b"] });

  signal.seen("c");
  expect(signal.fresh()).toEqual(["b"]);
});

it("keeps all arrivals new until half a minute after the latest batch", () => {
  const signal = watch([page()]);
  signal.answer([page(booking("a"))]);
  act(() => jest.advanceTimersByTime(20_000));
  signal.answer([page(booking("b"), booking("a"))]);
  // The second batch restarted the wait at 20 s, so "a" is still new here after 49.999 s. One more
  // millisecond ends both batches together.
  act(() => jest.advanceTimersByTime(NEW_BOOKING_MS - 1));
  expect([signal.fresh(), signal.notice()?.batch]).toEqual([["a", "b"], 2]);
  act(() => jest.advanceTimersByTime(1));
  expect([signal.fresh(), signal.notice()]).toEqual([[], null]);
});

it("starts afresh for another venue, but remembers what it saw while it did not watch", () => {
  const signal = watch([page(booking("a"))]);
  signal.answer([page(booking("b"), booking("a"))]);
  signal.answer([page(booking("x"))], "two");
  expect([signal.fresh(), signal.notice()]).toEqual([[], null]);

  // Undefined pages pause the watch but keep the known ids, so "x" is not new when answers resume.
  signal.answer(undefined, "two");
  signal.answer([page(booking("y"), booking("x"))], "two");
  // The batch number runs on across venues: "b" was batch 1 at venue "one", so "y" is batch 2.
  expect(signal.notice()).toEqual({ batch: 2, ids: ["y"] });
});

it("names a single request and counts several", () => {
  const order = { items: [], total_minor: 0, agreed_total_minor: null, price_offers: [], serving_requested_at: null };
  const items = [booking("a", { catalog_preorder: order }), booking("b")];
  const text = (ids: string[], today = "2025-01-04") => newBookingText(items, { ids }, today, "en");
  expect(text(["a"])).toBe("New request: Sun, 5 Jan at 19:30, 2 guests, Aida, with a preorder");
  expect(text(["b"], "2025-01-05")).toBe("New request: 19:30, 2 guests, Aida");
  expect(text(["a", "b"])).toBe("New requests: 2");
  expect(text(["gone"])).toBe("New requests: 1");
  expect((["ru", "kk"] as const).map((locale) => bookingCalendarLabel("2025-01-05", locale))).toEqual([
    "вс, 5 янв.",
    "5 қаң., жс",
  ]);
});
