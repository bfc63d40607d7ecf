/*
 * Checks which typed values let `markOf` build a mark, changing one field at a time in a draft
 * that is otherwise ready.
 */
import { firstDraft, type MarkDraft, markOf } from "./markDraft";

const tables = [
  { id: "open", name: "1", capacity: 2, version: 1 },
  { id: "closed", name: "2", capacity: 2, version: 1, active: false },
];

test.each<[keyof MarkDraft, valid: string[], invalid: string[]]>([
  ["date", ["1900-01-01", "2100-12-31", "2024-02-29"], ["1899-12-31", "2101-01-01", "2023-02-29", "18.03.2026"]],
  ["time", ["00:00", "23:59"], ["24:00", "9:00", "12:60"]],
  ["duration", ["1", "1440", "0120"], ["0", "1441", "", "1e2"]],
  ["tableId", ["open"], ["closed", "gone"]],
])("the form is ready with a valid %s only", (field, valid, invalid) => {
  // `firstDraft` has no table and would never be ready, so an open one is set first; in the
  // `tableId` case the computed key replaces it.
  const ready = (text: string) =>
    markOf({ ...firstDraft("2026-03-18"), tableId: "open", [field]: text }, tables) !== null;
  expect([...valid, ...invalid].filter(ready)).toEqual(valid);
});
