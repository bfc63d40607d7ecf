import { isOffline, statusOf } from "../../../core/http/failure";

export type FailureKind = "session" | "role" | "offline" | "other";
export type StaleKind = "offline" | "failed";
/** Of a query of the cache. */
export type ReadState<T = unknown> = { data: T | undefined; error: unknown; isPaused: boolean };

export function failureOf(error: unknown): FailureKind {
  const status = statusOf(error);
  if (status === 401) return "session";
  if (status === 403) return "role";
  return isOffline(error) ? "offline" : "other";
}

/** Asking again won't help: polls stop. */
export const refused = (error: unknown): boolean => statusOf(error) === 401 || statusOf(error) === 403;

/** Why the figures at hand are not the latest, if so. */
export function staleOf({ data, error, isPaused }: ReadState): StaleKind | null {
  if (data === undefined) return null;
  if (isPaused) return "offline";
  if (!error) return null;
  return failureOf(error) === "offline" ? "offline" : "failed";
}
