/*
 * Checks which key each failure gets and whether that key ends the invitation.
 */
import { ApiError } from "../../core/http/ApiError";
import { endsInvitation, inviteError } from "./inviteError";

/**
 * Code and detail are empty unless given, so `refused(429)` is judged by its status alone.
 */
const refused = (status: number, code = "", detail = "") => new ApiError(status, { code, detail, errors: [] });

// The 422 rows differ by code and the 403 rows by detail, which covers both finer distinctions.
test.each<[unknown, ReturnType<typeof inviteError>, boolean]>([
  [new TypeError("Failed to fetch"), "failed", false],
  [refused(422, "INVITE_EXPIRED"), "expired", true],
  [refused(422, "INVITE_INVALID"), "invalid", true],
  [refused(422, "VALIDATION_ERROR"), "passwordWeak", false],
  [refused(429), "rateLimited", false],
  [refused(403, "FORBIDDEN", "Untrusted application origin."), "untrustedOrigin", false],
  [refused(403, "FORBIDDEN", "Not yours."), "forbidden", true],
  [refused(500), "failed", false],
])("%s is %s", (failure, key, ends) => {
  expect(inviteError(failure)).toBe(key);
  expect(endsInvitation(key)).toBe(ends);
});
