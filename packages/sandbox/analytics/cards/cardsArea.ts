/*
 * Routes the cards of dishes, staff, products and suppliers. The first two work on a sales period,
 * the others stand behind the stock tab. An accountant may read sales but not staff, so the staff
 * card is closed to that role separately.
 */
import type { Area } from "../../area";
import { BY_ROLE, inTab, isAccountant } from "../access";
import { inSales } from "../sales/salesPeriod";
import { dishCard } from "./dishCard";
import { staffCard } from "./staffCard";
import { productCard, supplierCard } from "./stockCards";

export const cardsArea: Area = {
  routes: [
    inSales("/dishes/:id", (call, asked) => dishCard(call, asked, call.param("id"))),
    inSales("/staff/:id", (call, asked) =>
      isAccountant(call.account) ? { access: BY_ROLE } : staffCard(call, asked, call.param("id")),
    ),
    inTab("stock", "/analytics/stock/products/:id", (call) => productCard(call, call.param("id"))),
    inTab("stock", "/analytics/stock/suppliers/:id", (call) => supplierCard(call, call.param("id"))),
  ],
  acts: {},
};
