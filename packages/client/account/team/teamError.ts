/*
 * Chooses the text for a failed team request by handing `failureText` a table of error codes and
 * HTTP statuses.
 */
import { failureText } from "../failureText";
import type { TeamTexts } from "./vorodazeTeamCopy";

export function teamError(failure: unknown, { errors }: TeamTexts): string {
  return failureText(failure, errors, {
    TEAM_EMAIL_TAKEN: errors.emailTaken,
    MANAGER_NOT_FOUND: errors.notFound,
    403: errors.forbidden,
    422: errors.invalid,
    429: errors.rateLimited,
  });
}
