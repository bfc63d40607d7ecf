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

export const newTable = (): TableTask => ({ mode: "new", opening: createRequestId() });

/** `onSaved` runs once the form has been restarted. */
export function useCatalogue(scope: Scope, onSaved: () => void) {
  const { placeId, managerId, token } = scope;
  const client = useQueryClient();
  const [task, setTask] = useState(newTable);

  const directory = useDirectory(scope);
  const pos = useQuery({
    queryKey: posKeys.cataloguePos(managerId, placeId),
    queryFn: async ({ signal }) => {
      const { configured } = await getPosConnection(placeId, token, signal);
      return configured ? getPosTables(placeId, token, signal) : null;
    },
    retry: false,
  });

  // A save that is repeated makes no second table; what was edited after a lost answer is another one.
  const ids = useRef(idempotencyMemo());
  const send = (table: TableWrite, id: string): Promise<unknown> => {
    if (table.kind === "update") return updateRestaurantTable(placeId, currentToken(), id, table.body);
    if (table.kind === "import") return importPosTable(placeId, currentToken(), { id, ...table.body });
    return createRestaurantTable(placeId, currentToken(), { id, ...table.body });
  };
  const write = useWrite({
    call: async (table: TableWrite) => {
      const id = table.kind === "update" ? table.tableId : ids.current.take(JSON.stringify(table));
      try {
        await send(table, id);
      } catch (failure) {
        if (isRefusal(failure)) throw failure;
        const queryKey = restaurantTablesKey(managerId, placeId);
        await client.invalidateQueries({ queryKey });
        const stored = client.getQueryData<RestaurantTables>(queryKey)?.tables.find((each) => each.id === id);
        if (!stored || !holdsWrite(stored, table)) throw failure;
      }
    },
    onSuccess: () => {
      ids.current.done();
      setTask(newTable());
      onSaved();
      return readNow(client, factReads(managerId, placeId, "tables"));
    },
  });

  return {
    tables: directory.data,
    pos: pos.data,
    loading: directory.isPending || pos.isPending,
    failed: directory.isError || pos.isError,
    task,
    write,
    start: (next: TableTask) => {
      write.reset();
      setTask(next);
    },
    refresh: () => {
      void directory.refetch();
      void pos.refetch();
    },
  };
}
