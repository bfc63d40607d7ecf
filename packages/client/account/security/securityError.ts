import { failureText } from "../failureText";
import type { SecurityTexts } from "./vorodazeSecurityCopy";

/** `unreadable` is what a body means that the backend could not accept: it depends on the form. */
export function securityError(
  failure: unknown,
  { errors }: SecurityTexts,
  unreadable: keyof typeof errors = "passwordWeak",
): string {
  return failureText(failure, errors, {
    CURRENT_PASSWORD_INVALID: errors.currentPassword,
    TWO_FACTOR_CODE_INVALID: errors.codeInvalid,
    TWO_FACTOR_STATE: errors.state,
    422: errors[unreadable],
    429: errors.rateLimited,
  });
}
