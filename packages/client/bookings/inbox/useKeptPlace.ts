import { useEffectEvent, useLayoutEffect, useRef } from "react";
import type { Scroller } from "../card/scroller";

/** A list that gave way to a failure comes back where it was left; `name` tells it from other lists. */
export function useKeptPlace({ view, scrolled }: Scroller, name: string, failed: boolean): void {
  const place = useRef({ name, scrolled: 0 });
  const leave = useEffectEvent(() => {
    place.current = { name, scrolled: scrolled() };
  });
  const comeBack = useEffectEvent(() => {
    const { name: left, scrolled: y } = place.current;
    if (left === name && y > 0) view.current?.scrollTo({ y, animated: false });
  });
  // Before the screen is drawn: the failure is short, and the view then scrolls up by itself.
  useLayoutEffect(() => {
    if (!failed) return;
    leave();
    return () => void requestAnimationFrame(comeBack);
  }, [failed]);
}
