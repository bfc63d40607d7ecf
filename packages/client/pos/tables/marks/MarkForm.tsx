/*
 * Draws the form for marking a table as occupied: which table, when, for how long and why. The
 * draft is the caller's, and each field sends its change up as a part of it through onEdit. markOf
 * makes a mark out of the draft and the tables that were read, and the button passes it to
 * writes.submit. The state of writes governs the rest: busy locks the fields, running locks the
 * button, and frozen turns the button into a retry.
 */
import { Text, View } from "react-native";
import type { RestaurantTable } from "../../../core/api/tables";
import { codeOf } from "../../../core/http/failure";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { heading } from "../../../ui/a11y";
import { ActionButton } from "../../ActionButton";
import { Card, Chip, kit, LinkAction, Loading, Note, TextField } from "../../kit";
import type { Scope } from "../../scope";
import { useDirectory } from "../useDirectory";
import { isActive, type MarkDraft, markOf, REASONS } from "./markDraft";
import { tableBlocksCopy } from "./tableBlocksCopy";
import type { MarkWrites } from "./useMarkWrites";

type Edit = (fields: Partial<MarkDraft>) => void;
/**
 * Without onAddTable the form offers no way to add a table, only the note that there are none.
 */
type MarkFormProps = { scope: Scope; draft: MarkDraft; writes: MarkWrites; onEdit: Edit; onAddTable?: () => void };

/**
 * The limits cap the length and no more; whether a text makes sense is left to markOf. The const
 * assertion keeps the field names literal, so they can index both the draft and the copy.
 */
const TIME_FIELDS = [
  { field: "date", maxLength: 10 },
  { field: "time", maxLength: 5 },
  { field: "duration", maxLength: 4, keyboardType: "number-pad" },
] as const;

export function MarkForm({ scope, draft, writes, onEdit, onAddTable }: MarkFormProps) {
  const copy = tableBlocksCopy[useI18n().locale];
  // A read that fails after an earlier one succeeded leaves both an error and tables. The chips
  // then stay usable under the alert, but a new mark cannot be sent until a read succeeds.
  const { data: tables, isPending, isError, refetch } = useDirectory(scope);
  const { busy, frozen, creating, createError, notice } = writes;
  const mark = markOf(draft, tables ?? []);
  // Only a table that is taken gets words of its own; other codes share the general one. Neither
  // is shown while frozen, when the message is that the outcome is uncertain.
  const refusal = codeOf(createError) === "TABLE_UNAVAILABLE" ? copy.conflict : copy.saveError;

  // A retry needs neither a valid draft nor a good read: frozen with isError set leaves the button
  // enabled unless a write is running, while the same error without frozen disables it. The note
  // on an invalid draft is kept back while busy, when the fields could not be corrected anyway.
  return (
    <Card title={copy.formTitle} testID="mark-form">
      <View style={kit.group}>
        <Text {...heading(3)} style={kit.subTitle}>
          {copy.table}
        </Text>
        {isPending ? <Loading label={copy.loading} /> : null}
        {isError ? (
          <>
            <Note tone="alert">{copy.loadError}</Note>
            <ActionButton variant="secondary" label={copy.refresh} onPress={() => void refetch()} />
          </>
        ) : null}
        {tables ? (
          <TableChips tables={tables} chosen={draft.tableId} disabled={busy} onEdit={onEdit} onAddTable={onAddTable} />
        ) : null}
      </View>
      <View style={kit.grid}>
        {TIME_FIELDS.map(({ field, ...limits }) => (
          <View key={field} style={kit.gridItem}>
            <TextField
              {...limits}
              label={copy[field]}
              autoCorrect={false}
              value={draft[field]}
              editable={!busy}
              onChangeText={(text) => onEdit({ [field]: text })}
            />
          </View>
        ))}
      </View>
      <View style={kit.group}>
        <Text {...heading(3)} style={kit.subTitle}>
          {copy.reason}
        </Text>
        <View style={kit.wrap}>
          {REASONS.map((reason) => (
            <Chip
              key={reason}
              label={copy.reasons[reason]}
              selected={reason === draft.reason}
              disabled={busy}
              onPress={() => onEdit({ reason })}
            />
          ))}
        </View>
      </View>
      {mark || busy ? null : <Note>{copy.invalid}</Note>}
      {createError ? <Note tone="alert">{frozen ? copy.uncertain : refusal}</Note> : null}
      {notice ? (
        <Note tone={notice === "alreadyCancelled" ? "warn" : "success"} live>
          {copy[notice]}
        </Note>
      ) : null}
      <ActionButton
        label={creating ? copy.saving : frozen ? copy.retry : copy.add}
        loading={creating}
        disabled={writes.running || (!frozen && (!mark || isError))}
        onPress={() => writes.submit(mark)}
      />
    </Card>
  );
}

type TableChipsProps = Pick<MarkFormProps, "onEdit" | "onAddTable"> & {
  tables: RestaurantTable[];
  chosen: string | null;
  disabled: boolean;
};

function TableChips({ tables, chosen, disabled, onEdit, onAddTable }: TableChipsProps) {
  const copy = tableBlocksCopy[useI18n().locale];
  // If the chosen table has become inactive it is not among the chips, and none of them is shown
  // as selected.
  const offered = tables.filter(isActive);
  // A directory with no tables and one with only inactive tables end up here alike.
  if (offered.length === 0) {
    return (
      <>
        <Note>{copy.noTables}</Note>
        {onAddTable ? <LinkAction icon="plus" label={copy.addTable} disabled={disabled} onPress={onAddTable} /> : null}
      </>
    );
  }
  // The spoken label joins what the chip shows apart: a table named 5 in the zone Bar is read out
  // as "5 · Bar" after the word for table.
  return (
    <View style={kit.wrap}>
      {offered.map(({ id, name, zone }) => (
        <Chip
          key={id}
          label={name}
          detail={zone}
          accessibilityLabel={`${copy.table}: ${zone ? `${name} · ${zone}` : name}`}
          selected={id === chosen}
          disabled={disabled}
          onPress={() => onEdit({ tableId: id })}
        />
      ))}
    </View>
  );
}
