/*
 * Draws the POS providers as a radio group and reports the pressed one. It holds no state: the
 * selection is the value the parent passes in, so a press moves the mark only when the parent
 * passes the new provider back.
 */
import { StyleSheet, Text, View } from "react-native";
import type { PosProvider } from "../../core/api/pos";
import { radioChecked } from "../../ui/a11y";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { Focusable, posKit } from "../kit";
import { PROVIDER_NAMES } from "./connectionDraft";

type ProviderChoiceProps = {
  label: string;
  value: PosProvider;
  disabled: boolean;
  onChoose: (provider: PosProvider) => void;
};

/**
 * The order here is the order on screen. The type also accepts a list that lacks a provider, so a
 * new one must be added by hand, whereas the Record type of PROVIDER_NAMES demands an entry.
 */
const PROVIDERS: readonly PosProvider[] = ["iiko", "rkeeper"];

export function ProviderChoice({ label, value, disabled, onChoose }: ProviderChoiceProps) {
  return (
    <View role="radiogroup" accessibilityLabel={label} style={posKit.group}>
      <Text style={textStyle("meta", colors.ink, "700")}>{label}</Text>
      <View style={posKit.wrap}>
        {PROVIDERS.map((provider) => {
          // The selected provider stays pressable, so onChoose can be called with the current
          // value.
          const selected = provider === value;
          return (
            <Focusable
              key={provider}
              accessibilityRole="radio"
              accessibilityLabel={PROVIDER_NAMES[provider]}
              accessibilityState={{ selected, disabled }}
              {...radioChecked(selected)}
              disabled={disabled}
              onPress={() => onChoose(provider)}
              style={[styles.choice, selected && styles.selected]}
            >
              {selected ? <AppIcon name="check" size={18} color={colors.ink} /> : null}
              <Text style={textStyle("button")}>{PROVIDER_NAMES[provider]}</Text>
            </Focusable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Both states share the border width of 2 and differ in colour alone, so selecting does not change
 * the size of the box.
 */
const styles = StyleSheet.create({
  choice: {
    flex: 1,
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.xs,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: colors.border,
  },
  selected: { borderColor: colors.accent, backgroundColor: colors.accentPale },
});
