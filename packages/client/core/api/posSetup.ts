/*
 * Covers the setup of a connected POS: previewing which menu positions are left out, choosing
 * default order type and category, and taking over its tables. What is read carries the
 * connection's version, and the saving types send an expected version along, so that data from an
 * older connection can be told apart.
 */
import type { Instant, Uuid } from "./common";
import type { PosProvider, PosReference } from "./pos";
import type { RestaurantTableFields } from "./tables";

export type PosExclusion =
  | "visibility"
  | "weight_split_open_price"
  | "product_type"
  | "stock"
  | "modifier_price"
  | "free_allowance"
  | "nested_modifier"
  | "sized_modifier"
  | "schedule"
  | "open_price"
  | "weight"
  | "combo"
  | "shared_limits"
  | "quantity_limits"
  | "other";
export type PosExcludedItem = { name?: string | null; product_id?: string | null; reason: PosExclusion };
export type PosMenuPreviewResult = {
  connection_version: number;
  place_id: string;
  fetched_at: Instant;
  supported_variants: number;
  /**
   * Take totals from this number, not from the length of the list: with 250 exclusions the list
   * holds 200 and truncated is true.
   */
  excluded_count: number;
  truncated: boolean; // only the first 200 are listed
  excluded: PosExcludedItem[];
};

export type PosOrderSettings = {
  provider: PosProvider;
  connection_version: number;
  revision: number;
  defaults: { order_type?: PosReference | null; category?: PosReference | null }; // null: the POS decides
};
export type PosOrderReferences = {
  connection_version: number;
  types: PosReference[];
  categories: PosReference[];
  types_supported: boolean;
  categories_supported: boolean;
  excluded_count: number; // deleted and delivery types left out
};
/**
 * Two counters are sent because the connection and the saved defaults change independently. Only
 * keys go out, without the names that came with them.
 */
export type PosOrderSettingsUpdate = {
  expected_connection_version: number;
  expected_revision: number;
  order_type_key: string | null;
  category_key: string | null;
};

export type PosTableReference = {
  key: string;
  name: string;
  zone: string;
  capacity?: number | null;
  configured: boolean; // already in the connection
};
/** The POS's own list of tables, as it was fetched just now. */
export type PosTableReferences = {
  provider: PosProvider;
  connection_version: number;
  fetched_at: Instant;
  excluded_count: number; // deleted tables left out
  tables: PosTableReference[];
};
export type PosTableImport = { id: Uuid } & RestaurantTableFields & {
    expected_pos_version: number;
    pos_provider: PosProvider;
    pos_key: string;
  };
