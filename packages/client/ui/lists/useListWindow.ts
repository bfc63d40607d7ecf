import { startTransition, useEffect, useEffectEvent, useRef, useState } from "react";
import type { LayoutChangeEvent, ScrollViewProps, ViewProps } from "react-native";
import { firstWindow, itemTops, type ListPlace, type ListWindow, moveWindow, withAdded } from "./listWindow";

export type WindowedList<T> = {
  /** goes to the ScrollView */
  scroll: Pick<ScrollViewProps, "onScroll" | "onLayout" | "scrollEventThrottle">;
  /** goes to the one view between the top of the ScrollView's content and the list */
  head: Pick<ViewProps, "onLayout">;
  scrolled: () => number;
  /** what stands at the upper edge, and how far to scroll to bring it there again; null above the list */
  place: () => ListPlace | null;
  topOf: (place: ListPlace) => number | null;
  items: readonly T[];
  window: ListWindow;
  measure: (id: string, event: LayoutChangeEvent) => void;
};

/** Mounts of a long list only what is near the part in sight. A new `name` starts it at the top. */
export function useListWindow<T extends { id: string }>(
  name: string,
  all: readonly T[],
  step: number,
): WindowedList<T> {
  const length = all.length;
  const [moved, setMoved] = useState({ name, window: firstWindow(step), length });
  const windowIn = (state: typeof moved) =>
    state.name === name ? withAdded(state.window, state.length, length, step) : firstWindow(step);
  const window = windowIn(moved);
  const seen = useRef({ scrolled: 0, height: 0, head: 0, heights: new Map<string, number>() });

  const move = () => {
    const { scrolled, height, head, heights } = seen.current;
    if (height === 0) return; // before the first layout nobody knows what is in sight
    const top = scrolled - head;
    const sight = { top: top - height, bottom: top + 2 * height };
    const known = all.map(({ id }) => heights.get(id));
    // Items beyond the edge can wait: a press that comes meanwhile is drawn first, and without them.
    startTransition(() =>
      setMoved((now) => {
        const next = moveWindow(windowIn(now), known, sight, step);
        return next === now.window && length === now.length ? now : { name, window: next, length };
      }),
    );
  };

  const moveWithList = useEffectEvent(move);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list, another window
  useEffect(() => moveWithList(), [all, name]);

  const tops = () => itemTops(all.map(({ id }) => seen.current.heights.get(id))).map((top) => top + seen.current.head);

  return {
    scroll: {
      scrollEventThrottle: 50,
      onScroll: (event) => {
        seen.current.scrolled = event.nativeEvent.contentOffset.y;
        move();
      },
      onLayout: (event) => {
        seen.current.height = event.nativeEvent.layout.height;
        move();
      },
    },
    head: {
      onLayout: (event) => {
        seen.current.head = event.nativeEvent.layout.height;
        move();
      },
    },
    scrolled: () => seen.current.scrolled,
    place: () => {
      const above = tops().filter((top) => top <= seen.current.scrolled);
      const item = all[above.length - 1];
      return item ? { id: item.id, into: seen.current.scrolled - (above.at(-1) ?? 0) } : null;
    },
    topOf: ({ id, into }) => {
      const top = tops()[all.findIndex((item) => item.id === id)];
      return top === undefined ? null : top + into;
    },
    items: all.slice(window.from, window.to),
    window,
    measure: (id, event) => {
      seen.current.heights.set(id, event.nativeEvent.layout.height);
      move();
    },
  };
}
