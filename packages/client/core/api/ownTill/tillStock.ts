/*
 * Describes a till's stock as it passes between client and server: items with their balances, the
 * warehouses and suppliers they refer to, the documents that change quantities, and the answers
 * about dish costs and imports. Documents name their items, warehouses and supplier by id only, so
 * titles have to be looked up in the lists of TillStock. These are types without runtime checks:
 * an answer of another shape is not caught here.
 */
import type { Day, Instant, Unit, Uuid } from "../common";
import type { TillRecipeLine, Versioned } from "./tillCatalogue";

export type TillStockItemFields = {
  kind: "ingredient" | "semi"; // "semi": made by a recipe of its own
  name: string;
  unit: Unit;
  active: boolean;
  category: string | null;
  min_milli: number | null;
  stop_at_zero: boolean;
  yield_milli: number | null; // semi-finished: what one run of the recipe makes
  lines: TillRecipeLine[];
};
/**
 * Adds identity, version and stock figures to the fields that describe the item itself, so
 * TillStockItemFields can be used without them.
 */
export type TillStockItem = { id: Uuid; version: number } & TillStockItemFields & {
    quantity_milli: number; // may be negative
    /**
     * Null is not zero here: in JavaScript arithmetic null counts as 0, and an item of unknown
     * cost would look free.
     */
    unit_cost_minor: number | null;
    value_minor: number | null;
    low: boolean;
    used_in: number | null; // recipes that use it
    balances: { warehouse_id: string; quantity_milli: number }[];
  };
export type TillWarehouse = { id: Uuid; name: string; main: boolean; active: boolean; version: number };
export type TillSupplierFields = { name: string; phone: string | null; note: string | null; active: boolean }; // "+77" and nine digits
export type TillSupplier = { id: Uuid; version: number } & TillSupplierFields;
export type TillStock = { items: TillStockItem[]; warehouses: TillWarehouse[]; suppliers: TillSupplier[] };

export type TillDocKind = "receipt" | "writeoff" | "transfer" | "count";
export type TillWriteOffReason = "spoilage" | "processing" | "staff" | "other";
/**
 * One shape serves drafts and posted documents of each kind, so only item_id is certain; test the
 * other fields for undefined, because 0 is a valid number.
 */
export type TillStockDocLine = {
  item_id: string;
  /**
   * Thousandths of the item's unit: 1500 means 1.5.
   */
  quantity_milli?: number;
  price_minor?: number; // of a unit, may hold tiyn
  counted_milli?: number; // counts
  expected_milli?: number; // this and the next two: posted documents
  difference_milli?: number;
  value_minor?: number;
};
/**
 * The compiler does not tie the optional fields to kind: a transfer without to_warehouse_id still
 * compiles.
 */
export type TillStockDocUpdate = Versioned & {
  kind: TillDocKind;
  doc_date: Day;
  warehouse_id: string;
  supplier_id: string | null;
  lines: TillStockDocLine[];
  to_warehouse_id?: string | null;
  reason?: TillWriteOffReason | null;
  note?: string | null;
};
export type TillStockDoc = {
  id: Uuid;
  number: number;
  kind: TillDocKind;
  status: "draft" | "posted" | "reversed";
  version: number;
  doc_date: Day;
  warehouse_id: string;
  supplier_id: string | null;
  reason: TillWriteOffReason | null;
  note: string | null;
  to_warehouse_id: string | null;
  to_place_id: string | null;
  other_place: string | null; // transfers: title of the other place
  incoming: boolean; // sent here by another place
  total_minor: number | null;
  lines: TillStockDocLine[];
};
export type TillStockNetwork = { places: { title: string; warehouses: { id: string; name: string }[] }[] };
export type TillDishCost = {
  item_id: string;
  name: string;
  price_minor: number | null;
  cost_minor: number | null;
  /**
   * Basis points: a cost of 300 at a price of 1200 is 2500, or 25%.
   */
  food_cost_bp: number | null;
  unpriced: string[];
};
export type TillDishCosts = { dishes: TillDishCost[] };
export type TillStockMovePage = { moves: TillStockMove[]; next: string | null };
/**
 * Sources such as a sale are no document kind, hence the nullable doc_kind and doc_number.
 */
export type TillStockMove = {
  id: string;
  created_at: Instant;
  source: TillDocKind | "reversal" | "sale" | "cancel";
  warehouse_id: string;
  doc_kind: TillDocKind | null;
  doc_number: number | null;
  quantity_milli: number; // negative: out
  value_minor: number;
};
export type TillStockImport = {
  applied: boolean;
  new: string[];
  updated: string[];
  recipes: string[];
  /**
   * The row can be null, which leaves room for problems that belong to no single row.
   */
  problems: { sheet: "ingredients" | "recipes" | "file"; row: number | null; code: TillImportProblem }[];
};
export type TillImportProblem =
  | "not_xlsx"
  | "too_big"
  | "too_many_rows"
  | "structure"
  | "no_sheets"
  | "name"
  | "unit"
  | "category"
  | "minimum"
  | "stop"
  | "duplicate"
  | "dish"
  | "ingredient"
  | "net"
  | "loss"
  | "unit_changed"
  | "unknown_dish"
  | "unknown_ingredient"
  | "lines";
