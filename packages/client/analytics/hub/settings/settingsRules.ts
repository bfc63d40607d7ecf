import type { ReportFigureKey, ReportGoal } from "../../../core/api/reports/reportsHub";
import { readWholeTenge } from "../../../core/format/numbers";
import { money } from "../../kit/formats";
import type { ReportsCopy } from "../copy/reportsCopy";
import { PINS_MAX } from "../hubRules";

/** Typed whole tenge as tiyn; null for anything else, and for a sum too large to be sent exactly. */
export function readGoal(typed: string): number | null {
  return readWholeTenge(typed, 14, Number.MAX_SAFE_INTEGER / 100) || null;
}

export const typedGoal = (minor: number | null | undefined): string =>
  minor == null ? "" : String(Math.round(minor / 100));

/** Null while there is no goal to tell about. */
export function goalText(words: ReportsCopy["goal"], goal: ReportGoal): string | null {
  const { goal_minor, percent, reached, need_today_minor, per_day_minor, days_left } = goal;
  if (goal_minor == null || percent == null) return null;
  const line = words.line(percent, money(goal.sold_minor ?? 0));
  if (reached) return `${line} ${words.reached}`;
  const today = need_today_minor ? words.today(money(need_today_minor)) : words.todayDone;
  return per_day_minor && days_left
    ? `${line} ${today} ${words.perDay(money(per_day_minor), days_left)}`
    : `${line} ${today}`;
}

/** The last pin stays; null when there is no room for one more. */
export function togglePin(chosen: ReportFigureKey[], figure: ReportFigureKey): ReportFigureKey[] | null {
  if (chosen.includes(figure)) return chosen.length > 1 ? chosen.filter((each) => each !== figure) : chosen;
  return chosen.length < PINS_MAX ? [...chosen, figure] : null;
}
