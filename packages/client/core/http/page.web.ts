export const pagePlatform: "android" | "web" = "web";

export function pageOrigin(): string | null {
  return window.location.origin;
}

export function pageAddress(): { path: string; query: string; fragment: string } | null {
  const { pathname, search, hash } = window.location;
  return { path: pathname, query: search, fragment: hash };
}

export function setPageLanguage(locale: string): void {
  document.documentElement.lang = locale;
}

const applicationName = document.title;

export function setPageName(name: string | null): void {
  document.title = name ? `${name} · ${applicationName}` : applicationName;
}

export function reachedByPlainNavigation(): boolean {
  return performance
    .getEntriesByType("navigation")
    .every((entry) => !(entry instanceof PerformanceNavigationTiming) || entry.type === "navigate");
}

export const reloadPage: (() => void) | null = () => window.location.reload();

export function pageSessionStorage(): { get(key: string): string | null; set(key: string, text: string): void } | null {
  try {
    const storage = window.sessionStorage;
    return { get: (key) => storage.getItem(key), set: (key, text) => storage.setItem(key, text) };
  } catch {
    return null; // the browser blocks storage for this page
  }
}

const OLD_SESSION_KEYS = [
  "tavo.admin-auth",
  "tavo.vorodaze-auth",
  "tavo.console-auth",
  "tavo.vorodaze-auth.v2",
  "tavo.console-auth.v2",
];

/** Earlier versions kept sign-in tokens in the browser's storage; nothing reads them any more. */
export function forgetOldSessions(): void {
  try {
    for (const key of OLD_SESSION_KEYS) window.localStorage.removeItem(key);
  } catch {
    // The browser blocks storage for this page, so nothing is kept there either.
  }
}
