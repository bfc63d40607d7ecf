/*
 * Makes the starting state of the demo tills as a Map from place id to Till. Times are counted
 * back from `now`, so the devices, calls and deliveries look equally recent whenever the demo
 * starts. Small helpers fill in the usual fields, and each entry then overrides what differs. That
 * relies on the order of the spreads: untouchedTill() or the helper's result first, the special
 * values after it.
 */
import type { TillDevice, TillDeviceMode, TillSettings } from "../../../client/core/api/ownTill/till";
import { DAY, HOUR, MINUTE } from "../../almaty";
import { demoId, FIRST_PLACE, SECOND_PLACE, THIRD_PLACE } from "../../demoPlaces";
import { instant } from "../../instant";
import { type Till, untouchedTill } from "./tillOf";

const SETTINGS: TillSettings = {
  service_bp: 1000,
  day_cutoff: "06:00",
  tax_mode: "simplified",
  vat_bp: 1600,
  auto_send: true,
  fiscal_provider: "test",
  version: 1,
};

/**
 * The same number gives the same id, which is how the customer screen, device 4, points to the
 * till it belongs to, device 1.
 */
export const deviceId = (number: number) => demoId("de71ce00", number);
const tables = (...numbers: number[]) => numbers.map((number) => demoId("7ab10000", number));

/** The first venue's till is fully set up, the next two are small, the others have never opened its settings. */
export function demoTills(now: number): Map<string, Till> {
  const ago = (ms: number) => instant(now - ms);
  // `seen` is how long ago, in milliseconds, the device was last heard from: 14 * MINUTE gives a
  // time 14 minutes before `now`, and 0 gives `now` itself.
  const device = (number: number, name: string, mode: TillDeviceMode, seen: number): TillDevice => ({
    id: deviceId(number),
    name,
    mode,
    last_seen_at: ago(seen),
    revoked_at: null,
    display_for: null,
    kaspi_terminal: null,
  });
  // The one call below with status 403 asks for "menu", which isn't among that key's scopes.
  const call = (before: number, path: string, status = 200) => ({
    at: ago(before),
    method: "GET",
    path: `/api/v1/open/${path}`,
    status,
  });
  // Describes a delivery that went through at once, one second after it was made: with `before` at
  // 12 minutes, delivered_at is 11 minutes 59 seconds before `now`. The failed one below overrides
  // the status, attempts, response, error and delivery time.
  const delivered = (number: number, before: number) => ({
    id: demoId("de117e00", number),
    status: "delivered" as const,
    attempts: 1,
    response_status: 200,
    error: null,
    created_at: ago(before),
    delivered_at: ago(before - 1000),
    next_attempt_at: null,
  });

  // The terrace and main hall zones refer to tables by the ids that `tables` makes, so the numbers
  // there have to stay those of the venue's tables.
  const first: Till = {
    ...untouchedTill(),
    settings: { ...SETTINGS, fiscal_provider: "rekassa" },
    registers: {
      rekassa: {
        provider: "rekassa",
        connected: true,
        status: "ok",
        error: null,
        cash_register: { name: "Тамыз, основной зал", model: "Облачная касса" },
        checked_at: ago(6 * HOUR),
      },
    },
    devices: [
      { ...device(1, "Касса у бара", "hall", 0), kaspi_terminal: "192.168.1.40" },
      device(2, "Планшет на террасе", "hall", 14 * MINUTE),
      device(3, "Горячий цех", "kitchen", 0),
      { ...device(4, "Экран у кассы", "customer", 0), display_for: deviceId(1) },
      device(5, "Табло выдачи", "pickup", 3 * HOUR),
      device(6, "Киоск у входа", "kiosk", 2 * DAY),
      { ...device(7, "Старый планшет", "hall", 41 * DAY), revoked_at: ago(40 * DAY) },
    ],
    floor: {
      version: 1,
      zones: [
        { name: "Основной зал", tables: tables(1, 2, 3, 4) },
        { name: "Терраса", tables: tables(5, 6, 7) },
      ],
    },
    keys: [
      {
        id: demoId("a91ce700", 1),
        name: "Бухгалтерия",
        prefix: "tavo_7Kq2",
        scopes: ["sales", "stock"],
        created_at: ago(62 * DAY),
        revoked_at: null,
        last_used_at: ago(25 * MINUTE),
        calls: [call(25 * MINUTE, "sales"), call(26 * MINUTE, "stock"), call(DAY, "menu", 403), call(DAY, "sales")],
      },
    ],
    webhooks: [
      {
        id: demoId("e6b00c00", 1),
        url: "https://books.example.com/tavo",
        events: ["check.closed", "stock.low"],
        created_at: ago(30 * DAY),
        deliveries: [
          { ...delivered(1, 12 * MINUTE), event: "check.closed" },
          { ...delivered(2, 2 * HOUR), event: "stock.low", attempts: 2 },
          {
            ...delivered(3, 2 * DAY),
            event: "check.closed",
            status: "failed",
            attempts: 6,
            response_status: null,
            error: "timeout",
            delivered_at: null,
          },
        ],
      },
    ],
  };

  // Only these three places have an entry; a lookup for another gives undefined. Each spreads
  // SETTINGS into an object of its own, so a change to one till's settings doesn't reach the
  // others. Device numbers run on from 8, after the first place's seven, which keeps the ids
  // distinct across places.
  return new Map([
    [FIRST_PLACE, first],
    [
      SECOND_PLACE,
      { ...untouchedTill(), settings: { ...SETTINGS, service_bp: 0 }, devices: [device(8, "Касса", "hall", MINUTE)] },
    ],
    [
      THIRD_PLACE,
      {
        ...untouchedTill(),
        settings: { ...SETTINGS },
        devices: [device(9, "Зал 1", "hall", HOUR), device(10, "Кухня 1", "kitchen", HOUR)],
      },
    ],
  ]);
}
