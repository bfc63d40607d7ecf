/*
 * Holds the words of the document panel and builds the employee's consent in Russian, Kazakh and
 * English. Each language has a `consent` function that takes the known details and returns blocks
 * in a fixed order; details that are absent become blanks to fill in by hand. The employer's
 * details and the till name go through two shared helpers, so the languages treat absent values
 * alike. The Russian object sets the type that the other two must satisfy.
 */
import type { Locale } from "../../../core/i18n/locale";
import { BLANK, block, numbered, SERVICE_OPERATOR } from "./blocks";

/**
 * The text fields may be undefined, null or empty, and the helpers treat these three cases alike.
 * With none of them given the result is a blank form.
 */
export type ConsentInputs = {
  /**
   * The name used in the till. It is added beside the blank for the full name and does not replace
   * it, so the employee still writes the full name by hand.
   */
  employee?: string | null;
  employer?: string | null;
  regNumber?: string | null;
  /**
   * Required even for a blank form, because the label before the number is printed whether or not
   * the number is known.
   */
  soleTrader: boolean;
};

/**
 * Gives the employer's name, number and address as one phrase, with the labels passed in by the
 * language. In Russian, "ИП Абай" with number "42" and `soleTrader` true gives "ИП Абай, ИИН 42,
 * адрес ____________". With nothing known and `soleTrader` false it gives three blanks, the second
 * after "БИН".
 */
function employerLine(
  { employer, regNumber, soleTrader }: ConsentInputs,
  person: string,
  company: string,
  address: string,
) {
  // `||` and not `??`, so that an empty string also turns into a blank. The address has no input
  // and is left to be written by hand.
  return `${employer || BLANK}, ${soleTrader ? person : company} ${regNumber || BLANK}, ${address} ${BLANK}`;
}

/**
 * The separator is part of the result, so an absent name leaves no stray "; " before the closing
 * bracket. In English, "Dana" gives "; name in the till: Dana", and null gives an empty string.
 */
const inTill = ({ employee }: ConsentInputs, words: string) => (employee ? `; ${words}: ${employee}` : "");

/**
 * Each language is named in itself, so one object serves the three locales and readers can find
 * their own language whatever the panel's locale.
 */
const languages = { ru: "Русский", kk: "Қазақша", en: "English" };

/**
 * `typeof ru` is the type of `kk` and `en`, so a key added here does not compile until both of
 * them have it too.
 */
const ru = {
  language: "Язык документа",
  languages,
  send: "Отправить",
  close: "Закрыть",
  copied: "Текст скопирован: вставьте его в документ или сообщение.",
  shareFailed: "Не удалось отправить. Скопируйте текст вручную.",
  blanksNote: "Пустые строки ресторан заполняет сам. Tavo не получает подписанные документы.",
  // Returns 16 blocks: title, opening paragraph, twelve numbered items and two signature lines.
  // Item 10 refers to item 9, the storage periods, by a number written into the text, while the
  // item numbers come from their position. Adding or moving an item before the ninth therefore
  // means changing that reference in the three languages. Item 12 quotes the memo's title and has
  // to change with it.
  consent: (inputs: ConsentInputs) => {
    // Built once and used in both the opening paragraph and item 1, so the two name the same
    // employer. Its blanks therefore count twice: with name and number given, the document has 10
    // blanks, and without them 14.
    const employer = employerLine(inputs, "ИИН", "БИН", "адрес");
    return [
      block(
        "title",
        "Согласие работника на сбор и обработку персональных данных в Кассе Tavo и кабинете Tavo Vorodaze",
      ),
      block(
        "para",
        `Я, ${BLANK} (фамилия, имя, отчество${inTill(inputs, "имя в кассе")}), должность ${BLANK}, даю ${employer} (далее — Ресторан) согласие на сбор и обработку моих персональных данных на следующих условиях.`,
      ),
      ...numbered(
        `Оператор: ${employer}. Телефон или email: ${BLANK}. Ответственный за обработку данных: ${BLANK}.`,
        "Данные: имя и роль; хеш PIN-кода; действия в кассе и кабинете со временем, устройством, суммами и причинами; подтверждения; смены, табель и график; чаевые и расчёт зарплаты; отметка об этом согласии.",
        "Цели: вход в кассу, учёт заказов и денег, учёт рабочего времени, расчёт зарплаты и чаевых, проверка кассовых операций.",
        "В Ресторане данные видят владелец и те, кому он открыл кассу или отчёты в кабинете. Коллеги видят в кассе моё имя, мои заказы и то, кто сегодня работает.",
        `Передача третьим лицам: сервису Tavo (${SERVICE_OPERATOR}), который обрабатывает данные по поручению Ресторана, и облачному хостингу, где хранятся зашифрованные копии.`,
        "Трансграничная передача: данные могут проходить в зашифрованном виде через поставщиков связи и уведомлений за пределами Казахстана. На это я тоже даю согласие.",
        "В общедоступных источниках данные не публикуются.",
        "Автоматизированная обработка: касса считает часы и зарплату, а раздел «Контроль», если Ресторан его включил, сравнивает операции с порогами и называет работника. Решения принимает человек. Я вправе возразить против такой обработки.",
        "Хранение: в базе данных в Казахстане. Через год после моего отключения в кассе имя заменяется, а PIN-код удаляется. После окончания договора Ресторана с Tavo данные удаляются за 30 дней, копии — ещё за 14.",
        "Согласие действует, пока я работаю в Ресторане, и затем до конца сроков из пункта 9.",
        "Я вправе узнать, какие данные обо мне хранятся, потребовать исправить, заблокировать или удалить их, письменно отозвать согласие и обратиться в уполномоченный орган или в суд.",
        "Памятку «Что записывает касса и кто это видит» я получил(а).",
      ),
      block("sign", `Подпись ${BLANK}   Дата ${BLANK}`),
      block("sign", `За работника младше 18 лет — законный представитель: ФИО ${BLANK}, подпись ${BLANK}`),
    ];
  },
};

/**
 * The annotation also gives `inputs` below its type, so the parameter needs none of its own.
 */
const kk: typeof ru = {
  language: "Құжат тілі",
  languages,
  send: "Жіберу",
  close: "Жабу",
  copied: "Мәтін көшірілді: оны құжатқа немесе хабарламаға қойыңыз.",
  shareFailed: "Жіберу мүмкін болмады. Мәтінді қолмен көшіріңіз.",
  blanksNote: "Бос жолдарды мейрамхана өзі толтырады. Tavo қол қойылған құжаттарды алмайды.",
  // Follows the Russian text block by block, and the tests compare the sequence of kinds and the
  // number of blanks. Kazakh word order puts the employer between dashes before the verb, so the
  // values sit at other places in the sentence. The reference to item 9 is in the tenth item here
  // too.
  consent: (inputs) => {
    // The two labels are the Kazakh abbreviations for the same numbers, in the same order: sole
    // trader first, company second. Swapped, they would still compile, as both are plain strings.
    const employer = employerLine(inputs, "ЖСН", "БСН", "мекенжайы");
    return [
      block(
        "title",
        "Қызметкердің Tavo кассасында және Tavo Vorodaze кабинетінде дербес деректерін жинауға және өңдеуге келісімі",
      ),
      block(
        "para",
        `Мен, ${BLANK} (тегі, аты, әкесінің аты${inTill(inputs, "кассадағы аты")}), лауазымым ${BLANK}, жұмыс берушіге — ${employer} (бұдан әрі — Мейрамхана) — дербес деректерімді төмендегі шарттармен жинауға және өңдеуге келісім беремін.`,
      ),
      ...numbered(
        `Оператор: ${employer}. Телефоны немесе email: ${BLANK}. Деректерді өңдеуге жауапты адам: ${BLANK}.`,
        "Деректер: аты мен рөлі; PIN-код хеші; кассадағы және кабинеттегі әрекеттер, олардың уақыты, құрылғысы, сомалары мен себептері; растаулар; ауысымдар, табель және кесте; шайпұл мен жалақы есебі; осы келісім туралы белгі.",
        "Мақсаттары: кассаға кіру, тапсырыстар мен ақшаны есепке алу, жұмыс уақытын есепке алу, жалақы мен шайпұлды есептеу, касса операцияларын тексеру.",
        "Мейрамханада деректерді иесі және ол кабинетте кассаны не есептерді ашқан адамдар көреді. Әріптестер кассада менің атымды, тапсырыстарымды және бүгін кім жұмыс істейтінін көреді.",
        `Үшінші тұлғаларға беру: деректерді Мейрамхананың тапсырмасымен өңдейтін Tavo сервисіне (${SERVICE_OPERATOR}) және шифрланған көшірмелер сақталатын бұлттық хостингке.`,
        "Трансшекаралық беру: деректер шифрланған түрде Қазақстаннан тыс байланыс және хабарлама жеткізушілері арқылы өтуі мүмкін. Бұған да келісім беремін.",
        "Деректер жалпыға қолжетімді көздерде жарияланбайды.",
        "Автоматтандырылған өңдеу: касса сағат пен жалақыны есептейді, ал «Бақылау» бөлімі, Мейрамхана оны қосса, операцияларды шектермен салыстырып, қызметкерді атайды. Шешімді адам қабылдайды. Мен мұндай өңдеуге қарсылық білдіруге құқылымын.",
        "Сақтау: Қазақстандағы дерекқорда. Мені кассада өшіргеннен кейін бір жыл өткенде атым ауыстырылады, PIN-код жойылады. Мейрамхананың Tavo-мен шарты аяқталған соң деректер 30 күнде, көшірмелер тағы 14 күнде жойылады.",
        "Келісім мен Мейрамханада жұмыс істеген кезде және одан кейін 9-тармақтағы мерзімдер біткенше қолданылады.",
        "Мен өзім туралы қандай деректер сақталатынын білуге, оларды түзетуді, бұғаттауды не жоюды талап етуге, келісімді жазбаша кері қайтарып алуға және уәкілетті органға не сотқа жүгінуге құқылымын.",
        "«Касса нені жазады және оны кім көреді» жадынамасын алдым.",
      ),
      block("sign", `Қолы ${BLANK}   Күні ${BLANK}`),
      block("sign", `18 жасқа толмаған қызметкер үшін — заңды өкілі: аты-жөні ${BLANK}, қолы ${BLANK}`),
    ];
  },
};

const en: typeof ru = {
  language: "Document language",
  languages,
  send: "Send",
  close: "Close",
  copied: "Text copied: paste it into a document or a message.",
  shareFailed: "Could not send. Copy the text by hand.",
  blanksNote: "The restaurant fills in the blank lines itself. Tavo does not receive signed documents.",
  // Item 10 names item 9 by number, and item 12 must repeat the second sentence of the English
  // memo's title word for word, as the tests look for it there. The storage periods in item 9 are
  // stated in the memo as well, so a change to the one-year period concerns both texts.
  consent: (inputs) => {
    const employer = employerLine(inputs, "IIN", "BIN", "address");
    return [
      block(
        "title",
        "Employee's consent to the collection and processing of personal data in Tavo POS and the Tavo Vorodaze cabinet",
      ),
      block(
        "para",
        `I, ${BLANK} (surname, first name, patronymic${inTill(inputs, "name in the till")}), position ${BLANK}, give ${employer} (the Restaurant) my consent to collect and process my personal data on the following terms.`,
      ),
      ...numbered(
        `Operator: ${employer}. Phone or e-mail: ${BLANK}. Person responsible for data processing: ${BLANK}.`,
        "Data: name and role; the PIN's hash; actions in the till and the cabinet with their time, device, amounts and reasons; confirmations; shifts, timesheet and schedule; tips and pay; the mark of this consent.",
        "Purposes: signing in at the till, keeping account of orders and money, recording working time, working out pay and tips, checking till operations.",
        "At the Restaurant the data are seen by the owner and by those to whom the owner has opened the till or the reports in the cabinet. At the till my colleagues see my name, my orders and who works today.",
        `Transfer to third parties: to the Tavo service (${SERVICE_OPERATOR}), which processes the data on the Restaurant's instructions, and to the cloud host that keeps encrypted copies.`,
        "Cross-border transfer: the data may pass, encrypted, through transit and notification providers outside Kazakhstan. I consent to this too.",
        "The data are not published in public sources.",
        "Automated processing: the till counts hours and pay, and the Control section, if the Restaurant has switched it on, compares operations with thresholds and names the employee. Decisions are made by a person. I have the right to object to such processing.",
        "Storage: in a database in Kazakhstan. A year after I am switched off at the till, my name is replaced and my PIN deleted. When the Restaurant's contract with Tavo ends, the data are deleted within 30 days and the copies within 14 more.",
        "The consent holds while I work at the Restaurant, and then until the periods of item 9 end.",
        "I have the right to learn what data are kept about me, to have them corrected, blocked or deleted, to withdraw this consent in writing, and to turn to the authorised body or a court.",
        "I have received the memo “What the till records and who sees it”.",
      ),
      block("sign", `Signature ${BLANK}   Date ${BLANK}`),
      block("sign", `For an employee under 18, the legal representative: full name ${BLANK}, signature ${BLANK}`),
    ];
  },
};

/**
 * `Record<Locale, …>` demands an entry for each locale, so a lookup needs no fallback, and a
 * locale added to `Locale` fails to compile until its texts are here.
 */
export const staffDocumentsCopy: Record<Locale, typeof ru> = { ru, kk, en };
