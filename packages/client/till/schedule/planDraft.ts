/*
 * Converts between a planned shift and what its form holds: `draftOf` fills the form, `planFields`
 * checks it, and `planLine` writes the shift as one line of text.
 */
import type { Day } from "../../core/api/common";
import type { TillShiftPlan } from "../../core/api/ownTill/tillStaff";
import type { Locale } from "../../core/i18n/locale";
import { readClock } from "../../core/time/almaty";
import { weekdayLabel } from "../kit/sheet/days";
import { almatyClock, hoursOf } from "../kit/tillTime";
import { tillSetupScheduleCopy } from "./tillSetupScheduleCopy";

export type PlanDraft = { days: Day[]; start: string; end: string };

export const draftOf = ({ day, starts_at, ends_at }: TillShiftPlan): PlanDraft => ({
  days: [day],
  start: almatyClock(starts_at),
  end: almatyClock(ends_at),
});

/** Null while the draft isn't valid. When the shift ends is for the backend to say. */
export function planFields(draft: PlanDraft) {
  // Only the first day is checked and returned; when adding, the form sends its full list itself.
  // No days, or a time such as "7:3" or "24:00", gives null, while " 7:30" becomes "07:30".
  const [day, start, end] = [draft.days[0], readClock(draft.start, "colon"), readClock(draft.end, "colon")];
  return day && start && end ? { day, hours: { start, end } } : null;
}

export const planLine = ({ day, starts_at, ends_at, minutes }: TillShiftPlan, locale: Locale) =>
  tillSetupScheduleCopy[locale].plan(
    weekdayLabel(day, locale),
    almatyClock(starts_at),
    almatyClock(ends_at),
    hoursOf(minutes, locale),
  );
