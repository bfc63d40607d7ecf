import { getTillStaff } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { keysOf, tillQuery } from "../kit/useTillRead";

export const staffQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).staff, async (placeId, token, signal) => {
    const { staff, own_pin } = await getTillStaff(placeId, token, signal);
    return { staff: staff ?? [], ownPin: own_pin === true };
  });
