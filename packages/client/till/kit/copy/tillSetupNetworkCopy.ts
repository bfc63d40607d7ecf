/**
 * Words two tasks that span several places of a restaurant: copying till settings from one to
 * another, and showing their sales together. Lines with values are functions, so that each
 * language can order its words its own way. Counts come in as numbers, sums as strings that are
 * already formatted. The Russian object sets the keys and the parameter types for the other two.
 */
const ru = {
  copyTitle: "Скопировать из другого заведения",
  copyLead:
    "Возьмите настройки кассы другого заведения ресторана: чего здесь нет, добавится по названию, что есть — останется как есть.",
  source: "Откуда",
  what: "Что взять",
  methods: "Способы оплаты",
  discounts: "Скидки",
  stations: "Цеха (без принтеров)",
  service: "Обслуживание, %",
  notCopied: "Принтеры, столы, сотрудники, склад, акции и онлайн-касса не копируются.",
  copy: "Скопировать",
  // The three counts are told even when zero, the service part only when `service` is true. The
  // number follows its noun, so no Russian plural form has to be chosen: `copied(2, 0, 1, false)`
  // gives «Добавлено: способов оплаты — 2, скидок — 0, цехов — 1.»
  copied: (methods: number, discounts: number, stations: number, service: boolean) =>
    `Добавлено: способов оплаты — ${methods}, скидок — ${discounts}, цехов — ${stations}${service ? "; плата за обслуживание скопирована" : ""}.`,
  thisPlace: "Это заведение",
  allPlaces: "Все заведения ресторана",
  networkLead: "Продажи заведений ресторана с кассой, которыми вы управляете, за выбранные дни — по выручке.",
  daysOnly: "Для всех заведений выберите дни: смены у каждого заведения свои.",
  line: (count: number, guests: number, average: string) =>
    `Чеков: ${count} · гостей: ${guests} · средний чек ${average}`,
  // All four are strings, so the compiler can't notice two of them swapped; callers must keep this
  // order.
  money: (revenue: string, discounts: string, service: string, bonuses: string) =>
    `Выручка ${revenue} · скидки ${discounts} · обслуживание ${service} · бонусы ${bonuses}`,
  refunds: (count: number, sum: string) => `Возвратов: ${count} на ${sum}`,
  total: "Итого",
};

/**
 * The functions below take their parameter types from `ru`, hence no annotations. One that ignores
 * a parameter still compiles, so a value dropped from a translation goes unnoticed.
 */
const kk: typeof ru = {
  copyTitle: "Басқа мекемеден көшіру",
  copyLead:
    "Мейрамхананың басқа мекемесіндегі касса баптауларын алыңыз: мұнда жоғы атауы бойынша қосылады, бары өзгеріссіз қалады.",
  source: "Қайдан",
  what: "Нені алу",
  methods: "Төлем тәсілдері",
  discounts: "Жеңілдіктер",
  stations: "Цехтар (принтерсіз)",
  service: "Қызмет көрсету, %",
  notCopied: "Принтерлер, үстелдер, қызметкерлер, қойма, акциялар және онлайн-касса көшірілмейді.",
  copy: "Көшіру",
  // A Kazakh noun stays singular after a number, so the count can come first.
  copied: (methods, discounts, stations, service) =>
    `Қосылды: ${methods} төлем тәсілі, ${discounts} жеңілдік, ${stations} цех${service ? "; қызмет ақысы көшірілді" : ""}.`,
  thisPlace: "Осы мекеме",
  allPlaces: "Мейрамхананың барлық мекемесі",
  networkLead: "Сіз басқаратын, кассасы бар мекемелердің таңдалған күндердегі сатылымы — түсімі бойынша.",
  daysOnly: "Барлық мекеме үшін күндерді таңдаңыз: әр мекеменің өз ауысымы бар.",
  line: (count, guests, average) => `${count} чек · ${guests} қонақ · орташа чек ${average}`,
  money: (revenue, discounts, service, bonuses) =>
    `Түсім ${revenue} · жеңілдіктер ${discounts} · қызмет көрсету ${service} · бонустар ${bonuses}`,
  refunds: (count, sum) => `${count} қайтару, ${sum}`,
  total: "Барлығы",
};

const en: typeof ru = {
  copyTitle: "Copy from another place",
  copyLead:
    "Take the till's settings of another place of the restaurant: what is missing is added by name, what is here stays as it is.",
  source: "From",
  what: "What to take",
  methods: "Payment methods",
  discounts: "Discounts",
  stations: "Stations (without printers)",
  service: "Service, %",
  notCopied: "Printers, tables, staff, stock, promotions and the cloud register are not copied.",
  copy: "Copy",
  // The semicolon belongs to the optional part, so without service the sentence closes right after
  // the stations: `copied(3, 2, 0, false)` ends in “0 stations.”
  copied: (methods, discounts, stations, service) =>
    `Added: ${methods} payment methods, ${discounts} discounts, ${stations} stations${service ? "; the service as there" : ""}.`,
  thisPlace: "This place",
  allPlaces: "All the restaurant's places",
  networkLead: "The sales of the restaurant's places with a till you manage, for the days chosen — by revenue.",
  daysOnly: "For all places choose days: each place has its own shifts.",
  line: (count, guests, average) => `${count} checks · ${guests} guests · average check ${average}`,
  money: (revenue, discounts, service, bonuses) =>
    `Revenue ${revenue} · discounts ${discounts} · service ${service} · bonuses ${bonuses}`,
  refunds: (count, sum) => `${count} refunds for ${sum}`,
  total: "Total",
};

/**
 * `texts` in `tillSetupCopy.ts` doesn't take these in, so `TillTexts` lacks them and readers pick
 * the locale here themselves.
 */
export const tillSetupNetworkCopy = { ru, kk, en };
