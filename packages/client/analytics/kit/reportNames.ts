import type { OrderDays } from "../../core/api/reports/stockAnalytics";

export const SALES_REPORTS = ["dishes", "waiters", "payments", "receipts", "shifts", "kitchen", "hours"] as const;
export const STOCK_REPORTS = ["products", "suppliers", "cost"] as const;
/** How many days of stock an order to the suppliers may cover. */
export const ORDER_DAYS: readonly OrderDays[] = [3, 7, 14];

export type SalesReportName = (typeof SALES_REPORTS)[number];
export type StockReportName = (typeof STOCK_REPORTS)[number];
