/*
 * Tries the rules of the cart on two dishes: a burger with one group of sauces and a trout sold by
 * weight. The table changes a plain selection of one portion and asks whether it is valid; the
 * last test follows the rounding of amounts and prices.
 */
import { type CartItem, type CartSelection, defaultAmount, validSelection, weighedPrice } from "./menuCart";

/**
 * At most three of one option, while the group takes four: four garlic sauces therefore fail on
 * the option's own limit.
 */
const option = (id: string, price_minor: number) => ({
  id,
  available: true,
  price_minor,
  min_quantity: 0,
  max_quantity: 3,
});
/**
 * Two sauces cost the same and one costs more, which is what the rule about free options turns on.
 */
const burger: CartItem = {
  id: "burger",
  available: true,
  measure: null,
  groups: [
    {
      id: "sauce",
      minimum: 1,
      maximum: 4,
      free_quantity: 1,
      free_rule: "first",
      options: [option("garlic", 100), option("cheese", 100), option("truffle", 900)],
    },
  ],
};
/**
 * Without groups, and with weights from 200 to 1000 in steps of 50.
 */
const trout: CartItem = { ...burger, id: "trout", measure: { minimum: 200, maximum: 1000, step: 50 }, groups: [] };

const sauces = (...options: [string, number][]) =>
  options.map(([option_id, quantity]) => ({ group_id: "sauce", option_id, quantity }));

// Garlic and truffle go beyond the one free sauce at prices of 100 and 900, so it is unclear which
// is paid. The 330 g lie within the range but are no multiple of 50.
test.each<[string, CartItem, Partial<CartSelection>, boolean]>([
  ["one free sauce", burger, { modifiers: sauces(["truffle", 1]) }, true],
  ["paid sauces of one price", burger, { modifiers: sauces(["garlic", 1], ["cheese", 2]) }, true],
  ["paid sauces of two prices", burger, { modifiers: sauces(["garlic", 1], ["truffle", 1]) }, false],
  ["no sauce where one is needed", burger, { modifiers: [] }, false],
  ["a sauce chosen twice", burger, { modifiers: sauces(["garlic", 1], ["garlic", 1]) }, false],
  ["more of a sauce than there may be", burger, { modifiers: sauces(["garlic", 4]) }, false],
  ["a sauce that is not on offer", burger, { modifiers: sauces(["mint", 1]) }, false],
  ["51 burgers", burger, { modifiers: sauces(["garlic", 1]), quantity: 51 }, false],
  ["350 g of trout", trout, { amount: 350 }, true],
  ["330 g of trout", trout, { amount: 330 }, false],
  ["trout without a weight", trout, {}, false],
])("%s", (_, item, fields, valid) => {
  // The amount is left out unless a row gives it, as a dish sold by portions needs.
  expect(validSelection(item, { item_id: item.id, quantity: 1, modifiers: [], ...fields })).toBe(valid);
});

test("a weighed dish starts near 300 g and costs its share, rounded up from half", () => {
  // The usual 300 is below the minimum and is raised to 400.
  expect(defaultAmount({ minimum: 400, maximum: 1000, step: 50 })).toBe(400);
  // 300 / 200 is 1.5, which rounds to 2 steps, so 400.
  expect(defaultAmount({ minimum: 100, maximum: 1000, step: 200 })).toBe(400);
  // 1001 × 500 is 500.5 thousand and goes up to 501; 1000 × 350 is exactly 350.
  expect([weighedPrice(1001, 500), weighedPrice(1000, 350)]).toEqual([501, 350]);
});
