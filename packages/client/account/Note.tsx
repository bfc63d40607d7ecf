/*
 * Draws a coloured band with an icon beside an optional title and text. The tone decides the fill
 * and text colour through `plates`, the icon's colour through `iconColors`, and the icon itself
 * when the caller names none.
 */
import { StyleSheet, Text, View } from "react-native";
import { AppIcon } from "../ui/icons/AppIcon";
import type { IconName } from "../ui/icons/iconGlyphs";
import { plates } from "../ui/text/plates";
import { colors, radii, spacing, textStyle } from "../ui/tokens";

type Tone = "fine" | "sky" | "warn" | "danger";

type NoteProps = {
  title?: string;
  text?: string;
  /**
   * Marks the text alone, while `testID` marks the whole band.
   */
  textID?: string;
  tone?: Tone;
  icon?: IconName;
  /** tells what has just happened: read out when the reader pauses */
  live?: boolean;
  testID?: string;
};

/**
 * The `Record` type makes a new tone fail to compile until it has a colour here.
 */
const iconColors: Record<Tone, string> = {
  fine: colors.accent,
  sky: colors.ink,
  warn: colors.warningText,
  danger: colors.danger,
};

/** A band of information between the controls. */
export function Note({ title, text, textID, tone = "sky", icon, live = false, testID }: NoteProps) {
  // Renamed because `text` is already the prop with the words.
  const { fill, text: color } = plates[tone];
  return (
    <View
      accessibilityLiveRegion={live ? "polite" : undefined}
      testID={testID}
      style={[styles.band, { backgroundColor: fill }]}
    >
      <AppIcon name={icon ?? (tone === "fine" ? "check-circle" : "information-outline")} color={iconColors[tone]} />
      <View style={styles.texts}>
        {title ? <Text style={textStyle("body", color, "700")}>{title}</Text> : null}
        {text ? (
          <Text testID={textID} style={textStyle("body", color)}>
            {text}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: "row", gap: spacing.md, padding: spacing.lg, borderRadius: radii.control },
  texts: { flex: 1, gap: spacing.xs },
});
