/*
 * Holds the section of the terms on staff data as document blocks in three languages, with its
 * version. The number goes to the server with an acceptance, while the version line is what people
 * read, both in the document and in the note on who accepted it. The two are separate constants,
 * so they have to be changed together. The card hands the blocks of the chosen language to the
 * document panel.
 */
import type { Locale } from "../../../core/i18n/locale";
import { block, numbered, SERVICE_OPERATOR, type StaffDocumentBlock } from "../documents/blocks";

/** Raised with every change of the section's meaning: the owner is then asked again. */
export const STAFF_TERMS_VERSION = 2;

/**
 * The number is typed into the three strings by hand and nothing derives it from
 * `STAFF_TERMS_VERSION`. Raising the constant to 3 alone would leave the document saying version 2
 * while acceptances are sent for 3. The dates differ in format but must name the same day.
 */
export const versionLine: Record<Locale, string> = {
  ru: "Версия 2 от 14 ноября 2026",
  kk: "2-нұсқа, 2026 жылғы 14 қараша",
  en: "Version 2 of 14 November 2026",
};

/**
 * Each language has the same build: a title, the version line, a paragraph naming the parties,
 * then fourteen clauses in the same order. Keep the order and the count equal, so that a clause
 * number means the same thing in each language. The periods are plain text in every translation
 * and have to be changed in all three: for example, staff data go within 30 days of the contract's
 * end and the copies within 14 more, so 44 days at the latest. A change of meaning here also calls
 * for a new version number.
 */
export const termsSection: Record<Locale, StaffDocumentBlock[]> = {
  ru: [
    block("title", "Условия Tavo Vorodaze. Раздел «Данные сотрудников ресторана»"),
    block("meta", versionLine.ru),
    block(
      "para",
      `Раздел действует между оператором сервиса Tavo (${SERVICE_OPERATOR}) и рестораном, который пользуется кабинетом Tavo Vorodaze (далее — Ресторан).`,
    ),
    ...numbered(
      "Роли. По закону Республики Казахстан «О персональных данных и их защите» оператор данных своих сотрудников — Ресторан. Tavo обрабатывает их по его поручению как третье лицо и только для работы кассы и кабинета.",
      "Данные. Имя и роль; хеш PIN-кода; действия в кассе и кабинете со временем, устройством, суммами и причинами; подтверждения; смены, табель и график; чаевые и зарплата; отметка о согласии.",
      "Обязанности Ресторана. До выдачи PIN-кода получить письменное согласие сотрудника, где названы цели, Tavo как получатель и трансграничная передача, и отметить его в кабинете. Ознакомить сотрудников со своим актом о персональных данных и с памяткой, назначить ответственного за данные, отвечать на обращения. Шаблоны даёт Tavo.",
      "Цели Tavo. Tavo обрабатывает данные только по этому договору: не использует их для себя, не продаёт, не передаёт другим и не пишет сотрудникам.",
      "Хранение и получатели. База данных находится в Казахстане, резервные копии зашифрованы. При передаче данные проходят через поставщиков связи и уведомлений. Об изменениях Tavo сообщает за 30 дней.",
      "Защита. Tavo принимает меры, которых требует закон. Сотрудники Tavo открывают данные Ресторана только по его просьбе, ради безопасности или по закону; каждый доступ записывается.",
      "Нарушение безопасности. Tavo сообщает о нём уполномоченному органу в течение одного рабочего дня, а Ресторану — в тот же день. О нарушении на своей стороне Ресторан сообщает Tavo в течение одного рабочего дня.",
      "Обращения сотрудников. Tavo передаёт их Ресторану в течение одного рабочего дня и помогает ответить в течение 3 рабочих дней.",
      "PIN-код. Менеджер выдаёт временный код, при первом входе сотрудник задаёт свой PIN-код, который не видит никто другой. Действия под PIN-кодом записываются на того, кому он выдан. При сомнениях Ресторан выдаёт новый временный код.",
      "Решения о сотрудниках. Их принимает Ресторан по Трудовому кодексу: до взыскания берёт письменное объяснение и ничего не удерживает без оснований статьи 115. Записи кассы не устанавливают вину.",
      "Раздел «Контроль». Он сравнивает кассовые операции с порогами и называет сотрудника. Работает, только если Ресторан включил его отдельно.",
      "Сроки. Через год после отключения сотрудника его имя заменяется, а PIN-код удаляется. После окончания договора данные сотрудников удаляются в течение 30 дней, копии — в течение следующих 14 дней.",
      "Ответственность. Tavo отвечает за то, что касса записывает и считает так, как описано, и исправляет найденную ошибку в течение 10 рабочих дней. За решения о сотрудниках отвечает Ресторан.",
      "Принятие. Владелец принимает раздел за Ресторан и все его заведения. Tavo записывает, кто, когда и какую версию принял. Новую версию покажут в кабинете, и её нужно принять заново.",
    ),
  ],
  kk: [
    block("title", "Tavo Vorodaze шарттары. «Мейрамхана қызметкерлерінің деректері» бөлімі"),
    block("meta", versionLine.kk),
    block(
      "para",
      `Бөлім Tavo сервисінің операторы (${SERVICE_OPERATOR}) мен Tavo Vorodaze кабинетін пайдаланатын мейрамхана (бұдан әрі — Мейрамхана) арасында қолданылады.`,
    ),
    ...numbered(
      "Рөлдер. Қазақстан Республикасының «Дербес деректер және оларды қорғау туралы» заңы бойынша өз қызметкерлері деректерінің операторы — Мейрамхана. Tavo оларды үшінші тұлға ретінде оның тапсырмасымен, тек касса мен кабинеттің жұмысы үшін өңдейді.",
      "Деректер. Аты мен рөлі; PIN-код хеші; кассадағы және кабинеттегі әрекеттер, олардың уақыты, құрылғысы, сомалары мен себептері; растаулар; ауысымдар, табель және кесте; шайпұл мен жалақы; келісім белгісі.",
      "Мейрамхананың міндеттері. PIN-код бермес бұрын қызметкерден мақсаттары, алушы ретінде Tavo және трансшекаралық беру көрсетілген жазбаша келісім алып, оны кабинетте белгілеу. Қызметкерлерді дербес деректер туралы өз актісімен және жадынамамен таныстыру, деректерге жауапты адам тағайындау, өтініштерге жауап беру. Үлгілерді Tavo береді.",
      "Tavo мақсаттары. Tavo деректерді тек осы шарт бойынша өңдейді: өзі үшін пайдаланбайды, сатпайды, басқаларға бермейді және қызметкерлерге хабарлама жазбайды.",
      "Сақтау және алушылар. Дерекқор Қазақстанда орналасқан, сақтық көшірмелер шифрланған. Беру кезінде деректер байланыс және хабарлама жеткізушілері арқылы өтеді. Өзгерістер туралы Tavo 30 күн бұрын хабарлайды.",
      "Қорғау. Tavo заң талап ететін шараларды қолданады. Tavo қызметкерлері Мейрамхана деректерін тек оның өтінішімен, қауіпсіздік үшін немесе заң бойынша ашады; әр кіру жазылады.",
      "Қауіпсіздіктің бұзылуы. Tavo бұл туралы уәкілетті органға бір жұмыс күні ішінде, Мейрамханаға сол күні хабарлайды. Өз жағындағы бұзушылық туралы Мейрамхана Tavo-ға бір жұмыс күні ішінде хабарлайды.",
      "Қызметкерлердің өтініштері. Tavo оларды Мейрамханаға бір жұмыс күні ішінде жібереді және 3 жұмыс күні ішінде жауап беруге көмектеседі.",
      "PIN-код. Менеджер уақытша код береді, алғаш кіргенде қызметкер өзге ешкім көрмейтін өз PIN-кодын қояды. PIN-кодпен жасалған әрекеттер ол берілген қызметкердің атына жазылады. Күмән туса, Мейрамхана жаңа уақытша код береді.",
      "Қызметкерлер туралы шешімдер. Оларды Мейрамхана Еңбек кодексі бойынша қабылдайды: жаза қолданбас бұрын жазбаша түсініктеме алады және 115-баптағы негіздерсіз ештеңе ұстамайды. Касса жазбалары кінәні анықтамайды.",
      "«Бақылау» бөлімі. Ол касса операцияларын шектермен салыстырып, қызметкерді атайды. Мейрамхана оны бөлек қосқанда ғана жұмыс істейді.",
      "Мерзімдер. Қызметкер өшірілгеннен кейін бір жыл өткенде оның аты ауыстырылады, PIN-коды жойылады. Шарт аяқталған соң қызметкерлердің деректері 30 күн ішінде, көшірмелер келесі 14 күн ішінде жойылады.",
      "Жауапкершілік. Tavo кассаның сипатталғандай жазып, есептеуіне жауап береді және табылған қатені 10 жұмыс күні ішінде түзетеді. Қызметкерлер туралы шешімдерге Мейрамхана жауап береді.",
      "Қабылдау. Иесі бөлімді Мейрамхана және оның барлық мекемесі үшін қабылдайды. Tavo кім, қашан, қай нұсқаны қабылдағанын жазады. Жаңа нұсқа кабинетте көрсетіледі, оны қайта қабылдау керек.",
    ),
  ],
  en: [
    block("title", "Tavo Vorodaze terms. Section “Restaurant staff data”"),
    block("meta", versionLine.en),
    block(
      "para",
      `The section applies between the operator of the Tavo service (${SERVICE_OPERATOR}) and the restaurant that uses the Tavo Vorodaze cabinet (the Restaurant).`,
    ),
    ...numbered(
      "Roles. Under Kazakhstan's law “On Personal Data and Their Protection” the Restaurant is the operator of its staff's data. Tavo processes them on its instructions as a third party, only to provide the till and the cabinet.",
      "The data. Name and role; the PIN's hash; actions in the till and the cabinet with their time, device, amounts and reasons; confirmations; shifts, timesheet and schedule; tips and pay; the consent mark.",
      "The Restaurant's duties. Before an employee gets a PIN, to obtain their written consent, which names the purposes, Tavo as a recipient and the cross-border transfer, and to mark it in the cabinet. To acquaint the staff with its act on personal data and with the memo, to name a person responsible for the data, and to answer requests. Tavo provides the templates.",
      "Tavo's purposes. Tavo processes the data only under this contract: it does not use them for itself, sell them or pass them on, and sends no messages to employees.",
      "Storage and recipients. The database is in Kazakhstan, and its backup copies are encrypted. On their way the data pass through transit and notification providers. Tavo announces changes 30 days ahead.",
      "Protection. Tavo takes the measures that the law requires. Tavo's staff open the Restaurant's data only at its request, for security or by law; every access is logged.",
      "Security breach. Tavo tells the authorised body within one working day and the Restaurant on the same day. The Restaurant tells Tavo of a breach on its side within one working day.",
      "Employees' requests. Tavo forwards them to the Restaurant within one working day and helps to answer within 3 working days.",
      "The PIN. The manager gives a temporary code, and at the first sign-in the employee sets their own PIN, which nobody else sees. Actions under a PIN are recorded on the employee it was given to. When in doubt, the Restaurant gives a new temporary code.",
      "Decisions about employees. The Restaurant makes them under the Labour Code: it takes a written explanation before a disciplinary measure and deducts nothing without the grounds of article 115. Till records are no finding of guilt.",
      "The Control section. It compares till operations with thresholds and names the employee. It works only once the Restaurant has switched it on separately.",
      "Time limits. A year after an employee is switched off, their name is replaced and their PIN deleted. When the contract ends, staff data are deleted within 30 days, and the copies within 14 days after that.",
      "Liability. Tavo answers for the till recording and counting as described, and fixes an error that is found within 10 working days. The Restaurant answers for its decisions about employees.",
      "Acceptance. The owner accepts the section for the Restaurant and all its places. Tavo records who accepted which version and when. A new version is shown in the cabinet and must be accepted again.",
    ),
  ],
};
