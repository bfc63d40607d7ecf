/*
 * Draws grey blocks that fade and return while an answer is awaited, announced as one busy
 * progress bar with the given label. The effect runs a phase from 0 to 1 in a loop, and PULSE
 * turns the phase into opacity.
 */
import { useEffect } from "react";
import { Animated, Easing, StyleSheet, useAnimatedValue, View } from "react-native";
import { useReducedMotion } from "../../../ui/motion/MotionPreferences";
import { nativeDriver } from "../../../ui/motion/nativeDriver";
import { colors, radii } from "../../../ui/tokens";
import { kit } from "../kit";

export function Skeleton({ label }: { label: string }) {
  const reduced = useReducedMotion();
  const phase = useAnimatedValue(0);

  // One timing there and back: the platform loops that by itself, but not a sequence of two.
  useEffect(() => {
    // Without the loop the phase stays at 0, where the opacity is 1, so the blocks stand still and
    // full.
    if (reduced) return;
    // The timing is linear because the easing is already in PULSE; easing here as well would bend
    // the curve twice.
    const timing = { toValue: 1, duration: 1400, easing: Easing.linear, isInteraction: false };
    const pulse = Animated.loop(Animated.timing(phase, { ...timing, useNativeDriver: nativeDriver }));
    pulse.start();
    return () => {
      pulse.stop();
      phase.setValue(0);
    };
  }, [reduced, phase]);

  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      accessibilityState={{ busy: true }}
      testID="analytics-loading"
      style={[kit.stack, { opacity: phase.interpolate(PULSE) }]}
    >
      <View style={styles.bone} />
      <View style={styles.bone} />
      <View style={[styles.bone, styles.row]} />
    </Animated.View>
  );
}

const inputRange = Array.from({ length: 17 }, (_, step) => step / 16);
const ease = Easing.inOut(Easing.quad);
/**
 * Opacity is 1 at phase 0, 0.775 at 0.25, 0.55 at 0.5 and 1 again at 1, so the loop restarts
 * without a jump. The 17 points approximate the curve, as interpolation between them is straight.
 */
const PULSE = { inputRange, outputRange: inputRange.map((phase) => 1 - 0.45 * ease(1 - Math.abs(1 - 2 * phase))) };

const styles = StyleSheet.create({
  bone: { height: 190, borderRadius: radii.card, backgroundColor: colors.surfaceTertiary },
  row: { height: 60 },
});
