import { focusManager, useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { isRefusal } from "../../core/write/outcome";

/**
 * Whoever comes back to the cabinet finds its stale reads read again: hours-old figures would pass for today's. Only
 * a picker stays as it is, since a new read takes the choice away.
 */
export function useFreshReturn(): void {
  const client = useQueryClient();
  useEffect(
    () =>
      focusManager.subscribe((back) => {
        if (!back) return;
        client.refetchQueries(
          { type: "active", stale: true, predicate: ({ meta, state }) => !meta?.picker && !isRefusal(state.error) },
          { cancelRefetch: false },
        );
      }),
    [client],
  );
}
