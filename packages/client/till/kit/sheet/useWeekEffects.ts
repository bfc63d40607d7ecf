import { useQueryClient } from "@tanstack/react-query";
import type { Day } from "../../../core/api/common";
import { sameJson } from "../../../core/sameJson";
import { putAnswer } from "../../../core/write/putAnswer";
import { readAgain } from "../../../core/write/useWrite";
import type { TillSetupContext } from "../context";
import { shownBy } from "../useTillRead";

/** A write of planned or worked hours answers with its whole week, which is kept below `key`. */
export function useWeekEffects(ctx: TillSetupContext, key: string[]) {
  const client = useQueryClient();
  const touches = shownBy(ctx, "work");
  return {
    touches,
    onSuccess: async (week: { first_day: Day }) => {
      await putAnswer(client, [...key, week.first_day], week);
      readAgain(
        client,
        touches.filter((each) => !sameJson(each, key)),
      );
    },
    refresh: () => readAgain(client, [key]),
  };
}
