/*
 * Makes the catalogue that a place's till starts with, out of short tables. Small builders turn a
 * record's number into an id through `demoId`, so the tables can point at stations, groups and
 * dishes by number alone. `catalogueOf` keeps the result for each place and other code changes it
 * in place, so every call has to return lists of its own.
 */
import type { TillModifierGroup, TillStation } from "../../../client/core/api/ownTill/tillCatalogue";
import type { TillPaymentKind, TillPromotion } from "../../../client/core/api/ownTill/tillSalesRules";
import { demoId, FIRST_PLACE, SECOND_PLACE } from "../../demoPlaces";
import { dishId } from "../../venue/content/demoMenus";
import type { Catalogue, DishSetup } from "./catalogueOf";

/**
 * Stands in for a dish without an entry. Version 0 is what the first save has to expect, and that
 * save stores version 1. Spreads share its list of groups, so replace that list and never push to
 * it.
 */
export const NOT_SET_UP: DishSetup = {
  version: 0,
  station_id: null,
  course: null,
  cook_minutes: null,
  modifier_group_ids: [],
  own_price_minor: null,
  combo: null,
};

const head = (group: string, number: number) => ({ id: demoId(group, number), version: 1, active: true });
/**
 * The prefix has to equal the one in `station`, or the setups would point at no station; `groupId`
 * and `group` are tied in the same way.
 */
const stationId = (number: number) => demoId("57a71000", number);
const groupId = (number: number) => demoId("add00000", number);

const station = (number: number, name: string, kind: TillStation["kind"], printer: string | null): TillStation => ({
  ...head("57a71000", number),
  name,
  kind,
  printer,
});
/**
 * Fees are in basis points: 95 is 0.95 %. The second place numbers its records from 11, which
 * keeps the ids apart while positions still start at 0: 11 gives 0 and 12 gives 1.
 */
const method = (number: number, kind: TillPaymentKind, name: string, fee_bp: number) => ({
  ...head("9a700000", number),
  kind,
  name,
  fee_bp,
  position: (number - 1) % 10,
  network_id: null,
});
const discount = (number: number, name: string, percent_bp: number) => ({
  ...head("d15c0000", number),
  name,
  percent_bp,
  position: (number - 1) % 10,
  network_id: null,
});

function group(
  number: number,
  name: string,
  min_select: number,
  max_select: number,
  options: Record<string, number>,
): TillModifierGroup {
  // Option ids are built from the group's number: the second option of group 2 is 201. Prices are
  // written in tenge and stored in tiyn, so 900 becomes 90,000.
  const priced = Object.entries(options).map(([name, tenge], index) => ({
    id: demoId("add10000", number * 100 + index),
    name,
    price_minor: tenge * 100,
  }));
  return { ...head("add00000", number), name, min_select, max_select, options: priced };
}

/**
 * The given fields come last, so they can override any default, even `active` from `head`.
 */
const promotion = (number: number, name: string, fields: Partial<TillPromotion>): TillPromotion => ({
  ...head("9d0e0000", number),
  name,
  kind: "percent",
  value: 1000,
  nth: null,
  dishes: [],
  sections: [],
  days: [],
  opens: null,
  closes: null,
  starts_on: null,
  ends_on: null,
  min_check_minor: null,
  show_guests: true,
  network_id: null,
  ...fields,
});

/**
 * One row sets up several dishes alike; a row without groups gives them an empty list.
 */
type SetupRow = [
  dishes: number[],
  station: number,
  course: DishSetup["course"],
  minutes: number | null,
  groups?: number[],
];
// biome-ignore format: a row to a line
const FIRST_SETUP: SetupRow[] = [
  [[2, 7, 10, 11, 12, 13], 2, 1, 10],
  [[14, 15, 16, 17], 1, 2, 12],
  [[1, 20], 1, 3, 25],
  [[3, 4, 6, 19], 1, 3, 18],
  [[5, 18], 1, 3, 20, [1]],
  [[21, 22, 23], 3, 3, 20, [1, 2]],
  [[24, 25], 3, 3, 25],
  [[8, 26, 27], 1, 1, 8],
  [[29, 30, 31, 32], 2, 4, 5],
  [[9, 33, 35, 36, 37, 39, 40], 4, null, null],
  [[34], 4, null, 5, [3]],
];
/**
 * Station 11 is the second place's own, as stations belong to one place's catalogue.
 */
const SECOND_SETUP: SetupRow[] = [[[4, 5, 6, 8, 14, 15, 18, 26, 27, 29, 34, 35, 36], 11, null, 12]];

function setUp(rows: SetupRow[]): Map<string, DishSetup> {
  return new Map(
    rows.flatMap(([dishes, station, course, cook_minutes, groups = []]) => {
      // The row `[[5, 18], 1, 3, 20, [1]]` gives dishes 5 and 18 station 1, course 3, 20 minutes
      // and group 1. A dish named in two rows would keep the later one.
      const setup = { station_id: stationId(station), course, cook_minutes, modifier_group_ids: groups.map(groupId) };
      return dishes.map((dish) => [dishId(dish), { ...NOT_SET_UP, version: 1, ...setup }] as const);
    }),
  );
}

/**
 * Each argument is one slot of the combo and lists the dishes that can fill it. The combo itself
 * has no station, course or time.
 */
const combo = (...slots: number[][]): DishSetup => ({
  ...NOT_SET_UP,
  version: 1,
  combo: slots.map((dishes) => ({ item_ids: dishes.map(dishId) })),
});

/** The second venue lacks some of the first one's records, so that a copy adds something. */
export function demoCatalogue(placeId: string): Catalogue {
  // Made anew in each call, so that places without demo data don't share their lists.
  const empty = { stations: [], groups: [], dishes: new Map(), methods: [], discounts: [], promotions: [] };
  if (placeId === SECOND_PLACE) {
    return {
      ...empty,
      stations: [station(11, "Горячий цех", "kitchen", null)],
      dishes: setUp(SECOND_SETUP),
      methods: [method(11, "cash", "Наличные", 0), method(12, "kaspi_pos", "Kaspi QR", 95)],
      discounts: [discount(11, "Сотрудникам", 2000)],
    };
  }
  if (placeId !== FIRST_PLACE) return empty;
  return {
    stations: [
      station(1, "Горячий цех", "kitchen", "192.168.1.21:9100"),
      station(2, "Холодный цех", "kitchen", "192.168.1.22:9100"),
      station(3, "Мангал", "kitchen", null),
      station(4, "Бар", "bar", "192.168.1.24:9100"),
    ],
    groups: [
      group(1, "Соус", 0, 2, { Сметана: 300, Аджика: 300, Лазджан: 350 }),
      group(2, "Гарнир", 1, 1, { "Маринованный лук": 0, "Картофель фри": 900, Рис: 700 }),
      group(3, "Молоко", 0, 1, { Овсяное: 400, Безлактозное: 300 }),
    ],
    dishes: setUp(FIRST_SETUP)
      .set(dishId(41), combo([15, 16], [4, 6, 5], [36, 37]))
      .set(dishId(42), combo([43], [10, 11])),
    methods: [
      method(1, "cash", "Наличные", 0),
      method(2, "kaspi_pos", "Kaspi QR", 95),
      method(3, "bank_card", "Карта", 180),
      method(4, "custom", "Агрегаторы", 2200),
    ],
    discounts: [
      discount(1, "Постоянный гость", 1000),
      discount(2, "День рождения", 1500),
      discount(3, "Сотрудникам", 2000),
      discount(4, "Извинение от кухни", 5000),
    ],
    promotions: [
      promotion(1, "Тихие часы", { value: 1500, days: [0, 1, 2, 3], opens: "15:00", closes: "17:00" }),
      promotion(2, "Третья самса в подарок", {
        kind: "nth",
        value: 10_000,
        nth: 3,
        dishes: [dishId(26)],
        active: false,
      }),
    ],
  };
}
