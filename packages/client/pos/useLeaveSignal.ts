import { useEffect, useRef } from "react";

/** Gives the signal for requests that end with the component. */
export function useLeaveSignal(): () => AbortSignal | undefined {
  const shown = useRef<AbortController | null>(null);
  useEffect(() => {
    const controller = new AbortController();
    shown.current = controller;
    return () => controller.abort();
  }, []);
  return () => shown.current?.signal;
}
