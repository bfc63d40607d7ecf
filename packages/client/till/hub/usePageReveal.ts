import { useRef, useState } from "react";
import type {
  HostInstance,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from "react-native";
import { useReducedMotion } from "../../ui/motion/MotionPreferences";
import { spacing } from "../../ui/tokens";

/** Where to scroll so that `y` shows; null when it stands in the upper half of the view already. */
export function revealOffset(y: number, offset: number, height: number): number | null {
  if (height <= 0 || (y >= offset && y <= offset + height / 2)) return null;
  return Math.max(0, y - spacing.md);
}

/** What a scrolling page needs to bring one of its elements into view. */
export function usePageReveal() {
  const page = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [height, setHeight] = useState(0);
  const animated = !useReducedMotion();

  /** `above` is what must show above the element too. */
  const reveal = (element: HostInstance | null | undefined, above = 0) => {
    if (!element) return;
    page.current?.getNativeScrollRef()?.measureInWindow((_left, pageTop, _width, pageHeight) =>
      element.measureInWindow((_x, top, width) => {
        // A form of a hidden tab closes too when its answer comes.
        if (width === 0) return;
        const y = revealOffset(offset.current + top - pageTop - above, offset.current, pageHeight);
        if (y !== null) page.current?.scrollTo({ y, animated });
      }),
    );
  };

  const scrollProps = {
    ref: page,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
  return { reveal, scrollProps, height };
}
