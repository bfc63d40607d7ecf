/*
 * Turns till values and journal entries into display text. The entry functions hand dotted a list
 * in which absent parts are falsy, so an entry shows just the details it carries.
 */
import type { ManageTillJournalEntry } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import { grouped, round } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";
import { formatCount } from "../formats";
import type { TillTexts } from "./manageTillCopy";

/**
 * Takes hundredths of a percent: 1250 becomes 12.5.
 */
export const percent = (bp: number, locale: Locale) => `${formatCount(bp / 100, locale)} %`;

/**
 * Takes hundredths of a tenge: 12300 becomes 123.
 */
export const money = (minor: number) => `${grouped(round(minor / 100, "up"))} ₸`;

/** What was done. */
export function entryText(entry: ManageTillJournalEntry, texts: TillTexts, locale: Locale): string {
  // The != null tests keep a real 0 visible. A missing quantity counts as 1, and the counted text
  // needs both sums.
  const { item, percent_bp, amount_minor, expected_minor, counted_minor, reason } = entry;
  return dotted(
    labelOf(texts.actions, entry.action),
    entry.name,
    item && `${item} × ${entry.quantity ?? 1}`,
    percent_bp != null && percent(percent_bp, locale),
    amount_minor != null && money(amount_minor),
    expected_minor != null && counted_minor != null && texts.counted(money(expected_minor), money(counted_minor)),
    reason && labelOf(texts.reasons, reason),
  );
}

/** By whom, and where. */
export function entryOrigin(entry: ManageTillJournalEntry, texts: TillTexts): string {
  // A named staff member comes before in_vorodaze. The shift appears only when table and check
  // aren't both known.
  const { staff, approved_by, table, check, shift, device } = entry;
  return dotted(
    staff ? texts.by(staff.name) : entry.in_vorodaze && texts.inVorodaze,
    approved_by && texts.approvedBy(approved_by.name),
    table && check != null ? texts.check(table.name, check) : shift != null && texts.shift(shift),
    device && texts.device(device.name),
  );
}
