import { useState } from "react";
import { View } from "react-native";
import type { TillDiscount } from "../../core/api/ownTill/tillSalesRules";
import { createTillDiscount, updateTillDiscount } from "../kit/client";
import type { TabProps } from "../kit/context";
import { createOrUpdate, recordSave } from "../kit/form/recordSave";
import {
  CheckRow,
  FieldNote,
  kit,
  NameField,
  OpenForm,
  type OpenForms,
  TextField,
  useDraftVersion,
  useFrozenSubmit,
} from "../kit/kit";
import { discountChanged, discountDraft, discountFields, readDiscount } from "./discountDraft";
import { nextPosition } from "./orderedRows";
import type { OrderedList } from "./useOrderedList";

type DiscountFormProps = TabProps & {
  forms: OpenForms;
  name: string;
  list: OrderedList<TillDiscount>;
  discount: TillDiscount | null;
};

export function DiscountForm({ ctx, forms, name, list, discount }: DiscountFormProps) {
  const { c } = ctx;
  const t = c.pay;
  const [draft, setDraft] = useState(() => discountDraft(discount, ctx.locale));
  const version = useDraftVersion(discount, (stored) => discountDraft(stored, ctx.locale));
  const write = useFrozenSubmit({
    call: createOrUpdate(ctx, createTillDiscount, updateTillDiscount),
    touches: [list.queryKey],
    onSuccess: (saved: TillDiscount) => {
      list.merge([saved]);
      forms.close(name);
    },
  });
  const { locked } = write;
  const fields = discountFields(draft);
  const changed = discountChanged(draft, discount);
  const position = discount?.position ?? nextPosition(list.rows);

  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={discount ? c.editOf(discount.name) : t.newDiscount}
      framed={!discount}
      write={write}
      dirty={changed}
      ready={fields !== null && changed}
      onSubmit={() => write.submit(() => fields && recordSave(discount, version, { ...fields, position }))}
      onRefresh={list.refresh}
    >
      <NameField
        c={c}
        label={t.discountName}
        value={draft.name}
        locked={locked}
        onChange={(text) => setDraft({ ...draft, name: text })}
      />
      <View style={kit.group}>
        <TextField
          label={t.discountPercent}
          value={draft.percent}
          onChangeText={(percent) => setDraft({ ...draft, percent })}
          maxLength={6}
          keyboardType="decimal-pad"
          editable={!locked}
        />
        <FieldNote problem={draft.percent.trim() !== "" && readDiscount(draft.percent) === null && t.discountInvalid} />
      </View>
      <CheckRow
        label={t.discountActive}
        checked={draft.active}
        disabled={locked}
        onPress={() => setDraft({ ...draft, active: !draft.active })}
      />
    </OpenForm>
  );
}
