/*
 * Turns the comparisons in an answer into short phrases, each with the kind it stands for. Guest
 * figures use two functions, one for the phrase and one for the reason when there is none, while
 * till figures use one that always has something to say. A rise or fall without a percent is never
 * worded as such.
 */
import type { Day } from "../../core/api/common";
import type { GuestComparison, TillComparison } from "../../core/api/reports/analytics";
import type { AnalyticsCopy } from "./copy/analyticsCopy";
import { count } from "./formats";
import { weekdayOf } from "./period/periods";

export type ComparisonPhrase = { kind: GuestComparison["kind"]; text: string };

/** Null where nothing is compared; `tavoReason` may tell why. */
export function tavoComparison(copy: AnalyticsCopy, comparison: GuestComparison): ComparisonPhrase | null {
  const { cmp } = copy.guests;
  const { kind, percent, previous } = comparison;
  // Checked before the percent, which this kind does not need. A previous count of 0 still gives a
  // phrase; only a missing one gives null.
  if (kind === "plain") return previous == null ? null : { kind, text: cmp.plain(count(previous)) };
  if (kind === "same") return { kind, text: cmp.same };
  if (kind === "none" || percent == null) return null;
  return { kind, text: kind === "up" ? cmp.up(percent) : cmp.down(percent) };
}

/**
 * Speaks only for the kind "none". An up or down without a percent gets null from both functions,
 * so nothing is shown for it.
 */
export function tavoReason(copy: AnalyticsCopy, { kind, reason, since }: GuestComparison): string | null {
  const { cmp } = copy.guests;
  if (kind !== "none") return null;
  if (reason === "today") return cmp.today;
  if (reason === "no_data") return cmp.nodata;
  if (reason === "not_counted") return since ? cmp.since(since) : cmp.first;
  return reason === "partial_count" ? cmp.partial : null;
}

/** A day of the till against the same weekday a week before, up to the same hour. */
export function tillComparison({ till }: AnalyticsCopy, comparison: TillComparison, day: Day): ComparisonPhrase {
  // An up or down without a percent falls through to the reasons and comes out as "none". So kind
  // "up", no percent and reason "zero_base" give the till.zero text, and an unknown reason ends at
  // till.none.
  const { kind, percent, reason, since } = comparison;
  const weekday = weekdayOf(day);
  if (kind === "same") return { kind, text: till.same(weekday) };
  if (kind === "up" && percent != null) return { kind, text: till.more(percent, weekday) };
  if (kind === "down" && percent != null) return { kind, text: till.less(percent, weekday) };
  if (reason === "zero_base") return { kind: "none", text: till.zero };
  if (reason === "not_counted") return { kind: "none", text: since ? till.first(since) : till.noBase };
  return { kind: "none", text: till.none };
}
