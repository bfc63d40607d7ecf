/*
 * Holds the wording of a settings form in Russian, Kazakh and English: labels, hints, messages for
 * refused input, and names for the tax regimes and cash registers. The Russian object sets the
 * shape and the other two are typed against it, so they can't fall behind it unnoticed. Each
 * language ends by spreading its part of `registerCopy` into the same flat object, so a reader
 * finds both sets in one place. Which of the `cloudNote` texts to show is left to the code that
 * reads them.
 */
import { registerCopy } from "./registerCopy";

/**
 * These names read the same in each language, so they are written once and spread into
 * `fiscalProviders`, where their keys stand beside `none` and `test`. The notes spell the names
 * out in their sentences, so a change here doesn't reach them.
 */
const CLOUD_NAMES = { rekassa: "re:Kassa", webkassa: "Webkassa" };

/**
 * Its inferred type is the contract for `kk` and `en`. The register texts are spread last, so a
 * key used there must not be used here too: the later value would replace this one. Some texts
 * quote others by hand: `unset` repeats the words of `save`, so the two change together.
 */
const ru = {
  autoSend: "Отправлять новые позиции на кухню автоматически",
  autoSendNote:
    "При выходе из заказа и при переходе к счёту. Если выключено, официант отправляет их кнопкой «На кухню».",
  cutoff: "Конец рабочего дня",
  cutoffNote: "Продажи до этого времени относятся к предыдущему дню — удобно, если вы работаете после полуночи.",
  cutoffInvalid: "Введите время как ЧЧ:ММ, например 06:00.",
  tax: "Налоговый режим",
  taxModes: { simplified: "Упрощённая декларация — без НДС", vat: "Плательщик НДС" },
  vat: "Ставка НДС, %",
  vatInvalid: "От 0 до 100 %, не больше двух знаков после запятой.",
  fiscal: "Онлайн-касса",
  fiscalProviders: { none: "Не подключена", test: "Тестовая, только для проверки", ...CLOUD_NAMES },
  fiscalNote:
    "Касса Tavo принимает оплату только с онлайн-кассой: на каждую оплату выдаётся фискальный чек. Без неё стол закрывают как «Оплачено на другой кассе». Тестовая касса выдаёт нефискальные чеки.",
  cloudNote: "Webkassa и re:Kassa подключаются отдельно, когда у ресторана появится доступ.",
  cloudNoteRekassa: "Webkassa подключается отдельно, когда у ресторана появится доступ.",
  cloudNoteWebkassa: "re:Kassa подключается отдельно, когда у ресторана появится доступ.",
  cloudNoteBoth: "Подключите ниже ту онлайн-кассу, с которой работает ресторан.",
  save: "Сохранить настройки",
  unset: "Настройки ещё не сохранены: касса не откроет смену, пока вы не нажмёте «Сохранить настройки».",
  ...registerCopy.ru,
};

/**
 * Leaving out a key, also a nested one such as `taxModes.vat`, is a type error. The compiler
 * compares only the shape: limits told in words, like 0 to 100 and two decimals in `vatInvalid`,
 * have to be kept equal across the languages by hand.
 */
const kk: typeof ru = {
  autoSend: "Жаңа позицияларды ас үйге автоматты түрде жіберу",
  autoSendNote: "Тапсырыстан шыққанда және шотқа өткенде. Өшірулі болса, даяшы оларды «Ас үйге» батырмасымен жібереді.",
  cutoff: "Жұмыс күнінің соңы",
  cutoffNote: "Осы уақытқа дейінгі сатылым алдыңғы күнге жазылады — түн ортасынан кейін жұмыс істесеңіз, ыңғайлы.",
  cutoffInvalid: "Уақытты СС:ММ түрінде енгізіңіз, мысалы 06:00.",
  tax: "Салық режимі",
  taxModes: { simplified: "Оңайлатылған декларация — ҚҚС-сыз", vat: "ҚҚС төлеуші" },
  vat: "ҚҚС мөлшерлемесі, %",
  vatInvalid: "0-ден 100 %-ға дейін, үтірден кейін екі таңбадан аспасын.",
  fiscal: "Онлайн-касса",
  fiscalProviders: { none: "Қосылмаған", test: "Сынақ кассасы, тек тексеруге", ...CLOUD_NAMES },
  fiscalNote:
    "Tavo кассасы төлемді тек онлайн-кассамен қабылдайды: әр төлемге фискалдық чек беріледі. Онсыз үстел «Басқа кассада төленді» деп жабылады. Сынақ кассасы фискалдық емес чек береді.",
  cloudNote: "Webkassa мен re:Kassa мейрамханаға рұқсат берілгенде бөлек қосылады.",
  cloudNoteRekassa: "Webkassa мейрамханаға рұқсат берілгенде бөлек қосылады.",
  cloudNoteWebkassa: "re:Kassa мейрамханаға рұқсат берілгенде бөлек қосылады.",
  cloudNoteBoth: "Мейрамхана қолданатын онлайн-кассаны төменде қосыңыз.",
  save: "Баптауларды сақтау",
  unset: "Баптаулар әлі сақталмаған: «Баптауларды сақтау» батырмасын баспайынша, касса ауысымды ашпайды.",
  ...registerCopy.kk,
};

/**
 * `cutoffNote` tells the rule by which sales get their day: with a cutoff of 06:00, a sale at
 * 01:30 on the 5th counts toward the 4th, and one at 07:00 toward the 5th.
 */
const en: typeof ru = {
  autoSend: "Send new items to the kitchen automatically",
  autoSendNote:
    "When leaving an order and when moving to the bill. When it's off, the waiter sends them with the “To kitchen” button.",
  cutoff: "End of the business day",
  cutoffNote: "Sales before this time count toward the previous day — handy if you stay open past midnight.",
  cutoffInvalid: "Use HH:MM, for example 06:00.",
  tax: "Tax regime",
  taxModes: { simplified: "Simplified declaration — no VAT", vat: "VAT payer" },
  vat: "VAT rate, %",
  vatInvalid: "From 0 to 100%, at most two decimal places.",
  fiscal: "Cloud cash register",
  fiscalProviders: { none: "Not connected", test: "Test, for checking only", ...CLOUD_NAMES },
  fiscalNote:
    "Tavo POS takes payments only with a cloud cash register: every payment gets a fiscal receipt. Without one, a table closes as “Paid at another till”. The test register issues non-fiscal receipts.",
  cloudNote: "Webkassa and re:Kassa are connected separately once the restaurant has access.",
  cloudNoteRekassa: "Webkassa is connected separately once the restaurant has access.",
  cloudNoteWebkassa: "re:Kassa is connected separately once the restaurant has access.",
  cloudNoteBoth: "Connect below the cloud register the restaurant uses.",
  save: "Save settings",
  unset: "The settings aren't saved yet: the POS won't open a shift until you press “Save settings”.",
  ...registerCopy.en,
};

/**
 * The keys are locale codes, since `texts` in `tillSetupCopy.ts` picks a language with
 * `settingsCopy[locale]`.
 */
export const settingsCopy = { ru, kk, en };
