/*
 * Draws a tab's icon in the flat navigation variant, and for the saved tab adds a badge with the
 * count. The count comes from the saved store, and an effect compares it with the last one seen to
 * decide whether to pulse. The whole box is hidden from assistive technology, since TabButton
 * speaks the count in its label.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { Animated, StyleSheet, Text, useAnimatedValue, View } from "react-native";
import { useSavedCount, useSavedStore } from "../../core/guest/savedStore";
import { SoftIcon } from "../icons/SoftIcon";
import { useReducedMotion } from "../motion/MotionPreferences";
import { nativeDriver } from "../motion/nativeDriver";
import { colors, radii, textStyle } from "../tokens";
import { type GuestTab, tabMetrics } from "./appTabs";

type TabIconProps = { tab: GuestTab; selected: boolean };

export function TabIcon({ tab, selected }: TabIconProps) {
  const icon = (
    <SoftIcon name={tab.id} variant="navigation" tone="green" active={selected} size={tabMetrics.iconSize} />
  );
  return (
    <View aria-hidden style={styles.box}>
      {tab.id === "saved" ? <SavedCount>{icon}</SavedCount> : icon}
    </View>
  );
}

/** Carries the number of saved venues and pulses when it grows. */
function SavedCount({ children }: { children: ReactNode }) {
  const count = useSavedCount();
  const loaded = useSavedStore((saved) => saved.loaded);
  const reducedMotion = useReducedMotion();
  const scale = useAnimatedValue(1);
  // A ref, because remembering the last values must not cause another render.
  const seen = useRef({ count, loaded });

  useEffect(() => {
    // Growth counts only if the store was loaded before this change. Going from 0 unloaded to 5
    // loaded stays still; going from 5 to 6 afterwards pulses.
    const grew = seen.current.loaded && count > seen.current.count;
    // Stored before the early return, so that growth passed over under reduced motion isn't played
    // later when that setting changes.
    seen.current = { count, loaded };
    if (!grew || reducedMotion) return;
    const to = (toValue: number, duration: number) =>
      Animated.timing(scale, { toValue, duration, useNativeDriver: nativeDriver });
    // Up to 1.3 in 160 ms and back to 1 in 200 ms, so the icon ends at its normal size.
    Animated.sequence([to(1.3, 160), to(1, 200)]).start();
  }, [count, loaded, reducedMotion, scale]);

  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      {children}
      {count > 0 ? (
        <View style={styles.badge}>
          <Text style={styles.count}>{count > 99 ? "99+" : count}</Text>
        </View>
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { height: 28, alignItems: "center", justifyContent: "center" },
  badge: {
    position: "absolute",
    top: -4,
    left: 18,
    minWidth: 18,
    height: 18,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 4,
    borderRadius: radii.pill,
    backgroundColor: colors.accent,
  },
  count: { ...textStyle("meta", colors.photoText, "700"), lineHeight: 16 },
});
