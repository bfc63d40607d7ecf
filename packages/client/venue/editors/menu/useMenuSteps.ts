import { useQueryClient } from "@tanstack/react-query";
import { useRef } from "react";
import type { MenuDraft, MenuEditorState } from "../../../core/api/content";
import { codeOf } from "../../../core/http/failure";
import { sameJson } from "../../../core/sameJson";
import { useEditorCopy } from "../copy/editorCopy";
import {
  discardMenu,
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
import { draftVersion, editsAfterSending, liveRevision, restingOn, withSoldOut } from "./menuEdits";
import { liveDishes, menuDraft } from "./menuForm";
import { publicationText } from "./menuTexts";
import type { useMenuEdits } from "./useMenuEdits";
import { useUnansweredPublication } from "./useUnansweredPublication";

const MENU_DRAFT: DraftKind<MenuEditorState> = {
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
  managerId: string,
) {
  const { placeId, token } = desk;
  const { edits, changeEdits, stored, sections, kept } = form;
  const copy = useEditorCopy();
  const client = useQueryClient();
  const { take, ...steps } = useDraftSteps(desk, state, MENU_DRAFT);

  const sent = useRef<MenuDraft[]>([]);

  // A draft may be read under the edits. Unless it is the user's own save, whose answer was lost, it is a colleague's,
  // and the save must be refused once before it may replace that.
  const expectedVersion = () => {
    const own = !state.request || sent.current.some((draft) => sameJson(draft, menuDraft(stored)));
    return (own ? null : edits?.version) ?? draftVersion(state);
  };

  const save = async () => {
    const draft = menuDraft(sections);
    if (!draft) throw new Error("The menu can't be sent as it is");
    const version = expectedVersion();
    sent.current.push(draft);
    const answer = await saveMenuDraft(
      placeId,
      token,
      version,
      draft,
      edits ? edits.editedOn : liveRevision(state),
    ).catch((failure: unknown) => {
      if (codeOf(failure) === "CONTENT_REQUEST_CONFLICT") changeEdits((now) => now && { ...now, version: null });
      throw failure;
    });
    sent.current = [draft];
    return answer;
  };

  const readHistory = () => void client.invalidateQueries({ queryKey: menuHistoryKey(managerId, placeId) });

  const awaitPublication = useUnansweredPublication(state, (sentFrom) => {
    readHistory();
    const left = changeEdits((now) => now && restingOn(state, now, sentFrom));
    if (!left) desk.setNote(null);
  });

  const publish = async (saved: MenuEditorState) => {
    const { request } = saved;
    if (!request) throw new Error("No draft to publish");
    awaitPublication(saved);
    const publication = await publishMenu(placeId, token, request.id, request.version);
    awaitPublication(null);
    readHistory();
    return { state: publication.menu, text: publicationText(publication, copy) };
  };

  // The brand's other branches have the same menu under keys of their own. Edits begun on such a copy could not be saved.
  const dropBranchCopies = () => {
    const others = (state.branches ?? []).filter(({ place_id }) => place_id !== placeId);
    for (const { place_id } of others) {
      for (const queryKey of [menuEditorKey(managerId, place_id), menuHistoryKey(managerId, place_id)]) {
        client.removeQueries({ queryKey, type: "inactive" });
        void client.invalidateQueries({ queryKey });
      }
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
        return restingOn(answer, staying, step === "publish" ? state : null);
      });
      if (!left) kept.saved();
      dropBranchCopies();
    };
    // Also now: the answer may get lost.
    dropBranchCopies();
    take({ save: saves ? save : null, finish: step === "publish" ? publish : step, settle });
  };

  return { ...steps, run };
}
