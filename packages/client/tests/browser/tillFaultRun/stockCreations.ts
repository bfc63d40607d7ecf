/*
 * Describes what can be created on the stock tab: named records such as ingredients and suppliers,
 * and dated documents that move stock. Both kinds fill a form and return the last button
 * unpressed, then tell how to find the result on screen and count it in the sandbox. Records are
 * recognised by the probe's name, documents by its day, so names and days must not repeat within a
 * run.
 */
import type { Locator } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { stockOf } from "../../../../sandbox/till/stock/stockOf";
import type { TillDocKind } from "../../../core/api/ownTill/tillStock";
import { dayText } from "../../../core/time/almaty";
import { stockCopy } from "../../../till/kit/copy/stock/stockCopy";
import { button } from "../controls";
import type { Creation } from "./creations";

const t = stockCopy.ru;

async function addLine(card: Locator, field: RegExp) {
  await button(card, t.addLine).click();
  await button(card, "Мука").click();
  await card.getByLabel(field).fill("2");
}

type List = "items" | "warehouses" | "suppliers";

function record(
  what: string,
  times: number,
  cardId: string,
  list: List,
  more?: (card: Locator) => Promise<void>,
): Creation {
  return {
    what,
    tab: "stock",
    times,
    enter: async (panel, { name }) => {
      const card = panel.getByTestId(cardId);
      await button(card, what).click();
      await card.getByLabel(t.name).fill(name);
      // The extra fields are filled after the name and before the save button is handed back, so
      // the caller receives a complete form.
      await more?.(card);
      return button(card, "Сохранить");
    },
    listed: (panel, { name }) => panel.getByTestId(cardId).getByText(name, { exact: true }),
    stored: (world, { name }) => stockOf(world, FIRST_PLACE)[list].filter((each) => each.name === name).length,
  };
}

/** Documents are told apart by their dates. One that got no further than a draft is opened and posted. */
function posting(kind: TillDocKind, times: number): Creation {
  // The status is part of the match, so the same document is one row as a draft and another once
  // posted.
  const row = (panel: Locator, day: string, status: string) =>
    panel.getByTestId("till-doc").filter({ hasText: `${dayText(day)} · ${status}` });
  return {
    what: t.kinds[kind],
    tab: "stock",
    times,
    enter: async (panel, { day, serial }) => {
      const card = panel.getByTestId("till-docs");
      const draft = row(panel, day, t.statuses.draft);
      // An earlier attempt may have stored the draft without posting it. Filling a new form then
      // would leave two documents for one day.
      if (await draft.isVisible()) {
        await draft.getByRole("button").click();
        return button(card, t.post);
      }
      await button(card, t.newDoc).click();
      await card.getByRole("radio", { name: t.kinds[kind] }).click();
      await card.getByLabel(t.date).fill(dayText(day));
      await addLine(card, /^(Количество|По факту)/);
      // This replaces the 2 that addLine typed, and the quantity differs from count to count:
      // serial 3 gives 103.
      if (kind === "count") await card.getByLabel(/^По факту/).fill(String(100 + serial));
      if (kind === "receipt") await card.getByLabel(/^Цена/).fill("330");
      return button(card, t.post);
    },
    listed: (panel, { day }) => row(panel, day, t.statuses.posted),
    stored: (world, { day }) => {
      const { docs, moves } = stockOf(world, FIRST_PLACE);
      const made = docs.filter(({ doc_date }) => doc_date === day);
      const moved = moves.filter(({ doc_id }) => made.some(({ id }) => id === doc_id));
      // One transfer with its two moves gives 2 / 2 = 1, and one receipt with a single move gives
      // 1. A draft without moves gives 0. Two documents for one day give 2, whatever their moves,
      // so a duplicate can't pass for a success.
      return made.length === 1 ? moved.length / (kind === "transfer" ? 2 : 1) : made.length;
    },
  };
}

export const stockCreations: Creation[] = [
  record(t.add, 4, "till-ingredients", "items"),
  record(t.addSemi, 2, "till-semis", "items", async (card) => {
    await card.getByLabel(`${t.yield}, ${t.units.kg}`).fill("1");
    await addLine(card, /^Нетто/);
  }),
  record(t.addWarehouse, 2, "till-warehouses", "warehouses"),
  record(t.addSupplier, 3, "till-suppliers", "suppliers"),
  posting("receipt", 6),
  posting("writeoff", 3),
  posting("transfer", 2),
  posting("count", 2),
];
