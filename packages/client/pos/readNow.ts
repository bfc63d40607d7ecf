import type { QueryClient, QueryKey } from "@tanstack/react-query";

/** Ends when those of the reads that are on the screen have been read again. */
export const readNow = (client: QueryClient, keys: readonly QueryKey[]): Promise<unknown> =>
  Promise.all(keys.map((queryKey) => client.invalidateQueries({ queryKey })));
