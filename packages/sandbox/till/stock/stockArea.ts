import type { TillStockNetwork } from "../../../client/core/api/ownTill/tillStock";
import { almatyDay } from "../../almaty";
import type { Area, Method, PlaceCall } from "../../area";
import { record, whole } from "../../read";
import { inTill } from "../inTill";
import { pageBefore } from "../pageBefore";
import { otherTills } from "../setup/tillOf";
import { movesOf } from "./balances";
import { deleteDoc, placeTitle, postDoc, readDoc, reverseDoc, saveDoc } from "./docs";
import { fillStock } from "./fillStock";
import { dishRecipe, saveDishRecipe, saveItem, saveSupplier, saveWarehouse } from "./items";
import { exportStock, exportTemplate, importStock, setImportResult } from "./spreadsheets";
import { dishCosts, stockOf, stockView } from "./stockOf";

const inStock = (method: Method, path: string, handle: (call: PlaceCall) => unknown) =>
  inTill(method, `/stock${path}`, handle, { flag: "stock" });
const versionIn = (body: unknown) => record({ expected_version: whole() })(body).expected_version;

function docsPage({ world, place, query }: PlaceCall) {
  const { page, next } = pageBefore([...stockOf(world, place.id).docs].reverse(), query, 10);
  return { docs: page, next };
}

function movesPage({ world, place, query }: PlaceCall) {
  const [from, to] = [query.get("from"), query.get("to")];
  const moves = movesOf(world, place.id, stockOf(world, place.id), query.get("item_id") ?? "").filter((move) => {
    const day = almatyDay(Date.parse(move.created_at));
    return day >= (from ?? day) && day <= (to ?? day);
  });
  const { page, next } = pageBefore(moves, query, 20);
  return { moves: page, next };
}

const network = ({ world, account, place }: PlaceCall): TillStockNetwork => ({
  places: otherTills(world, account, place).map((other) => ({
    title: placeTitle(other),
    warehouses: stockOf(world, other.id).warehouses.flatMap(({ id, name, active }) => (active ? { id, name } : [])),
  })),
});

export const stockArea: Area = {
  routes: [
    inStock("GET", "", ({ world, place }) => stockView(world, place.id)),
    inStock("PUT", "/items/:id", saveItem),
    inStock("PUT", "/warehouses/:id", saveWarehouse),
    inStock("PUT", "/suppliers/:id", saveSupplier),
    inStock("GET", "/recipes/dish/:id", dishRecipe),
    inStock("PUT", "/recipes/dish/:id", saveDishRecipe),
    inStock("GET", "/docs", docsPage),
    inStock("PUT", "/docs/:id", (call) => saveDoc(call, call.param("id"), readDoc(call.body))),
    inStock("POST", "/docs/:id/post", (call) => postDoc(call, call.param("id"), versionIn(call.body))),
    inStock("POST", "/docs/:id/reverse", (call) => reverseDoc(call, call.param("id"), versionIn(call.body))),
    inStock("DELETE", "/docs/:id", (call) =>
      deleteDoc(call, call.param("id"), Number(call.query.get("expected_version"))),
    ),
    inStock("GET", "/network", network),
    inStock("GET", "/costs", ({ world, place }) => ({ dishes: dishCosts(world, place.id) })),
    inStock("GET", "/moves", movesPage),
    inStock("POST", "/export", exportStock),
    inStock("POST", "/import/template", exportTemplate),
    inStock("POST", "/import", importStock),
  ],
  acts: { "import-result": setImportResult, "fill-stock": fillStock },
};
