/*
 * Holds the terms on guests' data in Russian, Kazakh and English, with the card's labels around
 * them and the version number that goes out with an acceptance. Each language passes its clauses
 * as plain strings through `section`, which makes the blocks that `DocumentText` draws. The
 * Russian object sets the shape for the other two, and `guestDataTermsCopy` offers all three by
 * locale. The texts are put together once, when the module loads. A change of meaning has to reach
 * all three languages and the version number together, since one number stands for them all.
 */
import { OPERATOR, SUPPORT_EMAIL } from "../../core/copy/operator";
import type { Locale } from "../../core/i18n/locale";
import type { DocBlock } from "../../ui/text/DocumentText";

/** Raised with every change of the section's meaning: the owner is then asked again. */
export const GUEST_DATA_TERMS_VERSION = 1;

/**
 * Builds one document in a fixed order: title, version line, the paragraph on the parties, then
 * the clauses. The clause numbers come from the position in `items`, so the strings must not bring
 * their own, or the first would read "1. 1. …". A clause put in at the third place turns the old
 * third into the fourth and moves all later ones too; it has to go in at the same place in each
 * language, or the same number would mean different clauses. With no items, the three opening
 * blocks remain.
 */
function section(title: string, meta: string, parties: string, items: readonly string[]): DocBlock[] {
  // `index` starts at 0, hence the + 1: the first clause gets "1. " and the eleventh "11. ". The
  // return type on the callback checks each clause block against `DocBlock` right where it is
  // made.
  return [
    { kind: "title", text: title },
    { kind: "meta", text: meta },
    { kind: "para", text: parties },
    ...items.map((text, index): DocBlock => ({ kind: "item", text: `${index + 1}. ${text}` })),
  ];
}

/**
 * The English version line says that the Russian text prevails, so a change of meaning belongs
 * here first and in the translations after it. The version in the second argument of `section` is
 * written by hand and does not follow `GUEST_DATA_TERMS_VERSION`; raising the constant means
 * editing this line as well. The clause on forwarding guests' requests says "the same address" and
 * relies on the clause just before it, which prints `SUPPORT_EMAIL`, so these two have to stay
 * next to each other in this order. The lead texts and the clauses quote the name of the no-show
 * mark, so a new name has to be changed in both.
 */
const ru = {
  title: "Данные гостей и отметки о визитах",
  leadOwner:
    "Чтобы отмечать «Гости пришли» и «Не пришёл», примите раздел условий Tavo Vorodaze о персональных данных гостей. Пока он не принят, этих кнопок нет.",
  leadOther:
    "«Гости пришли» и «Не пришёл» появятся, когда владелец ресторана примет раздел условий о персональных данных гостей. Принять его может только владелец.",
  read: "Прочитать раздел",
  hide: "Свернуть раздел",
  confirm: "Я прочитал(а) раздел и принимаю его от имени ресторана",
  accept: "Принять раздел",
  accepting: "Принимаем…",
  versionChanged: "Текст раздела обновился. Прочитайте новый и примите его.",
  failed: "Не удалось принять раздел. Попробуйте ещё раз.",
  loadFailed: "Не удалось загрузить раздел условий.",
  retry: "Повторить",
  text: section(
    "Условия Tavo Vorodaze по обработке заявок. Раздел «Персональные данные гостей и отметки о визитах»",
    "Версия 1 от 14 ноября 2026 года.",
    `Раздел действует между оператором сервиса Tavo (${OPERATOR}; ${SUPPORT_EMAIL}) и рестораном, который пользуется кабинетом Tavo Vorodaze (далее — Ресторан).`,
    [
      "Ресторан получает персональные данные гостей: имя, номер телефона, пожелания, данные брони и предзаказа. Когда вступят в силу правила бронирования Tavo, в заявке будут видны ещё два числа о госте за 12 месяцев: визиты по броням Tavo и неявки. Ресторан обрабатывает эти данные как третье лицо по законодательству Республики Казахстан о персональных данных и их защите.",
      "Данные используются только для того, чтобы ответить на заявку через Tavo и обслужить эту бронь.",
      "Два числа о госте нельзя копировать, выгружать, фотографировать или хранить вне кабинета, передавать другим, использовать для собственных списков гостей и для рекламы. По ним нельзя отказывать в обслуживании гостю, который пришёл без брони. Эти запреты действуют и после окончания договора.",
      "Доступ к кабинету есть только у сотрудников, которые работают с заявками. У каждого своя учётная запись; её отключают в день ухода сотрудника. За действия своих сотрудников отвечает Ресторан.",
      "Отметку «Не пришёл» ставят только по факту: на подтверждённую бронь этого Ресторана, не раньше чем через 30 минут после её времени, если гостей не посадили и бронь не отменили. Отметку нельзя ставить для давления на гостя, в ответ на отзыв или жалобу либо наугад. Неявка, о которой Ресторан сообщил команде Tavo по телефону или письменно, считается отметкой Ресторана.",
      "Если гость оспорил отметку, Ресторан отвечает в течение 3 рабочих дней: подтверждает неявку или признаёт ошибку. Если отметку поставила команда Tavo со слов Ресторана, ответ нужен письменный. Без ответа в срок отметка снимается.",
      "Tavo может снять отметку или не учитывать её, перестать учитывать отметки Ресторана в числах о гостях, закрыть ему возможность ставить отметки, а при повторных ложных отметках — отказаться от договора в части заявок.",
      "Ресторан отвечает за достоверность своих отметок и возмещает Tavo убытки, причинённые ложной отметкой.",
      `Об утечке персональных данных Ресторан сообщает на ${SUPPORT_EMAIL} в течение одного рабочего дня после её обнаружения.`,
      "Обращения гостей об отметках, их данных и ограничениях Ресторан пересылает на тот же адрес в течение одного рабочего дня.",
      "Раздел принимает владелец ресторана в кабинете — от имени Ресторана и для всех его заведений. Tavo записывает, кто, когда и какую версию принял. Новую версию нужно принять заново.",
    ],
  ),
};

/**
 * Taken from the Russian object, so a label added there is a type error in the other languages
 * until they have it too, and a label that only a translation has is refused. The type goes no
 * deeper than that: `text` is just a list of blocks, so a clause that is left out or out of order
 * in one language still compiles. All three lists hold eleven clauses in the same order, and that
 * has to be kept by hand.
 */
export type GuestDataTermsTexts = typeof ru;

/**
 * Follows the Russian text clause by clause. The terms' figures are written out again in this
 * text: 12 months for the two numbers about a guest, 30 minutes before a no-show may be marked, 3
 * working days to answer a dispute. Changing one of them in Russian alone would leave owners
 * agreeing to different rules under the same version number. The version line is separate text
 * here too, and the clause on forwarding requests again points back to the address in the one
 * before it.
 */
const kk: GuestDataTermsTexts = {
  title: "Қонақтар деректері және келу белгілері",
  leadOwner:
    "«Қонақтар келді» және «Келмеді» белгілерін қою үшін қонақтардың дербес деректері туралы Tavo Vorodaze шарттары бөлімін қабылдаңыз. Ол қабылданғанша бұл батырмалар жоқ.",
  leadOther:
    "«Қонақтар келді» және «Келмеді» мейрамхана иесі қонақтардың дербес деректері туралы шарттар бөлімін қабылдағанда пайда болады. Оны тек иесі қабылдай алады.",
  read: "Бөлімді оқу",
  hide: "Бөлімді жию",
  confirm: "Бөлімді оқыдым және оны мейрамхана атынан қабылдаймын",
  accept: "Бөлімді қабылдау",
  accepting: "Қабылдаудамыз…",
  versionChanged: "Бөлім мәтіні жаңарды. Жаңасын оқып, қабылдаңыз.",
  failed: "Бөлімді қабылдау мүмкін болмады. Қайталап көріңіз.",
  loadFailed: "Шарттар бөлімін жүктеу мүмкін болмады.",
  retry: "Қайталау",
  text: section(
    "Tavo Vorodaze өтінімдерді өңдеу шарттары. «Қонақтардың дербес деректері және келу белгілері» бөлімі",
    "2026 жылғы 14 қарашадағы 1-нұсқа.",
    `Бөлім Tavo сервисінің операторы (${OPERATOR}; ${SUPPORT_EMAIL}) мен Tavo Vorodaze кабинетін пайдаланатын мейрамхана (бұдан әрі — Мейрамхана) арасында қолданылады.`,
    [
      "Мейрамхана қонақтардың дербес деректерін алады: аты, телефон нөмірі, тілектері, бронь мен алдын ала тапсырыс деректері. Tavo брондау ережелері күшіне енгенде, өтінімде қонақ туралы 12 айдағы тағы екі сан көрінеді: Tavo броньдары бойынша келулері мен келмеген жағдайлары. Мейрамхана бұл деректерді Қазақстан Республикасының дербес деректер және оларды қорғау туралы заңнамасы бойынша үшінші тұлға ретінде өңдейді.",
      "Деректер тек Tavo арқылы өтінімге жауап беру және осы бронь бойынша қызмет көрсету үшін пайдаланылады.",
      "Қонақ туралы екі санды көшіруге, файлға шығаруға, суретке түсіруге, кабинеттен тыс сақтауға, басқаларға беруге, өз қонақтар тізімін жасауға және жарнамаға пайдалануға болмайды. Броньсыз келген қонаққа сол сандарға қарап қызмет көрсетуден бас тартуға болмайды. Бұл тыйымдар шарт аяқталғаннан кейін де күшінде.",
      "Кабинетке өтінімдермен жұмыс істейтін қызметкерлер ғана кіреді. Әрқайсысының өз аккаунты болады; ол қызметкер жұмыстан кеткен күні өшіріледі. Қызметкерлерінің әрекеті үшін Мейрамхана жауап береді.",
      "«Келмеді» белгісі тек факт бойынша қойылады: осы Мейрамхана растаған броньға, оның уақытынан кемінде 30 минут өткен соң, қонақтар отырғызылмаған және бронь болдырылмаған болса. Белгіні қонаққа қысым жасау үшін, пікірге не шағымға жауап ретінде немесе болжап қоюға болмайды. Мейрамхана Tavo командасына телефонмен немесе жазбаша хабарлаған келмеу Мейрамхананың белгісі болып есептеледі.",
      "Қонақ белгіге дау айтса, Мейрамхана 3 жұмыс күні ішінде жауап береді: келмегенін растайды немесе қатесін мойындайды. Белгіні Мейрамхананың айтуы бойынша Tavo командасы қойса, жауап жазбаша болуы керек. Мерзімінде жауап болмаса, белгі алынады.",
      "Tavo белгіні алып тастай алады немесе есепке алмай алады, Мейрамхананың белгілерін қонақтар туралы сандарда есептеуді тоқтата алады, оның белгі қою мүмкіндігін жаба алады, ал жалған белгілер қайталанса, өтінімдерге қатысты шарттан бас тарта алады.",
      "Мейрамхана өз белгілерінің дұрыстығына жауап береді және жалған белгіден Tavo-ға келген шығынды өтейді.",
      `Дербес деректердің таралып кеткені туралы Мейрамхана оны анықтағаннан кейін бір жұмыс күні ішінде ${SUPPORT_EMAIL} поштасына хабарлайды.`,
      "Қонақтардың белгілер, өз деректері және шектеулер туралы өтініштерін Мейрамхана бір жұмыс күні ішінде сол мекенжайға жібереді.",
      "Бөлімді мейрамхана иесі кабинетте Мейрамхананың атынан және оның барлық мекемелері үшін қабылдайды. Tavo кімнің, қашан және қай нұсқаны қабылдағанын жазып қояды. Жаңа нұсқаны қайта қабылдау керек.",
    ],
  ),
};

/**
 * A translation for convenience, as its own version line says; that remark stands in this language
 * only and should survive when the version is edited. The paragraph on the parties introduces "the
 * Restaurant" with a capital, and the clauses use it in that sense, while the card's labels speak
 * of the restaurant in the ordinary way. The names of the marks in curly quotes appear in both
 * lead texts, and the no-show one again in the clause that says when it may be set, so they need
 * the same wording throughout.
 */
const en: GuestDataTermsTexts = {
  title: "Guests' data and visit marks",
  leadOwner:
    "To mark “Guests arrived” and “Did not come”, accept the Tavo Vorodaze terms section on guests' personal data. Until it is accepted, those buttons are not there.",
  leadOther:
    "“Guests arrived” and “Did not come” appear once the restaurant's owner accepts the terms section on guests' personal data. Only the owner can accept it.",
  read: "Read the section",
  hide: "Hide the section",
  confirm: "I have read the section and accept it on the restaurant's behalf",
  accept: "Accept the section",
  accepting: "Accepting…",
  versionChanged: "The section has changed. Read the new text and accept it.",
  failed: "Couldn't accept the section. Try again.",
  loadFailed: "Couldn't load the terms section.",
  retry: "Try again",
  text: section(
    "Tavo Vorodaze terms for handling requests. Section “Guests' personal data and visit marks”",
    "Version 1 of 14 November 2026. This English text is a translation for convenience; the Russian text prevails.",
    `The section applies between the operator of the Tavo service (${OPERATOR}; ${SUPPORT_EMAIL}) and the restaurant that uses the Tavo Vorodaze cabinet (the Restaurant).`,
    [
      "The Restaurant receives guests' personal data: name, phone number, special requests, booking and preorder data. Once the Tavo booking rules are in force, a request also shows two numbers about the guest over 12 months: visits on Tavo bookings and no-shows. The Restaurant processes these data as a third party under the law of the Republic of Kazakhstan on personal data and their protection.",
      "The data are used only to answer the request through Tavo and to serve that booking.",
      "The two numbers about a guest must not be copied, exported, photographed or kept outside the cabinet, passed on, or used for the Restaurant's own guest lists or for advertising. A guest who comes without a booking must not be refused service because of them. These prohibitions also hold after the contract ends.",
      "Only staff who handle requests have access to the cabinet. Each has an account of their own, which is closed on the day they leave. The Restaurant answers for its staff's actions.",
      "A “Did not come” mark is set only on the facts: on a booking that this Restaurant confirmed, no earlier than 30 minutes after its time, when the guests were not seated and the booking was not cancelled. It must not be set to put pressure on a guest, in reply to a review or complaint, or at random. A no-show that the Restaurant reports to the Tavo team by phone or in writing counts as the Restaurant's mark.",
      "When a guest disputes a mark, the Restaurant answers within 3 working days: it confirms the no-show or admits a mistake. When the Tavo team set the mark on the Restaurant's word, the answer must be in writing. Without an answer in time the mark is removed.",
      "Tavo may remove or disregard a mark, stop counting the Restaurant's marks in the numbers about guests, take away its ability to set marks and, after repeated false marks, end the part of the contract that covers requests.",
      "The Restaurant is liable for the accuracy of its marks and makes good Tavo's losses caused by a false mark.",
      `The Restaurant reports a breach of personal data to ${SUPPORT_EMAIL} within one working day of its discovery.`,
      "The Restaurant forwards guests' requests about marks, their data and limits to the same address within one working day.",
      "The restaurant's owner accepts the section in the cabinet, on behalf of the Restaurant and for all its venues. Tavo records who accepted which version and when. A new version has to be accepted again.",
    ],
  ),
};

/**
 * The `Record` asks for an entry for each `Locale`, so a language added to that type fails to
 * compile here until its terms are written. `GuestDataTermsCard` relies on this and looks its
 * texts up without a fallback. The language does not travel with the acceptance: the card sends
 * the same version number whichever text was read, which is why the three must say the same thing.
 */
export const guestDataTermsCopy: Record<Locale, GuestDataTermsTexts> = { ru, kk, en };
