/*
 * Builds pre-order lines and modifiers from a fixed menu, so that the same index gives the same
 * name and price each time. Prices are kept in tenge and leave in minor units, a hundred to one.
 */
import type { PreorderLine } from "../../client/core/api/preorders";
import { demoId } from "../demoPlaces";

const DISHES: [name: string, tenge: number][] = [
  ["Бешбармак с кониной", 5900],
  ["Казы с луком и зеленью", 4200],
  ["Куырдак из баранины", 4800],
  ["Плов с айвой и нутом", 3900],
  ["Манты с тыквой, 5 шт.", 3200],
  ["Лагман гуйру", 3700],
  ["Салат «Алматинский» с печёной свёклой, сыром курт и заправкой из облепихи", 3400],
  ["Баурсаки с каймаком", 1600],
  ["Чай с молоком, чайник", 1900],
];

export const GUESTS = [
  "Айгерим Нурланова",
  "Данияр Абенов",
  "Мария Пак",
  "Ержан Тулегенов",
  "Светлана Ли",
  "Асель Жаксылыкова",
  "Игорь Веретенников",
  "Жанар Бекова",
  "Руслан Мамедов",
  "Камила Садыкова",
  "Олжас Исин",
];

/**
 * The index wraps around the nine dishes: index 10 gives the second one, and two of it cost 4200 ×
 * 100 × 2 = 840000. Fields in `more` win over the computed ones, and total_minor is not worked out
 * again for a quantity given there.
 */
export function demoDish(index: number, quantity = 1, more: Partial<PreorderLine> = {}): PreorderLine {
  const number = index % DISHES.length;
  const [name, tenge] = DISHES[number] ?? ["Блюдо дня", 3000];
  return {
    item_id: demoId("d15a0000", number + 1),
    name,
    quantity,
    total_minor: tenge * 100 * quantity,
    modifiers: [],
    ...more,
  };
}

export function demoModifier(name: string, tenge: number, quantity = 1, free_quantity = 0) {
  return {
    group_id: demoId("d15b0000", 1),
    option_id: demoId("d15b0000", name.length + 1),
    name,
    quantity,
    free_quantity,
    unit_price_minor: tenge * 100,
  };
}
