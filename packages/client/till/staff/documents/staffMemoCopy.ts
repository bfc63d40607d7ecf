/*
 * Builds the memo that tells a restaurant's staff what the till records, who sees it and what
 * rights they have, in Russian, Kazakh and English. Each `note` takes the restaurant's name, if
 * known, and returns title, introduction, headed sections and a closing contact line as blocks.
 * The three versions keep the same order of blocks and the same number of blanks, which the tests
 * compare. The wording is tied to the consent, which quotes the memo's title and states the same
 * one-year period.
 */
import type { Locale } from "../../../core/i18n/locale";
import { BLANK, block, items } from "./blocks";

/**
 * Sets the type for the other two languages: their `note` must accept the same optional name and
 * return the same type of list. The type does not cover the number or order of blocks; the tests
 * do.
 */
const ru = {
  // Returns 26 blocks. A null, missing or empty name becomes the word for restaurant with a blank,
  // so the memo has four blanks without a name and three with one: the order's number, its date
  // and the contact. The title has to stay two sentences parted by ". ", because the test splits
  // it there and looks for the second sentence in item 12 of the consent. The lists are bulleted
  // and not numbered, as no text here refers to an entry by number.
  note: ({ restaurant }: { restaurant?: string | null }) => [
    block("title", "Памятка для сотрудников ресторана. Что записывает касса и кто это видит"),
    block(
      "para",
      `${restaurant || `Ресторан ${BLANK}`} работает на Кассе Tavo. Здесь коротко сказано, что касса знает о вас. Полный текст — в согласии, которое вы подписали, и в приказе ресторана № ${BLANK} от ${BLANK}.`,
    ),
    block("heading", "Что записывает касса"),
    ...items(
      "Ваше имя и роль.",
      "Что сделано под вашим PIN-кодом: заказы, оплаты, скидки, отмены и возвраты — со временем, устройством, суммой и причиной.",
      "Начало и конец работы, смены по графику.",
      "Чаевые, ставку, премии и удержания.",
    ),
    block("heading", "Зачем"),
    block(
      "para",
      "Чтобы вести заказы и деньги, верно считать ваши часы, зарплату и чаевые и разбираться в ошибках. Запись в кассе сама по себе не означает вины.",
    ),
    block("heading", "Кто это видит"),
    ...items(
      "Владелец и те, кому он открыл кассу или отчёты в кабинете.",
      "Коллеги в кассе: ваше имя, ваши заказы и то, кто сегодня работает.",
      "Сотрудники Tavo — только по просьбе ресторана, ради безопасности или по закону. Каждый такой доступ записывается.",
    ),
    block("heading", "Где и как долго"),
    ...items(
      "Данные хранятся в Казахстане, их копии зашифрованы.",
      "Через год после вашего отключения в кассе имя заменяется, а PIN-код удаляется.",
    ),
    block("heading", "PIN-код"),
    ...items(
      "Если вам выдали временный код, при первом входе придумайте свой PIN-код: его не увидит никто.",
      "Никому его не говорите: всё, что сделано под вашим PIN-кодом, записывается на вас.",
      "Думаете, что код узнали, — попросите у менеджера новый.",
    ),
    block("heading", "Ваши права"),
    ...items(
      "Узнать, какие данные о вас хранятся.",
      "Потребовать исправить, заблокировать или удалить их.",
      "Возразить против автоматизированной обработки и дать письменное объяснение до любого взыскания.",
      "Отозвать согласие, обратиться в уполномоченный орган или в суд.",
    ),
    block("para", `Куда писать: ответственному за обработку данных в ресторане — ${BLANK} (имя, телефон или email).`),
  ],
};

/**
 * Typed by the Russian object, which also gives the `restaurant` parameter its type.
 */
const kk: typeof ru = {
  // Two blanks stand in a different order from the Russian text, as Kazakh grammar asks. Without a
  // name the blank comes before the word for restaurant, and in the reference to the restaurant's
  // order the date comes before the number. The totals stay at four and three.
  note: ({ restaurant }) => [
    block("title", "Мейрамхана қызметкерлеріне жадынама. Касса нені жазады және оны кім көреді"),
    block(
      "para",
      `${restaurant || `${BLANK} мейрамханасы`} Tavo кассасымен жұмыс істейді. Мұнда кассаның сіз туралы не білетіні қысқаша айтылған. Толық мәтіні — сіз қол қойған келісімде және мейрамхананың ${BLANK} күнгі № ${BLANK} бұйрығында.`,
    ),
    block("heading", "Касса нені жазады"),
    ...items(
      "Атыңыз бен рөліңізді.",
      "PIN-кодыңызбен жасалған әрекеттерді: тапсырыс, төлем, жеңілдік, бас тарту және қайтару — уақытымен, құрылғысымен, сомасымен және себебімен.",
      "Жұмыстың басы мен соңын, кестедегі ауысымдарды.",
      "Шайпұлды, мөлшерлемені, сыйақы мен ұсталымдарды.",
    ),
    block("heading", "Не үшін"),
    block(
      "para",
      "Тапсырыстар мен ақшаны есепке алу, сағатыңызды, жалақыңыз бен шайпұлыңызды дұрыс есептеу және қателерді анықтау үшін. Кассадағы жазба өздігінен кінәні білдірмейді.",
    ),
    block("heading", "Оны кім көреді"),
    ...items(
      "Иесі және ол кабинетте кассаны не есептерді ашқан адамдар.",
      "Кассадағы әріптестер: атыңызды, тапсырыстарыңызды және бүгін кім жұмыс істейтінін.",
      "Tavo қызметкерлері — тек мейрамхананың өтінішімен, қауіпсіздік үшін немесе заң бойынша. Әр кіру жазылады.",
    ),
    block("heading", "Қайда және қанша уақыт"),
    ...items(
      "Деректер Қазақстанда сақталады, көшірмелері шифрланған.",
      "Сізді кассада өшіргеннен кейін бір жыл өткенде атыңыз ауыстырылады, PIN-код жойылады.",
    ),
    block("heading", "PIN-код"),
    ...items(
      "Сізге уақытша код берілсе, алғаш кіргенде өз PIN-кодыңызды ойлап табыңыз: оны ешкім көрмейді.",
      "Оны ешкімге айтпаңыз: PIN-кодыңызбен жасалғанның бәрі сіздің атыңызға жазылады.",
      "Кодты біреу біліп қойды деп ойласаңыз, менеджерден жаңасын сұраңыз.",
    ),
    block("heading", "Сіздің құқықтарыңыз"),
    ...items(
      "Өзіңіз туралы қандай деректер сақталатынын білу.",
      "Оларды түзетуді, бұғаттауды не жоюды талап ету.",
      "Автоматтандырылған өңдеуге қарсылық білдіру және кез келген жазаға дейін жазбаша түсініктеме беру.",
      "Келісімді кері қайтарып алу, уәкілетті органға не сотқа жүгіну.",
    ),
    block(
      "para",
      `Кімге жазу керек: мейрамханада деректерді өңдеуге жауапты адамға — ${BLANK} (аты, телефоны немесе email).`,
    ),
  ],
};

const en: typeof ru = {
  // The same 26 blocks as in Russian, with the order's number before its date. The second sentence
  // of the title, "What the till records and who sees it", is quoted in the English consent, so
  // rewording it means changing both. The line on the name and PIN a year after switch-off
  // likewise repeats item 9 of the consent.
  note: ({ restaurant }) => [
    block("title", "Memo for the restaurant's staff. What the till records and who sees it"),
    block(
      "para",
      `${restaurant || `Restaurant ${BLANK}`} works on Tavo POS. This memo sums up what the till knows about you. The full text is in the consent that you signed and in the restaurant's order No. ${BLANK} of ${BLANK}.`,
    ),
    block("heading", "What the till records"),
    ...items(
      "Your name and role.",
      "What is done under your PIN: orders, payments, discounts, voids and refunds, with the time, device, amount and reason.",
      "When you start and end work, and your scheduled shifts.",
      "Tips, your rate, bonuses and deductions.",
    ),
    block("heading", "Why"),
    block(
      "para",
      "To keep account of orders and money, to count your hours, pay and tips correctly, and to sort out mistakes. A record in the till is no finding of guilt.",
    ),
    block("heading", "Who sees it"),
    ...items(
      "The owner, and those to whom the owner has opened the till or the reports in the cabinet.",
      "Colleagues at the till: your name, your orders and who works today.",
      "Tavo's staff, only at the restaurant's request, for security or by law. Every such access is logged.",
    ),
    block("heading", "Where and for how long"),
    ...items(
      "The data are stored in Kazakhstan, and their copies are encrypted.",
      "A year after you are switched off at the till, your name is replaced and your PIN deleted.",
    ),
    block("heading", "The PIN"),
    ...items(
      "If you were given a temporary code, choose your own PIN at your first sign-in: nobody else will see it.",
      "Tell it to nobody: whatever is done under your PIN is recorded on you.",
      "If you think that somebody knows it, ask the manager for a new code.",
    ),
    block("heading", "Your rights"),
    ...items(
      "To learn what data are kept about you.",
      "To have them corrected, blocked or deleted.",
      "To object to automated processing, and to give a written explanation before any disciplinary measure.",
      "To withdraw your consent, and to turn to the authorised body or a court.",
    ),
    block(
      "para",
      `Where to write: to the person responsible for data processing at the restaurant, ${BLANK} (name, phone or e-mail).`,
    ),
  ],
};

/**
 * Takes the same locale keys as `staffDocumentsCopy`, so one locale value picks a consent and a
 * memo in the same language.
 */
export const staffMemoCopy: Record<Locale, typeof ru> = { ru, kk, en };
