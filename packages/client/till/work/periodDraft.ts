import type { Day } from "../../core/api/common";
import type { TillWorkPeriod } from "../../core/api/ownTill/tillStaff";
import type { Locale } from "../../core/i18n/locale";
import { readClock } from "../../core/time/almaty";
import { calendarDay, weekdayLabel } from "../kit/sheet/days";
import type { WorkTimes } from "../kit/sheet/workClient";
import { almatyClock, hoursOf, shiftDay } from "../kit/tillTime";
import { tillSetupWorkCopy } from "./tillSetupWorkCopy";

/** `period`: the one that is corrected, as it was when its form opened. */
export type PeriodDraft = { period: TillWorkPeriod | null; day: Day; start: string; end: string };

export const draftOf = (period: TillWorkPeriod): PeriodDraft => ({
  period,
  day: calendarDay(period.started_at),
  start: almatyClock(period.started_at),
  end: period.ended_at ? almatyClock(period.ended_at) : "",
});

const readTime = (text: string) => (text === text.trim() ? readClock(text, "colon") : null);
const stamp = (day: Day, clock: string) => `${day}T${clock}:00+05:00`;

/** Null while the times aren't valid. An end that isn't after the start lies on the next day. */
export function workTimes({ period, day, ...typed }: PeriodDraft): WorkTimes | null {
  const [start, end] = [readTime(typed.start), readTime(typed.end)];
  if (!start) return null;
  if (period && typed.end.trim() === "") return { started_at: stamp(day, start), ended_at: null };
  if (!end) return null;
  if (period && start === end) {
    // In and out within one minute: the clocks are equal, and nobody has worked for 24 hours.
    const own = draftOf(period);
    if (own.start === typed.start && own.end === typed.end) {
      return { started_at: period.started_at, ended_at: period.ended_at };
    }
  }
  return { started_at: stamp(day, start), ended_at: stamp(end > start ? day : shiftDay(day, 1), end) };
}

export function periodLine(period: TillWorkPeriod, locale: Locale) {
  const t = tillSetupWorkCopy[locale];
  const { day, start, end } = draftOf(period);
  const label = weekdayLabel(day, locale);
  return end ? t.period(label, start, end, hoursOf(period.minutes, locale)) : t.open(label, start);
}
