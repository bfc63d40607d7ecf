import { useState } from "react";
import type { TillLoyaltyGroup, TillLoyaltyGroupFields } from "../../core/api/ownTill/tillSalesRules";
import { createRequestId } from "../../core/http/requestIdentity";
import type { TabProps } from "../kit/context";
import { SideBySide } from "../kit/form/SideBySide";
import { FieldNote, OpenForm, type OpenForms, Question, TextField, useLockReport } from "../kit/kit";
import { NAME_LENGTH } from "../kit/tillFormats";
import { type GuestGroupDraft, guestGroupDraft, readGuestGroup } from "./guestGroupDraft";
import { addTillLoyaltyGroup, deleteTillLoyaltyGroup, editTillLoyaltyGroup } from "./loyaltyClient";
import { tillSetupLoyaltyCopy } from "./tillSetupLoyaltyCopy";
import { useGroupWrite } from "./useGroupWrite";

export const NEW_GROUP = "add";

type Placed = TabProps & { forms: OpenForms; name: string };

export function GuestGroupForm({ ctx, forms, name, group }: Placed & { group: TillLoyaltyGroup | null }) {
  const { c, placeId, token } = ctx;
  const t = tillSetupLoyaltyCopy[ctx.locale];
  // The version that the texts were made from: the list is read again whenever a guest changes groups.
  const [{ id, version }] = useState(() => group ?? { id: createRequestId(), version: 0 });
  const [draft, setDraft] = useState(() => guestGroupDraft(group, ctx.locale));
  const { write, renew } = useGroupWrite(
    ctx,
    (fields: TillLoyaltyGroupFields) =>
      group
        ? editTillLoyaltyGroup(placeId, token, id, { expected_version: version, ...fields })
        : addTillLoyaltyGroup(placeId, token, { id, ...fields }),
    () => forms.close(name, `edit:${id}`),
  );
  const fields = readGuestGroup(draft);
  const field = (key: keyof GuestGroupDraft) => ({
    value: draft[key],
    onChangeText: (text: string) => setDraft({ ...draft, [key]: text }),
    editable: !write.locked,
  });

  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={group ? `${t.groupEdit}: ${group.name}` : t.addGroup}
      framed={!group}
      write={write}
      ready={fields !== null}
      label={t.groupSave}
      busyLabel={t.groupSave}
      retryLabel={t.groupSave}
      onSubmit={() => write.submit(() => fields)}
      onRefresh={renew}
    >
      <TextField {...field("name")} label={t.groupName} maxLength={NAME_LENGTH} />
      <SideBySide
        first={<TextField {...field("discount")} label={t.groupDiscount} maxLength={6} keyboardType="decimal-pad" />}
        second={<TextField {...field("accrual")} label={t.groupAccrual} maxLength={6} keyboardType="decimal-pad" />}
      />
      <FieldNote problem={fields === null && Object.values(draft).some(Boolean) && t.groupInvalid} />
    </OpenForm>
  );
}

export function GuestGroupRemoval({ ctx, forms, name, group }: Placed & { group: TillLoyaltyGroup }) {
  const t = tillSetupLoyaltyCopy[ctx.locale];
  const { write, renew } = useGroupWrite(
    ctx,
    ({ id, version }: TillLoyaltyGroup) =>
      deleteTillLoyaltyGroup(ctx.placeId, ctx.token, id, { expected_version: version }),
    () => {
      forms.close(name);
      forms.focus.next(NEW_GROUP);
    },
  );
  useLockReport(forms, name, write.locked);
  const refresh = () => {
    forms.close(name);
    renew();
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
