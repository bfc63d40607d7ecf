/*
 * Draws a row with an icon and texts, which is a button if `onPress` is given and a plain view
 * read as one stop if not. A row's outer view carries the rule, the fill and the selected colour,
 * while the inner part carries the press, the label and the testID. `RowGroup` puts rows on one
 * rounded card.
 */
import type { ReactNode, Ref } from "react";
import { StyleSheet, Text, View } from "react-native";
import { selectionButton } from "../../../ui/a11y";
import { FocusPressable } from "../../../ui/buttons/press";
import { AppIcon } from "../../../ui/icons/AppIcon";
import type { SoftIconName } from "../../../ui/icons/SoftIcon";
import { colors, radii, shadows, spacing, textStyle } from "../../../ui/tokens";
import { kit } from "../kit";
import { IconTile } from "./IconTile";
import { spoken } from "./spoken";

export type RowProps = {
  icon?: SoftIconName;
  title: string;
  sub?: string | null;
  /**
   * Spoken in place of the title and sub, but used only by a pressable row.
   */
  said?: string;
  onPress?: () => void;
  /** given where the press shows something beside the row instead of opening a page */
  selected?: boolean;
  /** stands beside the pressable part, never inside it */
  action?: ReactNode;
  /**
   * Without it the row gets `kit.ruled`, so set it on the top row of a group.
   */
  first?: boolean;
  fill?: boolean;
  testID?: string;
  /**
   * Reaches the pressable part; a row without `onPress` leaves it unattached.
   */
  rowRef?: Ref<View>;
};

/**
 * Title "Sales" and sub "By day" are spoken as "Sales. By day". `selected` has three cases:
 * undefined makes an ordinary button, while false and true both add the selection props, so an
 * unselected choice is still announced as a choice. An `action` replaces the chevron and is drawn
 * only when the row has an `onPress`.
 */
export function Row({ icon, title, sub, said, onPress, selected, action, first, fill, testID, rowRef }: RowProps) {
  const label = sub ? `${title}. ${sub}` : title;
  const content = (
    <>
      <IconTile icon={icon} />
      <View style={kit.grow}>
        <Text style={styles.title}>{title}</Text>
        {sub ? <Text style={kit.meta}>{sub}</Text> : null}
      </View>
    </>
  );
  return (
    <View style={[styles.row, !first && kit.ruled, fill && styles.fill, selected && styles.selected]}>
      {onPress ? (
        <FocusPressable
          ref={rowRef}
          accessibilityRole="button"
          {...(selected !== undefined && selectionButton(selected))}
          accessibilityLabel={said ?? label}
          onPress={onPress}
          testID={testID}
          style={styles.main}
        >
          {content}
          {action ? null : <AppIcon name="chevron-right" size={20} color={colors.muted} />}
        </FocusPressable>
      ) : (
        <View {...spoken(label)} testID={testID} style={styles.main}>
          {content}
        </View>
      )}
      {onPress && action ? <View style={styles.action}>{action}</View> : null}
    </View>
  );
}

/**
 * Hidden overflow cuts the colour of a selected row along the card's round corners.
 */
export function RowGroup({ fill, children }: { fill?: boolean; children: ReactNode }) {
  return <View style={[styles.group, fill && styles.fill]}>{children}</View>;
}

const styles = StyleSheet.create({
  group: { overflow: "hidden", borderRadius: radii.card, backgroundColor: colors.surface, ...shadows.card },
  // Rather than squeeze the texts, an action goes under them.
  row: { flexDirection: "row", flexWrap: "wrap" },
  fill: { flexGrow: 1 },
  selected: { backgroundColor: colors.accentPale },
  main: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 200,
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    paddingHorizontal: spacing.lg - 2,
    paddingVertical: spacing.sm,
    borderRadius: radii.card,
    borderWidth: 2,
    borderColor: "transparent",
  },
  title: textStyle("body", colors.ink, "600"),
  action: { justifyContent: "center", marginLeft: "auto", paddingRight: spacing.lg, paddingVertical: spacing.sm },
});
