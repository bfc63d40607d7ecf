import { codeOf, isOffline, statusOf } from "../../../core/http/failure";
import type { AnalyticsTillCopy } from "../../kit/copy/analyticsTillCopy";
import { DishGoneError, OvertakenError } from "../quickActionsClient";

export type ActionFailure = keyof AnalyticsTillCopy["failure"];

const BY_STATUS: Partial<Record<number, ActionFailure>> = {
  401: "session",
  403: "role",
  404: "gone",
  409: "conflict",
  503: "off",
};

export function actionFailure(failure: unknown): ActionFailure {
  if (failure instanceof DishGoneError) return "gone";
  if (failure instanceof OvertakenError) return "conflict";
  const status = statusOf(failure);
  if (status === null) return isOffline(failure) ? "offline" : "other";
  return BY_STATUS[status] ?? (codeOf(failure) === "FEATURE_DISABLED" ? "off" : "other");
}

/** What a sheet says of its write's error, if it has one. `text` is null where nobody knows what came of it. */
export const failedWith = (words: AnalyticsTillCopy, text: string | null, error: unknown) =>
  error === null ? null : { text, reason: words.failure[actionFailure(error)] };
