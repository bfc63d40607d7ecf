/*
 * Splits a search query in Russian, Kazakh or English into a period, a sum and the words left for
 * names. takeApart cuts the text with wordsOf and hands each word to periodOf, which reads it as a
 * day, a run of days or a month; what periodOf does not take is sorted into digits and names. No
 * period runs past today. matches cuts names with the same wordsOf, so both sides compare in one
 * form.
 */
import type { Day } from "../../../client/core/api/common";
import type { ReportFound } from "../../../client/core/api/reports/reportsHub";
import { addDays, isDay, weekday } from "../../../client/core/time/almaty";
import { firstOfMonth } from "../../days";
import { lastDays } from "../period";
import { lastOfMonth } from "./settings";

export type FoundPeriod = NonNullable<ReportFound["period"]>;
/** A query taken apart: the period that it names, a sum in tiyn, and the words that are left for names. */
export type Asked = { period: FoundPeriod | null; sum_minor: number | null; words: string[] };

const list = (...groups: string[]) => groups.map((group) => group.split(" "));

/**
 * Order matters in both lists: periodOf takes the index here as the weekday, with Monday as 0, and
 * the index in MONTHS plus one as the month's number.
 */
const WEEKDAYS = list(
  "понедельник дүйсенбі monday",
  "вторник сейсенбі tuesday",
  "среда среду сәрсенбі wednesday",
  "четверг бейсенбі thursday",
  "пятница пятницу жұма friday",
  "суббота субботу сенбі saturday",
  "воскресенье жексенбі sunday",
);
const MONTHS = list(
  "январь января қаңтар january",
  "февраль февраля ақпан february",
  "март марта наурыз march",
  "апрель апреля сәуір april",
  "май мая мамыр may",
  "июнь июня маусым june",
  "июль июля шілде july",
  "август августа тамыз august",
  "сентябрь сентября қыркүйек september",
  "октябрь октября қазан october",
  "ноябрь ноября қараша november",
  "декабрь декабря желтоқсан december",
);
const FILLERS = ["чек", "check", "за", "в", "на", "for", "on"];
/** The demo's dishes and products bear Russian names. */
const IN_RUSSIAN = new Map(Object.entries({ plov: "плов", палау: "плов", milk: "молоко", сүт: "молоко" }));

const wordsOf = (text: string): string[] =>
  text
    .toLowerCase()
    .replaceAll("ё", "е")
    .match(/\p{L}+|\d+(?:[.-]\d+)*/gu) ?? [];

/** Every word that was typed begins a word of the name. */
export const matches = (words: string[], name: string): boolean =>
  words.length > 0 && words.every((word) => wordsOf(name).some((part) => part.startsWith(word)));

const period = (from: Day, to: Day, word: FoundPeriod["word"]): FoundPeriod => ({
  first_day: from,
  last_day: to,
  month: word === "month",
  word,
});
const oneDay = (day: Day, word: FoundPeriod["word"] = "weekday") => period(day, day, word);
const pad = (n: number | string) => String(n).padStart(2, "0");

export function daysBack(days: 7 | 30, today: Day): FoundPeriod {
  const { from, to } = lastDays(days, today);
  return period(from, to, days === 7 ? "week" : "days30");
}

/** The last such day that has come. */
function latest(month: number | string, date: number | string, today: Day): Day | null {
  // This year is tried first, then last year: on 2025-03-10, 5 March gives 2025-03-05 and 20 March
  // gives 2024-03-20. A date that neither year has, such as 31 April, gives null.
  const year = Number(today.slice(0, 4));
  const days = [year, year - 1].map((each) => `${each}-${pad(month)}-${pad(date)}`);
  return days.find((day) => isDay(day) && day <= today) ?? null;
}

function periodOf(word: string, today: Day): FoundPeriod | null {
  // From four letters on, the beginning of a name is enough: "сент" finds September, while "сен"
  // finds nothing.
  const among = (names: string[]) => names.some((name) => name === word || (word.length > 3 && name.startsWith(word)));
  if (among(["сегодня", "бүгін", "today"])) return oneDay(today, "today");
  if (among(["вчера", "кеше", "yesterday"])) return oneDay(addDays(today, -1), "yesterday");
  if (among(["неделя", "неделю", "апта", "week"])) return daysBack(7, today);
  if (among(["месяц", "month"])) return daysBack(30, today);
  const named = WEEKDAYS.findIndex(among);
  // Goes 0 to 6 days back: with today at 2 and 4 asked for, (2 - 4 + 7) % 7 = 5. Today's own
  // weekday gives today.
  if (named >= 0) return oneDay(addDays(today, -((weekday(today) - named + 7) % 7)));
  // A word that is no month has index -1, so month 0 is asked for, which makes no valid day and
  // gives null.
  const first = latest(MONTHS.findIndex(among) + 1, 1, today);
  if (first) return period(first, first === firstOfMonth(today) ? today : lastOfMonth(first), "month");
  const [, date, month, year] = /^(\d\d?)\.(\d\d?)(?:\.(\d{4}))?$/.exec(word) ?? [];
  const day = !date || !month ? word : year ? `${year}-${pad(month)}-${pad(date)}` : latest(month, date, today);
  return day && isDay(day) && day <= today ? oneDay(day) : null;
}

export function takeApart(query: string, today: Day): Asked {
  const all = wordsOf(query).filter((word) => !FILLERS.includes(word));
  const named = all.map((word) => periodOf(word, today)).find(Boolean) ?? null;
  const rest = all.filter((word) => !periodOf(word, today));
  // Groups of digits are joined, so "1 500" becomes 1500 and then 150000 tiyn.
  const digits = rest.filter((word) => /^\d+$/.test(word)).join("");
  const words = rest.filter((word) => !/^\d+$/.test(word)).map((word) => IN_RUSSIAN.get(word) ?? word);
  // Beside a month's name the digits may be a date: "15 марта" is one day, while "март 1500" makes
  // no valid day and stays a month with a sum.
  const dayOfMonth = named?.month && digits ? latest(named.first_day.slice(5, 7), digits, today) : null;
  if (dayOfMonth) return { period: oneDay(dayOfMonth), sum_minor: null, words };
  return { period: named, sum_minor: digits ? Number(digits) * 100 : null, words };
}
