import type { Day, Uuid } from "../../client/core/api/common";
import type { AnalyticsAccess, AnalyticsTab } from "../../client/core/api/reports/analytics";

/** What the reports keep in the World. Types only: `world.ts` imports this file. */
export type AnalyticsRecord = {
  /** The demo venues' histories are laid out backwards from this day. */
  started: Day;
  /** Set by a test, in place of what the rules would say. */
  access: Map<`${Uuid} ${AnalyticsTab}`, AnalyticsAccess>;
};
