/*
 * Reads a venue's order defaults, lays the manager's unsaved choice over them and saves that
 * choice. What is shown is the draft if there is one, otherwise a draft made on the spot from the
 * read answer. The first choice turns those shown values into a real draft; a successful save or a
 * reload drops it again, and the page goes back to what was read.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { PosOrderSettings, PosOrderSettingsUpdate } from "../../core/api/posSetup";
import { factReads } from "../../core/cache/facts";
import { steadyRead } from "../../core/cache/steadyRead";
import { useDoubt } from "../../core/cache/useDoubt";
import { putAnswer } from "../../core/write/putAnswer";
import { readAgain, useWrite } from "../../core/write/useWrite";
import { forgetFailedRead } from "../forgetFailedRead";
import { posKeys } from "../posKeys";
import { currentToken, type Scope } from "../scope";
import { usePosAnswer } from "../usePosAnswer";
import { useReload } from "../useReload";
import { fetchOrderReferences, getOrderSettings, saveOrderSettings } from "./orderSettingsClient";

export type OrderChoice = Pick<PosOrderSettingsUpdate, "order_type_key" | "category_key">;

/**
 * The versions that were read go back as the expected ones, so a save names the state its choice
 * was based on. A missing default becomes null: with no defaults at all, both keys are null.
 */
const draftOf = ({ connection_version, revision, defaults }: PosOrderSettings): PosOrderSettingsUpdate => ({
  expected_connection_version: connection_version,
  expected_revision: revision,
  order_type_key: defaults?.order_type?.key ?? null,
  category_key: defaults?.category?.key ?? null,
});

export function useOrderSettings({ placeId, managerId, token }: Scope) {
  const client = useQueryClient();
  const queryKey = posKeys.orderSettings(managerId, placeId);
  const { doubt } = useDoubt(queryKey);
  /** Keeps the versions that it began from, whatever is read meanwhile. */
  const [draft, setDraft] = useState<PosOrderSettingsUpdate | null>(null);

  const read = useQuery({
    queryKey,
    queryFn: ({ signal }) => getOrderSettings(placeId, token, signal),
    retry: false,
    ...(draft && steadyRead),
  });
  const references = usePosAnswer(() => fetchOrderReferences(placeId, currentToken()));
  const write = useWrite({
    offline: "later",
    call: (body: PosOrderSettingsUpdate) => saveOrderSettings(placeId, currentToken(), body),
    onSuccess: async (settings) => {
      readAgain(client, factReads(managerId, placeId, "pos"));
      await putAnswer(client, queryKey, settings);
      // Dropped only once putAnswer has ended. Any sooner, the shown values would fall back to
      // whatever the cache held before the save.
      setDraft(null);
    },
    onError: doubt,
  });
  const { reading, reload } = useReload(read, () => {
    setDraft(null);
    references.forget();
    write.reset();
  });

  const shown = draft ?? (read.data ? draftOf(read.data) : null);
  return {
    read,
    references,
    write,
    draft,
    shown,
    busy: write.pending || references.pending || reading,
    reload,
    choose: (choice: Partial<OrderChoice>) => {
      write.reset();
      forgetFailedRead(client, queryKey, read);
      // With nothing shown there is nothing to build on, and the draft stays null. Otherwise a
      // choice of category_key alone keeps the shown order_type_key and both expected versions.
      setDraft(shown && { ...shown, ...choice });
    },
  };
}

export type OrderSettings = ReturnType<typeof useOrderSettings>;
