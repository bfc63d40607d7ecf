import { notifyManager, type QueryClient } from "@tanstack/react-query";

const LONGEST_WAIT_MS = 3000;

/**
 * Calls `then` once the lists that a write has touched are up to date, at once if they are. A form that opened before
 * would show, and name in its save, what the write has just changed. Lists of hidden tabs are not being read.
 */
export function onceReread(client: QueryClient, then: () => void): void {
  const cache = client.getQueryCache();
  const renewing = () =>
    cache.findAll({ type: "active", fetchStatus: "fetching" }).some(({ state }) => state.isInvalidated);
  if (!renewing()) {
    then();
    return;
  }
  const end = () => {
    stop();
    clearTimeout(timer);
    then();
  };
  const stop = cache.subscribe(
    notifyManager.batchCalls(() => {
      if (!renewing()) end();
    }),
  );
  const timer = setTimeout(end, LONGEST_WAIT_MS);
}
