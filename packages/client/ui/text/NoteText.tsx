import type { ReactNode } from "react";
import { type StyleProp, Text, type TextStyle } from "react-native";
import { colors, textStyle } from "../tokens";

type Tone = "muted" | "warn" | "alert" | "success";

export type NoteTextProps = {
  tone?: Tone;
  /** read out at once when it appears; on by default for the tone "alert" */
  alert?: boolean;
  /** read out when the reader pauses */
  live?: boolean;
  style?: StyleProp<TextStyle>;
  testID?: string;
  children: ReactNode;
};

const toneColors: Record<Tone, string> = {
  muted: colors.muted,
  warn: colors.warningText,
  alert: colors.dangerText,
  // The lighter greens are too faint for small text on white.
  success: colors.brandDark,
};

export function NoteText({ tone = "muted", alert, live = false, style, testID, children }: NoteTextProps) {
  const urgent = alert ?? tone === "alert";
  return (
    <Text
      accessibilityRole={urgent ? "alert" : undefined}
      accessibilityLiveRegion={live ? "polite" : urgent ? "assertive" : undefined}
      testID={testID}
      style={[textStyle("meta", toneColors[tone]), style]}
    >
      {children}
    </Text>
  );
}
