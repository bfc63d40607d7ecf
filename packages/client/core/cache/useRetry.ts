import { useQueryClient } from "@tanstack/react-query";
import { isRefusal } from "../write/outcome";

/** A page's "Retry". The failed reads that the page does without have no button of their own, so they go with it. */
export function useRetry(readAgain: () => unknown): () => void {
  const client = useQueryClient();
  return () => {
    readAgain();
    client.refetchQueries(
      { type: "active", predicate: ({ state }) => state.status === "error" && !isRefusal(state.error) },
      { cancelRefetch: false },
    );
  };
}
