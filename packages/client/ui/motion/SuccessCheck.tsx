/*
 * Grows and fades its children in on mount, with one progress value driving both opacity and
 * scale. Under reduced motion, or with play off, progress is set to 1 and the mark stands at full
 * size from the start.
 */
import { type ReactNode, useEffect } from "react";
import { Animated, type StyleProp, useAnimatedValue, type ViewStyle } from "react-native";
import { useReducedMotion } from "./MotionPreferences";
import { motionCurve } from "./motion";
import { nativeDriver } from "./nativeDriver";

export const SUCCESS_CHECK_MS = 220;

type SuccessCheckProps = { play?: boolean; style?: StyleProp<ViewStyle>; testID?: string; children: ReactNode };

/** Pops a confirmation mark into view when it is first shown. */
export function SuccessCheck({ play = true, style, testID, children }: SuccessCheckProps) {
  const still = useReducedMotion() || !play;
  const progress = useAnimatedValue(still ? 1 : 0);

  useEffect(() => {
    if (still) {
      progress.stopAnimation();
      progress.setValue(1);
      return;
    }
    const pop = Animated.timing(progress, {
      toValue: 1,
      duration: SUCCESS_CHECK_MS,
      easing: motionCurve,
      isInteraction: false,
      useNativeDriver: nativeDriver,
    });
    pop.start();
    // Stopping alone would leave the mark small and faint, so it jumps to its final look.
    return () => {
      pop.stop();
      progress.setValue(1);
    };
  }, [still, progress]);

  // Halfway, at progress 0.5, the mark has scale 0.8 and opacity 0.5.
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] });
  return (
    <Animated.View aria-hidden testID={testID} style={[style, { opacity: progress, transform: [{ scale }] }]}>
      {children}
    </Animated.View>
  );
}
