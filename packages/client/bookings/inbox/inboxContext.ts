import { createContext, use } from "react";
import { type StoreApi, useStore } from "zustand";
import type { BookingStatusChange, VorodazeBooking } from "../../core/api/bookings";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import type { RejectionReason, StatusChange } from "./answers/statusChange";
import type { TableAssigning } from "./answers/tableAssignment";

/** What the page asks and tells about single bookings. */
export type InboxState = {
  declining: { bookingId: string; reason: RejectionReason } | null;
  cancelling: string | null;
  assigning: TableAssigning | null;
  /** the booking that was confirmed last; the serial grows with each one */
  confirmed: { bookingId: string; serial: number; text: string } | null;
};

export const NOTHING_ASKED: InboxState = { declining: null, cancelling: null, assigning: null, confirmed: null };

export type Inbox = {
  venue: VorodazeVenue;
  /** whether the venue has a Tavo till; null: not known */
  tavoPos: boolean | null;
  store: StoreApi<InboxState>;
  /** Sends one change; false, and nothing is sent, while another one is under way. */
  change: (booking: VorodazeBooking, body: BookingStatusChange) => boolean;
  /** Opens the table assignment dialog, or closes it with null; neither while a change is on its way to the backend. */
  assign: (assigning: TableAssigning | null) => void;
  /** Puts a changed record into the list and has the list read again. */
  replace: (booking: VorodazeBooking) => Promise<void>;
};

/** The one status change that may be under way: it ends when the list has been read again. */
export type ChangeState = { pending: boolean; error: unknown; last: StatusChange | null };

export const InboxContext = createContext<Inbox | null>(null);
export const ChangeContext = createContext<ChangeState>({ pending: false, error: null, last: null });

export function useInbox(): Inbox {
  const inbox = use(InboxContext);
  if (!inbox) throw new Error("Bookings are drawn inside the inbox");
  return inbox;
}

/** Draws anew only when the selected part changes. */
export const useInboxState = <T>(select: (state: InboxState) => T): T => useStore(useInbox().store, select);
