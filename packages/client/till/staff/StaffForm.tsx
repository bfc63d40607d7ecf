/*
 * Creates or edits a staff member with one form. useRecordForm keeps the draft and runs the save,
 * readStaffDraft decides which fields go out and whether training applies, and the saved member is
 * put back into the staff list. Without a person the form creates: it then has its own frame and
 * leaves out the box for being employed, as a new member starts active.
 */
import { View } from "react-native";
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
import { createTillStaff, updateTillStaff } from "../kit/client";
import type { TabProps } from "../kit/context";
import { createOrUpdate } from "../kit/form/createOrUpdate";
import { useRecordForm } from "../kit/form/useRecordForm";
import { CheckRow, FieldNote, Group, kit, Note, OpenForm, RadioRow, TextField } from "../kit/kit";
import type { FormPlace } from "../kit/sheet/useSheetForms";
import { staffRoles } from "../kit/tillConstants";
import { NAME_LENGTH, readName } from "../kit/tillFormats";
import { staffQuery } from "./staffQuery";
import { readStaffDraft, staffDraft, withMember } from "./staffRules";
import { useStaffList } from "./useStaffList";

/**
 * A null person means a new member. The courier role is listed when delivery is on or when this
 * person already has it, so that an existing role doesn't vanish from the choices.
 */
export function StaffForm({ ctx, forms, name, person }: TabProps & FormPlace & { person: TillStaffMember | null }) {
  const { c } = ctx;
  const t = c.staff;
  const { touches, renews } = useStaffList(ctx);
  const { draft, change, locked, submit } = useRecordForm({
    list: staffQuery(ctx),
    // For a new member the id is undefined, so the search finds nothing in the list.
    find: ({ staff }) => staff.find(({ id }) => id === person?.id),
    stored: person,
    draftOf: staffDraft,
    // Uses the same rule as the display below, so the form sends what its boxes show.
    fieldsOf: (typed) => readStaffDraft(typed, person, ctx.training).fields,
    // Compares with the stored record that the hook passes in, not with the person from the props.
    changed: (typed, stored) => readStaffDraft(typed, stored, ctx.training).changed,
    // Only creating fills in gaps: active is true, and training becomes false if the draft has
    // none. An update gets its fields as they are.
    save: (sent) =>
      createOrUpdate(
        ctx,
        (placeId, token, { training = false, ...added }) =>
          createTillStaff(placeId, token, { ...added, active: true, training }),
        updateTillStaff,
        sent,
      ),
    // Returns a new list object and keeps its other properties; withMember gets the locale along
    // with the member.
    put: (list, member) => ({ ...list, staff: withMember(list.staff, member, ctx.locale) }),
    // Closes by name, the same name under which the row or list opened the form.
    onSaved: () => forms.close(name),
    touches,
    renews,
  });
  // training comes from the rule and not straight from the draft. The box, its hint and the toggle
  // use this value, so a press flips what is seen. The warnings compare it with the stored person
  // and appear only when something that was on gets switched off.
  const { offered, training } = readStaffDraft(draft, person, ctx.training);

  return (
    <OpenForm
      {...submit}
      c={c}
      forms={forms}
      name={name}
      title={person ? c.editOf(person.name) : t.newStaff}
      framed={!person}
    >
      <TextField
        label={t.name}
        value={draft.name}
        onChangeText={(name) => change({ name })}
        maxLength={NAME_LENGTH}
        editable={!locked}
      />
      <FieldNote problem={draft.name !== "" && readName(draft.name) === null && t.nameInvalid} />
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
