/*
 * Lists the stock items in two cards, ingredients grouped by category and semis in one plain list,
 * each with a link that opens a form for a new item. Both cards draw their rows through
 * useItemRow, which puts the edit form or the list of moves inside the row that is open. What is
 * open is a single name in the shared forms state, so the names built here and in ItemRow must
 * stay distinct.
 */
import { Text } from "react-native";
import type { TillStock, TillStockItem } from "../../../core/api/ownTill/tillStock";
import { heading } from "../../../ui/a11y";
import { CardRows } from "../../../ui/lists/CardRows";
import { spacing } from "../../../ui/tokens";
import type { TabProps } from "../../kit/context";
import { useRowForms } from "../../kit/form/useRowForms";
import { Card, kit, Note, type OpenForms, OpenLink } from "../../kit/kit";
import { ItemForm } from "./ItemForm";
import { ItemMoves } from "./ItemMoves";
import { formOf, ItemRow, movesOf } from "./ItemRow";
import { byCategory } from "./itemLines";

type ItemCardProps = TabProps & { stock: TillStock; forms: OpenForms };

/**
 * These can't clash with the names of existing rows, which start with "item:" or "moves:".
 */
const NEW_INGREDIENT = "new:ingredient";
const NEW_SEMI = "new:semi";

export function Ingredients({ ctx, stock, forms }: ItemCardProps) {
  const row = useItemRow({ ctx, stock, forms });
  const t = ctx.c.stock;
  // With a single group the headings are left out; their places hold null, which is filtered out
  // before the rows are drawn.
  const groups = byCategory(
    stock.items.filter(({ kind }) => kind === "ingredient"),
    ctx.locale,
  );
  // One flat list: a row whose category changes keeps its open form.
  const rows = groups.flatMap(({ category, items }) => [
    groups.length > 1 ? (
      <Text key={`category:${category}`} {...heading(3)} style={[kit.groupLabel, aboveGroup]}>
        {category || t.noCategory}
      </Text>
    ) : null,
    ...items.map(row),
  ]);
  return (
    <Card title={t.ingredients} testID="till-ingredients">
      {groups.length === 0 ? (
        <Note>{t.empty}</Note>
      ) : (
        <CardRows rows={rows.filter((row) => row !== null)} open={openedItem(stock, forms)} />
      )}
      {forms.open === NEW_INGREDIENT ? (
        <ItemForm ctx={ctx} forms={forms} name={NEW_INGREDIENT} kind="ingredient" item={null} items={stock.items} />
      ) : null}
      <OpenLink forms={forms} name={NEW_INGREDIENT} icon="plus" label={t.add} />
    </Card>
  );
}

export function Semis({ ctx, stock, forms }: ItemCardProps) {
  const row = useItemRow({ ctx, stock, forms });
  const t = ctx.c.stock;
  const semis = stock.items.filter(({ kind }) => kind === "semi");
  // A semi is made from other items, so adding one stays disabled until the stock has an
  // ingredient. An inactive ingredient counts too.
  const hasIngredient = stock.items.some(({ kind }) => kind === "ingredient");
  return (
    <Card title={t.semis} testID="till-semis">
      {semis.length === 0 ? (
        <Note>{t.semisEmpty}</Note>
      ) : (
        <CardRows rows={semis.map(row)} open={openedItem(stock, forms)} />
      )}
      {forms.open === NEW_SEMI ? (
        <ItemForm ctx={ctx} forms={forms} name={NEW_SEMI} kind="semi" item={null} items={stock.items} />
      ) : null}
      <OpenLink forms={forms} name={NEW_SEMI} icon="plus" label={t.addSemi} disabled={!hasIngredient} />
    </Card>
  );
}

/**
 * Gives the id of the item whose form or moves are open. It is undefined when nothing is open, or
 * when the open form is for a new item.
 */
const openedItem = ({ items }: TillStock, { open }: OpenForms) =>
  items.find((item) => open === formOf(item) || open === movesOf(item))?.id;

/** A closed row gets nothing that changes when another one opens. */
function useItemRow({ ctx, stock, ...tab }: ItemCardProps) {
  const formsOf = useRowForms(tab.forms);
  return (item: TillStockItem) => {
    // The row takes part only in its own two names. Below, an open name that is not the edit form
    // is therefore taken to be the moves, so a third kind of name would need a branch of its own.
    const forms = formsOf((name) => name === formOf(item) || name === movesOf(item));
    const { open } = forms;
    return (
      <ItemRow key={item.id} ctx={ctx} forms={forms} item={item}>
        {open === null ? null : open === formOf(item) ? (
          <ItemForm ctx={ctx} forms={forms} name={open} kind={item.kind} item={item} items={stock.items} />
        ) : (
          <ItemMoves ctx={ctx} item={item} warehouses={stock.warehouses} onClose={() => forms.close(open)} />
        )}
      </ItemRow>
    );
  };
}

const aboveGroup = { marginTop: spacing.sm };
