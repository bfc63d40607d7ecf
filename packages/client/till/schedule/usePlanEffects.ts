/*
 * Binds the shared week effects to the key under which the schedule is read.
 */
import type { TillSetupContext } from "../kit/context";
import { useWeekEffects } from "../kit/sheet/useWeekEffects";
import { keysOf } from "../kit/useTillRead";

export const usePlanEffects = (ctx: TillSetupContext) => useWeekEffects(ctx, keysOf(ctx).schedule);
