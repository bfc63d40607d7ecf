import type { AnalyticsTab } from "../../core/api/reports/analytics";
import type { AnalyticsSpan, PeriodAsk } from "../kit/period/periods";
import { type CardTarget, cardTab } from "../kit/targets";

export const TABS: readonly AnalyticsTab[] = ["guests", "sales", "stock", "forecast", "control"];

/** Parameters of the section's address; one that is undefined leaves it. */
export type SectionParams = Partial<Record<"tab" | "view" | "id" | "day" | "finding" | "q", string>> & PeriodParams;
export type PeriodParams = Partial<Record<"from" | "to" | "cmp" | "shift", string>>;

export const currentTab = (tab: string | null, reportsOnly: boolean): AnalyticsTab =>
  TABS.find((id) => id === tab) ?? (reportsOnly ? "sales" : "guests");

const NO_PERIOD: PeriodParams = { from: undefined, to: undefined, cmp: undefined, shift: undefined };

/** Names all four, so that nothing of the period before stays in the address. */
export function periodParams(ask: PeriodAsk | undefined): PeriodParams {
  if (!ask) return NO_PERIOD;
  if ("shift" in ask) return { ...NO_PERIOD, shift: ask.shift };
  return { ...NO_PERIOD, from: ask.from, to: ask.to, cmp: ask.month && "month" };
}

export const askOf = (shift: string | null, span: AnalyticsSpan | null): PeriodAsk => (shift ? { shift } : span);

/** The main page of a tab, with the period that it was left on. */
export function tabParams(tab: AnalyticsTab, reportsOnly: boolean, period: PeriodParams = NO_PERIOD): SectionParams {
  const isDefault = tab === "guests" && !reportsOnly;
  return {
    tab: isDefault ? undefined : tab,
    ...period,
    view: undefined,
    day: undefined,
    id: undefined,
    finding: undefined,
  };
}

/** Products and suppliers are bound to no period. */
export function cardParams({ kind, id, span }: CardTarget, shown: PeriodAsk): SectionParams {
  const tab = cardTab(kind);
  return { tab, view: kind, id, ...periodParams(tab === "sales" ? (span ?? shown) : null) };
}
