/*
 * Draws the portal's screens in one stack without headers, whose transitions fade, or are switched
 * off under reduced motion.
 */
import { Stack } from "expo-router";
import { useReducedMotion } from "../ui/motion/MotionPreferences";
import { colors } from "../ui/tokens";

export function PortalStack() {
  const reducedMotion = useReducedMotion();
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        animation: reducedMotion ? "none" : "fade",
        contentStyle: { backgroundColor: colors.background },
      }}
    />
  );
}
