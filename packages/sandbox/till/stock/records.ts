import type { TillRecipeLine } from "../../../client/core/api/ownTill/tillCatalogue";
import type {
  TillStockDoc,
  TillStockItemFields,
  TillStockMove,
  TillSupplier,
  TillWarehouse,
} from "../../../client/core/api/ownTill/tillStock";

export type StoredItem = { id: string; version: number } & TillStockItemFields;
export type DocMove = TillStockMove & { item_id: string; doc_id: string };

export type Stock = {
  items: StoredItem[];
  /** The main one first. */
  warehouses: [TillWarehouse, ...TillWarehouse[]];
  suppliers: TillSupplier[];
  /** By dish. */
  recipes: Map<string, { version: number; lines: TillRecipeLine[] }>;
  /** Oldest first. */
  docs: TillStockDoc[];
  /** What the documents have moved, oldest first. The moves of sales follow from the history. */
  moves: DocMove[];
  /** When an order went to a supplier, by supplier; posting a receipt from them clears it. */
  orders_sent: Map<string, number>;
};

/** An ingredient as it leaves the stock: its gross quantity, and what that costs. */
export type Use = { item_id: string; quantity_milli: number; value_minor: number };
