/*
 * Answers the stock tab of analytics and keeps the mark that a supplier's order was sent. The
 * reads go through `inTab`, while both writes go through `setSent`, which stores or deletes a time
 * in `orders_sent` and then answers with the order built anew. That is why a write also carries
 * `days` and `lang`: the client gets the same order back with the new mark and needs no second
 * read.
 */
import type { StockOrder } from "../../../client/core/api/reports/stockAnalytics";
import { type Area, inPlace, type PlaceCall } from "../../area";
import { Refusal } from "../../Refusal";
import { oneOf, type ReadBy, record, text } from "../../read";
import { stockOf } from "../../till/stock/stockOf";
import { inTab, tabAccess } from "../access";
import { contactOf, stockOrder } from "./stockOrder";
import { costReport, productsReport, stockAnswer, suppliersReport } from "./stockReports";

const ask = { days: oneOf(3, 7, 14), lang: oneOf("ru", "kk", "en") };
const readAsk = record(ask);
const readMark = record({ supplier_id: text(100, 1), ...ask });

/**
 * Query values are text, so `days` becomes a number before it is compared: "7" gives 7, and a
 * missing one gives 0, which is not among 3, 7 and 14.
 */
const askIn = (query: URLSearchParams) => readAsk({ days: Number(query.get("days")), lang: query.get("lang") });

/**
 * The write routes ask only for the `till` capability, so access to the tab is checked here. Both
 * refusals come before the mark is touched.
 */
function setSent(call: PlaceCall, { supplier_id, days, lang }: ReadBy<typeof readMark>, sent: boolean): StockOrder {
  const access = tabAccess(call, "stock");
  if (!access.open) throw new Refusal(403, "FORBIDDEN", "The stock's reports are closed.");
  if (!contactOf(call, supplier_id)) throw new Refusal(404, "NOT_FOUND", "No such supplier.");
  const marks = stockOf(call.world, call.place.id).orders_sent;
  // A repeated POST replaces the earlier time with the current one.
  if (sent) marks.set(supplier_id, call.world.clock());
  else marks.delete(supplier_id);
  return { access, ...stockOrder(call, days, lang) };
}

export const stockReportsArea: Area = {
  routes: [
    inTab("stock", "/analytics/stock", stockAnswer),
    inTab("stock", "/analytics/stock/reports/products", productsReport),
    inTab("stock", "/analytics/stock/reports/suppliers", suppliersReport),
    inTab("stock", "/analytics/stock/reports/cost", costReport),
    inTab("stock", "/analytics/stock/order", (call) => {
      const { days, lang } = askIn(call.query);
      return stockOrder(call, days, lang);
    }),
    inPlace("POST", "/analytics/stock/order/sent", "till", (call) => setSent(call, readMark(call.body), true)),
    inPlace("DELETE", "/analytics/stock/order/sent/:id", "till", (call) =>
      setSent(call, { supplier_id: call.param("id"), ...askIn(call.query) }, false),
    ),
  ],
  acts: {},
};
