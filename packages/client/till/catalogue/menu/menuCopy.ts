/**
 * Holds the menu search label in three languages, shaped by `ru`.
 */
const ru = { search: "Найти блюдо" };

const kk: typeof ru = { search: "Тағамды табу" };

const en: typeof ru = { search: "Find a dish" };

export const menuCopy = { ru, kk, en };
