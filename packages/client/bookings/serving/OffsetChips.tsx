/*
 * Shows the serving offsets as a wrapping row of chips with the current one selected, and gives
 * other components the wording of an offset.
 */
import { StyleSheet, View } from "react-native";
import type { ServingOffset } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { Pill } from "../../ui/fields/Pill";
import { radii, spacing } from "../../ui/tokens";
import { servingAgreementCopy } from "./servingAgreementCopy";
import { SERVING_OFFSETS } from "./servingPlan";

/**
 * Zero gets its own phrase: in English 0 gives "At the start of the visit", while 30 would give
 * "30 min after the visit starts".
 */
export function offsetText(offset: ServingOffset, locale: Locale): string {
  const copy = servingAgreementCopy[locale];
  return offset === 0 ? copy.arrival : copy.after(offset);
}

type OffsetChipsProps = {
  value: ServingOffset;
  onChange: (offset: ServingOffset) => void;
  disabled: boolean;
  locale: Locale;
  /** the dish that is meant, for those who can't see where the chips stand */
  dish?: string;
};

export function OffsetChips({ value, onChange, disabled, locale, dish }: OffsetChipsProps) {
  return (
    <View style={styles.row}>
      {SERVING_OFFSETS.map((offset) => {
        const label = offsetText(offset, locale);
        return (
          <Pill
            key={offset}
            label={label}
            accessibilityLabel={dish ? `${dish}: ${label}` : label}
            selected={offset === value}
            disabled={disabled}
            onPress={() => onChange(offset)}
            style={styles.chip}
          />
        );
      })}
    </View>
  );
}

/**
 * In a row 600 wide a chip starts at 270, so two fit and three don't. In one of 400 the 45% is
 * 180, raised to 240, so two no longer fit and a lone chip grows to 400.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  // two in a row where both find room, else one under the other
  chip: { flexGrow: 1, flexBasis: "45%", minWidth: 240, borderRadius: radii.control, paddingHorizontal: spacing.xs },
});
