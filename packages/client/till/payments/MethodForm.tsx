import { useState } from "react";
import { View } from "react-native";
import type { TillPaymentMethod } from "../../core/api/ownTill/tillSalesRules";
import { createTillPaymentMethod, updateTillPaymentMethod } from "../kit/client";
import type { TabProps } from "../kit/context";
import { createOrUpdate, recordSave } from "../kit/form/recordSave";
import {
  CheckRow,
  FieldNote,
  Group,
  kit,
  NameField,
  Note,
  OpenForm,
  type OpenForms,
  RadioRow,
  TextField,
  useDraftVersion,
  useFrozenSubmit,
} from "../kit/kit";
import { hasFee, PAYMENT_KINDS } from "../kit/tillConstants";
import { isLastActive, methodChanged, methodDraft, methodFields, readFee, withKind } from "./methodDraft";
import { nextPosition } from "./orderedRows";
import type { OrderedList } from "./useOrderedList";

type MethodFormProps = TabProps & {
  forms: OpenForms;
  name: string;
  list: OrderedList<TillPaymentMethod>;
  method: TillPaymentMethod | null;
};

export function MethodForm({ ctx, forms, name, list, method }: MethodFormProps) {
  const { c } = ctx;
  const t = c.pay;
  const [typed, setDraft] = useState(() => methodDraft(method, ctx.locale));
  const version = useDraftVersion(method, (stored) => methodDraft(stored, ctx.locale));
  const write = useFrozenSubmit({
    call: createOrUpdate(ctx, createTillPaymentMethod, updateTillPaymentMethod),
    touches: [list.queryKey],
    onSuccess: (saved: TillPaymentMethod) => {
      list.merge([saved]);
      forms.close(name);
    },
  });
  const { locked } = write;
  const last = isLastActive(method, list.rows);
  const draft = last ? { ...typed, active: true } : typed;
  const fields = methodFields(draft);
  const changed = methodChanged(draft, method);
  const position = method?.position ?? nextPosition(list.rows);

  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={method ? c.editOf(method.name) : t.newMethod}
      framed={!method}
      write={write}
      dirty={changed}
      ready={fields !== null && changed}
      onSubmit={() => write.submit(() => fields && recordSave(method, version, { ...fields, position }))}
      onRefresh={list.refresh}
    >
      <Group kind="radio" label={t.kind}>
        {PAYMENT_KINDS.map((kind) => (
          <RadioRow
            key={kind}
            label={t.kinds[kind]}
            accessibilityLabel={`${t.kind}: ${t.kinds[kind]}`}
            checked={draft.kind === kind}
            disabled={locked}
            onPress={() => setDraft(withKind(draft, kind, t.names))}
          />
        ))}
      </Group>
      <NameField
        c={c}
        label={t.name}
        value={draft.name}
        locked={locked}
        onChange={(text) => setDraft({ ...draft, name: text })}
      />
      {hasFee(draft.kind) ? (
        <View style={kit.group}>
          <TextField
            label={t.feeField}
            value={draft.fee}
            onChangeText={(fee) => setDraft({ ...draft, fee })}
            maxLength={5}
            keyboardType="decimal-pad"
            editable={!locked}
          />
          <FieldNote problem={readFee(draft) === null && t.feeInvalid} />
        </View>
      ) : null}
      <CheckRow
        label={t.accepted}
        checked={draft.active}
        disabled={locked || last}
        onPress={() => setDraft({ ...draft, active: !draft.active })}
      />
      {last ? <Note>{t.lastActive}</Note> : null}
    </OpenForm>
  );
}
