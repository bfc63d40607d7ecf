import type { TillStockDocUpdate } from "../../core/api/ownTill/tillStock";
import * as till from "./client";

let sent: { line: string; type: string | null }[];
let answer: object;
globalThis.fetch = async (input: string | URL | Request, init?: RequestInit) => {
  // Removes everything up to the till's path, but only if the place id "a/ b" was sent encoded as
  // a%2F%20b. Otherwise the whole address stays in the line and the comparison fails.
  const path = String(input).replace(/^.*\/places\/a%2F%20b\/till/, "");
  const line = `${init?.method ?? "GET"} ${path} ${init?.body ?? ""}`.trim();
  sent.push({ line, type: new Headers(init?.headers).get("Content-Type") });
  return new Response(JSON.stringify(answer), { headers: { "Content-Type": "application/json" } });
};
beforeEach(() => {
  sent = [];
  answer = {};
});

const at = ["a/ b", "token"] as const;
const days = { from: "2026-03-01", to: "2026-03-07" };

// Each row is the expected line and the call that makes it. For the documents an empty `before` is
// left out, but for stock moves with a period it is sent empty, while an empty `from` drops both
// days. In the journal `all` appears only when true. The id "t/$&" holds a replacement pattern of
// String.replace, which must arrive as plain characters.
test.each<[string, () => Promise<unknown>]>([
  ["GET", () => till.getTillSummary(...at)],
  ["GET /stock/docs", () => till.getTillStockDocs(...at, "")],
  ["GET /stock/docs?before=c%201", () => till.getTillStockDocs(...at, "c 1")],
  ["GET /stock/moves?item_id=i%2F1", () => till.getTillStockMoves(...at, "i/1")],
  ["GET /stock/moves?item_id=i&before=", () => till.getTillStockMoves(...at, "i", { from: "", before: "" })],
  [
    "GET /stock/moves?item_id=i&from=2026-03-01&to=2026-03-07&before=x%26all%3D1",
    () => till.getTillStockMoves(...at, "i", { ...days, before: "x&all=1" }),
  ],
  ["GET /report?shift_id=s%201", () => till.getTillReport(...at, { shiftId: "s 1" })],
  ["GET /shifts?from=2026-03-01&to=2026-03-07", () => till.getTillReportShifts(...at, days.from, days.to)],
  ["GET /journal?from=2026-03-01&to=2026-03-07", () => till.getTillJournal(...at, days, { all: false, before: null })],
  [
    "GET /journal?shift_id=s&all=true&before=c",
    () => till.getTillJournal(...at, { shiftId: "s" }, { all: true, before: "c" }),
  ],
  ["GET /stock/recipes/dish/d%2F1", () => till.getTillRecipe(...at, "dish", "d/1")],
  ["DELETE /stock/docs/d?expected_version=3", () => till.deleteTillStockDoc(...at, "d", 3)],
  ['POST /stock/docs/d/reverse {"expected_version":7}', () => till.reverseTillStockDoc(...at, "d", 7)],
  ["POST /table-codes/t%2F%24%26/renew {}", () => till.renewTableCode(...at, "t/$&")],
  ["POST /devices/d/revoke", () => till.revokeTillDevice(...at, "d")],
])("%s", async (line, call) => {
  await call();
  // Exactly one request may go out, and it has a content type only when it has a body: renewing a
  // code posts an empty object, revoking a device posts nothing.
  expect(sent).toEqual([{ line, type: line.includes("{") ? "application/json" : null }]);
});

test("without a token nothing is sent", async () => {
  // The call fails with a 401 of its own, before fetch is reached.
  await expect(till.send("p", "", "POST", "/x")).rejects.toMatchObject({ status: 401 });
  expect(sent).toEqual([]);
});

const receipt: TillStockDocUpdate = {
  expected_version: 0,
  kind: "receipt",
  doc_date: days.to,
  warehouse_id: "w",
  supplier_id: null,
  lines: [],
};

// The columns are the status that the save answers with, the requests that must follow it and the
// versions handed to the callback. A draft is posted with the version from that answer, 4, and not
// with the 0 it was saved with. A document already posted needs no second request, and the
// callback isn't called.
test.each([
  ["draft", ['POST /stock/docs/d/post {"expected_version":4}'], [4]],
  ["posted", [], []],
])("posting a document that the save answers as %s", async (status, afterSave, versions) => {
  answer = { status, version: 4 };
  const kept: number[] = [];
  await till.saveAndPostTillStockDoc(...at, "d", receipt, (version) => kept.push(version));
  // The first request is the save itself, so the comparison starts after it.
  expect([sent.slice(1).map(({ line }) => line), kept]).toEqual([afterSave, versions]);
});
