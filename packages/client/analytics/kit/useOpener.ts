import { useRoute } from "expo-router";
import { useEffect, useRef } from "react";
import type { View } from "react-native";
import { focusView } from "../../ui/focus";

// A sub-page is a screen of its own, so what opened it must be remembered outside of any.
let last: { screen: string; opener: string } | null = null;

/** After a change of tab nothing takes the focus back. */
export function forgetReturn(): void {
  last = null;
}

/** The key of what will take the focus back on this screen. */
export function usePendingReturn(): string | null {
  const screen = useRoute().key;
  return last?.screen === screen ? last.opener : null;
}

export function useRememberOpener(): (opener: string) => void {
  const screen = useRoute().key;
  return (opener) => {
    last = { screen, opener };
  };
}

/** For a row or tile that opens a sub-page: when it shows again after `remember`, it takes the focus, once. */
export function useOpener(key: string) {
  const ref = useRef<View>(null);
  const screen = useRoute().key;
  useEffect(() => {
    if (last?.opener !== key || last.screen !== screen) return;
    forgetReturn();
    focusView(ref);
  }, [key, screen]);
  const remember = useRememberOpener();
  return [ref, () => remember(key)] as const;
}
