/*
 * Runs `manualRecord` on one complete draft and one open operation, with a field or two changed in
 * each case. The result is either a record ready to send or null, and the table names the change
 * that makes the difference.
 */
import type { PosOperation } from "../../../core/api/pos";
import { EMPTY_RECORD, manualRecord, type RecordDraft } from "./manualRecord";

const ID = "0F8B6C1E-2d4a-4c39-9a58-7e6f5d4c3b2a";
/**
 * The status "unknown" is one of the two that may still be recorded by hand.
 */
const operation = (more: Partial<PosOperation> = {}): PosOperation => ({
  id: "o",
  action: "create",
  provider: "iiko",
  status: "unknown",
  can_recheck: false,
  can_resolve: true,
  ...more,
});
/**
 * The spaces around the id and the note are deliberate: the expected record has them trimmed.
 */
const found: RecordDraft = {
  ...EMPTY_RECORD,
  outcome: "succeeded",
  orderId: ` ${ID} `,
  note: "  Заказ 118 в зале.  ",
  attested: true,
};

// A row holds its name, the changes to the operation, the changes to the draft and the expected
// fields.
test.each<[string, Partial<PosOperation>, Partial<RecordDraft>, object | null]>([
  [
    "a found order",
    {},
    {},
    { expected_status: "unknown", entity_id: ID, note: "Заказ 118 в зале.", verified_in_pos: true },
  ],
  ["an order that the POS had named", { entity_id: ID }, { orderId: "" }, { entity_id: ID }],
  ["a created order without its id", {}, { orderId: "" }, null],
  [
    "no order, so no id",
    { status: "failed" },
    { orderId: "", outcome: "failed" },
    { expected_status: "failed", entity_id: null },
  ],
  ["the nil id", {}, { orderId: "00000000-0000-0000-0000-000000000000" }, null],
  ["an id without dashes", {}, { orderId: ID.replaceAll("-", "") }, null],
  ["a note of nine letters", {}, { note: " Заказ 118 " }, null],
  ["no outcome", {}, { outcome: null }, null],
  ["no tick", {}, { attested: false }, null],
  ["an operation that went on", { status: "succeeded" }, {}, null],
])("the record of %s", (_, moved, typed, expected) => {
  const record = manualRecord(operation(moved), { ...found, ...typed });
  // Only the listed fields are compared, so a row can name just those it is about.
  if (expected) expect(record).toMatchObject(expected);
  else expect(record).toBeNull();
});
