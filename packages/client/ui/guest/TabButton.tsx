/*
 * One guest tab as a pressable: icon, label, focus ring and what assistive technology hears. The
 * bar or rail around it supplies the press action and the look, so both navigations share the same
 * behaviour.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { useSavedCount } from "../../core/guest/savedStore";
import { useI18n } from "../../core/i18n/I18nProvider";
import { triggerTelegramHaptic } from "../../core/share/telegram";
import { MotionPressable } from "../buttons/press";
import { useFocusRing } from "../buttons/useFocusRing";
import { colors } from "../tokens";
import type { GuestTab } from "./appTabs";
import { TabIcon } from "./TabIcon";
import { TabLabel } from "./TabLabel";

type TabButtonProps = {
  tab: GuestTab;
  selected: boolean;
  beside?: boolean;
  onPress: () => void;
  /**
   * Called with the pressed state; the focus ring is laid over its result and wins for the border.
   */
  style: (pressed: boolean) => StyleProp<ViewStyle>;
  testID: string;
};

export function TabButton({ tab, selected, beside, onPress, style, testID }: TabButtonProps) {
  const { t } = useI18n();
  // Read in each tab because hooks can't be conditional, but spoken only for the saved one, as in
  // "Label, 3". The badge itself is hidden from assistive technology.
  const savedCount = useSavedCount();
  const focus = useFocusRing(false);
  const label = t(tab.labelKey);
  // The border keeps its width of 2 and changes only colour, so focus doesn't shift the layout.
  const ring = { borderWidth: 2, borderColor: focus.ring ? colors.accentText : "transparent", outlineWidth: 0 };
  return (
    <MotionPressable
      accessibilityRole="tab"
      accessibilityState={{ selected }}
      accessibilityLabel={tab.id === "saved" && savedCount > 0 ? `${label}, ${savedCount}` : label}
      aria-current={selected ? "page" : undefined}
      onPress={() => {
        triggerTelegramHaptic("light");
        onPress();
      }}
      onFocus={focus.onFocus}
      onBlur={focus.onBlur}
      style={({ pressed }) => [style(pressed), ring]}
      testID={testID}
    >
      <TabIcon tab={tab} selected={selected} />
      <TabLabel label={label} selected={selected} beside={beside} />
    </MotionPressable>
  );
}
