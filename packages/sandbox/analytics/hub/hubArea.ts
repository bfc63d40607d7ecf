/*
 * Ties the addresses of the reports' hub to their handlers: settings, tasks, search and the
 * accountant's file.
 */
import type { ReportTasks } from "../../../client/core/api/reports/reportsHub";
import { type Area, inPlace } from "../../area";
import { inReports } from "../access";
import { accountantFile } from "./accountantFile";
import { search } from "./search";
import { saveSettings, settingsOf } from "./settings";
import { markTask, tasksOf } from "./tasks";

/**
 * One handler serves both methods: POST passes true to markTask and ticks the task off, DELETE
 * passes false and takes the mark back. Two separate handlers could drift apart in address or
 * access.
 */
const marking = (method: "POST" | "DELETE") =>
  inPlace(method, "/analytics/tasks/:taskId/done", "till", ({ world, place, param }) =>
    markTask(world, place.id, param("taskId"), method === "POST"),
  );

export const hubArea: Area = {
  routes: [
    inPlace("GET", "/analytics/settings", "till", settingsOf),
    inPlace("PUT", "/analytics/settings", "till", saveSettings),
    inPlace("GET", "/analytics/tasks", "till", ({ world, place }): ReportTasks => {
      return { tasks: tasksOf(world, place.id), can_mark: true };
    }),
    marking("POST"),
    marking("DELETE"),
    inReports("GET", "/analytics/search", search),
    inReports("POST", "/analytics/exports", accountantFile),
  ],
  acts: {},
};
