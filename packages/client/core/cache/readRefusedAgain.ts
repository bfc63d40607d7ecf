import type { QueryClient } from "@tanstack/react-query";
import { statusOf } from "../http/failure";

/** For a session that is there again: what was refused without it. */
export function readRefusedAgain(client: QueryClient): void {
  client.invalidateQueries({ predicate: ({ state }) => statusOf(state.error) === 401 }, { cancelRefetch: false });
}
