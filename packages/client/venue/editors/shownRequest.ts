/** The first of two requests that is there. */
export const shownRequest = <Request>(first?: Request | null, second?: Request | null): Request | null =>
  first ?? second ?? null;
