/*
 * Offers to fill an empty list of stations with one station for each of `STATION_KINDS`. A press
 * builds the records and sends them through `inTurn`, one request per station; the result is
 * merged into the cached list, and an error reads the list again.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { TillStation } from "../../../core/api/ownTill/tillCatalogue";
import { createRequestId } from "../../../core/http/requestIdentity";
import { createTillStation } from "../../core/client";
import type { TabProps } from "../../core/context";
import { Note, SubmitRow, useFrozenSubmit } from "../../core/kit";
import { keysOf } from "../../core/useTillRead";
import { inTurn } from "../inTurn";
import { STATION_KINDS } from "./stationDraft";
import { useStationMerge } from "./useStations";

/**
 * The version is left out, as the records built here have none yet.
 */
type NewStation = Omit<TillStation, "version">;

/** Stands in place of an empty list: one press makes a kitchen and a bar. */
export function DefaultStations({ ctx, busy }: TabProps & { busy: boolean }) {
  const { c } = ctx;
  const client = useQueryClient();
  const queryKey = keysOf(ctx).stations;
  // Serves both a failed write and the refresh offered by `SubmitRow`.
  const renew = () => client.invalidateQueries({ queryKey });
  const merge = useStationMerge(ctx);
  const write = useFrozenSubmit({
    call: (stations: NewStation[]) => inTurn(stations, (station) => createTillStation(ctx.placeId, ctx.token, station)),
    touches: [queryKey],
    onSuccess: merge,
    // The kitchen may stand though the bar failed.
    onError: renew,
  });
  // Handed to `submit` as a function, so ids are made for a submission and not on each render.
  // Names are taken in the user's language at that moment and stored as plain text.
  const build = () =>
    STATION_KINDS.map((kind) => ({
      id: createRequestId(),
      name: c.menu.kinds[kind],
      kind,
      printer: null,
      active: true,
    }));
  return (
    <>
      <Note>{c.menu.stationsEmpty}</Note>
      <SubmitRow
        c={c}
        write={write}
        ready={!busy}
        label={c.menu.addDefaults}
        onSubmit={() => write.submit(build)}
        onRefresh={renew}
      />
    </>
  );
}
