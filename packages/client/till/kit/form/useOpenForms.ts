import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import { type Mark, useDirtyFlags, useFlags } from "./flags";
import { type FocusLater, useFocusLater } from "./focus";
import { onceReread } from "./onceReread";

export type OpenForms = {
  /** The name of the one open form: "new", "edit:" and an id. */
  open: string | null;
  /** The form that opens as soon as the lists behind it are up to date. */
  awaited: string | null;
  /** A form holds a frozen body: no other may open. */
  locked: boolean;
  /** When it has opened the focus goes to the first of `focusOn` that is there. */
  show: (name: string, ...focusOn: string[]) => void;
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
  const client = useQueryClient();
  const [chosen, setChosen] = useState<{ name: string; ready: boolean } | null>(null);
  // An answer may come when its form has long given way to another.
  const latest = useRef<string | null>(null);
  const [locked, onLocked] = useFlags();
  const markDirty = useDirtyFlags(report);
  const focus = useFocusLater();

  const show = (name: string, ...focusOn: string[]) => {
    latest.current = name;
    setChosen({ name, ready: false });
    onceReread(client, () => {
      if (latest.current !== name) return;
      setChosen({ name, ready: true });
      if (focusOn.length > 0) focus.next(...focusOn);
    });
  };
  const close = (name: string, ...orFocus: string[]) => {
    if (latest.current !== name) return;
    latest.current = null;
    setChosen(null);
    onLocked(name, false); // in the same drawing: a disabled link takes no focus
    focus.back(name, ...orFocus);
  };
  const open = chosen?.ready ? chosen.name : null;
  const awaited = chosen?.ready === false ? chosen.name : null;
  return { open, awaited, locked, show, close, focus, markDirty, onLocked };
}
