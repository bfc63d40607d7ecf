import { type RefObject, useEffectEvent, useLayoutEffect, useRef } from "react";
import type { ScrollView, ScrollViewProps } from "react-native";
import type { ListPlace } from "../../../ui/lists/listWindow";
import type { WindowedList } from "../../../ui/lists/useListWindow";

/** Panels that were open on the cards read their content again, and the cards grow with it. */
const SETTLING_MS = 2_000;

/**
 * A list that gave way to a failure comes back at the booking where it was left; `name` tells it from other lists.
 * The answer goes to the ScrollView.
 */
export function useKeptPlace(
  view: RefObject<ScrollView | null>,
  list: Pick<WindowedList<unknown>, "place" | "topOf">,
  name: string,
  failed: boolean,
): Pick<ScrollViewProps, "onContentSizeChange" | "onTouchStart"> {
  const left = useRef<{ name: string; place: ListPlace | null; until: number } | null>(null);
  const goBack = () => {
    const kept = left.current;
    const y = kept?.place && kept.name === name && Date.now() < kept.until ? list.topOf(kept.place) : null;
    if (y !== null) view.current?.scrollTo({ y, animated: false });
  };
  const leave = useEffectEvent(() => {
    left.current = { name, place: list.place(), until: 0 };
  });
  const comeBack = useEffectEvent(() => {
    if (left.current) left.current.until = Date.now() + SETTLING_MS;
    goBack();
  });
  // Before the screen is drawn: the failure is short, and the view then scrolls up by itself.
  useLayoutEffect(() => {
    if (!failed) return;
    leave();
    return () => void requestAnimationFrame(comeBack);
  }, [failed]);

  return {
    onContentSizeChange: () => void requestAnimationFrame(goBack),
    onTouchStart: () => {
      if (!failed) left.current = null;
    },
  };
}
