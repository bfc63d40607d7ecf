/*
 * Renders the form that creates or edits one add-on group. The draft of typed strings lives in
 * useRecordForm; checkGroup reads it on each render for the notes, and again in fieldsOf for the
 * fields to save. The option rows change the draft through edit, which takes a function of the
 * draft, while the other inputs pass a patch to change. A null group means a new one, which alters
 * the title and the frame and leaves out the active checkbox.
 */
import { useState } from "react";
import { View } from "react-native";
import type { TillModifierGroup } from "../../core/api/ownTill/tillCatalogue";
import { createRequestId } from "../../core/http/requestIdentity";
import { createTillModifierGroup, updateTillModifierGroup } from "../kit/client";
import { createOrUpdate } from "../kit/form/createOrUpdate";
import { SideBySide } from "../kit/form/SideBySide";
import { type RecordFormProps, useRecordForm } from "../kit/form/useRecordForm";
import { CheckRow, FieldNote, kit, NameField, Note, OpenForm, TextField } from "../kit/kit";
import { completeGroup, groupsQuery } from "../kit/reads/useGroups";
import { nameOrder, withRecord } from "../kit/tillLists";
import { checkGroup, groupDirty, groupDraft } from "./groupDraft";
import { Options } from "./Options";

type GroupFormProps = RecordFormProps & { group: TillModifierGroup | null };

export function GroupForm({ ctx, forms, name, group }: GroupFormProps) {
  const { c } = ctx;
  const t = c.addons;
  // Kept in state so that the blank option of a new group has one id for the life of the form. A
  // fresh id on each render would give that row a new React key.
  const [firstOption] = useState(createRequestId);
  const compare = nameOrder(ctx.locale);
  const { draft, edit, change, locked, submit } = useRecordForm({
    list: groupsQuery(ctx),
    find: (groups) => groups.find(({ id }) => id === group?.id),
    stored: group,
    draftOf: (stored) => groupDraft(stored, firstOption),
    fieldsOf: (typed) => checkGroup(typed).fields,
    changed: groupDirty,
    save: (sent) => createOrUpdate(ctx, createTillModifierGroup, updateTillModifierGroup, sent).then(completeGroup),
    // Sorts again after the saved group goes in, since a new name may belong elsewhere in the
    // list.
    put: (groups, saved) => withRecord(groups, saved).sort((a, b) => compare(a.name, b.name)),
    onSaved: () => forms.close(name),
  });
  const check = checkGroup(draft);
  // Either bound is null while its text can't be read, so the hint waits for both: "0" and "2"
  // with two options give t.rule(0, 2, 2).
  const { count, min, max } = check;
  const total = draft.options.length;
  const countProblems = { invalid: t.countInvalid, minOverMax: t.minOverMax, maxOverOptions: t.maxOverOptions(total) };

  const boundField = (bound: "min" | "max") => (
    <TextField
      label={t[bound]}
      value={draft[bound]}
      onChangeText={(text) => change({ [bound]: text })}
      maxLength={2}
      keyboardType="number-pad"
      editable={!locked}
    />
  );
  return (
    <OpenForm
      {...submit}
      c={c}
      forms={forms}
      name={name}
      title={group ? c.editOf(group.name) : t.newGroup}
      framed={!group}
    >
      <NameField c={c} label={t.name} value={draft.name} locked={locked} onChange={(text) => change({ name: text })} />
      <Options c={c} options={draft.options} checks={check.options} locked={locked} onChange={edit} />
      <View style={kit.group}>
        <SideBySide short first={boundField("min")} second={boundField("max")} />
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
