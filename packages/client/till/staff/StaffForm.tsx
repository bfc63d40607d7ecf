import { useState } from "react";
import { View } from "react-native";
import type { TillStaffMember, TillStaffUpdate } from "../../core/api/ownTill/tillStaff";
import { createRequestId } from "../../core/http/requestIdentity";
import { createTillStaff, updateTillStaff } from "../kit/client";
import type { TabProps } from "../kit/context";
import {
  CheckRow,
  FieldNote,
  Group,
  kit,
  Note,
  OpenForm,
  RadioRow,
  TextField,
  useDraftVersion,
  useFrozenSubmit,
} from "../kit/kit";
import { useRenewal } from "../kit/sheet/useRenewal";
import type { FormPlace } from "../kit/sheet/useSheetForms";
import { staffRoles } from "../kit/tillConstants";
import { NAME_LENGTH } from "../kit/tillFormats";
import { keysOf } from "../kit/useTillRead";
import { readStaffDraft, type StaffDraft, staffDraft } from "./staffRules";
import { useStaffList } from "./useStaffList";

/** Edits `person`; without one it adds an employee. */
export function StaffForm({ ctx, forms, name, person }: TabProps & FormPlace & { person?: TillStaffMember }) {
  const { placeId, token, c } = ctx;
  const t = c.staff;
  const keys = keysOf(ctx);
  const { merge, refresh } = useStaffList(ctx);
  const sheets = useRenewal([keys.schedule, keys.work, keys.pay]);
  const [draft, setDraft] = useState(() => staffDraft(person));
  const change = (patch: Partial<StaffDraft>) => setDraft((before) => ({ ...before, ...patch }));
  const version = useDraftVersion(person, staffDraft);
  const write = useFrozenSubmit({
    call: ({ id, update }: { id: string; update: TillStaffUpdate }) =>
      person
        ? updateTillStaff(placeId, token, id, update)
        : createTillStaff(placeId, token, {
            id,
            name: update.name,
            role: update.role,
            active: true,
            training: update.training ?? false,
          }),
    touches: [keys.staff, ...sheets.touches],
    onSuccess: (member) => {
      merge(member);
      sheets.refresh();
      forms.close(name);
    },
  });
  const { offered, training, changed, update } = readStaffDraft(draft, person && { ...person, version }, ctx.training);
  const { locked } = write;

  return (
    <OpenForm
      framed={!person}
      c={c}
      forms={forms}
      name={name}
      title={person ? c.editOf(person.name) : t.newStaff}
      write={write}
      dirty={changed}
      ready={update !== null && changed}
      onSubmit={() => write.submit(() => update && { id: person?.id ?? createRequestId(), update })}
      onRefresh={refresh}
    >
      <TextField
        label={t.name}
        value={draft.name}
        onChangeText={(name) => change({ name })}
        maxLength={NAME_LENGTH}
        editable={!locked}
      />
      <FieldNote problem={draft.name !== "" && !update && t.nameInvalid} />
      <Group kind="radio" label={t.role}>
        {staffRoles(ctx.delivery || person?.role === "courier").map((role) => (
          <RadioRow
            key={role}
            label={t.roles[role]}
            hint={t.roleHints[role]}
            checked={draft.role === role}
            disabled={locked}
            onPress={() => change({ role })}
          />
        ))}
      </Group>
      {person || offered ? (
        <View style={kit.item}>
          {person ? (
            <CheckRow
              label={t.working}
              checked={draft.active}
              disabled={locked}
              onPress={() => change({ active: !draft.active })}
            />
          ) : null}
          {person?.active && !draft.active ? <Note tone="warn">{t.offNote}</Note> : null}
          {offered ? (
            <CheckRow
              label={t.training}
              checked={training}
              disabled={locked}
              onPress={() => change({ training: !training })}
            />
          ) : null}
          {training ? <Note>{t.trainingHint}</Note> : null}
          {person?.training && !training ? <Note tone="warn">{t.trainingOffNote}</Note> : null}
        </View>
      ) : null}
    </OpenForm>
  );
}
