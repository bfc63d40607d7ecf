import { randomUUID } from "node:crypto";
import type { TillImportProblem, TillStockImport } from "../../../client/core/api/ownTill/tillStock";
import type { PlaceCall } from "../../area";
import { preparedFile } from "../../files/preparedFile";
import { flag, listOf, nullable, oneOf, optional, record, text, whole } from "../../read";
import type { World } from "../../world";
import { PLAIN_INGREDIENT } from "./demoGoods";
import { stockOf, stockView } from "./stockOf";

const MAX_BYTES = 524_288;
const NOTHING: TillStockImport = { applied: false, new: [], updated: [], recipes: [], problems: [] };
const readLang = record({ lang: oneOf("ru", "kk", "en") });
const readUpload = record({ file: text(2 * MAX_BYTES), apply: flag });

const HEADS = {
  ru: { item: ["Название", "Единица", "Категория"], held: ["Остаток", "Цена, ₸"], rules: ["Минимум", "Стоп при нуле"] },
  kk: { item: ["Атауы", "Бірлігі", "Санаты"], held: ["Қалдық", "Бағасы, ₸"], rules: ["Минимум", "Нөлде тоқтату"] },
  en: { item: ["Name", "Unit", "Category"], held: ["In stock", "Price, ₸"], rules: ["Minimum", "Stop at zero"] },
};

export function exportStock({ world, place, body }: PlaceCall) {
  const heads = HEADS[readLang(body).lang];
  const rows = stockView(world, place.id).items.map(({ name, unit, category, quantity_milli, unit_cost_minor }) => [
    name,
    unit,
    category ?? "",
    quantity_milli / 1000,
    (unit_cost_minor ?? 0) / 100,
  ]);
  return preparedFile(world, "stock", [[...heads.item, ...heads.held], ...rows]);
}

export function exportTemplate({ world, place, body }: PlaceCall) {
  const heads = HEADS[readLang(body).lang];
  const rows = stockOf(world, place.id)
    .items.filter(({ kind }) => kind === "ingredient")
    .map((item) => [
      item.name,
      item.unit,
      item.category ?? "",
      (item.min_milli ?? 0) / 1000,
      Number(item.stop_at_zero),
    ]);
  return preparedFile(world, "stock-template", [[...heads.item, ...heads.rules], ...rows]);
}

/** No spreadsheet is really read: what it holds is told by the act `import-result`. */
export function importStock({ world, place, body }: PlaceCall): TillStockImport {
  const { file, apply } = readUpload(body);
  const bytes = Buffer.from(file, "base64");
  const refused = (code: TillImportProblem): TillStockImport => ({
    ...NOTHING,
    problems: [{ sheet: "file", row: null, code }],
  });
  if (bytes.length > MAX_BYTES) return refused("too_big");
  if (bytes.toString("latin1", 0, 2) !== "PK") return refused("not_xlsx");
  const result = world.tillBooks.import_result ?? NOTHING;
  if (!apply || result.problems.length > 0) return result;

  const { items } = stockOf(world, place.id);
  for (const name of result.new) {
    if (items.some((item) => item.name === name)) continue;
    items.push({ ...PLAIN_INGREDIENT, id: randomUUID(), name });
  }
  world.tillBooks.import_result = null;
  return { ...result, applied: true };
}

const names = optional(listOf(text()));
const code = oneOf<TillImportProblem>(
  "not_xlsx",
  "too_big",
  "too_many_rows",
  "structure",
  "no_sheets",
  "name",
  "unit",
  "category",
  "minimum",
  "stop",
  "duplicate",
  "dish",
  "ingredient",
  "net",
  "loss",
  "unit_changed",
  "unknown_dish",
  "unknown_ingredient",
  "lines",
);
const problem = record({ sheet: oneOf("ingredients", "recipes", "file"), row: nullable(whole()), code });
const readResult = record({ new: names, updated: names, recipes: names, problems: optional(listOf(problem)) });

export function setImportResult(world: World, body: unknown) {
  world.tillBooks.import_result = { ...NOTHING, ...readResult(body) };
}
