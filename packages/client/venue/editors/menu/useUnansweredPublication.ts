import { useLayoutEffect, useRef } from "react";
import type { MenuEditorState } from "../../../core/api/content";
import { sameJson } from "../../../core/sameJson";
import { storedMenu } from "./menuForm";

/**
 * Recognises the user's own publication in a later read, when its answer was lost: the request has closed, and the
 * backend holds just what it held. `onArrived` gets the state that the publication was sent from.
 */
export function useUnansweredPublication(state: MenuEditorState, onArrived: (sentFrom: MenuEditorState) => void) {
  const unanswered = useRef<MenuEditorState | null>(null);

  useLayoutEffect(() => {
    const sentFrom = unanswered.current;
    if (!sentFrom || state.published.revision === sentFrom.published.revision) return;
    unanswered.current = null;
    if (state.request?.id === sentFrom.request?.id) return;
    if (sameJson(storedMenu(state), storedMenu(sentFrom))) onArrived(sentFrom);
  });

  return (sentFrom: MenuEditorState | null) => {
    unanswered.current = sentFrom;
  };
}
