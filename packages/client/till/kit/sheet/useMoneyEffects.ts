import { useQueryClient } from "@tanstack/react-query";
import { readAgain } from "../../../core/write/useWrite";
import type { TillSetupContext } from "../context";
import { shownBy } from "../useTillRead";

/** After a write of wages, expenses or balances, whatever shows them is read again. */
export function useMoneyEffects(ctx: TillSetupContext) {
  const client = useQueryClient();
  const touches = shownBy(ctx, "money");
  return { touches, refresh: () => readAgain(client, touches) };
}
