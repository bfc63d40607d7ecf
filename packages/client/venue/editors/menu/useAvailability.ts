import { useQueryClient } from "@tanstack/react-query";
import type { MenuEditorState } from "../../../core/api/content";
import { putAnswer } from "../../../core/write/putAnswer";
import { useWrite } from "../../../core/write/useWrite";
import { setItemAvailability } from "../editorClient";
import type { EditorDesk } from "../useEditorDesk";

type Mark = { id: string; available: boolean };

function marked(state: MenuEditorState, { id, available }: Mark): MenuEditorState {
  const sections = state.published.sections.map((section) => ({
    ...section,
    items: section.items.map((dish) => (dish.id === id ? { ...dish, unavailable_today: !available } : dish)),
  }));
  return { ...state, published: { ...state.published, sections } };
}

/** "Not today": beside the draft, at once, and shown when the backend has taken it. */
export function useAvailability({ placeId, token, key, failed }: EditorDesk) {
  const client = useQueryClient();
  return useWrite({
    offline: "later",
    call: ({ id, available }: Mark) => setItemAvailability(placeId, token, id, available),
    onSuccess: async (_answer, mark) => {
      const wasReading = client.isFetching({ queryKey: key }) > 0;
      const state = client.getQueryData<MenuEditorState>(key);
      if (state) await putAnswer(client, key, marked(state, mark));
      if (wasReading) void client.invalidateQueries({ queryKey: key });
    },
    onError: failed,
  });
}
