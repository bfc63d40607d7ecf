/**
 * Names the combo report and its columns in three languages; `typeof ru` makes the others keep its
 * keys.
 */
const ru = { report: "Комбо", reportColumns: { name: "Комбо", quantity: "Продано", total: "Сумма, ₸" } };

const kk: typeof ru = { report: "Комбо", reportColumns: { name: "Комбо", quantity: "Сатылды", total: "Сома, ₸" } };

const en: typeof ru = { report: "Combos", reportColumns: { name: "Combo", quantity: "Sold", total: "Amount, ₸" } };

export const tillSetupComboCopy = { ru, kk, en };
