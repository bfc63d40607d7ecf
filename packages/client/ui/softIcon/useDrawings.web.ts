import { useSyncExternalStore } from "react";
import type { Drawings } from "./drawings";

const RETRY_MS = 10_000;

// The drawings are no part of the first load: the first icon on a page fetches them, for all icons at once.
let loaded: Drawings | null = null;
let loading = false;
const waiting = new Set<() => void>();

async function load(): Promise<void> {
  if (loading || loaded) return;
  loading = true;
  try {
    loaded = (await import("./drawings")).drawings;
    for (const redraw of waiting) redraw();
  } catch {
    setTimeout(() => waiting.size > 0 && load(), RETRY_MS);
  } finally {
    loading = false;
  }
}

function subscribe(redraw: () => void): () => void {
  waiting.add(redraw);
  load();
  return () => waiting.delete(redraw);
}

const current = () => loaded;

export function useDrawings(): Drawings | null {
  return useSyncExternalStore(subscribe, current, current);
}
