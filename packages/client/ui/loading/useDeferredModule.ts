import { useEffect, useState } from "react";

export type Loader<M> = () => Promise<M>;

export type DeferredModule<M> = { loaded: M | null; failed: boolean; attempt: number; retry: () => void };

/** Hand over the same loader on every drawing: a new one is loaded anew. */
export function useDeferredModule<M>(load: Loader<M>, enabled = true): DeferredModule<M> {
  const [loaded, setLoaded] = useState<M | null>(null);
  const [failed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt loads again
  useEffect(() => {
    if (!enabled) return;
    let current = true;
    load().then(
      (module) => {
        if (current) setLoaded(() => module);
      },
      () => {
        if (current) setFailed(true);
      },
    );
    return () => {
      current = false;
    };
  }, [load, enabled, attempt]);

  const retry = () => {
    setLoaded(null);
    setFailed(false);
    setAttempt((before) => before + 1);
  };

  return { loaded, failed, attempt, retry };
}
