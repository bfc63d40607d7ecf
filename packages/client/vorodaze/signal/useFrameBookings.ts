import { createContext, use } from "react";
import type { VorodazeBooking } from "../../core/api/bookings";

export type FrameBookings = {
  /** The bookings of the venue's first page, as the frame last read it. */
  items: readonly VorodazeBooking[];
  ready: boolean;
  failed: boolean;
};

/** One shared list, so that pages are not redrawn for a new empty one. */
export const NO_BOOKINGS: readonly VorodazeBooking[] = [];

export const FrameBookingsContext = createContext<FrameBookings>({ items: NO_BOOKINGS, ready: false, failed: false });

export function useFrameBookings(): FrameBookings {
  return use(FrameBookingsContext);
}
