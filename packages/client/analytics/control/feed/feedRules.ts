/*
 * Holds the rules of the feed that need no screen: which day is shown, where the week arrows lead
 * and how the state of a day reads. They are pure functions of the answer, and days are compared
 * as text, which gives calendar order for YYYY-MM-DD.
 */
import type { Day } from "../../../core/api/common";
import type { ControlDay, ControlFeed } from "../../../core/api/reports/control";
import { addDays } from "../../../core/time/almaty";
import { money } from "../../kit/formats";
import type { ControlCopy } from "../copy/controlCopy";

type Week = Pick<ControlFeed, "today" | "day" | "oldest_day" | "days">;

export function shownDay({ days, day }: Week, chosen: Day | null): ControlDay | undefined {
  const listed = (wanted: Day | null) => days?.find((each) => each.day === wanted);
  // A null matches no day, so each missing wish falls through to the next, and at last to the
  // newest day.
  return listed(chosen) ?? listed(day) ?? days?.[0];
}

/** Where the two arrows lead; null when one is disabled. A step to the day null is the current week. */
export function weekSteps({
  today,
  day,
  oldest_day,
  days,
}: Week): Record<"earlier" | "later", { day: Day | null } | null> {
  const base = day ?? today;
  if (!base) return { earlier: null, later: null };
  // Lifts a target up to the oldest counted day: with 2026-03-01 as the oldest, 2026-02-25 becomes
  // 2026-03-01.
  const counted = (to: Day) => (oldest_day && to < oldest_day ? oldest_day : to);
  const oldestListed = days?.at(-1)?.day;
  const next = addDays(base, 7);
  // The earlier arrow needs a counted day older than the last one listed. A later step that
  // reaches today becomes null: from 2026-03-11 it lands on 2026-03-18, which is today's week.
  return {
    earlier: oldest_day && oldestListed && oldestListed > oldest_day ? { day: counted(addDays(base, -7)) } : null,
    later: base < today ? { day: next >= today ? null : counted(next) } : null,
  };
}

/**
 * A state without words of its own reads as calm.
 */
export function dayStateText({ feed }: ControlCopy, { state, count, amount_minor }: ControlDay): string {
  if (state === "found") return feed.rowFound(count ?? 0, money(amount_minor ?? 0));
  return state === "before" || state === "off" || state === "closed" ? feed[state] : feed.calm;
}
