import { type ReactNode, use, useEffect, useEffectEvent, useRef } from "react";
import type { View } from "react-native";
import { useReducedMotion } from "../../ui/motion/MotionPreferences";
import { reveal } from "./reveal";
import { ScrollerContext } from "./scroller";
import { TintedBox } from "./TintedBox";

/** Asks before an answer that the guest will feel. It opens below the buttons, perhaps out of sight. */
export function QuestionBox({ testID, children }: { testID: string; children: ReactNode }) {
  const box = useRef<View>(null);
  const scroller = use(ScrollerContext);
  const still = useReducedMotion();
  const show = useEffectEvent(() => reveal(box, scroller, !still));
  useEffect(() => {
    const frame = requestAnimationFrame(show);
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <TintedBox ref={box} tint="warning" testID={testID}>
      {children}
    </TintedBox>
  );
}
