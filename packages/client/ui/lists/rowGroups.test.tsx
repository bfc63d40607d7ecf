/*
 * Checks that groups are numbered from the anchor and not from the top of the list, so that
 * changes above it leave its group alone.
 */
import { Text } from "react-native";
import { type Anchor, rowGroups } from "./rowGroups";

const names = Array.from({ length: 100 }, (_, index) => `row ${index}`);
const rowsOf = (order: string[]) => order.map((name) => <Text key={name} />);

test.each([
  ["nothing has changed", names],
  ["rows have come before it", [...names.map((name) => `new ${name}`), ...names]],
  ["rows before it have gone", names.slice(38)],
  ["the order has turned", [...names].reverse()],
])("the row with an open form keeps its group: %s", (_, order) => {
  const anchor: Anchor = { row: "row 40", place: 40 };
  const groups = rowGroups(rowsOf(order), anchor);
  const keys = groups.map(({ rows }) => rows.map(({ key }) => key));
  expect(keys.flat()).toEqual(order);
  expect(Math.max(...keys.map((rows) => rows.length))).toBeLessThanOrEqual(25);
  // Place 40 in groups of 25 gives id 1. In the turned order the row has index 59, so numbering
  // starts at -19.
  expect(groups.find(({ rows }) => rows.some(({ key }) => key === "row 40"))?.id).toBe(1);
  expect(new Set(groups.map(({ id }) => id)).size).toBe(groups.length);
});
