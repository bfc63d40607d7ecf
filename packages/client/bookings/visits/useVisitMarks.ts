/*
 * Joins the draft of one booking's visit section with the write that sends its actions. The open
 * question, the comment and the sending state share the draft found by booking id, and
 * `useBookingWrite` updates it through the same `change`.
 */
import type { VorodazeBooking } from "../../core/api/bookings";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { type BookingWriteState, NOT_SENT, useBookingWrite } from "../card/useBookingWrite";
import { draftArea, useCardDraft } from "../card/useCardDraft";
import { isRecorded, sendVisitMark, type VisitMarkAction } from "./visitMarkAction";

type VisitDraft = BookingWriteState<VisitMarkAction> & {
  /** asks whether the guest really did not come */
  asking: boolean;
  /** on a dispute */
  comment: string;
};

const visitDraft = draftArea<VisitDraft>({ ...NOT_SENT, asking: false, comment: "" });

export function useVisitMarks(
  booking: VorodazeBooking,
  managerId: string,
  onChanged: (booking: VorodazeBooking) => void,
) {
  const [draft, change] = useCardDraft(visitDraft, booking.id);
  const { send, takeBack, error } = useBookingWrite<VisitMarkAction>({
    offline: "later",
    booking,
    managerId,
    state: draft,
    change,
    // The token is read from the store at the moment of sending, so a write uses the current one
    // and not the one from the last render.
    send: (action) => sendVisitMark(booking.id, action, useAdminAuthStore.getState().token),
    isDone: isRecorded,
    onChanged: (answer) => {
      // Closes the question and empties the comment before the parent hears of the new booking, so
      // an old text can't go out with a later answer.
      change({ asking: false, comment: "" });
      onChanged(answer);
    },
  });
  const { asking, comment, sending } = draft;
  return { asking, comment, sending, error, change, send, takeBack };
}

export type VisitMarks = ReturnType<typeof useVisitMarks>;
