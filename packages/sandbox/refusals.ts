/*
 * Gives handlers two ready refusals: a 422 that names the offending field, and a 404 when no
 * record has the id.
 */
import { Refusal } from "./Refusal";

export const invalid = (field: string, detail = `Check ${field}.`) =>
  new Refusal(422, "VALIDATION_ERROR", detail, [{ type: "value_error", location: [field] }]);

export function found<T extends { id: string }>(records: readonly T[], id: string, what = "record"): T {
  const record = records.find((each) => each.id === id);
  if (!record) throw new Refusal(404, "NOT_FOUND", `No such ${what}.`);
  return record;
}
