// Some browsers tell of leaving the page only after a while.
const OPENING_MS = 1000;

let opened = Number.NEGATIVE_INFINITY;

/** The browser stays on the page, though it asks the page as if it were left. */
export const isOpeningApp = (): boolean => performance.now() - opened < OPENING_MS;

/** The browser never tells whether there was an application. */
export async function openApp(link: string): Promise<void> {
  opened = performance.now();
  window.location.assign(link);
}
