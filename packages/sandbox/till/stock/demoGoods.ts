/*
 * Holds the demo venue's ingredients, suppliers and recipes as compact tables and expands them
 * into stored items, prices and recipe lines. The tables refer to each other by short keys and by
 * position, and both become ids through the same few functions, so recipes, prices and suppliers
 * meet on equal ids. The order of rows is therefore part of the data: moving one changes ids or
 * links elsewhere.
 */
import type { Unit } from "../../../client/core/api/common";
import type { TillRecipeLine } from "../../../client/core/api/ownTill/tillCatalogue";
import type { TillSupplier } from "../../../client/core/api/ownTill/tillStock";
import { demoId } from "../../demoPlaces";
import { dishId } from "../../venue/content/demoMenus";
import type { Prices } from "./costs";
import type { StoredItem } from "./records";

/**
 * Spreading this is shallow, so the items built from it share one empty list of lines. Replace the
 * list of an item rather than pushing into it.
 */
export const PLAIN_INGREDIENT: Omit<StoredItem, "id" | "name"> = {
  version: 1,
  kind: "ingredient",
  unit: "kg",
  active: true,
  category: null,
  min_milli: null,
  stop_at_zero: false,
  yield_milli: null,
  lines: [],
};

/**
 * Numbers count from 1 and match the supplier column of the goods table.
 */
export const supplierId = (number: number) => demoId("50991e00", number);

export function demoSuppliers(): TillSupplier[] {
  // Goods point at these rows by position. A row inserted in the middle would hand the goods of
  // those after it to another supplier, so new ones belong at the end.
  const rows: [name: string, phone: string | null, note: string | null][] = [
    ["Мясной двор «Жайляу»", "+77010000141", "Заказ до 16:00, привозят утром"],
    ["Фермер Ахмет, Каскелен", null, "Приезжает сам, оплата наличными"],
    ["Молочная лавка «Акбулак»", "+77010000142", null],
    ["База «Алатау-Опт»", "+77010000143", "От 50 000 ₸ доставка бесплатно"],
  ];
  // Counting from 1 leaves 0 free to mean that a good has no supplier.
  return rows.map(([name, phone, note], index) => ({
    id: supplierId(index + 1),
    version: 1,
    name,
    phone,
    note,
    active: true,
  }));
}

/** `supplier` 0: it was never received. */
type Good = [name: string, unit: Unit, category: string | null, tenge: number, supplier: number, loss_bp?: number];
// biome-ignore format: an ingredient to a line
const GOODS = {
  horse: ["Конина", "kg", "Мясо и рыба", 4200, 1, 1500],
  kazy: ["Казы", "kg", "Мясо и рыба", 7500, 1],
  lamb: ["Баранина", "kg", "Мясо и рыба", 3600, 1, 1800],
  beef: ["Говядина", "kg", "Мясо и рыба", 3900, 1, 1200],
  chicken: ["Куриное бедро", "kg", "Мясо и рыба", 2100, 1, 1000],
  trout: ["Форель", "kg", "Мясо и рыба", 4800, 1, 2000],
  onion: ["Лук репчатый", "kg", "Овощи и фрукты", 180, 2, 1500],
  potato: ["Картофель", "kg", "Овощи и фрукты", 240, 2, 2500],
  carrot: ["Морковь", "kg", "Овощи и фрукты", 260, 2, 2000],
  tomato: ["Томаты", "kg", "Овощи и фрукты", 1400, 2, 500],
  pepper: ["Перец сладкий", "kg", "Овощи и фрукты", 1500, 2, 2000],
  aubergine: ["Баклажаны", "kg", "Овощи и фрукты", 1300, 2, 1000],
  pumpkin: ["Тыква", "kg", "Овощи и фрукты", 450, 2, 3000],
  beet: ["Свёкла", "kg", "Овощи и фрукты", 280, 2, 2000],
  apple: ["Яблоки апорт", "kg", "Овощи и фрукты", 950, 2, 1500],
  buckthorn: ["Облепиха", "kg", "Овощи и фрукты", 2800, 2],
  milk: ["Молоко", "l", "Молочное и яйца", 560, 3],
  cream: ["Каймак", "kg", "Молочное и яйца", 3200, 3],
  cheese: ["Сыр", "kg", "Молочное и яйца", 6500, 3],
  egg: ["Яйцо", "pcs", "Молочное и яйца", 65, 3],
  flour: ["Мука", "kg", "Бакалея", 320, 4],
  rice: ["Рис лазер", "kg", "Бакалея", 1250, 4],
  lentil: ["Чечевица", "kg", "Бакалея", 980, 4],
  oil: ["Масло растительное", "l", "Бакалея", 890, 4],
  honey: ["Мёд горный", "kg", "Бакалея", 4500, 4],
  tea: ["Чай листовой", "kg", "Бар", 9800, 4],
  coffee: ["Кофе в зёрнах", "kg", "Бар", 14_500, 4],
  wine: ["Вино саперави", "l", "Бар", 5200, 4],
  sumac: ["Сумах", "kg", null, 0, 0],
} satisfies Record<string, Good>;

/**
 * Dough and broth are made in the kitchen, so they have no row with a supplier and a price, but
 * recipes may still name them.
 */
export type GoodKey = keyof typeof GOODS | "dough" | "broth";
/**
 * Partial, because a dish lists just the goods it takes; a key left out yields no recipe line.
 */
type Amounts = Partial<Record<GoodKey, number>>;
/**
 * Widened to the common row type, so that the optional sixth element, the loss, can be read even
 * from rows that leave it out.
 */
const goods: [string, Good][] = Object.entries(GOODS);
/**
 * Position decides the id. A good inserted among the others shifts the ids of all that follow,
 * dough and broth included.
 */
const KEYS = [...Object.keys(GOODS), "dough", "broth"];

/**
 * The first key, horse, gets number 1 and kazy 2. An unknown key would get 0, as the search then
 * gives -1, and nothing is thrown.
 */
export const goodId = (key: string) => demoId("600d5000", KEYS.indexOf(key) + 1);

/** Net grams, millilitres or thousandths of a piece, by the dish's number. */
// biome-ignore format: a dish to a line
const RECIPES: Record<number, Amounts> = {
  1: { horse: 220, kazy: 50, dough: 160, onion: 60, broth: 250 },
  2: { kazy: 150, onion: 30 },
  3: { lamb: 240, potato: 150, onion: 60, oil: 30 },
  4: { beef: 160, rice: 130, carrot: 110, oil: 40 },
  5: { pumpkin: 200, dough: 140, onion: 50, cream: 50 },
  6: { beef: 140, dough: 180, pepper: 70, tomato: 60, oil: 25 },
  7: { beet: 160, cheese: 50, buckthorn: 25, oil: 15 },
  8: { dough: 170, oil: 50, cream: 50 },
  9: { tea: 15, milk: 300 },
  10: { tomato: 200, onion: 30 },
  11: { aubergine: 220, tomato: 80, oil: 60 },
  12: { chicken: 140, cheese: 30, tomato: 60, egg: 1000 },
  13: { kazy: 220, horse: 260 },
  14: { lamb: 110, broth: 280, carrot: 30 },
  15: { chicken: 90, dough: 70, broth: 260 },
  16: { lentil: 80, broth: 230, carrot: 30 },
  17: { pumpkin: 220, cream: 50 },
  18: { beef: 190, dough: 140, onion: 80 },
  19: { beef: 150, dough: 190, pepper: 80, oil: 30 },
  20: { lamb: 400, potato: 120, onion: 60 },
  21: { lamb: 240, onion: 40 },
  22: { chicken: 250, onion: 40 },
  23: { beef: 110, lamb: 90, onion: 30, sumac: 2 },
  24: { trout: 340, oil: 10 },
  25: { aubergine: 110, pepper: 100, tomato: 90 },
  26: { beef: 55, dough: 70, onion: 30 },
  27: { dough: 210 },
  29: { flour: 50, honey: 30, cream: 70, egg: 1000 },
  30: { apple: 120, flour: 60, cream: 40, egg: 1000 },
  33: { tea: 18, honey: 40 },
  34: { coffee: 18, milk: 180 },
  35: { coffee: 18 },
  36: { buckthorn: 60, honey: 25 },
  39: { wine: 150 },
  41: { chicken: 90, broth: 260, beef: 160, rice: 130, buckthorn: 60 },
};

/**
 * The loss comes from the goods table, not from the recipe: horse gets 1500 in whichever dish it
 * appears. Dough and broth are not in that table and get 0; the losses of their own ingredients
 * are applied when they are broken down.
 */
const linesOf = (amounts: Amounts): TillRecipeLine[] =>
  Object.entries(amounts).map(([key, net_milli]) => ({
    item_id: goodId(key),
    net_milli,
    loss_bp: goods.find(([other]) => other === key)?.[1][5] ?? 0,
  }));

/** The first venue's goods as they are at the start. The history sells by these, whatever is changed later. */
export function demoGoods() {
  // The amounts are for one run and the yield is what that run gives. Dough takes 3000 of egg for
  // 1500, so a dish with 160 of dough uses 320 of egg, about a third of one. Without a yield the
  // item would be treated as a plain ingredient and not broken down.
  const semi = (key: GoodKey, name: string, unit: Unit, yield_milli: number, amounts: Amounts): StoredItem => ({
    ...PLAIN_INGREDIENT,
    id: goodId(key),
    kind: "semi",
    name,
    unit,
    yield_milli,
    lines: linesOf(amounts),
  });
  // Plain ingredients come first, then the two semi-finished items, whose lines refer to the
  // former by id.
  const items: StoredItem[] = [
    ...goods.map(
      ([key, [name, unit, category]]): StoredItem => ({
        ...PLAIN_INGREDIENT,
        id: goodId(key),
        name,
        unit,
        category,
        stop_at_zero: key === "horse" || key === "trout",
      }),
    ),
    semi("dough", "Тесто пресное", "kg", 1500, { flour: 1000, egg: 3000, oil: 30 }),
    semi("broth", "Бульон", "l", 10_000, { beef: 1000, onion: 400, carrot: 300 }),
  ];
  // Sumac has supplier 0, so it gets neither a price nor a supplier, and dishes that use it are
  // reported as having an unpriced ingredient.
  const received = goods.filter(([, good]) => good[4] > 0);
  // The table is in tenge and prices are in tiyn: 4200 becomes 420,000.
  const prices: Prices = new Map(received.map(([key, good]) => [goodId(key), good[3] * 100]));
  return {
    items,
    prices,
    supplierOf: new Map(received.map(([key, good]) => [goodId(key), supplierId(good[4])])),
    recipes: new Map(
      Object.entries(RECIPES).map(([dish, amounts]) => [dishId(Number(dish)), { version: 1, lines: linesOf(amounts) }]),
    ),
  };
}
