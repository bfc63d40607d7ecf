import { use, useEffect, useId, useRef } from "react";
import { CabinetGuardContext } from "./cabinetContext";
import type { DraftKeep } from "./cabinetGuard";

/**
 * An editor calls this on every draw. While `dirty`, leaving the page asks first; `keep` outlives an editor that
 * goes away unasked, and `useKeptDraft` offers it back.
 */
export function useUnsavedChanges(dirty: boolean, keep?: DraftKeep) {
  const guard = use(CabinetGuardContext);
  const id = useId();
  const unsaved = useRef<DraftKeep | undefined>(undefined);

  useEffect(() => {
    unsaved.current = dirty ? keep : undefined;
  });
  const kept = keep !== undefined;
  useEffect(() => {
    guard?.mark(id, dirty, kept);
    return () => guard?.mark(id, false, kept);
  }, [guard, id, dirty, kept]);
  useEffect(() => () => guard?.stash(id, unsaved.current), [guard, id]);
}
