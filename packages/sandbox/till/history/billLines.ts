import type { Order } from "./records";

type BillLine = { name: string; quantity: number; total_minor: number };

const unlessNone = (name: string, total_minor: number): BillLine[] =>
  total_minor === 0 ? [] : [{ name, quantity: 1, total_minor }];

/** What the guests pay for; less the discount it makes the total. */
export const billedItems = ({ lines, service_minor, bonus_minor }: Order): BillLine[] => [
  ...lines.map(({ name, quantity, total_minor }) => ({ name, quantity, total_minor })),
  ...unlessNone("Обслуживание", service_minor),
  ...unlessNone("Бонусы", -bonus_minor),
];

/** All that makes the total. */
export const billLines = (order: Order): BillLine[] => [
  ...billedItems(order),
  ...unlessNone("Скидка", -order.discount_minor),
];
