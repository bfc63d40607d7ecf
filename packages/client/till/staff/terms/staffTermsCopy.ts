/*
 * Holds the wording of the terms card in Russian, Kazakh and English. The sentences come in two
 * sets of three, for those who can accept and for those who can't, with a notice, a grace and a
 * required form in each; `termsLead` picks one by state and passes the last day to the grace
 * forms. The full section text and the version line come from `termsSection`, so the card and the
 * opened document name the same version.
 */
import type { Locale } from "../../../core/i18n/locale";
import { termsSection, versionLine } from "./termsSection";

/**
 * Opens the notice and grace leads for those who can accept. The required lead goes without it and
 * starts with the passed deadline.
 */
const WHY = {
  ru: "Касса Tavo записывает действия сотрудников под их PIN-кодами. По закону о персональных данных Tavo хранит эти данные по поручению ресторана, поэтому ресторан принимает раздел условий о них.",
  kk: "Tavo кассасы қызметкерлердің PIN-кодымен жасаған әрекеттерін жазады. Дербес деректер туралы заң бойынша Tavo бұл деректерді мейрамхананың тапсырмасымен сақтайды, сондықтан мейрамхана шарттардың олар туралы бөлімін қабылдайды.",
  en: "Tavo POS records what employees do under their PINs. Under the law on personal data Tavo keeps these data on the restaurant's instructions, so the restaurant accepts a section of the terms about them.",
};
/**
 * Opens the notice and grace texts for those who can't accept. The required text has a sentence of
 * its own, without the "yet".
 */
const NOT_YET = {
  ru: "Владелец ресторана ещё не принял раздел условий о данных сотрудников.",
  kk: "Мейрамхана иесі шарттардың қызметкерлер деректері туралы бөлімін әлі қабылдаған жоқ.",
  en: "The restaurant's owner has not accepted the section of the terms about staff data yet.",
};

/**
 * The Russian object sets the shape: the other two are typed by it, so a key added here must be
 * added to them before the code compiles.
 */
const ru = {
  title: "Данные сотрудников ресторана",
  text: termsSection.ru,
  leadNotice: `${WHY.ru} Примите его, прежде чем добавлять сотрудников.`,
  // `day` arrives as a finished label, not a date. The last day itself still counts as in time,
  // which the word for "inclusive" has to keep saying.
  leadGrace: (day: string) =>
    `${WHY.ru} Примите его до ${day} включительно. После этого без него нельзя будет добавить сотрудника, выдать PIN-код и открыть новую смену; открытая смена закроется как обычно.`,
  leadRequired:
    "Срок принятия прошёл. Пока раздел не принят, нельзя добавить сотрудника, выдать PIN-код и открыть новую смену. Открытая смена работает и закроется как обычно.",
  notOwnerNotice: `${NOT_YET.ru} Принять его может только владелец в Tavo Vorodaze → Касса Tavo.`,
  // Has the same deadline and consequences as `leadGrace`, so a change to what is blocked belongs
  // in both, and in the two required texts.
  notOwnerGrace: (day: string) =>
    `${NOT_YET.ru} До ${day} включительно касса работает как обычно, потом без него нельзя будет добавить сотрудника, выдать PIN-код и открыть новую смену. Принять его может только владелец.`,
  notOwnerRequired:
    "Владелец ресторана не принял раздел условий о данных сотрудников. Пока его нет, нельзя добавить сотрудника, выдать PIN-код и открыть новую смену. Принять его может только владелец.",
  read: "Прочитать раздел",
  hide: "Свернуть раздел",
  confirm: "Я прочитал(а) раздел и принимаю его от имени ресторана",
  accept: "Принять раздел",
  accepting: "Принимаем…",
  // Takes just the day and the name. The version comes from the bundled `versionLine`, not from
  // the stored acceptance.
  accepted: (day: string, name: string) => `Раздел принят ${day}: ${name}. ${versionLine.ru}.`,
  versionChanged: "Текст раздела обновился. Прочитайте новый и примите его.",
  failed: "Не удалось принять раздел. Попробуйте ещё раз.",
  loadFailed: "Не удалось загрузить раздел условий.",
  retry: "Повторить",
};

/**
 * `typeof ru` also gives the parameters of the functions below their types.
 */
const kk: typeof ru = {
  title: "Мейрамхана қызметкерлерінің деректері",
  text: termsSection.kk,
  leadNotice: `${WHY.kk} Қызметкер қоспас бұрын оны қабылдаңыз.`,
  // The word after the day governs the dative, which is why `termsLead` asks for the label in that
  // case. A nominative label would make the sentence ungrammatical.
  leadGrace: (day) =>
    `${WHY.kk} Оны ${day} дейін қабылдаңыз, сол күн де кіреді. Одан кейін онсыз қызметкер қосу, PIN-код беру және жаңа ауысым ашу мүмкін болмайды; ашық ауысым әдеттегідей жабылады.`,
  leadRequired:
    "Қабылдау мерзімі өтті. Бөлім қабылданбайынша, қызметкер қосуға, PIN-код беруге және жаңа ауысым ашуға болмайды. Ашық ауысым жұмыс істейді және әдеттегідей жабылады.",
  notOwnerNotice: `${NOT_YET.kk} Оны тек иесі Tavo Vorodaze → Tavo кассасы бетінде қабылдай алады.`,
  // Here too the day stands before a word that takes the dative, so one label serves both grace
  // texts.
  notOwnerGrace: (day) =>
    `${NOT_YET.kk} ${day} дейін, сол күнді қоса, касса әдеттегідей жұмыс істейді, одан кейін онсыз қызметкер қосу, PIN-код беру және жаңа ауысым ашу мүмкін болмайды. Оны тек иесі қабылдай алады.`,
  notOwnerRequired:
    "Мейрамхана иесі шарттардың қызметкерлер деректері туралы бөлімін қабылдамады. Онсыз қызметкер қосуға, PIN-код беруге және жаңа ауысым ашуға болмайды. Оны тек иесі қабылдай алады.",
  read: "Бөлімді оқу",
  hide: "Бөлімді жию",
  confirm: "Бөлімді оқыдым және оны мейрамхана атынан қабылдаймын",
  accept: "Бөлімді қабылдау",
  accepting: "Қабылдап жатырмыз…",
  // No postposition follows the day here, so the label itself must carry the sense of "on":
  // `acceptedLine` passes the locative.
  accepted: (day, name) => `Бөлім ${day} қабылданды: ${name}. ${versionLine.kk}.`,
  versionChanged: "Бөлім мәтіні жаңарды. Жаңасын оқып, қабылдаңыз.",
  failed: "Бөлімді қабылдау мүмкін болмады. Қайталап көріңіз.",
  loadFailed: "Шарттар бөлімін жүктеу мүмкін болмады.",
  retry: "Қайталау",
};

const en: typeof ru = {
  title: "Restaurant staff data",
  text: termsSection.en,
  leadNotice: `${WHY.en} Accept it before you add employees.`,
  // "By" and "inclusive" together make the last day part of the period, as in the other two
  // languages.
  leadGrace: (day) =>
    `${WHY.en} Accept it by ${day} inclusive. After that, without it you cannot add an employee, give a PIN or open a new shift; an open shift closes as usual.`,
  leadRequired:
    "The time to accept has passed. Until the section is accepted, you cannot add an employee, give a PIN or open a new shift. An open shift goes on and closes as usual.",
  notOwnerNotice: `${NOT_YET.en} Only the owner can accept it, in Tavo Vorodaze → Tavo POS.`,
  notOwnerGrace: (day) =>
    `${NOT_YET.en} The till works as usual until ${day} inclusive; after that, without it you cannot add an employee, give a PIN or open a new shift. Only the owner can accept it.`,
  notOwnerRequired:
    "The restaurant's owner has not accepted the section of the terms about staff data. Without it you cannot add an employee, give a PIN or open a new shift. Only the owner can accept it.",
  read: "Read the section",
  hide: "Hide the section",
  confirm: "I have read the section and accept it on behalf of the restaurant",
  accept: "Accept the section",
  accepting: "Accepting…",
  accepted: (day, name) => `Section accepted on ${day}: ${name}. ${versionLine.en}.`,
  versionChanged: "The section's text has changed. Read the new one and accept it.",
  failed: "Couldn't accept the section. Try again.",
  loadFailed: "Couldn't load the section of the terms.",
  retry: "Try again",
};

/**
 * `Record<Locale, …>` makes a locale without its texts a type error.
 */
export const staffTermsCopy: Record<Locale, typeof ru> = { ru, kk, en };
