import { ScrollView, StyleSheet, Text, View } from "react-native";
import { selectionButton } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useManage } from "../manageContext";
import type { ModeTab } from "./modeTabs";

type TabStripProps = { tabs: ModeTab[]; chosen: ModeTab; choose: (tab: ModeTab) => void };

export function TabStrip({ tabs, chosen, choose }: TabStripProps) {
  const { copy } = useManage();
  return (
    <ScrollView horizontal role="group" aria-label={copy.sectionsLabel} style={styles.strip}>
      {tabs.map((tab) => (
        <FocusPressable
          key={tab}
          {...selectionButton(tab === chosen)}
          onPress={() => choose(tab)}
          style={styles.tab}
          testID={`manage-tab-${tab}`}
        >
          <Text style={textStyle("button", tab === chosen ? colors.ink : colors.muted)}>{copy.sections[tab]}</Text>
          {tab === chosen ? <View style={styles.mark} /> : null}
        </FocusPressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, borderBottomWidth: 1, borderBottomColor: colors.surfaceTertiary },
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
