/*
 * Checks which directory, choice and duration make a booking ready, and which texts count as a
 * duration.
 */
import type { RestaurantTable } from "../../core/api/tables";
import { readDuration, tablePick } from "./tablePick";

const table = (id: string, capacity: number, active = true): RestaurantTable => ({
  id,
  name: id,
  zone: "",
  capacity,
  active,
  version: 1,
});
/**
 * For four guests, "small" is one seat short, "fits" has exactly enough, and "shut" is large
 * enough but inactive.
 */
const tables = [table("small", 3), table("fits", 4), table("shut", 10, false)];
const unready = { ready: false, configured: true };

// An unknown directory (null) blocks the booking, while an empty one lets it through without a
// table.
test.each([
  [null, "fits", 120, { ready: false }],
  [[], null, 120, { ready: true }],
  [tables, null, 120, unready],
  [tables, "small", 120, unready],
  [tables, "shut", 120, unready],
  [tables, "fits", null, unready],
  [tables, "fits", 120, { ready: true, configured: true, assignment: { table_id: "fits", duration_minutes: 120 } }],
])("four guests, of %j the table %s for %s minutes", (directory, id, minutes, pick) => {
  expect(tablePick(directory, 4, id, minutes)).toEqual(pick);
});

// Both limits are tried from either side; a leading zero is read as decimal, so "0120" is 120.
test.each([
  ["1", 1],
  ["1440", 1440],
  ["0120", 120],
  ["0", null],
  ["1441", null],
  ["", null],
  ["12a", null],
  ["1.5", null],
])("a duration of %j", (text, minutes) => {
  expect(readDuration(text)).toBe(minutes);
});
