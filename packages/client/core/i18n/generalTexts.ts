/*
 * Holds a small set of texts in three languages that is ready before the full common texts are. In
 * the browser the text hook reads from here until those have arrived: a key found here shows at
 * once, while a missing one gives an empty string and starts the fetch.
 */
import type { Locale } from "./locale";

const ru = {
  brand: "tavo",
  loading: "Загружаем…",
  loadingShort: "Загрузка",
  loadError: "Не удалось загрузить данные",
  retry: "Повторить",
  close: "Закрыть",
  back: "Назад",
  changeLanguage: "Сменить язык",
  offlineBanner: "Нет соединения. Изменения отправятся, когда связь восстановится.",
  saving: "Сохраняем…",
  saved: "Сохранено",
  showMore: "Показать ещё",
  yes: "Да",
  no: "Нет",
  continue: "Продолжить",
  tabHome: "Главная",
  tabDiscover: "Каталог",
  tabOccasions: "Поводы",
  tabSaved: "Избранное",
  tabProfile: "Профиль",
};

/**
 * Taken from the Russian texts with their values widened to string, so a key added there must be
 * added to the other two languages before the code compiles.
 */
type GeneralTexts = typeof ru;

/**
 * A key that the Russian set lacks is refused here too, as an unknown property of the literal.
 */
const kk: GeneralTexts = {
  brand: "tavo",
  loading: "Жүктелуде…",
  loadingShort: "Жүктелуде",
  loadError: "Деректерді жүктеу мүмкін болмады",
  retry: "Қайталау",
  close: "Жабу",
  back: "Артқа",
  changeLanguage: "Тілді ауыстыру",
  offlineBanner: "Байланыс жоқ. Өзгерістер байланыс қалпына келгенде жіберіледі.",
  saving: "Сақталуда…",
  saved: "Сақталды",
  showMore: "Тағы көрсету",
  yes: "Иә",
  no: "Жоқ",
  continue: "Жалғастыру",
  tabHome: "Басты бет",
  tabDiscover: "Каталог",
  tabOccasions: "Себептер",
  tabSaved: "Таңдаулылар",
  tabProfile: "Профиль",
};

const en: GeneralTexts = {
  brand: "tavo",
  loading: "Loading…",
  loadingShort: "Loading",
  loadError: "Couldn't load data",
  retry: "Retry",
  close: "Close",
  back: "Back",
  changeLanguage: "Change language",
  offlineBanner: "No connection. Your changes will be sent once you're back online.",
  saving: "Saving…",
  saved: "Saved",
  showMore: "Show more",
  yes: "Yes",
  no: "No",
  continue: "Continue",
  tabHome: "Home",
  tabDiscover: "Catalog",
  tabOccasions: "Occasions",
  tabSaved: "Favorites",
  tabProfile: "Profile",
};

/** What the application's own controls say. The rest of the common texts belongs to the screens of the guest app. */
export const generalTexts: Record<Locale, GeneralTexts> = { ru, kk, en };
