const running = new Map<string, Promise<unknown>>();

/** A save or a removal of a venue's connection goes on when its page is left: giving it up would not call it back. */
export function trackChange<T>(placeId: string, change: Promise<T>): Promise<T> {
  running.set(
    placeId,
    Promise.allSettled([running.get(placeId), change]).then(() => {}),
  );
  return change;
}

/** Until then the backend may still tell of the old connection. */
export const changesEnded = async (placeId: string): Promise<unknown> => running.get(placeId);
