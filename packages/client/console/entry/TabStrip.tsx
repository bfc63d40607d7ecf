/*
 * Draws the tabs in a row that scrolls sideways, with a chevron at the right edge while more of
 * them lie beyond it. Layout and scroll events feed three widths into state, and the chevron is
 * worked out from them on each render. Pressing a tab reports the choice and moves that tab
 * towards the middle.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { selectionButton } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useManage } from "../manageContext";
import type { ModeTab } from "./modeTabs";

type TabStripProps = { tabs: ModeTab[]; chosen: ModeTab; choose: (tab: ModeTab) => void };

export function TabStrip({ tabs, chosen, choose }: TabStripProps) {
  const { copy } = useManage();
  const [shown, setShown] = useState(0);
  const [whole, setWhole] = useState(0);
  // With 300 shown of a whole 500, 200 is still hidden at the start and the chevron stands;
  // scrolled by 200, nothing is left and it goes. Until the first layout shown is 0, which keeps
  // it away.
  const [scrolled, setScrolled] = useState(0);
  // The window's edge may fall between two tabs, and then nothing else tells that there are more.
  const more = shown > 0 && whole - shown - scrolled > spacing.md;
  const strip = useRef<ScrollView>(null);
  // The middle of each tab in the scrolled content. It is read on a press and not while drawing,
  // so a ref does and measuring causes no render.
  const middles = useRef(new Map<ModeTab, number>());
  const press = (tab: ModeTab) => {
    choose(tab);
    // A tab with its middle at 400 in a window of 300 scrolls to 250, which puts it in the centre.
    // A tab not measured yet counts as 0.
    strip.current?.scrollTo({ x: (middles.current.get(tab) ?? 0) - shown / 2, animated: false });
  };
  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        role="group"
        aria-label={copy.sectionsLabel}
        onLayout={({ nativeEvent }) => setShown(nativeEvent.layout.width)}
        onContentSizeChange={setWhole}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.x)}
        scrollEventThrottle={100}
      >
        {tabs.map((tab) => (
          <FocusPressable
            key={tab}
            {...selectionButton(tab === chosen)}
            onLayout={({ nativeEvent: { layout } }) => middles.current.set(tab, layout.x + layout.width / 2)}
            onPress={() => press(tab)}
            style={styles.tab}
            testID={`manage-tab-${tab}`}
          >
            <Text style={textStyle("button", tab === chosen ? colors.ink : colors.muted)}>{copy.sections[tab]}</Text>
            {tab === chosen ? <View style={styles.mark} /> : null}
          </FocusPressable>
        ))}
      </ScrollView>
      {more ? (
        <View style={styles.more}>
          <AppIcon name="chevron-right" size={20} color={colors.muted} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The chevron lies over the strip, so it lets touches through to the tab beneath. The mark's
 * bottom of -2 puts it over the tab's transparent border of 2.
 */
const styles = StyleSheet.create({
  more: {
    position: "absolute",
    top: 0,
    right: 0,
    height: 44,
    justifyContent: "center",
    backgroundColor: colors.background,
    pointerEvents: "none",
  },
  strip: { borderBottomWidth: 1, borderBottomColor: colors.surfaceTertiary },
  tab: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: spacing.sm,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  mark: {
    position: "absolute",
    left: spacing.sm,
    right: spacing.sm,
    bottom: -2,
    height: 3,
    borderRadius: radii.pill,
    backgroundColor: colors.accent,
  },
});
