/*
 * Holds the texts for visit marks and guest signals in Russian, Kazakh and English. The Russian
 * objects define the types, and the other languages are checked against them, so a key added or
 * renamed in Russian must follow in both translations before the code compiles. Functions here
 * only place ready strings in a sentence: days, times and "by" phrases are formatted before the
 * call. Components pick a locale first and then its `vorodaze` set.
 */
import { dayMonthLabel } from "../../core/format/words";
import type { Locale } from "../../core/i18n/locale";

/**
 * Written without `as const`, so the values are typed as plain strings and translations may
 * differ. The keys in `removed` and `refused` are codes, not words for the screen; renaming one
 * changes what a lookup by that code finds.
 */
const marksRu = {
  seat: "Гости пришли",
  // Read out by screen readers in place of the short `seat` label, so buttons on several cards can
  // be told apart by booking code.
  seatFor: (code: string) => `Гости пришли: ${code}`,
  seated: (time: string) => `Гости пришли в ${time}`,
  tillSeats: "Гостей сажают в Кассе Tavo: «Гости пришли» отмечают там.",
  noShow: "Не пришёл",
  noShowFor: (code: string) => `Не пришёл: ${code}`,
  // The 30 minutes are only words here and nothing is added to `time`. For a booking at 19:30 the
  // caller has to pass "20:00", or the sentence contradicts itself.
  opensAt: (time: string) => `«Не пришёл» можно отметить с ${time} — через 30 минут после времени брони.`,
  confirmTitle: "Гость не пришёл?",
  confirmText:
    "Отметьте, только если гостей не было и бронь не отменяли. Гость сразу получит уведомление и может оспорить отметку. Ложная отметка нарушает условия Tavo Vorodaze.",
  confirmYes: "Отметить: не пришёл",
  cancel: "Отмена",
  // All three parameters are strings, so swapping them still compiles; the order is name, day,
  // time.
  marked: (name: string, day: string, time: string) => `Отметка «не пришёл»: ${name}, ${day} в ${time}.`,
  // Takes no name, because the sentence itself says that the team set the mark on the restaurant's
  // word.
  markedByTeam: (day: string, time: string) => `Отметка «не пришёл»: команда Tavo со слов ресторана, ${day} в ${time}.`,
  withdraw: "Гости всё-таки пришли",
  withdrawFor: (code: string) => `Гости всё-таки пришли: ${code}`,
  // Day and time are the end of the period for withdrawing, not the moment of the mark.
  withdrawUntil: (day: string, time: string) => `Снять отметку можно до ${day}, ${time}.`,
  removed: {
    restaurant_withdrew: "Отметка снята: гости всё-таки пришли.",
    restaurant_mistake: "Отметка снята: вы признали ошибку.",
    no_answer: "Отметка снята: на возражение гостя не ответили за 3 рабочих дня.",
    no_written_confirmation: "Отметка снята: ресторан не подтвердил её письменно за 3 рабочих дня.",
    team_decision: "Команда Tavo сняла отметку после разбора.",
  },
  underReview: "Гость оспорил отметку: пока идёт разбор, она не учитывается.",
  // Has the same parameters as `disputeApproach` in the signal texts, since `NoShowDisputePanel`
  // calls whichever of the two it picked. Change both together.
  disputeTitle: (code: string, day: string, time: string) =>
    `Гость оспаривает отметку «не пришёл» по брони ${code}, ${day} ${time}.`,
  // `by` brings its own preposition: with "до 19 ноября включительно" the text begins "Ответьте до
  // 19 ноября включительно". A bare date would break the sentence.
  disputeDue: (by: string) => `Ответьте ${by}: без ответа отметка снимается.`,
  answerNoShow: "Гость не пришёл",
  answerMistake: "Ошиблись, снять отметку",
  commentLabel: "Комментарий для команды Tavo",
  commentHint: "Без номеров телефонов. Слова гостя вы не видите: их читает только команда Tavo.",
  answered: "Вы ответили: гость не пришёл. Решение за командой Tavo.",
  kept: "После разбора отметка остаётся.",
  termsNeeded: "«Гости пришли» и «Не пришёл» появятся, когда владелец ресторана примет раздел условий о данных гостей.",
  refused: {
    not_confirmed: "Отметить можно только подтверждённую бронь.",
    too_early: "Ещё рано: «Не пришёл» можно отметить через 30 минут после времени брони.",
    too_late: "Срок прошёл: отметить можно в течение 48 часов.",
    seated: "Гости уже за столом.",
    has_order: "По этой брони есть заказ в кассе.",
    already_marked: "У этой брони уже есть отметка.",
    takeaway: "У заказа с собой нет отметок о визите.",
    terms: "Сначала владелец ресторана принимает раздел условий о данных гостей.",
    off: "Отметки о визитах пока выключены.",
    generic: "Не удалось сохранить. Обновите список и попробуйте ещё раз.",
  },
  working: "Сохраняем…",
};

/**
 * Taken from the Russian object, including the nested `removed` and `refused` keys, so a
 * translation that lacks one reason is a type error.
 */
export type VisitMarkTexts = typeof marksRu;

/**
 * Parameter types come from `VisitMarkTexts`, which is why the functions below don't repeat them.
 */
const marksKk: VisitMarkTexts = {
  seat: "Қонақтар келді",
  seatFor: (code) => `Қонақтар келді: ${code}`,
  // The time stands after a colon and needs no case ending, so any clock value fits.
  seated: (time) => `Қонақтар келген уақыт: ${time}`,
  tillSeats: "Қонақтар Tavo кассасында отырғызылады: «Қонақтар келді» белгісі сонда қойылады.",
  noShow: "Келмеді",
  noShowFor: (code) => `Келмеді: ${code}`,
  opensAt: (time) => `Сағат ${time} болғанда «Келмеді» белгісін қоюға болады — бронь уақытынан 30 минут өткен соң.`,
  confirmTitle: "Қонақ келмеді ме?",
  confirmText:
    "Қонақтар келмеген және бронь болдырылмаған болса ғана белгілеңіз. Қонаққа бірден хабарлама барады, ол белгіге дау айта алады. Жалған белгі Tavo Vorodaze шарттарын бұзады.",
  confirmYes: "Белгілеу: келмеді",
  cancel: "Бас тарту",
  // Day and time are separated by a comma, with no word between them as in Russian and English.
  marked: (name, day, time) => `«Келмеді» белгісі: ${name}, ${day}, ${time}.`,
  markedByTeam: (day, time) => `«Келмеді» белгісі: мейрамхананың айтуы бойынша Tavo командасы, ${day}, ${time}.`,
  withdraw: "Қонақтар келген екен",
  withdrawFor: (code) => `Қонақтар келген екен: ${code}`,
  // The end of the period follows a colon, so day and time go in without endings.
  withdrawUntil: (day, time) => `Белгіні алып тастау мерзімі: ${day}, ${time}.`,
  removed: {
    restaurant_withdrew: "Белгі алынды: қонақтар келген екен.",
    restaurant_mistake: "Белгі алынды: қатені мойындадыңыз.",
    no_answer: "Белгі алынды: қонақтың дауына 3 жұмыс күнінде жауап берілмеді.",
    no_written_confirmation: "Белгі алынды: мейрамхана 3 жұмыс күнінде жазбаша растамады.",
    team_decision: "Tavo командасы қараудан кейін белгіні алып тастады.",
  },
  underReview: "Қонақ белгіге дау айтты: қаралып жатқанда ол есептелмейді.",
  disputeTitle: (code, day, time) => `Қонақ ${code} броні бойынша «келмеді» белгісіне дау айтады, ${day} ${time}.`,
  // `by` arrives with its ending already set, as in "30 қарашаны қоса алғанда", and is placed
  // after the dash unchanged.
  disputeDue: (by) => `Жауап беру мерзімі — ${by}: жауап болмаса, белгі алынады.`,
  answerNoShow: "Қонақ келмеді",
  answerMistake: "Қателестік, белгіні алу",
  commentLabel: "Tavo командасына түсініктеме",
  commentHint: "Телефон нөмірлерін жазбаңыз. Қонақтың сөзін сіз көрмейсіз: оны тек Tavo командасы оқиды.",
  answered: "Сіз жауап бердіңіз: қонақ келмеді. Шешімді Tavo командасы қабылдайды.",
  kept: "Қараудан кейін белгі қалады.",
  termsNeeded:
    "«Қонақтар келді» және «Келмеді» мейрамхана иесі қонақтар деректері туралы шарттар бөлімін қабылдағанда пайда болады.",
  refused: {
    not_confirmed: "Расталған броньды ғана белгілеуге болады.",
    too_early: "Әлі ерте: «Келмеді» белгісін бронь уақытынан 30 минут өткен соң қоюға болады.",
    too_late: "Мерзімі өтті: белгіні 48 сағат ішінде қоюға болады.",
    seated: "Қонақтар үстелге отырды.",
    has_order: "Бұл бронь бойынша кассада тапсырыс бар.",
    already_marked: "Бұл броньда белгі бар.",
    takeaway: "Алып кететін тапсырыста келу белгісі болмайды.",
    terms: "Алдымен мейрамхана иесі қонақтар деректері туралы шарттар бөлімін қабылдайды.",
    off: "Келу белгілері әзірге өшірулі.",
    generic: "Сақтау мүмкін болмады. Тізімді жаңартып, қайталап көріңіз.",
  },
  working: "Сақталуда…",
};

/**
 * Same keys and parameter order as the Russian set. The 30 minutes, 48 hours and 3 working days
 * are written into the sentences of each language, so a changed limit means editing all three.
 */
const marksEn: VisitMarkTexts = {
  seat: "Guests arrived",
  seatFor: (code) => `Guests arrived: ${code}`,
  seated: (time) => `Guests arrived at ${time}`,
  tillSeats: "Tavo POS seats the guests: “Guests arrived” is in the till.",
  noShow: "Did not come",
  noShowFor: (code) => `Did not come: ${code}`,
  // As in the other languages, `time` is the opening time itself: "20:00" for a booking at 19:30.
  opensAt: (time) => `“Did not come” can be marked from ${time}, 30 minutes after the booking time.`,
  confirmTitle: "The guest did not come?",
  confirmText:
    "Mark it only if the guests did not come and the booking was not canceled. The guest will be notified at once and can dispute the mark. A false mark breaks the Tavo Vorodaze terms.",
  confirmYes: "Mark: did not come",
  cancel: "Cancel",
  marked: (name, day, time) => `“Did not come” mark: ${name}, ${day} at ${time}.`,
  markedByTeam: (day, time) => `“Did not come” mark: the Tavo team on the restaurant's word, ${day} at ${time}.`,
  withdraw: "The guests did come",
  withdrawFor: (code) => `The guests did come: ${code}`,
  withdrawUntil: (day, time) => `You can remove the mark until ${day}, ${time}.`,
  removed: {
    restaurant_withdrew: "The mark was removed: the guests did come.",
    restaurant_mistake: "The mark was removed: you admitted the mistake.",
    no_answer: "The mark was removed: the guest's dispute had no answer within 3 working days.",
    no_written_confirmation: "The mark was removed: no written confirmation from the restaurant within 3 working days.",
    team_decision: "The Tavo team removed the mark after the review.",
  },
  underReview: "The guest disputed the mark: while the case is open, it does not count.",
  disputeTitle: (code, day, time) => `The guest disputes the “did not come” mark on booking ${code}, ${day} ${time}.`,
  // With "by the end of 19 November" this reads "Answer by the end of 19 November: without an
  // answer the mark is removed."
  disputeDue: (by) => `Answer ${by}: without an answer the mark is removed.`,
  answerNoShow: "The guest did not come",
  answerMistake: "Our mistake, remove the mark",
  commentLabel: "Comment for the Tavo team",
  commentHint: "No phone numbers. You don't see the guest's words: only the Tavo team reads them.",
  answered: "You answered: the guest did not come. The Tavo team decides.",
  kept: "After the review the mark stays.",
  termsNeeded:
    "“Guests arrived” and “Did not come” appear once the restaurant's owner accepts the terms section on guests' data.",
  refused: {
    not_confirmed: "Only a confirmed booking can be marked.",
    too_early: "Too early: “Did not come” can be marked 30 minutes after the booking time.",
    too_late: "Too late: a mark can be set within 48 hours.",
    seated: "The guests have been seated.",
    has_order: "The booking has an order in the till.",
    already_marked: "This booking has a mark already.",
    takeaway: "A takeaway has no visit marks.",
    terms: "First the restaurant's owner accepts the terms section on guests' data.",
    off: "Visit marks are off for now.",
    generic: "Couldn't save. Refresh the list and try again.",
  },
  working: "Saving…",
};

/**
 * `byLastDay` sits beside the texts because it makes a phrase that goes into one of them, through
 * `answerBy` and then `disputeDue`.
 */
type VisitMarksCopy = { vorodaze: VisitMarkTexts; byLastDay: (day: string) => string };

/**
 * Each phrase includes the day it names, so it must get the last whole day and not the deadline's
 * own date. For a deadline at midnight starting 20 November, `lastDay` gives the 19th; passing the
 * 20th would promise a day too many. Kazakh asks for the accusative because "қоса алғанда" needs
 * it: 30 November becomes "30 қарашаны қоса алғанда".
 */
export const visitMarksCopy: Record<Locale, VisitMarksCopy> = {
  ru: { vorodaze: marksRu, byLastDay: (day) => `до ${dayMonthLabel(day, "ru")} включительно` },
  kk: { vorodaze: marksKk, byLastDay: (day) => `${dayMonthLabel(day, "kk", "accusative")} қоса алғанда` },
  en: { vorodaze: marksEn, byLastDay: (day) => `by the end of ${dayMonthLabel(day, "en")}` },
};

/**
 * The signal texts are a set of their own, so `signalLines` can take just these as its `copy`
 * argument.
 */
const signalsRu = {
  // Used both as the badge text and as the bold line in the signals box, so it has to make sense
  // alone and stay short.
  approaching: (time: string) => `Гость подходит · нажал в ${time}`,
  risk: "Начать раньше: на ваш риск.",
  coming: "Ответил на напоминание: приду.",
  noAnswer: "На напоминание не ответил.",
  kitchen: (time: string) => `Блюда на кухне с ${time}.`,
  // Shown in `NoShowQuestion` before the mark is sent, so it speaks of what will happen to the
  // mark.
  markApproach: (time: string) =>
    `Гость сообщил, что подходит, в ${time}. Отметка уйдёт на разбор команде Tavo и не будет учитываться до его конца.`,
  // Takes the place of `disputeTitle` for a dispute with the channel "approach", with the same
  // order of code, day and time.
  disputeApproach: (code: string, day: string, time: string) =>
    `Гость нажимал «Я подхожу» по брони ${code} (${day}, ${time}): отметка на разборе команды Tavo.`,
};

/**
 * Both the Kazakh and the English signal texts are held to this shape.
 */
export type VisitSignalTexts = typeof signalsRu;

/**
 * The `vorodaze` level gives the same way in as `visitMarksCopy[locale].vorodaze`.
 */
type VisitSignalsCopy = { vorodaze: VisitSignalTexts };

/**
 * Typed as a record over `Locale`, so a new locale won't compile until its signal texts are added.
 */
export const visitSignalsCopy: Record<Locale, VisitSignalsCopy> = {
  ru: { vorodaze: signalsRu },
  kk: {
    vorodaze: {
      approaching: (time) => `Қонақ жақындап қалды · ${time}-де басты`,
      risk: "Ертерек бастау: өз тәуекеліңізге.",
      coming: "Еске салуға жауап берді: келемін.",
      noAnswer: "Еске салуға жауап бермеді.",
      kitchen: (time) => `Тағамдар ${time}-ден бері ас үйде.`,
      markApproach: (time) =>
        `Қонақ ${time}-де жақындап қалғанын хабарлады. Белгі Tavo командасының қарауына кетеді және ол аяқталғанша есептелмейді.`,
      // Day and time stand in brackets after the code, so they need no endings.
      disputeApproach: (code, day, time) =>
        `Қонақ ${code} брондауы бойынша «Жақындап қалдым» дегенді басқан (${day}, ${time}): белгіні Tavo командасы қарап жатыр.`,
    },
  },
  en: {
    vorodaze: {
      approaching: (time) => `The guest is nearly there · tapped at ${time}`,
      risk: "Starting early is at your own risk.",
      coming: "Answered the reminder: I’ll come.",
      noAnswer: "Did not answer the reminder.",
      kitchen: (time) => `The dishes are in the kitchen since ${time}.`,
      // `time` is when the guest tapped, not the booking time; `NoShowQuestion` formats it with
      // `almatyTime`.
      markApproach: (time) =>
        `The guest said they were nearly there at ${time}. The mark goes to the Tavo team for review and does not count until it ends.`,
      // Here `time` is the booking time, unlike in `markApproach`, because the panel passes
      // `booking_time`.
      disputeApproach: (code, day, time) =>
        `The guest tapped “I’m nearly there” for booking ${code} (${day}, ${time}): the Tavo team reviews the mark.`,
    },
  },
};
