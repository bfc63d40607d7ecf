/*
 * Reads and changes a venue's table directory through `accountRequest`, and gives the cache key
 * under which the directory is kept. A read is completed to a full shape before anyone sees it,
 * while the two writes pass their answer on untyped.
 */
import type { Sparse } from "../../core/api/common";
import type { NewRestaurantTable, RestaurantTable, RestaurantTableChange } from "../../core/api/tables";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import { venueKey } from "../../core/cache/venueKey";

type Token = string | null;

export type RestaurantTables = { tables: RestaurantTable[] };

/** Bookings, the table catalogue, the occupancy marks and the till floor all read one directory. */
export const restaurantTablesKey = (managerId: string, placeId: string) => venueKey(managerId, "tables", placeId);

const tablesPath = (placeId: string) => `${placePath(placeId)}/tables`;

/**
 * An answer without `tables` becomes an empty list, which `tablePick` takes as a venue that has no
 * directory and lets a booking be confirmed without a table.
 */
const completeTables = ({ tables }: Sparse<RestaurantTables>): RestaurantTables => ({ tables: tables ?? [] });

export const getRestaurantTables = (placeId: string, token: Token, signal?: AbortSignal): Promise<RestaurantTables> =>
  accountRequest<Sparse<RestaurantTables>>(token, tablesPath(placeId), { signal }).then(completeTables);

export const createRestaurantTable = (placeId: string, token: Token, table: NewRestaurantTable): Promise<unknown> =>
  accountRequest(token, tablesPath(placeId), { method: "POST", body: table });

/**
 * The table's id is encoded so that a slash or question mark in it stays within its one path
 * segment.
 */
export const updateRestaurantTable = (
  placeId: string,
  token: Token,
  tableId: string,
  change: RestaurantTableChange,
): Promise<unknown> =>
  accountRequest(token, `${tablesPath(placeId)}/${encodeURIComponent(tableId)}`, {
    method: "PUT",
    body: change,
  });
