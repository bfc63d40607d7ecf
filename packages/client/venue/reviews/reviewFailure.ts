import { codeOf } from "../../core/http/failure";
import type { ReviewsCopy } from "./vorodazeReviewsCopy";

/** Why a reply or a complaint was not taken. */
export function reviewFailure(failure: unknown, copy: ReviewsCopy): string {
  switch (codeOf(failure)) {
    case "REVIEW_REPLY_EXISTS":
      return copy.replyExists;
    case "REVIEW_NOT_FOUND":
      return copy.gone;
    case "RATE_LIMITED":
      return copy.tooMany;
    default:
      return copy.failed;
  }
}
