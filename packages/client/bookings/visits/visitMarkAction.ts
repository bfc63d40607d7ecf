/*
 * Sends what the venue records about a visit and settles afterwards what became of it.
 * `sendVisitMark` turns one action into one request. When the answer to that request is lost,
 * `isRecorded` holds the same action against a booking to tell whether it took effect. An error
 * goes to `visitRefusalText`, which picks the words by its code.
 */
import type { NoShowAnswer, VorodazeBooking } from "../../core/api/bookings";
import { ApiError } from "../../core/http/ApiError";
import { codeOf } from "../../core/http/failure";
import { answerNoShow, markNoShow, seatBooking, withdrawNoShow } from "./visitClient";
import type { VisitMarkTexts } from "./visitCopy";

/** What the venue records about a visit. */
export type VisitMarkAction = { kind: "arrived" | "mark" | "withdraw" } | { kind: "answer"; body: NoShowAnswer };

export function sendVisitMark(bookingId: string, action: VisitMarkAction, token: string | null) {
  switch (action.kind) {
    case "arrived":
      return seatBooking(bookingId, token);
    case "mark":
      return markNoShow(bookingId, token);
    case "withdraw":
      return withdrawNoShow(bookingId, token);
    case "answer":
      return answerNoShow(bookingId, token, action.body);
  }
}

/** Tells from the booking whether an action got through whose answer was lost. */
export function isRecorded(action: VisitMarkAction, { visit }: Pick<VorodazeBooking, "visit">): boolean {
  const mark = visit?.no_show;
  const removed = mark?.state === "removed";
  switch (action.kind) {
    case "arrived":
      return Boolean(visit?.seated_at);
    case "mark":
      // A removed mark still sits on the booking, so its presence alone would not prove that a new
      // one was stored.
      return Boolean(mark) && !removed;
    case "withdraw":
      return removed;
    case "answer":
      // The two answers leave different traces: "mistake" shows as a removed mark, "no_show" as
      // the answer kept in the dispute.
      return action.body.answer === "mistake" ? removed : mark?.dispute?.answer === "no_show";
  }
}

/** A comment of blanks is none. */
export function disputeAnswer(answer: NoShowAnswer["answer"], comment: string): VisitMarkAction {
  const text = comment.trim();
  // Spreading an empty string adds no keys, so " \n " gives a body without `comment`.
  return { kind: "answer", body: { answer, ...(text && { comment: text }) } };
}

export function visitRefusalText(error: unknown, { refused }: VisitMarkTexts): string {
  switch (codeOf(error)) {
    case "GUEST_DATA_TERMS_REQUIRED":
      return refused.terms;
    case "FEATURE_DISABLED":
      return refused.off;
    case "VISIT_MARK_REFUSED": {
      const reason = error instanceof ApiError ? error.problem?.errors?.[0]?.reason : undefined;
      // A reason without its own text falls back to the generic one.
      return reason && isReason(reason, refused) ? refused[reason] : refused.generic;
    }
    default:
      return refused.generic;
  }
}

const isReason = <T extends object>(reason: string, texts: T): reason is Extract<keyof T, string> =>
  Object.hasOwn(texts, reason);
