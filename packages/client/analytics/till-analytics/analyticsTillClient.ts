/*
 * Builds the reading requests for the sales and stock reports and their cards. Each reader pairs
 * an address with a template of the lists in its answer and hands both to readAnalytics. Lists
 * that the server leaves out or sends as null then arrive as empty ones, so pages can map over
 * them without checks. Sales readers take a period, while stock readers describe the present or
 * take their own parameters.
 */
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
import { ORDER_LISTS } from "../hub/reportsClient";
import { periodQuery, readAnalytics } from "../kit/analyticsClient";
import type { PeriodAsk } from "../kit/period/periods";
import type { Lists } from "../kit/requestWhole";

/**
 * Takes the path and the template once and returns the reader that pages call. A null ask adds
 * nothing to the address, so "sales" stays "sales", while a span adds its from and to.
 */
const ofPeriod =
  <T extends object>(path: string, lists: Lists<T>) =>
  (placeId: string, token: string, ask: PeriodAsk | undefined, signal?: AbortSignal) =>
    readAnalytics<T>(placeId, token, withQuery(path, periodQuery(ask)), lists, signal);

/**
 * The same without a period, for reports that only know the current state.
 */
const ofNow =
  <T extends object>(path: string, lists: Lists<T>) =>
  (placeId: string, token: string, signal?: AbortSignal) =>
    readAnalytics<T>(placeId, token, path, lists, signal);

/**
 * The template mirrors the answer's shape: an empty array marks a list, and an object leads to
 * lists nested within it. A new list field in an answer has to be added here, or a missing one
 * reaches the page as undefined.
 */
export const getAnalyticsSales = ofPeriod<SalesAnswer>("sales", {
  totals: [],
  chart: { points: [] },
  best: [],
  worst: { dishes: [] },
});
export const getSalesDishes = ofPeriod<DishesReport>("sales/reports/dishes", {
  dishes: [],
  categories: [],
  options: [],
});
export const getSalesWaiters = ofPeriod<WaitersReport>("sales/reports/waiters", { waiters: [] });
export const getSalesPayments = ofPeriod<PaymentsReport>("sales/reports/payments", {
  methods: [],
  types: [],
  promotions: [],
});
export const getSalesShifts = ofPeriod<ShiftsReport>("sales/reports/shifts", { shifts: [] });
export const getSalesKitchen = ofPeriod<KitchenReport>("sales/reports/kitchen", { stations: [], dishes: [] });
/**
 * An object inside an array describes each element, so here every row of the heat map gets its own
 * list of checks.
 */
export const getSalesHours = ofPeriod<HoursReport>("sales/reports/hours", {
  heat: { hours: [], rows: [{ checks: [] }] },
  tables: { tables: [] },
});

/**
 * Written out because it adds a filter and a paging mark to the period. A null mark is left out of
 * the address, which is how the first page is asked for.
 */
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
    { checks: [{ methods: [], items: [] }], refunds: [{ items: [] }] },
    signal,
  );

/**
 * The nested template gives each price entry a list of dishes, even when the server sends none.
 */
export const getAnalyticsStock = ofNow<StockAnswer>("stock", { low: [], prices: [{ dishes: [] }] });
export const getStockProducts = ofNow<ProductsReport>("stock/reports/products", { products: [] });
export const getStockSuppliers = ofNow<SuppliersReport>("stock/reports/suppliers", { suppliers: [] });
export const getStockCost = ofNow<CostReport>("stock/reports/cost", { dishes: [], write_offs: [] });

/**
 * Takes a number of days and a language in place of a period, and shares its list template with
 * the hub's client.
 */
export const getStockOrder = (placeId: string, token: string, days: OrderDays, lang: Lang, signal?: AbortSignal) =>
  readAnalytics<StockOrder>(placeId, token, withQuery("stock/order", { days, lang }), ORDER_LISTS, signal);

/**
 * The id is encoded as it becomes part of the path: "a/b c" goes out as a%2Fb%20c, where a bare
 * slash would point to another address.
 */
export const getDishCard = (placeId: string, token: string, itemId: string, ask: PeriodAsk, signal?: AbortSignal) =>
  readAnalytics<DishCard>(
    placeId,
    token,
    withQuery(`sales/dishes/${encodeURIComponent(itemId)}`, periodQuery(ask)),
    {
      chart: { points: [] },
      hours: { hours: [] },
      recipe: { lines: [] },
      sellers: { lines: [] },
      together: { pairs: [] },
    },
    signal,
  );

/**
 * Follows the dish card: an encoded id in the path and the period in the query.
 */
export const getStaffCard = (placeId: string, token: string, staffId: string, ask: PeriodAsk, signal?: AbortSignal) =>
  readAnalytics<StaffCard>(
    placeId,
    token,
    withQuery(`sales/staff/${encodeURIComponent(staffId)}`, periodQuery(ask)),
    { chart: { points: [] }, dishes: [], shifts: [] },
    signal,
  );

/**
 * Takes no period, in line with cardParams, which clears the period for a product.
 */
export const getProductCard = (placeId: string, token: string, itemId: string, signal?: AbortSignal) =>
  readAnalytics<ProductCard>(
    placeId,
    token,
    `stock/products/${encodeURIComponent(itemId)}`,
    { usage: [], dishes: [] },
    signal,
  );

/**
 * Only the language goes into the query. Lists are filled at two depths: the receipts themselves
 * and the lines within each receipt.
 */
export const getSupplierCard = (placeId: string, token: string, supplierId: string, lang: Lang, signal?: AbortSignal) =>
  readAnalytics<SupplierCard>(
    placeId,
    token,
    withQuery(`stock/suppliers/${encodeURIComponent(supplierId)}`, { lang }),
    { order: { lines: [] }, products: [], receipts: [{ lines: [] }] },
    signal,
  );
