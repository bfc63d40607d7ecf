/*
 * Takes stock documents from draft to posted to reversed. Saving checks the input and keeps a
 * draft without touching any balance; posting books the moves, and reversing adds their opposites.
 * A transfer to another place of the account also puts a copy under the same id into that place's
 * stock, and reversing the original undoes both. Saves and steps go through a version check that
 * also deals with repeated requests, so the document must be changed inside the callback given to
 * it.
 */
import { randomUUID } from "node:crypto";
import type { TillStockDoc, TillStockDocUpdate } from "../../../client/core/api/ownTill/tillStock";
import { isDay } from "../../../client/core/time/almaty";
import type { PlaceCall } from "../../area";
import { Refusal } from "../../Refusal";
import { listOf, nullable, oneOf, optional, record, text, whole } from "../../read";
import { found } from "../../refusals";
import { changeVersion } from "../../repeats";
import { sum } from "../../sums";
import type { Place, World } from "../../world";
import { TILL_CONFLICT } from "../inTill";
import { otherTills } from "../setup/tillOf";
import { balancesOf } from "./balances";
import { addMove, book, DRAFT, nextNumber, unbook } from "./booking";
import { pricesOf, worth } from "./costs";
import type { Stock } from "./records";
import { stockOf } from "./stockOf";

const id = text(100, 1);
/**
 * Which of quantity, price and count a line needs depends on the kind of document, so they are
 * optional here and checked later.
 */
export const readDoc = record({
  expected_version: whole(),
  kind: oneOf("receipt", "writeoff", "transfer", "count"),
  doc_date: text(10, 10),
  warehouse_id: id,
  to_warehouse_id: optional(nullable(id)),
  supplier_id: nullable(id),
  reason: optional(nullable(oneOf("spoilage", "processing", "staff", "other"))),
  note: optional(nullable(text(200))),
  lines: listOf(
    record({
      item_id: id,
      quantity_milli: optional(whole(1)),
      price_minor: optional(whole()),
      counted_milli: optional(whole()),
    }),
  ),
});

export const placeTitle = ({ name, branch_title }: Place) => (branch_title ? `${name} ${branch_title}` : name);
const invalid = (detail: string) => new Refusal(422, "VALIDATION_ERROR", detail);
const wrongStep = () => new Refusal(409, "TILL_STATE_INVALID", "The document's status does not allow this.");

export function saveDoc(call: PlaceCall, docId: string, body: TillStockDocUpdate): TillStockDoc {
  const { world, place, account } = call;
  const stock = stockOf(world, place.id);
  const stored = stock.docs.find((doc) => doc.id === docId);
  // A save that arrives after posting gets the posted document back unchanged instead of an error.
  if (stored?.status === "posted") return stored;
  if (stored?.status === "reversed") throw wrongStep();
  // The caller picks the id, so an unknown one is a new document, unless the caller expects a
  // version above 0 of it.
  if (!stored && body.expected_version > 0) throw new Refusal(404, "NOT_FOUND", "No such document.");

  const { expected_version, ...fields } = body;
  const holds = ({ warehouses }: Stock) => warehouses.some((each) => each.id === body.to_warehouse_id);
  // The target is looked for here first, then in the other tills. A transfer with no target at all
  // also counts as away, finds nothing and is refused.
  const away = body.kind === "transfer" && !holds(stock);
  const target = away ? otherTills(world, account, place).find((other) => holds(stockOf(world, other.id))) : undefined;
  if (away && !target) throw invalid("No such target warehouse.");
  check(stock, body);

  // A provisional total without a sign. Lines of a count have no quantity and give 0; booking
  // replaces the total with a signed one.
  const total_minor = sum(body.lines, (line) => worth(line.quantity_milli ?? 0, line.price_minor));
  const elsewhere = target && { to_place_id: target.id, other_place: placeTitle(target) };
  // The defaults come first, so optional fields left out of this save are reset, and a target that
  // is now local clears the other place set earlier.
  const draft = { ...DRAFT, ...fields, ...elsewhere, total_minor, id: docId };
  // Version 0 overwrites a draft, but the very first save, sent again, changes nothing.
  const version = stored?.version ?? 0;
  // The text must equal the recorded entry exactly, down to the order of the properties.
  const repeated = version === 1 && world.accepted.get(`changed doc ${docId}`) === `0 ${JSON.stringify(fields)}`;
  // With version 3 stored, an expected 0 is raised to 3 and the save goes through as version 4. A
  // repeat of the first save keeps its 0.
  const expected = expected_version === 0 && !repeated ? version : expected_version;
  const store = () => {
    // The draft has no number of its own, so a stored document keeps the one it got on its first
    // save.
    if (stored) Object.assign(stored, draft, { version: version + 1 });
    else stock.docs.push({ ...draft, number: nextNumber(stock) });
  };
  changeVersion(world, `doc ${docId}`, { stored: version, expected }, fields, store, TILL_CONFLICT);
  return findDoc(stock, docId);
}

function check(
  stock: Stock,
  { kind, doc_date, warehouse_id, to_warehouse_id, supplier_id, lines }: TillStockDocUpdate,
) {
  if (!isDay(doc_date)) throw invalid("No such day.");
  if (!stock.warehouses.some((each) => each.id === warehouse_id)) throw invalid("No such warehouse.");
  if (to_warehouse_id === warehouse_id || (kind !== "transfer" && to_warehouse_id)) throw invalid("Wrong target.");
  if (supplier_id && !stock.suppliers.some((each) => each.id === supplier_id)) throw invalid("No such supplier.");
  // Duplicates would go wrong later: a count compares each line with the same balance, so two
  // lines for one item would correct it twice, and prices are read from the first line that
  // matches.
  if (lines.length === 0 || new Set(lines.map((line) => line.item_id)).size < lines.length) {
    throw invalid("A document has lines, each with an item of its own.");
  }
  for (const line of lines) {
    if (!stock.items.some((item) => item.id === line.item_id)) throw invalid("No such item.");
    const amount = kind === "count" ? line.counted_milli : line.quantity_milli;
    // A receipt must have a price on each line, and the other kinds must have none, since they are
    // valued at known prices.
    if (amount === undefined || (kind === "receipt") !== (line.price_minor !== undefined)) throw invalid("Wrong line.");
  }
}

function findDoc({ docs }: Stock, docId: string): TillStockDoc {
  return found(docs, docId, "document");
}

/** A step from one status to the next. The last accepted one may come again and does nothing. */
function step(world: World, doc: TillStockDoc, from: TillStockDoc["status"], expected: number, take: () => void) {
  const apply = () => {
    // An incoming copy is refused here, because it follows the document of the place that sent it.
    if (doc.status !== from || doc.incoming) throw wrongStep();
    take();
    // Comes last, so a step that throws leaves the version as it was.
    doc.version += 1;
  };
  changeVersion(world, `doc ${doc.id}`, { stored: doc.version, expected }, from, apply, TILL_CONFLICT);
  return doc;
}

export function postDoc({ world, place }: PlaceCall, docId: string, expected: number): TillStockDoc {
  const stock = stockOf(world, place.id);
  const doc = findDoc(stock, docId);
  return step(world, doc, "draft", expected, () => {
    // Worked out once before booking and with sales included, so a count is compared with the
    // stock as it stood before its own moves.
    const balances = balancesOf(world, place.id, stock);
    book(stock, doc, world.clock(), pricesOf(stock), (itemId) => balances.get(itemId)?.get(doc.warehouse_id) ?? 0);
    if (doc.supplier_id) stock.orders_sent.delete(doc.supplier_id);
    // Must follow the booking, which sets the line values and the posted status that the copy
    // takes over.
    if (doc.to_place_id) arrive(stockOf(world, doc.to_place_id), stock, doc, placeTitle(place), world.clock());
  });
}

/** The other place gets the document under the same id; an ingredient that it doesn't know by name is added there. */
function arrive(there: Stock, here: Stock, sent: TillStockDoc, from: string, at: number) {
  const lines = sent.lines.flatMap((line) => {
    const item = here.items.find((each) => each.id === line.item_id);
    // A line whose item is no longer in the sending stock is left out of the copy.
    if (!item) return [];
    const known = there.items.find(({ name, unit }) => name === item.name && unit === item.unit);
    const twin = known ?? { ...item, id: randomUUID(), version: 1 };
    if (!known) there.items.push(twin);
    // Booking left the sent value negative; it arrives positive. Wine sent at -390,000 comes in at
    // 390,000.
    return { ...line, item_id: twin.id, value_minor: -(line.value_minor ?? 0) };
  });
  // The number comes from the receiving place's own series. With no place to send on to, the copy
  // reads as an arrival.
  const doc = { ...sent, lines, number: nextNumber(there), incoming: true, other_place: from, to_place_id: null };
  there.docs.push(doc);
  const warehouse_id = sent.to_warehouse_id ?? there.warehouses[0].id;
  // The zero stands in for a missing quantity, and the warehouse comes last so that it is the
  // target one.
  for (const line of lines) addMove(there, doc, "transfer", at, { quantity_milli: 0, ...line, warehouse_id });
}

export function reverseDoc({ world, place }: PlaceCall, docId: string, expected: number): TillStockDoc {
  const stock = stockOf(world, place.id);
  const doc = findDoc(stock, docId);
  return step(world, doc, "posted", expected, () => {
    unbook(stock, doc, world.clock());
    if (!doc.to_place_id) return;
    const there = stockOf(world, doc.to_place_id);
    // Undone directly, since a normal step would refuse an incoming document. The shared id is
    // what finds the copy.
    unbook(there, findDoc(there, docId), world.clock());
  });
}

/** A draft that is gone already stays gone. */
export function deleteDoc({ world, place }: PlaceCall, docId: string, expected: number) {
  const stock = stockOf(world, place.id);
  const doc = stock.docs.find((each) => each.id === docId);
  if (!doc) return;
  if (doc.version !== expected) throw new Refusal(409, TILL_CONFLICT, "The document has been changed meanwhile.");
  // Posted and reversed documents have moves that refer to them, so only drafts can go.
  if (doc.status !== "draft") throw wrongStep();
  // The list is replaced, not changed in place, so a reference to the old one still contains the
  // draft.
  stock.docs = stock.docs.filter((each) => each !== doc);
}
