/*
 * Remembers how far the page is scrolled and measures targets against it. The caller has to give
 * `scrollProps` to the scroll view and `column` to a view around the targets, or `scrollBack` does
 * nothing.
 */
import { type RefObject, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from "react-native";
import { useReducedMotion } from "../../ui/motion/MotionPreferences";

/** Buttons far down the page bring about something further up: `scrollBack` goes there, but never down. */
export function useScrollBack() {
  const scroll = useRef<ScrollView>(null);
  const column = useRef<View>(null);
  // A ref, so scrolling does not render the page again.
  const offset = useRef(0);
  const reduced = useReducedMotion();

  const scrollBack = (target: RefObject<View | null>) => {
    if (!target.current || !column.current) return;
    target.current.measureLayout(column.current, (_left, top) => {
      // With the offset at 800, a target at 120 is scrolled to, while one at 900 is left where it
      // is.
      if (top < offset.current) scroll.current?.scrollTo({ y: top, animated: !reduced });
    });
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  };
  return { scrollProps: { ref: scroll, onScroll, scrollEventThrottle: 100 }, column, scrollBack };
}
