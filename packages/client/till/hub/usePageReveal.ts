import { useRef, useState } from "react";
import type {
  HostInstance,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
} from "react-native";
import type { PageSight } from "../../ui/lists/pageSight";
import { useReducedMotion } from "../../ui/motion/MotionPreferences";
import { spacing } from "../../ui/tokens";

/** Where to scroll so that `y` shows; null when it stands in the upper half of the view already. */
export function revealOffset(y: number, offset: number, height: number): number | null {
  if (height <= 0 || (y >= offset && y <= offset + height / 2)) return null;
  return Math.max(0, y - spacing.md);
}

/** What a scrolling page needs to bring one of its elements into view, and to tell its long lists what is in sight. */
export function usePageReveal() {
  const page = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [height, setHeight] = useState(0);
  const animated = !useReducedMotion();

  const [watching] = useState(() => new Set<() => void>());
  const [sight] = useState<PageSight>(() => ({
    measure: (element, found) =>
      page.current?.getNativeScrollRef()?.measureInWindow((_left, pageTop, _width, pageHeight) =>
        element?.measureInWindow((_x, top, width) => {
          if (width > 0) found(top - pageTop, pageHeight);
        }),
      ),
    watch: (look) => {
      watching.add(look);
      return () => watching.delete(look);
    },
  }));
  const tellLists = () => {
    for (const look of watching) look();
  };

  /** `above` is what must show above the element too. A form of a hidden tab, which may close as well, moves nothing. */
  const reveal = (element: HostInstance | null | undefined, above = 0) =>
    sight.measure(element ?? null, (top, pageHeight) => {
      const y = revealOffset(offset.current + top - above, offset.current, pageHeight);
      if (y !== null) page.current?.scrollTo({ y, animated });
    });

  const scrollProps = {
    ref: page,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
      tellLists();
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      setHeight(nativeEvent.layout.height);
      tellLists();
    },
  };
  return { reveal, sight, scrollProps, height };
}
