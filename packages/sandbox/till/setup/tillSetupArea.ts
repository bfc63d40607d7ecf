/*
 * Joins the routes of till setup into one area and names the two acts that come from outside a
 * venue's routes.
 */
import type { Area } from "../../area";
import { deviceRoutes, pairDevice } from "./deviceRoutes";
import { floorRoutes } from "./floorRoutes";
import { answerWebhook, openApiRoutes } from "./openApiRoutes";
import { settingsRoutes } from "./settingsRoutes";

export const tillSetupArea: Area = {
  routes: [...settingsRoutes, ...deviceRoutes, ...floorRoutes, ...openApiRoutes],
  acts: { "pair-device": pairDevice, webhook: answerWebhook },
};
