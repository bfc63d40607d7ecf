/*
 * Draws the bar at the top of a page: a back button, then the title with an optional line below
 * it. The bar doesn't navigate by itself but calls `onBack`.
 */
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import { IconButton } from "../../ui/buttons/IconButton";
import { PageHeading } from "../../ui/text/PageHeading";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import type { PageTarget } from "../routes";
import type { ShellTexts } from "../shellCopy";

export type FrameHead = {
  title?: string;
  /**
   * Shown only together with a title; a lead on its own is not drawn.
   */
  lead?: string;
  /** Where the back button leads when there is no page to go back to. */
  parent?: PageTarget;
};

/** About as wide as the longest word of a title. */
const TITLE_WORD = 240;

type PageHeadBarProps = { head: FrameHead; copy: ShellTexts; onBack: () => void };

export function PageHeadBar({ head, copy, onBack }: PageHeadBarProps) {
  const { sideNav } = useLayout();
  // The title's starting width grows with the user's font size: 240 at scale 1, 360 at 1.5. When
  // that no longer fits beside the button, the texts wrap onto their own row instead of being
  // squeezed.
  const { fontScale } = useWindowDimensions();
  return (
    <View style={[styles.bar, sideNav && styles.wide]}>
      <IconButton
        icon="arrow-left"
        label={copy.back}
        onPress={onBack}
        style={{ backgroundColor: colors.surface }}
        testID="vorodaze-back"
      />
      {head.title ? (
        <View style={[styles.texts, { flexBasis: TITLE_WORD * fontScale }]}>
          <PageHeading style={styles.title}>{head.title}</PageHeading>
          {head.lead ? <Text style={styles.lead}>{head.lead}</Text> : null}
        </View>
      ) : null}
    </View>
  );
}

/**
 * `flexWrap` on the bar is what lets the texts move below the button, and `flexGrow` then has them
 * fill the row.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-start",
    gap: spacing.md,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xs,
  },
  wide: { paddingHorizontal: spacing.xxl },
  texts: { flexGrow: 1, flexShrink: 1, gap: spacing.xs, paddingTop: spacing.xs },
  title: textStyle("title"),
  lead: textStyle("body", colors.muted),
});
