/*
 * Turns a failure of any kind into a text for the user, going from the most exact source to the
 * least: passkey reason, error code, then HTTP status.
 */
import { codeOf, statusOf } from "../core/http/failure";
import type { ManageTexts } from "./copy/manageCopy";
import { PasskeyError } from "./passkey/PasskeyError";

type ErrorKey = keyof ManageTexts["errors"];

const BY_CODE = new Map<string | null, ErrorKey>([
  ["MANAGE_VERIFICATION_FAILED", "verification"],
  ["MANAGE_ENROLLMENT_INVALID", "enrollment"],
  ["MANAGE_CONFIRMATION_REQUIRED", "confirmation"],
  ["MANAGE_KEY_EXISTS", "keyExists"],
  ["MANAGE_LAST_KEY", "lastKey"],
  ["MANAGE_KEY_REQUIRED", "keyRequired"],
  ["FEATURE_DISABLED", "groupOff"],
  ["RATE_LIMITED", "rateLimited"],
  ["CONTENT_REQUEST_STALE", "stale"],
  ["CLAIM_ACCOUNT_EXISTS", "accountExists"],
  ["CLAIM_PLACE_REQUIRED", "placeRequired"],
]);

/**
 * 400 and 422 share one text; a status that is not listed falls to "failed".
 */
const BY_STATUS = new Map<number | null, ErrorKey>([
  [403, "forbidden"],
  [404, "notFound"],
  [409, "conflict"],
  [422, "invalid"],
  [400, "invalid"],
]);

/** Codes count before statuses. */
export function failureText(failure: unknown, copy: ManageTexts): string {
  // A passkey failure carries its own reason, so it is settled before code and status are looked
  // at.
  if (failure instanceof PasskeyError) return copy.passkey[failure.reason];
  const code = codeOf(failure);
  const byCode = BY_CODE.get(code);
  if (byCode) return copy.errors[byCode];
  // Stands apart from the map because its text lies outside copy.errors. CLAIM_ACCOUNT_EXISTS with
  // a 409 gives accountExists, not conflict.
  if (code === "MANAGE_SESSION_REQUIRED") return copy.closed;
  const status = statusOf(failure);
  return status === 401 ? copy.signedOut : copy.errors[BY_STATUS.get(status) ?? "failed"];
}
