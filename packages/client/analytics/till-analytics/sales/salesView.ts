/*
 * Narrows a free string to a known report name, or null.
 */
import { SALES_REPORTS, type SalesReportName } from "../../kit/reportNames";

export const salesViewOf = (view: string | null): SalesReportName | null =>
  SALES_REPORTS.find((report) => report === view) ?? null;
