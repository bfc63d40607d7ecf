/*
 * Checks how a venue's tables are listed, how a choice turns into a dispatch or null, and which
 * texts pass as an order type. The cases run against one iiko and one rkeeper venue, because the
 * two differ in the form of their keys and codes.
 */
import type { PosDispatchOptions } from "../../core/api/pos";
import { isRouting, posDispatch, posTables } from "./posDispatch";

/**
 * "t1" is repeated to give the list a duplicate to drop, and has no label, so it must come out
 * with null.
 */
const iiko: PosDispatchOptions = {
  available: true,
  provider: "iiko",
  table_ids: ["t1", "t1", "t2"],
  tables: [{ key: "t2", label: "Terrace" }],
  order_defaults: {},
  order_settings_revision: 3,
};
/**
 * Revision 0 is falsy, so the dispatch leaves it out, while the 3 above is passed on.
 */
const rkeeper: PosDispatchOptions = {
  available: true,
  provider: "rkeeper",
  table_codes: [12],
  order_defaults: {},
  order_settings_revision: 0,
};
const choice = { tableKey: "t2", duration: 90, orderType: "", category: "" };
const uuid = "0A1B2C3D-0000-4000-8000-0123456789AB";

test("tables are listed once, by their name where they have one", () => {
  expect(posTables(iiko)).toEqual([
    { key: "t1", label: null },
    { key: "t2", label: "Terrace" },
  ]);
});

test.each([
  [iiko, choice, { provider: "iiko", table_ids: ["t2"], duration_minutes: 90, order_settings_revision: 3 }],
  [{ ...iiko, available: false }, choice, null],
  [iiko, { ...choice, duration: null }, null],
  [iiko, { ...choice, tableKey: null }, null],
  [iiko, { ...choice, orderType: "12" }, null],
  [
    rkeeper,
    { ...choice, tableKey: "12", orderType: "7", category: "3" },
    { provider: "rkeeper", table_code: 12, duration_minutes: 90, order_type_code: 7, order_category_code: 3 },
  ],
  [rkeeper, { ...choice, tableKey: "12", category: "012" }, null],
])("from %j the choice %j", (options, chosen, dispatch) => {
  expect(posDispatch(options, chosen)).toEqual(dispatch);
});

// 9007199254740991 is the largest integer that Number holds exactly; one more is refused.
test.each([
  [iiko, uuid, true],
  [iiko, uuid.replaceAll("-", ""), false],
  [rkeeper, "9007199254740991", true],
  [rkeeper, "9007199254740992", false],
  [rkeeper, "0", false],
  [rkeeper, "-5", false],
  [rkeeper, "1.5", false],
])("%j takes the order type %s", (options, text, valid) => {
  expect(isRouting(text, options)).toBe(valid);
});
