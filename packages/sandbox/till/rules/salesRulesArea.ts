/*
 * Joins the payment, promotion, loyalty and delivery routes into one area, which has no acts.
 */
import type { Area } from "../../area";
import { loyaltyRoutes } from "../loyalty/loyaltyRoutes";
import { deliveryRoutes } from "./deliveryRoutes";
import { paymentRoutes } from "./paymentRoutes";
import { promotionRoutes } from "./promotionRoutes";

export const salesRulesArea: Area = {
  routes: [...paymentRoutes, ...promotionRoutes, ...loyaltyRoutes, ...deliveryRoutes],
  acts: {},
};
