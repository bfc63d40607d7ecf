/**
 * Fixes the tabs and their order. tillTabs filters this list without rearranging it, so a tab's
 * place on the screen is its place here.
 */
export const TILL_TABS = [
  "floor",
  "menu",
  "addons",
  "stock",
  "promos",
  "delivery",
  "loyalty",
  "staff",
  "schedule",
  "work",
  "pay",
  "service",
  "devices",
  "reports",
  "finance",
  "journal",
  "api",
  "settings",
] as const;
export type TillTab = (typeof TILL_TABS)[number];

/** The tabs that a venue with these flags sees. */
export function tillTabs(
  stock = false,
  promos = false,
  delivery = false,
  loyalty = false,
  work = false,
  finance = false,
  api = false,
): TillTab[] {
  // A tab not named here is shown to every venue. The `??` below lets a false stand and replaces
  // only a missing entry.
  const shown: Partial<Record<TillTab, boolean>> = {
    stock,
    promos,
    delivery,
    loyalty,
    schedule: work,
    work,
    pay: work,
    finance,
    api,
  };
  return TILL_TABS.filter((tab) => shown[tab] ?? true);
}
