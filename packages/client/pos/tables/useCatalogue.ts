import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { getPosConnection, getPosTables } from "../../bookings/pos/posClient";
import { createRestaurantTable, restaurantTablesKey, updateRestaurantTable } from "../../bookings/tables/tablesClient";
import { createRequestId } from "../../core/http/requestIdentity";
import { useWrite } from "../../core/write/useWrite";
import { posKeys } from "../posKeys";
import { currentToken, type Scope } from "../scope";
import type { TableTask, TableWrite } from "./tableDraft";
import { importPosTable } from "./tableImportClient";
import { useDirectory } from "./useDirectory";

export const newTable = (): TableTask => ({ mode: "new", id: createRequestId() });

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

  const write = useWrite({
    touches: [restaurantTablesKey(managerId, placeId)],
    call: (table: TableWrite) => {
      if (table.kind === "update") return updateRestaurantTable(placeId, currentToken(), table.tableId, table.body);
      if (table.kind === "import") return importPosTable(placeId, currentToken(), table.body);
      return createRestaurantTable(placeId, currentToken(), table.body);
    },
    onSuccess: () => {
      setTask(newTable());
      onSaved();
      return client.invalidateQueries({ queryKey: posKeys.account(managerId) });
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
