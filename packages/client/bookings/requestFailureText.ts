/*
 * Turns a failed booking request into a message for the user, by HTTP status first and, for 409,
 * by the error code.
 */
import { codeOf, statusOf } from "../core/http/failure";
import type { B2BDashboardTexts } from "./b2bDashboardCopy";

const CONFLICTS = {
  TABLE_UNAVAILABLE: "tableUnavailable",
  TABLE_CAPACITY: "tableCapacity",
  BOOKING_HOURS_INVALID: "bookingHoursInvalid",
  TABLE_ASSIGNMENT_INVALID: "tableAssignmentInvalid",
} as const;

/**
 * hasOwn keeps inherited names such as toString from passing as codes; a 409 with an unlisted code
 * gets bookingChanged.
 */
const isConflict = (code: string | null): code is keyof typeof CONFLICTS =>
  code !== null && Object.hasOwn(CONFLICTS, code);

export function requestFailureText(error: unknown, copy: B2BDashboardTexts, fallback: string): string {
  const code = codeOf(error);
  switch (statusOf(error)) {
    case 401:
      return copy.sessionExpired;
    case 403:
      return copy.forbidden;
    case 409:
      return isConflict(code) ? copy[CONFLICTS[code]] : copy.bookingChanged;
    case 422:
      return copy.invalidInput;
    case 429:
      return copy.rateLimited;
    default:
      return fallback;
  }
}
