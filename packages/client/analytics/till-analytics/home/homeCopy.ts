/*
 * Holds the wording of the home page in English, Russian and Kazakh, as plain strings and small
 * functions that build a phrase from counts, names and times. The English object also sets the
 * shape, so a text added there has to be added to the other two before the types agree. Times,
 * waits and sums arrive as ready strings; only dates and counts are worded here. English and
 * Russian pick noun forms through helpers, while the Kazakh phrases put the bare number beside a
 * noun that does not change.
 */
import type { Day } from "../../../core/api/common";
import { dotted, joined } from "../../../core/format/joined";
import { dayMonthLabel, ruPlural } from "../../../core/format/words";
import type { Locale } from "../../../core/i18n/locale";
import { enCount } from "../../kit/copy/phrases";

/**
 * Russian picks the form by the last digits: 1 гость, 3 гостя, 5 гостей, but 11 гостей and 21
 * гость. The non-breaking space keeps the number on one line with its word.
 */
const ruCount = (n: number, one: string, few: string, many: string) => `${n}\u00a0${ruPlural(n, one, few, many)}`;
/**
 * Shared by the bookings and the till phrases, so that guests are counted alike in both.
 */
const ruGuests = (n: number) => ruCount(n, "гость", "гостя", "гостей");
const ruBookings = (n: number) => ruCount(n, "бронь", "брони", "броней");
/**
 * Joins a guest's name and the party size in `line`. The name comes in empty when the guest has
 * been removed.
 */
const listed = (...parts: string[]) => joined(parts, ", ");

/**
 * Left without `as const`: the strings then have the type `string`, which lets the other languages
 * put their own words in the same places.
 */
const en = {
  rowsLabel: "By section",
  // Ends the spoken labels and tells where a press leads. `section` is one of the names from
  // `sections` below.
  opens: (section: string) => `Open «${section}»`,
  sections: {
    bookings: "Bookings",
    guests: "Guests",
    sales: "Sales",
    menu: "Menu",
    stock: "Stock",
    reviews: "Reviews",
  },
  twoFactor: {
    title: "Protect your dashboard",
    text: "Turn on two-step sign-in: after the password, the dashboard will ask for a code from an app on your phone. Even if someone learns the password, they can't get in without your phone.",
    turnOn: "Turn on",
    turnOnSaid: "Turn on two-step sign-in",
    later: "Later",
    laterSaid: "Remind me in 14 days",
  },
  bookings: {
    title: "Bookings",
    // The verb goes into the helper together with the noun, because both change: "request waits"
    // for 1, "requests wait" for 3.
    waiting: (n: number) => `${enCount(n, "request waits", "requests wait")} for an answer`,
    calm: "No requests without an answer",
    answer: "Answer",
    answerSaid: "Answer the request that has waited the longest",
    minutes: (m: number) => `${m} min`,
    // A remainder of 0 is left out: `(2, 0)` reads "2 h" and `(2, 15)` reads "2 h 15 min".
    hours: (h: number, m: number) => (m ? `${h} h ${m} min` : `${h} h`),
    // `wait` is already worded by `minutes` or `hours`, and `day` by the `day` group. They land in
    // mid-sentence, which is why those words start with a small letter.
    longest: (wait: string, day: string, time: string, guests: number) =>
      `The longest: ${wait}. It is ${day} at ${time}, ${enCount(guests, "guest")}.`,
    // Has no guest count, since `longestLine` picks this phrase for takeaway orders and passes
    // none.
    longestTakeaway: (wait: string, day: string, time: string) =>
      `The longest: ${wait}. It is a takeaway order, ${day} at ${time}.`,
    unknown: "Couldn't find out about requests. Open «Bookings».",
    none: "No bookings for today.",
    // Called only with at least one booking; `none` covers a day without any.
    today: (bookings: number, guests: number) => `Today ${enCount(bookings, "booking")}, ${enCount(guests, "guest")}.`,
    next: (time: string) => `The next at ${time}.`,
    tomorrow: (bookings: number) => `Tomorrow ${enCount(bookings, "booking")}.`,
    // `table` may be null or undefined. It is handed on as it is and not put into words, so no
    // "null" gets into the text.
    line: (name: string, guests: number, table?: string | null) =>
      dotted(listed(name, enCount(guests, "guest")), table),
    // `n` counts what is left beyond the listed lines. The card asks for it only when that is
    // above 0.
    more: (n: number) => `And ${n} more`,
  },
  day: { today: "today", tomorrow: "tomorrow", on: (day: Day) => dayMonthLabel(day, "en") },
  till: {
    // The `&&` passes a null average on as null; a template alone would print "average check
    // null".
    line: (checks: number, average: string | null, guests: number) =>
      dotted(enCount(checks, "check"), average && `average check ${average}`, enCount(guests, "guest")),
    noChecks: "No paid checks today yet.",
  },
  stop: {
    some: (n: number) => `${enCount(n, "dish", "dishes")} on the stop list`,
    // `more` leaves out the dish already named: a name with 2 reads "name and 2 more", with 0 just
    // the name.
    names: (name: string, more: number) => (more > 0 ? `${name} and ${more} more` : name),
    none: "Nothing on the stop list",
    noneSub: "Guests in Tavo see the whole menu",
  },
  stock: {
    order: (n: number) => `${enCount(n, "item")} running low`,
    orderSub: (sum: string) => `An order of about ${sum}`,
    orderNoSum: "The order is ready. Prices come with the first delivery",
    act: "Order",
    actSaid: "Order products",
    ok: "Enough of everything",
    okSub: "Nothing to order yet",
  },
  reviews: {
    title: "Reviews",
    waiting: (n: number) => `${enCount(n, "review waits", "reviews wait")} for a reply`,
    all: "Every review has a reply",
    rating: (average: string, n: number) => `${average} ★ from ${enCount(n, "rating")}`,
    // The number follows a colon, so the noun does not have to agree with it.
    count: (n: number) => `Ratings: ${n}`,
    none: "No ratings yet",
  },
};

/**
 * Taken from the English object, functions included. The parameters in the other two languages get
 * their types from here, so they carry none of their own.
 */
export type HomeTexts = typeof en;

const ru: HomeTexts = {
  rowsLabel: "По разделам",
  opens: (section) => `Открыть «${section}»`,
  sections: { bookings: "Брони", guests: "Гости", sales: "Продажи", menu: "Меню", stock: "Склад", reviews: "Отзывы" },
  twoFactor: {
    title: "Защитите кабинет",
    text: "Включите вход в два шага: после пароля кабинет спросит код из приложения на вашем телефоне. Даже если кто-то узнает пароль, без телефона он не войдёт.",
    turnOn: "Включить",
    turnOnSaid: "Включить вход в два шага",
    later: "Позже",
    laterSaid: "Напомнить через 14 дней",
  },
  bookings: {
    title: "Брони",
    // Noun and verb change together: 1 заявка ждёт, 2 заявки ждут, 5 заявок ждут.
    waiting: (n) => `${ruCount(n, "заявка ждёт", "заявки ждут", "заявок ждут")} ответа`,
    calm: "Заявок без ответа нет",
    answer: "Ответить",
    answerSaid: "Ответить на заявку, которая ждёт дольше всех",
    minutes: (m) => `${m} мин`,
    hours: (h, m) => (m ? `${h} ч ${m} мин` : `${h} ч`),
    longest: (wait, day, time, guests) => `Дольше всех: ${wait}. Это ${day} в ${time}, ${ruGuests(guests)}.`,
    longestTakeaway: (wait, day, time) => `Дольше всех: ${wait}. Это заказ с собой, ${day} в ${time}.`,
    unknown: "Не удалось узнать о заявках. Откройте «Брони».",
    none: "На сегодня броней нет.",
    today: (bookings, guests) => `Сегодня ${ruBookings(bookings)}, ${ruGuests(guests)}.`,
    next: (time) => `Ближайшая в ${time}.`,
    tomorrow: (bookings) => `Завтра ${ruBookings(bookings)}.`,
    line: (name, guests, table) => dotted(listed(name, ruGuests(guests)), table),
    more: (n) => `И ещё ${n}`,
  },
  day: { today: "сегодня", tomorrow: "завтра", on: (day) => dayMonthLabel(day, "ru") },
  till: {
    line: (checks, average, guests) =>
      dotted(ruCount(checks, "чек", "чека", "чеков"), average && `средний чек ${average}`, ruGuests(guests)),
    noChecks: "Оплаченных чеков сегодня пока нет.",
  },
  stop: {
    some: (n) => `${ruCount(n, "блюдо", "блюда", "блюд")} в стоп-листе`,
    names: (name, more) => (more > 0 ? `${name} и ещё ${more}` : name),
    none: "Стоп-лист пуст",
    noneSub: "Гости в Tavo видят всё меню",
  },
  stock: {
    // The whole phrase, verb included, is given in three forms, since "заканчивается" is right
    // only with forms such as 1 and 21.
    order: (n) => ruCount(n, "продукт заканчивается", "продукта заканчиваются", "продуктов заканчиваются"),
    orderSub: (sum) => `Заказ примерно на ${sum}`,
    orderNoSum: "Заказ готов. Цены появятся с первой поставкой",
    act: "Заказать",
    actSaid: "Заказать продукты",
    ok: "Всего хватает",
    okSub: "Заказывать пока нечего",
  },
  reviews: {
    title: "Отзывы",
    waiting: (n) => `${ruCount(n, "отзыв ждёт", "отзыва ждут", "отзывов ждут")} ответа`,
    all: "На все отзывы есть ответ",
    // After "по" the noun stands in the dative, where the second and third forms are the same: 1
    // оценке, 3 оценкам, 5 оценкам.
    rating: (average, n) => `${average} ★ по ${ruCount(n, "оценке", "оценкам", "оценкам")}`,
    count: (n) => `Оценок: ${n}`,
    none: "Оценок пока нет",
  },
};

/**
 * A Kazakh noun stays in the singular after a number, so 1 and 5 take the same word and no
 * counting helper is needed.
 */
const kk: HomeTexts = {
  rowsLabel: "Бөлімдер бойынша",
  opens: (section) => `«${section}» бөлімін ашу`,
  sections: {
    bookings: "Броньдар",
    guests: "Қонақтар",
    sales: "Сатылым",
    menu: "Мәзір",
    stock: "Қойма",
    reviews: "Пікірлер",
  },
  twoFactor: {
    title: "Кабинетті қорғаңыз",
    text: "Екі қадамды кіруді қосыңыз: құпиясөзден кейін кабинет телефоныңыздағы қолданбадан код сұрайды. Біреу құпиясөзді біліп алса да, телефоныңызсыз кіре алмайды.",
    turnOn: "Қосу",
    turnOnSaid: "Екі қадамды кіруді қосу",
    later: "Кейін",
    laterSaid: "14 күннен кейін еске салу",
  },
  bookings: {
    title: "Броньдар",
    waiting: (n) => `${n} өтінім жауап күтуде`,
    calm: "Жауапсыз өтінім жоқ",
    answer: "Жауап беру",
    answerSaid: "Ең ұзақ күткен өтінімге жауап беру",
    minutes: (m) => `${m} мин`,
    hours: (h, m) => (m ? `${h} сағ ${m} мин` : `${h} сағ`),
    longest: (wait, day, time, guests) => `Ең ұзағы: ${wait}. Ол ${day}, сағат ${time}, ${guests} қонақ.`,
    longestTakeaway: (wait, day, time) => `Ең ұзағы: ${wait}. Ол — алып кету тапсырысы, ${day}, сағат ${time}.`,
    unknown: "Өтінімдер туралы білу мүмкін болмады. «Броньдар» бөлімін ашыңыз.",
    none: "Бүгінге бронь жоқ.",
    today: (bookings, guests) => `Бүгін ${bookings} бронь, ${guests} қонақ.`,
    next: (time) => `Келесісі: ${time}.`,
    tomorrow: (bookings) => `Ертең ${bookings} бронь.`,
    line: (name, guests, table) => dotted(listed(name, `${guests} қонақ`), table),
    more: (n) => `Тағы ${n}`,
  },
  day: { today: "бүгін", tomorrow: "ертең", on: (day) => dayMonthLabel(day, "kk") },
  till: {
    // The null average is handled as in the other languages, and only the counts are written out
    // directly.
    line: (checks, average, guests) => dotted(`${checks} чек`, average && `орташа чек ${average}`, `${guests} қонақ`),
    noChecks: "Бүгін төленген чек әлі жоқ.",
  },
  stop: {
    // The number stands inside the phrase here. That is why each language has a function of its
    // own and not a word to put after a number.
    some: (n) => `Стоп-парақта ${n} тағам`,
    names: (name, more) => (more > 0 ? `${name} және тағы ${more}` : name),
    none: "Стоп-парақ бос",
    noneSub: "Tavo қонақтары бүкіл мәзірді көреді",
  },
  stock: {
    order: (n) => `${n} өнім таусылып барады`,
    orderSub: (sum) => `Тапсырыс шамамен ${sum}`,
    orderNoSum: "Тапсырыс дайын. Бағалар алғашқы жеткізіліммен шығады",
    act: "Тапсырыс",
    actSaid: "Өнімдерге тапсырыс беру",
    ok: "Бәрі жеткілікті",
    okSub: "Әзірге тапсырыс керек емес",
  },
  reviews: {
    title: "Пікірлер",
    waiting: (n) => `${n} пікір жауап күтуде`,
    all: "Барлық пікірге жауап берілген",
    // Count first, average last: the reverse of the other two. The order of the arguments stays
    // the same, so callers need not know.
    rating: (average, n) => `${n} баға бойынша ${average} ★`,
    count: (n) => `Бағалар: ${n}`,
    none: "Әзірге баға жоқ",
  },
};

/**
 * The type asks for a full set of texts for each `Locale`, so `Home` can look up by locale with no
 * fallback. A new locale will not type-check until it has its texts here.
 */
export const vorodazeHomeCopy: Record<Locale, HomeTexts> = { ru, kk, en };
