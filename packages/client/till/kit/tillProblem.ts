/*
 * Sorts a failed call into one of the till's problems, then finds the words for it and tells
 * whether a refresh is due.
 */
import { codeOf, statusOf } from "../../core/http/failure";
import { isRefusal } from "../../core/write/outcome";
import type { TillTexts } from "./copy/tillSetupCopy";

/**
 * The last two have their words outside `problems`, so `problemText` must handle them before it
 * looks there.
 */
export type TillProblem = keyof TillTexts["problems"] | "off" | "forbidden";

/**
 * The key type admits null so that a failure without a code can be looked up; it finds nothing and
 * is judged by its status.
 */
const BY_CODE = new Map<string | null, TillProblem>([
  ["TILL_VERSION_CONFLICT", "conflict"],
  ["TILL_LAST_PAYMENT_METHOD", "lastPayment"],
  ["TILL_STOCK_IN_USE", "inUse"],
  ["STAFF_TERMS_REQUIRED", "terms"],
  ["NOT_FOUND", "stale"],
  ["VALIDATION_ERROR", "stale"],
  ["FEATURE_DISABLED", "off"],
]);

export function tillProblem(failure: unknown): TillProblem {
  // The code goes before the status: a 403 with FEATURE_DISABLED is "off", not "forbidden".
  const named = BY_CODE.get(codeOf(failure));
  if (named) return named;
  if (statusOf(failure) === 401) return "session";
  if (statusOf(failure) === 403) return "forbidden";
  // "unsure" means that no refusal came, so the write may have been stored.
  return isRefusal(failure) ? "failed" : "unsure";
}

/** Nothing was stored, so the form may be changed and sent anew. */
export const refused = (failure: unknown): boolean => isRefusal(failure) || codeOf(failure) === "FEATURE_DISABLED";

export const needsRefresh = (problem: TillProblem | null): boolean => problem === "conflict" || problem === "stale";

export function problemText(problem: TillProblem, c: TillTexts): string {
  if (problem === "off") return c.off;
  return problem === "forbidden" ? c.noRights : c.problems[problem];
}
