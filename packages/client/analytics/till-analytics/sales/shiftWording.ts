/*
 * Chooses the shifts to offer and words their title, times and cash result, with days and hours in
 * Almaty time.
 */
import type { ShiftsReport } from "../../../core/api/reports/salesAnalytics";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { almatyClock, almatyDay } from "../../kit/period/periods";

export type ReportShift = NonNullable<ShiftsReport["shifts"]>[number];
type Words = AnalyticsFrame["words"];

const MOST_OFFERED = 8;

/**
 * Sorts a copy, since `sort` works in place and would reorder the caller's list.
 */
export const latestShifts = (shifts: ReportShift[]): ReportShift[] =>
  [...shifts].sort((a, b) => Date.parse(b.opened_at) - Date.parse(a.opened_at)).slice(0, MOST_OFFERED);

export const shiftTexts = ({ shifts }: Words, { number, opened_at, closed_at, opened_by }: ReportShift) => ({
  title: shifts.name(number, almatyDay(opened_at)),
  sub: shifts.line(almatyClock(opened_at), closed_at ? almatyClock(closed_at) : null, opened_by?.name),
});

/** Null while the shift is open. */
export function cashPhrase({ shifts }: Words, { closed_at, cash_difference_minor: minor }: ReportShift): string | null {
  if (!closed_at) return null;
  if (minor == null) return shifts.notCounted;
  // The sign is put on by hand and `money` gets the absolute value, so -1500 gives one true minus
  // before 15 and not a second sign.
  return minor === 0 ? shifts.noDiff : shifts.diff(`${minor > 0 ? "+" : "−"}${money(Math.abs(minor))}`);
}
