import type { ReactNode } from "react";
import { StyleSheet, type TextInputProps, View } from "react-native";
import { SteadyView } from "../../../ui/buttons/SteadyView";
import type { TillTexts } from "../copy/tillSetupCopy";
import { FieldNote, kit, LinkAction, ListItem, type OpenForms, TextField } from "../kit";

/** When a line goes, the next one's "Remove" comes under the finger. */
export function Lines({ children }: { children: ReactNode[] }) {
  if (children.length === 0) return null;
  return (
    <SteadyView since={String(children.length)} style={kit.group}>
      {children}
    </SteadyView>
  );
}

/** `focus` is shared by the lines and the picker below them. */
export type LinePlace = Pick<OpenForms, "focus"> & { index: number };

type LineFrameProps = LinePlace & {
  c: TillTexts;
  name: string;
  meta?: string;
  locked: boolean;
  onRemove: () => void;
  children: ReactNode;
};

/** One line of a recipe or a document: its item, its fields side by side, and the way to take it out. */
export function LineFrame({ c, name, meta, locked, focus, index, onRemove, children }: LineFrameProps) {
  const remove = () => {
    onRemove();
    focus.next(`line:${index}`, `line:${index - 1}`, "add");
  };
  return (
    <ListItem title={name} lines={[meta]}>
      <View style={kit.grid}>{children}</View>
      <LinkAction
        ref={focus.ref(`line:${index}`)}
        danger
        icon="delete"
        label={c.stock.removeLineOf(name)}
        disabled={locked}
        onPress={remove}
      />
    </ListItem>
  );
}

type LineFieldProps = TextInputProps & { label: string; item: string; problem?: string | false };

/** Spoken with its item's name, which the eye finds just above. */
export function LineField({ label, item, problem, ...input }: LineFieldProps) {
  return (
    <View style={[kit.group, styles.field]}>
      <TextField label={label} accessibilityLabel={`${label} — ${item}`} keyboardType="decimal-pad" {...input} />
      <FieldNote problem={problem} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { flexGrow: 1, flexShrink: 1, flexBasis: 130 } });
