/*
 * Reads the till's stations and caches them as a plain list.
 */
import { getTillStations } from "../client";
import type { TillSetupContext } from "../context";
import { keysOf, tillQuery, useTillQuery } from "../useTillRead";

export const stationsQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).stations, async (placeId, token, signal) => {
    // Unwraps the answer; a left-out list becomes an empty one.
    const { stations } = await getTillStations(placeId, token, signal);
    return stations ?? [];
  });

export const useStations = (ctx: TillSetupContext) => useTillQuery(stationsQuery(ctx));
