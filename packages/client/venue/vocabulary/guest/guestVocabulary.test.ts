/*
 * Checks the guest-facing wording against literal texts: cuisine and venue labels, the cuisine
 * strip, review signatures and branch counts. The cases lean on bad catalogue values, such as
 * placeholders, repeated spellings, unknown codes and nulls, because the helpers must turn these
 * into a fallback or null. The occasion and mood tables are reached through presentPlace, so a
 * changed row there can fail a test here.
 */
import type { CuisineCounts } from "../../../core/api/catalogue";
import type { Locale } from "../../../core/i18n/locale";
import { occasionLabel } from "../occasionLabel";
import { cuisineLabel } from "./cuisineLabel";
import { cuisinePlaces, cuisineRailName, offeredCuisines } from "./cuisineStrip";
import { cuisinesCopy } from "./cuisinesCopy";
import { reviewSignature } from "./guestReviewRules";
import { branchTitleSuffix } from "./keepShortWords";
import { placeUiCopy } from "./placeUiCopy";
import {
  hasTerraceFeature,
  PLACE_OCCASIONS,
  placeBranchTitle,
  placeHoursText,
  placeLocationLabel,
  placeName,
  presentPlace,
} from "./presentPlace";

// Separators may be mixed and repeats collapse: "coffee_shop" and "Кофейня" give one label. A
// usable localised text wins in English, but "unknown" counts as absent, and Russian ignores it.
test.each<[string, Locale, string | null, string | null]>([
  ["coffee_shop; georgia|Кофейня, n/a, fusion", "ru", "ignored", "Кофейня, Грузинская кухня"],
  ["club sandwiches, кеспе, Домашняя_еда", "en", "unknown", "Club sandwiches, Kespe, Домашняя еда"],
  ["kazakh", "en", "nomad_food, pizza", "nomad food, Pizza"],
  ["fusion", "kk", null, null],
])("the catalogue's cuisine %p in %s", (raw, locale, localised, label) => {
  expect(cuisineLabel(raw, locale, localised)).toBe(label);
});

test("a venue is presented in the reader's language where the catalogue has it", () => {
  const place = {
    name: "Тамыз",
    name_en: "Tamyz",
    branch_title: "в Самале",
    branch_title_en: "n/a",
    cuisine: "kazakh",
    district: "medeu",
    noise_level: "low",
    vibe: "Повседневное место",
    hook: "Как дома",
    hook_en: "Like home",
    features: ["wifi", "Wi-Fi", "hookah", " Summer_Terrace"],
    occasions: ["date", "birthday"],
  };
  // "wifi" and "Wi-Fi" share one label and appear once, while "hookah" and "birthday" have no
  // label and are dropped.
  expect(presentPlace(place, "en")).toEqual({
    cuisine: "Kazakh cuisine",
    district: "Medeu district",
    noise: "Quiet",
    vibe: "Everyday spot",
    hook: "Like home",
    features: ["Wi-Fi", "Summer terrace"],
    occasions: ["Date"],
  });
  // There is no hook_kk here, so the base hook is shown; the vibe is found by its Russian text.
  expect(presentPlace(place, "kk")).toMatchObject({ vibe: "Күнделікті орын", hook: "Как дома" });
  expect([placeName(place, "en"), placeName(place, "kk"), placeBranchTitle(place, "en")]).toEqual([
    "Tamyz",
    "Тамыз",
    "в Самале",
  ]);
  expect(placeHoursText({ raw: " 10–22 ", raw_en: 5 }, "en")).toBe("10–22");
  // Neither argument yields a label: "almaty" is no district and a dash means no value.
  expect(placeLocationLabel("almaty", "—", "ru")).toBe("Район не указан");
  expect([hasTerraceFeature(place.features), hasTerraceFeature(null)]).toEqual([true, false]);
  // Lists the codes that lack a label, so a failure names them.
  expect(PLACE_OCCASIONS.filter((occasion) => !occasionLabel(occasion, "ru"))).toEqual([]);
  expect(branchTitleSuffix("У  со двора на Абая")).toBe("\u00a0· У\u00a0со\u00a0двора на\u00a0Абая");
});

test("the strip leads with the local cuisines, then the commonest", () => {
  const counts: CuisineCounts = {
    cuisines: [
      { cuisine: "italian", places: 2 },
      { cuisine: "thai", places: 0 },
      { cuisine: "european", places: 2 },
      { cuisine: "grill", places: 7 },
      { cuisine: "kazakh", places: 1 },
    ],
  };
  // Uyghur is listed even without a count, Thai with zero places is dropped, and the tie at 2 puts
  // european before italian.
  expect(offeredCuisines(counts).map(({ cuisine, places }) => `${cuisine} ${places}`)).toEqual([
    "kazakh 1",
    "uyghur 0",
    "grill 7",
    "european 2",
    "italian 2",
  ]);
  expect([offeredCuisines(null), cuisinePlaces(null, "thai")]).toEqual([[], null]);
  expect(cuisineRailName("mediterranean", "ru")).toBe("Средиземно\u00adморская");
  // The same 22 needs "места" on its own but "мест" after "У".
  expect([cuisinesCopy.ru.places(22), cuisinesCopy.ru.withoutCuisine(22)]).toEqual([
    "22 места",
    "У 22 мест кухня не указана",
  ]);
});

// A second word that doesn't start with a letter adds no initial.
test.each([
  [" Асель  нурланова ", "name", "Асель Н."],
  ["Асель 2000", "name", "Асель"],
  ["Асель Нурланова", "default", null],
  ["  ", "name", null],
])("%p signs in the mode %s as %p", (name, mode, signature) => {
  expect(reviewSignature(name, mode)).toBe(signature);
});

// 1, 22 and 11 reach the three Russian plural forms; 11 doesn't follow 1.
test.each([
  ["ru", ["1 филиал", "Ещё 22 филиала", "11 филиалов"]],
  ["kk", ["1 филиал", "Тағы 22 филиал", "11 филиал"]],
  ["en", ["1 branch", "22 more branches", "11 branches"]],
] as const)("branches are counted in %s", (locale, texts) => {
  const { branchCount, moreBranches } = placeUiCopy[locale];
  expect([branchCount(1), moreBranches(22), branchCount(11)]).toEqual(texts);
});
