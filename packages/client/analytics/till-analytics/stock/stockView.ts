/*
 * Turns a free string into a report name, or null when unknown.
 */
import { STOCK_REPORTS, type StockReportName } from "../../kit/reportNames";

export const stockViewOf = (view: string | null): StockReportName | null =>
  STOCK_REPORTS.find((report) => report === view) ?? null;
