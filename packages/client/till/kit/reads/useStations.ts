import { useQueryClient } from "@tanstack/react-query";
import type { TillStation } from "../../../core/api/ownTill/tillCatalogue";
import { getTillStations } from "../client";
import type { TillSetupContext } from "../context";
import { withRecord } from "../tillLists";
import { changeCached, keysOf, useTillRead } from "../useTillRead";

const readStations = async (placeId: string, token: string, signal: AbortSignal) =>
  (await getTillStations(placeId, token, signal)).stations ?? [];

export const useStations = (ctx: TillSetupContext) => useTillRead(ctx, keysOf(ctx).stations, readStations);

/** Puts saved stations into the cached list. */
export function useStationMerge(ctx: TillSetupContext) {
  const client = useQueryClient();
  return (saved: TillStation[]) =>
    changeCached<TillStation[]>(client, keysOf(ctx).stations, (cached) =>
      saved.reduce<TillStation[]>(withRecord, cached),
    );
}
