/*
 * Lists the tables of the outside POS and turns one of them into a table of the venue. The list
 * joins the provider's own tables with those that only the connection names, and importTable picks
 * its row from that same list, so a key outside it can't be imported. The POS and the venue are
 * changed only after the checks have passed.
 */
import type { PosTableImport, PosTableReferences } from "../../client/core/api/posSetup";
import { changedMeanwhile, venueOf } from "../bookings/stored";
import { tableFields } from "../bookings/tables";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { oneOf, record, text, whole } from "../read";
import { createOnce } from "../repeats";
import type { World } from "../world";
import { connectionOf, MOST_TABLES } from "./connection";
import { ownTables } from "./outsidePos";

export const readTableImport = record({
  id: text(36, 36),
  ...tableFields,
  expected_pos_version: whole(),
  pos_provider: oneOf("iiko", "rkeeper"),
  pos_key: text(100, 1),
});

/** Whatever the connection names is known to the POS too, if only by its key. */
export function tableReferences(world: World, placeId: string): PosTableReferences {
  const { provider, version, tables } = connectionOf(world, placeId).pos;
  const own = ownTables(provider);
  const unnamed = tables
    .filter(({ key }) => !own.some((table) => table.key === key))
    .map(({ key }) => ({ key, name: "", zone: "", capacity: null }));
  return {
    provider,
    connection_version: version,
    fetched_at: instant(world.clock()),
    excluded_count: 1,
    tables: [...own, ...unnamed].map((row) => ({ ...row, configured: tables.some(({ key }) => key === row.key) })),
  };
}

export function importTable(world: World, placeId: string, body: PosTableImport) {
  // The venue is part of the compared content, so the same id sent for another venue is a
  // conflict.
  createOnce(world, body.id, { ...body, place_id: placeId }, () => {
    const { expected_pos_version, ...table } = body;
    const { pos, tables } = venueOf(world, placeId);
    // Without a POS the version is undefined and never equals the expected number, so `pos` is set
    // from here on.
    if (pos?.version !== expected_pos_version || pos.provider !== table.pos_provider) {
      throw changedMeanwhile("The outside POS has changed.");
    }
    const row = tableReferences(world, placeId).tables.find(({ key }) => key === table.pos_key);
    // The limit counts the connection's tables, so a row that is already configured passes even
    // when the connection is full.
    if (!row || (!row.configured && pos.tables.length >= MOST_TABLES)) {
      throw new Refusal(422, "VALIDATION_ERROR", "This table can't be added to the connection.");
    }
    if (tables.some(({ pos_key }) => pos_key === row.key)) throw changedMeanwhile("This POS table has its table.");
    if (!row.configured) pos.tables.push({ key: row.key, label: null });
    tables.push({ ...table, version: 1 });
  });
}
