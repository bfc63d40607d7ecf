import { Text, View } from "react-native";
import { CheckPill } from "../../../ui/fields/CheckPill";
import { kit } from "./kitStyles";

type ChipChoiceProps<V> = {
  label: string;
  options: readonly { value: V; label: string; spoken?: string }[];
  value: V;
  onChange: (value: V) => void;
  /** a radio group, where the arrow keys choose */
  radio?: boolean;
  /** the label is only spoken */
  unlabelled?: boolean;
  disabled?: boolean;
};

/** One of a few values, as a wrapping row of chips. */
export function ChipChoice<V extends string | boolean | null>(props: ChipChoiceProps<V>) {
  const { label, options, value, onChange, radio = false, unlabelled = false, disabled = false } = props;
  return (
    <View role={radio ? "radiogroup" : "group"} aria-label={label} style={kit.group}>
      {unlabelled ? null : <Text style={kit.fieldLabel}>{label}</Text>}
      <View style={kit.wrap}>
        {options.map((option) => (
          <CheckPill
            radio={radio}
            key={String(option.value)}
            label={option.label}
            accessibilityLabel={option.spoken}
            selected={option.value === value}
            disabled={disabled}
            onPress={() => onChange(option.value)}
          />
        ))}
      </View>
    </View>
  );
}
