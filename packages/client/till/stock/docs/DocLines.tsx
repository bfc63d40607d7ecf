/*
 * Shows the lines of a stock document as editable rows, with a picker below that adds another
 * item. The list itself belongs to the caller: rows and picker only pass edits to onChange, each
 * built from an item id and the changes. The kind decides what a row asks for: a counted amount
 * for a count, a quantity for the rest, and a price as well for a receipt.
 */
import { memo } from "react";
import { View } from "react-native";
import type { TillDocKind, TillStockItem } from "../../../core/api/ownTill/tillStock";
import type { TabProps } from "../../kit/context";
import { kit, useFocusLater } from "../../kit/kit";
import { ItemPicker } from "../../kit/lines/ItemPicker";
import { LineField, LineFrame, type LinePlace, Lines } from "../../kit/lines/LineFrame";
import { type EditLines, withChanges, withLine, without } from "../../kit/lines/recipeLines";
import { MISSING, unitText } from "../../kit/lines/stockTexts";
import { milliText } from "../../kit/tillFormats";
import type { DocLine } from "./docDraft";

type Editing = TabProps & {
  kind: TillDocKind;
  warehouseId: string | null;
  locked: boolean;
  onChange: EditLines<DocLine>;
};

export function DocLines({ lines, items, ...editing }: Editing & { lines: DocLine[]; items: TillStockItem[] }) {
  const { ctx, locked, onChange } = editing;
  const focus = useFocusLater();
  // Built from all items, not just those on offer, so a line whose item has become inactive still
  // finds its name and unit.
  const byId = new Map(items.map((item) => [item.id, item]));
  // Only active ingredients can be picked, which keeps semi-finished and switched-off items out of
  // new lines.
  const ingredients = items.filter(({ kind, active }) => active && kind === "ingredient");
  return (
    <View style={kit.group}>
      <Lines>
        {lines.map((line, index) => (
          <Line key={line.itemId} {...editing} line={line} focus={focus} index={index} item={byId.get(line.itemId)} />
        ))}
      </Lines>
      <ItemPicker
        ctx={ctx}
        choices={ingredients}
        lines={lines}
        focus={focus}
        searchable={false}
        locked={locked}
        onPick={(itemId) => onChange(withLine({ itemId, quantity: "", price: "", counted: "" }))}
      />
    </View>
  );
}

type LineProps = Editing & LinePlace & { line: DocLine; item: TillStockItem | undefined };

/** Kept from drawing anew: a count may have a hundred lines. */
const Line = memo(function Line({ ctx, kind, warehouseId, line, item, locked, onChange, ...place }: LineProps) {
  const t = ctx.c.stock;
  const name = item?.name ?? MISSING;
  const unit = unitText(ctx, item?.unit);
  const counts = kind === "count";
  // Both texts stay in the line, so switching the kind to a count and back brings the typed
  // quantity back.
  const amount = counts ? line.counted : line.quantity;
  // The balance in the document's chosen warehouse, shown as the expected amount of a count. An
  // item with no balance there is expected at 0.
  const onBooks = item?.balances?.find(({ warehouse_id }) => warehouse_id === warehouseId)?.quantity_milli ?? 0;
  // The edit names the item and not the list, so a row needs no lines prop. With that prop, typing
  // in one row would draw the others again in spite of memo.
  const change = (changes: Partial<DocLine>) => onChange(withChanges(line.itemId, changes));
  return (
    <LineFrame
      {...place}
      c={ctx.c}
      name={name}
      meta={counts ? t.expected(milliText(onBooks, ctx.locale), unit) : undefined}
      locked={locked}
      onRemove={() => onChange(without(line.itemId))}
    >
      <LineField
        label={counts ? t.countedOf(unit) : t.quantityOf(unit)}
        item={name}
        value={amount}
        onChangeText={(text) => change(counts ? { counted: text } : { quantity: text })}
        editable={!locked}
        autoFocus={amount === ""}
      />
      {kind === "receipt" ? (
        <LineField
          label={t.priceOf(unit)}
          item={name}
          keyboardType="number-pad"
          value={line.price}
          onChangeText={(price) => change({ price })}
          editable={!locked}
        />
      ) : null}
    </LineFrame>
  );
});
