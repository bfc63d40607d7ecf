// The phone has no page around the application.

export const pagePlatform: "android" | "web" = "android";

export function pageOrigin(): string | null {
  return null;
}

/** The query comes with its "?", the fragment with its "#"; both may be empty. */
export function pageAddress(): { path: string; query: string; fragment: string } | null {
  return null;
}

export function setPageLanguage(_locale: string): void {}

/** For the browser's tab and history. Null: the application's name alone. */
export function setPageName(_name: string | null): void {}

/** False after a reload or a move back or forward. */
export function reachedByPlainNavigation(): boolean {
  return false;
}

export const reloadPage: (() => void) | null = null;

export function pageSessionStorage(): { get(key: string): string | null; set(key: string, text: string): void } | null {
  return null;
}

export function forgetOldSessions(): void {}
