import { useQueryClient } from "@tanstack/react-query";
import { useLayoutEffect, useRef } from "react";
import type { MenuDraft, MenuEditorState } from "../../../core/api/content";
import { factReads } from "../../../core/cache/facts";
import { codeOf } from "../../../core/http/failure";
import { readWhenShown } from "../../../core/write/useWrite";
import { useEditorCopy } from "../copy/editorCopy";
import {
  discardMenu,
  getMenuEditor,
  menuHistoryKey,
  publishMenu,
  restoreMenu,
  saveMenuDraft,
  submitMenu,
  withdrawMenu,
} from "../draftClient";
import { menuEditorKey } from "../editorClient";
import { type CommonStep, type DraftKind, useDraftSteps } from "../useDraftSteps";
import type { EditorDesk } from "../useEditorDesk";
import { knownVersion } from "./knownVersion";
import { editsAfterSending, liveRevision, type MenuEdits, restingOn, revisionKey, withSoldOut } from "./menuEdits";
import { liveDishes, menuDraft } from "./menuForm";
import { publicationText } from "./menuTexts";
import type { useMenuEdits } from "./useMenuEdits";
import { useUnansweredPublication } from "./useUnansweredPublication";

const MENU_DRAFT: DraftKind<MenuEditorState> = {
  read: getMenuEditor,
  submit: submitMenu,
  withdraw: withdrawMenu,
  discard: discardMenu,
  restore: restoreMenu,
  withSwitchesOf: (answer, newer) => withSoldOut(answer, liveDishes(newer)),
};

export function useMenuSteps(
  desk: EditorDesk,
  state: MenuEditorState,
  form: ReturnType<typeof useMenuEdits>,
  /** When `state` was read. */
  readAt: number,
) {
  const { placeId, managerId, token } = desk;
  const { edits, changeEdits, sections, kept } = form;
  const copy = useEditorCopy();
  const client = useQueryClient();
  const { take, ...steps } = useDraftSteps(desk, state, MENU_DRAFT);

  const sent = useRef<MenuDraft[]>([]);
  const refusedOn = useRef<number | null>(null);

  useLayoutEffect(() => {
    if (refusedOn.current === null || refusedOn.current === readAt) return;
    refusedOn.current = null;
    // The refusal has told the user of this draft: the next save may replace it, though not one that is stored later.
    changeEdits((now) => now && { ...now, base: revisionKey(state) });
  });

  /** The edits after a step that led from one state to the next. Those made on another menu stay where they were. */
  const takenAlong = (now: MenuEdits, from: MenuEditorState, to: MenuEditorState, published: boolean) =>
    knownVersion(from, now, sent.current) === null ? now : restingOn(to, now, published ? from : null);

  const save = async (from: MenuEditorState) => {
    const draft = menuDraft(sections);
    if (!draft) throw new Error("The menu can't be sent as it is");
    // No draft has the version 0, so the backend refuses it.
    const version = knownVersion(from, edits, sent.current) ?? 0;
    sent.current.push(draft);
    const answer = await saveMenuDraft(
      placeId,
      token,
      version,
      draft,
      edits ? edits.editedOn : liveRevision(from),
    ).catch((failure: unknown) => {
      if (codeOf(failure) === "CONTENT_REQUEST_CONFLICT") refusedOn.current = readAt;
      throw failure;
    });
    sent.current = [draft];
    return answer;
  };

  const branches = [...new Set([placeId, ...state.branches.map(({ place_id }) => place_id)])];

  const readHistory = () => void client.invalidateQueries({ queryKey: menuHistoryKey(managerId, placeId) });

  const awaitPublication = useUnansweredPublication(state, (sentFrom) => {
    readHistory();
    const left = changeEdits((now) => now && takenAlong(now, sentFrom, state, true));
    if (!left) desk.setNote(null);
  });

  const publish = async (saved: MenuEditorState) => {
    const { request } = saved;
    if (!request) throw new Error("No draft to publish");
    awaitPublication(saved);
    // Also without an answer, the tills and the reports of all branches may have a new menu to show.
    const shown = branches.flatMap((id) => factReads(managerId, id, "menu"));
    const publication = await publishMenu(placeId, token, request.id, request.version).finally(() =>
      readWhenShown(client, shown),
    );
    awaitPublication(null);
    readHistory();
    return { state: publication.menu, text: publicationText(publication, copy) };
  };

  // The brand's other branches have the same menu under keys of their own. Edits begun on such a copy could not be saved.
  const dropBranchCopies = () => {
    for (const id of branches.filter((other) => other !== placeId)) {
      const queryKey = menuEditorKey(managerId, id);
      client.removeQueries({ queryKey, type: "inactive" });
      void client.invalidateQueries({ queryKey });
    }
  };

  const run = (step: CommonStep | "publish") => {
    const sends = step === "save" || step === "submit" || step === "publish";
    // A request on review takes no save: it is published as it stands, and unsaved edits stay.
    const saves =
      sends && state.request?.status !== "submitted" && (step === "save" || edits !== null || !state.request);
    const settle = (answer: MenuEditorState) => {
      const left = changeEdits((now) => {
        const staying = saves || !edits ? editsAfterSending(now, edits?.edited ?? sections) : now;
        if (!staying || step === "discard" || step === "revive") return null;
        return saves
          ? restingOn(answer, staying, step === "publish" ? state : null)
          : takenAlong(staying, state, answer, step === "publish");
      });
      kept.saved(left && { edits: { edited: left.edited, editedOn: left.editedOn }, revision: left.base });
      dropBranchCopies();
    };
    // Also now: the answer may get lost.
    dropBranchCopies();
    take({ save: saves ? save : null, finish: step === "publish" ? publish : step, settle });
  };

  return { ...steps, run };
}
