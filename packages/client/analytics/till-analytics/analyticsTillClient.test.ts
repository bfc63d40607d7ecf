/*
 * Runs the till client against a replaced fetch that records each request and plays back prepared
 * answers. The tests compare those records with the expected addresses and bodies, which also
 * fixes the order of requests. The write tests cover what must not happen twice or over someone
 * else's change.
 */
import { analyticsTillKeys } from "../kit/analyticsTillKeys";
import { getAnalyticsSales, getDishCard, getSalesReceipts, getStockOrder } from "./analyticsTillClient";
import { DishGoneError, OvertakenError, receiveGoods, setDishPrice, type VersionHolder } from "./quickActionsClient";

/**
 * One line for each request: the method, the address after the place and the body, if there is
 * one.
 */
let sent: string[];
/** One for each request; a number is a refusal with that status. */
let answers: (object | number)[];
globalThis.fetch = async (input: string | URL | Request, init?: RequestInit) => {
  // The split relies on the place being "p", so each test has to use that id.
  sent.push([init?.method ?? "GET", String(input).split("/places/p/")[1], init?.body].filter(Boolean).join(" "));
  // Answers are used up in order; once they run out, a request gets an empty object with status
  // 200.
  const answer = answers.shift() ?? {};
  return typeof answer === "number" ? Response.json({}, { status: answer }) : Response.json(answer);
};
beforeEach(() => {
  sent = [];
  answers = [];
});

const june = { from: "2025-06-01", to: "2025-06-30", month: true } as const;

// Unset values must leave no trace in the address. The encodings differ by position: a space
// becomes + in a query but %20 in a path, where the slash of an id turns into %2F.
test.each<[() => Promise<unknown>, string]>([
  [() => getAnalyticsSales("p", "t", null), "sales"],
  [() => getAnalyticsSales("p", "t", june), "sales?from=2025-06-01&to=2025-06-30&compare=month"],
  [() => getSalesReceipts("p", "t", null, "all", null), "sales/reports/receipts?filter=all"],
  [
    () => getSalesReceipts("p", "t", { shift: "s 1" }, "all", "a&b"),
    "sales/reports/receipts?shift=s+1&filter=all&before=a%26b",
  ],
  [() => getStockOrder("p", "t", 7, "en"), "stock/order?days=7&lang=en"],
  [() => getDishCard("p", "t", "a/b c", null), "sales/dishes/a%2Fb%20c"],
])("read %# asks only for what is set", async (read, address) => {
  await read();
  expect(sent).toEqual([`GET analytics/${address}`]);
});

test("a list that is left out or null is an empty one, also inside another", async () => {
  const group = { supplier: null, text: "" };
  // The first answer has no suppliers at all; the second has one group without lines and one whose
  // lines are null.
  answers = [{ access: { open: true } }, { suppliers: [group, { ...group, lines: null }] }];
  expect((await getStockOrder("p", "t", 7, "en")).suppliers).toEqual([]);
  expect((await getStockOrder("p", "t", 7, "en")).suppliers.map(({ lines }) => lines)).toEqual([[], []]);
});

test("a month, the same days as a span, a shift and today never share an answer", () => {
  const asks = [june, { from: june.from, to: june.to }, { shift: "s" }, null];
  // Keys are compared as text, and four distinct texts mean four cache entries. June as a month
  // and June as plain days differ only in the month flag.
  expect(new Set(asks.map((ask) => JSON.stringify(analyticsTillKeys.sales("m", "p", ask)))).size).toBe(4);
});

test("a new price keeps the rest of the dish's setup, and a dish that is gone is not written", async () => {
  const menu = {
    items: [{ item_id: "d", name: "Плов", version: 4, station_id: "k", course: 2, modifier_group_ids: [] }],
  };
  // The first call takes the menu and the empty reply to its write, the second only the menu.
  answers = [menu, {}, menu];
  await setDishPrice("p", "t", "d", 420_000, 390_000);
  await expect(setDishPrice("p", "t", "other", 1, 1)).rejects.toBeInstanceOf(DishGoneError);
  // The body repeats the station, course and modifiers read from the menu and sends its version 4
  // as the expected one. For the missing dish the list ends with the read.
  expect(sent).toEqual([
    "GET till/menu",
    'PUT till/menu/items/d {"expected_version":4,"station_id":"k","course":2,"modifier_group_ids":[],"own_price_minor":420000}',
    "GET till/menu",
  ]);
});

// The caller saw 390 000 and wants 420 000. Finding the new price already there counts as success,
// since an earlier write may have gone through with its answer lost.
test.each([
  ["as shown", 390_000, true],
  ["none", null, true],
  ["the new one, after a lost answer", 420_000, true],
  ["another window's", 400_000, false],
])("a dish's price is replaced only where it is still the one shown: %s", async (_, price_minor, written) => {
  answers = [{ items: [{ item_id: "d", version: 4, price_minor }] }];
  const setting = setDishPrice("p", "t", "d", 420_000, 390_000);
  await (written ? setting : expect(setting).rejects.toBeInstanceOf(OvertakenError));
  // Two requests are the read and the write; a refusal stops after the read.
  expect(sent).toHaveLength(written ? 2 : 1);
});

test("a delivery that is tried again stays one document and is not posted twice", async () => {
  const holder: VersionHolder = { version: null };
  const receipt = { docId: "d", warehouseId: "w", supplierId: "s", day: "2026-03-18", lines: [] };
  // The callback logs the version held at that moment, which shows when it is kept.
  const receive = () => receiveGoods("p", "t", receipt, holder, async () => void sent.push(`kept ${holder.version}`));
  // The draft is saved, posting it fails with 500, and the repeated save then reports the document
  // as already posted.
  answers = [{ status: "draft", version: 1 }, 500, { status: "posted", version: 2 }];
  await expect(receive()).rejects.toMatchObject({ status: 500 });
  await expect(receive()).resolves.toMatchObject({ status: "posted" });
  // Each request is cut at its first comma or closing brace, leaving only the expected version.
  // "kept 1" comes before the failing post, so the retry can send version 1 for the same document,
  // and no second post follows.
  expect(sent.map((request) => request.replace(/[,}].*/, ""))).toEqual([
    'PUT till/stock/docs/d {"expected_version":0',
    "kept 1",
    'POST till/stock/docs/d/post {"expected_version":1',
    'PUT till/stock/docs/d {"expected_version":1',
  ]);
});
