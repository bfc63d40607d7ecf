import { ApiError } from "../../core/http/ApiError";

/** What a refused sign-in asks to be answered with a code; null when it asks for none. */
export function secondStepChallenge(failure: unknown): string | null {
  if (!(failure instanceof ApiError) || failure.problem?.code !== "TWO_FACTOR_REQUIRED") return null;
  const challenge: unknown = failure.problem.errors?.[0]?.challenge;
  return typeof challenge === "string" && challenge !== "" ? challenge : null;
}
