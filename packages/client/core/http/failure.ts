import { ApiError } from "./ApiError";

/** Null when the backend gave no answer. */
export const statusOf = (failure: unknown): number | null => (failure instanceof ApiError ? failure.status : null);

export const codeOf = (failure: unknown): string | null =>
  (failure instanceof ApiError && failure.problem?.code) || null;

/** `fetch` reports a lost connection as a TypeError, and `NetworkError` is one too. */
export const isOffline = (failure: unknown): boolean => failure instanceof TypeError;
