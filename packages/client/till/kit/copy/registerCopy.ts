/**
 * Holds the texts for connecting two cloud cash registers, re:Kassa and Webkassa, in three
 * languages. For each language a function builds the phrases both registers share, with the
 * register's title put in, and the language's object spreads them into each register before adding
 * that register's own fields. All this runs once, when the module loads; only the phrases with a
 * changing part stay functions. The Russian texts set the types for the other languages, and
 * `RegisterTexts` describes either register in any of them.
 */
const SERIAL = "SWK00012345";
/**
 * Both samples are shared by the three languages, so a change here reaches all of them. The sample
 * serial number has 11 letters and digits, which fits the 4 to 32 characters named in
 * `znmInvalid`; a new one should fit as well.
 */
const LOGIN = "kassir@example.com";

// What both registers say alike, each under its own name.
const ruOf = (title: string) => ({
  title,
  lead: `Касса ресторана в ${title}: через неё Tavo выдаёт чеки оплат и возвратов, внесений и изъятий наличных.`,
  off: "Не подключена.",
  // `register` is printed as given and followed by a full stop, so it should come without one.
  ok: (register: string) => `Подключена: ${register}.`,
  // Expects the time as text already formatted for the reader's language; nothing is formatted
  // here.
  checkedAt: (time: string) => `Проверена ${time}.`,
  unchecked: "Ещё не проверена.",
  keyRefused: `${title} не приняла ключ Tavo. Напишите в поддержку Tavo.`,
  noAnswer: `${title} не ответила. Проверьте подключение позже.`,
  // Shows the register's refusal code unchanged, for refusals that have no wording of their own:
  // title "Webkassa" and code "12" give "Webkassa отказала: 12."
  failed: (code: string) => `${title} отказала: ${code}.`,
  znmInvalid: "От 4 до 32 символов: латинские буквы, цифры, «-» и «_».",
  connect: "Подключить",
  reconnect: "Подключить заново",
  connecting: "Подключаем…",
  check: "Проверить подключение",
  checking: "Проверяем…",
  remove: "Отключить",
  removeConfirm: "Нажмите ещё раз, чтобы отключить",
  removeLocked: "Чтобы отключить, сначала выберите другую онлайн-кассу и сохраните настройки.",
  removed: `${title} отключена.`,
  pickFirst: `Сначала подключите ${title} ниже.`,
});

/**
 * Typed by the Russian function as a whole, so a shared phrase missing here fails type checking,
 * and `title` and the inner parameters get their types from it.
 */
const kkOf: typeof ruOf = (title) => ({
  title,
  lead: `Мейрамхананың ${title} кассасы: Tavo сол арқылы төлем мен қайтарудың, қолма-қол ақша салу мен алудың чектерін береді.`,
  off: "Қосылмаған.",
  ok: (register) => `Қосылған: ${register}.`,
  checkedAt: (time) => `Тексерілді: ${time}.`,
  unchecked: "Әлі тексерілмеген.",
  keyRefused: `${title} Tavo кілтін қабылдамады. Tavo қолдау қызметіне жазыңыз.`,
  noAnswer: `${title} жауап бермеді. Қосылымды кейінірек тексеріңіз.`,
  // The code keeps its place at the end of the sentence, as in the other languages, so it needs no
  // Kazakh ending.
  failed: (code) => `${title} бас тартты: ${code}.`,
  znmInvalid: "4-тен 32 таңбаға дейін: латын әріптері, цифрлар, «-» және «_».",
  connect: "Қосу",
  reconnect: "Қайта қосу",
  connecting: "Қосып жатырмыз…",
  check: "Қосылымды тексеру",
  checking: "Тексеріп жатырмыз…",
  remove: "Ажырату",
  removeConfirm: "Ажырату үшін тағы басыңыз",
  removeLocked: "Ажырату үшін алдымен басқа онлайн-кассаны таңдап, баптауларды сақтаңыз.",
  removed: `${title} ажыратылды.`,
  pickFirst: `Алдымен төменде ${title} кассасын қосыңыз.`,
});

/**
 * Takes the same title as the other two functions, since the registers' names aren't translated;
 * only the text around them changes.
 */
const enOf: typeof ruOf = (title) => ({
  title,
  lead: `The restaurant's ${title} register: Tavo issues through it the receipts of payments and refunds, and of cash put in and taken out.`,
  off: "Not connected.",
  ok: (register) => `Connected: ${register}.`,
  checkedAt: (time) => `Checked ${time}.`,
  unchecked: "Not checked yet.",
  keyRefused: `${title} did not accept Tavo's key. Write to Tavo support.`,
  noAnswer: `${title} did not answer. Check the connection later.`,
  // For title "re:Kassa" and code "7" this reads "re:Kassa refused: 7."
  failed: (code) => `${title} refused: ${code}.`,
  znmInvalid: "4 to 32 Latin letters, digits, “-” and “_”.",
  connect: "Connect",
  reconnect: "Connect again",
  connecting: "Connecting…",
  check: "Check the connection",
  checking: "Checking…",
  remove: "Disconnect",
  removeConfirm: "Press again to disconnect",
  removeLocked: "To disconnect, first choose another cloud register and save the settings.",
  removed: `${title} disconnected.`,
  pickFirst: `Connect ${title} below first.`,
});

/**
 * The shared phrases are spread first, so a field written after them under the same name would
 * replace the shared one. No names clash now: `refused`, `znm` and the password texts are worded
 * separately because the two registers ask for different details.
 */
const ru = {
  rekassa: {
    ...ruOf("re:Kassa"),
    refused: "Не подключена: неверный заводской номер или пароль. Введите их заново.",
    znm: "Заводской номер кассы (ЗНМ)",
    znmHint: "Заводской номер кассы в приложении re:Kassa.",
    password: "Пароль интеграции",
    passwordHint:
      "Создайте пароль в приложении re:Kassa: включите для этой кассы интеграцию «Tavo». Tavo хранит номер и пароль в зашифрованном виде и больше их не показывает.",
  },
  webkassa: {
    ...ruOf("Webkassa"),
    refused:
      "Не подключена: неверный заводской номер, email или пароль кассира либо у кассира нет доступа к этой кассе. Проверьте их и введите заново.",
    notReady:
      "Касса не готова в Webkassa: не активирована, заблокирована или снята с учёта. Обратитесь к вашему партнёру Webkassa.",
    noRights: "У кассира нет прав на эту операцию в Webkassa. Попросите вашего партнёра Webkassa выдать их.",
    znm: "Заводской номер кассы (ЗНК)",
    znmHint: `Заводской номер кассы в Webkassa, например ${SERIAL}.`,
    login: "Email кассира",
    loginHint: "Email отдельного кассира Webkassa для Tavo. Не работайте под этим кассиром в самой Webkassa.",
    loginInvalid: `Введите email, например ${LOGIN}.`,
    password: "Пароль кассира",
    passwordHint:
      "Кассу и кассира для Tavo создаёт партнёр Webkassa вашего ресторана. Tavo хранит номер, email и пароль в зашифрованном виде и больше их не показывает.",
    partner:
      "Нет кассы Webkassa? Напишите в поддержку Tavo, и мы дадим контакты партнёра Webkassa. Данные ресторана мы партнёру не передаём.",
  },
};

/**
 * The annotation covers both registers, so a field added to either in Russian must be added here
 * too. The shared part has to come from `kkOf`: the type can't tell one language from another, and
 * a wrong function would pass unnoticed.
 */
const kk: typeof ru = {
  rekassa: {
    ...kkOf("re:Kassa"),
    refused: "Қосылмады: зауыттық нөмір не құпиясөз қате. Оларды қайта енгізіңіз.",
    znm: "Кассаның зауыттық нөмірі (ЗНМ)",
    znmHint: "re:Kassa қолданбасындағы кассаның зауыттық нөмірі.",
    password: "Интеграция құпиясөзі",
    passwordHint:
      "Құпиясөзді re:Kassa қолданбасында жасаңыз: осы касса үшін «Tavo» интеграциясын қосыңыз. Tavo нөмір мен құпиясөзді шифрлап сақтайды және қайта көрсетпейді.",
  },
  webkassa: {
    ...kkOf("Webkassa"),
    refused:
      "Қосылмады: зауыттық нөмір, кассирдің email-і не құпиясөзі қате немесе кассирдің бұл кассаға рұқсаты жоқ. Тексеріп, қайта енгізіңіз.",
    notReady:
      "Касса Webkassa-да дайын емес: іске қосылмаған, бұғатталған немесе есептен шығарылған. Webkassa серіктесіңізге хабарласыңыз.",
    noRights: "Кассирдің Webkassa-да бұл операцияға құқығы жоқ. Webkassa серіктесіңізден құқық беруін сұраңыз.",
    znm: "Кассаның зауыттық нөмірі (ЗНК)",
    znmHint: `Webkassa-дағы кассаның зауыттық нөмірі, мысалы ${SERIAL}.`,
    login: "Кассирдің email-і",
    loginHint:
      "Tavo үшін бөлек ашылған Webkassa кассирінің email-і. Webkassa-ның өзінде бұл кассирдің атынан жұмыс істемеңіз.",
    loginInvalid: `Email енгізіңіз, мысалы ${LOGIN}.`,
    password: "Кассир құпиясөзі",
    passwordHint:
      "Tavo үшін касса мен кассирді мейрамхананың Webkassa серіктесі ашады. Tavo нөмірді, email мен құпиясөзді шифрлап сақтайды және қайта көрсетпейді.",
    partner:
      "Webkassa кассаңыз жоқ па? Tavo қолдау қызметіне жазыңыз, Webkassa серіктесінің байланыс деректерін береміз. Мейрамхана деректерін серіктеске бермейміз.",
  },
};

/**
 * Follows the Russian fields one for one. The hints name the exact credentials each register
 * takes: a serial number and password for re:Kassa, and a cashier's e-mail as well for Webkassa.
 */
const en: typeof ru = {
  rekassa: {
    ...enOf("re:Kassa"),
    refused: "Not connected: wrong serial number or password. Enter them again.",
    znm: "Register serial number (ZNM)",
    znmHint: "The register's serial number in the re:Kassa app.",
    password: "Integration password",
    passwordHint:
      "Create the password in the re:Kassa app: switch on the “Tavo” integration for this register. Tavo keeps the serial number and the password encrypted and never shows them again.",
  },
  webkassa: {
    ...enOf("Webkassa"),
    refused:
      "Not connected: wrong serial number, cashier e-mail or password, or the cashier has no access to this register. Check them and enter them again.",
    notReady:
      "The register is not ready in Webkassa: not activated, blocked or deregistered. Contact your Webkassa partner.",
    noRights: "The cashier has no rights for this operation in Webkassa. Ask your Webkassa partner to grant them.",
    znm: "Register serial number (ZNK)",
    znmHint: `The register's serial number in Webkassa, for example ${SERIAL}.`,
    login: "Cashier e-mail",
    loginHint: "The e-mail of a separate Webkassa cashier for Tavo. Do not work as this cashier in Webkassa itself.",
    loginInvalid: `Enter an e-mail, for example ${LOGIN}.`,
    password: "Cashier password",
    passwordHint:
      "The restaurant's Webkassa partner creates the register and the cashier for Tavo. Tavo keeps the serial number, e-mail and password encrypted and never shows them again.",
    partner:
      "No Webkassa register? Write to Tavo support and we will share the Webkassa partner's contacts. We do not pass the restaurant's data to the partner.",
  },
};

/**
 * Taken from the Russian object, which serves for every language because the others are typed by
 * it.
 */
type Webkassa = typeof ru.webkassa;
/**
 * Lets one form take the texts of either register. Fields that both have stay required, while
 * those only Webkassa has, such as `login`, `notReady` and `partner`, may be undefined. Code must
 * check for them before use; a missing `login` means that the register has no e-mail texts.
 */
export type RegisterTexts = typeof ru.rekassa & Partial<Webkassa>;

/**
 * Picked first by language and then by register: `registerCopy.en.webkassa.login` is "Cashier
 * e-mail".
 */
export const registerCopy = { ru, kk, en };
