/*
 * Reads what the till's dishes cost and lists those with a known cost, each with its price, cost
 * and food-cost share. The card fetches the costs itself; the stock items come from the parent and
 * serve only to turn the ids of unpriced items into names. Dishes without a cost stay out of the
 * list and are counted in a closing note.
 */
import type { TillDishCost, TillStockItem } from "../../core/api/ownTill/tillStock";
import { CardRows } from "../../ui/lists/CardRows";
import { getTillDishCosts } from "../kit/client";
import type { TabProps, Words } from "../kit/context";
import { Card, ListItem, Loaded, Note } from "../kit/kit";
import { MISSING, nameIn } from "../kit/lines/stockTexts";
import { formatPercent, stockMoney } from "../kit/tillFormats";
import { keysOf, useTillRead } from "../kit/useTillRead";

type Items = { items: TillStockItem[] };

export function DishCostsCard({ ctx, items }: TabProps & Items) {
  const read = useTillRead(ctx, [...keysOf(ctx).stock, "costs"], getTillDishCosts);
  return (
    <Card title={ctx.c.stock.costs} testID="till-dish-costs">
      <Loaded c={ctx.c} read={read}>
        {({ dishes }) => <DishCosts ctx={ctx} dishes={dishes ?? []} items={items} />}
      </Loaded>
    </Card>
  );
}

function DishCosts({ ctx, dishes, items }: TabProps & Items & { dishes: TillDishCost[] }) {
  const { stock } = ctx.c;
  // Only null and undefined drop out, so a dish that costs 0 keeps its row. With 10 dishes of
  // which 7 are costed, 7 rows are followed by a note for 3.
  const costed = dishes.filter((dish) => dish.cost_minor != null);
  if (costed.length === 0) return <Note>{stock.costsEmpty}</Note>;
  return (
    <>
      <CardRows
        rows={costed.map((dish) => (
          <ListItem key={dish.item_id} title={dish.name} lines={costLines(ctx, dish, items)} />
        ))}
      />
      {costed.length < dishes.length ? <Note>{stock.noRecipeCount(dishes.length - costed.length)}</Note> : null}
    </>
  );
}

function costLines({ c, locale }: Words, dish: TillDishCost, items: TillStockItem[]) {
  const price = dish.price_minor == null ? MISSING : stockMoney(dish.price_minor);
  const foodCost = dish.food_cost_bp == null ? MISSING : c.percent(formatPercent(dish.food_cost_bp, locale));
  const unpriced = (dish.unpriced ?? []).map((id) => nameIn(items, id) ?? MISSING).join(", ");
  // With nothing unpriced the joined text is empty, so the second entry is that falsy string, not
  // a sentence with no names in it.
  return [c.stock.costLine(price, stockMoney(dish.cost_minor ?? 0), foodCost), unpriced && c.stock.unpriced(unpriced)];
}
