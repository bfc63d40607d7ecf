/*
 * Lists the till's suppliers and lets one be edited under its own row or a new one be added at the
 * foot of the card. The open form is known by its name in forms, which the caller owns, so the
 * row, its edit link and the form must agree on that string. SupplierForm hands its rules to
 * useRecordForm: how a stored supplier becomes a draft, how a draft becomes the fields to send,
 * and how the saved record goes back into the stock data.
 */
import type { TillSupplier } from "../../core/api/ownTill/tillStock";
import { joined } from "../../core/format/joined";
import { saveTillSupplier } from "../kit/client";
import type { TabProps } from "../kit/context";
import { putRecord } from "../kit/form/createOrUpdate";
import { type RecordFormProps, useRecordForm } from "../kit/form/useRecordForm";
import {
  Card,
  CheckRow,
  EditLink,
  FieldNote,
  ListItem,
  OpenForm,
  type OpenForms,
  OpenLink,
  Tag,
  TextField,
} from "../kit/kit";
import { stockKeys, stockQuery } from "../kit/reads/useStock";
import { withRecord } from "../kit/tillLists";
import { phoneValid, supplierChanged, supplierDraft, supplierFields } from "./supplierDraft";

const NEW = "new:supplier";

export function Suppliers({ ctx, suppliers, forms }: TabProps & { suppliers: TillSupplier[]; forms: OpenForms }) {
  const { c } = ctx;
  return (
    <Card title={c.stock.suppliers} testID="till-suppliers">
      {suppliers.map((supplier) => {
        // The id makes the name unique to the row. The word supplier must stay in it, and in NEW,
        // because the tab tests form names for that word.
        const name = `supplier:${supplier.id}`;
        return (
          <ListItem
            key={supplier.id}
            title={supplier.name}
            tags={supplier.active ? null : <Tag label={c.stock.off} plate="neutral" />}
            lines={[joined([supplier.phone, supplier.note])]}
            active={forms.open === name}
            actions={<EditLink c={c} forms={forms} name={name} of={supplier.name} />}
          >
            {forms.open === name ? <SupplierForm ctx={ctx} forms={forms} name={name} supplier={supplier} /> : null}
          </ListItem>
        );
      })}
      {forms.open === NEW ? <SupplierForm ctx={ctx} forms={forms} name={NEW} supplier={null} /> : null}
      <OpenLink forms={forms} name={NEW} icon="plus" label={c.stock.addSupplier} />
    </Card>
  );
}

function SupplierForm({ ctx, forms, name, supplier }: RecordFormProps & { supplier: TillSupplier | null }) {
  const { c } = ctx;
  const { draft, change, locked, submit } = useRecordForm({
    list: stockQuery(ctx),
    // A new supplier has no id, so the comparison is with undefined and finds no stored record.
    find: ({ suppliers }) => suppliers.find(({ id }) => id === supplier?.id),
    stored: supplier,
    draftOf: supplierDraft,
    fieldsOf: supplierFields,
    changed: supplierChanged,
    save: (sent) => putRecord(ctx, saveTillSupplier, sent),
    // Gives a new stock object with only the suppliers replaced; without the spread the items and
    // warehouses held beside them would be lost.
    put: (stock, saved) => ({ ...stock, suppliers: withRecord(stock.suppliers, saved) }),
    onSaved: () => forms.close(name),
    touches: stockKeys(ctx),
  });
  // The active box is drawn for an existing supplier only, so a new one is sent with the value its
  // draft starts from.
  return (
    <OpenForm
      {...submit}
      c={c}
      forms={forms}
      name={name}
      title={supplier ? c.editOf(supplier.name) : c.stock.newSupplier}
      framed={!supplier}
    >
      <TextField
        label={c.stock.name}
        value={draft.name}
        onChangeText={(name) => change({ name })}
        maxLength={80}
        editable={!locked}
      />
      <TextField
        label={c.stock.phone}
        placeholder={c.stock.phoneHint}
        keyboardType="phone-pad"
        value={draft.phone}
        onChangeText={(phone) => change({ phone })}
        editable={!locked}
      />
      <FieldNote problem={!phoneValid(draft.phone) && c.stock.phoneInvalid} />
      <TextField
        label={c.stock.note}
        value={draft.note}
        onChangeText={(note) => change({ note })}
        maxLength={200}
        editable={!locked}
      />
      {supplier ? (
        <CheckRow
          label={c.stock.active}
          checked={draft.active}
          disabled={locked}
          onPress={() => change({ active: !draft.active })}
        />
      ) : null}
    </OpenForm>
  );
}
