/*
 * Draws the row of tabs and reports a press through a callback, holding no selection of its own.
 * Which tabs appear, and which of them belong to the owner, is settled by tabEntries; the layout
 * depends on the width and the font scale.
 */
import { StyleSheet, Text, useWindowDimensions, View } from "react-native";
import type { AnalyticsTab, SectionAccess } from "../../core/api/reports/analytics";
import { selectionButton } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { colors, radii, shadows, spacing, textStyle } from "../../ui/tokens";
import type { AnalyticsCopy } from "../kit/copy/analyticsCopy";
import { LockMark } from "../kit/parts/LockMark";
import { tabEntries } from "./tabEntries";

type SectionTabsProps = {
  copy: AnalyticsCopy;
  /**
   * Undefined until the server answers; the row then offers every known tab, none of them locked.
   */
  sections: readonly SectionAccess[] | undefined;
  tab: AnalyticsTab;
  wide: boolean;
  /** said of a Control tab that only the owner opens */
  ownerLock?: string | null;
  hideRole: boolean;
  onChoose: (tab: AnalyticsTab) => void;
};

export function SectionTabs({ copy, sections, tab, wide, ownerLock, hideRole, onChoose }: SectionTabsProps) {
  const { width, fontScale } = useWindowDimensions();
  // Width measured in units of the user's text size. A 390 wide window at font scale 1.5 leaves
  // 260, below 300, so the tabs wrap; at scale 1 it leaves 390 and they stay in one row.
  const room = width / fontScale;
  const type = wide ? "button" : room < 375 ? "tileLabel" : "meta";
  return (
    <View
      role="navigation"
      accessibilityLabel={copy.tabsLabel}
      testID="analytics-tabs"
      style={[styles.band, wide && styles.hugging, room < 300 && styles.twoRows]}
    >
      {tabEntries(sections, hideRole).map(({ id, ownersOnly }) => {
        const selected = id === tab;
        // Both are needed: tabEntries marks the tab as closed by role, and the caller passes the
        // words only where Control is on. A locked tab can still be pressed, and its page explains
        // why it is closed.
        const locked = ownersOnly && Boolean(ownerLock);
        return (
          <FocusPressable
            key={id}
            {...selectionButton(selected)}
            accessibilityLabel={locked ? `${copy.tabs[id]}, ${ownerLock}` : copy.tabs[id]}
            onPress={() => onChoose(id)}
            testID={`analytics-tab-${id}`}
            style={[styles.tab, room < 300 && styles.third, wide && styles.roomy, selected && styles.selected]}
          >
            <Text numberOfLines={1} style={textStyle(type, selected ? colors.surface : colors.ink, "600")}>
              {copy.tabs[id]}
            </Text>
            {locked ? <LockMark on={selected} /> : null}
          </FocusPressable>
        );
      })}
    </View>
  );
}

/**
 * The band's radius exceeds a tab's by its padding of 2, which keeps the corners parallel. With a
 * basis of 30% three tabs fit in a row and a fourth would need 120%, so five tabs make rows of
 * three and two, and flexGrow fills the space left.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    padding: 2,
    borderRadius: radii.control + 2,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  hugging: { alignSelf: "flex-start", maxWidth: "100%" },
  twoRows: { flexWrap: "wrap" },
  third: { flexBasis: "30%" },
  tab: {
    minHeight: 44,
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 3,
    borderRadius: radii.control,
  },
  roomy: { paddingHorizontal: spacing.md },
  selected: { backgroundColor: colors.accent },
});
