import { codeOf } from "../core/http/failure";

/** The record is no longer of the version that the write expected. */
export const changedElsewhere = (failure: unknown): boolean => codeOf(failure) === "IDEMPOTENCY_CONFLICT";
