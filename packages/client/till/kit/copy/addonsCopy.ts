/**
 * Holds the texts about add-on groups in Russian, Kazakh and English. The Russian object sets the
 * shape, and the other two are typed by it, so a key missing from either fails type checking.
 * Fixed phrases are strings, and those that need a number or a name are functions. The limits
 * named in the messages, such as 30 options or 40 characters, are only words here: a changed limit
 * has to be rewritten in all three languages.
 */
const ru = {
  lead: "Добавки — то, что выбирают к блюду на кассе: соус, размер, прожарка. Цена варианта прибавляется в счёте к цене блюда. Группы назначают блюдам в «Меню кассы».",
  empty: "Групп добавок пока нет.",
  add: "Добавить группу",
  newGroup: "Новая группа добавок",
  name: "Название группы",
  off: "Выключена",
  // Equal bounds shrink to one number: (2, 2) gives "Выбрать 2", while (0, 3) gives "Выбрать от 0
  // до 3".
  choose: (min: number, max: number) => (min === max ? `Выбрать ${min}` : `Выбрать от ${min} до ${max}`),
  required: "обязательно",
  options: "Варианты",
  // The number is printed as passed, so a caller with a zero-based index must add one first.
  option: (n: number) => `Вариант ${n}`,
  price: "Цена, ₸",
  priceOf: (n: number) => `Вариант ${n}: цена, ₸`,
  addOption: "Добавить вариант",
  optionsMax: "Не больше 30 вариантов.",
  remove: "Убрать",
  removeOf: (option: string) => `Убрать: ${option}`,
  optionNameInvalid: "Название варианта — от 1 до 40 символов.",
  priceInvalid: "Цена — целые тенге от 0 до 1 000 000. Если бесплатно, оставьте поле пустым.",
  min: "Выбрать не меньше",
  max: "Выбрать не больше",
  countInvalid: "Целые числа: минимум — от 0 до 20, максимум — от 1 до 20.",
  minOverMax: "Минимум не может быть больше максимума.",
  // `n` is the present number of options, shown so that the reader sees which limit was passed.
  maxOverOptions: (n: number) => `Максимум не может быть больше числа вариантов (${n}).`,
  // Sums up a group in one line. `min` alone decides whether it is required; `max` and `count`
  // only shape the rest.
  rule: (min: number, max: number, count: number) => {
    // (1, 1, 4) reads "Обязательно: 1 из 4", and (1, 3, 5) reads "Обязательно: от 1 до 3 из 5".
    if (min > 0)
      return min === max ? `Обязательно: ${min} из ${count}` : `Обязательно: от ${min} до ${max} из ${count}`;
    // A maximum that reaches or exceeds the number of options limits nothing, hence `>=`: (0, 5,
    // 3) reads "любые из 3", but (0, 2, 5) reads "до 2 из 5".
    return max >= count ? `По желанию: любые из ${count}` : `По желанию: до ${max} из ${count}`;
  },
  active: "Группа включена",
  offNote: "Выключенная группа пропадёт из кассы, но останется у своих блюд и вернётся, когда вы её включите.",
  offLine: "Касса её не предлагает; у блюд она остаётся.",
};

/**
 * The annotation also gives the functions below their parameter types, so these aren't written
 * again.
 */
const kk: typeof ru = {
  lead: "Қоспалар — кассада тағамға қоса таңдалатын нәрсе: тұздық, өлшем, қуырылу дәрежесі. Нұсқаның бағасы шотта тағам бағасына қосылады. Топтар тағамдарға «Касса мәзірінде» қосылады.",
  empty: "Қоспа топтары әзірге жоқ.",
  add: "Топ қосу",
  newGroup: "Жаңа қоспа тобы",
  name: "Топ атауы",
  off: "Өшірулі",
  choose: (min, max) => (min === max ? `Таңдау саны: ${min}` : `Таңдау саны: ${min}–${max}`),
  required: "міндетті",
  options: "Нұсқалар",
  option: (n) => `${n}-нұсқа`,
  price: "Бағасы, ₸",
  priceOf: (n) => `${n}-нұсқа: бағасы, ₸`,
  addOption: "Нұсқа қосу",
  optionsMax: "Ең көбі 30 нұсқа.",
  remove: "Алып тастау",
  removeOf: (option) => `Алып тастау: ${option}`,
  optionNameInvalid: "Нұсқа атауы — 1-ден 40 таңбаға дейін.",
  priceInvalid: "Баға — 0-ден 1 000 000-ға дейінгі бүтін теңге. Тегін болса, бос қалдырыңыз.",
  min: "Кемінде таңдау",
  max: "Ең көбі таңдау",
  countInvalid: "Бүтін сандар: кемінде — 0-ден 20-ға дейін, ең көбі — 1-ден 20-ға дейін.",
  minOverMax: "Минимум максимумнан көп бола алмайды.",
  maxOverOptions: (n) => `Максимум нұсқалар санынан (${n}) көп бола алмайды.`,
  // Kazakh word order names the number of options first, so `count` stands before the bounds,
  // unlike in the other two languages.
  rule: (min, max, count) => {
    // (1, 3, 5) gives "Міндетті: 5 нұсқадан 1–3"; with equal bounds only the one number is
    // printed.
    if (min > 0) return `Міндетті: ${count} нұсқадан ${min === max ? min : `${min}–${max}`}`;
    // (0, 2, 5) ends in "ең көбі 2", while (0, 5, 5) ends in "кез келгені".
    return `Қалауы бойынша: ${count} нұсқадан ${max >= count ? "кез келгені" : `ең көбі ${max}`}`;
  },
  active: "Топ қосулы",
  offNote: "Өшірілген топ кассадан жоғалады, бірақ тағамдарында қалады және қайта қосқанда оралады.",
  offLine: "Касса оны ұсынбайды; тағамдарында қалады.",
};

const en: typeof ru = {
  lead: "Add-ons are choices for a dish in the POS: a sauce, a size, how a steak is done. An option's price is added to the dish's price on the bill. Groups are added to dishes in POS menu.",
  empty: "No add-on groups yet.",
  add: "Add a group",
  newGroup: "New add-on group",
  name: "Group name",
  off: "Off",
  choose: (min, max) => (min === max ? `Choose ${min}` : `Choose ${min} to ${max}`),
  required: "required",
  options: "Options",
  option: (n) => `Option ${n}`,
  price: "Price, ₸",
  priceOf: (n) => `Option ${n}: price, ₸`,
  addOption: "Add an option",
  optionsMax: "No more than 30 options.",
  remove: "Remove",
  removeOf: (option) => `Remove: ${option}`,
  optionNameInvalid: "An option name of 1 to 40 characters.",
  priceInvalid: "The price is whole tenge from 0 to 1,000,000. Leave it empty for free.",
  min: "Choose at least",
  max: "Choose at most",
  countInvalid: "Whole numbers: at least 0 to 20, at most 1 to 20.",
  minOverMax: "The minimum can't be more than the maximum.",
  maxOverOptions: (n) => `The maximum can't be more than the number of options (${n}).`,
  // Branches on the same conditions as the Russian and Kazakh versions; they have to change
  // together, or one group would be described differently from language to language.
  rule: (min, max, count) => {
    if (min > 0) return min === max ? `Required: ${min} of ${count}` : `Required: ${min} to ${max} of ${count}`;
    // (0, 3, 3) reads "Optional: any of 3", and (0, 2, 3) reads "Optional: up to 2 of 3".
    return max >= count ? `Optional: any of ${count}` : `Optional: up to ${max} of ${count}`;
  },
  active: "Group is on",
  offNote: "A switched-off group disappears from the POS but stays on its dishes and comes back when you switch it on.",
  offLine: "The POS doesn't offer it; it stays on its dishes.",
};

/**
 * The three objects have one shape, so code that picks a language by its key can read the same
 * fields from any of them.
 */
export const addonsCopy = { ru, kk, en };
