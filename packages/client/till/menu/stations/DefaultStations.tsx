/*
 * Offers one press that creates a station of each kind in STATION_KINDS. The press hands `build`
 * to the frozen submit, the requests go through `inTurn`, and the saved stations are folded into
 * the cached list. A failure invalidates that list instead, so that it is read again.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { TillStation } from "../../../core/api/ownTill/tillCatalogue";
import { createRequestId } from "../../../core/http/requestIdentity";
import { createTillStation } from "../../kit/client";
import type { TabProps } from "../../kit/context";
import { inTurn } from "../../kit/form/inTurn";
import { Note, SubmitRow, useFrozenSubmit } from "../../kit/kit";
import { stationsQuery } from "../../kit/reads/useStations";
import { withRecord } from "../../kit/tillLists";
import { changeCached } from "../../kit/useTillRead";
import { STATION_KINDS } from "./stationDraft";

/**
 * The client makes the id itself, so only the version is missing before the first save.
 */
type NewStation = Omit<TillStation, "version">;

/** Stands in place of an empty list: one press makes a kitchen and a bar. */
export function DefaultStations({ ctx, busy }: TabProps & { busy: boolean }) {
  const { c } = ctx;
  const client = useQueryClient();
  const query = stationsQuery(ctx);
  const { queryKey } = query;
  const renew = () => client.invalidateQueries({ queryKey });
  const write = useFrozenSubmit({
    call: (stations: NewStation[]) => inTurn(stations, (station) => createTillStation(ctx.placeId, ctx.token, station)),
    touches: [queryKey],
    // Folds the saved stations into the cached list one at a time, starting from what it holds
    // now.
    onSuccess: (saved) => changeCached(client, query, (stations) => saved.reduce<TillStation[]>(withRecord, stations)),
    // The kitchen may stand though the bar failed.
    onError: renew,
  });
  // Handed to submit as a function, so rendering makes no ids. The name sent is the label shown
  // for the kind.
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
