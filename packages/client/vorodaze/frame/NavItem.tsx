/*
 * Draws a single navigation tab: an icon with an optional count on its corner, and a label below.
 * It holds no state; selection, count and width mode all come from the parent. The width mode
 * picks the layout and also decides whether a long label may shrink.
 */
import { StyleSheet, Text, View } from "react-native";
import { FocusPressable } from "../../ui/buttons/press";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import type { FrameTab } from "./frameTabs";

type NavItemProps = {
  tab: FrameTab;
  selected: boolean;
  /** What waits behind the tab; nothing shows for 0. */
  badge: { count: number; spoken: string; testID: string } | undefined;
  /**
   * Each value names a style in `widths`, so a new mode needs an entry there too. Only "equal"
   * lets the label shrink, down to 0.8 of its size.
   */
  width: "rail" | "equal" | "byLabel";
  onPress: () => void;
};

export function NavItem({ tab, selected, badge, width, onPress }: NavItemProps) {
  // A missing badge and a count of 0 both become null, so the tab is read out by its plain label.
  // With 120 waiting the badge shows "99+", while the spoken text is used as given.
  const waiting = badge && badge.count > 0 ? badge : null;
  return (
    <FocusPressable
      accessibilityRole="tab"
      accessibilityLabel={waiting?.spoken ?? tab.label}
      accessibilityState={{ selected }}
      onPress={onPress}
      style={[styles.item, widths[width]]}
      testID={`vorodaze-nav-${tab.key}`}
    >
      <View>
        <SoftIcon name={tab.icon} size={26} variant="navigation" tone="green" active={selected} />
        {waiting ? (
          <View style={styles.badge} testID={waiting.testID}>
            <Text allowFontScaling={false} style={styles.count}>
              {waiting.count > 99 ? "99+" : waiting.count}
            </Text>
          </View>
        ) : null}
      </View>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit={width === "equal"}
        minimumFontScale={0.8}
        style={[styles.label, selected && styles.selected]}
      >
        {tab.label}
      </Text>
    </FocusPressable>
  );
}

const widths = StyleSheet.create({
  rail: { width: 92, minHeight: 68 },
  // A browser does not shrink a label to fit: there a long one widens its tab.
  equal: { flex: 1, minWidth: "auto", minHeight: 56 },
  byLabel: { flexGrow: 1, flexShrink: 1, minWidth: 0, minHeight: 56 },
});

/**
 * The badge is 18 high whatever the font setting, which is why its count ignores font scaling. Its
 * width is only a minimum, so "99+" can stretch it.
 */
const styles = StyleSheet.create({
  item: {
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.xs,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
  },
  label: { ...textStyle("tileLabel", colors.muted), maxWidth: "100%", textAlign: "center" },
  selected: { color: colors.accentText, fontWeight: "700" },
  badge: {
    position: "absolute",
    top: -3,
    left: 15,
    minWidth: 18,
    height: 18,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 5,
    borderRadius: radii.pill,
    backgroundColor: colors.danger,
  },
  count: { ...textStyle("tileLabel", colors.surface, "700"), fontSize: 11, lineHeight: 14 },
});
