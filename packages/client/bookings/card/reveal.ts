import type { RefObject } from "react";
import type { View } from "react-native";
import type { Scroller } from "./scroller";

/** Scrolls as little as it takes to bring a whole view into sight. */
export function reveal(view: RefObject<View | null>, scroller: Scroller | null, animated: boolean): void {
  scroller?.view.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
    view.current?.measureInWindow((_viewX, viewTop, _viewWidth, viewHeight) => {
      const hidden = Math.min(viewTop + viewHeight - (top + height), viewTop - top);
      if (hidden > 0) scroller.view.current?.scrollTo({ y: scroller.scrolled() + hidden, animated });
    });
  });
}
