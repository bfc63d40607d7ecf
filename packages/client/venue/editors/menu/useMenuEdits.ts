/*
 * Holds the unsaved menu edits over the stored menu and lays the current sold-out marks on them.
 * No edits means null, and the stored sections are shown instead. Changes go through changeEdits,
 * which works on the latest edits and not on those last drawn.
 */
import { useState } from "react";
import type { MenuEditorState } from "../../../core/api/content";
import { sameJson } from "../../../core/sameJson";
import { useKeptDraft } from "../../../vorodaze/drafts/useKeptDraft";
import { useUnsavedChanges } from "../../../vorodaze/drafts/useUnsavedChanges";
import type { EditorDesk } from "../useEditorDesk";
import { useEdits } from "../useEdits";
import {
  liveRevision,
  type MenuEdits,
  revisionKey,
  type SectionName,
  sectionNames,
  withKeysOf,
  withLiveMarks,
} from "./menuEdits";
import { liveDishes, type MenuSectionForm, menuForm } from "./menuForm";
import { dropEmptyNew } from "./menuMoves";

/**
 * Returning the same array means that nothing changed; edit then leaves the edits as they were,
 * even null.
 */
export type MenuChange = (sections: MenuSectionForm[]) => MenuSectionForm[];

/** The menu on the screen: the unsaved edits, or without any what the backend holds. `settled`: no read is under way. */
export function useMenuEdits({ placeId, setNote, dropNote }: EditorDesk, state: MenuEditorState, settled: boolean) {
  const [edits, changeEdits] = useEdits<MenuEdits>();
  const [names, setNames] = useState<SectionName[]>([]);
  const live = liveDishes(state);
  const stored = withKeysOf(menuForm(placeId, state, state.request?.menu), names);
  const sections = edits ? withLiveMarks(edits.edited, live) : stored;
  // State is set while rendering. The comparison ends the loop: once the names match those of the
  // drawn sections, no further render is asked for.
  if (!sameJson(names, sectionNames(sections))) setNames(sectionNames(sections));

  const kept = useKeptDraft<Pick<MenuEdits, "edited" | "editedOn">>(
    placeId,
    "menu",
    settled ? revisionKey(state) : null,
  );
  useUnsavedChanges(
    edits !== null,
    edits
      ? {
          place: placeId,
          editor: "menu",
          revision: edits.base,
          edits: { edited: edits.edited, editedOn: edits.editedOn },
        }
      : undefined,
  );

  const edit = (change: MenuChange) => {
    changeEdits((now) => {
      const from = now ? withLiveMarks(now.edited, live) : stored;
      const edited = change(from);
      // The order of the spread matters: the first edit takes editedOn and base from the present
      // state, and later ones keep them because now overrides both. A newer read therefore doesn't
      // move the edits to another revision.
      return edited === from ? now : { editedOn: liveRevision(state), base: revisionKey(state), ...now, edited };
    });
    dropNote();
  };

  /** `sending`: what is stored is about to change, so being equal to it says nothing. */
  const leaveDish = (id: string, sending: boolean) =>
    changeEdits((now) => {
      if (!now) return null;
      const edited = dropEmptyNew(withLiveMarks(now.edited, live), id);
      // Back at the stored menu there are no edits left: adding a dish and leaving it empty ends
      // in null, not in an unsaved copy.
      return !sending && sameJson(edited, stored) ? null : { ...now, edited };
    });

  const replace = (next: MenuEdits | null) => {
    changeEdits(() => next);
    setNote(null);
  };

  const restoreKept = () => {
    const taken = kept.take();
    // The restored edits stay tied to the revision they were kept with, not to the one on the
    // screen.
    if (taken) replace({ ...taken.edits, base: taken.revision });
  };

  return {
    edits,
    changeEdits,
    stored,
    sections,
    live,
    kept,
    edit,
    leaveDish,
    restoreKept,
    startOver: () => replace(null),
  };
}
