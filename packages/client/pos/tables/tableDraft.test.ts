/*
 * Follows a typed draft to the body that is sent, for new, edited and imported tables, and checks
 * how a stored table is matched with a save whose answer was lost.
 */
import { draftFor, fieldsOf, holdsWrite, type TableDraft, type TableTask, tableWrite } from "./tableDraft";

const NEW: TableTask = { mode: "new", opening: "1" };
/**
 * Typed untidily on purpose: " Bar " is trimmed to "Bar" and "05" becomes 5, which gives `fields`
 * below.
 */
const draft = { ...draftFor(NEW), name: " Bar ", capacity: "05" };
const fields = { name: "Bar", zone: "", capacity: 5, active: true };

// Seats run from 1 to 50 and texts to 40 characters, so 0, 51 and 41 letters lie just outside.
// Unlike the name, the capacity is not trimmed, so " 4" fails.
test.each<Partial<TableDraft>>([
  ...["0", "51", "", "4.", " 4"].map((capacity) => ({ capacity })),
  { name: "  " },
  { name: "a".repeat(41) },
  { zone: "a".repeat(41) },
])("%j is no table", (typed) => {
  expect(fieldsOf({ ...draft, ...typed })).toBeNull();
});

// Without a provider the chosen key "7" is left out of the body; with one, a draft without a key
// gives null.
test("a new table has its POS link exactly when a POS is connected", () => {
  const linked = { ...draft, posKey: "7" };
  expect(tableWrite(NEW, linked, null)).toEqual({ kind: "create", body: fields });
  expect(tableWrite(NEW, draft, "rkeeper")).toBeNull();
  expect(tableWrite(NEW, linked, "rkeeper")?.body).toEqual({
    ...fields,
    pos_provider: "rkeeper",
    pos_key: "7",
  });
});

// The table has neither `zone` nor `active`; `draftFor` fills in "" and true, which is why the
// body matches `fields`.
test("an edit sends the version that it began from, and never the link", () => {
  const table = { id: "t", name: "Bar", capacity: 5, version: 3, pos_provider: "iiko", pos_key: "7" } as const;
  const task: TableTask = { mode: "edit", opening: "1", table };
  expect(tableWrite(task, draftFor(task), "iiko")).toEqual({
    kind: "update",
    tableId: "t",
    body: { ...fields, expected_version: 3 },
  });
});

// The row brings no capacity, so its own draft is not valid until seats are typed; the writes
// below therefore use the ready `draft`.
test("an imported table starts unavailable, and joins the connection only when that is allowed", () => {
  const row = { key: "7", name: "Bar", zone: "", configured: false };
  const task: TableTask = { mode: "import", opening: "1", row, provider: "rkeeper", version: 2 };
  expect(draftFor(task)).toMatchObject({ capacity: "", active: false });
  expect(tableWrite(task, draft, "rkeeper")).toBeNull();
  expect(tableWrite(task, { ...draft, allowed: true }, "rkeeper")).toEqual({
    kind: "import",
    body: { ...fields, expected_pos_version: 2, pos_provider: "rkeeper", pos_key: "7" },
  });
});

// Version 4 with the same fields holds the write. Version 3 is not newer than the expected 3, and
// 6 seats are not the 5 that were sent.
test("a save whose answer was lost is known by what it left in the directory", () => {
  const table = { id: "t", name: "Bar", capacity: 5, version: 3 };
  const sent = { kind: "update", tableId: "t", body: { ...fields, expected_version: 3 } } as const;
  const left = [{ ...table, version: 4 }, table, { ...table, version: 4, capacity: 6 }];
  expect(left.map((now) => holdsWrite(now, sent))).toEqual([true, false, false]);
});
