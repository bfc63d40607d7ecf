/*
 * Draws the guest tabs as a row of equal buttons, no wider than the phone layout. Each entry of
 * appTabs becomes a TabButton, and the one whose id equals activeTab is shown as selected; null
 * selects none. The bar keeps no selection of its own: a press only reports and navigates, and the
 * highlight moves when the caller passes another activeTab.
 */
import { router } from "expo-router";
import { StyleSheet, View } from "react-native";
import { colors, layoutWidths, radii, spacing } from "../tokens";
import { appTabs, type GuestTabId, tabBarPadding, tabHref } from "./appTabs";
import { TabButton } from "./TabButton";

type BottomNavBarProps = {
  activeTab?: GuestTabId | null;
  onNavigate?: (tab: GuestTabId) => void;
  /**
   * Replaces the normal bottom padding when it is larger, rather than adding to it. At 0 the bar
   * keeps a minimum height of 80.
   */
  bottomInset?: number;
};

export function BottomNavBar({ activeTab = null, onNavigate, bottomInset = 0 }: BottomNavBarProps) {
  return (
    <View accessibilityRole="tablist" style={[styles.bar, tabBarPadding(bottomInset)]} testID="bottom-nav-bar">
      {appTabs.map((tab) => (
        <TabButton
          key={tab.id}
          tab={tab}
          selected={tab.id === activeTab}
          onPress={() => {
            // The callback runs first and doesn't stop the navigation, unlike onSelect in
            // SideNavRail. Replacing the route keeps tab switches from piling up in the history.
            onNavigate?.(tab.id);
            router.replace(tabHref(tab));
          }}
          style={(pressed) => [styles.tab, pressed && styles.pressed]}
          testID={`bottom-tab-${tab.id}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: "100%",
    maxWidth: layoutWidths.phone,
    alignSelf: "center",
    flexDirection: "row",
    paddingHorizontal: spacing.xs,
    backgroundColor: colors.surface,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
  },
  tab: {
    flex: 1,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.control,
  },
  pressed: { backgroundColor: colors.surfaceSecondary },
});
