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
import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import type { PeriodAsk } from "../kit/period/periods";

type QueryValues = Record<string, string | null | undefined>;

function periodValues(ask: PeriodAsk | undefined): QueryValues {
  if (!ask) return {};
  return "shift" in ask ? { shift: ask.shift } : { from: ask.from, to: ask.to, compare: ask.month ? "month" : null };
}

function query(ask: PeriodAsk | undefined, extras: QueryValues = {}): string {
  const given = new URLSearchParams();
  for (const [name, value] of Object.entries({ ...periodValues(ask), ...extras })) {
    if (value) given.append(name, value);
  }
  const text = given.toString();
  return text && `?${text}`;
}

const read = <T>(placeId: string, token: string, path: string, signal?: AbortSignal): Promise<T> =>
  accountRequest(token, `${placePath(placeId)}/analytics/${path}`, { cache: "no-store", signal });

const ofPeriod =
  <T>(path: string) =>
  (placeId: string, token: string, ask: PeriodAsk | undefined, signal?: AbortSignal) =>
    read<T>(placeId, token, `${path}${query(ask)}`, signal);

const ofNow =
  <T>(path: string) =>
  (placeId: string, token: string, signal?: AbortSignal) =>
    read<T>(placeId, token, path, signal);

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
) => read<ReceiptsReportPage>(placeId, token, `sales/reports/receipts${query(ask, { filter, before })}`, signal);

export const getAnalyticsStock = ofNow<StockAnswer>("stock");
export const getStockProducts = ofNow<ProductsReport>("stock/reports/products");
export const getStockSuppliers = ofNow<SuppliersReport>("stock/reports/suppliers");
export const getStockCost = ofNow<CostReport>("stock/reports/cost");

export const getStockOrder = (placeId: string, token: string, days: OrderDays, lang: Lang, signal?: AbortSignal) =>
  read<StockOrder>(placeId, token, `stock/order${query(null, { days: String(days), lang })}`, signal);

export const getDishCard = (placeId: string, token: string, itemId: string, ask: PeriodAsk, signal?: AbortSignal) =>
  read<DishCard>(placeId, token, `sales/dishes/${encodeURIComponent(itemId)}${query(ask)}`, signal);

export const getStaffCard = (placeId: string, token: string, staffId: string, ask: PeriodAsk, signal?: AbortSignal) =>
  read<StaffCard>(placeId, token, `sales/staff/${encodeURIComponent(staffId)}${query(ask)}`, signal);

export const getProductCard = (placeId: string, token: string, itemId: string, signal?: AbortSignal) =>
  read<ProductCard>(placeId, token, `stock/products/${encodeURIComponent(itemId)}`, signal);

export const getSupplierCard = (placeId: string, token: string, supplierId: string, lang: Lang, signal?: AbortSignal) =>
  read<SupplierCard>(
    placeId,
    token,
    `stock/suppliers/${encodeURIComponent(supplierId)}${query(null, { lang })}`,
    signal,
  );
