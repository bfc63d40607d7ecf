/*
 * Puts together the starting state of a demo venue from constants, with the place id alone
 * deciding how much of it there is. The venue's own tables and those of its POS are joined by
 * posKey: both sides build the key from the same number, so neither list can be renumbered alone.
 */
import type { RestaurantTable } from "../../client/core/api/tables";
import { demoId, EIGHTH_PLACE, FIRST_PLACE } from "../demoPlaces";
import type { BookingPos, BookingVenue, OpeningHours } from "./record";

/**
 * posTable is the place of a label in POS_TABLES, counted from 1; null means that the table is not
 * linked to the POS.
 */
type TableRow = [name: string, zone: string, capacity: number, posTable: number | null];
const TABLES: TableRow[] = [
  ["Стол 1", "Основной зал", 2, 1],
  ["Стол 2", "Основной зал", 2, 2],
  ["Стол 3", "Основной зал", 4, 3],
  ["Стол 4", "Основной зал", 4, 4],
  ["Стол 5", "Терраса", 6, 5],
  ["Стол 6", "Терраса", 6, null],
  ["Стол 7", "Терраса", 2, null],
  ["Большой кабинет", "Второй этаж", 14, null],
  ["Стол у фонтана", "Летний двор", 4, null],
];
/**
 * Must equal the zone text in TABLES exactly, since tables of this zone come out inactive.
 */
const CLOSED_IN_WINTER = "Летний двор";
/**
 * The order matters, as the place in the list makes the key: a label put in at the front would
 * shift every link. The sixth table has no label and no row in TABLES points to it.
 */
const POS_TABLES = ["Зал 1", "Зал 2", "Зал 3", "Зал 4", "Терраса · у перил", null];

export const posKey = (number: number) => demoId("900d0000", number);

/** The first venue has tables, hours and an outside POS, the eighth only such a POS, the others nothing yet. */
export function demoVenue(placeId: string): BookingVenue {
  const equipped = placeId === FIRST_PLACE;
  return {
    tables: equipped ? TABLES.map(restaurantTable) : [],
    calendar: [],
    hours: equipped ? openingHours() : null,
    pos: equipped ? outsidePos() : placeId === EIGHTH_PLACE ? grillBarPos() : null,
    guest_data_terms: equipped,
  };
}

function restaurantTable([name, zone, capacity, posTable]: TableRow, index: number): RestaurantTable {
  return {
    id: demoId("7ab10000", index + 1),
    name,
    capacity,
    version: 1,
    zone,
    active: zone !== CLOSED_IN_WINTER,
    pos_provider: posTable === null ? null : "iiko",
    pos_key: posTable === null ? null : posKey(posTable),
  };
}

/**
 * One closing time per day of the week. Each is earlier on the clock than the start at 10:00, so
 * the period runs past midnight.
 */
function openingHours(): OpeningHours {
  const until = ["02:00", "02:00", "02:00", "02:00", "03:00", "03:00", "02:00"];
  return { version: 1, week: until.map((end) => ({ periods: [{ start: "10:00", end }] })), exceptions: [] };
}

function outsidePos(): BookingPos {
  return {
    provider: "iiko",
    version: 1,
    ready: true,
    tables: POS_TABLES.map((label, index) => ({ key: posKey(index + 1), label })),
    order_defaults: { order_type: { key: demoId("07de0000", 1), name: "Предзаказ" }, category: null },
    order_settings_revision: 1,
  };
}

/**
 * The keys are digits in a string, "1" to "4", because dispatchOptions turns the keys of a
 * provider other than iiko into numbers.
 */
function grillBarPos(): BookingPos {
  return {
    provider: "rkeeper",
    version: 1,
    ready: true,
    tables: ["У стойки", "У гриля", null, null].map((label, index) => ({ key: String(index + 1), label })),
    order_defaults: {},
    order_settings_revision: 0,
  };
}
