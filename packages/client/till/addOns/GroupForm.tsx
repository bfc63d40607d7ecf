import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { View } from "react-native";
import type { TillModifierGroup } from "../../core/api/ownTill/tillCatalogue";
import { createRequestId } from "../../core/http/requestIdentity";
import { createTillModifierGroup, updateTillModifierGroup } from "../kit/client";
import type { TabProps } from "../kit/context";
import { createOrUpdate, recordSave } from "../kit/form/recordSave";
import { SideBySide } from "../kit/form/SideBySide";
import {
  CheckRow,
  FieldNote,
  kit,
  NameField,
  Note,
  OpenForm,
  type OpenForms,
  TextField,
  useDraftVersion,
  useFrozenSubmit,
} from "../kit/kit";
import { useGroupMerge } from "../kit/reads/useGroups";
import { keysOf } from "../kit/useTillRead";
import { checkGroup, type GroupDraft, groupDirty, groupDraft } from "./groupDraft";
import { Options } from "./Options";

type GroupFormProps = TabProps & { forms: OpenForms; name: string; group: TillModifierGroup | null };

export function GroupForm({ ctx, forms, name, group }: GroupFormProps) {
  const { c } = ctx;
  const t = c.addons;
  const client = useQueryClient();
  const queryKey = keysOf(ctx).groups;
  const [draft, setDraft] = useState(() => groupDraft(group, createRequestId()));
  const change = (changes: Partial<GroupDraft>) => setDraft((before) => ({ ...before, ...changes }));
  const merge = useGroupMerge(ctx);
  const call = createOrUpdate(ctx, createTillModifierGroup, updateTillModifierGroup);
  const version = useDraftVersion(group, (stored) => groupDraft(stored, ""));
  const write = useFrozenSubmit({
    call,
    touches: [queryKey],
    onSuccess: (saved) => {
      merge(saved);
      forms.close(name);
    },
  });
  const { locked } = write;
  const check = checkGroup(draft);
  const { fields, count, min, max } = check;
  const changed = groupDirty(draft, group);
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
      c={c}
      forms={forms}
      name={name}
      title={group ? c.editOf(group.name) : t.newGroup}
      framed={!group}
      write={write}
      dirty={changed}
      ready={fields !== null && changed}
      onSubmit={() => write.submit(() => fields && recordSave(group, version, fields))}
      onRefresh={() => client.invalidateQueries({ queryKey })}
    >
      <NameField c={c} label={t.name} value={draft.name} locked={locked} onChange={(text) => change({ name: text })} />
      <Options c={c} options={draft.options} checks={check.options} locked={locked} onChange={setDraft} />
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
