/*
 * Turns stored finance records into the text of form fields, and typed text back into bodies for
 * the server. Drafts hold plain strings, so a half-typed amount or day can stay in a form. The
 * readers check a whole draft at once and return null if any part of it can't be used, so a body
 * is either complete or absent. Sums are whole tenge in the fields and minor units, 100 to a
 * tenge, in the bodies.
 */
import type { Day } from "../../core/api/common";
import type {
  FinanceAccount,
  TillFinanceAccount,
  TillFinanceOp,
  TillFinanceOpening,
  TillFinanceTransfer,
} from "../../core/api/ownTill/tillFinance";
import { readWholeTenge } from "../../core/format/numbers";
import { type Days, holds } from "../kit/sheet/days";
import { NOTE_LENGTH } from "../kit/sheet/readReason";
import { minorText } from "../kit/tillFormats";
import { dayText, readDay, shiftDay } from "../kit/tillTime";
import type { OpFields, TransferFields } from "./financeClient";

export const ACCOUNTS = ["cash", "bank", "kaspi", "other"] as const;
export const CATEGORIES = {
  expense: ["rent", "utilities", "purchases", "payroll", "taxes", "marketing", "repairs", "other"],
  income: ["other_income"],
} as const;
const MOST_TENGE = 1_000_000_000;
const MOST_DAYS = 92;

export type TypedDays = { from: string; to: string };

/**
 * Days are year-first text, so comparing them as strings compares them in time. The last day moved
 * back by 92 must fall before the first, which allows 92 days with both ends counted.
 */
export function readOwnDays({ from, to }: TypedDays): Days | null {
  const [first, last] = [readDay(from), readDay(to)];
  return first && last && first <= last && shiftDay(last, -MOST_DAYS) < first ? { first, last } : null;
}

/** The day that a new operation or transfer starts with. */
export const defaultDay = (days: Days, today: Day) => (holds(days, today) ? today : days.last);

export type MoneyDraft = { amount: string; day: string; note: string };
export type OpDraft = MoneyDraft & Pick<TillFinanceOp, "category" | "account">;
export type TransferDraft = MoneyDraft & { from: FinanceAccount; to: FinanceAccount };
export type OpeningDraft = Omit<MoneyDraft, "note">;

/**
 * Plain "other" is an expense; "other_income" is the one category of income.
 */
export const kindOf = (category: OpDraft["category"]) => (category === "other_income" ? "income" : "expense");

/**
 * A stored 350_000 becomes "3500", and a debt of -250_000 becomes "-2500", which openingOf can
 * read back.
 */
const typed = ({ amount_minor, day }: { amount_minor: number; day: Day }) => ({
  amount: String(amount_minor / 100),
  day: dayText(day),
});
const blank = (day: Day) => ({ amount: "", day: dayText(day), note: "" });

export const newOp = (day: Day): OpDraft => ({ category: "rent", account: "cash", ...blank(day) });
export const opDraft = (op: TillFinanceOp): OpDraft => ({
  category: op.category,
  account: op.account,
  ...typed(op),
  note: op.note ?? "",
});
export const newTransfer = (day: Day): TransferDraft => ({ from: "cash", to: "bank", ...blank(day) });
export const transferDraft = (item: TillFinanceTransfer): TransferDraft => ({
  from: item.from_account,
  to: item.to_account,
  ...typed(item),
  note: item.note ?? "",
});
export const openingDraft = ({ opening }: TillFinanceAccount, first: Day): OpeningDraft =>
  opening ? typed(opening) : blank(first);

const readSum = (text: string) => readWholeTenge(text, 10, MOST_TENGE);

/**
 * A sum of 0 is falsy and fails here like unreadable text, so neither an operation nor a transfer
 * can be empty. The note is measured after trimming, and a blank one becomes undefined, which JSON
 * leaves out.
 */
function readMoney(draft: MoneyDraft) {
  const [amount_minor, day, note] = [readSum(draft.amount), readDay(draft.day), draft.note.trim()];
  return amount_minor && day && note.length <= NOTE_LENGTH ? { amount_minor, day, note: note || undefined } : null;
}

export function fieldsOf(draft: OpDraft): OpFields | null {
  const money = readMoney(draft);
  if (!money) return null;
  const { category, account } = draft;
  const fields = { amount_minor: money.amount_minor, day: money.day, account, note: money.note };
  // The check narrows `category`, so each branch can pair it with its literal kind.
  return category === "other_income"
    ? { kind: "income", category, ...fields }
    : { kind: "expense", category, ...fields };
}

export function transferOf(draft: TransferDraft): TransferFields | null {
  const money = readMoney(draft);
  return money && draft.from !== draft.to ? { from_account: draft.from, to_account: draft.to, ...money } : null;
}

/** A balance may be nothing, or a debt. */
export function openingOf(
  draft: OpeningDraft,
  { opening }: Pick<TillFinanceAccount, "opening">,
): TillFinanceOpening | null {
  // Takes off one minus, typed as a hyphen or as a true minus sign. " −2 500" leaves "2 500",
  // while "--5" leaves "-5", which readSum refuses.
  const digits = draft.amount.replace(/^\s*[-−]/, "");
  const [minor, day] = [readSum(digits), readDay(draft.day)];
  if (minor === null || !day) return null;
  // Unchanged text means that there was no minus. Subtracting from 0 keeps "-0" at plain 0, where
  // negating would give -0.
  const amount_minor = digits === draft.amount ? minor : 0 - minor;
  // Version 0 is sent when the account has no opening balance yet.
  return { amount_minor, day, expected_version: opening?.version ?? 0 };
}

/** Sign, number and "₸" keep together. */
export function signedMoney(minor: number, plus: "" | "+" = ""): string {
  // Anything under half a tenge gets no sign, so zero never appears as "+0".
  const sign = Math.abs(minor) < 50 ? "" : minor < 0 ? "−" : plus;
  return sign + minorText(Math.abs(minor)).replace(" ₸", "\u00a0₸");
}
