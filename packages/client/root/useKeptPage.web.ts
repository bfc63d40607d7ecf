import { useAdminAuthStore } from "../core/session/adminAuthStore";

/**
 * The browser keeps a page that is left, and "Back" shows it as it was, to whoever sits there by then. So it is kept
 * covered, and stays so until the session has been checked.
 */
export function watchKeptPage(): () => void {
  const left = ({ persisted }: PageTransitionEvent) => {
    if (persisted) useAdminAuthStore.setState({ isHydrated: false });
  };
  const shownAgain = ({ persisted }: PageTransitionEvent) => {
    if (persisted) useAdminAuthStore.getState().restore();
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
