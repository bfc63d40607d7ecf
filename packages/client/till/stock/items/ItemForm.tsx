/*
 * Edits one stock item, or creates one when item is null. useRecordForm holds the draft and takes
 * it through the functions of itemDraft: stored item to draft, draft to fields, then the request.
 * The saved item is put into the cached stock, and the form closes under the name it was opened
 * with. The kind decides which half of the form appears: category, minimum and stop at zero for an
 * ingredient, yield and recipe lines for a semi.
 */
import type { TillStockItem } from "../../../core/api/ownTill/tillStock";
import { saveTillStockItem } from "../../kit/client";
import { putRecord } from "../../kit/form/createOrUpdate";
import { type RecordFormProps, useRecordForm } from "../../kit/form/useRecordForm";
import { CheckRow, FieldNote, Group, OpenForm, RadioRow, TextField } from "../../kit/kit";
import { RecipeLinesEditor } from "../../kit/lines/RecipeLinesEditor";
import { unitText } from "../../kit/lines/stockTexts";
import { completeItem, stockKeys, stockQuery } from "../../kit/reads/useStock";
import { STOCK_UNITS } from "../../kit/tillConstants";
import { withRecord } from "../../kit/tillLists";
import { type ItemKind, itemChanged, itemDraft, itemFields, minInvalid, yieldInvalid } from "./itemDraft";

type ItemFormProps = RecordFormProps & { kind: ItemKind; item: TillStockItem | null; items: TillStockItem[] };

export function ItemForm({ ctx, forms, name, kind, item, items }: ItemFormProps) {
  const t = ctx.c.stock;
  const { draft, edit, change, locked, submit } = useRecordForm({
    list: stockQuery(ctx),
    // For a new item the id is undefined, so nothing in the list matches.
    find: (stock) => stock.items.find(({ id }) => id === item?.id),
    stored: item,
    // The kind comes from the props, as a new item has no stored record to take it from.
    draftOf: (stored) => itemDraft(stored, kind, ctx.locale),
    fieldsOf: itemFields,
    changed: itemChanged,
    save: (sent) => putRecord(ctx, saveTillStockItem, sent).then(completeItem),
    // Replaces the items in a copy of the cached stock and keeps its other parts, such as the
    // warehouses.
    put: (stock, saved) => ({ ...stock, items: withRecord(stock.items, saved) }),
    onSaved: () => forms.close(name),
    touches: stockKeys(ctx),
  });
  // Follows the draft and not the stored item, so the labels of the amounts change as soon as
  // another unit is chosen.
  const unit = unitText(ctx, draft.unit);
  // The unit is locked while an ingredient has a quantity other than zero, a negative one
  // included. The amount is a bare number, so 2 kg would turn into 2 of whatever unit was chosen.
  const holdsStock = kind === "ingredient" && Boolean(item?.quantity_milli);
  // A recipe may not list its own item, and inactive items are not offered for new lines. A new
  // item has no id, so nothing but the inactive ones is left out for it.
  const choices = items.filter(({ id, active }) => active && id !== item?.id);
  const title = item ? ctx.c.editOf(item.name) : kind === "semi" ? t.newSemi : t.add;

  // The recipe editor hands over a function of the current lines, so it goes through edit, which
  // receives the latest draft; the plain fields pass the changed values to change. The active
  // checkbox is left out for a new item, whose draft starts as active.
  return (
    <OpenForm {...submit} c={ctx.c} forms={forms} name={name} title={title} framed={!item}>
      <TextField
        label={t.name}
        value={draft.name}
        onChangeText={(name) => change({ name })}
        maxLength={80}
        editable={!locked}
      />
      <Group kind="radio" label={t.unit}>
        {STOCK_UNITS.map((each) => (
          <RadioRow
            key={each}
            label={t.unitNames[each]}
            checked={draft.unit === each}
            disabled={locked || holdsStock}
            onPress={() => change({ unit: each })}
          />
        ))}
      </Group>
      {kind === "ingredient" ? (
        <>
          <TextField
            label={t.category}
            placeholder={t.categoryHint}
            value={draft.category}
            onChangeText={(category) => change({ category })}
            maxLength={40}
            editable={!locked}
          />
          <TextField
            label={`${t.min}, ${unit}`}
            keyboardType="decimal-pad"
            value={draft.min}
            onChangeText={(min) => change({ min })}
            editable={!locked}
          />
          <FieldNote problem={minInvalid(draft) && t.quantityInvalid} hint={t.minHint} />
          <CheckRow
            label={t.stopAtZero}
            checked={draft.stopAtZero}
            disabled={locked}
            onPress={() => change({ stopAtZero: !draft.stopAtZero })}
          />
        </>
      ) : (
        <>
          <TextField
            label={`${t.yield}, ${unit}`}
            keyboardType="decimal-pad"
            value={draft.yield}
            onChangeText={(text) => change({ yield: text })}
            editable={!locked}
          />
          <FieldNote problem={yieldInvalid(draft) && t.quantityInvalid} hint={t.yieldHint} />
          <RecipeLinesEditor
            ctx={ctx}
            lines={draft.lines}
            choices={choices}
            locked={locked}
            onChange={(update) => edit((now) => ({ ...now, lines: update(now.lines) }))}
          />
        </>
      )}
      {item ? (
        <CheckRow
          label={t.active}
          checked={draft.active}
          disabled={locked}
          onPress={() => change({ active: !draft.active })}
        />
      ) : null}
    </OpenForm>
  );
}
