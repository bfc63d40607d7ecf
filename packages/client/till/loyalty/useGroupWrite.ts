/*
 * Runs one write of the loyalty groups through `useFrozenSubmit`: the answer becomes the groups'
 * stored list, the members are read again and the form closes.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { TillLoyaltyGroups } from "../../core/api/ownTill/tillSalesRules";
import { putAnswer } from "../../core/write/putAnswer";
import { readAgain } from "../../core/write/useWrite";
import type { TillSetupContext } from "../kit/context";
import { useFrozenSubmit } from "../kit/kit";
import { keysOf } from "../kit/useTillRead";

/** Every write of a group answers the whole list, and may change what the members show. */
export function useGroupWrite<B>(
  ctx: TillSetupContext,
  call: (body: B) => Promise<TillLoyaltyGroups>,
  close: () => void,
) {
  const client = useQueryClient();
  const { loyaltyGroups, loyaltyMembers } = keysOf(ctx);
  const touches = [loyaltyGroups, loyaltyMembers];
  const write = useFrozenSubmit({
    call,
    touches,
    onSuccess: async (answer) => {
      // Awaited, so `close` comes after the new list is put; should it reject, neither of the next
      // two steps runs.
      await putAnswer(client, loyaltyGroups, answer);
      readAgain(client, [loyaltyMembers]);
      close();
    },
  });
  // `renew` rereads both lists without writing anything.
  return { write, renew: () => readAgain(client, touches) };
}
