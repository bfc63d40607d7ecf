import { startTransition, useEffect, useRef, useState } from "react";
import { reloadPage } from "../core/http/page";
import { useAdminAuthStore } from "../core/session/adminAuthStore";

/** React draws what can wait long before that, also on a slow phone. */
const DRAWS_WITHIN_MS = 3000;

/**
 * The browser keeps a page that is left, and "Back" shows it as it was, to whoever sits there by then. So it is kept
 * covered, and stays so until the session has been checked.
 */
export function useKeptPage(): void {
  const [returns, setReturns] = useState(0);
  const deadline = useRef<ReturnType<typeof setTimeout>>(undefined);

  // For its work React sends itself messages, and Firefox loses those of a page that is left. Who left in the middle of
  // a drawing would come back to a page that never draws again.
  useEffect(() => {
    if (returns > 0) clearTimeout(deadline.current);
  }, [returns]);

  useEffect(
    () =>
      watchKeptPage(() => {
        clearTimeout(deadline.current);
        deadline.current = setTimeout(() => reloadPage?.(), DRAWS_WITHIN_MS);
        startTransition(() => setReturns((before) => before + 1));
      }),
    [],
  );
}

function watchKeptPage(onReturn: () => void): () => void {
  const { body } = document;
  // Not by React, for the same reason.
  const left = ({ persisted }: PageTransitionEvent) => {
    if (persisted) body.style.visibility = "hidden";
  };
  const shownAgain = ({ persisted }: PageTransitionEvent) => {
    if (!persisted) return;
    useAdminAuthStore.setState({ isHydrated: false });
    useAdminAuthStore.getState().restore();
    requestAnimationFrame(() => {
      body.style.visibility = "";
    });
    onReturn();
  };
  window.addEventListener("pagehide", left);
  window.addEventListener("pageshow", shownAgain);
  // Open dialogs stand beside the page, not in it.
  const stopCovering = useAdminAuthStore.subscribe(({ isHydrated }) => {
    document.documentElement.toggleAttribute("data-covered", !isHydrated);
  });
  return () => {
    window.removeEventListener("pagehide", left);
    window.removeEventListener("pageshow", shownAgain);
    stopCovering();
  };
}
