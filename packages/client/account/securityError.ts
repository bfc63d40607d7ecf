/*
 * Turns a failed account-security request into the text to show: the failure is first reduced to
 * one key of the copy's errors, then that key is looked up in the language passed in.
 */
import { codeOf, isOffline, statusOf } from "../core/http/failure";
import type { SecurityTexts } from "./vorodazeSecurityCopy";

type ErrorKey = keyof SecurityTexts["errors"];

const CODES = new Map<string | null, ErrorKey>([
  ["CURRENT_PASSWORD_INVALID", "currentPassword"],
  ["TWO_FACTOR_CODE_INVALID", "codeInvalid"],
  ["TWO_FACTOR_STATE", "state"],
]);

/** `unreadable` is what a body means that the backend could not accept: it depends on the form. */
export function securityError(failure: unknown, copy: SecurityTexts, unreadable: ErrorKey = "passwordWeak"): string {
  return copy.errors[errorKey(failure, unreadable)];
}

function errorKey(failure: unknown, unreadable: ErrorKey): ErrorKey {
  const status = statusOf(failure);
  if (status === null) return isOffline(failure) ? "offline" : "generic";
  if (status === 401) return "sessionExpired";
  // Read before the remaining statuses, so a 422 that carries TWO_FACTOR_STATE gives "state" and
  // not `unreadable`.
  const known = CODES.get(codeOf(failure));
  if (known) return known;
  if (status === 429) return "rateLimited";
  return status === 422 ? unreadable : "generic";
}
