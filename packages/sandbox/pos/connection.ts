/*
 * Reads, stores and shows a venue's connection to an outside POS. The state lies in two places
 * that saveConnection writes together: `pos` on the venue, with the provider, version and tables,
 * and a record in `world.pos.connections`, with the sync state and the revision of the table
 * names. The reading functions go through connectionOf, which lets the sync catch up with the
 * clock first, so a state moves on when somebody looks at it.
 */
import type { PosConnection, PosProvider, PosTableLabels } from "../../client/core/api/pos";
import type { PosMenuPreviewResult } from "../../client/core/api/posSetup";
import { venueOf } from "../bookings/stored";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { flag, listOf, oneOf, optional, record, text, whole } from "../read";
import { changeVersion } from "../repeats";
import type { World } from "../world";
import { SUPPORTED_VARIANTS, UNSUPPORTED } from "./outsidePos";
import { catchUpConnections, syncStatus } from "./sync";

export const MOST_TABLES = 200;
const MOST_LISTED = 200;

const uuid = text(36, 36);
const secret = text(2048, 1);
const readCommon = record({
  currency: oneOf("KZT"),
  timezone: text(100, 1),
  enabled: flag,
  provider: oneOf("iiko", "rkeeper"),
});
const readIiko = record({
  app_id: uuid,
  organization_id: uuid,
  terminal_group_id: uuid,
  table_ids: listOf(uuid, MOST_TABLES),
  credentials: record({ client_secret: secret, api_key: secret }),
});
const readRkeeper = record({
  object_id: whole(1),
  table_codes: listOf(whole(1), MOST_TABLES),
  credentials: record({ token: secret }),
});

type NewConnection = { provider: PosProvider; enabled: boolean; keys: string[] };

/**
 * The common fields are read first because the provider among them decides which reader checks the
 * rest. Credentials must be present but are not returned, so saveConnection never gets them. The
 * number codes of rkeeper become text, 7 to "7", so that keys of both providers compare alike.
 */
export function readConnection(body: unknown): NewConnection {
  const { provider, enabled } = readCommon(body);
  const keys = provider === "iiko" ? readIiko(body).table_ids : readRkeeper(body).table_codes.map(String);
  return { provider, enabled, keys };
}

/**
 * Both halves must exist, otherwise the call ends in a 404. Callers such as saveTableNames change
 * the returned objects in place.
 */
export function connectionOf(world: World, placeId: string) {
  catchUpConnections(world);
  const { pos } = venueOf(world, placeId);
  const stored = world.pos.connections.get(placeId);
  if (!pos || !stored) throw new Refusal(404, "NOT_FOUND", "No outside POS is connected.");
  return { pos, stored };
}

export function connectionView(world: World, placeId: string): PosConnection {
  const unconnected = { place_id: placeId, configured: false, worker_enabled: true };
  // Asked before connectionOf, which would throw: here a venue without a POS is a normal answer
  // with `configured` false.
  if (!venueOf(world, placeId).pos) return unconnected;
  const { pos, stored } = connectionOf(world, placeId);
  return {
    ...unconnected,
    configured: true,
    enabled: stored.enabled,
    provider: pos.provider,
    version: pos.version,
    status: syncStatus(stored, world.clock()),
    last_error: stored.held?.last_error ?? null,
    last_success_at: stored.last_success_at === null ? null : instant(stored.last_success_at),
    excluded_count: stored.excluded_count,
  };
}

/**
 * Replaces the connection as a whole, so it starts not ready and without a successful sync. With
 * the same provider, tables that are still listed keep their names and the order defaults stay;
 * with another one both are dropped, since the old keys belong to the old provider.
 */
export function saveConnection(world: World, placeId: string, { provider, enabled, keys }: NewConnection) {
  const venue = venueOf(world, placeId);
  const before = world.pos.connections.get(placeId);
  const kept = venue.pos?.provider === provider ? venue.pos : null;
  // Counts on from the stored record even when the provider changes: 1 becomes 2, and a first
  // connection gets 1. saveOrderSettings refuses a page that still holds the older number.
  const version = (before?.last_version ?? 0) + 1;
  // The Set drops repeated keys, so "1", "1", "2" make two tables.
  venue.pos = {
    provider,
    version,
    ready: false,
    tables: [...new Set(keys)].map((key) => kept?.tables.find((table) => table.key === key) ?? { key, label: null }),
    order_defaults: kept?.order_defaults ?? {},
    order_settings_revision: kept?.order_settings_revision ?? 0,
  };
  // The revision of the names goes up as well, so a names form opened before this save carries an
  // older revision than the stored one.
  world.pos.connections.set(placeId, {
    last_version: version,
    enabled,
    saved_at: world.clock(),
    last_success_at: null,
    excluded_count: 0,
    held: null,
    names_revision: (before?.names_revision ?? 0) + 1,
  });
}

export function tableNames(world: World, placeId: string): PosTableLabels {
  const { pos, stored } = connectionOf(world, placeId);
  return { provider: pos.provider, revision: stored.names_revision, tables: pos.tables };
}

export function saveTableNames(world: World, placeId: string, body: unknown) {
  const { pos, stored } = connectionOf(world, placeId);
  // The reader is built from the connection's own tables: each key may have a name of 1 to 80
  // characters or be left out.
  const names = record(Object.fromEntries(pos.tables.map(({ key }) => [key, optional(text(80, 1))])));
  const { expected_revision: expected, labels } = record({ expected_revision: whole(), labels: names })(body);
  changeVersion(world, `POS table names ${placeId}`, { stored: stored.names_revision, expected }, labels, () => {
    // Rewrites each table, so a key left out of `labels` loses its name and does not keep the old
    // one.
    pos.tables = pos.tables.map(({ key }) => ({ key, label: labels[key] ?? null }));
    stored.names_revision += 1;
  });
}

export function menuPreview(world: World, placeId: string): PosMenuPreviewResult {
  const { pos, stored } = connectionOf(world, placeId);
  if (stored.held?.status === "error") throw new Refusal(503, "DEPENDENCY_UNAVAILABLE", "The POS does not answer.");
  // A held state brings its own count; without one the count is the length of the sample list, 4.
  const count = stored.held ? stored.excluded_count : UNSUPPORTED.length;
  // Four samples repeated 50 times make 200 entries, enough for the longest list shown. A count of
  // 6 lists the four and then the first two again; a count of 250 lists 200 and sets `truncated`.
  const items = Array.from({ length: Math.ceil(MOST_LISTED / UNSUPPORTED.length) }, () => UNSUPPORTED).flat();
  return {
    connection_version: pos.version,
    place_id: placeId,
    fetched_at: instant(world.clock()),
    supported_variants: SUPPORTED_VARIANTS,
    excluded_count: count,
    truncated: count > MOST_LISTED,
    excluded: items.slice(0, Math.min(count, MOST_LISTED)),
  };
}
