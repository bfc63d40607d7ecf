import assert from "node:assert/strict";
import { randomUUID } from "node:crypto";
import { beforeEach, test } from "node:test";
import type { TillMenu, TillMenuItem } from "../../../client/core/api/ownTill/tillCatalogue";
import type {
  TillDishCost,
  TillStock,
  TillStockDoc,
  TillStockNetwork,
} from "../../../client/core/api/ownTill/tillStock";
import { FIRST_PLACE, SECOND_PLACE } from "../../demoPlaces";
import { sum } from "../../sums";
import { dishId } from "../../venue/content/demoMenus";
import { testCabinet } from "../testCabinet";
import { movesOf } from "./balances";
import { goodId } from "./demoGoods";
import { stockOf } from "./stockOf";

let cabinet: ReturnType<typeof testCabinet>;
beforeEach(() => {
  cabinet = testCabinet();
});

const held = async (name: string, placeId?: string) =>
  (await cabinet.get<TillStock>("/stock", placeId)).items.find((item) => item.name === name)?.quantity_milli ?? 0;

function document(kind: TillStockDoc["kind"], line: object, more: object = {}) {
  const path = `/stock/docs/${randomUUID()}`;
  const warehouse_id = stockOf(cabinet.world, FIRST_PLACE).warehouses[0].id;
  const fields = { kind, doc_date: "2026-03-18", warehouse_id, supplier_id: null, ...more };
  const lines = [{ item_id: goodId("rice"), ...line }];
  return {
    save: (expected_version: number, changes = {}) =>
      cabinet.call<TillStockDoc>("PUT", path, { expected_version, ...fields, lines, ...changes }),
    step: (name: string, expected_version: number) =>
      cabinet.call<TillStockDoc>("POST", `${path}/${name}`, { expected_version }),
  };
}

test("a document moves its goods once, however often its steps are repeated", async () => {
  const before = await held("Рис лазер");
  const { save, step } = document("receipt", { quantity_milli: 5000, price_minor: 130_050 });
  const story: [() => ReturnType<typeof save>, said: string, version?: number, moved?: number][] = [
    [() => save(0), "draft", 1],
    [() => save(0), "draft", 1],
    [() => save(0, { note: "другое" }), "draft", 2],
    [() => save(1), "409 TILL_VERSION_CONFLICT"],
    [() => step("reverse", 2), "409 TILL_STATE_INVALID"],
    [() => step("post", 2), "posted", 3, 5000],
    [() => step("post", 2), "posted", 3, 5000],
    [() => save(0, { note: "поздно" }), "posted", 3, 5000],
    [() => step("post", 3), "409 TILL_STATE_INVALID", undefined, 5000],
    [() => step("reverse", 3), "reversed", 4],
    [() => step("reverse", 3), "reversed", 4],
  ];
  for (const [send, expected, version, moved = 0] of story) {
    const { answer, said } = await send();
    const got = [said === "ok" ? answer.status : said, answer.version, (await held("Рис лазер")) - before];
    assert.deepEqual(got, [expected, version, moved], String(send));
  }
});

test("a dish costs what the last standing receipt paid", async () => {
  const pilaf = async () =>
    (await cabinet.get<{ dishes: TillDishCost[] }>("/stock/costs")).dishes.find(({ item_id }) => item_id === dishId(4))
      ?.cost_minor ?? 0;
  const before = await pilaf();
  const { save, step } = document("receipt", { quantity_milli: 1000, price_minor: 225_000 });
  await save(0);
  await step("post", 1);
  assert.equal((await pilaf()) - before, 13_000); // 130 g, 1,000 tenge a kilo dearer
  await step("reverse", 2);
  assert.equal(await pilaf(), before);
});

test("a transfer to another place arrives there, and only the sender can reverse it", async () => {
  const { places } = await cabinet.get<TillStockNetwork>("/stock/network");
  const { save, step } = document(
    "transfer",
    { quantity_milli: 2000 },
    { to_warehouse_id: places[0]?.warehouses[0]?.id },
  );
  await save(0);
  const { id } = (await step("post", 1)).answer;
  assert.equal(await held("Рис лазер", SECOND_PLACE), 2000);
  const priceAt = async (place: string) =>
    (await cabinet.get<TillStock>("/stock", place)).items.find(({ name }) => name === "Рис лазер")?.unit_cost_minor;
  assert.equal(await priceAt(SECOND_PLACE), await priceAt(FIRST_PLACE));
  const there = await cabinet.call("POST", `/stock/docs/${id}/reverse`, { expected_version: 1 }, SECOND_PLACE);
  assert.equal(there.said, "409 TILL_STATE_INVALID");
  await step("reverse", 2);
  assert.equal(await held("Рис лазер", SECOND_PLACE), 0);
});

test("a count brings the books to what was counted; every balance is the sum of its moves", async () => {
  const { save, step } = document("count", { counted_milli: 700 });
  await save(0);
  await step("post", 1);
  assert.equal(await held("Рис лазер"), 700);
  const { world } = cabinet;
  for (const { id, name, quantity_milli } of (await cabinet.get<TillStock>("/stock")).items) {
    const moves = movesOf(world, FIRST_PLACE, stockOf(world, FIRST_PLACE), id);
    assert.equal(
      sum(moves, (move) => move.quantity_milli),
      quantity_milli,
      name,
    );
  }
});

test("items: none in a recipe is switched off, none contains itself", async () => {
  const { items } = await cabinet.get<TillStock>("/stock");
  const change = async (key: string, changes: object) => {
    const item = items.find(({ id }) => id === goodId(key));
    return (await cabinet.call("PUT", `/stock/items/${item?.id}`, { ...item, expected_version: 1, ...changes })).said;
  };
  const madeOf = (key: string) => ({ lines: [{ item_id: goodId(key), net_milli: 100, loss_bp: 0 }] });
  assert.equal(await change("flour", { active: false }), "409 TILL_STOCK_IN_USE");
  assert.equal(await change("dough", madeOf("broth")), "ok");
  assert.equal(await change("broth", madeOf("dough")), "422 VALIDATION_ERROR");
});

test("the till's menu: an own price merges, and makes a dish and its combo sellable", async () => {
  const reasons = async () => (await cabinet.get<TillMenu>("/menu")).items.flatMap((item) => item.unsellable ?? []);
  assert.deepEqual(await reasons(), ["combo", "no_price", "tiyn"]);
  const plain = { station_id: null, course: null, cook_minutes: null, modifier_group_ids: [] };
  const put = (body: object) => cabinet.call<TillMenuItem>("PUT", `/menu/items/${dishId(43)}`, { ...plain, ...body });
  await put({ expected_version: 0, own_price_minor: 500_000 });
  assert.equal((await put({ expected_version: 1, course: 2 })).answer.price_minor, 500_000);
  assert.deepEqual(await reasons(), ["tiyn"]);
});
