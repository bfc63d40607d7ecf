/*
 * Turns a journal entry into the three texts of its row: the time in Almaty, what happened, and a
 * meta line on who and where. Absent facts become empty strings or zero, so the functions in the
 * copy never have to deal with null.
 */
import type { TillJournalEntry } from "../../core/api/ownTill/tillJournal";
import { joined } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import type { Words } from "../kit/context";
import type { ActionFacts } from "../kit/copy/journal/ru";
import { formatPercent, minorText } from "../kit/tillFormats";
import { almatyTime } from "../kit/tillTime";

/**
 * The loose comparison also catches a member left out of the answer. Zero is a sum and is written
 * out.
 */
const money = (minor: number | null) => (minor == null ? "" : minorText(minor));

/** An action that the backend has added since is shown by its code. */
export function entryTexts({ c: { journal: t, reports }, locale }: Words, entry: TillJournalEntry) {
  const { staff, approved_by, table, check, shift, device } = entry;
  // The action is any string the backend sends. Looked up in the plain object, "constructor" would
  // find an inherited function; a Map finds only the listed actions.
  const actions = new Map<string, (facts: ActionFacts) => string>(Object.entries(t.actions));
  // Gives undefined for an unlisted action. Among the reasons, the journal's cancelReasons win
  // over those of the reports for the same code.
  const text = actions.get(entry.action)?.({
    item: entry.item ?? "",
    quantity: entry.quantity ?? 0,
    reason: labelOf({ ...reports.reasons, ...t.cancelReasons }, entry.reason ?? ""),
    amount: money(entry.amount_minor),
    percent: entry.percent_bp == null ? "" : formatPercent(entry.percent_bp, locale),
    name: entry.name ?? "",
    expected: money(entry.expected_minor),
    counted: money(entry.counted_minor),
  });
  // Staff comes before the mark for Vorodaze, and table with check before the shift, so of each
  // pair one is told at most. Numbers are compared with null because a check or shift 0 would
  // otherwise be dropped.
  const meta = joined([
    staff ? t.by(staff.name) : entry.in_vorodaze && t.inVorodaze,
    approved_by && t.approvedBy(approved_by.name),
    table && check != null ? t.check(reports.tableName(table.name), check) : shift != null && t.shift(shift),
    device && t.device(device.name),
  ]);
  return { time: almatyTime(entry.at), text: text ?? entry.action, meta };
}
