import { createContext, type ReactNode, use, useEffect, useState } from "react";
import { AccessibilityInfo } from "react-native";

const ReducedMotion = createContext(true);

/** Whether animations are to be left out; true until the system has said otherwise. */
export function useReducedMotion(): boolean {
  return use(ReducedMotion);
}

export function MotionPreferences({ children }: { children: ReactNode }) {
  const [reduced, setReduced] = useState(true);
  useEffect(() => {
    // A change event that comes before the first answer is newer than that answer.
    let answerCounts = true;
    const changes = AccessibilityInfo.addEventListener("reduceMotionChanged", (now) => {
      answerCounts = false;
      setReduced(now);
    });
    AccessibilityInfo.isReduceMotionEnabled().then(
      (now) => {
        if (answerCounts) setReduced(now);
      },
      () => {},
    );
    return () => {
      answerCounts = false;
      changes.remove();
    };
  }, []);
  return <ReducedMotion value={reduced}>{children}</ReducedMotion>;
}
