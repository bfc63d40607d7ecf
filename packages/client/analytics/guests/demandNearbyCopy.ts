/*
 * Holds the wording for demand near a venue in Russian, Kazakh and English. The Russian object
 * comes first and its inferred type is the shape the other two must fill, so a key added there
 * fails type checking until each language has it. Fixed texts are strings; texts with figures are
 * functions that insert what they are given. The limits of 100 choices and 5 per cuisine are only
 * wording here, so they must be kept in step with the rule that applies them.
 */
import type { Locale } from "../../core/i18n/locale";

/**
 * Shared by the three languages, as it has no words of its own. `has` takes the ready phrase, not
 * a flag: ("Sushi", 12, "you have it") gives "Sushi: 12%, you have it".
 */
const share = (label: string, percent: number, has: string) => `${label}: ${percent}%, ${has}`;

/**
 * Left without `as const` on purpose of typing: the values widen to string, so translations fit
 * the type. Literal types would demand the Russian words in every language.
 */
const ru = {
  circle: { "2km": "в 2 км от вас", "5km": "в 5 км от вас", city: "по всему городу" },
  // `circle` is a phrase from the `circle` map, not its key, and `choices` is an already formatted
  // number.
  head: (circle: string, choices: string) => `Выборы гостей ${circle} за 30 дней: ${choices}`,
  answer: (occasion: string, percent: number) => `Чаще ищут «${occasion}», ${percent}%`,
  few: "Мало выборов",
  fewLong: "Выборов пока меньше 100 даже по всему городу: доли покажем, когда их наберётся больше.",
  occasions: "Повод",
  bands: "Бюджет на человека",
  cuisines: "Кухня",
  has: "есть у вас",
  hasNot: "нет у вас",
  share,
  missing: (occasion: string, percent: number) =>
    `«${occasion}» ищут в ${percent}% выборов, а у вас такой отметки нет.`,
  none: "Ни одна кухня не набрала 5 выборов.",
  notes: [
    "Считаем выборы, а не людей: начатый выбор группы и подборку «Для вас».",
    "Круг 2 км, если в нём не меньше 100 выборов за 30 дней с примерным районом гостя; иначе 5 км, иначе весь город. Выборы без района гостя входят только во весь город.",
    "Примерный район гость отправляет, только если сам согласился. Ни гостя, ни его места здесь нет: только доли, и только от 100 выборов.",
  ],
};

/**
 * The record type gives the functions below their parameter types, so the translations need no
 * annotations. A locale without an entry is a type error.
 */
export const demandNearbyCopy: Record<Locale, typeof ru> = {
  ru,
  kk: {
    circle: { "2km": "сізден 2 км аумақта", "5km": "сізден 5 км аумақта", city: "бүкіл қала бойынша" },
    head: (circle, choices) => `Қонақтардың таңдаулары ${circle}, 30 күнде: ${choices}`,
    answer: (occasion, percent) => `Көбіне «${occasion}» іздейді, ${percent}%`,
    few: "Таңдау аз",
    fewLong: "Таңдау бүкіл қала бойынша да әзірге 100-ден аз: көбейгенде үлесін көрсетеміз.",
    occasions: "Себеп",
    bands: "Бір адамға бюджет",
    cuisines: "Ас үй",
    has: "сізде бар",
    hasNot: "сізде жоқ",
    share,
    // The case ending is attached to the percent sign inside the template, so callers pass a bare
    // number here as in the other languages.
    missing: (occasion, percent) => `«${occasion}» таңдаулардың ${percent}%-ында ізделеді, ал сізде мұндай белгі жоқ.`,
    none: "Бірде-бір ас үй 5 таңдау жинамады.",
    notes: [
      "Адамдарды емес, таңдауларды санаймыз: топтың басталған таңдауы және «Сізге арналған» іріктемесі.",
      "30 күнде қонақтың шамамен ауданы бар кемінде 100 таңдау болса, аумақ 2 км; болмаса 5 км, одан да болмаса бүкіл қала. Ауданы жоқ таңдаулар тек бүкіл қалаға кіреді.",
      "Шамамен ауданын қонақ өзі келіссе ғана жібереді. Мұнда қонақ та, оның орны да жоқ: тек үлестер, 100 таңдаудан бастап қана.",
    ],
  },
  en: {
    circle: { "2km": "within 2 km of you", "5km": "within 5 km of you", city: "across the city" },
    // The circle phrase lands in the middle of this sentence, which is why those phrases start in
    // lower case and have no full stop. With `city` and "120" it reads "Guests' choices across the
    // city over 30 days: 120".
    head: (circle, choices) => `Guests' choices ${circle} over 30 days: ${choices}`,
    answer: (occasion, percent) => `Most looked for: “${occasion}”, ${percent}%`,
    few: "Few choices",
    fewLong: "Fewer than 100 choices so far even across the city: the shares will show once there are more.",
    occasions: "Occasion",
    bands: "Budget per person",
    cuisines: "Cuisine",
    has: "you have it",
    hasNot: "you don't have it",
    share,
    missing: (occasion, percent) => `“${occasion}” is looked for in ${percent}% of choices, and you have no such mark.`,
    none: "No cuisine reached 5 choices.",
    notes: [
      "We count choices, not people: a group's choice that started and a “For you” selection.",
      "The circle is 2 km if it holds at least 100 choices over 30 days with the guest's approximate area; otherwise 5 km, otherwise the whole city. Choices without a guest's area count only for the whole city.",
      "A guest sends the approximate area only if they agreed to it. No guest and no place of a guest is here: only shares, and only from 100 choices.",
    ],
  },
};
