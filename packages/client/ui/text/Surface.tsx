/*
 * Draws a card around its children, with a head row of title, subtitle and action when there is
 * something to put in it. The caller's style comes after the card's own, so it can replace the
 * padding, direction or colours.
 */
import type { ReactNode, Ref } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { heading } from "../a11y";
import { colors, radii, shadows, spacing, textStyle } from "../tokens";

export type SurfaceProps = {
  title?: string;
  subtitle?: string;
  action?: ReactNode;
  /**
   * Filled only while there is a title, since the heading isn't rendered without one.
   */
  titleRef?: Ref<Text>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/** A white card, with an optional head row. */
export function Surface({ title, subtitle, action, titleRef, style, testID, children }: SurfaceProps) {
  // The title and the action decide whether there is a head row, so a subtitle shows only together
  // with one of them. With an action alone the text column stays, empty, and takes up the free
  // width before it.
  return (
    <View testID={testID} style={[styles.card, style]}>
      {title || action ? (
        <View style={styles.head}>
          <View style={styles.texts}>
            {title ? (
              <Text ref={titleRef} {...heading(2)} style={textStyle("heading", colors.ink, "700")}>
                {title}
              </Text>
            ) : null}
            {subtitle ? <Text style={textStyle("meta", colors.muted)}>{subtitle}</Text> : null}
          </View>
          {action}
        </View>
      ) : null}
      {children}
    </View>
  );
}

/**
 * An action moves to its own line once it doesn't fit beside the basis of 160 and the column gap
 * of 12.
 */
const styles = StyleSheet.create({
  card: {
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.card,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  head: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: spacing.md, rowGap: spacing.xs },
  // Below this width the action goes under the title.
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 160, gap: spacing.xs / 2 },
});
