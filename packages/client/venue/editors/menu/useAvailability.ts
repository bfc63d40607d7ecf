/*
 * Sends the "available" switch of one dish apart from the draft, then patches the cached editor
 * state with the accepted value.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { MenuEditorState } from "../../../core/api/content";
import { factReads } from "../../../core/cache/facts";
import { putAnswer } from "../../../core/write/putAnswer";
import { readWhenShown, useWrite } from "../../../core/write/useWrite";
import { setItemAvailability } from "../editorClient";
import type { EditorDesk } from "../useEditorDesk";
import { withSoldOut } from "./menuEdits";

type Mark = { id: string; available: boolean };

/** "Not today": beside the draft, at once, and shown when the backend has taken it. */
export function useAvailability({ placeId, managerId, token, key, failed }: EditorDesk) {
  const client = useQueryClient();
  const { send, pending } = useWrite({
    offline: "later",
    call: ({ id, available }: Mark) => setItemAvailability(placeId, token, id, available),
    onSuccess: async (_answer, { id, available }) => {
      // Asked before the cache is written: a read already under way may have begun before the
      // switch and bring the old mark back, so it is repeated at the end.
      const wasReading = client.isFetching({ queryKey: key }) > 0;
      const state = client.getQueryData<MenuEditorState>(key);
      // The flag is inverted: available false is stored as unavailable_today true. With no cached
      // state there is nothing to patch.
      if (state) await putAnswer(client, key, withSoldOut(state, new Map([[id, { unavailable_today: !available }]])));
      readWhenShown(client, factReads(managerId, placeId, "menu"));
      if (wasReading) void client.invalidateQueries({ queryKey: key });
    },
    onError: failed,
  });
  return { pending, onAvailability: (id: string, available: boolean) => send({ id, available }) };
}
