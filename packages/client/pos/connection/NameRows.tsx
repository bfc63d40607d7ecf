/*
 * Lists the tables of a POS connection in two forms: NameRows for reading and NameFields for
 * typing names. The typed names are one record by table key, owned by the caller, and a field
 * writes back through `setTyped`.
 */
import { type Dispatch, memo, type SetStateAction, useEffect, useRef } from "react";
import { Text, type TextInput, View } from "react-native";
import { posTablesCopy } from "../../bookings/pos/posTablesCopy";
import type { PosTable } from "../../core/api/pos";
import { useI18n } from "../../core/i18n/I18nProvider";
import { focusView } from "../../ui/focus";
import { posKit, TextField } from "../kit";
import { NAME_MAX, type TypedNames } from "./tableNames";

export function NameRows({ tables }: { tables: PosTable[] }) {
  const copy = posTablesCopy[useI18n().locale];
  // The key is shown even when there is a label; without one it takes the title's style.
  return tables.map(({ key, label }) => (
    <View key={key} style={posKit.item}>
      <View>
        {label ? <Text style={posKit.itemTitle}>{label}</Text> : null}
        <Text selectable style={label ? posKit.itemMeta : posKit.itemTitle}>{`${copy.table}: ${key}`}</Text>
      </View>
    </View>
  ));
}

type Editing = { editable: boolean; setTyped: Dispatch<SetStateAction<TypedNames>> };

/**
 * A table without a typed name gets "", which keeps its input controlled. `editing` must hold
 * stable values, or memo would draw all the fields again.
 */
export function NameFields({ tables, typed, ...editing }: Editing & { tables: PosTable[]; typed: TypedNames }) {
  return tables.map(({ key }, index) => (
    <NameField key={key} posKey={key} name={typed[key] ?? ""} first={index === 0} {...editing} />
  ));
}

type NameFieldProps = Editing & { posKey: string; name: string; first: boolean };

// A connection has up to 200 tables: a typed letter draws its own field only.
const NameField = memo(function NameField({ posKey, name, first, editable, setTyped }: NameFieldProps) {
  const copy = posTablesCopy[useI18n().locale];
  const input = useRef<TextInput>(null);
  // The focus goes to the first field when it appears, not at later letters, since `first` stays
  // the same.
  useEffect(() => {
    if (first) focusView(input);
  }, [first]);
  return (
    <TextField
      ref={input}
      label={`${copy.name}: ${posKey}`}
      placeholder={copy.name}
      maxLength={NAME_MAX}
      value={name}
      editable={editable}
      onChangeText={(text) => setTyped((typed) => ({ ...typed, [posKey]: text }))}
    />
  );
});
