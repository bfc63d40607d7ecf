/*
 * Holds serving texts in three languages and two groups: the guest's wish with the word for a
 * course, and the agreement between venue and guest. In both, the Russian object gives the type
 * that the other languages must match. The form's own texts borrow some of the agreement phrases,
 * so a change of wording here shows there too.
 */
import type { Locale } from "../../core/i18n/locale";

/**
 * pending here belongs to the guest's wish; agreementRu has a pending of its own for a proposal
 * awaiting a reply. course is the first word of a heading, which ServingCourses joins with a
 * number and a time, as in "Course 2:" before the moment.
 */
const wishRu = {
  saved: "Желаемая подача",
  pending: "Пожелание гостя. Подтверждение стола или приём кассой не подтверждает время подачи.",
  unset: "Время подачи не выбрано. Согласуйте его с рестораном.",
  timezone: "Алматы",
  course: "Подача",
};

/** A guest's wish for the serving time, and the words for the courses of a plan. */
export const servingCopy: Record<Locale, typeof wishRu> = {
  ru: wishRu,
  kk: {
    saved: "Қалаған ұсыну уақыты",
    pending: "Қонақтың тілегі. Үстелдің расталуы немесе кассаның қабылдауы тағам ұсыну уақытын растамайды.",
    unset: "Тағам ұсыну уақыты таңдалмаған. Оны мейрамханамен келісіңіз.",
    timezone: "Алматы",
    course: "Ұсыну",
  },
  en: {
    saved: "Preferred serving",
    pending:
      "The guest's preference. A confirmed table or the POS accepting the order doesn't confirm the serving time.",
    unset: "No serving time chosen. Arrange it with the restaurant.",
    timezone: "Almaty",
    course: "Course",
  },
};

/**
 * agreed names a single time and plan a serving by courses; ServingAgreement picks between them by
 * whether the agreed proposal has courses. LazyServingAgreement shows open before the first
 * agreement and change after it. The form reads agreed, plan, retained and pending as well, so
 * renaming one of them breaks its shared function.
 */
const agreementRu = {
  open: "Согласовать подачу",
  change: "Перенести время подачи",
  agreed: "Последнее согласованное время подачи",
  plan: "Последний согласованный план подачи",
  retained: "До принятия переноса гостем сохраняется прежнее согласованное время.",
  history: "История согласования подачи",
  pending: "Ресторан предложил — ожидается ответ гостя",
  accepted: "Согласовано рестораном и гостем",
  declined: "Гость отклонил время",
  superseded: "Предложение относится к прежнему составу",
  closedUnanswered: "Бронь закрыта — ответа не было",
  previous: "Прежнее согласование",
};

/** The way into the serving agreement and its history on the card; the form has texts of its own. */
export const servingAgreementCopy: Record<Locale, typeof agreementRu> = {
  ru: agreementRu,
  kk: {
    open: "Ұсыну уақытын келісу",
    change: "Ұсыну уақытын ауыстыру",
    agreed: "Соңғы келісілген ұсыну уақыты",
    plan: "Соңғы келісілген ұсыну жоспары",
    retained: "Қонақ уақытты ауыстыруды қабылдағанша бұрынғы келісілген уақыт сақталады.",
    history: "Ұсыну уақытын келісу тарихы",
    pending: "Мейрамхана ұсынды — қонақтың жауабы күтілуде",
    accepted: "Мейрамхана мен қонақ келісті",
    declined: "Қонақ уақытты қабылдамады",
    superseded: "Ұсыныс бұрынғы құрамға қатысты",
    closedUnanswered: "Бронь жабылды — жауап болмады",
    previous: "Бұрынғы келісім",
  },
  en: {
    open: "Arrange serving",
    change: "Reschedule serving",
    agreed: "Latest agreed serving time",
    plan: "Latest agreed serving plan",
    retained: "Until the guest accepts the new time, the previously agreed time stays in effect.",
    history: "Serving time history",
    pending: "Proposed by the restaurant — waiting for the guest's reply",
    accepted: "Agreed by the restaurant and the guest",
    declined: "The guest declined the time",
    superseded: "This proposal was for the previous order items",
    closedUnanswered: "Booking closed — no reply",
    previous: "Previously agreed",
  },
};
