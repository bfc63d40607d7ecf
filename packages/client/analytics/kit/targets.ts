import type { AnalyticsTab } from "../../core/api/reports/analytics";
import type { AnalyticsSpan } from "./period/periods";

// Where a page may send the reader. The section turns these into addresses.

export type CardKind = "dish" | "staff" | "product" | "supplier";
/** Without a span a dish or a staff member keeps the period on the screen. */
export type CardTarget = { kind: CardKind; id: string; span?: AnalyticsSpan | null };

export const cardTab = (kind: CardKind): "sales" | "stock" => (kind === "dish" || kind === "staff" ? "sales" : "stock");

export type ControlTarget = { view: string; id?: string | null; finding?: string | null };

export type FindTarget =
  | { kind: "reviews" }
  | { kind: "settings" }
  | { kind: "card"; card: CardKind; id: string; span?: AnalyticsSpan | null }
  | { kind: "tab"; tab: AnalyticsTab; view?: string | null; span?: AnalyticsSpan | null };
