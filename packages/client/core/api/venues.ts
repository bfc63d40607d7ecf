import type { Uuid } from "./common";

export type FeatureFlag =
  | "editor"
  | "pos"
  | "till"
  | "stock"
  | "promotions"
  | "guest_orders"
  | "delivery"
  | "loyalty"
  | "solo_promotions"
  | "reviews"
  | "analytics"
  | "control"
  | "analytics_slice_c"
  | "staff"
  | "finance"
  | "kiosk"
  | "api"
  | "kaspi_terminal"
  | "training";
export type B2BFeatures = Partial<Record<FeatureFlag, boolean>>; // on only when exactly true; "pos" off only when exactly false
export type MyPlace = {
  id: Uuid;
  name: string;
  address: string;
  name_kk?: string | null;
  name_en?: string | null;
  branch_title?: string | null;
  branches_count?: number; // missing = 1
  district?: string | null; // a code or a label
  check_min?: number | null; // whole tenge
  check_max?: number | null;
  photo_urls?: string[]; // the first is the venue's avatar
};
