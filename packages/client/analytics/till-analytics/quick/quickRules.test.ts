/*
 * Checks the rules behind the quick action sheets without drawing anything. It covers which kind
 * of failure an error is told as, how typed text becomes receipt lines, how ordered lines fill the
 * form and add up, and when a delivery counts as overtaken by another.
 */
import type { StockOrder } from "../../../core/api/reports/stockAnalytics";
import { ApiError } from "../../../core/http/ApiError";
import { NetworkError } from "../../../core/http/NetworkError";
import { DishGoneError, OvertakenError } from "../quickActionsClient";
import { actionFailure } from "./actionFailure";
import { formLines, lessIsDue, receiptLines, receiptTotal } from "./receiptLines";

const product = { item_id: "a", name: "Конина", unit: "kg" } as const;
const typed = (quantity: string, price: string) => ({ ...product, quantity, price });
/**
 * The status table is looked at before this code: 403 is listed and stays "role", while 422 isn't,
 * so there the code decides and gives "off".
 */
const disabled = (status: number) => Object.assign(new ApiError(status), { problem: { code: "FEATURE_DISABLED" } });

test.each([
  [new DishGoneError(), "gone"],
  [new OvertakenError(), "conflict"],
  [new ApiError(404), "gone"],
  [new NetworkError("cut"), "offline"],
  [new Error("odd"), "other"],
  [new ApiError(401), "session"],
  [disabled(403), "role"],
  [new ApiError(409), "conflict"],
  [new ApiError(503), "off"],
  [disabled(422), "off"],
  [new ApiError(422), "other"],
])("%s is told as %s", (failure, kind) => expect(actionFailure(failure)).toBe(kind));

// Quantities come out in thousandths and prices in hundredths. A blank or zero quantity drops its
// line before the price is judged, so even "x" does no harm and the list is empty. A wrong line
// that remains makes the whole result null.
test.each([
  ["1,5", "12,5", [[1500, 1250]]],
  [" 2 ", "123.45", [[2000, 12345]]],
  ["0,333", "1", [[333, 100]]],
  ["", "x", []],
  ["0,000", "", []],
  ["1,5", "", null],
  ["1", "0", null],
  ["1", "0,004", null],
  ["1,2345", "1", null],
  ["-1", "1", null],
  ["1 000", "1", null],
  ["1,5,0", "1", null],
])("a quantity of '%s' at '%s'", (quantity, price, sent) => {
  const lines = receiptLines([typed(quantity, price)]);
  // The optional call turns a null result into undefined, and `?? null` turns it back to match the
  // table.
  expect(lines?.map((line) => [line.quantity_milli, line.price_minor]) ?? null).toEqual(sent);
});

test("the form starts with the priced lines, tiyn included, and rounds each line's sum by itself", () => {
  // Each line comes to 1500 × 33333 / 1000 = 49999.5 and rounds to 50000, so two make 100000.
  // Rounding only the sum would give 99999. The line without a price never reaches the form.
  const ordered = { ...product, quantity_milli: 1500, price_minor: 33333, amount_minor: null };
  const lines = formLines([ordered, { ...ordered, price_minor: null }, ordered]);
  expect(lines).toEqual([typed("1,5", "333,33"), typed("1,5", "333,33")]);
  expect(receiptTotal(receiptLines(lines) ?? [])).toBe(100_000);
});

// 21000 were due when the form opened. Only a smaller amount now counts as less: 16000 does, 23000
// doesn't, and an item no longer listed counts as 0.
test.each([
  ["the same", [21_000], false],
  ["more, as guests went on eating", [23_000], false],
  ["a part was taken in", [16_000], true],
  ["all of it", [], true],
])("whether less is due than when the form opened: %s", (_, now, less) => {
  // The supplier can be null here because `lessIsDue` looks through the lines of all groups,
  // whoever they belong to.
  const due = (quantities: number[]): StockOrder["suppliers"] => [
    {
      supplier: null,
      amount_minor: 0,
      sent_at: null,
      text: "",
      lines: quantities.map((quantity_milli) => ({ ...product, quantity_milli, price_minor: 1, amount_minor: 1 })),
    },
  ];
  const order = { access: { open: true }, amount_minor: null, products: 1, warehouse_id: "w", suppliers: due(now) };
  const ordered = due([21_000])[0]?.lines ?? [];
  const sent = { item_id: product.item_id, quantity_milli: 21_000, price_minor: 1 };
  expect(lessIsDue(ordered, order, [sent])).toBe(less);
  // What the delivery leaves out does not concern it.
  expect(lessIsDue(ordered, order, [{ ...sent, item_id: "other" }])).toBe(false);
});
