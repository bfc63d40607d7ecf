import type { Day, Uuid } from "../../../client/core/api/common";
import type { ReportFigureKey } from "../../../client/core/api/reports/reportsHub";

/** What a venue has set in its reports. `done` holds the day on which a task was ticked off, by task. */
export type VenueHub = { goal_minor: number | null; pins: ReportFigureKey[]; done: Map<string, Day> };
export type HubRecord = Map<Uuid, VenueHub>;
