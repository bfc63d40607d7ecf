import { useState } from "react";
import type { TillSupplier } from "../../core/api/ownTill/tillStock";
import { joined } from "../../core/format/joined";
import { saveTillSupplier } from "../kit/client";
import type { TabProps } from "../kit/context";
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
import { type RecordFormProps, useRecordForm } from "../kit/reads/useStock";
import { withRecord } from "../kit/tillLists";
import { phoneValid, type SupplierDraft, supplierChanged, supplierDraft, supplierFields } from "./supplierDraft";

const NEW = "new:supplier";

export function Suppliers({ ctx, suppliers, forms }: TabProps & { suppliers: TillSupplier[]; forms: OpenForms }) {
  const { c } = ctx;
  return (
    <Card title={c.stock.suppliers} testID="till-suppliers">
      {suppliers.map((supplier) => {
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

function SupplierForm({ supplier, ...place }: RecordFormProps & { supplier: TillSupplier | null }) {
  const { c } = place.ctx;
  const [draft, setDraft] = useState(() => supplierDraft(supplier));
  const change = (changes: Partial<SupplierDraft>) => setDraft((now) => ({ ...now, ...changes }));
  const { locked, frame } = useRecordForm(place, supplier, supplierDraft, saveTillSupplier, (stock, saved) => ({
    suppliers: withRecord(stock.suppliers, saved),
  }));
  return (
    <OpenForm
      title={supplier ? c.editOf(supplier.name) : c.stock.newSupplier}
      {...frame(supplierFields(draft), supplierChanged(draft, supplier))}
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
