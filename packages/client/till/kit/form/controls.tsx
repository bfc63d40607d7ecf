import type { ReactNode } from "react";
import { Text, View } from "react-native";
import { FocusPressable, type FocusPressableProps } from "../../../ui/buttons/press";
import { OptionRow, type OptionRowProps } from "../../../ui/fields/OptionRow";
import { Badge, type BadgeProps } from "../../../ui/text/Badge";
import { NoteText } from "../../../ui/text/NoteText";
import { kit } from "./kitStyles";

export const Focusable = (props: FocusPressableProps) => <FocusPressable ring="any" {...props} />;
export const Tag = (props: BadgeProps) => <Badge plate="warn" {...props} />;
export const CheckRow = (props: Omit<OptionRowProps, "kind">) => <OptionRow kind="checkbox" {...props} />;
export const RadioRow = (props: Omit<OptionRowProps, "kind">) => <OptionRow kind="radio" {...props} />;

type GroupProps = {
  label: string;
  /** "radio" holds `RadioRow`s, "check" `CheckRow`s, "chips" a wrapping row of `Chip`s */
  kind: "radio" | "check" | "chips";
  /** the card's title says it already */
  unlabelled?: boolean;
  children: ReactNode;
};

/** Choices that belong together, under their label. */
export function Group({ label, kind, unlabelled = false, children }: GroupProps) {
  return (
    <View role={kind === "radio" ? "radiogroup" : "group"} aria-label={label} style={kind === "chips" && kit.group}>
      {unlabelled ? null : <Text style={kit.fieldLabel}>{label}</Text>}
      <View style={kind === "chips" && kit.wrap}>{children}</View>
    </View>
  );
}

/** Under a field: what is wrong with it, else its hint. */
export function FieldNote({ problem, hint }: { problem?: string | false | null; hint?: string }) {
  if (problem) {
    return (
      <NoteText key="problem" tone="alert">
        {problem}
      </NoteText>
    );
  }
  return hint ? <NoteText>{hint}</NoteText> : null;
}
