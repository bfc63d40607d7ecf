/*
 * Joins the parts of the menu editor into one model for its views. The desk gives the query key,
 * the query gives the state, and the edits and then the steps are built on that state, so the
 * hooks depend on this order. Sections change through the edits, while the open dish is tracked
 * here by its id.
 */
import { useQuery } from "@tanstack/react-query";
import type { MenuEditorState } from "../../../core/api/content";
import { randomUuid } from "../../../core/http/randomUuid";
import { useEditorCopy } from "../copy/editorCopy";
import { getMenuEditor, menuHistoryKey } from "../draftClient";
import { menuEditorKey } from "../editorClient";
import { usePhotoUpload } from "../media/usePhotoUpload";
import { type EditorVenue, useEditorDesk } from "../useEditorDesk";
import { useOpened } from "../useOpened";
import { newDishForm, newDishId, uploadedPhoto } from "./menuForm";
import { appendDish, findDish, updateDish } from "./menuMoves";
import { useMenuEdits } from "./useMenuEdits";
import { useMenuSteps } from "./useMenuSteps";

export type MenuEditorModel = ReturnType<typeof useMenuEditor>;

/**
 * Stands in until the first read has answered, so the hooks below get a complete state. Its false
 * flags keep editing and the stop list off meanwhile.
 */
const UNREAD: MenuEditorState = {
  published: { revision: null, checked_at: null, source_kind: null, sections: [] },
  request: null,
  can_edit: false,
  stop_list_editable: false,
  direct: false,
  pos_managed: false,
  branches: [],
  last_decision: null,
  discarded: null,
};

/** The first and last groups of a UUID, which are random throughout. */
const randomId = () => newDishId(randomUuid().replace(/-.*-/, ""));

export function useMenuEditor(venue: EditorVenue) {
  const { place, token, managerId } = venue;
  const copy = useEditorCopy();
  const desk = useEditorDesk(venue, menuEditorKey(managerId, place.id));
  // Read beside the edits: when a save drops them, the same drawing already has its answer.
  const read = useQuery({
    queryKey: desk.key,
    queryFn: ({ signal }) => getMenuEditor(place.id, token, signal),
    retry: false,
  });
  const state = read.data ?? UNREAD;
  // Cached data alone is not settled: during a refetch the flag is false, so a kept draft is not
  // matched against a state that may be about to change.
  const form = useMenuEdits(desk, state, read.data !== undefined && !read.isFetching);
  const steps = useMenuSteps(desk, state, form, read.dataUpdatedAt);
  const [openDish, setOpenDish] = useOpened();
  const { sections, edit, kept } = form;

  const upload = usePhotoUpload(desk, "dish_photo", (mediaId, dishId) => {
    // An upload can outlast its dish. If the dish is no longer in the sections, the photo is
    // dropped.
    if (findDish(sections, dishId)) edit((now) => updateDish(now, dishId, () => uploadedPhoto(place.id, mediaId)));
  });

  const addDish = (sectionKey: string) => {
    const dish = newDishForm(randomId());
    // A second quick press must not leave the first, nameless dish behind.
    if (openDish) form.leaveDish(openDish, steps.pending);
    edit((now) => appendDish(now, sectionKey, dish));
    setOpenDish(dish.id);
  };

  const addSection = () => {
    const key = `new:${randomId()}`;
    edit((now) => [...now, { key, title: copy.newSection, deleted: false, hours: null, items: [] }]);
    return key;
  };

  const closeDish = () => {
    // This runs before the id is cleared, because leaveDish needs it to find a new dish that was
    // left empty.
    if (openDish) form.leaveDish(openDish, steps.pending);
    setOpenDish(null);
  };

  // This ignores the status of the request, and editable adds it: with a "submitted" request
  // mayChange can be true while editable is false. The stop list depends on neither can_edit nor
  // pos_managed.
  const mayChange = state.can_edit && !state.pos_managed && !kept.unresolved;
  return {
    ...form,
    desk,
    read,
    state,
    steps,
    uploading: upload.uploading,
    uploadDishPhoto: upload.start,
    historyKey: menuHistoryKey(managerId, place.id),
    openDish,
    setOpenDish,
    closeDish,
    addDish,
    addSection,
    mayChange,
    stopListEditable: state.stop_list_editable && !kept.unresolved,
    editable: mayChange && (!state.request || state.request.status === "draft"),
    branchTitle: state.branches.find(({ place_id }) => place_id === place.id)?.branch_title ?? place.branch_title ?? "",
  };
}
