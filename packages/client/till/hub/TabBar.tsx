/*
 * Draws the tabs of the till setup as a row that wraps, and reports the one pressed. It keeps no
 * state: the caller says which tab is current and learns of a choice through onChoose, so the
 * highlight moves only when new props arrive.
 */
import { StyleSheet, Text, View } from "react-native";
import { FocusPressable } from "../../ui/buttons/press";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import type { TillTab } from "./tillTabs";

type Choose = (tab: TillTab) => void;
/**
 * With `current` undefined no tab is marked as selected.
 */
type TabBarProps = { c: TillTexts; tabs: TillTab[]; current: TillTab | undefined; onChoose: Choose };

export function TabBar({ c, tabs, current, onChoose }: TabBarProps) {
  return (
    <View role="tablist" aria-label={c.tabsLabel} style={styles.bar}>
      {tabs.map((tab) => (
        <Tab key={tab} tab={tab} label={c.tabs[tab]} selected={tab === current} onChoose={onChoose} />
      ))}
    </View>
  );
}

/**
 * Passes its own tab code to onChoose, also when it is selected already, so a second press on the
 * current tab reaches the caller as well.
 */
function Tab({ tab, label, selected, onChoose }: { tab: TillTab; label: string; selected: boolean; onChoose: Choose }) {
  const compact = useLayout().sizeClass === "compact";
  return (
    <FocusPressable
      role="tab"
      aria-label={label}
      aria-selected={selected}
      testID={`till-tab-${tab}`}
      onPress={() => onChoose(tab)}
      style={[styles.tab, compact && styles.packed, selected && styles.tabOn]}
    >
      <Text style={[styles.tabText, selected && styles.tabTextOn]}>{label}</Text>
    </FocusPressable>
  );
}

/**
 * In a list of styles the later one wins: `packed` has to follow `tab` to narrow its padding, and
 * `tabOn` to replace its background.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", flexWrap: "wrap", gap: spacing.xs },
  tab: {
    minHeight: 44,
    minWidth: 44,
    maxWidth: "100%",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: spacing.md,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surface,
  },
  // On a phone the tabs take as few lines as they can, and fill each.
  packed: { flexGrow: 1, paddingHorizontal: spacing.xs },
  tabOn: { backgroundColor: colors.accent },
  tabText: textStyle("meta", colors.ink, "700"),
  tabTextOn: { color: colors.surface },
});
