/*
 * Serves the acts by which a test pushes a venue's outside POS into a chosen state. Each reads its
 * body before touching anything, so a malformed one changes nothing, then alters the `pos` and
 * `stored` that connectionOf gives for the venue.
 */
import { randomUUID } from "node:crypto";
import type { Act } from "../area";
import { venueOf } from "../bookings/stored";
import { nullable, oneOf, optional, record, text, whole } from "../read";
import { connectionOf, connectionView, MOST_TABLES } from "./connection";
import { tableKey } from "./outsidePos";

const readSync = record({
  place_id: text(),
  status: oneOf("disabled", "queued", "syncing", "waiting", "ready", "error"),
  last_error: optional(nullable(oneOf("credentials_unavailable", "sync_failed"))),
  excluded_count: optional(whole()),
});

export const posActs: Record<string, Act> = {
  "pos-sync": (world, body) => {
    const { place_id, excluded_count, ...held } = readSync(body);
    const { pos, stored } = connectionOf(world, place_id);
    // The whole of `held` is replaced, so a body without last_error drops the earlier one, while a
    // missing excluded_count keeps the stored number.
    stored.held = held;
    stored.excluded_count = excluded_count ?? stored.excluded_count;
    if (held.status === "ready") {
      // catchUpConnections passes over a ready POS, so the time of success is set here.
      pos.ready = true;
      stored.last_success_at = world.clock();
    }
    return connectionView(world, place_id);
  },

  "pos-changed": (world, body) => {
    const { place_id } = record({ place_id: text() })(body);
    const { pos, stored } = connectionOf(world, place_id);
    stored.last_version += 1;
    stored.names_revision += 1;
    pos.version = stored.last_version;
    return connectionView(world, place_id);
  },

  "pos-tables": (world, body) => {
    const { place_id, count } = record({ place_id: text(), count: whole(1, MOST_TABLES) })(body);
    const { pos } = connectionOf(world, place_id);
    const numbers = Array.from({ length: count }, (_, index) => index + 1);
    pos.tables = numbers.map((number) => ({ key: tableKey(pos.provider, number), label: `Зал ${number}` }));
    // Replaces all of the venue's tables; capacities cycle, with tables 1, 2 and 3 seating 4, 6
    // and 2.
    venueOf(world, place_id).tables = numbers.map((number) => ({
      id: randomUUID(),
      name: `Стол ${number}`,
      zone: "Основной зал",
      capacity: 2 + 2 * (number % 3),
      active: true,
      version: 1,
    }));
  },
};
