/*
 * Picks the one text to show for a failed editor action. Image problems and failures without a
 * backend answer are settled first; for the rest the status is tried, then the code, then 422 as a
 * general refusal, then the fallback.
 */
import { ApiError } from "../../core/http/ApiError";
import { isOffline } from "../../core/http/failure";
import { type EditorCopy, textOfCode } from "./copy/editorCopy";
import { ImagePrepareError } from "./media/ImagePrepareError";

/** Statuses come before codes. */
export function editorError(failure: unknown, copy: EditorCopy, fallback: string = copy.saveError): string {
  if (failure instanceof ImagePrepareError) return copy.imageProblem[failure.problem];
  if (!(failure instanceof ApiError)) return isOffline(failure) ? copy.offline : fallback;

  const { status, problem } = failure;
  // Only the first error's reason is read, and only the two media codes use it.
  const reason = problem?.errors?.[0]?.reason;
  // These win over a code: a 401 with TEXT_NOT_ALLOWED tells the manager that the session has
  // expired.
  const byStatus = {
    401: copy.sessionExpired,
    403: copy.forbidden,
    429: copy.rateLimited,
    503: copy.disabled,
    413: copy.tooLarge,
  };
  // A conflict and a request that has gone share one text.
  const byCode = {
    CONTENT_REQUEST_STALE: copy.stale,
    CONTENT_REQUEST_CONFLICT: copy.conflict,
    CONTENT_REQUEST_NOT_FOUND: copy.conflict,
    MENU_POS_MANAGED: copy.posNotice,
    MENU_DIRECT_UNAVAILABLE: copy.direct.unavailable,
    TEXT_NOT_ALLOWED: copy.textNotAllowed,
    MEDIA_INVALID: textOfCode(copy.mediaReason, reason) ?? "",
    MEDIA_LIMIT: textOfCode(copy.mediaLimit, reason) ?? "",
  };
  return (
    textOfCode(byStatus, String(status)) ||
    textOfCode(byCode, problem?.code) ||
    (status === 422 ? copy.invalid : fallback)
  );
}
