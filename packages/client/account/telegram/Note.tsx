/*
 * Draws an icon beside an optional title and text on a coloured band, and the tone chooses the
 * fill, the text colour and the icon colour.
 */
import { StyleSheet, Text, View } from "react-native";
import { AppIcon } from "../../ui/AppIcon";
import type { IconName } from "../../ui/iconGlyphs";
import { plates } from "../../ui/plates";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";

type Tone = "sky" | "warn" | "danger";

/**
 * A title or text that is absent or empty is left out, with no blank line in its place.
 */
type NoteProps = { title?: string; text?: string; tone?: Tone; icon?: IconName; testID?: string };

/**
 * A new tone needs an entry here and one in plates, because the component looks up both by the
 * same name.
 */
const iconColors: Record<Tone, string> = { sky: colors.ink, warn: colors.warningText, danger: colors.danger };

/** A band of information between the controls. */
export function Note({ title, text, tone = "sky", icon = "information-outline", testID }: NoteProps) {
  const { fill, text: color } = plates[tone];
  return (
    <View testID={testID} style={[styles.band, { backgroundColor: fill }]}>
      <AppIcon name={icon} size={20} color={iconColors[tone]} style={styles.icon} />
      <View style={styles.texts}>
        {title ? <Text style={textStyle("body", color, "700")}>{title}</Text> : null}
        {text ? <Text style={textStyle("body", color)}>{text}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { flexDirection: "row", gap: spacing.md, padding: spacing.lg, borderRadius: radii.control },
  icon: { marginTop: 1 },
  texts: { flex: 1, gap: spacing.xs },
});
