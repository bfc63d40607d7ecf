/*
 * Joins the member, schedule, work and pay routes with the staff acts into one area for the
 * sandbox.
 */
import type { Area } from "../../area";
import { memberRoutes } from "./memberRoutes";
import { payRoutes } from "./payRoutes";
import { scheduleRoutes } from "./scheduleRoutes";
import { staffActs } from "./staffActs";
import { workRoutes } from "./workRoutes";

export const staffArea: Area = {
  routes: [...memberRoutes, ...scheduleRoutes, ...workRoutes, ...payRoutes],
  acts: staffActs,
};
