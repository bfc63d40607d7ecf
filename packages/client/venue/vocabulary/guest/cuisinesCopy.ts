/*
 * Holds the wording around the choice of a cuisine in three languages. Fixed phrases are strings,
 * and those with a number or a name are functions, so that each language can bend its words in its
 * own way.
 */
import { ruPlural } from "../../../core/format/words";
import type { Locale } from "../../../core/i18n/locale";

/**
 * The three forms go with 1, 2 and 5: "1 место", "2 места", "5 мест".
 */
export const russianPlaces = (count: number) => `${count} ${ruPlural(count, "место", "места", "мест")}`;

/** After the preposition "у". */
export const russianPlacesOf = (count: number) => `${count} ${ruPlural(count, "места", "мест", "мест")}`;

/**
 * The Russian copy also sets the shape for the other languages, so a phrase added here has to be
 * added to each of them before the code compiles.
 */
const ru = {
  railTitle: "Кухни",
  all: "Все кухни",
  any: "Любая кухня",
  pickerTitle: "Выберите кухню",
  places: russianPlaces,
  loadFailed: "Не удалось загрузить кухни",
  retry: "Повторить",
  // The district is only mentioned, not named. The phrase brings its own leading blank, so nothing
  // is left over when it is absent.
  noneFor: (cuisine: string, occasion: string, inDistrict: boolean) =>
    `${cuisine}: для повода «${occasion}»${inDistrict ? " в этом районе" : ""} мест нет`,
  // "У" asks for the genitive, so 1 gives "У 1 места" and 5 gives "У 5 мест". The plain
  // `russianPlaces` would be wrong here.
  withoutCuisine: (count: number) => `У ${russianPlacesOf(count)} кухня не указана`,
  none: "Пока нет мест",
  catalogNone: (cuisine: string) => `${cuisine}: ничего не нашлось`,
  noneBody: "Выберите другую кухню или сбросьте фильтры.",
  noneInCatalog: (cuisine: string) => `${cuisine}: в каталоге пока нет таких мест`,
  lobbyTitle: "Кухня",
  lobbyLocked: "После начала выбора кухню изменить нельзя",
};

/**
 * Parameter types in the Kazakh and English functions come from `typeof ru`, which is why they are
 * not repeated.
 */
export const cuisinesCopy: Record<Locale, typeof ru> = {
  ru,
  kk: {
    railTitle: "Асханалар",
    all: "Барлық асханалар",
    any: "Кез келген асхана",
    pickerTitle: "Асхананы таңдаңыз",
    // A Kazakh noun stays in the singular after a number, so one form serves every count.
    places: (count) => `${count} орын`,
    loadFailed: "Асханаларды жүктеу мүмкін болмады",
    retry: "Қайталау",
    noneFor: (cuisine, occasion, inDistrict) =>
      `${cuisine}: «${occasion}» үшін${inDistrict ? " бұл ауданда" : ""} орын жоқ`,
    withoutCuisine: (count) => `${count} орынның асханасы көрсетілмеген`,
    none: "Әзірге орын жоқ",
    catalogNone: (cuisine) => `${cuisine}: ештеңе табылмады`,
    noneBody: "Басқа асхананы таңдаңыз немесе сүзгілерді тазалаңыз.",
    noneInCatalog: (cuisine) => `${cuisine}: каталогта әзірге мұндай орын жоқ`,
    lobbyTitle: "Асхана",
    lobbyLocked: "Таңдау басталғаннан кейін асхананы өзгертуге болмайды",
  },
  en: {
    railTitle: "Cuisines",
    all: "All cuisines",
    any: "Any cuisine",
    pickerTitle: "Choose a cuisine",
    places: (count) => `${count} ${count === 1 ? "place" : "places"}`,
    loadFailed: "Couldn't load the cuisines",
    retry: "Retry",
    noneFor: (cuisine, occasion, inDistrict) =>
      `${cuisine}: no places for “${occasion}”${inDistrict ? " in this district" : ""}`,
    // The verb changes along with the noun: "1 place names no cuisine", but "3 places name no
    // cuisine".
    withoutCuisine: (count) => `${count} ${count === 1 ? "place names" : "places name"} no cuisine`,
    none: "No places yet",
    catalogNone: (cuisine) => `${cuisine}: nothing found`,
    noneBody: "Choose another cuisine or clear the filters.",
    noneInCatalog: (cuisine) => `${cuisine}: no such places in the catalog yet`,
    lobbyTitle: "Cuisine",
    lobbyLocked: "The cuisine can't be changed once the choice has started",
  },
};
