/*
 * Joins the saved schedule, the manager's unsaved edits and the save into one state for the page.
 * The draft is derived from the query's data until an edit copies it into edited; a successful
 * save or a reload drops that copy, and the page follows the record again.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { RestaurantScheduleUpdate } from "../../core/api/schedule";
import { steadyRead } from "../../core/cache/steadyRead";
import { useDoubt } from "../../core/cache/useDoubt";
import { putAnswer } from "../../core/write/putAnswer";
import { useWrite } from "../../core/write/useWrite";
import { forgetFailedRead } from "../forgetFailedRead";
import { posKeys } from "../posKeys";
import { currentToken, type Scope } from "../scope";
import { useReload } from "../useReload";
import { getRestaurantSchedule, saveRestaurantSchedule } from "./scheduleClient";
import { draftFrom, type ScheduleDraft } from "./scheduleDraft";

export function useSchedule({ placeId, managerId, token }: Scope) {
  const client = useQueryClient();
  const queryKey = posKeys.schedule(managerId, placeId);
  const { doubt } = useDoubt(queryKey);
  /** Until the first edit the page follows the record. */
  const [edited, setEdited] = useState<ScheduleDraft | null>(null);

  const read = useQuery({
    queryKey,
    queryFn: ({ signal }) => getRestaurantSchedule(placeId, token, signal),
    retry: false,
    ...(edited && steadyRead),
  });
  const write = useWrite({
    offline: "later",
    // The token is asked for when the call is made, not taken from the render.
    call: (body: RestaurantScheduleUpdate) => saveRestaurantSchedule(placeId, currentToken(), body),
    onSuccess: async (saved) => {
      // The answer is put in place before the edits go, as the draft falls back to read.data from
      // then on.
      await putAnswer(client, queryKey, saved);
      setEdited(null);
    },
    onError: doubt,
  });
  const { reading, reload } = useReload(read, () => {
    setEdited(null);
    write.reset();
  });

  const draft = edited ?? (read.data ? draftFrom(read.data) : null);
  return {
    read,
    write,
    draft,
    busy: write.pending || reading,
    reload,
    edit: (fields: Partial<ScheduleDraft>) => {
      write.reset();
      forgetFailedRead(client, queryKey, read);
      // The copy keeps the version it was made from, so a save sends the version that the edits
      // began with.
      setEdited(draft && { ...draft, ...fields });
    },
  };
}
