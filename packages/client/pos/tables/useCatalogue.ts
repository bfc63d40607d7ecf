/*
 * Runs the table form: it reads the directory and the POS tables, holds the current task and saves
 * it. A save first looks in the cached directory, then sends, and after an unclear failure reads
 * the directory again to see whether the table is there. If that does not settle it, the save is
 * kept in `lost`, and later directory data can still turn it up as `arrived`. Success, `start` and
 * `goOn` all pass through `begin`, which drops the ids and the lost save together.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { getPosConnection, getPosTables } from "../../bookings/pos/posClient";
import {
  createRestaurantTable,
  type RestaurantTables,
  restaurantTablesKey,
  updateRestaurantTable,
} from "../../bookings/tables/tablesClient";
import { factReads } from "../../core/cache/facts";
import { createRequestId } from "../../core/http/requestIdentity";
import { idempotencyMemo } from "../../core/write/idempotencyMemo";
import { isRefusal } from "../../core/write/outcome";
import { useWrite } from "../../core/write/useWrite";
import { posKeys } from "../posKeys";
import { readNow } from "../readNow";
import { currentToken, type Scope } from "../scope";
import { holdsWrite, type TableTask, type TableWrite } from "./tableDraft";
import { importPosTable } from "./tableImportClient";
import { useDirectory } from "./useDirectory";

/**
 * A fresh `opening` tells two blank forms in a row apart.
 */
export const newTable = (): TableTask => ({ mode: "new", opening: createRequestId() });

/** `onSaved` runs once the form has been restarted. */
export function useCatalogue(scope: Scope, onSaved: () => void) {
  const { placeId, managerId, token } = scope;
  const client = useQueryClient();
  const [task, setTask] = useState(newTable);

  const directory = useDirectory(scope);
  const pos = useQuery({
    queryKey: posKeys.cataloguePos(managerId, placeId),
    // Null means that no POS is connected, while undefined data means that this is not known yet.
    queryFn: async ({ signal }) => {
      const { configured } = await getPosConnection(placeId, token, signal);
      return configured ? getPosTables(placeId, token, signal) : null;
    },
    retry: false,
  });

  // A save that is repeated or corrected makes no second table; under a new name it is another one.
  const ids = useRef(idempotencyMemo());
  /** sent, and nobody knows whether it has arrived */
  const [lost, setLost] = useState<{ id: string; table: TableWrite } | null>(null);
  // Ids and the lost save belong to one start of the form. If the ids were kept, a further table
  // under the same name could be sent with the id of the one before.
  const begin = (next: TableTask) => {
    ids.current.done();
    setLost(null);
    setTask(next);
  };

  // An update names its table by id in a separate argument; an import and a create carry the id in
  // the body.
  const send = (table: TableWrite, id: string): Promise<unknown> => {
    if (table.kind === "update") return updateRestaurantTable(placeId, currentToken(), id, table.body);
    if (table.kind === "import") return importPosTable(placeId, currentToken(), { id, ...table.body });
    return createRestaurantTable(placeId, currentToken(), { id, ...table.body });
  };
  const write = useWrite({
    call: async (table: TableWrite) => {
      const id = table.kind === "update" ? table.tableId : ids.current.take(table.body.name);
      const queryKey = restaurantTablesKey(managerId, placeId);
      // Reads the cache itself, because `directory.data` in this closure stays as it was at render
      // and would miss the refetch below.
      const isStored = () => {
        const stored = client.getQueryData<RestaurantTables>(queryKey)?.tables.find((each) => each.id === id);
        return stored !== undefined && holdsWrite(stored, table);
      };
      // A repeated save may find its table already there and needs no second request. An edit
      // passes only with a version above the one it began from.
      if (isStored()) return;
      try {
        await send(table, id);
      } catch (failure) {
        // A correction is refused when the table had arrived before.
        if (isRefusal(failure) && !lost) throw failure;
        // Waits for the directory on screen to be read again. Should that fail too, the old list
        // stays in the cache and the save counts as lost.
        await client.invalidateQueries({ queryKey });
        // Returning here makes the write a success although its answer never came.
        if (isStored()) return;
        // A refusal is a clear answer and does not make a save lost; an earlier lost one stays as
        // it is.
        if (!isRefusal(failure)) setLost({ id, table });
        throw failure;
      }
    },
    onSuccess: () => {
      begin(newTable());
      onSaved();
      return readNow(client, factReads(managerId, placeId, "tables"));
    },
  });

  // Not looked for while a write runs, since that write checks the directory itself.
  const found = lost && !write.pending ? directory.data?.find(({ id }) => id === lost.id) : undefined;
  // For a new or imported table the id is enough, as it was made for this save. An edited table
  // was there before, so it must also have a newer version and the fields that were sent.
  const arrived = found && (lost?.table.kind !== "update" || holdsWrite(found, lost.table)) ? found : null;

  return {
    tables: directory.data,
    pos: pos.data,
    loading: directory.isPending || pos.isPending,
    failed: directory.isError || pos.isError,
    task,
    write,
    // The error of the last write goes with the form that it belonged to, a refusal included,
    // unlike in `goOn`.
    start: (next: TableTask) => {
      write.reset();
      begin(next);
    },
    /** the table of a save that seemed lost */
    arrived,
    goOn: (next: TableTask) => {
      // The lost answer has been found; a refused correction still has to be told.
      if (!isRefusal(write.error)) write.reset();
      begin(next);
    },
    // The promises can be dropped: a failed refetch does not reject, and shows in `failed`.
    refresh: () => {
      void directory.refetch();
      void pos.refetch();
    },
  };
}
