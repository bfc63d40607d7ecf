/*
 * Checks finance through the routes of a test cabinet: balances carry over from month to month and
 * agree with the report, and operations keep to their versions when requests are repeated or out
 * of date.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type {
  TillFinanceAccount,
  TillFinanceOp,
  TillFinanceReport,
} from "../../../client/core/api/ownTill/tillFinance";
import { sum } from "../../sums";
import { testCabinet } from "../testCabinet";

const FEBRUARY = "?from=2026-02-01&to=2026-02-28";
const MARCH = "?from=2026-03-01&to=2026-03-31";
type Accounts = { accounts: TillFinanceAccount[] };

test("a month starts where the last one ended, and the accounts move by what the report counts", async () => {
  const { get } = testCabinet();
  const before = (await get<Accounts>(`/finance/accounts${FEBRUARY}`)).accounts;
  const { accounts } = await get<Accounts>(`/finance/accounts${MARCH}`);
  assert.deepEqual(
    accounts.map(({ start_minor }) => start_minor),
    before.map(({ end_minor }) => end_minor),
  );
  const report = await get<TillFinanceReport>(`/finance/report${MARCH}`);
  // Transfers are left out, as each leaves one account and enters another. Cost is added back to
  // the profit below because it lowers the profit without moving money in any account.
  const moved = sum(accounts, (line) => line.till_minor + line.income_minor - line.expense_minor);
  assert.equal(moved, report.profit_minor + (report.cost_minor ?? 0));
});

test("an operation is stored once, changed by its version, and deleted as often as asked", async () => {
  const { call, get } = testCabinet();
  const op = { kind: "expense", category: "taxes", amount_minor: 100, day: "2025-01-01", account: "cash" };
  const stored = async () => (await get<{ ops: TillFinanceOp[] }>("/finance/ops?from=2025-01-01&to=2025-01-01")).ops;
  // The steps run in order on one operation, each with the notes that its day then holds. A
  // repeated POST adds nothing, while the same id with other content conflicts. The PUT has no
  // note, so it clears the old one, and it makes version 2, which is why a delete expecting 1 is
  // refused.
  const steps: [string, string, object, said: string, notes: (string | null)[]][] = [
    ["POST", "", { id: "a", ...op, note: "НДС" }, "ok", ["НДС"]],
    ["POST", "", { id: "a", ...op, note: "НДС" }, "ok", ["НДС"]],
    ["POST", "", { id: "a", ...op }, "409 TILL_VERSION_CONFLICT", ["НДС"]],
    ["PUT", "/a", { expected_version: 1, ...op }, "ok", [null]],
    ["POST", "/a/delete", { expected_version: 1 }, "409 TILL_VERSION_CONFLICT", [null]],
    ["POST", "/a/delete", { expected_version: 2 }, "ok", []],
    ["POST", "/a/delete", { expected_version: 2 }, "ok", []],
  ];
  for (const [method, path, body, said, notes] of steps) {
    assert.equal((await call(method, `/finance/ops${path}`, body)).said, said);
    assert.deepEqual(
      (await stored()).map(({ note }) => note),
      notes,
    );
  }
});
