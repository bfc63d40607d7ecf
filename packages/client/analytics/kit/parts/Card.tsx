/*
 * Puts its children on the shared `Surface`, with more padding where the side navigation shows;
 * the caller's `style` comes last and can override that padding.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Surface } from "../../../ui/text/Surface";
import { spacing } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";

type CardProps = { style?: StyleProp<ViewStyle>; testID?: string; children: ReactNode };

export function Card({ style, testID, children }: CardProps) {
  const { sideNav } = useLayout();
  return (
    <Surface testID={testID} style={[sideNav && styles.roomy, style]}>
      {children}
    </Surface>
  );
}

const styles = StyleSheet.create({ roomy: { padding: spacing.xl } });
