import type { TillSetupContext } from "../kit/context";
import { useWeekEffects } from "../kit/sheet/useWeekEffects";
import { keysOf } from "../kit/useTillRead";

/** The timesheet shows the planned hours. */
export const usePlanEffects = (ctx: TillSetupContext) => useWeekEffects(keysOf(ctx).schedule, keysOf(ctx).work);
