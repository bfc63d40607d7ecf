/*
 * Describes a place's till for the console, as a short line for the list and as a full view that
 * contains the same line. Both are worked out on reading from the till's settings, devices,
 * shifts, orders, checks, stock and loyalty program. `lastDays` turns a number of days into the
 * date range that the history functions take, counted back from the till's own today.
 */
import type { ManageTillPlaceLine, ManageTillPlaceView } from "../../client/core/api/console";
import { addDays } from "../../client/core/time/almaty";
import { DAY } from "../almaty";
import { instant } from "../instant";
import { groupBy, sum } from "../sums";
import { checksOf, ordersOf, shiftsOf, tillToday } from "../till/history/historyOf";
import { loyaltyOf } from "../till/loyalty/loyaltyOf";
import { tillOf } from "../till/setup/tillOf";
import { stockOf, stockView } from "../till/stock/stockOf";
import type { Place, World } from "../world";
import { found } from "./inConsole";

const LATEST_DOCS = 5;

/**
 * Today is one of the days counted: with 30 June as today, a count of 30 starts on 1 June, and a
 * count of 1 starts and ends today.
 */
export function lastDays(world: World, placeId: string, count: number) {
  const to = tillToday(world, placeId);
  return { from: addDays(to, 1 - count), to };
}

export function tillPlaceLine(world: World, place: Place): ManageTillPlaceLine {
  const { settings, devices, table_codes } = tillOf(world, place.id);
  const paired = devices.filter(({ revoked_at }) => !revoked_at);
  // Pairs of a module's name and whether it is on. The answer keeps the names of those that are
  // on, in this order.
  const modules = [
    ["payments", settings?.fiscal_provider !== "none"],
    ["loyalty", loyaltyOf(world, place).program.active],
    ["stock", stockOf(world, place.id).items.length > 0],
    ["tables", table_codes.size > 0],
    ["kiosk", paired.some(({ mode }) => mode === "kiosk")],
  ] as const;
  // An open shift is sought over yesterday and today, so one day's range is not the limit for a
  // shift that runs past midnight.
  return {
    place_id: place.id,
    name: place.name,
    place_name: place.name,
    branch_title: place.branch_title ?? null,
    modules: modules.filter(([, on]) => on).map(([name]) => name),
    devices: paired.length,
    revoked_devices: devices.length - paired.length,
    shift_open: shiftsOf(world, place.id, lastDays(world, place.id, 2)).some(({ closed_at }) => closed_at === null),
  };
}

function devicesOf(world: World, placeId: string): ManageTillPlaceView["devices"] {
  // A place with no journal yet counts as having no pairings.
  const pairings = (world.tillBooks.journals.get(placeId) ?? []).filter(({ action }) => action === "device_paired");
  // The pairing time comes from the last journal entry with the device's name, so pairing again
  // under that name moves it. A device without an entry gets a moment 110 days before the books
  // began.
  return tillOf(world, placeId).devices.map(({ name, mode, last_seen_at = null, revoked_at }) => ({
    name,
    mode,
    paired_at: pairings.filter((entry) => entry.name === name).at(-1)?.at ?? instant(world.tillBooks.began - 110 * DAY),
    last_seen_at,
    revoked: Boolean(revoked_at),
  }));
}

function todayOf(world: World, placeId: string): ManageTillPlaceView["today"] {
  const today = lastDays(world, placeId, 1);
  const orders = ordersOf(world, placeId, today);
  // Payments are taken out of their checks first, so a check paid in two ways counts under both
  // kinds. One with 500 in cash and 300 by card, and another with 200 in cash, give 700 and 300.
  // Kinds with no payment today are left out.
  const payments = checksOf(world, placeId, today).flatMap((check) => check.payments);
  return {
    orders: orders.length,
    table_requests: orders.filter(({ source }) => source === "table").length,
    kiosk_requests: orders.filter(({ source }) => source === "kiosk").length,
    payments: [...groupBy(payments, ({ method }) => method.kind)].map(([kind, own]) => ({
      kind,
      amount_minor: sum(own, ({ amount_minor }) => amount_minor),
    })),
  };
}

function programOf(world: World, place: Place): ManageTillPlaceView["loyalty"] {
  const { program, members } = loyaltyOf(world, place);
  const { version, birthday_bonus, ...terms } = program;
  // Version 0 stands for no program here, and the view then shows null instead of empty terms.
  return version === 0 ? null : { ...terms, members: members.length, balance: sum(members, ({ balance }) => balance) };
}

export function tillPlaceView(world: World, place: Place): ManageTillPlaceView {
  // Gives 404 for a place whose till has no settings, the same places that the list leaves out.
  // The version is dropped from what is shown.
  const { version, ...settings } = found(tillOf(world, place.id).settings);
  // One range of 30 days serves both the open shift and the last closed one; `at(-1)` below relies
  // on the shifts coming oldest first.
  const shifts = shiftsOf(world, place.id, lastDays(world, place.id, 30)).map(({ number, opened_at, closed_at }) => ({
    number,
    opened_at: instant(opened_at),
    closed_at: closed_at === null ? null : instant(closed_at),
  }));
  // Stock documents are cut to the last five and then reversed: of eight, numbers 8 to 4 come out
  // in that order. The slice is a copy, so reversing leaves the stored list alone. In `brand_key`
  // a run of spaces becomes one hyphen, so "Tea  House" gives "tea-house".
  return {
    place: {
      ...tillPlaceLine(world, place),
      brand_key: (place.name_en ?? place.name).toLowerCase().replace(/\s+/g, "-"),
    },
    settings,
    devices: devicesOf(world, place.id),
    shift: shifts.find(({ closed_at }) => closed_at === null) ?? null,
    last_shift: shifts.filter(({ closed_at }) => closed_at !== null).at(-1) ?? null,
    today: todayOf(world, place.id),
    stock_low: stockView(world, place.id)
      .items.filter(({ low, active }) => low && active)
      .map(({ name, quantity_milli, min_milli, unit }) => ({ name, quantity_milli, min_milli: min_milli ?? 0, unit })),
    stock_docs: stockOf(world, place.id)
      .docs.slice(-LATEST_DOCS)
      .map(({ kind, number, doc_date, status }) => ({ kind, number, doc_date, status }))
      .reverse(),
    loyalty: programOf(world, place),
  };
}
