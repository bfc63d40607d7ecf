import type { TillRecipe, TillRecipeLine } from "../../../client/core/api/ownTill/tillCatalogue";
import type { PlaceCall } from "../../area";
import { Refusal } from "../../Refusal";
import { flag, listOf, nullable, oneOf, record, text, whole } from "../../read";
import { changeVersion } from "../../repeats";
import { tillMenu } from "../catalogue/tillMenu";
import { TILL_CONFLICT } from "../inTill";
import { putRecord } from "../putRecord";
import { pricesOf, recipeCost } from "./costs";
import type { Stock } from "./records";
import { recipesUsing, stockOf, stockView } from "./stockOf";

const expected_version = whole();
const lines = listOf(record({ item_id: text(100, 1), net_milli: whole(1), loss_bp: whole(0, 9000) }), 60);
const readRecipe = record({ expected_version, lines });
const readWarehouse = record({ expected_version, name: text(40, 1), active: flag });
const readSupplier = record({
  expected_version,
  name: text(80, 1),
  phone: nullable(text(12)),
  note: nullable(text(200)),
  active: flag,
});
const readItem = record({
  expected_version,
  kind: oneOf("ingredient", "semi"),
  name: text(80, 1),
  unit: oneOf("kg", "l", "pcs"),
  category: nullable(text(40)),
  min_milli: nullable(whole()),
  stop_at_zero: flag,
  yield_milli: nullable(whole(1)),
  lines,
  active: flag,
});

const invalid = (detail: string) => new Refusal(422, "VALIDATION_ERROR", detail);
const inUse = () => new Refusal(409, "TILL_STOCK_IN_USE", "It is still in use.");

/** Every line names an item of the stock, and none leads back to `ownId`, also not through others. */
function checkLines(stock: Stock, recipe: TillRecipeLine[], ownId?: string) {
  for (const { item_id } of recipe) {
    if (item_id === ownId) throw invalid("A semi-finished item can't contain itself.");
    const item = stock.items.find(({ id }) => id === item_id);
    if (!item) throw invalid("No such item.");
    checkLines(stock, item.lines, ownId);
  }
}

export function saveItem({ world, place, param, body }: PlaceCall) {
  const { expected_version: version, ...fields } = readItem(body);
  const stock = stockOf(world, place.id);
  const id = param("id");
  const semi = fields.kind === "semi";
  if (semi !== (fields.yield_milli !== null) || semi !== fields.lines.length > 0) throw invalid("Wrong kind.");
  checkLines(stock, fields.lines, id);
  putRecord(world, stock.items, { id, version }, (head, stored) => {
    if (stored && stored.kind !== fields.kind) throw invalid("An item keeps its kind.");
    if (stored?.active && !fields.active && recipesUsing(stock).has(id)) throw inUse();
    return { ...head, ...fields };
  });
  return stockView(world, place.id).items.find((item) => item.id === id);
}

export function saveWarehouse({ world, place, param, body }: PlaceCall) {
  const { expected_version: version, ...fields } = readWarehouse(body);
  return putRecord(world, stockOf(world, place.id).warehouses, { id: param("id"), version }, (head, stored) => {
    if (stored?.main && !fields.active) throw inUse();
    return { ...head, ...fields, main: stored?.main ?? false };
  });
}

export function saveSupplier({ world, place, param, body }: PlaceCall) {
  const { expected_version: version, ...fields } = readSupplier(body);
  if (fields.phone !== null && !/^\+77\d{9}$/.test(fields.phone)) throw invalid("No such phone.");
  const { suppliers } = stockOf(world, place.id);
  return putRecord(world, suppliers, { id: param("id"), version }, (head) => ({ ...head, ...fields }));
}

export function dishRecipe({ world, place, param }: PlaceCall): TillRecipe {
  const known = tillMenu(world, place.id).items.some(({ item_id }) => item_id === param("id"));
  if (!known) throw new Refusal(404, "NOT_FOUND", "No such dish.");
  const stock = stockOf(world, place.id);
  const recipe = stock.recipes.get(param("id")) ?? { version: 0, lines: [] };
  return { ...recipe, ...recipeCost(stock.items, recipe.lines, pricesOf(stock)) };
}

export function saveDishRecipe(call: PlaceCall): TillRecipe {
  const { world, place, param, body } = call;
  const { expected_version: expected, lines } = readRecipe(body);
  const stock = stockOf(world, place.id);
  const stored = dishRecipe(call).version;
  checkLines(stock, lines);
  const store = () => stock.recipes.set(param("id"), { version: stored + 1, lines });
  changeVersion(world, `recipe ${place.id} ${param("id")}`, { stored, expected }, lines, store, TILL_CONFLICT);
  return dishRecipe(call);
}
