/*
 * Checks the shared label tables, number formats, cuisine names and web address rule with literal
 * inputs and outputs. Labels must be found from a code or a text in another language, while
 * unknown values follow each helper's own fallback. Several rows guard edges that a simpler
 * implementation would get wrong, such as inherited property names and rounding at a half.
 */
import type { Locale } from "../../core/i18n/locale";
import { budgetBandLabel } from "./budgetBandLabel";
import { CUISINES, cuisineName, isCuisine } from "./cuisines";
import { districtLabel } from "./districtLabel";
import { featureLabel } from "./featureLabel";
import { formatRating } from "./formatRating";
import { formatTenge, formatTengeRange } from "./formatTenge";
import { isWebUrl } from "./isWebUrl";
import { occasionLabel } from "./occasionLabel";

// "constructor" is there because a plain property lookup would find it on every object. Unknown
// Cyrillic features and districts are shown as written, but unknown Latin codes give null, as
// "karaoke" does among features.
test.each<[typeof occasionLabel, string | null, Locale, string | null]>([
  [occasionLabel, " Date ", "ru", "Свидание"],
  [occasionLabel, "Свидание", "kk", "Кездесу"],
  [occasionLabel, "business", "en", "Business meeting"],
  [occasionLabel, "vorodaze", "kk", "Іскерлік кездесу"],
  [occasionLabel, "birthday", "ru", null],
  [occasionLabel, "constructor", "ru", null],
  [occasionLabel, null, "ru", null],
  [featureLabel, "summer_terrace", "ru", "Летняя терраса"],
  [featureLabel, "Терраса\u00a0 бар", "en", "Terrace"],
  [featureLabel, "karaoke", "ru", null],
  [featureLabel, " Каминный зал ", "en", "Каминный зал"],
  [featureLabel, "НЕ УКАЗАНО", "ru", null],
  [districtLabel, "Медеуский район", "en", "Medeu district"],
  [districtLabel, "Әуезов ауданы", "ru", "Ауэзовский район"],
  [districtLabel, "Medeu district", "kk", "Медеу ауданы"],
  [districtLabel, "Талгарский район", "en", "Талгарский район"],
  [districtLabel, "almaty", "ru", null],
])("%p of %p in %s is %p", (label, text, locale, expected) => {
  expect(label(text, locale)).toBe(expected);
});

test("sums, ratings and budget bands", () => {
  // Halves round away from zero, so -2.5 becomes -3 where Math.round would give -2, and -0.4 must
  // lose its minus sign.
  expect([1234567, 999.5, -0.4, -2.5].map(formatTenge)).toEqual([
    "1\u00a0234\u00a0567 ₸",
    "1\u00a0000 ₸",
    "0 ₸",
    "-3 ₸",
  ]);
  // A range with equal ends collapses to a single sum.
  expect(formatTengeRange(8000, 8000)).toBe("8\u00a0000 ₸");
  expect(formatTengeRange(8000, 15000)).toBe("8\u00a0000–15\u00a0000 ₸");
  // 4.35 is stored slightly below its written value, so toFixed(1) alone would give 4.3 instead of
  // 4.4.
  expect([formatRating(4.25, "kk"), formatRating(4.35, "en"), formatRating(4, "ru")]).toEqual(["4,3", "4.4", "4,0"]);
  expect(budgetBandLabel(3, "en")).toBe("15 000–25 000 ₸");
  // Out-of-range, fractional and NaN bands all get this same label.
  for (const band of [0, 5, 1.5, Number.NaN]) expect(budgetBandLabel(band, "ru")).toBe("до 8 000 ₸");
});

test("cuisines have a short and a full name, and only the codes count", () => {
  expect(CUISINES).toHaveLength(28);
  expect([cuisineName("steakhouse", "ru"), cuisineName("steakhouse", "ru", "full")]).toEqual([
    "Мясная",
    "Мясная кухня",
  ]);
  expect([cuisineName("steakhouse", "en", "full"), cuisineName("chefs", "en", "full")]).toEqual([
    "Steakhouse",
    "Chef's cuisine",
  ]);
  expect([cuisineName("grill", "ru", "full"), cuisineName("kazakh", "kk", "full")]).toEqual([
    "Гриль",
    "Қазақ асханасы",
  ]);
  // Codes must match exactly, without trimming or case folding, and an inherited name like
  // "toString" doesn't count.
  expect(["Kazakh", " kazakh", "toString", 1, undefined].some(isCuisine)).toBe(false);
});

test.each([
  ["https://tamyz.example/menu?a=1", true],
  ["HTTP://localhost", true],
  ["tamyz.example/menu", false],
  ["ftp://tamyz.example", false],
  ["javascript:alert(1)", false],
  ["https://guest@tamyz.example", false],
  ["https://:secret@tamyz.example", false],
  ["https://tamyz.example ", false],
  ["https://tamyz.example/\u0001", false],
  ["https://", false],
])("%p is a web address: %p", (text, expected) => {
  expect(isWebUrl(text)).toBe(expected);
});
