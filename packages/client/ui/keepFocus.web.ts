let parked: HTMLElement | null = null;

/**
 * When the control in focus goes or is disabled, the browser starts again at the top of the page. This leaves the
 * keyboard at the nearest thing that still stands; a form that knows a better place moves it on from there.
 */
export function keepFocus(): () => void {
  let path: HTMLElement[] = [];
  const remember = (event: FocusEvent) => {
    path = event.composedPath().filter((target) => target instanceof HTMLElement);
  };
  const observer = new MutationObserver(() => {
    const [control] = path;
    if (!control || usable(control)) return;
    if (document.activeElement !== document.body && document.activeElement !== control) return;
    const around = path.find(usable);
    path = [];
    if (around !== document.body) parkFocus(around);
  });
  document.addEventListener("focusin", remember);
  observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ["disabled"] });
  return () => {
    document.removeEventListener("focusin", remember);
    observer.disconnect();
  };
}

const usable = (element: HTMLElement) => element.isConnected && !element.matches(":disabled");

export function focusIsLoose(): boolean {
  return document.activeElement === document.body || document.activeElement === parked;
}

export function parkFocus(view: unknown): void {
  if (!(view instanceof HTMLElement)) return;
  if (!view.hasAttribute("tabindex")) {
    view.tabIndex = -1;
    view.style.outline = "none";
    view.addEventListener("blur", () => view.removeAttribute("tabindex"), { once: true });
  }
  parked = view;
  view.focus({ preventScroll: true });
}
