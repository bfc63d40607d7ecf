/*
 * Turns a failed acceptance into the key of its message, and tells which keys make the invitation
 * useless.
 */
import type { InviteErrorKey } from "../../core/copy/portalCopy";
import { ApiError } from "../../core/http/ApiError";

export function inviteError(failure: unknown): InviteErrorKey {
  if (!(failure instanceof ApiError)) return "failed";
  const { status, problem } = failure;
  // Both codes can arrive with status 422, so they must be tested before that status is taken for
  // a weak password.
  if (problem?.code === "INVITE_EXPIRED") return "expired";
  if (problem?.code === "INVITE_INVALID") return "invalid";
  if (status === 422) return "passwordWeak";
  if (status === 429) return "rateLimited";
  if (status !== 403) return "failed";
  // Compared word for word: any other detail counts as "forbidden", which ends the invitation.
  return problem?.detail === "Untrusted application origin." ? "untrustedOrigin" : "forbidden";
}

/** With these the link opens nothing any more, whatever the password. */
export const endsInvitation = (key: InviteErrorKey | null): boolean =>
  key === "missing" || key === "invalid" || key === "expired" || key === "forbidden";
