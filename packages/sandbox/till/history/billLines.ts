import type { Order } from "./records";

/** A check as its guests read it: the dishes, then what else makes the total. */
export function billLines({ lines, discount_minor, service_minor, bonus_minor }: Order) {
  const others = [
    { name: "Скидка", quantity: 1, total_minor: -discount_minor },
    { name: "Обслуживание", quantity: 1, total_minor: service_minor },
    { name: "Бонусы", quantity: 1, total_minor: -bonus_minor },
  ];
  return [
    ...lines.map(({ name, quantity, total_minor }) => ({ name, quantity, total_minor })),
    ...others.filter(({ total_minor }) => total_minor !== 0),
  ];
}
