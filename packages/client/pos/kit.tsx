/*
 * Gathers the shared interface parts under the names that the POS pages use, some simply renamed
 * and some wrapped with a preset, so that those pages import them from one place.
 */
import { StyleSheet, Text } from "react-native";
import { FocusPressable, type FocusPressableProps } from "../ui/buttons/press";
import { CheckPill, type CheckPillProps } from "../ui/fields/CheckPill";
import { OptionRow, type OptionRowProps } from "../ui/fields/OptionRow";
import { Badge, type BadgeProps } from "../ui/text/Badge";
import { colors, textStyle } from "../ui/tokens";

export { TextButton as LinkAction } from "../ui/buttons/TextButton";
export { Field as TextField } from "../ui/fields/Field";
export { formStyles as kit, formStyles as posKit } from "../ui/formStyles";
export { BusyRow as Loading } from "../ui/loading/BusyRow";
export { NoteText as Note } from "../ui/text/NoteText";
export { PageTitle as PageHead } from "../ui/text/PageTitle";
export { Surface as Card } from "../ui/text/Surface";

/**
 * The preset comes before the spread, so a caller can still pass another ring; Tag does the same
 * with its plate.
 */
export const Focusable = (props: FocusPressableProps) => <FocusPressable ring="any" {...props} />;

export const Tag = (props: BadgeProps) => <Badge plate="warn" {...props} />;

export const RadioRow = (props: Omit<OptionRowProps, "kind">) => <OptionRow kind="radio" {...props} />;

export const CheckRow = (props: Omit<OptionRowProps, "kind">) => <OptionRow kind="checkbox" {...props} />;

/**
 * The detail takes its colour from the selected state to suit the pill around it. Without a
 * detail, or with an empty one, nothing is drawn after the label.
 */
export function Chip({ detail, ...pill }: CheckPillProps & { detail?: string | null }) {
  const color = pill.selected ? colors.surface : colors.muted;
  const after = detail ? <Text style={[textStyle("meta", color), styles.detail]}>{detail}</Text> : null;
  return <CheckPill {...pill} after={after} />;
}

const styles = StyleSheet.create({ detail: { flexShrink: 1 } });
