import { type QueryKey, useQueryClient } from "@tanstack/react-query";

/**
 * For a change that may have been made although its form tells of a failure. Reading at once would most likely fail
 * too, and take the form away: `readDoubted` is for when the form is left. Else the page reads when it is opened next.
 */
export function useDoubt(queryKey: QueryKey) {
  const client = useQueryClient();
  return {
    doubt: () => client.invalidateQueries({ queryKey, refetchType: "none" }),
    readDoubted: () => client.refetchQueries({ queryKey, predicate: ({ state }) => state.isInvalidated }),
  };
}
