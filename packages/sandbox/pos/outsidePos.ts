/*
 * Builds the fixed lists of a pretended outside POS. They come out equal at each call, because a
 * key depends only on the provider and the position in the list, so a key saved earlier is found
 * again. Moving an entry therefore changes which key it has.
 */
import type { PosProvider, PosReference } from "../../client/core/api/pos";
import type { PosExcludedItem, PosTableReference } from "../../client/core/api/posSetup";
import { posKey } from "../bookings/demoVenue";
import { demoId } from "../demoPlaces";

// What every outside POS of the sandbox answers when it is asked.

const TABLES: [name: string, zone: string, capacity: number | null][] = [
  ["Стол 1", "Основной зал", 2],
  ["Стол 2", "Основной зал", 2],
  ["Стол 3", "Основной зал", 4],
  ["Стол 4", "Основной зал", 4],
  ["Стол 5", "Терраса", 6],
  ["Стол 8", "Терраса", 4],
  ["Топчан", "Летний двор", 8],
  ["Барная стойка", "", null],
];

/**
 * The key is text even for rkeeper, where table 5 is "5", to match the keys that readConnection
 * turns into text.
 */
export const tableKey = (provider: PosProvider, number: number) =>
  provider === "iiko" ? posKey(number) : String(number);

/**
 * The number is the position and not the one in the name: "Стол 8" is sixth and "Топчан" seventh,
 * so the import test uses posKey(7) for it.
 */
export const ownTables = (provider: PosProvider): Omit<PosTableReference, "configured">[] =>
  TABLES.map(([name, zone, capacity], index) => ({ key: tableKey(provider, index + 1), name, zone, capacity }));

export const orderTypes = (provider: PosProvider): PosReference[] =>
  ["Предзаказ", "Обычный заказ", "Банкет"].map((name, index) => ({
    key: provider === "iiko" ? demoId("07de0000", index + 1) : String(index + 1),
    name,
  }));

/**
 * Numbering starts at 10001, so the second category has the key "10002".
 */
export const orderCategories = (provider: PosProvider): PosReference[] =>
  provider === "iiko" ? [] : ["Основная", "Гости Tavo"].map((name, index) => ({ key: String(10_001 + index), name }));

export const SUPPORTED_VARIANTS = 46;

/**
 * The last entry has neither name nor product id, so readers must allow null for both. The list
 * must not be empty, as menuPreview divides by its length.
 */
export const UNSUPPORTED: PosExcludedItem[] = [
  { name: "Казы на развес", product_id: demoId("d15b0000", 1), reason: "weight" },
  { name: "Бизнес-ланч", product_id: demoId("d15b0000", 2), reason: "combo" },
  { name: "Пробковый сбор", product_id: demoId("d15b0000", 3), reason: "open_price" },
  { name: null, product_id: null, reason: "visibility" },
];
