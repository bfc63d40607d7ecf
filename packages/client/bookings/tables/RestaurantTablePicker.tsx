/*
 * Lets a venue's table and its duration be chosen, and reports the outcome to the parent as a
 * `TablePick`. The directory comes from a query and is reduced to `tables`: null while it is being
 * read or has failed, an empty list when the venue has no tables. That value, the guest count, the
 * chosen id and the parsed minutes pass through `tablePick` in an effect, so the parent never has
 * to judge the parts itself.
 */
import { useQuery } from "@tanstack/react-query";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { RestaurantTable } from "../../core/api/tables";
import { dotted } from "../../core/format/joined";
import { useI18n } from "../../core/i18n/I18nProvider";
import { OptionRow } from "../../ui/fields/OptionRow";
import { BusyRow } from "../../ui/loading/BusyRow";
import { NoteText } from "../../ui/text/NoteText";
import { colors, textStyle } from "../../ui/tokens";
import { DurationField } from "../card/DurationField";
import { ActionButton, LinkButton } from "../kit";
import { pickerQuery } from "../pickerQuery";
import { type RestaurantTablesTexts, restaurantTablesCopy } from "./restaurantTablesCopy";
import { fits, readDuration, type TablePick, tablePick } from "./tablePick";
import { getRestaurantTables, restaurantTablesKey } from "./tablesClient";

export type RestaurantTablePickerProps = {
  placeId: string;
  managerId: string;
  token: string;
  guests: number;
  disabled: boolean;
  /**
   * Called after mounting and again when the inputs change, not just on a press; while `tables` is
   * null it reports a pick that is not ready.
   */
  onChange: (pick: TablePick) => void;
  /** opens the page of the directory; without it the way there is not offered */
  configure: () => void;
};

/** Chooses a table of the venue's own directory, and for how long it is taken. */
export default function RestaurantTablePicker(props: RestaurantTablePickerProps) {
  const { placeId, managerId, token, guests, disabled, onChange, configure } = props;
  const copy = restaurantTablesCopy[useI18n().locale];
  // The id is kept when the guests or the directory change, because `tablePick` checks it anew.
  // With a table for 4 chosen, going to 5 guests makes the pick unready, and going back to 4 makes
  // it ready again.
  const [chosenId, choose] = useState<string | null>(null);
  // Held as text so that an empty or half-typed value can stay in the field; `readDuration` turns
  // it into minutes or null.
  const [duration, setDuration] = useState("120");
  const directory = useQuery({
    queryKey: restaurantTablesKey(managerId, placeId),
    queryFn: ({ signal }) => getRestaurantTables(placeId, token, signal),
    ...pickerQuery,
  });
  // A list from an earlier read is held back while a new one is on its way, so nothing is
  // confirmed on it meanwhile. An empty array is truthy and stays an empty array; it must not
  // become null, since `tablePick` treats the two differently.
  const tables = (!directory.isFetching && !directory.isError && directory.data?.tables) || null;

  const minutes = readDuration(duration);
  // The effect event calls the latest `onChange` without listing it as a dependency, so a parent
  // that passes a new function on each render does not set off another report.
  const report = useEffectEvent(onChange);
  useEffect(() => report(tablePick(tables, guests, chosenId, minutes)), [tables, guests, chosenId, minutes]);

  // A retry in flight does not count as failed, so the busy row replaces the error until the
  // answer is there.
  const failed = directory.isError && !directory.isFetching;
  return (
    <>
      {tables && tables.length > 0 ? (
        <>
          <View role="radiogroup" accessibilityLabel={copy.pick}>
            <Text style={textStyle("meta", colors.ink, "700")}>{copy.pick}</Text>
            {tables.map((table) => {
              // `fits` takes a table without an `active` value as in use, and the hint below
              // follows it by testing for exactly false. An unfit table therefore gets the
              // inactive hint first, and otherwise the one about its size.
              const fitting = fits(table, guests);
              return (
                <OptionRow
                  key={table.id}
                  kind="radio"
                  label={tableLabel(table, copy)}
                  hint={fitting ? undefined : table.active === false ? copy.inactive : copy.tooSmall}
                  checked={table.id === chosenId}
                  disabled={disabled || !fitting}
                  onPress={() => choose(table.id)}
                  style={!fitting ? styles.unfit : disabled && styles.sending}
                  testID={`booking-table-${table.name}`}
                />
              );
            })}
          </View>
          <DurationField
            label={copy.duration}
            invalid={copy.invalidDuration}
            value={duration}
            onChange={setDuration}
            disabled={disabled}
          />
          <NoteText>{copy.stable}</NoteText>
        </>
      ) : tables ? (
        <NoteText>{copy.empty}</NoteText>
      ) : failed ? (
        <>
          <NoteText tone="alert">{copy.loadError}</NoteText>
          <ActionButton label={copy.refresh} disabled={disabled} onPress={() => void directory.refetch()} />
        </>
      ) : (
        <BusyRow label={copy.loading} />
      )}
      <LinkButton label={copy.configure} disabled={disabled} onPress={configure} />
    </>
  );
}

/**
 * The non-breaking space keeps the number of seats on the same line as its label.
 */
const tableLabel = ({ name, zone, capacity }: RestaurantTable, copy: RestaurantTablesTexts): string =>
  dotted(name, zone, `${copy.seats}:\u00a0${capacity}`);

const styles = StyleSheet.create({
  // The reason has to be readable too.
  unfit: { opacity: 0.55 },
  sending: { opacity: 1 },
});
