/*
 * Reads, adds and changes a venue's tables. Both writes are handed as callbacks to the helpers for
 * repeated and versioned calls, with the checks against the outside POS made inside the callback.
 * A table starts at version 1 and each change raises it by one.
 */
import type { NewRestaurantTable, RestaurantTableChange } from "../../client/core/api/tables";
import { flag, oneOf, optional, record, text, whole } from "../read";
import { found } from "../refusals";
import { changeVersion, createOnce } from "../repeats";
import type { World } from "../world";
import { changedMeanwhile, venueOf } from "./stored";

export const tableFields = { name: text(40, 1), zone: text(40), capacity: whole(1, 50), active: flag };
export const readNewTable = record({
  ...tableFields,
  id: text(36, 36),
  expected_pos_version: optional(whole()),
  pos_provider: optional(oneOf("iiko", "rkeeper")),
  pos_key: optional(text(100, 1)),
});
export const readTableChange = record({ ...tableFields, expected_version: whole() });

export function addTable(world: World, placeId: string, body: NewRestaurantTable) {
  const { tables, pos } = venueOf(world, placeId);
  createOnce(world, body.id, { ...body, place_id: placeId }, () => {
    // The expected POS version serves only the check below and is not stored with the table.
    const { expected_pos_version, ...table } = body;
    if (table.pos_key !== undefined) {
      // A key counts only under the provider the venue is connected to. With no POS at all this is
      // never true, so a table with a POS key is refused.
      const known = pos?.provider === table.pos_provider && pos?.tables.some(({ key }) => key === table.pos_key);
      // A caller that sends no expected version skips this comparison, but the key must still
      // exist.
      const outdated = expected_pos_version !== undefined && expected_pos_version !== pos?.version;
      if (!known || outdated) throw changedMeanwhile("The outside POS has changed.");
      // One POS table may belong to one table of the venue at most.
      if (tables.some(({ pos_key }) => pos_key === table.pos_key))
        throw changedMeanwhile("This POS table has its table.");
    }
    tables.push({ ...table, version: 1 });
  });
}

export function changeTable(world: World, placeId: string, tableId: string, body: RestaurantTableChange) {
  const table = found(venueOf(world, placeId).tables, tableId, "table");
  const { expected_version: expected, ...changed } = body;
  changeVersion(world, `table ${tableId}`, { stored: table.version, expected }, body, () => {
    Object.assign(table, changed, { version: table.version + 1 });
  });
}
