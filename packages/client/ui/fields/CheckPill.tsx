/*
 * Fills the leading slot of a Pill with a check while it is selected and passes the other props
 * on.
 */
import { StyleSheet } from "react-native";
import { AppIcon } from "../icons/AppIcon";
import { colors, spacing } from "../tokens";
import { Pill, type PillProps } from "./Pill";

export type CheckPillProps = Omit<PillProps, "before">;

/** A pill that shows a check while it is chosen. */
export function CheckPill({ style, ...pill }: CheckPillProps) {
  const check = pill.selected ? <AppIcon name="check" size={18} color={colors.surface} /> : null;
  // The caller's style comes last, so it can override the width limits and the padding.
  return <Pill {...pill} before={check} style={[styles.pill, style]} />;
}

const styles = StyleSheet.create({ pill: { minWidth: 48, maxWidth: "100%", paddingHorizontal: spacing.md } });
