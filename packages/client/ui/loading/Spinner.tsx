/*
 * Draws the platform's activity indicator in the accent colour; the label is not drawn but names
 * the progress bar to screen readers.
 */
import { ActivityIndicator, type StyleProp, type ViewStyle } from "react-native";
import { colors } from "../tokens";

type SpinnerProps = { label: string; style?: StyleProp<ViewStyle> };

/** Turns while something is loaded, and says what. */
export function Spinner({ label, style }: SpinnerProps) {
  return (
    <ActivityIndicator
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      color={colors.accent}
      style={style}
    />
  );
}
