/*
 * Draws the guest tabs as a column at the side of the window, in a narrow form with labels below
 * the icons or a wide one with labels beside them. The wide flag decides the rail's width, its
 * right padding, the tab style and the label's place together, so these can't disagree. The
 * selection comes from activeTab alone; a press either calls onSelect or replaces the route, not
 * both.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { colors, layoutWidths, radii, spacing } from "../tokens";
import { appTabs, type GuestTabId, tabHref } from "./appTabs";
import { TabButton } from "./TabButton";

type SideNavRailProps = {
  activeTab?: GuestTabId | null;
  wide?: boolean;
  /** Takes the place of the navigation to the tab's route. */
  onSelect?: (tab: GuestTabId) => void;
};

export function SideNavRail({ activeTab = null, wide = false, onSelect }: SideNavRailProps) {
  const insets = useSafeAreaInsets();
  // The safe area is added to the spacing here, while the bottom bar takes the larger of the two.
  // The left inset lies inside the fixed width, so it narrows the tabs and leaves the rail's width
  // as it is. The right edge borders the content and needs no inset.
  const edges = {
    width: wide ? layoutWidths.sidebar : layoutWidths.rail,
    paddingTop: insets.top + spacing.lg,
    paddingBottom: insets.bottom + spacing.lg,
    paddingLeft: insets.left + spacing.sm,
    paddingRight: wide ? spacing.md : spacing.sm,
  };
  return (
    <View accessibilityRole="tablist" style={[styles.rail, edges]} testID="side-nav">
      {appTabs.map((tab) => (
        <TabButton
          key={tab.id}
          tab={tab}
          selected={tab.id === activeTab}
          beside={wide}
          onPress={() => (onSelect ? onSelect(tab.id) : router.replace(tabHref(tab)))}
          style={(pressed) => [wide ? styles.wideTab : styles.tab, pressed && styles.pressed]}
          testID={`side-tab-${tab.id}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rail: {
    flexShrink: 0,
    gap: spacing.xs,
    backgroundColor: colors.surface,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: colors.border,
  },
  tab: { minHeight: 64, alignItems: "center", justifyContent: "center", borderRadius: radii.control },
  wideTab: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    paddingHorizontal: spacing.md,
    borderRadius: radii.control,
  },
  pressed: { opacity: 0.7 },
});
