/*
 * Holds the texts for pages, forms and parts that are loading or have failed, and for choosing a
 * city, in each locale. Three of them are taken from the general texts and the rest are written
 * here. The Russian set gives the type that the other languages have to match.
 */
import { generalTexts } from "../i18n/generalTexts";
import type { Locale } from "../i18n/locale";

/**
 * Picks the words shared with the rest of the application and renames `loadingShort` to `loading`.
 * It runs while this module loads, so `generalTexts` must be complete by then.
 */
function common(locale: Locale) {
  const { loadingShort, retry, close } = generalTexts[locale];
  return { loading: loadingShort, retry, close };
}

/**
 * A key added here is required of the other languages too, and the compiler reports where it is
 * missing.
 */
const russian = {
  ...common("ru"),
  screenError:
    "Не удалось открыть страницу. Попробуйте ещё раз. Если ошибка повторяется, перезагрузите страницу — приложение могло обновиться.",
  partError: "Не удалось показать эту часть страницы. Попробуйте ещё раз.",
  formError: "Не удалось загрузить форму. Попробуйте снова.",
  qrError: "Не удалось загрузить QR-код. Попробуйте снова.",
  toLogin: "К входу",
  toProfile: "В профиль",
  reload: "Перезагрузить страницу (несохранённый ввод будет потерян)",
  cityTitle: "Выберите город",
  cityUnavailable: "В этом городе tavo пока не работает",
  cityHint: "Город можно сменить в профиле.",
};

type LoadStateTexts = typeof russian;

/**
 * `Record<Locale, …>` asks for an entry per locale, so a new locale doesn't compile until its
 * texts are here.
 */
export const loadStatesCopy: Record<Locale, LoadStateTexts> = {
  ru: russian,
  kk: {
    ...common("kk"),
    screenError:
      "Бетті ашу мүмкін болмады. Қайталап көріңіз. Қате қайталанса, бетті қайта жүктеңіз — қолданба жаңартылған болуы мүмкін.",
    partError: "Беттің бұл бөлігін көрсету мүмкін болмады. Қайталап көріңіз.",
    formError: "Пішінді жүктеу мүмкін болмады. Қайталап көріңіз.",
    qrError: "QR-кодты жүктеу мүмкін болмады. Қайталап көріңіз.",
    toLogin: "Кіруге",
    toProfile: "Профильге",
    reload: "Бетті қайта жүктеу (сақталмаған енгізу жоғалады)",
    cityTitle: "Қаланы таңдаңыз",
    cityUnavailable: "Бұл қалада tavo әзірге жұмыс істемейді",
    cityHint: "Қаланы профильде ауыстыруға болады.",
  },
  en: {
    ...common("en"),
    screenError:
      "Couldn't open the page. Please try again. If the error keeps coming back, reload the page — the app may have been updated.",
    partError: "Couldn't show this part of the page. Please try again.",
    formError: "Couldn't load the form. Please try again.",
    qrError: "Couldn't load the QR code. Please try again.",
    toLogin: "Go to sign-in",
    toProfile: "Go to profile",
    reload: "Reload the page (unsaved input will be lost)",
    cityTitle: "Choose a city",
    cityUnavailable: "tavo isn't available in this city yet",
    cityHint: "You can change the city in your profile.",
  },
};
