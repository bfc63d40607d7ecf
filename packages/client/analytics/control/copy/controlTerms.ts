/*
 * Builds the conditions of «Control» as a list of typed text blocks for three languages, and keeps
 * the number of the version that an owner accepts. One helper lays out the same frame for each
 * language, so the translations differ only in their strings. The version constant is printed
 * inside the documents, which ties the number on screen to the number other code imports. It has
 * to be declared before the documents, because their template strings are filled in as the module
 * loads. The resulting blocks are then placed in the switch-on texts, so a change here reaches the
 * screen through them.
 */
import type { Locale } from "../../../core/i18n/locale";
import type { DocBlock } from "../../../ui/text/DocumentText";

/** The version that an owner accepts by switching Control on. A new wording needs a new number. */
export const CONTROL_TERMS_VERSION = 1;

/**
 * Puts the fixed blocks first (title, meta line, scope paragraph) and then one item for each
 * clause. The number is made from the position: index 0 becomes "1. ", so eight clauses run from
 * "1. " to "8. " after three unnumbered blocks, eleven blocks in total. Clause texts must
 * therefore be written without a number of their own, or it would show twice. Inserting or moving
 * a clause renumbers the ones after it, so a text that cites a clause by number has to be checked.
 * An empty list leaves just the three opening blocks.
 */
const terms = (title: string, meta: string, scope: string, clauses: string[]): DocBlock[] => [
  { kind: "title", text: title },
  { kind: "meta", text: meta },
  { kind: "para", text: scope },
  ...clauses.map((clause, index): DocBlock => ({ kind: "item", text: `${index + 1}. ${clause}` })),
];

/**
 * The languages must say the same thing clause by clause: each has eight clauses in the same
 * order, but the compiler checks only that a language is present, not its content. The first
 * clause lists in prose the twelve checks that are keys in the rule tables, so a new rule raises
 * no error here and has to be added by hand. The one-year limit is also repeated in other texts,
 * which have to agree. The version number fills itself in, while the date beside it is typed
 * separately in each language.
 */
export const controlTerms: Record<Locale, DocBlock[]> = {
  ru: terms(
    "Условия «Контроля» в Tavo Vorodaze",
    `Версия ${CONTROL_TERMS_VERSION} от 14 ноября 2026 года`,
    "Эти условия дополняют раздел «Данные сотрудников ресторана» (пункт 11) условий Tavo Vorodaze. Они действуют во всех заведениях ресторана, владелец которого включил «Контроль».",
    [
      "Что сравнивается. «Контроль» сравнивает операции Кассы Tavo в ресторане с порогом для одной операции. Порог указан у каждой находки под заголовком «Почему это показано». Проверяются: отмена после кухни, удаление заказа целиком, чек без оплаты, ручная скидка, оплата меньше пречека, отмена оплаты, возврат, расхождение наличных, изъятие наличных, оплата на другой кассе, замена официанта и отмена чаевых. Находка называет PIN, под которым сделана операция, и PIN менеджера, которым она подтверждена. Сравнение с обычным уровнем заведения и с коллегами по смене появится в одной из следующих версий.",
      "Кто это видит. Находки с именами видит только владелец ресторана и только в кабинете. Менеджеру, хостес и бухгалтеру они недоступны. Сотрудники Tavo открывают находки только по просьбе ресторана, ради безопасности или по требованию закона; каждый такой доступ записывается. В Telegram ничего не отправляется.",
      "Без автоматических решений. Находка — не вывод о вине и не доказательство, а только повод открыть чек и спросить. «Контроль» ничего не делает сам: не меняет оплату труда, не блокирует PIN и не пишет сотруднику. Решения о сотрудниках принимаются по Трудовому кодексу Республики Казахстан и никогда не основываются на одной лишь находке.",
      "PIN. Касса знает PIN, а не человека: операции под PIN относятся к сотруднику, которому он выдан. Если в кабинете нет отметки о согласии сотрудника, его имя не называется. Если сотрудник отозвал согласие, ресторан снимает отметку, и с этого момента находки его не называют.",
      "Сроки. Находки с именами показываются 1 год со дня находки. Затем они исчезают, а их отметки «Проверено» удаляются.",
      "Права сотрудника. Сотрудник вправе узнать, какие находки его касаются и как посчитана каждая, и возразить против подсчёта. Ресторан отвечает в течение 3 рабочих дней. Tavo предоставляет находки и записи кассы об этом сотруднике.",
      "Конфиденциальность. Находки нельзя публиковать, пересылать в чаты и показывать сотрудникам, у которых нет к ним доступа.",
      "Включение. Владелец включает «Контроль» для всех заведений ресторана и подтверждает, что «Контроль» назван в согласиях сотрудников и что они знакомы с памяткой. Tavo записывает, кто, когда и какую версию принял. Выключить «Контроль» можно в любой момент: подсчёт и показ находок прекращаются. Находки охватывают только время, когда «Контроль» включён. Новая версия условий показывается в кабинете, и её нужно принять заново.",
    ],
  ),
  kk: terms(
    "Tavo Vorodaze жүйесіндегі «Бақылау» шарттары",
    `${CONTROL_TERMS_VERSION}-нұсқа, 2026 жылғы 14 қараша`,
    "Бұл шарттар Tavo Vorodaze шарттарының «Мейрамхана қызметкерлерінің деректері» бөлімін (11-тармақ) толықтырады. Олар иесі «Бақылауды» қосқан мейрамхананың барлық мекемесінде қолданылады.",
    [
      "Не салыстырылады. «Бақылау» мейрамханадағы Tavo кассасының операцияларын бір операцияға арналған шекпен салыстырады. Шек әр жайттың «Неге көрсетілді» бөлігінде жазылған. Тексерілетіндер: ас үйден кейін бас тарту, тапсырысты түгел жою, төлемсіз чек, қолмен берілген жеңілдік, пречектен аз төлем, төлемді жою, қайтару, қолма-қол ақшаның сәйкес келмеуі, кассадан алынған ақша, басқа кассадағы төлем, даяшыны ауыстыру және шайпұлды жою. Жайтта операция жасалған PIN және оны растаған менеджердің PIN-коды аталады. Мекеменің әдеттегі деңгейімен және ауысымдағы әріптестермен салыстыру келесі нұсқалардың бірінде қосылады.",
      "Кім көреді. Аты аталған жайттарды тек мейрамхана иесі және тек кабинетте көреді. Менеджерге, хостеске және бухгалтерге олар қолжетімсіз. Tavo қызметкерлері жайттарды тек мейрамхананың өтініші бойынша, қауіпсіздік үшін немесе заң талап еткенде ашады; әр ашу тіркеледі. Telegram-ға ештеңе жіберілмейді.",
      "Автоматты шешім жоқ. Жайт — кінә туралы қорытынды да, дәлел де емес, тек чекті ашып, сұрауға себеп. «Бақылау» өздігінен ештеңе істемейді: еңбекақыны өзгертпейді, PIN-кодты бұғаттамайды, қызметкерге хабар жібермейді. Қызметкерлер туралы шешімдер Қазақстан Республикасының Еңбек кодексі бойынша қабылданады және ешқашан тек жайтқа сүйенбейді.",
      "PIN. Касса адамды емес, PIN-кодты біледі: PIN-кодпен жасалған операциялар ол берілген қызметкерге жазылады. Кабинетте қызметкердің келісімі туралы белгі болмаса, оның аты аталмайды. Қызметкер келісімін кері қайтарса, мейрамхана белгіні алып тастайды, сол сәттен бастап жайттарда оның аты аталмайды.",
      "Мерзімдер. Аты аталған жайттар жайт күнінен бастап 1 жыл көрсетіледі. Содан кейін олар жоғалады, ал «Тексерілді» белгілері жойылады.",
      "Қызметкердің құқықтары. Қызметкер өзіне қатысты жайттарды және әрқайсысының қалай есептелгенін білуге, есепке қарсылық білдіруге құқылы. Мейрамхана 3 жұмыс күні ішінде жауап береді. Tavo сол қызметкер туралы жайттар мен касса жазбаларын ұсынады.",
      "Құпиялылық. Жайттарды жариялауға, чаттарға жіберуге және оларға қолжетімділігі жоқ қызметкерлерге көрсетуге болмайды.",
      "Қосу. Иесі «Бақылауды» мейрамхананың барлық мекемесі үшін қосады және қызметкерлердің келісімдерінде «Бақылау» аталғанын, олардың жадынамамен таныс екенін растайды. Tavo кімнің қай нұсқаны қашан қабылдағанын тіркейді. «Бақылауды» кез келген уақытта өшіруге болады: жайттарды есептеу мен көрсету тоқтайды. Жайттар тек «Бақылау» қосулы болған уақытты қамтиды. Шарттардың жаңа нұсқасы кабинетте көрсетіледі, оны қайта қабылдау керек.",
    ],
  ),
  en: terms(
    "Conditions of «Control» in Tavo Vorodaze",
    `Version ${CONTROL_TERMS_VERSION} of 14 November 2026`,
    "These conditions add to the section «Restaurant staff data» (clause 11) of the Tavo Vorodaze terms. They hold for every venue of a restaurant whose owner has switched «Control» on.",
    [
      "What it compares. «Control» compares the operations of the restaurant's Tavo POS with a threshold for one operation. Each finding shows its threshold under «Why it is shown». It checks: cancels after the kitchen, orders removed whole, checks without payment, manual discounts, checks paid below their pre-check, cancelled payments, refunds, cash that did not match, cash out of the till, checks paid at another till, replaced waiters and cancelled tips. A finding names the PIN under which the operation was made and the manager's PIN that confirmed it. Comparisons with the venue's usual level and with colleagues on the shift come in a later version.",
      "Who sees it. Only the restaurant's owner sees findings with names, and only in the cabinet. A manager, a host or an accountant does not. Tavo's own staff open findings only at the restaurant's request, for security or when the law requires it, and each access is recorded. Nothing is sent to Telegram.",
      "No automatic decisions. A finding is no conclusion of guilt and no proof, only a reason to open the check and ask. «Control» acts on nothing: it changes no pay, blocks no PIN and sends no message to the employee. Decisions about staff follow the Labour Code of the Republic of Kazakhstan and never rest on a finding alone.",
      "The PIN. The till knows PINs, not people: the operations of a PIN count for the employee it was given to. An employee without a consent mark in the cabinet is not named. When an employee withdraws their consent, the restaurant removes the mark, and from then on findings stop naming them.",
      "Time limits. Findings with names are shown for 1 year from the finding's day. Then they are gone, and their «Checked» marks are deleted.",
      "The employee's rights. An employee may learn the findings about them and how each was counted, and may object to the count. The restaurant answers within 3 working days. Tavo supplies the findings and the till's records about the employee.",
      "Confidentiality. Findings must not be published, forwarded to chats or shown to staff who have no access to them.",
      "Switching on. The owner switches «Control» on for all venues of the restaurant and confirms that the staff's consents name «Control» and that the staff know the memo. Tavo records who accepted which version and when. «Control» can be switched off at any time, which stops the counting and the showing. Findings cover only the time during which «Control» is on. A new version is shown in the cabinet and must be accepted again.",
    ],
  ),
};
