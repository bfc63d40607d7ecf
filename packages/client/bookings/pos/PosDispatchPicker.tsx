/*
 * Reads the venue's dispatch options, holds what is chosen on the form and reports it to the
 * caller as one dispatch or null. Choices lie over the defaults from the options: table, minutes
 * and routing texts are worked out anew at each render, and an effect passes them through
 * posDispatch when one of them changes. Until options are there and available, a note and a
 * refresh button take the place of the form.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import type { PosDispatch } from "../../core/api/bookings";
import type { PosDispatchOptions } from "../../core/api/pos";
import { venueKey } from "../../core/cache/venueKey";
import { dotted } from "../../core/format/joined";
import { useI18n } from "../../core/i18n/I18nProvider";
import { OptionRow } from "../../ui/fields/OptionRow";
import { NoteText } from "../../ui/text/NoteText";
import { colors, textStyle } from "../../ui/tokens";
import { DurationField } from "../card/DurationField";
import { ActionButton } from "../kit";
import { pickerQuery } from "../pickerQuery";
import { readDuration } from "../tables/tablePick";
import { OrderRouting, type RoutingTexts } from "./OrderRouting";
import { getPosDispatchOptions } from "./posClient";
import { isIiko, posDispatch, posTables } from "./posDispatch";
import { posTablesCopy } from "./posTablesCopy";

export type PosDispatchPickerProps = {
  placeId: string;
  managerId: string;
  token: string;
  disabled: boolean;
  /**
   * Also called after the first render, before anybody has chosen anything.
   */
  onChange: (dispatch: PosDispatch | null) => void;
};

/** Chooses where the outside POS takes a pre-order in: its table, the duration and the kind of order. */
export default function PosDispatchPicker(props: PosDispatchPickerProps) {
  const { placeId, managerId, token, disabled, onChange } = props;
  const copy = posTablesCopy[useI18n().locale];
  const query = useQuery({
    queryKey: venueKey(managerId, "dispatch-options", placeId),
    // The signal lets React Query abort the read when the picker closes.
    queryFn: ({ signal }) => getPosDispatchOptions(placeId, token, signal),
    ...pickerQuery,
  });
  // React Query keeps the earlier data during a new read and after its failure. Both are shut out
  // here, so that nobody picks from options that may be outdated.
  const options = (!query.isFetching && !query.isError && query.data) || null;

  // Remembers the options object along with the key. The two are compared by identity, so nothing
  // has to be reset when other options arrive.
  const [choice, setChoice] = useState<{ key: string; of: PosDispatchOptions } | null>(null);
  // Kept as text, so that a half-typed number can stand in the field; readDuration makes the
  // minutes of it.
  const [duration, setDuration] = useState("120");
  const [typed, setTyped] = useState<Partial<RoutingTexts>>({});

  // Other options may mean other tables under the same key.
  const tableKey = options && choice?.of === options ? choice.key : null;
  const minutes = readDuration(duration);
  // Only an untouched field falls back to the default: `??` keeps a cleared one, where `||` would
  // bring the default back at once. The trimmed text also returns to the field, so " 12 " is shown
  // and reported as "12".
  const orderType = (typed.orderType ?? options?.order_defaults?.order_type?.key ?? "").trim();
  const category = (typed.category ?? options?.order_defaults?.category?.key ?? "").trim();

  // An effect event, so that a new onChange function does not run the effect again. A caller that
  // stores the dispatch and passes a new function at each render would otherwise go round without
  // end.
  const report = useEffectEvent(onChange);
  useEffect(
    () => report(posDispatch(options, { tableKey, duration: minutes, orderType, category })),
    [options, tableKey, minutes, orderType, category],
  );

  // Covers both missing options and a read that succeeded but says the outside POS is not
  // available.
  if (!options?.available) {
    // A read that waits for the connection goes on by itself.
    const reading = query.fetchStatus !== "idle";
    // While the query is pending the note is no alert, so the first loading is not raised as
    // trouble.
    return (
      <>
        <NoteText alert={!query.isPending}>{reading ? copy.loading : copy.unavailable}</NoteText>
        <ActionButton label={copy.refresh} disabled={disabled || reading} onPress={() => void query.refetch()} />
      </>
    );
  }

  const { order_type: defaultType, category: defaultCategory } = options.order_defaults ?? {};
  // The names are only shown; the fields are filled with the keys of the same defaults.
  const defaults = dotted(defaultType?.name, defaultCategory?.name);
  const tables = posTables(options);
  // A table with a label shows its key as a hint, one without shows the key in place of the label.
  return (
    <>
      <Text style={textStyle("meta", colors.ink, "700")}>
        {`${copy.select} · ${isIiko(options) ? "iiko" : "R-Keeper"}`}
      </Text>
      {defaults ? <NoteText>{`${copy.defaults}: ${defaults}`}</NoteText> : null}
      <ScrollView nestedScrollEnabled style={tables.length > 3 ? styles.longList : styles.list}>
        <View role="radiogroup" accessibilityLabel={copy.select}>
          {tables.map(({ key, label }) => (
            <OptionRow
              key={key}
              kind="radio"
              label={label ?? key}
              hint={label ? key : undefined}
              accessibilityLabel={`${copy.table}: ${label ? `${label} (${key})` : key}`}
              checked={key === tableKey}
              disabled={disabled}
              onPress={() => setChoice({ key, of: options })}
              testID={`pos-table-${key}`}
            />
          ))}
        </View>
      </ScrollView>
      <DurationField
        label={copy.duration}
        invalid={copy.invalidDuration}
        value={duration}
        onChange={setDuration}
        disabled={disabled}
      />
      <OrderRouting
        options={options}
        texts={{ orderType, category }}
        onChange={(texts) => setTyped({ ...typed, ...texts })}
        disabled={disabled}
        copy={copy}
      />
      <NoteText>{copy.queue}</NoteText>
    </>
  );
}

/**
 * Up to three tables get the higher limit, four or more the lower one.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 160 },
  // Its last row is cut, so that it looks like one that goes on.
  longList: { maxHeight: 134 },
});
