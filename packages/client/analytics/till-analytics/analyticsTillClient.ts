import type { Lang } from "../../core/api/common";
import type { DishCard, ProductCard, StaffCard, SupplierCard } from "../../core/api/reports/itemCards";
import type {
  DishesReport,
  HoursReport,
  KitchenReport,
  PaymentsReport,
  ReceiptsFilter,
  ReceiptsReportPage,
  SalesAnswer,
  ShiftsReport,
  WaitersReport,
} from "../../core/api/reports/salesAnalytics";
import type {
  CostReport,
  OrderDays,
  ProductsReport,
  StockAnswer,
  StockOrder,
  SuppliersReport,
} from "../../core/api/reports/stockAnalytics";
import { withQuery } from "../../core/http/withQuery";
import { periodQuery, readAnalytics } from "../kit/analyticsClient";
import type { PeriodAsk } from "../kit/period/periods";

const ofPeriod =
  <T>(path: string) =>
  (placeId: string, token: string, ask: PeriodAsk | undefined, signal?: AbortSignal) =>
    readAnalytics<T>(placeId, token, withQuery(path, periodQuery(ask)), signal);

const ofNow =
  <T>(path: string) =>
  (placeId: string, token: string, signal?: AbortSignal) =>
    readAnalytics<T>(placeId, token, path, signal);

export const getAnalyticsSales = ofPeriod<SalesAnswer>("sales");
export const getSalesDishes = ofPeriod<DishesReport>("sales/reports/dishes");
export const getSalesWaiters = ofPeriod<WaitersReport>("sales/reports/waiters");
export const getSalesPayments = ofPeriod<PaymentsReport>("sales/reports/payments");
export const getSalesShifts = ofPeriod<ShiftsReport>("sales/reports/shifts");
export const getSalesKitchen = ofPeriod<KitchenReport>("sales/reports/kitchen");
export const getSalesHours = ofPeriod<HoursReport>("sales/reports/hours");

export const getSalesReceipts = (
  placeId: string,
  token: string,
  ask: PeriodAsk,
  filter: ReceiptsFilter,
  before: string | null,
  signal?: AbortSignal,
) =>
  readAnalytics<ReceiptsReportPage>(
    placeId,
    token,
    withQuery("sales/reports/receipts", { ...periodQuery(ask), filter, before }),
    signal,
  );

export const getAnalyticsStock = ofNow<StockAnswer>("stock");
export const getStockProducts = ofNow<ProductsReport>("stock/reports/products");
export const getStockSuppliers = ofNow<SuppliersReport>("stock/reports/suppliers");
export const getStockCost = ofNow<CostReport>("stock/reports/cost");

export const getStockOrder = (placeId: string, token: string, days: OrderDays, lang: Lang, signal?: AbortSignal) =>
  readAnalytics<StockOrder>(placeId, token, withQuery("stock/order", { days, lang }), signal);

export const getDishCard = (placeId: string, token: string, itemId: string, ask: PeriodAsk, signal?: AbortSignal) =>
  readAnalytics<DishCard>(
    placeId,
    token,
    withQuery(`sales/dishes/${encodeURIComponent(itemId)}`, periodQuery(ask)),
    signal,
  );

export const getStaffCard = (placeId: string, token: string, staffId: string, ask: PeriodAsk, signal?: AbortSignal) =>
  readAnalytics<StaffCard>(
    placeId,
    token,
    withQuery(`sales/staff/${encodeURIComponent(staffId)}`, periodQuery(ask)),
    signal,
  );

export const getProductCard = (placeId: string, token: string, itemId: string, signal?: AbortSignal) =>
  readAnalytics<ProductCard>(placeId, token, `stock/products/${encodeURIComponent(itemId)}`, signal);

export const getSupplierCard = (placeId: string, token: string, supplierId: string, lang: Lang, signal?: AbortSignal) =>
  readAnalytics<SupplierCard>(
    placeId,
    token,
    withQuery(`stock/suppliers/${encodeURIComponent(supplierId)}`, { lang }),
    signal,
  );
