import type { QueryClient, QueryKey } from "@tanstack/react-query";

/** Puts the answer of a write into the cache. A read that began before it would bring back the older state. */
export async function putAnswer<T>(client: QueryClient, key: QueryKey, answer: T): Promise<void> {
  await client.cancelQueries({ queryKey: key, exact: true });
  client.setQueryData(key, answer);
}
