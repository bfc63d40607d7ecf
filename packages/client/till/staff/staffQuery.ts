/*
 * Builds the query for a venue's staff list, with the rows sorted by name for the locale before
 * they are returned.
 */
import { getTillStaff } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { keysOf, tillQuery } from "../kit/useTillRead";
import { byName } from "./staffRules";

export const staffQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).staff, async (placeId, token, signal) => {
    const { staff, own_pin } = await getTillStaff(placeId, token, signal);
    // A missing list becomes an empty one, and anything but a literal `true` counts as no own
    // PINs.
    return { staff: byName(staff ?? [], ctx.locale), ownPin: own_pin === true };
  });
