import { notifyManager, type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import type { Day } from "../../../core/api/common";
import type { TabProps } from "../context";
import { Note } from "../kit";
import { dayText } from "../tillTime";
import { type Days, holds } from "./days";
import { sheetCopy } from "./sheetCopy";

type SavedNoteProps = TabProps & {
  keys: readonly QueryKey[];
  /** of what was saved, where it has one */
  day: Day | undefined;
  /** the days on the screen */
  shown: Days | null;
};

/**
 * Stands in place of a saved form until the lists below `keys` have been read again, and stays for a record of other
 * days. Without it a bonus or an expense would look lost, and be entered twice. Mount it anew for each save.
 */
export function SavedNote({ ctx, keys, day, shown }: SavedNoteProps) {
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
  const words = sheetCopy[ctx.locale];
  if (day && shown && !holds(shown, day)) return <Note live>{words.savedElsewhere(dayText(day))}</Note>;
  return renewed ? null : <Note live>{words.saved}</Note>;
}
