/*
 * Holds the fixed wording of the guest venue pages in three languages, with small functions where
 * a number or name goes into the text. The Russian object is written first and its type becomes
 * the contract for the other locales. Budget bands come from a shared table and are joined to each
 * locale here.
 */
import { ruPlural } from "../../../core/format/words";
import type { Locale } from "../../../core/i18n/locale";
import { budgetBands } from "../budgetBandLabel";

/**
 * Shown in place of a value the catalogue lacks; placeLocationLabel ends its fallbacks with the
 * district text.
 */
export const placeMissingLabels = {
  ru: {
    cuisine: "Кухня не указана",
    district: "Район не указан",
    address: "Адрес не указан",
    occasion: "Повод не указан",
  },
  kk: {
    cuisine: "Асхана түрі көрсетілмеген",
    district: "Аудан көрсетілмеген",
    address: "Мекенжай көрсетілмеген",
    occasion: "Себеп көрсетілмеген",
  },
  en: {
    cuisine: "Cuisine not specified",
    district: "District not specified",
    address: "Address not specified",
    occasion: "Occasion not specified",
  },
};

/**
 * The noun follows the Russian count: 1 филиал, 22 филиала, 11 филиалов. Both branch texts use
 * this helper so their endings agree.
 */
const ruBranches = (count: number) => `${count} ${ruPlural(count, "филиал", "филиала", "филиалов")}`;

/**
 * Adding a key here makes the compiler demand it in Kazakh and English too.
 */
const ru = {
  hours: "Часы работы",
  hoursHint: "В праздники часы могут отличаться",
  booking: "Бронь столика",
  terrace: "Терраса",
  advertisement: "Реклама",
  priceFrom: (price: string) => `от ${price}`,
  details: "Подробнее",
  branchCount: ruBranches,
  moreBranches: (count: number) => `Ещё ${ruBranches(count)}`,
  branchesOf: (chain: string) => `Филиалы «${chain}»`,
  youAreHere: "Вы здесь",
  similar: "Похожие места",
  likedBy: "Понравилось",
  noMatches: "Подходящих мест нет",
  notFound: "Заведение не найдено",
  openCatalog: "Открыть каталог",
  previousPhoto: "Предыдущее фото",
  nextPhoto: "Следующее фото",
  photoPosition: (position: number, total: number) => `Фото ${position} из ${total}`,
};

/**
 * The annotation also types the parameters of the functions below, which is why price, count and
 * the others carry no types of their own. Budget bands are added to the type separately because
 * the Russian base object has none.
 */
export const placeUiCopy: Record<Locale, typeof ru & { budgetBands: readonly string[] }> = {
  ru: { ...ru, budgetBands: budgetBands.ru },
  kk: {
    budgetBands: budgetBands.kk,
    hours: "Жұмыс уақыты",
    hoursHint: "Мереке күндері уақыты өзгеруі мүмкін",
    booking: "Үстел брондау",
    terrace: "Терраса",
    advertisement: "Жарнама",
    // Word order differs by language, so the whole phrase is a function and callers don't glue a
    // prefix to the price.
    priceFrom: (price) => `${price} бастап`,
    details: "Толығырақ",
    // A Kazakh noun stays singular after a number, so 1 and 11 both take "филиал".
    branchCount: (count) => `${count} филиал`,
    moreBranches: (count) => `Тағы ${count} филиал`,
    branchesOf: (chain) => `«${chain}» филиалдары`,
    youAreHere: "Сіз осындасыз",
    similar: "Ұқсас орындар",
    likedBy: "Ұнатқандар",
    noMatches: "Сай келетін орын жоқ",
    notFound: "Мекеме табылмады",
    openCatalog: "Каталогты ашу",
    previousPhoto: "Алдыңғы фото",
    nextPhoto: "Келесі фото",
    photoPosition: (position, total) => `Фото ${position} / ${total}`,
  },
  en: {
    budgetBands: budgetBands.en,
    hours: "Opening hours",
    hoursHint: "Hours may differ on holidays",
    booking: "Table booking",
    terrace: "Terrace",
    advertisement: "Ad",
    priceFrom: (price) => `from ${price}`,
    details: "Details",
    // Anything except 1 takes the plural, so zero reads "0 branches".
    branchCount: (count) => `${count} ${count === 1 ? "branch" : "branches"}`,
    moreBranches: (count) => `${count} more ${count === 1 ? "branch" : "branches"}`,
    branchesOf: (chain) => `Branches of ${chain}`,
    youAreHere: "You are here",
    similar: "Similar places",
    likedBy: "Liked by",
    noMatches: "No places match",
    notFound: "Venue not found",
    openCatalog: "Open the catalog",
    previousPhoto: "Previous photo",
    nextPhoto: "Next photo",
    photoPosition: (position, total) => `Photo ${position} of ${total}`,
  },
};
