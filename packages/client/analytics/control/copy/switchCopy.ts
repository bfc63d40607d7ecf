/*
 * Holds the wording for switching «Control» on and off, in three languages, including the full
 * conditions shown before consent. The English object is written first and its type becomes the
 * pattern for the other two, so a key missing from a translation is a compile error. The
 * conditions are not copied: each language points at the blocks that controlTerms has already
 * built. The finished object is then spread, language by language, into the larger copy object,
 * where its two groups sit next to the finding texts.
 */
import type { Locale } from "../../../core/i18n/locale";
import { controlTerms } from "./controlTerms";

/**
 * Each name is written in its own language and the same object serves all three locales, so
 * readers can find theirs whatever language the page is in. An edit here shows in every locale.
 */
const languages = { ru: "Русский", kk: "Қазақша", en: "English" };

/**
 * Left without "as const" on purpose of typing: the values widen to string, so typeof en fixes the
 * keys and not the English words. With literal types the translations below would not compile.
 * Note that the key text differs between the groups: in switchOn it is a list of document blocks,
 * in switchOff one plain string, so they cannot be displayed by the same code.
 */
const en = {
  switchOn: {
    title: "Switch «Control» on",
    lead: "«Control» finds till operations over their threshold: large cancels after the kitchen, checks without payment, cash that did not match. A finding names the employee under whose PIN the operation was made. Read the conditions before you switch it on.",
    read: "Read the conditions",
    hide: "Hide the conditions",
    language: "Language of the document",
    languages,
    confirm: "Staff with a PIN gave the restaurant consents that name «Control» and know the memo for the team",
    action: "Switch «Control» on",
    acting: "Switching on",
    ownerOnly: "The restaurant's owner switches it on.",
    failed: "It did not switch on. Try again.",
    changed: "The conditions changed: read them again.",
    staffTermsTitle: "The staff data terms come first",
    staffTermsText:
      "«Control» names employees, so it works once the restaurant's owner accepts the section «Restaurant staff data» in «Tavo POS».",
    staffTermsAction: "Open «Tavo POS»",
    staffTermsOwner: "The restaurant's owner accepts the section.",
    text: controlTerms.en,
  },
  switchOff: {
    action: "Switch «Control» off",
    title: "Switch «Control» off?",
    text: "While «Control» is off, findings are not counted or shown; operations of that time stay out of «Control» after you switch it on again. «Checked» marks are deleted on their usual date, 1 year after the finding's day.",
    confirm: "Switch off",
    acting: "Switching off",
    cancel: "Cancel",
    failed: "It did not switch off. Try again.",
    offline: "Switching off needs the internet.",
  },
};

/**
 * The Record type demands all three locales, and typeof en demands the same nested keys in each,
 * so a new text has to be added to English and both translations together. The texts must also
 * agree with the conditions: the switch-off text repeats that marks are deleted 1 year after the
 * finding's day, and the compiler cannot notice if only one of them changes.
 */
export const switchCopy: Record<Locale, typeof en> = {
  ru: {
    switchOn: {
      title: "Включить «Контроль»",
      lead: "«Контроль» находит операции кассы выше порога: крупные отмены после кухни, чеки без оплаты, расхождения наличных. Находка называет сотрудника, под чьим PIN сделана операция. Перед включением прочитайте условия.",
      read: "Прочитать условия",
      hide: "Скрыть условия",
      language: "Язык документа",
      languages,
      confirm:
        "Сотрудники с PIN дали ресторану согласия, в которых назван «Контроль», и знакомы с памяткой для команды",
      action: "Включить «Контроль»",
      acting: "Включаем",
      ownerOnly: "Включает владелец ресторана.",
      failed: "Не получилось включить. Попробуйте ещё раз.",
      changed: "Условия изменились: прочитайте их заново.",
      staffTermsTitle: "Сначала — условия о данных сотрудников",
      staffTermsText:
        "«Контроль» называет сотрудников, поэтому заработает, когда владелец ресторана примет раздел «Данные сотрудников ресторана» в «Кассе Tavo».",
      staffTermsAction: "Открыть «Кассу Tavo»",
      staffTermsOwner: "Раздел принимает владелец ресторана.",
      text: controlTerms.ru,
    },
    switchOff: {
      action: "Выключить «Контроль»",
      title: "Выключить «Контроль»?",
      text: "Пока «Контроль» выключен, находки не считаются и не показываются; операции этого времени не попадут в «Контроль» и после нового включения. Отметки «Проверено» удалятся в обычный срок — через 1 год со дня находки.",
      confirm: "Выключить",
      acting: "Выключаем",
      cancel: "Отмена",
      failed: "Не получилось выключить. Попробуйте ещё раз.",
      offline: "Чтобы выключить, нужен интернет.",
    },
  },
  kk: {
    switchOn: {
      title: "«Бақылауды» қосу",
      lead: "«Бақылау» кассаның шектен асқан операцияларын табады: ас үйден кейінгі ірі бас тартулар, төлемсіз чектер, сәйкес келмеген қолма-қол ақша. Жайтта операция кімнің PIN-кодымен жасалғаны аталады. Қоспас бұрын шарттарды оқыңыз.",
      read: "Шарттарды оқу",
      hide: "Шарттарды жасыру",
      language: "Құжат тілі",
      languages,
      confirm:
        "PIN-коды бар қызметкерлер мейрамханаға «Бақылау» аталған келісімдерін берді және командаға арналған жадынамамен таныс",
      action: "«Бақылауды» қосу",
      acting: "Қосылуда",
      ownerOnly: "Оны мейрамхана иесі қосады.",
      failed: "Қосылмады. Қайталап көріңіз.",
      changed: "Шарттар өзгерді: оларды қайта оқыңыз.",
      staffTermsTitle: "Алдымен — қызметкерлер деректері туралы шарттар",
      staffTermsText:
        "«Бақылау» қызметкерлердің атын атайды, сондықтан мейрамхана иесі «Tavo кассасы» бетінде «Мейрамхана қызметкерлерінің деректері» бөлімін қабылдаған соң іске қосылады.",
      staffTermsAction: "«Tavo кассасын» ашу",
      staffTermsOwner: "Бөлімді мейрамхана иесі қабылдайды.",
      text: controlTerms.kk,
    },
    switchOff: {
      action: "«Бақылауды» өшіру",
      title: "«Бақылауды» өшіру керек пе?",
      text: "«Бақылау» өшірулі кезде жайттар есептелмейді және көрсетілмейді; сол уақыттағы операциялар қайта қосқаннан кейін де «Бақылауға» түспейді. «Тексерілді» белгілері әдеттегі мерзімде, жайт күнінен 1 жыл өткенде жойылады.",
      confirm: "Өшіру",
      acting: "Өшірілуде",
      cancel: "Бас тарту",
      failed: "Өшірілмеді. Қайталап көріңіз.",
      offline: "Өшіру үшін интернет керек.",
    },
  },
  en,
};
