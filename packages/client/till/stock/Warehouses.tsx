import { useState } from "react";
import type { TillWarehouse } from "../../core/api/ownTill/tillStock";
import { saveTillWarehouse } from "../kit/client";
import type { TabProps } from "../kit/context";
import { Card, CheckRow, EditLink, ListItem, NameField, OpenForm, type OpenForms, OpenLink, Tag } from "../kit/kit";
import { type RecordFormProps, useRecordForm } from "../kit/reads/useStock";
import { readName } from "../kit/tillFormats";
import { withRecord } from "../kit/tillLists";

const NEW = "new:warehouse";

export function Warehouses({ ctx, warehouses, forms }: TabProps & { warehouses: TillWarehouse[]; forms: OpenForms }) {
  const { c } = ctx;
  return (
    <Card title={c.stock.warehouses} testID="till-warehouses">
      {warehouses.map((warehouse) => {
        const name = `warehouse:${warehouse.id}`;
        return (
          <ListItem
            key={warehouse.id}
            title={warehouse.name}
            tags={
              warehouse.main ? (
                <Tag label={c.stock.main} plate="done" />
              ) : warehouse.active ? null : (
                <Tag label={c.stock.off} plate="neutral" />
              )
            }
            lines={[warehouse.main && c.stock.mainNote]}
            active={forms.open === name}
            actions={<EditLink c={c} forms={forms} name={name} of={warehouse.name} />}
          >
            {forms.open === name ? <WarehouseForm ctx={ctx} forms={forms} name={name} warehouse={warehouse} /> : null}
          </ListItem>
        );
      })}
      {forms.open === NEW ? <WarehouseForm ctx={ctx} forms={forms} name={NEW} warehouse={null} /> : null}
      <OpenLink forms={forms} name={NEW} icon="plus" label={c.stock.addWarehouse} />
    </Card>
  );
}

const editedOf = ({ name, active }: TillWarehouse) => ({ name, active });

function WarehouseForm({ warehouse, ...place }: RecordFormProps & { warehouse: TillWarehouse | null }) {
  const { c } = place.ctx;
  const [typed, setTyped] = useState(warehouse?.name ?? "");
  const [active, setActive] = useState(warehouse?.active ?? true);
  const { locked, frame } = useRecordForm(place, warehouse, editedOf, saveTillWarehouse, (stock, saved) => ({
    warehouses: withRecord(stock.warehouses, saved),
  }));
  const name = readName(typed);
  const changed = warehouse ? typed !== warehouse.name || active !== warehouse.active : typed.trim() !== "";
  return (
    <OpenForm
      title={warehouse ? c.editOf(warehouse.name) : c.stock.newWarehouse}
      {...frame(name === null ? null : { name, active }, changed)}
    >
      <NameField c={c} label={c.stock.name} value={typed} locked={locked} onChange={setTyped} />
      {warehouse && !warehouse.main ? (
        <CheckRow label={c.stock.active} checked={active} disabled={locked} onPress={() => setActive(!active)} />
      ) : null}
    </OpenForm>
  );
}
