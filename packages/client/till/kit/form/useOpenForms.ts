import { useRef, useState } from "react";
import { type Mark, useDirtyFlags, useFlags } from "./flags";
import { type FocusLater, useFocusLater } from "./focus";

export type OpenForms = {
  /** The name of the one open form: "new", "edit:" and an id. */
  open: string | null;
  /** A form holds a frozen body: no other may open. */
  locked: boolean;
  show: (name: string) => void;
  /**
   * Closes this form, if it is still the open one. The focus goes back to its link or, when that has gone, to the
   * first of `orFocus` that is there.
   */
  close: (name: string, ...orFocus: string[]) => void;
  focus: FocusLater;
  /** For `useDirtyMark` and `useLockReport`, in a card of the tab that is no `OpenForm`. */
  markDirty: Mark;
  onLocked: Mark;
};

/** The forms of a tab, of which one is open at a time. `OpenLink` opens one, `OpenForm` draws it. */
export function useOpenForms(report?: (dirty: boolean) => void): OpenForms {
  const [open, setOpen] = useState<string | null>(null);
  // An answer may come when its form has long given way to another.
  const latest = useRef<string | null>(null);
  const [locked, onLocked] = useFlags();
  const markDirty = useDirtyFlags(report);
  const focus = useFocusLater();

  const show = (name: string) => {
    latest.current = name;
    setOpen(name);
  };
  const close = (name: string, ...orFocus: string[]) => {
    if (latest.current !== name) return;
    latest.current = null;
    setOpen(null);
    onLocked(name, false); // in the same drawing: a disabled link takes no focus
    focus.next(name, ...orFocus);
  };
  return { open, locked, show, close, focus, markDirty, onLocked };
}
