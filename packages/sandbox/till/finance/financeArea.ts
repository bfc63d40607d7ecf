/*
 * Serves a place's finance: operations and transfers, the profit report, account balances with
 * their openings, and an export. Figures are counted on request, while writes change the lists and
 * openings that financeOf returns. Creating goes through createOnce and changing through a version
 * check, so that a repeated request is not applied twice.
 */
import type { TillFinanceOpFields, TillFinanceTransferFields } from "../../../client/core/api/ownTill/tillFinance";
import type { Area, Method, PlaceCall } from "../../area";
import { preparedFile } from "../../files/preparedFile";
import { oneOf, optional, record, text, whole } from "../../read";
import { found, invalid } from "../../refusals";
import { changeVersion, createOnce } from "../../repeats";
import { aDay, askedDays, askedExport } from "../askedDays";
import { changeRecord, type Stored } from "../changeRecord";
import { tillToday } from "../history/historyOf";
import { inTill, TILL_CONFLICT } from "../inTill";
import { accountLine, profitAndLoss } from "./figures";
import { ACCOUNTS, EXPENSES, financeOf, onDays } from "./financeOf";

const MOST_MINOR = 100_000_000_000;
const account = oneOf(...ACCOUNTS);
/**
 * An amount is at least 1, so its direction comes from the kind of operation or from the two
 * accounts of a transfer, not from a sign.
 */
const money = { amount_minor: whole(1, MOST_MINOR), day: aDay };
const readNote = record({ note: optional(text(200)) });
const readVersion = record({ expected_version: whole() });

/**
 * The body is read in two passes because the kind decides which categories are allowed: income
 * takes only other_income, an expense takes one of EXPENSES.
 */
function readOp(body: unknown): TillFinanceOpFields {
  const { kind, ...rest } = record({ kind: oneOf("expense", "income"), ...money, account })(body);
  return kind === "income"
    ? { kind, ...record({ category: oneOf("other_income") })(body), ...rest }
    : { kind, ...record({ category: oneOf(...EXPENSES) })(body), ...rest };
}

function readTransfer(body: unknown): TillFinanceTransferFields {
  const transfer = record({ from_account: account, to_account: account, ...money })(body);
  if (transfer.from_account === transfer.to_account) throw invalid("to_account", "Two different accounts.");
  return transfer;
}

const route = (method: Method, path: string, handle: (call: PlaceCall) => unknown) =>
  inTill(method, `/finance${path}`, handle, { flag: "finance" });

/** Operations and transfers are listed, added, changed and deleted alike. */
function listRoutes<F extends { day: string }>(
  name: "ops" | "transfers",
  listOf: (call: PlaceCall) => (F & Stored & { note: string | null })[],
  read: (body: unknown) => F,
) {
  // A note left out becomes null, so a PUT without one clears the note that was there.
  const fieldsOf = ({ body }: PlaceCall) => ({ ...read(body), note: readNote(body).note ?? null });
  // The lookup uses the full list, removed records included, because a repeated delete still has
  // to find its record. Deleting is a change like any other and raises the version too.
  const change = (call: PlaceCall, fields: object) =>
    changeRecord<Stored>(
      call.world,
      found(listOf(call), call.param("id")),
      readVersion(call.body).expected_version,
      fields,
    );
  return [
    route("GET", `/${name}`, (call) => ({ [name]: onDays(listOf(call), askedDays(call.query)) })),
    route("POST", `/${name}`, (call) => {
      // The caller chooses the id, which is what lets a second POST be recognised as a repeat of
      // the first.
      const made = { ...fieldsOf(call), ...record({ id: text() })(call.body), version: 1 };
      createOnce(call.world, made.id, made, () => listOf(call).push(made), TILL_CONFLICT);
    }),
    route("PUT", `/${name}/:id`, (call) => change(call, fieldsOf(call))),
    route("POST", `/${name}/:id/delete`, (call) => change(call, { removed: true })),
  ];
}

function setOpening({ world, place, param, body }: PlaceCall) {
  const key = account(param("account"), ["account"]);
  // Unlike an operation's amount, an opening balance may be zero or negative.
  const opening = record({ amount_minor: whole(-MOST_MINOR, MOST_MINOR), day: aDay })(body);
  const { openings } = financeOf(world, place.id);
  // A missing opening counts as version 0, so the first one stored gets version 1.
  const versions = { stored: openings[key]?.version ?? 0, expected: readVersion(body).expected_version };
  const store = () => {
    openings[key] = { ...opening, version: versions.stored + 1 };
  };
  changeVersion(world, `opening ${place.id} ${key}`, versions, opening, store, TILL_CONFLICT);
}

/**
 * The order must match that of `sums` in exportFinance, which pairs them by index.
 */
const LINES = {
  ru: ["Выручка", "Себестоимость", "Валовая прибыль", "Расходы", "Прочие доходы", "Прибыль"],
  kk: ["Түсім", "Өзіндік құн", "Жалпы пайда", "Шығыстар", "Басқа кірістер", "Пайда"],
  en: ["Revenue", "Cost of sales", "Gross profit", "Expenses", "Other income", "Profit"],
};

function exportFinance({ world, place, body }: PlaceCall) {
  const { days, lang } = askedExport(body);
  const report = profitAndLoss(world, place.id, days);
  const { revenue_minor, cost_minor, gross_minor, expenses_minor, income_minor, profit_minor } = report;
  const sums = [revenue_minor, cost_minor, gross_minor, expenses_minor, income_minor, profit_minor];
  // Minor units become tenge, so 12_345 is written as 123.45. An unknown cost is written as 0.
  const rows = LINES[lang].map((line, index) => [`${line}, ₸`, (sums[index] ?? 0) / 100]);
  return preparedFile(world, `finance-${days.from}-${days.to}`, rows);
}

export const financeArea: Area = {
  routes: [
    ...listRoutes("ops", ({ world, place }) => financeOf(world, place.id).ops, readOp),
    ...listRoutes("transfers", ({ world, place }) => financeOf(world, place.id).transfers, readTransfer),
    route("GET", "/report", ({ world, place, query }) => profitAndLoss(world, place.id, askedDays(query))),
    route("GET", "/accounts", ({ world, place, query }) => {
      const days = askedDays(query);
      // The answer's last_day is the earlier of the period's end and the till's today: a period to
      // 31 March asked for on 18 March gives 18 March.
      const today = tillToday(world, place.id);
      return {
        accounts: ACCOUNTS.map((each) => accountLine(world, place.id, each, days)),
        last_day: days.to.localeCompare(today) < 0 ? days.to : today,
      };
    }),
    route("PUT", "/accounts/:account/opening", setOpening),
    route("POST", "/export", exportFinance),
  ],
  acts: {},
};
