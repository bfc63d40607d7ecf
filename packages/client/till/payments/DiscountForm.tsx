/*
 * Shows the fields for adding or editing one discount. `useRowForm` holds the draft and the submit
 * state, while the functions from discountDraft.ts say how a stored discount becomes text, how
 * text becomes fields and what counts as a change. Inputs write to the draft through `change` and
 * are disabled while `locked`.
 */
import { View } from "react-native";
import type { TillDiscount } from "../../core/api/ownTill/tillSalesRules";
import type { TabProps } from "../kit/context";
import { CheckRow, FieldNote, kit, NameField, OpenForm, TextField } from "../kit/kit";
import { discountChanged, discountDraft, discountFields, readDiscount } from "./discountDraft";
import { type RowFormProps, useRowForm } from "./useRowForm";

export function DiscountForm({ ctx, ...place }: TabProps & RowFormProps<TillDiscount>) {
  const { c } = ctx;
  const t = c.pay;
  // A null `row` means a new discount, which changes the title and gives the form a frame.
  const { row, forms, name } = place;
  const { draft, change, locked, submit } = useRowForm(place, {
    // Only this step needs the locale, because it writes the percent as text. An empty percent
    // shows no problem note, yet `discountFields` still answers null for it.
    draftOf: (stored) => discountDraft(stored, ctx.locale),
    fieldsOf: discountFields,
    changed: discountChanged,
  });
  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={row ? c.editOf(row.name) : t.newDiscount}
      framed={!row}
      {...submit}
    >
      <NameField
        c={c}
        label={t.discountName}
        value={draft.name}
        locked={locked}
        onChange={(text) => change({ name: text })}
      />
      <View style={kit.group}>
        <TextField
          label={t.discountPercent}
          value={draft.percent}
          onChangeText={(percent) => change({ percent })}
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
        onPress={() => change({ active: !draft.active })}
      />
    </OpenForm>
  );
}
