/*
 * Offers the languages as a group of radios and switches the app's locale on a press. No choice is
 * stored here: the press goes to the i18n provider, and the chosen option follows from the locale
 * that comes back from it.
 */
import { StyleSheet, Text, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { LOCALE_LABELS, LOCALES, type Locale } from "../../core/i18n/locale";
import { radioChecked } from "../a11y";
import { FocusPressable } from "../buttons/press";
import { TouchReach } from "../buttons/TouchReach";
import { colors, radii, spacing, textStyle } from "../tokens";

/**
 * Spoken in place of the visible labels, each name in its own language. The Record type makes a
 * new locale a type error until it has a name here.
 */
const languageNames: Record<Locale, string> = { ru: "Русский", kk: "Қазақша", en: "English" };

/**
 * The two flags are independent: `vertical` stacks the options, `narrow` takes out the gap and
 * lets an option shrink from 44 to 32 wide.
 */
export function LanguagePicker({ vertical = false, narrow = false }: { vertical?: boolean; narrow?: boolean }) {
  const { locale, setLocale, t } = useI18n();
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={t("changeLanguage")}
      style={[styles.group, vertical && styles.vertical, narrow && styles.narrowGroup]}
    >
      {LOCALES.map((option) => {
        const chosen = option === locale;
        // An option is only 36 high, so its touch area is extended above and below by spacing.xs,
        // which is also the padding of the group: in a row it reaches just to the group's edge.
        return (
          <FocusPressable
            key={option}
            accessibilityRole="radio"
            accessibilityLabel={languageNames[option]}
            accessibilityState={{ checked: chosen }}
            {...radioChecked(chosen)}
            hitSlop={{ top: spacing.xs, bottom: spacing.xs }}
            onPress={() => setLocale(option)}
            style={[styles.option, narrow && styles.narrow, chosen && styles.chosen]}
          >
            <TouchReach by={spacing.xs} />
            <Text style={textStyle("meta", chosen ? colors.surface : colors.ink, "700")}>{LOCALE_LABELS[option]}</Text>
          </FocusPressable>
        );
      })}
    </View>
  );
}

/**
 * `narrow` has to follow `option` in the style list to override its width and padding. At 32 wide,
 * the padding of 3 and the border of 2 on both sides leave 22 for the label.
 */
const styles = StyleSheet.create({
  group: {
    flexDirection: "row",
    padding: spacing.xs,
    gap: spacing.xs,
    borderRadius: radii.control,
    backgroundColor: colors.surfaceSecondary,
  },
  vertical: { flexDirection: "column" },
  option: {
    minWidth: 44,
    minHeight: 36,
    alignItems: "center",
    justifyContent: "center",
    // With the border, which keeps the ring from moving the label, as wide as the small step.
    paddingHorizontal: spacing.sm - 2,
    borderWidth: 2,
    borderColor: "transparent",
    borderRadius: radii.inner,
  },
  narrowGroup: { gap: 0 },
  narrow: { minWidth: 32, paddingHorizontal: 3 },
  chosen: { backgroundColor: colors.accent },
});
