/*
 * Scrolls to the card from layout measurements, which arrive in no fixed order: whichever callback
 * completes the pair does the scrolling.
 */
import { useLocalSearchParams } from "expo-router";
import { useRef } from "react";
import type { LayoutChangeEvent, ScrollView, Text } from "react-native";
import { focusWebHeading } from "../../ui/focus";
import { routeParam } from "../../vorodaze/routes";

/** Brings the two-step card into view, once, when the address asks for it and the card has been drawn. */
export function useScrollToTwoFactor(drawn: boolean) {
  const asked = routeParam(useLocalSearchParams().section) === "two-factor";
  const scroll = useRef<ScrollView>(null);
  const heading = useRef<Text>(null);
  // Each top is relative to its parent, so the scroll offset is their sum: a column at 120 with
  // the card at 480 inside it gives 600. A ref is enough, since nothing drawn depends on it.
  const tops = useRef<{ column?: number; place?: number }>({});
  const scrolled = useRef(false);

  const measured = (part: "column" | "place") => (event: LayoutChangeEvent) => {
    tops.current[part] = event.nativeEvent.layout.y;
    const { column, place } = tops.current;
    if (!asked || !drawn || scrolled.current || column === undefined || place === undefined) return;
    // Set before scrolling, so later layout changes don't pull the user back to the card.
    scrolled.current = true;
    scroll.current?.scrollTo({ y: column + place, animated: false });
    focusWebHeading(heading.current);
  };

  return { scroll, heading, columnLayout: measured("column"), placeLayout: measured("place") };
}
