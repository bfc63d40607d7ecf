/*
 * Holds the names of the cuisines in three languages, and from that one table derives the check
 * for a valid code, the ordered list and the wording. The table is typed by CuisineCode, so a new
 * code won't compile until it is named here.
 */
import type { CuisineCode } from "../../core/api/content";
import type { Locale } from "../../core/i18n/locale";

/** In the order in which they are offered. `true`: the full English name adds the word "cuisine". */
const NAMES: Record<CuisineCode, [ru: string, kk: string, en: string, adjective?: true]> = {
  kazakh: ["Казахская", "Қазақ асханасы", "Kazakh", true],
  uyghur: ["Уйгурская", "Ұйғыр асханасы", "Uyghur", true],
  uzbek: ["Узбекская", "Өзбек асханасы", "Uzbek", true],
  central_asian: ["Центральноазиатская", "Орталық Азия асханасы", "Central Asian", true],
  russian: ["Русская", "Орыс асханасы", "Russian", true],
  european: ["Европейская", "Еуропалық асхана", "European", true],
  italian: ["Итальянская", "Итальян асханасы", "Italian", true],
  french: ["Французская", "Француз асханасы", "French", true],
  spanish: ["Испанская", "Испан асханасы", "Spanish", true],
  greek: ["Греческая", "Грек асханасы", "Greek", true],
  german: ["Немецкая", "Неміс асханасы", "German", true],
  georgian: ["Грузинская", "Грузин асханасы", "Georgian", true],
  mediterranean: ["Средиземноморская", "Жерорта теңізі асханасы", "Mediterranean", true],
  turkish: ["Турецкая", "Түрік асханасы", "Turkish", true],
  asian: ["Азиатская", "Азиялық асхана", "Asian", true],
  pan_asian: ["Паназиатская", "Паназиялық асхана", "Pan-Asian", true],
  japanese: ["Японская", "Жапон асханасы", "Japanese", true],
  chinese: ["Китайская", "Қытай асханасы", "Chinese", true],
  korean: ["Корейская", "Корей асханасы", "Korean", true],
  thai: ["Тайская", "Тай асханасы", "Thai", true],
  indian: ["Индийская", "Үнді асханасы", "Indian", true],
  american: ["Американская", "Америкалық асхана", "American", true],
  steakhouse: ["Мясная", "Ет мейрамханасы", "Steakhouse"],
  seafood: ["Морепродукты", "Теңіз өнімдері", "Seafood"],
  burgers: ["Бургеры", "Бургерлер", "Burgers"],
  grill: ["Гриль", "Гриль", "Grill"],
  street_food: ["Стритфуд", "Стритфуд", "Street food"],
  chefs: ["Авторская", "Авторлық асхана", "Chef's", true],
};

/**
 * Narrows an unknown value, such as a URL parameter, to a code. `Object.hasOwn` looks at the
 * table's own keys only, so "toString" is not taken for a cuisine.
 */
export function isCuisine(value: unknown): value is CuisineCode {
  return typeof value === "string" && Object.hasOwn(NAMES, value);
}

/**
 * String keys like these keep the order in which they are written, so moving a row in the table
 * moves the cuisine here as well. The filter drops nothing; it serves to turn `string[]` into
 * `CuisineCode[]`.
 */
export const CUISINES = Object.keys(NAMES).filter(isCuisine);

/**
 * Only Russian and English tell the short form from the full one; Kazakh has a single name for
 * both.
 */
export function cuisineName(code: CuisineCode, locale: Locale, form: "short" | "full" = "short"): string {
  const [ru, kk, en, adjective] = NAMES[code];
  if (locale === "kk") return kk;
  // "Italian" becomes "Italian cuisine", while "Seafood", without the flag, stays as it is.
  if (locale === "en") return form !== "short" && adjective ? `${en} cuisine` : en;
  // Russian goes by the adjective ending instead of the flag: "Мясная" becomes "Мясная кухня"
  // though "Steakhouse" gets no addition, and "Гриль" stays alone.
  return form !== "short" && ru.endsWith("ая") ? `${ru} кухня` : ru;
}
