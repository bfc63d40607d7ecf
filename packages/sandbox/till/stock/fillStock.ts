import { randomUUID } from "node:crypto";
import { almatyDay } from "../../almaty";
import { record, text, whole } from "../../read";
import type { World } from "../../world";
import { DRAFT, nextNumber } from "./booking";
import { PLAIN_INGREDIENT } from "./demoGoods";
import { stockOf } from "./stockOf";

const readFill = record({ place_id: text(), items: whole(1, 2000), lines: whole(1, 1000) });

/** A large stock at once, and a draft of a long receipt. */
export function fillStock(world: World, body: unknown) {
  const { place_id, items, lines } = readFill(body);
  const stock = stockOf(world, place_id);
  const added = Array.from({ length: items }, (_, index) => ({
    ...PLAIN_INGREDIENT,
    id: randomUUID(),
    name: `Продукт ${index + 1}`,
    category: `Полка ${(index % 9) + 1}`,
  }));
  stock.items.push(...added);
  stock.docs.push({
    ...DRAFT,
    id: randomUUID(),
    number: nextNumber(stock),
    kind: "receipt",
    doc_date: almatyDay(world.clock()),
    warehouse_id: stock.warehouses[0].id,
    lines: added.slice(0, lines).map(({ id }) => ({ item_id: id, quantity_milli: 1000, price_minor: 50_000 })),
  });
}
