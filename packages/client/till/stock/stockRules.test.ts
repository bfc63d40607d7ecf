/*
 * Checks the pure functions behind the stock forms and lists: typed text turned into fields to
 * send, stored records turned into drafts, and records turned into display lines. The tables start
 * from one valid draft or record and lay a partial change over it, so a row shows only what
 * differs. Where the expected value is null, the whole draft must be refused, not just the bad
 * field. Quantities are sent in thousandths, money in hundredths and losses in hundredths of a
 * percent: "0,5" becomes 500, "12,5" becomes 1250.
 */
import type { TillStockDoc, TillStockMove, TillWarehouse } from "../../core/api/ownTill/tillStock";
import { tillSetupCopy } from "../kit/copy/tillSetupCopy";
import { stockItem } from "../kit/samples/stockSamples";
import { type DocHead, type DocLine, docFields, docHead, docLines, wireLines } from "./docs/docDraft";
import { docSummary, postedLine } from "./docs/docTexts";
import { importLines } from "./excel/importLines";
import { spreadsheetBase64 } from "./excel/spreadsheet";
import { type ItemDraft, itemChanged, itemDraft, itemFields } from "./items/itemDraft";
import { byCategory, itemLine, moveLine } from "./items/itemLines";
import { supplierChanged, supplierDraft, supplierFields } from "./supplierDraft";

const words = { c: tillSetupCopy.en, locale: "en" } as const;
/**
 * The id equals the name, so expected ids read as names; `more` is spread last and can override
 * any default.
 */
const warehouse = (name: string, more = {}): TillWarehouse => ({
  id: name,
  name,
  main: false,
  active: true,
  version: 1,
  ...more,
});
/**
 * The order matters: an inactive warehouse stands first and the main one last, so taking simply
 * the first entry would fail the document tests, which expect Main and then Bar.
 */
const WAREHOUSES = [warehouse("Old", { active: false }), warehouse("Bar"), warehouse("Main", { main: true })];

describe("an item", () => {
  const line = { itemId: "Flour", net: "0,5", loss: "12,5" };
  const semi = { kind: "semi" as const, yield: "1", lines: [line] };

  // An empty minimum is sent as null, while "0" is a real minimum of zero. A semi-finished item
  // also needs a yield above zero and at least one line.
  test.each<[Partial<ItemDraft>, object | null]>([
    [{ name: " " }, null],
    [
      { min: "", category: " " },
      { min_milli: null, category: null },
    ],
    [{ min: "0" }, { min_milli: 0 }],
    [{ min: "1 000" }, null],
    [semi, { yield_milli: 1000, lines: [{ item_id: "Flour", net_milli: 500, loss_bp: 1250 }] }],
    [{ ...semi, yield: "0" }, null],
    [{ ...semi, lines: [] }, null],
    [{ ...semi, lines: [{ ...line, loss: "90,5" }] }, null],
  ])("%j is sent as %j", (typed, sent) => {
    // "Dough" comes before `typed`, so that the first row can blank the name; the other rows get a
    // valid one.
    const fields = itemFields({ ...itemDraft(null, "ingredient", "ru"), name: "Dough", ...typed });
    // `sent &&` lets null through as it is, so those rows demand exactly null; the others ignore
    // fields they don't list.
    expect(fields).toEqual(sent && expect.objectContaining(sent));
  });

  // "1.50" matches the stored 1500 thousandths, so the minimum is compared by value, not by its
  // text. A trailing space in the name does count as a change.
  test.each<[Partial<ItemDraft>, boolean]>([
    [{}, false],
    [{ min: "1.50" }, false],
    [{ min: "" }, true],
    [{ name: "Rice " }, true],
  ])("%j counts as changed: %s", (typed, changed) => {
    const item = stockItem("Rice", { min_milli: 1500 });
    expect(itemChanged({ ...itemDraft(item, "ingredient", "ru"), ...typed }, item)).toBe(changed);
  });

  test("categories stand in order, the empty one last", () => {
    // The two equal categories stand apart, so they must be gathered into one group. By character
    // code the capital "М" would come before the small "б"; the expected order is that of the
    // alphabet.
    const items = ["Мясо", null, "бакалея", "Мясо"].map((category) => ({ category }));
    // The last group prints as " 1", so its category is an empty string; a null would print as
    // "null 1".
    expect(byCategory(items, "kk").map((group) => `${group.category} ${group.items.length}`)).toEqual([
      "бакалея 1",
      "Мясо 2",
      " 1",
    ]);
  });

  // A unit cost of zero reads as no price yet. A cost of 31,050 hundredths is 310.50 and is shown
  // rounded, as 311.
  test.each([
    [{ quantity_milli: -250, unit_cost_minor: 0 }, "In stock: -0.25 kg · No price yet — it comes with a receipt"],
    [
      { kind: "semi" as const, unit_cost_minor: 31_050, used_in: 2 },
      "Yield: 0 kg · Cost: 311 ₸ per kg · In recipes: 2",
    ],
  ])("%j reads %s", (more, text) => expect(itemLine(words, stockItem("Rice", more))).toBe(text));

  // The warehouse is named only when there are several to tell apart, and an id that isn't in the
  // list is left out without a gap. The direction shows in the sign of the quantity; the value of
  // −8000 reads as 80, without a sign.
  test.each<[Partial<TillStockMove>, TillWarehouse[], string]>([
    [{}, [warehouse("Bar")], "Sale · −0.25 kg · 80 ₸"],
    [
      { source: "receipt", doc_kind: "receipt", doc_number: 12, quantity_milli: 1000 },
      WAREHOUSES,
      "Receipt No. 12 · Bar · +1 kg · 80 ₸",
    ],
    [
      { source: "reversal", doc_kind: "receipt", doc_number: 12, warehouse_id: "gone" },
      WAREHOUSES,
      "Document reversed: Receipt No. 12 · −0.25 kg · 80 ₸",
    ],
  ])("its move %j", (more, warehouses, text) => {
    const move: TillStockMove = {
      id: "m",
      created_at: "2026-03-01T20:30:00Z",
      source: "sale",
      warehouse_id: "Bar",
      doc_kind: null,
      doc_number: null,
      quantity_milli: -250,
      value_minor: -8000,
      ...more,
    };
    // 20:30 UTC on 1 March is 01:30 on 2 March at +05:00, so a line that used the UTC date would
    // fail here.
    expect(moveLine(words, move, { unit: "kg" }, warehouses)).toBe(`02.03, 01:30 · ${text}`);
  });
});

// Undefined stands for a refused draft, because `?.` reads the phone of null; null stands for a
// valid draft with no phone. The last number has eight digits after +77 where nine are needed.
test.each([
  ["+7 (701) 000-01-41", "+77010000141", false],
  [" ", null, true],
  ["87010000141", undefined, true],
  ["+7701000014", undefined, true],
])("a supplier's phone %j is sent as %j", (phone, sent, changed) => {
  const supplier = { id: "s", version: 1, name: "Farm", phone: "+77010000141", note: null, active: true };
  const draft = { ...supplierDraft(supplier), phone };
  expect([supplierFields(draft)?.phone, supplierChanged(draft, supplier)]).toEqual([sent, changed]);
});

describe("a document", () => {
  // A new document for the tests to vary; with no network given, its target has to come from the
  // same list of warehouses.
  const head = docHead(null, WAREHOUSES, undefined, "2024-02-01");
  // All columns are filled at once, so the rows below can show which of them each kind of document
  // sends.
  const line: DocLine = { itemId: "Rice", quantity: "0,25", price: "1 500", counted: "0" };

  test("starts at the main warehouse, bound for the next one or for another place", () => {
    expect(head).toMatchObject({ date: "01.02.2024", warehouseId: "Main", targetId: "Bar" });
    const network = { places: [{ title: "Other", warehouses: [{ id: "Far", name: "Far" }] }] };
    expect(docHead(null, [warehouse("Bar")], network, "2024-02-01")).toMatchObject({
      warehouseId: "Bar",
      targetId: "Far",
    });
  });

  // Each kind sends its own columns and drops leftovers: a write-off ignores the supplier and
  // needs no price, a count reads only `counted`. Zero is a valid counted amount but not a valid
  // quantity. A transfer to its own warehouse, the nonexistent 29.02.2023 and a typed price with a
  // fraction are refused.
  test.each<[Partial<DocHead>, Partial<DocLine>, object | null]>([
    [
      { supplierId: "s", note: " " },
      {},
      {
        to_warehouse_id: null,
        supplier_id: "s",
        reason: null,
        note: null,
        lines: [{ item_id: "Rice", quantity_milli: 250, price_minor: 150_000 }],
      },
    ],
    [
      { kind: "writeoff", supplierId: "s" },
      { price: "" },
      { supplier_id: null, reason: "spoilage", lines: [{ item_id: "Rice", quantity_milli: 250 }] },
    ],
    [{ kind: "count" }, { quantity: "" }, { lines: [{ item_id: "Rice", counted_milli: 0 }] }],
    [{ kind: "transfer" }, {}, { to_warehouse_id: "Bar" }],
    [{ kind: "transfer", targetId: "Main" }, {}, null],
    [{ warehouseId: null }, {}, null],
    [{ date: "29.02.2023" }, {}, null],
    [{}, { quantity: "0" }, null],
    [{}, { price: "1500.50" }, null],
    [{}, { price: "" }, null],
  ])("%j with the line %j is sent as %j", (headChanges, lineChanges, sent) => {
    expect(docFields({ ...head, ...headChanges }, [{ ...line, ...lineChanges }])).toEqual(
      sent && expect.objectContaining(sent),
    );
  });

  test("a price with tiyn goes back exactly until its text is changed", () => {
    // 56,250 hundredths is 562.50, which the form shows as "563", so the text alone can't restore
    // the stored price.
    const lines = docLines({ lines: [{ item_id: "Milk", quantity_milli: 1000, price_minor: 56_250 }] }, "en");
    const sent = (typed: object) =>
      wireLines(
        "receipt",
        lines.map((each) => ({ ...each, ...typed })),
      )?.[0]?.price_minor;
    // Changing just the quantity must send 56,250 again and not 56,300, which the shown text would
    // give; a newly typed "564" gives 56,400.
    expect([lines[0]?.price, sent({ quantity: "2" }), sent({ price: "564" })]).toEqual(["563", 56_250, 56_400]);
  });

  // The total is shown without its sign and left out when it is zero. Another place takes the side
  // of the missing warehouse: the target of an outgoing transfer, the source of an incoming one.
  // An unknown warehouse becomes a dash.
  test.each<[Partial<TillStockDoc>, string]>([
    [{ total_minor: -12_000 }, "Main → Old · Total: 120 ₸"],
    [{ to_place_id: "p", other_place: "Samal" }, "Main → Samal"],
    [{ incoming: true, other_place: "Samal" }, "from “Samal” → Old"],
    [{ kind: "count", warehouse_id: "gone" }, "—"],
  ])("%j is listed with %s", (more, text) => {
    const none = { supplier_id: null, reason: null, note: null, to_place_id: null, other_place: null };
    const doc: TillStockDoc = {
      id: "d",
      number: 1,
      version: 2,
      kind: "transfer",
      status: "posted",
      doc_date: "2024-02-01",
      warehouse_id: "Main",
      to_warehouse_id: "Old",
      incoming: false,
      total_minor: 0,
      lines: [],
      ...none,
      ...more,
    };
    expect(docSummary(words, doc, WAREHOUSES)).toBe(`01.02.2024 · Posted · ${text}`);
  });

  test("a posted count keeps the signs of its difference", () => {
    // The counted amount isn't given; it follows from the other two: 750 − 750 = 0. Unlike a
    // document's total, the value keeps its minus.
    const counted = { item_id: "Rice", expected_milli: 750, difference_milli: -750, value_minor: -78_000 };
    expect(postedLine(words, "count", counted, "l")).toBe(
      "On the books: 0.75 l · Counted, l: 0 · Difference: -0.75 l · -780 ₸",
    );
  });
});

describe("a spreadsheet", () => {
  test("is encoded as a whole, not chunk by chunk", async () => {
    // 70,001 leaves a remainder of 2 when divided by 3, so correct Base64 has padding at its very
    // end. Pieces encoded one by one could put padding in the middle.
    const bytes = Uint8Array.from({ length: 70_001 }, (_, index) => index % 251);
    expect(await spreadsheetBase64({ arrayBuffer: async () => bytes.buffer })).toBe(
      Buffer.from(bytes).toString("base64"),
    );
  });

  test("its result names five ingredients, and an unknown problem by its code", () => {
    // `JSON.parse` returns `any`, which lets a code unknown to the types through. Row 0 belongs to
    // the file as a whole, so no row number is printed for it.
    const problems = JSON.parse(
      '[{"sheet":"file","row":0,"code":"too_big"},{"sheet":"recipes","row":4,"code":"new_rule"}]',
    );
    // The spread string gives seven one-letter names: the count says 7, five are named and the
    // ellipsis stands for the other two.
    expect(importLines(words.c, { new: [..."abcdefg"], problems })).toEqual({
      changes: ["New ingredients: 7 — a, b, c, d, e…"],
      problems: ["File: the file is over 512 KB", "Tech cards, row 4: new_rule"],
    });
  });
});
