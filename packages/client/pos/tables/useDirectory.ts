/*
 * Reads the tables of a place into the shared cache and hands out the bare list.
 */
import { useQuery } from "@tanstack/react-query";
import { getRestaurantTables, restaurantTablesKey } from "../../bookings/tables/tablesClient";
import type { Scope } from "../scope";

export function useDirectory({ placeId, managerId, token }: Scope) {
  return useQuery({
    queryKey: restaurantTablesKey(managerId, placeId),
    queryFn: ({ signal }) => getRestaurantTables(placeId, token, signal),
    // Shapes only what the hook returns; the cache keeps the whole answer, and `useCatalogue`
    // reads `tables` from it there.
    select: (answer) => answer.tables,
    retry: false,
  });
}
