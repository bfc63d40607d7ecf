import { focusManager, useQueryClient } from "@tanstack/react-query";
import { useEffect } from "react";
import { isRefusal } from "../../core/write/outcome";

/**
 * Whoever comes back to the cabinet finds its stale reads read again: hours-old figures would pass for today's. Not
 * what somebody chooses from or edits, nor what keeps a session open.
 */
export function useFreshReturn(): void {
  const client = useQueryClient();
  useEffect(
    () =>
      focusManager.subscribe((back) => {
        if (!back) return;
        client.refetchQueries(
          {
            type: "active",
            stale: true,
            predicate: ({ meta, state }) => !meta?.onlyWhenAsked && !isRefusal(state.error),
          },
          { cancelRefetch: false },
        );
      }),
    [client],
  );
}
