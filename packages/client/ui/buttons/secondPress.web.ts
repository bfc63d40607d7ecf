import type { PressableProps } from "react-native";
import { SECOND_PRESS_MS } from "./SteadyView";

const FINGER = 24;

export const useOwnPress = (onPress: PressableProps["onPress"]) => onPress;

/** When a press takes its own button away, the spot is covered for a moment: a double tap reaches nothing else. */
export function watchSecondPresses(): () => void {
  const watch = ({ target, detail, clientX: x, clientY: y }: MouseEvent) => {
    const button = target instanceof Element ? target.closest("button, [role=button]") : null;
    if (!button || detail === 0) return;
    const observer = new MutationObserver(() => {
      const { left, right, top, bottom } = button.getBoundingClientRect();
      if (x >= left && x <= right && y >= top && y <= bottom) return;
      observer.disconnect();
      cover(x, y);
    });
    observer.observe(document.body, { childList: true, subtree: true });
    setTimeout(() => observer.disconnect(), SECOND_PRESS_MS);
  };
  document.addEventListener("click", watch, true);
  return () => document.removeEventListener("click", watch, true);
}

function cover(x: number, y: number) {
  const spot = document.createElement("div");
  spot.style.cssText = `position:fixed;z-index:99999;left:${x}px;top:${y}px;padding:${FINGER}px;margin:-${FINGER}px`;
  spot.addEventListener("mousedown", (event) => event.preventDefault()); // the focus stays where it is
  document.body.append(spot);
  setTimeout(() => spot.remove(), SECOND_PRESS_MS);
}
