import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { focusView } from "../../ui/focus";

// A sub-page is a screen of its own, so what opened it must be remembered outside of any.
let lastOpener: string | null = null;

/** After a change of tab nothing takes the focus back. */
export function forgetReturn(): void {
  lastOpener = null;
}

/** The key of what will take the focus back. */
export const pendingReturn = (): string | null => lastOpener;

/** For a row or tile that opens a sub-page: when it shows again after `remember`, it takes the focus, once. */
export function useOpener(key: string) {
  const ref = useRef<View>(null);
  useEffect(() => {
    if (lastOpener !== key) return;
    forgetReturn();
    focusView(ref);
  }, [key]);
  return [ref, () => rememberOpener(key)] as const;
}

export function rememberOpener(key: string): void {
  lastOpener = key;
}
