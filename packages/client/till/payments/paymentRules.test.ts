/*
 * Checks the rules for ordering rows and for reading method and discount drafts, without rendering
 * or requests. The tables go through accepted limits, values just outside them and texts that
 * can't be read. In the results, undefined means that no fields were produced.
 */
import type { TillPaymentMethod } from "../../core/api/ownTill/tillSalesRules";
import { paymentsCopy } from "../kit/copy/paymentsCopy";
import { discountDraft, discountFields } from "./discountDraft";
import { isLastActive, type MethodDraft, methodChanged, methodDraft, methodFields, withKind } from "./methodDraft";
import { mergeRows, nextPosition, reorder } from "./orderedRows";

/**
 * Ids are taken from "abc" in turn, so `rows(0, 5)` gives a at 0 and b at 5; three rows are the
 * most that get an id.
 */
const rows = (...positions: number[]) => positions.map((position, index) => ({ id: "abc".charAt(index), position }));
const card: TillPaymentMethod = {
  id: "a",
  version: 1,
  kind: "bank_card",
  name: "Card",
  fee_bp: 150,
  active: true,
  position: 0,
};

// The last column lists what is to be saved, as id and new position. Moving a up from the top
// changes no order, but the gap before c is still closed, hence "c2".
test.each([
  [[0, 1, 2], "b", -1, "b0 a1"],
  [[0, 5, 9], "c", -1, "c1 b2"],
  [[3, 4], "b", -1, "b0 a1"],
  [[0, 1, 5], "a", 1, "b0 a1 c2"],
  [[0, 1, 5], "a", -1, "c2"],
  [[0, 1, 5], "x", 1, ""],
] as const)("positions %j, %s moved by %i, save %j", (positions, id, step, saved) => {
  expect(
    reorder(rows(...positions), id, step)
      .map(({ row, position }) => row.id + position)
      .join(" "),
  ).toBe(saved);
});

test("a new row comes last, and saved rows find their places", () => {
  // An empty list starts at 0, the highest of 7 and 2 leads to 8, and 999 stays at the limit.
  expect([rows(), rows(7, 2), rows(999)].map(nextPosition)).toEqual([0, 8, 999]);
  const merged = mergeRows(rows(0, 1, 2), [
    { id: "a", position: 3 },
    { id: "d", position: 1 },
  ]);
  // Row a moves to 3 and d joins at 1, where b already is. The sort keeps equal positions in their
  // earlier order, so b comes before d, then c at 2 and a at 3.
  expect(merged.map(({ id }) => id).join("")).toBe("bdca");
});

// Covers a default name replaced, a default with no successor, a blank name filled in and a user's
// own name kept.
test.each([
  ["cash", "Cash", "bank_card", "Card"],
  ["cash", "Cash", "custom", ""],
  ["custom", " ", "kaspi_pos", "Kaspi QR"],
  ["cash", "Drawer", "bank_card", "Drawer"],
] as const)("a method of the kind %s named %j, turned to %s, is named %j", (kind, name, next, named) => {
  expect(withKind({ kind, name, fee: "0", active: true }, next, paymentsCopy.en.names).name).toBe(named);
});

// Edits are laid over the stored card with its fee of 150. "1.50" is the same fee and so no
// change, whereas unreadable text is a change without fields. Cash has no fee, so "x" reads as 0.
test.each<[Partial<MethodDraft>, number | undefined, boolean]>([
  [{}, 150, false],
  [{ fee: "1.50" }, 150, false],
  [{ fee: "50" }, 5000, true],
  [{ fee: "50,01" }, undefined, true],
  [{ fee: "" }, undefined, true],
  [{ kind: "cash", fee: "x" }, 0, true],
  [{ name: " " }, undefined, true],
])("a method edited with %j has the fee %p; changed: %p", (edit, fee, changed) => {
  const draft = { ...methodDraft(card, "ru"), ...edit };
  expect([methodFields(draft)?.fee_bp, methodChanged(draft, card)]).toEqual([fee, changed]);
});

// The card is held while the other method is off and released once that one is on; an inactive
// method and a new one are not held.
test("only the one method that is on is held on", () => {
  const off = { ...card, id: "b", active: false };
  expect([card, off, null].map((method) => isLastActive(method, [card, off]))).toEqual([true, false, false]);
  expect(isLastActive(card, [card, { ...off, active: true }])).toBe(false);
});

// Both ends of the range, 1% and 100%, are accepted; the values 0.01% beyond them are not.
test.each([
  ["1", 100],
  ["12,5", 1250],
  ["100,00", 10_000],
  ["0,99", undefined],
  ["100,01", undefined],
  ["", undefined],
])("a discount of %j is %p", (percent, bp) => {
  expect(discountFields({ ...discountDraft(null, "ru"), name: "Staff", percent })?.percent_bp).toBe(bp);
});
