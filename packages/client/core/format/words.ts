/*
 * Picks the Russian noun form for a count and writes a day with its month's name. The month lists
 * begin with January, so the month's number less one is the index. Russian names are in the
 * genitive that follows a day number; Kazakh ones are kept for each case.
 */
import type { Locale } from "../i18n/locale";

/**
 * Takes a whole count and ignores its sign: 22 leaves `ones` at 2 and gives `few`.
 */
export function ruPlural(n: number, one: string, few: string, many: string): string {
  const tens = Math.abs(n) % 100;
  const ones = tens % 10;
  // Has to come before the last digit is looked at, or 11 would give `one` and 12 `few`.
  if (tens >= 11 && tens <= 14) return many;
  if (ones === 1) return one;
  return ones >= 2 && ones <= 4 ? few : many;
}

/**
 * The nominative is not listed, because dayMonthLabel uses it when no case is given.
 */
export type KazakhCase = "dative" | "locative" | "ablative" | "accusative";

const RU_MONTHS = "января февраля марта апреля мая июня июля августа сентября октября ноября декабря".split(" ");
const EN_MONTHS = "January February March April May June July August September October November December".split(" ");
const KK_MONTHS: Record<KazakhCase | "nominative", string[]> = {
  nominative: "қаңтар ақпан наурыз сәуір мамыр маусым шілде тамыз қыркүйек қазан қараша желтоқсан".split(" "),
  dative:
    "қаңтарға ақпанға наурызға сәуірге мамырға маусымға шілдеге тамызға қыркүйекке қазанға қарашаға желтоқсанға".split(
      " ",
    ),
  locative:
    "қаңтарда ақпанда наурызда сәуірде мамырда маусымда шілдеде тамызда қыркүйекте қазанда қарашада желтоқсанда".split(
      " ",
    ),
  ablative:
    "қаңтардан ақпаннан наурыздан сәуірден мамырдан маусымнан шілдеден тамыздан қыркүйектен қазаннан қарашадан желтоқсаннан".split(
      " ",
    ),
  accusative:
    "қаңтарды ақпанды наурызды сәуірді мамырды маусымды шілдені тамызды қыркүйекті қазанды қарашаны желтоқсанды".split(
      " ",
    ),
};

/** "5 марта", "5 March", "5 наурызға": our own month names, because browsers get the Kazakh ones wrong. */
export function dayMonthLabel(day: string, locale: Locale, kazakh?: KazakhCase): string {
  const months = locale === "kk" ? KK_MONTHS[kazakh ?? "nominative"] : locale === "en" ? EN_MONTHS : RU_MONTHS;
  const month = months[Number(day.slice(5, 7)) - 1];
  // "2024-13-01" looks up index 12, finds no name and comes back unchanged.
  return month ? `${Number(day.slice(8, 10))} ${month}` : day;
}
