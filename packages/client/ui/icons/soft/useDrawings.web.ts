/*
 * Loads the drawings in the browser through a dynamic import, requested once an icon subscribes.
 */
import { useSyncExternalStore } from "react";
import { latePart } from "../../../core/latePart";
import type { Drawings } from "./drawings";

const drawings = latePart(async () => (await import("./drawings")).drawings);

function subscribe(changed: () => void): () => void {
  drawings.ask();
  return drawings.subscribe(changed);
}

export function useDrawings(): Drawings | null {
  // Can be null, which SoftIcon shows as empty space.
  return useSyncExternalStore(subscribe, drawings.current, drawings.current);
}
