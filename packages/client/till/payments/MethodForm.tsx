/*
 * Shows the fields for adding or editing one payment method. The draft lives in `useRowForm`, and
 * methodDraft.ts converts and compares it. Choosing a kind may also change the name, and the fee
 * field appears just for kinds that have a fee. The last active method can't be switched off here,
 * a rule applied to the check box as well as to what is sent.
 */
import { View } from "react-native";
import type { TillPaymentMethod } from "../../core/api/ownTill/tillSalesRules";
import type { TabProps } from "../kit/context";
import { CheckRow, FieldNote, Group, kit, NameField, Note, OpenForm, RadioRow, TextField } from "../kit/kit";
import { hasFee, PAYMENT_KINDS } from "../kit/tillConstants";
import {
  isLastActive,
  type MethodDraft,
  methodChanged,
  methodDraft,
  methodFields,
  readFee,
  withKind,
} from "./methodDraft";
import { type RowFormProps, useRowForm } from "./useRowForm";

export function MethodForm({ ctx, ...place }: TabProps & RowFormProps<TillPaymentMethod>) {
  const { c } = ctx;
  const t = c.pay;
  const { list, row, forms, name } = place;
  // Worked out from the current rows on each render, so it can change while the form is open. For
  // a new method it is false.
  const last = isLastActive(row, list.rows);
  // The draft may have been switched off while another method was still active. If that other one
  // is then turned off, this puts `active` back to true without touching the draft.
  const held = (typed: MethodDraft) => (last ? { ...typed, active: true } : typed);
  const { draft, change, locked, submit } = useRowForm(place, {
    draftOf: (stored) => methodDraft(stored, ctx.locale),
    // Both reading and comparing go through `held`; otherwise the form could count a switch-off as
    // a change while showing the box ticked.
    fieldsOf: (typed) => methodFields(held(typed)),
    changed: (typed, stored) => methodChanged(held(typed), stored),
  });
  return (
    <OpenForm c={c} forms={forms} name={name} title={row ? c.editOf(row.name) : t.newMethod} framed={!row} {...submit}>
      <Group kind="radio" label={t.kind}>
        {PAYMENT_KINDS.map((kind) => (
          <RadioRow
            key={kind}
            label={t.kinds[kind]}
            accessibilityLabel={`${t.kind}: ${t.kinds[kind]}`}
            checked={draft.kind === kind}
            disabled={locked}
            onPress={() => change(withKind(draft, kind, t.names))}
          />
        ))}
      </Group>
      <NameField c={c} label={t.name} value={draft.name} locked={locked} onChange={(text) => change({ name: text })} />
      {hasFee(draft.kind) ? (
        <View style={kit.group}>
          <TextField
            label={t.feeField}
            value={draft.fee}
            onChangeText={(fee) => change({ fee })}
            maxLength={5}
            keyboardType="decimal-pad"
            editable={!locked}
          />
          <FieldNote problem={readFee(draft) === null && t.feeInvalid} />
        </View>
      ) : null}
      <CheckRow
        label={t.accepted}
        checked={draft.active || last}
        disabled={locked || last}
        onPress={() => change({ active: !draft.active })}
      />
      {last ? <Note>{t.lastActive}</Note> : null}
    </OpenForm>
  );
}
