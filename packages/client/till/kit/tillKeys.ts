/*
 * Builds the cache keys of one till, from a beginning made of the manager and the place. React
 * Query matches keys by their beginning, so renewing `all` reaches everything that `key` makes.
 * `tables` is different: it uses the key of the bookings, and so shares their cached list.
 */
import { restaurantTablesKey } from "../../bookings/tables/tablesClient";
import { venueKey } from "../../core/cache/venueKey";

/** A tab appends what its answer depends on (a period, an id), so that renewing a key renews all below it. */
export function tillKeys(managerId: string, placeId: string) {
  // Without parts this is the shared beginning itself. Parts match whole, so renewing "report"
  // leaves "report-shifts" alone, and both must be named when both change.
  const key = (...parts: string[]) => [...venueKey(managerId, "till", placeId), ...parts];
  return {
    all: key(),
    summary: key("summary"),
    floor: key("floor"),
    staff: key("staff"),
    stations: key("stations"),
    menu: key("menu"),
    methods: key("payment-methods"),
    discounts: key("discounts"),
    groups: key("modifier-groups"),
    devices: key("device-list"),
    tables: restaurantTablesKey(managerId, placeId),
    report: key("report"),
    reportShifts: key("report-shifts"),
    journal: key("journal"),
    stock: key("stock"),
    recipes: key("recipe"),
    // Lies below `recipes`, as it starts with the same "recipe": renewing that one renews every
    // dish.
    recipe: (kind: "dish", id: string) => key("recipe", kind, id),
    promos: key("promotions"),
    delivery: key("delivery"),
    loyalty: key("loyalty"),
    loyaltyMembers: key("loyalty-members"),
    loyaltyGroups: key("loyalty-groups"),
    work: key("work"),
    schedule: key("schedule"),
    pay: key("pay"),
    networkPlaces: key("network-places"),
    networkReport: key("network-report"),
    financeOps: key("finance-ops"),
    financeReport: key("finance-report"),
    financeAccounts: key("finance-accounts"),
    financeTransfers: key("finance-transfers"),
    fiscal: key("fiscal"),
  };
}
