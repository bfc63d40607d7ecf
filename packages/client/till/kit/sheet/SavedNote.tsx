import { notifyManager, useQueryClient } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import type { TabProps } from "../context";
import { Note } from "../kit";
import { sheetCopy } from "./sheetCopy";

/**
 * Stands in place of a saved form until the lists below `keys` have been read again. Beside the old figures a bonus
 * or an expense would look lost, and be entered twice. Mount it anew for each save.
 */
export function SavedNote({ ctx, keys }: TabProps & { keys: string[][] }) {
  const cache = useQueryClient().getQueryCache();
  const [renewed, setRenewed] = useState(false);
  useEffect(() => {
    const look = () => {
      const shown = keys.flatMap((queryKey) => cache.findAll({ queryKey, type: "active" }));
      if (!shown.some(({ state }) => state.isInvalidated)) setRenewed(true);
    };
    look();
    return cache.subscribe(notifyManager.batchCalls(look));
  }, [cache, keys]);
  return renewed ? null : <Note live>{sheetCopy[ctx.locale].saved}</Note>;
}
