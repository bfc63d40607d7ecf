import type { TillSetupContext } from "../context";
import { useTillRead } from "../useTillRead";
import type { Days } from "./days";
import type { DaysRead } from "./readsDays";

/** Every period has its own answer below `key`. Without a period nothing is read. */
export function useDaysRead<A>(ctx: TillSetupContext, key: string[], read: DaysRead<A>, days: Days | null) {
  const { first = "", last = "" } = days ?? {};
  return useTillRead(
    ctx,
    [...key, first, last],
    (placeId, token, signal) => read(placeId, token, first, last, signal),
    {
      enabled: days !== null,
    },
  );
}
