/*
 * Holds the texts of the serving form in three languages. Four phrases are taken from the card's
 * texts through shared, so the card and the form can't drift apart on them. The Russian object
 * fixes the type that the Kazakh and English ones must fill. Both modules export a
 * servingAgreementCopy, hence the alias on import: the card's one words the entry and the history,
 * the one here the form.
 */
import type { Locale } from "../../core/i18n/locale";
import { servingAgreementCopy as cardCopy } from "./servingCopy";

/** What the card says in the same words. */
function shared(locale: Locale) {
  // Picks four keys instead of spreading the whole card object, so open, change or history don't
  // enter the form's type. It runs while this module loads, so servingCopy must not import from
  // here, or cardCopy could be read before it is set.
  const { agreed, plan, retained, pending } = cardCopy[locale];
  return { agreed, plan, retained, pending };
}

/**
 * The spread comes first, so a key of the same name added below would win over the card's wording.
 */
const ru = {
  ...shared("ru"),
  title: "Согласование подачи",
  hint: "Для всего предзаказа или отдельных подач. Гость должен принять план в «Моих бронированиях». Согласование не запускает приготовление по таймеру.",
  error:
    "Действие не выполнено. Обновите бронирование: предложение или статус могли измениться; время должно быть внутри визита.",
  uncertain: "Ответ не получен. Повторите тот же запрос, чтобы узнать результат; выбор пока заблокирован.",
  proposed: "Предложение сохранено. Ожидается ответ гостя.",
  retry: "Повторить тот же запрос",
  waiting: "Сохраняем…",
  closed: "Согласование доступно только до начала подтверждённого визита.",
  changeHint: "Предложите новое время внутри того же визита. Перенос действует только после принятия гостем.",
  choose: "Время относительно начала визита",
  byCourse: "Распределить по подачам",
  together: "Подать всё вместе",
  arrival: "К началу визита",
  // Gets the offset in minutes. Zero has its own text in arrival, and offsetText chooses between
  // the two.
  after: (minutes: number) => `Через ${minutes} мин после начала визита`,
  courseHint:
    "Выберите время для каждой позиции. Несколько порций можно разделить между подачами. Позиции с одинаковым временем подаются вместе.",
  splitPortions: "Разделить порции",
  wholeLine: "Подать позицию целиком",
  splitHint: "Уменьшите количество в одной подаче и добавьте его в другую. Добавки сохраняются на каждой порции.",
  // Gets what is left, not what is placed: a dish of 4 with 3 placed calls remaining(1).
  remaining: (portions: number) => `Не распределено порций: ${portions}`,
  // The number stands after the noun, which spares the Russian text its plural forms: it reads
  // right for 1, 2 and 5.
  portions: (portions: number) => `Порций: ${portions}`,
  incomplete: "Распределите все порции перед отправкой плана.",
  sameTime: "Этот план подачи уже согласован. Измените время или распределение блюд.",
  send: "Предложить время",
  sendChange: "Предложить перенос",
  sendPlan: "Предложить план подачи",
  refresh: "Обновить бронирование",
};

/**
 * Inferred from ru with the shared keys included, so the compiler demands a text added there from
 * kk and en too.
 */
export type ServingAgreementTexts = typeof ru;

/**
 * The annotation gives the functions below their parameter types and reports a missing or misspelt
 * key here.
 */
const kk: ServingAgreementTexts = {
  ...shared("kk"),
  title: "Ұсыну уақытын келісу",
  hint: "Бүкіл алдын ала тапсырыс немесе жеке ұсыну кезеңдері үшін. Қонақ жоспарды «Менің броньдарым» бөлімінде қабылдауы керек. Келісу тағам әзірлеуді таймермен іске қоспайды.",
  error:
    "Әрекет орындалмады. Броньды жаңартыңыз: ұсыныс немесе күй өзгеруі мүмкін; уақыт сапар аралығында болуы керек.",
  uncertain: "Жауап алынбады. Нәтижені білу үшін сол сұрауды қайталаңыз; таңдау әзірге бұғатталған.",
  proposed: "Ұсыныс сақталды. Қонақтың жауабы күтілуде.",
  retry: "Сол сұрауды қайталау",
  waiting: "Сақталуда…",
  closed: "Келісу расталған сапар басталғанға дейін ғана қолжетімді.",
  changeHint: "Сол сапар аясында жаңа уақыт ұсыныңыз. Ауыстыру қонақ қабылдағаннан кейін ғана күшіне енеді.",
  choose: "Сапар басталуына қатысты уақыт",
  byCourse: "Ұсыну кезеңдеріне бөлу",
  together: "Барлығын бірге ұсыну",
  arrival: "Сапардың басталуына",
  after: (minutes) => `Сапар басталғаннан кейін ${minutes} минуттан соң`,
  courseHint:
    "Әр позиция үшін уақыт таңдаңыз. Бірнеше порцияны ұсыну кезеңдеріне бөлуге болады. Уақыты бірдей позициялар бірге ұсынылады.",
  splitPortions: "Порцияларды бөлу",
  wholeLine: "Позицияны толық ұсыну",
  splitHint: "Бір ұсынудағы санды азайтып, басқасына қосыңыз. Қоспалар әр порцияда сақталады.",
  remaining: (portions) => `Бөлінбеген порциялар: ${portions}`,
  portions: (portions) => `Порциялар: ${portions}`,
  incomplete: "Жоспарды жібермес бұрын барлық порцияларды бөліңіз.",
  sameTime: "Бұл ұсыну жоспары келісілген. Уақытты немесе тағамдардың бөлінуін өзгертіңіз.",
  send: "Уақыт ұсыну",
  sendChange: "Уақытты ауыстыруды ұсыну",
  sendPlan: "Ұсыну жоспарын ұсыну",
  refresh: "Броньды жаңарту",
};

/**
 * error and uncertain are separate cases: with uncertain the outcome is unknown, so the text asks
 * for the same request again and not for a new choice.
 */
const en: ServingAgreementTexts = {
  ...shared("en"),
  title: "Serving time",
  hint: "For the whole preorder or for separate courses. The guest has to accept the plan in “My bookings”. Agreeing on a time doesn't start cooking on a timer.",
  error:
    "The action failed. Refresh the booking: the proposal or status may have changed; the time must fall within the visit.",
  uncertain: "No response received. Repeat the same request to find out the result; choices are locked for now.",
  proposed: "Proposal saved. Waiting for the guest's reply.",
  retry: "Repeat the same request",
  waiting: "Saving…",
  closed: "Serving can only be arranged before the confirmed visit starts.",
  changeHint: "Propose a new time within the same visit. The change takes effect only once the guest accepts it.",
  choose: "Time from the start of the visit",
  byCourse: "Serve in courses",
  together: "Serve everything together",
  arrival: "At the start of the visit",
  after: (minutes) => `${minutes} min after the visit starts`,
  courseHint:
    "Choose a time for each item. Several portions can be split across courses. Items with the same time are served together.",
  splitPortions: "Split portions",
  wholeLine: "Serve the whole item at once",
  splitHint: "Lower the quantity in one course and add it to another. Add-ons stay with each portion.",
  // Like the Russian, puts the number last, so 1 and 3 need no singular or plural.
  remaining: (portions) => `Portions not assigned: ${portions}`,
  portions: (portions) => `Portions: ${portions}`,
  incomplete: "Assign all portions before sending the plan.",
  sameTime: "This serving plan is already agreed. Change the time or how the dishes are split.",
  send: "Propose time",
  sendChange: "Propose a new time",
  sendPlan: "Propose serving plan",
  refresh: "Refresh booking",
};

/**
 * Keyed by Locale, so a new language must be added before this compiles.
 */
export const servingAgreementCopy: Record<Locale, ServingAgreementTexts> = { ru, kk, en };
