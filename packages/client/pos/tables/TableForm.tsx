/*
 * Edits one table, be it new, taken from the POS or already in the list, and turns what is typed
 * into a write. At each draw tableWrite works that write out of the task, the draft and the POS
 * provider; while it yields none, the button is disabled. A press hands the write to onSave, and
 * its progress and outcome come back through the write prop. If a save that seemed lost turns up
 * in the list, settle chooses between sending again and going on from the table that arrived.
 */
import { type Ref, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, type Text, View } from "react-native";
import { restaurantTablesCopy } from "../../bookings/tables/restaurantTablesCopy";
import type { PosTableList } from "../../core/api/pos";
import type { RestaurantTable } from "../../core/api/tables";
import { useI18n } from "../../core/i18n/I18nProvider";
import type { WriteState } from "../../core/write/useWrite";
import { Button } from "../../ui/buttons/Button";
import { changedElsewhere } from "../changedElsewhere";
import { Card, CheckRow, kit, LinkAction, Note, TextField } from "../kit";
import { PosBinding } from "./PosBinding";
import { posReferencesCopy } from "./posReferencesCopy";
import {
  draftFor,
  fieldsOf,
  holdsWrite,
  type TableDraft,
  type TableTask,
  type TableWrite,
  TEXT_MAX,
  tableWrite,
  taskAfter,
} from "./tableDraft";

type TableFormProps = {
  task: TableTask;
  /**
   * Undefined until a list has been read; the choice of a POS table is left out until then, as it
   * could not tell which ones are taken.
   */
  tables: RestaurantTable[] | undefined;
  /** null: no POS is connected; undefined: that is not known yet */
  pos: PosTableList | null | undefined;
  unread: boolean;
  write: WriteState;
  /** what a save that seemed lost has left in the list */
  arrived: RestaurantTable | null;
  titleRef: Ref<Text>;
  onSave: (table: TableWrite) => void;
  onArrived: (next: TableTask) => void;
  onCancel: () => void;
};

const half = [kit.gridItem, { flexBasis: 140 }];

/** Holds what is typed itself, so that a letter draws none of the page's lists. */
export function TableForm(props: TableFormProps) {
  const { task, tables, pos, unread, write, arrived, titleRef, onSave, onArrived, onCancel } = props;
  const { locale } = useI18n();
  const copy = restaurantTablesCopy[locale];
  const importCopy = posReferencesCopy[locale];
  // The task is read into the draft only on mounting. Another task under the same key would leave
  // the old entries in the fields, so the caller has to change the key along with it.
  const [draft, setDraft] = useState(() => draftFor(task));
  // Merges into the latest draft and not the one last drawn, so two changes made before the next
  // draw both last.
  const set = (fields: Partial<TableDraft>) => setDraft((before) => ({ ...before, ...fields }));

  const saving = write.pending;
  const imports = task.mode === "import";
  // A row that the POS connection is not configured for asks for consent first: the allow box
  // appears, and the button speaks of connecting instead of saving.
  const needsAllow = imports && !task.row.configured;
  // An unknown POS and a missing one both count as provider null here. They differ only below,
  // where null brings the note about local tables and undefined brings nothing.
  const typed = tableWrite(task, draft, pos?.provider ?? null);
  // Holds back the button alone while the list is unread. settle goes by typed, so an unread list
  // does not make it take a complete draft for an unfinished one.
  const toSend = unread ? null : typed;
  // An effect event sees the task and the draft as they are when it runs. Were they dependencies
  // of the effect instead, each typed letter would settle the same table again.
  const settle = useEffectEvent((table: RestaurantTable) => {
    // If the arrived table holds what the form would write now, that same write is sent again. If
    // the draft has moved on or cannot be sent, taskAfter makes the next task from the draft and
    // the table, so that what was typed is carried into it.
    if (typed && holdsWrite(table, typed)) onSave(typed);
    else onArrived(taskAfter(task, draft, table));
  });
  useEffect(() => {
    if (arrived) settle(arrived);
  }, [arrived]);

  const stale = imports ? importCopy.stale : copy.stale;
  const notSaved = imports ? importCopy.importError : copy.saveError;

  // The fields are locked while a save is pending, but the cancel link opens again if that save is
  // merely waiting. The note on invalid fields holds off until a name is typed, so an untouched
  // new form does not start with an alert.
  return (
    <Card
      title={task.mode === "edit" ? `${copy.edit}: ${task.table.name}` : copy.add}
      titleRef={titleRef}
      testID="table-form"
    >
      {imports ? (
        <>
          <Note live>{importCopy.review}</Note>
          <Note>{`${importCopy.binding}: ${task.provider} · ${task.row.key}`}</Note>
        </>
      ) : null}
      {needsAllow ? (
        <>
          <Note>{importCopy.allowHelp}</Note>
          <CheckRow
            label={importCopy.allow}
            checked={draft.allowed}
            disabled={saving}
            onPress={() => set({ allowed: !draft.allowed })}
          />
        </>
      ) : null}
      <TextField
        label={copy.name}
        maxLength={TEXT_MAX}
        value={draft.name}
        editable={!saving}
        onChangeText={(name) => set({ name })}
      />
      <View style={kit.grid}>
        <View style={half}>
          <TextField
            label={copy.zone}
            maxLength={TEXT_MAX}
            value={draft.zone}
            editable={!saving}
            onChangeText={(zone) => set({ zone })}
          />
        </View>
        <View style={half}>
          <TextField
            label={copy.capacity}
            keyboardType="number-pad"
            maxLength={2}
            value={draft.capacity}
            editable={!saving}
            onChangeText={(capacity) => set({ capacity })}
          />
        </View>
      </View>
      <CheckRow
        label={copy.active}
        checked={draft.active}
        disabled={saving}
        onPress={() => set({ active: !draft.active })}
      />
      {task.mode === "new" && pos && tables ? (
        <PosBinding pos={pos} tables={tables} chosen={draft.posKey} disabled={saving} onChoose={set} />
      ) : null}
      {task.mode === "new" && pos === null ? <Note>{copy.local}</Note> : null}
      {draft.name !== "" && !fieldsOf(draft) ? <Note tone="alert">{copy.invalid}</Note> : null}
      {write.error ? <Note tone="alert">{changedElsewhere(write.error) ? stale : notSaved}</Note> : null}
      {write.succeeded ? (
        <Note tone="success" live>
          {copy.saved}
        </Note>
      ) : null}
      <Button
        label={saving ? copy.saving : needsAllow ? importCopy.connect : copy.save}
        loading={saving}
        disabled={!toSend}
        onPress={() => toSend && onSave(toSend)}
      />
      {task.mode === "new" ? null : (
        <LinkAction
          label={imports ? importCopy.cancel : copy.cancel}
          disabled={saving && !write.waiting}
          onPress={onCancel}
          style={styles.cancel}
        />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ cancel: { alignSelf: "center" } });
