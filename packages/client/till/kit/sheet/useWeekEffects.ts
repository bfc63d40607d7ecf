import { useQueryClient } from "@tanstack/react-query";
import type { Day } from "../../../core/api/common";
import { putAnswer } from "../../../core/write/putAnswer";
import { readAgain } from "../../../core/write/useWrite";
import { useRenewal } from "./useRenewal";

/** A write answers with its whole week, which is kept below `key`. `follower` is the tab that counts from it. */
export function useWeekEffects(key: string[], follower: string[]) {
  const client = useQueryClient();
  const following = useRenewal([follower]);
  return {
    touches: [key, follower],
    onSuccess: async (week: { first_day: Day }) => {
      await putAnswer(client, [...key, week.first_day], week);
      following.refresh();
    },
    refresh: () => readAgain(client, [key]),
  };
}
