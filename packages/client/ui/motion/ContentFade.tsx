/*
 * Fades its children in from transparent each time mode changes, and on the first mount if asked.
 * The last mode shown is kept in a ref, and a layout effect compares it with the new one, so
 * opacity drops to 0 before the new content is painted.
 */
import { type ReactNode, useLayoutEffect, useRef } from "react";
import { Animated, type StyleProp, useAnimatedValue, type ViewStyle } from "react-native";
import { useReducedMotion } from "./MotionPreferences";
import { motionCurve } from "./motion";
import { nativeDriver } from "./nativeDriver";

export const CONTENT_FADE_MS = 180;

type ContentFadeProps = {
  /** a change of it fades the content in anew */
  mode: string;
  /** whether the first content fades in too */
  initial?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

export function ContentFade({ mode, initial = false, style, testID, children }: ContentFadeProps) {
  const reduced = useReducedMotion();
  const opacity = useAnimatedValue(initial && !reduced ? 0 : 1);
  const shownMode = useRef<string | null>(null);

  useLayoutEffect(() => {
    // A rerun caused by reduced or initial alone finds the same mode and does not fade.
    const fades = shownMode.current === null ? initial : shownMode.current !== mode;
    shownMode.current = mode;
    if (!fades || reduced) {
      opacity.stopAnimation();
      opacity.setValue(1);
      return;
    }
    opacity.setValue(0);
    const fade = Animated.timing(opacity, {
      toValue: 1,
      duration: CONTENT_FADE_MS,
      easing: motionCurve,
      isInteraction: false,
      useNativeDriver: nativeDriver,
    });
    fade.start();
    // A fade cut short would leave the content half transparent, so it ends at full opacity.
    return () => {
      fade.stop();
      opacity.setValue(1);
    };
  }, [mode, initial, reduced, opacity]);

  return (
    <Animated.View testID={testID} style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
