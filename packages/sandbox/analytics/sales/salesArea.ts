/*
 * Lists the reads of the sales tab. Each goes through `inSales`, which works out the period from
 * the query before the report runs, so the reports themselves take no query. There are no acts:
 * nothing here changes data.
 */
import type { Area } from "../../area";
import { BY_ROLE, isAccountant } from "../access";
import { paymentsReport, receiptsReport, shiftsReport, waitersReport } from "./checkReports";
import { dishesReport } from "./dishesReport";
import { heatOf, tablesOf } from "./hoursReport";
import { kitchenReport } from "./kitchenReport";
import { salesAnswer } from "./salesAnswer";
import { inSales } from "./salesPeriod";

/**
 * An accountant gets the waiters' report as closed by role, and the report is not even reckoned.
 */
export const salesArea: Area = {
  routes: [
    inSales("", salesAnswer),
    inSales("/reports/dishes", dishesReport),
    inSales("/reports/waiters", (call, asked) =>
      isAccountant(call.account) ? { access: BY_ROLE } : waitersReport(call, asked),
    ),
    inSales("/reports/payments", (_, asked) => paymentsReport(asked)),
    inSales("/reports/receipts", receiptsReport),
    inSales("/reports/shifts", shiftsReport),
    inSales("/reports/kitchen", kitchenReport),
    inSales("/reports/hours", (call, { checks }) => ({ heat: heatOf(call), tables: tablesOf(checks) })),
  ],
  acts: {},
};
