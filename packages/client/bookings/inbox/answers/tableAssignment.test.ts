import type { Preorder } from "../../../core/api/preorders";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { testBooking } from "../../testBooking";
import {
  assignForPreorder,
  assignTable,
  confirmationOf,
  type TableAssigning,
  typesTable,
  withPick,
} from "./tableAssignment";

const preorder = (delivery_status: Preorder["delivery_status"]): Preorder => ({
  items: [],
  total_minor: 0,
  delivery_status,
  serving_requested_at: null,
  serving_proposals: [],
  serving_agreed: null,
  price_proposals: [],
  price_agreed: null,
  composition_agreed: null,
});
const dispatch = { provider: "iiko", table_ids: ["t"], duration_minutes: 90 } as const;
const assignment = { table_id: "t", duration_minutes: 90 };
const ready = { ready: true };
const chosen = { ready: true, configured: true, assignment } as const;

const plain = assignTable(testBooking(), b2bDashboardCopy.en);
const terrace = assignTable(testBooking({ seating_area: "Terrace" }), b2bDashboardCopy.en);
const garden = assignTable(testBooking({ seating_area: "Summer garden behind the 🌳" }), b2bDashboardCopy.en);
const ordered = assignTable(testBooking({ preorder: preorder("not_sent") }), b2bDashboardCopy.en);
const sent = assignForPreorder(testBooking({ preorder: preorder("sent"), table_number: "4", hostess_notes: "vip" }));

test.each<[string, TableAssigning, boolean, object | null]>([
  ["nothing typed", { ...plain, pick: ready }, true, { table_number: "" }],
  ["a prefill of another language", { ...plain, table: "Үстел № ", pick: ready }, true, { table_number: "" }],
  ["typed after the prefill", { ...plain, table: "Table #5 ", pick: ready }, true, { table_number: "Table #5" }],
  ["an area", { ...terrace, pick: ready }, true, { table_number: "Table in the “Terrace” area" }],
  ["a long area", { ...garden, pick: ready }, true, { table_number: "Table in the “Summer garden behind the" }],
  ["notes", { ...plain, notes: " x ", pick: ready }, true, { table_number: "", hostess_notes: "x" }],
  ["blank notes", { ...plain, notes: "  ", pick: ready }, true, { table_number: "" }],
  ["no directory yet", plain, true, null],
  ["no table chosen", withPick(plain, { ready: false, configured: true }), true, null],
  ["a table chosen", withPick(plain, chosen), true, { table_number: "", table_assignment: assignment }],
  ["a pre-order without its POS table", ordered, true, null],
  [
    "a pre-order with its POS table",
    { ...ordered, dispatch: { ...dispatch, table_ids: ["t"] } },
    true,
    { table_number: "", pos_dispatch: dispatch },
  ],
  ["a pre-order, by a hostess", ordered, false, { table_number: "" }],
  ["a pre-order that was sent", sent, true, { table_number: "4", hostess_notes: "vip" }],
])("confirming with %s", (_, assigning, managesVenue, body) => {
  expect(confirmationOf(assigning, managesVenue)).toEqual(body && { status: "confirmed", ...body });
});

test("what was typed before the table directory came does not go out beside the chosen table", () => {
  const typed = { ...terrace, table: "by the window" };
  expect(typesTable(typed)).toBe(true);
  const picked = withPick(typed, chosen);
  expect(typesTable(picked)).toBe(false);
  expect(confirmationOf(picked, true)).toMatchObject({ table_number: "Table in the “Terrace” area" });
});
