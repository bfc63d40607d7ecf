/**
 * Holds the words of the loyalty tab in three languages, with the Russian object as the model
 * whose type the other two must match. Components pick one by locale. ProgramCard looks labels up
 * by field name, so `name`, `accrual`, `cap`, `lapse` and `gift` must keep the same keys as
 * ProgramValues. Limits are written into the sentences as plain text: 60 characters, 3650 days and
 * 100 000 bonuses for the programme, 40 characters and 10 groups for the groups. They don't follow
 * the constants in the code, so a changed limit has to be changed here too, in each language.
 */
const ru = {
  lead: "Одна программа на все заведения ресторана. Гость вступает в неё в приложении Tavo: «Профиль» → «Карта гостя» — с отдельным согласием передавать вам имя, даты визитов и суммы чеков. Кассир привязывает карту к чеку по 6 цифрам с экрана гостя; бонусы начисляются после оплаты чека и снимаются при возврате. Списать бонусы кассир может в пределах заданной здесь доли — это скидка на чек, а не оплата.",
  name: "Название для гостей",
  active: "Программа работает",
  accrual: "Начисление, % от оплаченного чека",
  cap: "Оплата бонусами, до % от чека",
  lapse: "Срок сгорания, дней без визита",
  lapseNote: "Пусто — бонусы не сгорают.",
  gift: "Подарок на день рождения, бонусов",
  giftNote:
    "Пусто — без подарка. Tavo начисляет его раз в год в день рождения, если гость сам указал дату в «Карте гостя»; вы этой даты не видите.",
  invalid: "Проценты — от 0 до 100, дни — от 1 до 3650, подарок — от 1 до 100 000 бонусов, название — до 60 символов.",
  money: "Бонусы — не деньги: 1 бонус даёт скидку 1 ₸ только в ваших заведениях, на руки их не выдают.",
  save: "Сохранить программу",
  members: "Гости в программе",
  noMembers: "Пока никто не вступил.",
  // The name must stay first with nothing before it: NamedLine drops `name.length` characters and
  // shows the rest in a quiet style. For a name of 4 letters the rest starts with " · с ". The
  // counts stand after a colon, so the noun needs no form that agrees with the number. `paid`
  // arrives as finished text.
  member: (name: string, date: string, visits: number, paid: string, bonuses: number) =>
    `${name} · с ${date} · визитов: ${visits} · оплачено ${paid} · бонусов: ${bonuses}`,
  privacy:
    "Видны только имена, визиты, суммы и бонусы участников, без телефонов. Гость, который вышел из программы, пропадает из списка.",
  groups: "Группы гостей",
  groupsLead:
    "Группа даёт постоянную скидку — касса ставит её, как только карта гостя привязана к чеку, — и свой процент начисления вместо общего. Скидка группы, как и скидка из списка, заменяет акции в чеке; уже выбранная скидка из списка остаётся.",
  groupsFirst: "Сначала сохраните программу.",
  noGroups: "Групп пока нет.",
  // The figures come formatted but without a percent sign, which is added here. A null accrual
  // means the programme's share, whereas "0" is a share of the group's own and reads "бонусы 0 %".
  // As in `member`, the line has to begin with the name.
  group: (name: string, discount: string, accrual: string | null, count: number) =>
    `${name} · скидка ${discount} % · ${accrual === null ? "бонусы как в программе" : `бонусы ${accrual} %`} · гостей: ${count}`,
  addGroup: "Добавить группу",
  groupName: "Название группы",
  groupDiscount: "Скидка, %",
  groupAccrual: "Начисление, % (пусто — как в программе)",
  groupInvalid: "Название — до 40 символов, проценты — от 0 до 100; нужна скидка или своё начисление.",
  groupSave: "Сохранить группу",
  groupEdit: "Изменить",
  groupRemove: "Удалить",
  groupRemoveAsk: "Гости этой группы останутся в программе без группы.",
  groupConfirmRemove: "Удалить группу",
  groupsMax: "Не больше 10 групп.",
  noGroup: "Без группы",
};

/**
 * `typeof ru` makes the compiler refuse a missing or an extra key and a function with unfitting
 * parameters. Texts are typed as plain strings, so their wording is free. A text left untranslated
 * would still compile.
 */
const kk: typeof ru = {
  lead: "Мейрамхананың барлық мекемесіне ортақ бір бағдарлама. Қонақ Tavo-да қосылады: «Профиль» → «Қонақ картасы», сізге атын, келген күндерін және чек сомаларын беруге бөлек келісім береді. Кассир картаны қонақтың экранындағы 6 сан арқылы чекке тіркейді; бонустар чек төленген соң есептеледі, қайтару болса, кері алынады. Кассир бонусты осында көрсетілген үлеске дейін шегере алады — бұл төлем емес, чекке жеңілдік.",
  name: "Қонақтарға арналған атауы",
  active: "Бағдарлама жұмыс істейді",
  accrual: "Есептеу, төленген чектің %-ы",
  cap: "Бонуспен төлеу, чектің %-ына дейін",
  lapse: "Қонақ келмесе, неше күннен кейін жойылады",
  lapseNote: "Бос болса, бонустар жойылмайды.",
  gift: "Туған күнге сыйлық, бонус",
  giftNote:
    "Бос болса, сыйлық жоқ. Қонақ туған күнін «Қонақ картасында» өзі көрсетсе, Tavo сыйлықты жылына бір рет сол күні береді; бұл күн сізге көрінбейді.",
  invalid:
    "Пайыз — 0-ден 100-ге дейін, күн — 1-ден 3650-ге дейін, сыйлық — 1-ден 100 000 бонусқа дейін, атауы — 60 таңбаға дейін.",
  money: "Бонус — ақша емес: 1 бонус — тек сіздің мекемелеріңізде 1 ₸ жеңілдік; ақшалай берілмейді.",
  save: "Бағдарламаны сақтау",
  members: "Бағдарламадағы қонақтар",
  noMembers: "Әзірге ешкім қосылған жоқ.",
  // Parameter types come from the Russian function. These lines are functions rather than a shared
  // pattern because word order differs: here the date stands before its word, in Russian after it.
  // The name still has to come first.
  member: (name, date, visits, paid, bonuses) =>
    `${name} · ${date} бастап · келуі: ${visits} · төлегені ${paid} · бонусы: ${bonuses}`,
  privacy:
    "Қатысушылардың тек аты, келуі, сомалары мен бонустары көрінеді, телефоны көрінбейді. Бағдарламадан шыққан қонақ тізімнен де шығады.",
  groups: "Қонақ топтары",
  groupsLead:
    "Топ тұрақты жеңілдік береді — қонақ картасы чекке тіркелген бойда касса оны өзі қояды — және бағдарламадағының орнына өз бонус үлесін белгілейді. Тізімдегі жеңілдік сияқты, топ жеңілдігі де чектегі акциялардың орнын басады; тізімнен таңдалған жеңілдік сол күйінде қалады.",
  groupsFirst: "Алдымен бағдарламаны сақтаңыз.",
  noGroups: "Топтар әзірге жоқ.",
  // The percent goes before the noun here, yet the parts keep the same order as in the other
  // languages: name, discount, accrual, guests.
  group: (name, discount, accrual, count) =>
    `${name} · ${discount} % жеңілдік · ${accrual === null ? "бонус бағдарламадағыдай" : `${accrual} % бонус`} · қонақ саны: ${count}`,
  addGroup: "Топ қосу",
  groupName: "Топтың атауы",
  groupDiscount: "Жеңілдік, %",
  groupAccrual: "Есептеу, % (бос болса — бағдарламадағыдай)",
  groupInvalid: "Атауы — 40 таңбаға дейін, пайыз — 0-ден 100-ге дейін; жеңілдік немесе өз бонус үлесі керек.",
  groupSave: "Топты сақтау",
  groupEdit: "Өзгерту",
  groupRemove: "Жою",
  groupRemoveAsk: "Топтың қонақтары бағдарламада топсыз қалады.",
  groupConfirmRemove: "Топты жою",
  groupsMax: "Ең көбі 10 топ.",
  noGroup: "Топсыз",
};

/**
 * Bound to the Russian keys in the same way. A rule reworded in one language has to be carried
 * over to the others by hand, as the compiler compares the keys and not the meaning.
 */
const en: typeof ru = {
  lead: "One program for all the restaurant's places. A guest joins in Tavo: «Profile» → «Guest card», with a consent of its own to give you their name, visit dates and checks' sums. The cashier attaches the card to a check by the 6 digits on the guest's screen; bonuses accrue once the check is paid and are taken back on a refund. The cashier may take bonuses off up to the share set here — a discount on the check, not a payment.",
  name: "Name for guests",
  active: "The program runs",
  accrual: "Accrual, % of a paid check",
  cap: "Paying with bonuses, up to % of a check",
  lapse: "Burn after days without a visit",
  lapseNote: "Empty — bonuses never burn.",
  gift: "Birthday gift, bonuses",
  giftNote:
    "Empty — no gift. Tavo gives it to a guest on their birthday once a year, if the guest gave the date in «Guest card» themselves; you never see the date.",
  invalid: "Percents from 0 to 100, days from 1 to 3650, a gift from 1 to 100 000 bonuses, a name up to 60 characters.",
  money: "Bonuses are no money: 1 bonus is 1 ₸ off in your places only; never paid out.",
  save: "Save the program",
  members: "Guests in the program",
  noMembers: "Nobody has joined yet.",
  // With the date that joiningDate writes for English, a line begins like "Anna · since 05/03/2026
  // · visits: 3", and NamedLine draws "Anna" apart from the rest.
  member: (name, date, visits, paid, bonuses) =>
    `${name} · since ${date} · visits: ${visits} · paid ${paid} · bonuses: ${bonuses}`,
  privacy:
    "Only members' names, visits, sums and bonuses show; no phones. A guest who leaves the program leaves the list.",
  groups: "Guest groups",
  groupsLead:
    "A group gives a standing discount — the till sets it once the guest's card is on the check — and a share of its own instead of the program's. Like a discount of the list, a group's discount replaces the check's promotions; a discount of the list stays as it is.",
  groupsFirst: "Save the program first.",
  noGroups: "No groups yet.",
  // For "VIP", "10", null and 3 this gives "VIP · 10 % off · bonuses as the program's · guests:
  // 3"; with "5" for the accrual the middle part becomes "5 % bonuses".
  group: (name, discount, accrual, count) =>
    `${name} · ${discount} % off · ${accrual === null ? "bonuses as the program's" : `${accrual} % bonuses`} · guests: ${count}`,
  addGroup: "Add a group",
  groupName: "Group name",
  groupDiscount: "Discount, %",
  groupAccrual: "Accrual, % (empty — the program's)",
  groupInvalid: "A name up to 40 characters; percents from 0 to 100; a discount or a share of its own.",
  groupSave: "Save the group",
  groupEdit: "Change",
  groupRemove: "Remove",
  groupRemoveAsk: "The group's guests stay in the program without a group.",
  groupConfirmRemove: "Remove the group",
  groupsMax: "10 groups at most.",
  noGroup: "No group",
};

/**
 * The keys are the locale codes themselves. Components index this object directly with
 * `ctx.locale` and have no fallback, so a further locale needs its own entry here before it can be
 * chosen.
 */
export const tillSetupLoyaltyCopy = { ru, kk, en };
