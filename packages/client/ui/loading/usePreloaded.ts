import { useEffect } from "react";
import type { Loader } from "./useDeferredModule";

/** Fetches now what a later press needs: a new version on the server may have taken it away by then. */
export function usePreloaded(load: Loader<unknown>): void {
  useEffect(() => {
    load().catch(() => {});
  }, [load]);
}
