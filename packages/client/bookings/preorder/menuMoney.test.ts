/*
 * Checks how minor units and dish lines read, including the dash for fractional, unsafe and null
 * amounts.
 */
import { formatMenuMoney, lineLabel } from "./menuMoney";

test.each([
  [0, "0 ₸"],
  [123456, "1 234,56 ₸"],
  [-5, "−0,05 ₸"],
  [100000000000, "1 000 000 000 ₸"],
  [1.5, "—"],
  [2 ** 53, "—"],
  [null, "—"],
])("%s minor units show as %j", (minor, shown) => {
  // Plain spaces in the table become no-break ones here, because toBe would fail on look-alike
  // characters.
  expect(formatMenuMoney(minor, "ru")).toBe(shown.replace(/ /g, "\u00a0"));
});

test("a weighed dish is named with its weight, any other with its portions", () => {
  expect(lineLabel("Форель", { amount: 350, quantity: 1 }, "ru")).toBe("Форель — 350\u00a0г");
  expect(lineLabel("Морс", { amount: 500, unit: "ml", quantity: 1 }, "en")).toBe("Морс — 500\u00a0ml");
  expect(lineLabel("Плов", { amount: 0, quantity: 2 }, "kk")).toBe("Плов\u00a0×\u00a02");
});
