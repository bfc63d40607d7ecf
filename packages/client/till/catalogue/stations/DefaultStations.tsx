import { useQueryClient } from "@tanstack/react-query";
import type { TillStation } from "../../../core/api/tillCatalogue";
import { createRequestId } from "../../../core/http/requestIdentity";
import { Button } from "../../../ui/buttons/Button";
import { createTillStation } from "../../core/client";
import type { TabProps, TillSetupContext } from "../../core/context";
import { kit, Note, ProblemNote, useFrozenSubmit } from "../../core/kit";
import { keysOf } from "../../core/useTillRead";
import { STATION_KINDS } from "./stationDraft";
import { useStationMerge } from "./useStations";

type NewStation = Omit<TillStation, "version">;

async function createInTurn({ placeId, token }: TillSetupContext, stations: NewStation[]) {
  const created: TillStation[] = [];
  for (const station of stations) created.push(await createTillStation(placeId, token, station));
  return created;
}

/** Stands in place of an empty list: one press makes a kitchen and a bar. */
export function DefaultStations({ ctx, busy }: TabProps & { busy: boolean }) {
  const { c } = ctx;
  const client = useQueryClient();
  const queryKey = keysOf(ctx).stations;
  const merge = useStationMerge(ctx);
  const write = useFrozenSubmit({
    call: (stations: NewStation[]) => createInTurn(ctx, stations),
    touches: [queryKey],
    onSuccess: merge,
    // The kitchen may stand though the bar failed.
    onError: () => client.invalidateQueries({ queryKey }),
  });
  const build = () =>
    STATION_KINDS.map((kind) => ({
      id: createRequestId(),
      name: c.menu.kinds[kind],
      kind,
      printer: null,
      active: true,
    }));
  const refresh = () => {
    write.reset();
    client.invalidateQueries({ queryKey });
  };
  return (
    <>
      <Note>{c.menu.stationsEmpty}</Note>
      <ProblemNote problem={write.problem} c={c} onRefresh={refresh} />
      <Button
        label={write.pending ? c.saving : write.locked ? c.retry : c.menu.addDefaults}
        loading={write.pending}
        disabled={busy}
        onPress={() => write.submit(build)}
        style={kit.selfStart}
      />
    </>
  );
}
