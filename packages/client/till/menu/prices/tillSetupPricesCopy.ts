/**
 * The texts for choosing a dish's price at one place, in three languages and picked by locale. The
 * Russian set also serves as the type of the other two, so a key added here must be added to both
 * before the code compiles.
 */
const ru = {
  title: "Цена в этом заведении",
  // Labels the choice itself; inMenu below is worded to stand in a dish's row, after its own
  // price.
  asMenu: (price: string) => `Как в меню — ${price}`,
  asMenuNone: "Как в меню — без цены",
  own: "Своя цена",
  field: "Цена, ₸",
  invalid: "Целые тенге от 0 до 1 000 000.",
  hint: "Эту цену видят касса этого заведения и гости в Tavo; другие заведения продают по цене меню.",
  off: "Свои цены заведений сейчас выключены: можно вернуться к цене меню.",
  tag: "Своя цена заведения",
  inMenu: (price: string) => `в меню ${price}`,
  inMenuNone: "в меню без цены",
};

/**
 * Typed by the Russian set, which is also where the price parameters get their type from.
 */
const kk: typeof ru = {
  title: "Осы мекемедегі баға",
  asMenu: (price) => `Мәзірдегідей — ${price}`,
  asMenuNone: "Мәзірдегідей — бағасыз",
  own: "Өз бағасы",
  field: "Бағасы, ₸",
  invalid: "0-ден 1 000 000-ға дейінгі бүтін теңге.",
  hint: "Бұл бағаны осы мекеменің кассасы мен Tavo-дағы қонақтар көреді; басқа мекемелер мәзір бағасымен сатады.",
  off: "Мекемелердің өз бағалары қазір өшірулі: мәзір бағасына қайтуға болады.",
  tag: "Мекеменің өз бағасы",
  inMenu: (price) => `мәзірде ${price}`,
  inMenuNone: "мәзірде бағасы жоқ",
};

const en: typeof ru = {
  title: "Price at this place",
  asMenu: (price) => `As on the menu — ${price}`,
  asMenuNone: "As on the menu — no price",
  own: "Own price",
  field: "Price, ₸",
  invalid: "Whole tenge from 0 to 1,000,000.",
  hint: "This place's POS and guests in Tavo see this price; other places sell at the menu price.",
  off: "Places' own prices are off now: you can go back to the menu price.",
  tag: "This place's own price",
  inMenu: (price) => `on the menu ${price}`,
  inMenuNone: "no price on the menu",
};

/**
 * The keys are the locale codes by which callers index.
 */
export const tillSetupPricesCopy = { ru, kk, en };
