/*
 * Edits one group of add-ons, or makes a new one when `group` is null. What is typed goes into
 * `draft`, and `checkGroup` derives from it on each render the problems to show and the `fields`
 * fit to send. Saving builds a record from those fields, merges the answer into the cached groups
 * and closes the form. While the write is locked, the inputs are locked with it.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { TillModifierGroup } from "../../../core/api/tillCatalogue";
import { createRequestId } from "../../../core/http/requestIdentity";
import { createTillModifierGroup, updateTillModifierGroup } from "../../core/client";
import type { TabProps } from "../../core/context";
import { CheckRow, FieldNote, kit, Note, OpenForm, type OpenForms, TextField, useFrozenSubmit } from "../../core/kit";
import { NAME_LENGTH } from "../../core/tillFormats";
import { keysOf } from "../../core/useTillRead";
import { createOrUpdate, recordSave } from "../recordSave";
import { checkGroup, type GroupDraft, groupDirty, groupDraft } from "./groupDraft";
import { Options } from "./Options";
import { useGroupMerge } from "./useGroups";

/**
 * Both the draft's field names and the keys of the labels, so one loop draws both inputs.
 */
const BOUNDS = ["min", "max"] as const;

type GroupFormProps = TabProps & { forms: OpenForms; name: string; group: TillModifierGroup | null };

export function GroupForm({ ctx, forms, name, group }: GroupFormProps) {
  const { c } = ctx;
  const t = c.addons;
  const client = useQueryClient();
  const queryKey = keysOf(ctx).groups;
  // The draft is taken once, on mount: a later read of the group doesn't overwrite what is typed.
  // The new id is made there too, so it stays the same through all renders.
  const [draft, setDraft] = useState(() => groupDraft(group, createRequestId()));
  // Builds on the previous state rather than on this render's `draft`, so two changes in a row
  // both survive.
  const change = (changes: Partial<GroupDraft>) => setDraft((before) => ({ ...before, ...changes }));
  const merge = useGroupMerge(ctx);
  // One call serves both cases; `recordSave(group, fields)` gives it what to save, with `group`
  // null for a new one.
  const call = createOrUpdate(ctx, createTillModifierGroup, updateTillModifierGroup);
  const write = useFrozenSubmit({
    call,
    touches: [queryKey],
    // The saved group is merged before the form closes, so the list behind it already shows the
    // new values.
    onSuccess: (saved) => {
      merge(saved);
      forms.close(name);
    },
  });
  const { locked } = write;
  // `fields` is null while something is wrong, and that alone keeps the form from being ready.
  // `min` and `max` may be null, and then the hint with the rule is left out.
  const check = checkGroup(draft);
  const { fields, count, min, max } = check;
  // Compared with the group as it is now, not as it was on opening, so the answer can change after
  // a fresh read.
  const changed = groupDirty(draft, group);
  const total = draft.options.length;
  // The keys are the values of `check.count`, which picks the note to show. `total` counts all
  // rows of options in the draft.
  const countProblems = { invalid: t.countInvalid, minOverMax: t.minOverMax, maxOverOptions: t.maxOverOptions(total) };

  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={group ? c.editOf(group.name) : t.newGroup}
      framed={!group}
      write={write}
      dirty={changed}
      ready={fields !== null && changed}
      onSubmit={() => write.submit(() => fields && recordSave(group, fields))}
      onRefresh={() => client.invalidateQueries({ queryKey })}
    >
      <View style={kit.group}>
        <TextField
          label={t.name}
          value={draft.name}
          onChangeText={(text) => change({ name: text })}
          maxLength={NAME_LENGTH}
          editable={!locked}
        />
        <FieldNote problem={draft.name !== "" && !check.name && c.nameInvalid} />
      </View>
      <Options c={c} options={draft.options} checks={check.options} locked={locked} onChange={setDraft} />
      <View style={kit.group}>
        <View style={kit.grid}>
          {BOUNDS.map((bound) => (
            <View key={bound} style={styles.bound}>
              <TextField
                label={t[bound]}
                value={draft[bound]}
                onChangeText={(text) => change(bound === "min" ? { min: text } : { max: text })}
                maxLength={2}
                keyboardType="number-pad"
                editable={!locked}
              />
            </View>
          ))}
        </View>
        <FieldNote
          problem={count && countProblems[count]}
          hint={min === null || max === null ? undefined : t.rule(min, max, total)}
        />
      </View>
      {group ? (
        <CheckRow
          label={t.active}
          checked={draft.active}
          disabled={locked}
          onPress={() => change({ active: !draft.active })}
        />
      ) : null}
      {group?.active && !draft.active ? <Note tone="warn">{t.offNote}</Note> : null}
    </OpenForm>
  );
}

/**
 * A basis of 110 lets the two bounds share a row, and aligning to the end keeps their inputs level
 * when one label takes more lines.
 */
const styles = StyleSheet.create({ bound: { flexGrow: 1, flexShrink: 1, flexBasis: 110, justifyContent: "flex-end" } });
