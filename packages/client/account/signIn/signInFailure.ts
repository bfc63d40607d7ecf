/*
 * Maps a failed sign-in to the key of its message, going by the status first and by the body where
 * one status has several meanings.
 */
import type { LoginErrorKey } from "../../core/copy/portalCopy";
import { ApiError } from "../../core/http/ApiError";
import { PRODUCT } from "../../core/session/product";

/**
 * SignInForm also uses this key when the password was right but the build does not admit the
 * account.
 */
export const FORBIDDEN = PRODUCT === "console" ? "consoleForbidden" : "vorodazeForbidden";

export function signInFailure(failure: unknown): LoginErrorKey {
  if (!(failure instanceof ApiError)) return "failed";
  const { status, problem } = failure;
  if (status === 403) {
    // The backend gives these two no code of their own.
    if (problem?.detail === "Untrusted application origin.") return "untrustedOrigin";
    if (problem?.detail === "Vorodaze is disabled.") return "vorodazeDisabled";
    return FORBIDDEN;
  }
  if (status === 401) return "invalidCredentials";
  if (status === 429) return "rateLimited";
  // A 503 without FEATURE_DISABLED counts as an ordinary failure, as does any status not named
  // above.
  return status === 503 && problem?.code === "FEATURE_DISABLED" ? "appDisabled" : "failed";
}
