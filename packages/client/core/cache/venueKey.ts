/** The beginning of the key under which an account's read about a venue is kept. */
export const venueKey = (managerId: string, area: VenueArea, placeId: string) =>
  ["b2b", managerId, area, placeId] as const;

/** What is read about a venue; `facts.ts` tells which of it shows what. */
export type VenueArea =
  | "analytics"
  | "analytics2"
  | "bookings"
  | "bookings-signal"
  | "dispatch-options"
  | "menu-editor"
  | "menu-history"
  | "order-settings"
  | "pos"
  | "pos-tables"
  | "profile-editor"
  | "requests-report"
  | "schedule"
  | "table-blocks"
  | "table-catalogue-pos"
  | "tables"
  | "telegram"
  | "till";
