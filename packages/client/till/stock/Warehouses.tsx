/*
 * Lists the till's warehouses and edits one in place, or adds a new one below the list. Which form
 * is open is decided by a name held in forms, so the card keeps no state of its own. The form
 * works on a small draft of name and active; useRecordForm gets the functions that fill it, check
 * it, send it and merge the saved warehouse back into the stock data.
 */
import type { TillWarehouse } from "../../core/api/ownTill/tillStock";
import { sameJson } from "../../core/sameJson";
import { saveTillWarehouse } from "../kit/client";
import type { TabProps } from "../kit/context";
import { putRecord } from "../kit/form/createOrUpdate";
import { type RecordFormProps, useRecordForm } from "../kit/form/useRecordForm";
import { Card, CheckRow, EditLink, ListItem, NameField, OpenForm, type OpenForms, OpenLink, Tag } from "../kit/kit";
import { stockKeys, stockQuery } from "../kit/reads/useStock";
import { readName } from "../kit/tillFormats";
import { withRecord } from "../kit/tillLists";

/**
 * Has the word warehouse in common with the row names below, which the tab's test on form names
 * relies on.
 */
const NEW = "new:warehouse";

export function Warehouses({ ctx, warehouses, forms }: TabProps & { warehouses: TillWarehouse[]; forms: OpenForms }) {
  const { c } = ctx;
  return (
    <Card title={c.stock.warehouses} testID="till-warehouses">
      {warehouses.map((warehouse) => {
        const name = `warehouse:${warehouse.id}`;
        // The main tag goes first: a main warehouse shows it whatever its active value, and the
        // off tag is left for the others that are inactive.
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

type Draft = Pick<TillWarehouse, "name" | "active">;

/**
 * Null gives the blank draft of a new warehouse, switched on from the start. The changed check
 * uses the same function, so a field added here is compared there as well.
 */
const warehouseDraft = (warehouse: TillWarehouse | null): Draft => ({
  name: warehouse?.name ?? "",
  active: warehouse?.active ?? true,
});

function WarehouseForm({ ctx, forms, name, warehouse }: RecordFormProps & { warehouse: TillWarehouse | null }) {
  const { c } = ctx;
  const { draft, change, locked, submit } = useRecordForm({
    list: stockQuery(ctx),
    find: ({ warehouses }) => warehouses.find(({ id }) => id === warehouse?.id),
    stored: warehouse,
    draftOf: warehouseDraft,
    // Null means that the name can't be sent yet. Otherwise the name goes out as readName returns
    // it, not as typed.
    fieldsOf: ({ name, active }: Draft) => {
      const read = readName(name);
      return read === null ? null : { name: read, active };
    },
    // A stored warehouse is compared through a draft rebuilt from it, so a letter typed and
    // removed again leaves no change. A new one has nothing to compare with and counts as changed
    // once its name holds more than spaces.
    changed: (typed, stored) => (stored ? !sameJson(typed, warehouseDraft(stored)) : typed.name.trim() !== ""),
    save: (sent) => putRecord(ctx, saveTillWarehouse, sent),
    put: (stock, saved) => ({ ...stock, warehouses: withRecord(stock.warehouses, saved) }),
    onSaved: () => forms.close(name),
    touches: stockKeys(ctx),
  });
  // The active box needs an existing warehouse that isn't main, so this form gives no way to
  // switch the main one off.
  return (
    <OpenForm
      {...submit}
      c={c}
      forms={forms}
      name={name}
      title={warehouse ? c.editOf(warehouse.name) : c.stock.newWarehouse}
      framed={!warehouse}
    >
      <NameField
        c={c}
        label={c.stock.name}
        value={draft.name}
        locked={locked}
        onChange={(text) => change({ name: text })}
      />
      {warehouse && !warehouse.main ? (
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
