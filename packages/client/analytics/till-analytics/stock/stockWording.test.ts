/*
 * Pins the wording of the stock reports, and of the dish classes and chat links next to them,
 * against the real English and Russian copy. A changed text in that copy therefore fails here too.
 */
import { vorodazeAnalyticsTillCopy } from "../../kit/copy/analyticsTillCopy";
import { classText } from "../cards/cardWording";
import { chatLink } from "../order/chatLink";
import { lasts, quantity } from "./stockWording";

const en = { words: vorodazeAnalyticsTillCopy.en, locale: "en" } as const;
const ru = { words: vorodazeAnalyticsTillCopy.ru, locale: "ru" } as const;

// The order of the checks matters: "out" wins even with 5 days left, and a missing number of days
// is settled before the days are compared. At 1 day or less the tone is danger whatever the state;
// at 2 days only "low" still warns.
test.each([
  [{ state: "out", days_left: 5 }, "out", "out"],
  [{ state: "low", below_min: true }, "below the minimum", "warn"],
  [{ state: "idle", days_left: null }, "not used", "neutral"],
  [{ state: "low", days_left: 0.5 }, "less than a day", "danger"],
  [{ state: "low", days_left: 0 }, "less than a day", "danger"],
  [{ state: "ok", days_left: 1 }, "lasts 1 day", "danger"],
  [{ state: "low", days_left: 2 }, "lasts 2 days", "warn"],
  [{ state: "ok", days_left: 2 }, "lasts 2 days", "neutral"],
] as const)("%j reads '%s'", (left, text, tone) => expect(lasts(en, left)).toEqual({ text, tone }));

// 2 thousandths would round to "0", so the finer text "0,002" is used. A null unit leaves no space
// behind the number.
test.each([
  [12345, "kg", "12,3 кг"],
  [2, "kg", "0,002 кг"],
  [0, "l", "0 л"],
  [1500, null, "1,5"],
] as const)("%d thousandths of %s read '%s'", (milli, unit, text) => expect(quantity(ru, milli, unit)).toBe(text));

test.each([
  [21, "у 21 поставщика"],
  [2, "у 2 поставщиков"],
  [111, "у 111 поставщиков"],
])("%d suppliers stand in the genitive", (n, text) =>
  expect(ru.words.stock.orderLine(3, n)).toBe(`3 продукта ${text}`),
);

// A cost of 0 counts as a cost; only a missing one reads as no tech card.
test.each([
  [{ menu_ready: true, menu_class: "star" }, "no tech card"],
  [{ cost_minor: 0, menu_ready: false, menu_class: "star" }, "too few sales"],
  [{ cost_minor: 5, menu_ready: true }, "too few sales"],
  [{ cost_minor: 5, menu_ready: true, menu_class: "star" }, "Hits: sell well and pay. Keep them"],
] as const)("the place in the menu of %j", (dish, text) => expect(classText(en, dish)).toContain(text));

test("a chat link takes the phone's digits and the whole text", () => {
  expect(chatLink("whatsapp", "+7 (701) 000-01", "a&b?\nc")).toBe("https://wa.me/770100001?text=a%26b%3F%0Ac");
  expect(chatLink("telegram", "+7 701", "a b")).toBe("https://t.me/+7701?text=a%20b");
});
