import { WEEKDAY_NAMES } from "./weekdays";

/** By weekday, 1 for Monday to 7 for Sunday; empty for any other number. */
const form = (words: readonly string[]) => (weekday: number) => words[weekday - 1] ?? "";
const lower = (words: readonly string[]) => words.map((word) => word.toLowerCase());

/** The weekdays as sentences need them. `title` opens a text, `name` stands inside one. */
export const weekdayForms = {
  ru: {
    title: form(WEEKDAY_NAMES.ru),
    name: form(lower(WEEKDAY_NAMES.ru)),
    short: form("Пн Вт Ср Чт Пт Сб Вс".split(" ")),
    on: form("в понедельник,во вторник,в среду,в четверг,в пятницу,в субботу,в воскресенье".split(",")),
    last: form([
      "в прошлый понедельник",
      "в прошлый вторник",
      "в прошлую среду",
      "в прошлый четверг",
      "в прошлую пятницу",
      "в прошлую субботу",
      "в прошлое воскресенье",
    ]),
  },
  kk: {
    title: form(WEEKDAY_NAMES.kk),
    name: form(lower(WEEKDAY_NAMES.kk)),
    short: form("Дс Сс Ср Бс Жм Сб Жс".split(" ")),
    on: form("дүйсенбіде сейсенбіде сәрсенбіде бейсенбіде жұмада сенбіде жексенбіде".split(" ")),
    last: form("дүйсенбідегі сейсенбідегі сәрсенбідегі бейсенбідегі жұмадағы сенбідегі жексенбідегі".split(" ")),
  },
  en: {
    name: form(WEEKDAY_NAMES.en),
    short: form(WEEKDAY_NAMES.en.map((name) => name.slice(0, 3))),
  },
};
