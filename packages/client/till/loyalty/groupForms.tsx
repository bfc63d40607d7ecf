/*
 * Holds the two forms of a guest group: one that adds or edits it, and a question that removes it.
 * Both writes are answered with the whole list of groups, which replaces the cached one. Both also
 * touch the members' list, since members carry a group id. Which form is open is kept by the
 * caller in `forms`, under the name passed in.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { TillLoyaltyGroup } from "../../core/api/ownTill/tillSalesRules";
import { readAgain } from "../../core/write/useWrite";
import type { TabProps } from "../kit/context";
import { createOrUpdate } from "../kit/form/createOrUpdate";
import { SideBySide } from "../kit/form/SideBySide";
import { type RecordFormProps, useRecordForm } from "../kit/form/useRecordForm";
import { FieldNote, OpenForm, Question, TextField, useFrozenSubmit, useLockReport } from "../kit/kit";
import { NAME_LENGTH } from "../kit/tillFormats";
import { changeCached, keysOf } from "../kit/useTillRead";
import { type GuestGroupDraft, guestGroupDraft, readGuestGroup } from "./guestGroupDraft";
import {
  addTillLoyaltyGroup,
  completeGroups,
  deleteTillLoyaltyGroup,
  editTillLoyaltyGroup,
  guestGroupsQuery,
} from "./loyaltyClient";
import { tillSetupLoyaltyCopy } from "./tillSetupLoyaltyCopy";

/**
 * Names both the add form and its link, so it is also where the focus goes after a removal.
 */
export const NEW_GROUP = "add";

/** A group's write may change what the members show. */
const touchedLists = ({ ctx }: TabProps) => [keysOf(ctx).loyaltyGroups, keysOf(ctx).loyaltyMembers];

/**
 * With `group` null it creates a group, otherwise it edits that one.
 */
export function GuestGroupForm({ ctx, forms, name, group }: RecordFormProps & { group: TillLoyaltyGroup | null }) {
  const t = tillSetupLoyaltyCopy[ctx.locale];
  const { draft, change, locked, submit } = useRecordForm({
    list: guestGroupsQuery(ctx),
    // For a new group the id sought is undefined, so no stored group matches and the draft starts
    // empty.
    find: ({ groups }) => groups.find(({ id }) => id === group?.id),
    stored: group,
    draftOf: (stored) => guestGroupDraft(stored, ctx.locale),
    fieldsOf: readGuestGroup,
    // Any draft counts as changed, so a save does not depend on a difference from the stored
    // group.
    changed: () => true,
    // The answer is completed before it reaches the cache, because `groups` may be absent in it
    // and the screens expect an array.
    save: (sent) => createOrUpdate(ctx, addTillLoyaltyGroup, editTillLoyaltyGroup, sent).then(completeGroups),
    put: (_, answer) => answer,
    // The second name belongs to the edit link of the last group in the answer, in GroupRow's
    // spelling.
    onSaved: ({ groups }) => forms.close(name, `edit:${groups.at(-1)?.id}`),
    touches: touchedLists({ ctx }),
  });
  const field = (key: keyof GuestGroupDraft) => ({
    value: draft[key],
    onChangeText: (text: string) => change({ [key]: text }),
    editable: !locked,
  });

  return (
    <OpenForm
      {...submit}
      dirty={false}
      c={ctx.c}
      forms={forms}
      name={name}
      title={group ? `${t.groupEdit}: ${group.name}` : t.addGroup}
      framed={!group}
      label={t.groupSave}
      busyLabel={t.groupSave}
      retryLabel={t.groupSave}
    >
      <TextField {...field("name")} label={t.groupName} maxLength={NAME_LENGTH} />
      <SideBySide
        first={<TextField {...field("discount")} label={t.groupDiscount} maxLength={6} keyboardType="decimal-pad" />}
        second={<TextField {...field("accrual")} label={t.groupAccrual} maxLength={6} keyboardType="decimal-pad" />}
      />
      <FieldNote problem={readGuestGroup(draft) === null && Object.values(draft).some(Boolean) && t.groupInvalid} />
    </OpenForm>
  );
}

/**
 * Asks before deleting and sends the version of the group on screen, so the request says which
 * state the user agreed to remove.
 */
export function GuestGroupRemoval({ ctx, forms, name, group }: RecordFormProps & { group: TillLoyaltyGroup }) {
  const t = tillSetupLoyaltyCopy[ctx.locale];
  const client = useQueryClient();
  const touches = touchedLists({ ctx });
  const write = useFrozenSubmit({
    call: ({ id, version }: TillLoyaltyGroup) =>
      deleteTillLoyaltyGroup(ctx.placeId, ctx.token, id, { expected_version: version }),
    touches,
    // The cache comes first, so the row disappears without waiting for a new read. Then both lists
    // are read again, since the members' cached rows may still hold the deleted id.
    onSuccess: (answer) => {
      changeCached(client, guestGroupsQuery(ctx), () => completeGroups(answer));
      readAgain(client, touches);
      forms.close(name);
      // The link that opened this question goes away with its row, so the focus moves on to the
      // add link.
      forms.focus.next(NEW_GROUP);
    },
  });
  useLockReport(forms, name, write.locked);
  // Deletes nothing: it closes the question and has the lists read again, so the user can decide
  // on the current state.
  const refresh = () => {
    forms.close(name);
    readAgain(client, touches);
  };
  return (
    <Question
      c={ctx.c}
      title={`${t.groupRemove}: ${group.name}`}
      warning={t.groupRemoveAsk}
      write={write}
      label={t.groupConfirmRemove}
      busyLabel={t.groupConfirmRemove}
      retryLabel={t.groupConfirmRemove}
      onSubmit={() => write.submit(() => group)}
      onCancel={() => forms.close(name)}
      onRefresh={refresh}
    />
  );
}
