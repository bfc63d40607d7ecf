/*
 * Draws a choice as a wide tile: a picture or an icon at the left, the label, and a circle at the
 * right that is filled with a check when selected. The caller owns the selection and gets the
 * presses. Only the focus is kept here, for the colour of the border.
 */
import { useState } from "react";
import { type ImageSourcePropType, Pressable, StyleSheet, Text, View } from "react-native";
import { radioChecked } from "../a11y";
import { AppIcon } from "../icons/AppIcon";
import { IllustratedIcon, type Illustration } from "../icons/IllustratedIcon";
import type { IconName } from "../icons/iconGlyphs";
import { useReducedMotion } from "../motion/MotionPreferences";
import { colors, radii, spacing, textStyle, tileRadius } from "../tokens";

type SelectionTileProps = {
  label: string;
  selected: boolean;
  onPress: () => void;
  /**
   * Takes precedence over `icon`, which is drawn only when there is no picture.
   */
  imageSource?: ImageSourcePropType;
  /**
   * Passed on with the picture, so it has no effect on a tile that shows an icon.
   */
  illustration?: Illustration;
  icon?: IconName;
  /**
   * The background behind the picture or icon while the tile is not selected; a selected one takes
   * the accent colour instead.
   */
  tone?: string;
};

/**
 * Side of the square at the left. The picture is drawn at the same size and the corner radius is
 * derived from it, so the three change together.
 */
const HOLDER = 38;

/** A full-width choice with a picture or an icon, and a check mark. */
export function SelectionTile(props: SelectionTileProps) {
  const {
    label,
    selected,
    onPress,
    imageSource,
    illustration = "all",
    icon = "star",
    tone = colors.accentSoft,
  } = props;
  const [focused, setFocused] = useState(false);
  // A press dims the tile in any case; the slight shrinking is left out when reduced motion is
  // asked for.
  const reduced = useReducedMotion();
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityState={{ selected }}
      {...radioChecked(selected)}
      onPress={onPress}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      style={({ pressed }) => [
        styles.tile,
        selected && styles.selected,
        focused && styles.focused,
        pressed && styles.pressed,
        pressed && !reduced && styles.shrunk,
      ]}
    >
      <View style={[styles.holder, { backgroundColor: selected ? colors.accent : tone }]}>
        {imageSource ? (
          <IllustratedIcon source={imageSource} illustration={illustration} size={HOLDER} />
        ) : (
          <AppIcon name={icon} color={selected ? colors.surface : colors.ink} />
        )}
      </View>
      <Text style={[textStyle("body", colors.ink, "600"), styles.label]}>{label}</Text>
      <View style={[styles.check, selected && styles.checked]}>
        {selected ? <AppIcon name="check" size={15} color={colors.surface} /> : null}
      </View>
    </Pressable>
  );
}

/**
 * `focused` is listed after `selected`, so the ink border replaces the accent one while the pale
 * background stays. The circle for the check is drawn even when empty, which keeps the label's
 * width the same in both states: its 22 less a border of 1.5 on both sides leaves 19, so the check
 * of 15 has 2 around it.
 */
const styles = StyleSheet.create({
  tile: {
    width: "100%",
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: colors.border,
    backgroundColor: colors.surface,
    outlineWidth: 0,
  },
  selected: { borderColor: colors.accent, backgroundColor: colors.accentPale },
  focused: { borderColor: colors.ink },
  pressed: { opacity: 0.85 },
  shrunk: { transform: [{ scale: 0.99 }] },
  holder: {
    width: HOLDER,
    height: HOLDER,
    flexShrink: 0,
    marginRight: spacing.md,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: tileRadius(HOLDER),
  },
  label: { flex: 1 },
  check: {
    width: 22,
    height: 22,
    flexShrink: 0,
    marginLeft: spacing.sm,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    borderWidth: 1.5,
    borderColor: colors.border,
  },
  checked: { borderColor: colors.accent, backgroundColor: colors.accent },
});
