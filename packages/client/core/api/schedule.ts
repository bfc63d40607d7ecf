import type { Clock, Day } from "./common";

export type SchedulePeriod = { start: Clock; end: Clock }; // end may be "24:00"; earlier than start = next day
export type ScheduleDay = { periods: SchedulePeriod[] }; // at most 4; empty = closed
export type ScheduleException = ScheduleDay & { date: Day }; // replaces the whole date
export type RestaurantSchedule = {
  version: number; // 0: never saved, hours do not limit bookings
  schedule?: { week: ScheduleDay[]; exceptions?: ScheduleException[] | null } | null; // seven days, Monday first
};
export type RestaurantScheduleUpdate = {
  expected_version: number;
  timezone: "Asia/Almaty";
  week: ScheduleDay[];
  exceptions: ScheduleException[];
};
