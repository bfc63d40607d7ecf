const RETRY_MS = 10_000;

type LatePart<T> = {
  /** starts the fetch, unless it runs or has ended well */
  ask: () => void;
  current: () => T | null;
  subscribe: (changed: () => void) => () => void;
};

/** A part of the application that is no part of its first load: whoever needs it first fetches it for all. */
export function latePart<T>(load: () => Promise<T>): LatePart<T> {
  let part: T | null = null;
  let loading = false;
  const waiting = new Set<() => void>();

  const ask = async () => {
    if (loading || part) return;
    loading = true;
    try {
      part = await load();
      for (const changed of waiting) changed();
    } catch {
      setTimeout(() => waiting.size > 0 && ask(), RETRY_MS);
    } finally {
      loading = false;
    }
  };

  return {
    ask,
    current: () => part,
    subscribe: (changed) => {
      waiting.add(changed);
      return () => waiting.delete(changed);
    },
  };
}
