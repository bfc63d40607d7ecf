import type { QueryKey } from "@tanstack/react-query";
import { type VenueArea, venueKey } from "./venueKey";

/**
 * What a write has changed, and all reads that show it, on whichever page. A write names its facts as `touches` and,
 * after success, to `readAgain`. A key stands for all below it.
 */
const shownIn = (managerId: string, placeId: string) => {
  const areas = (...names: VenueArea[]): QueryKey[] => names.map((name) => venueKey(managerId, name, placeId));
  const till = (...lists: string[]): QueryKey[] => lists.map((list) => [...venueKey(managerId, "till", placeId), list]);
  const reports = areas("analytics2");
  /** The venues of a network share one menu. */
  const menus: QueryKey[] = [
    ["b2b", managerId, "menu-editor"],
    ["b2b", managerId, "menu-history"],
  ];
  const money = till("pay", "finance-ops", "finance-report", "finance-accounts", "finance-transfers", "journal");
  return {
    bookings: [...areas("bookings", "bookings-signal", "requests-report", "analytics"), ...reports],
    card: [["b2b", managerId, "places"], ...areas("profile-editor")],
    /** dishes, prices, what is sold out, and what a dish is made with */
    menu: [...menus, ...till("menu", "modifier-groups", "stock", "recipe", "promotions"), ...reports],
    /** wages, expenses and the accounts' balances */
    money,
    /** the connection with an outside POS */
    pos: [
      ...areas("pos", "pos-tables", "table-catalogue-pos", "dispatch-options", "order-settings", "tables", "bookings"),
      ...menus,
      ...reports,
    ],
    reviews: [["b2b", managerId, "reviews"], ...reports],
    /** names, rights and consents of the till's employees */
    staff: [...till("staff", "schedule", "work"), ...money, ...reports],
    stock: [...till("stock", "recipe", "menu", "report", "finance-report", "finance-accounts"), ...reports],
    tables: [
      ...areas("tables", "table-blocks", "pos-tables", "table-catalogue-pos", "dispatch-options"),
      ...till("floor"),
    ],
    /** planned and worked hours */
    work: [...till("schedule", "work"), ...money],
  } satisfies Record<string, QueryKey[]>;
};

export type Fact = keyof ReturnType<typeof shownIn>;

export function factReads(managerId: string, placeId: string, ...facts: Fact[]): QueryKey[] {
  const reads = shownIn(managerId, placeId);
  return facts.flatMap((fact) => reads[fact]);
}
