/*
 * Converts table names between the server's list and the typed text, both by table key, and maps a
 * failed save to the key of its message.
 */
import type { PosTablesTexts } from "../../bookings/pos/posTablesCopy";
import type { PosTableList } from "../../core/api/pos";
import { statusOf } from "../../core/http/failure";

export const NAME_MAX = 80;

export type TypedNames = Record<string, string>;

/**
 * A table without a label starts as an empty string, which labelsOf drops again.
 */
export const namesOf = ({ tables }: PosTableList): TypedNames =>
  Object.fromEntries(tables.map(({ key, label }) => [key, label ?? ""]));

/** The names that are left after trimming; null when one of them is not a single short line. */
export function labelsOf(typed: TypedNames): TypedNames | null {
  // Trimming comes before the checks, so a line break at the end is harmless while one inside a
  // name turns the whole result into null. If no name is left, the result is an empty object, not
  // null.
  const kept = Object.entries(typed)
    .map(([key, name]) => [key, name.trim()] as const)
    .filter(([, name]) => name !== "");
  return kept.every(([, name]) => name.length <= NAME_MAX && ![...name].some(isControl))
    ? Object.fromEntries(kept)
    : null;
}

const isControl = (sign: string) => sign < " " || (sign >= "\u007f" && sign <= "\u009f");

const BY_STATUS: Partial<Record<number, keyof PosTablesTexts>> = {
  401: "login",
  403: "forbidden",
  409: "conflict",
  422: "invalid",
};

export const namesProblem = (failure: unknown): keyof PosTablesTexts =>
  BY_STATUS[statusOf(failure) ?? 0] ?? "saveError";
