import type { TillSetupContext } from "../../core/context";
import { keysOf } from "../../core/useTillRead";
import { useWeekEffects } from "../sheet/useWeekEffects";

/** The timesheet shows the planned hours. */
export const usePlanEffects = (ctx: TillSetupContext) => useWeekEffects(keysOf(ctx).schedule, keysOf(ctx).work);
