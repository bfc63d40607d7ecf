/*
 * Draws the top bar of the reports: a wide button that looks like a search field, then send and
 * settings buttons. It holds no screen state and passes each press to its callback. Find and
 * settings first call their `remember` from useOpener and carry its ref, while send calls its
 * callback directly.
 */
import type { Ref } from "react";
import { StyleSheet, Text, View } from "react-native";
import { FocusPressable } from "../../ui/buttons/press";
import { SoftIcon, type SoftIconName } from "../../ui/icons/SoftIcon";
import { colors, radii, shadows, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import type { AnalyticsFrame } from "../kit/frame";
import { useOpener } from "../kit/useOpener";
import { reportsWords } from "./copy/reportsCopy";

/**
 * The two optional callbacks also decide what is drawn: without `onSend` or `onSettings` the
 * matching button is absent, not disabled.
 */
type Props = { frame: AnalyticsFrame; onFind: () => void; onSend?: () => void; onSettings?: () => void };

export function ReportsHead({ frame, onFind, onSend, onSettings }: Props) {
  const { head } = reportsWords(frame);
  // Strictly below 375: at 374 the placeholder uses the smaller style and may take two lines, at
  // 375 it keeps one line of body text.
  const narrow = useLayout().width < 375;
  const [findRef, rememberFind] = useOpener("find");
  const [settingsRef, rememberSettings] = useOpener("settings");
  // Remembering comes first, because `onFind` may change what is on the screen.
  const find = () => {
    rememberFind();
    onFind();
  };
  // The `?.` only satisfies the type, as the button calling this is drawn only when `onSettings`
  // is given.
  const settings = () => {
    rememberSettings();
    onSettings?.();
  };
  return (
    <View style={styles.head} testID="reports-head">
      <FocusPressable
        accessibilityRole="button"
        accessibilityLabel={head.findSaid}
        ref={findRef}
        onPress={find}
        testID="reports-find"
        style={[styles.plate, styles.find]}
      >
        <SoftIcon name="search" size={22} />
        <Text
          numberOfLines={narrow ? 2 : 1}
          style={[textStyle(narrow ? "meta" : "body", colors.muted), styles.placeholder]}
        >
          {head.find}
        </Text>
      </FocusPressable>
      {onSend && <IconPress icon="share" label={head.send} onPress={onSend} testID="reports-send" />}
      {onSettings && (
        <IconPress
          icon="filters"
          label={head.settings}
          ref={settingsRef}
          onPress={settings}
          testID="reports-settings"
        />
      )}
    </View>
  );
}

/**
 * `ref` is declared as an ordinary prop and passed on to the pressable; send leaves it out.
 */
type IconPressProps = { icon: SoftIconName; label: string; onPress: () => void; testID: string; ref?: Ref<View> };

function IconPress({ icon, label, onPress, testID, ref }: IconPressProps) {
  return (
    <FocusPressable
      ref={ref}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={[styles.plate, styles.icon]}
    >
      <SoftIcon name={icon} size={24} />
    </FocusPressable>
  );
}

/**
 * The plate's minimum height of 44 and the icon's width of 44 make the icon buttons square, and
 * the find button takes the rest of the row.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", gap: spacing.sm },
  plate: {
    ...shadows.card,
    minHeight: 44,
    alignItems: "center",
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surface,
  },
  find: { flex: 1, flexDirection: "row", gap: spacing.sm, paddingHorizontal: spacing.md },
  placeholder: { flex: 1 },
  icon: { width: 44, justifyContent: "center" },
});
