/*
 * Gathers the wording of the venue's promotion card and request form in three languages, on top of
 * the figures wording. The Russian object is the model: its inferred type is what the Kazakh and
 * English ones must satisfy, so a key is added there first. `campaignStanding` picks one language
 * and fills in the dates and the last state. Texts that depend on whether “For you” is on offer
 * are functions of `solo`.
 */
import type { Locale } from "../../core/i18n/locale";
import { campaignFiguresCopy } from "./campaignFiguresCopy";

/**
 * The figures wording is spread first, so a key added below under one of its names would silently
 * replace it.
 */
const ru = {
  ...campaignFiguresCopy.ru,
  promotion: "Продвижение",
  title: "Продвижение в колодах",
  // The `: string` is needed: without it the return type would be the union of these two Russian
  // sentences, and no translation would fit `PromotionCopy`.
  pitch: (solo: boolean): string =>
    solo
      ? "Карточка заведения с пометкой «Реклама» появляется третьей в колоде группы или в «Для вас», если место подходит по поводу, бюджету и району."
      : "Карточка заведения с пометкой «Реклама» появляется третьей в колоде группы, если место подходит группе по поводу, бюджету и району.",
  request: "Оставить заявку",
  loading: "Загрузка продвижения…",
  loadError: "Не удалось загрузить продвижение.",
  requestedTitle: "Заявка отправлена",
  // The date arrives already worded, or as a dash when the campaign has none.
  requestedBody: (date: string) => `Отправлена ${date}. Команда Tavo свяжется с вами и включит продвижение.`,
  runningTitle: "Продвижение идёт",
  runningUntil: (date: string) => `До ${date}.`,
  // Takes a phrase from `states` below, which is why those phrases start in lower case and have no
  // full stop. Its keys must cover the states other than requested and running, since
  // `campaignStanding` looks them up by state.
  lastCampaign: (state: string) => `Последняя кампания: ${state}.`,
  states: {
    declined: "заявка отклонена",
    ended: "завершена по сроку",
    limit_reached: "лимит включений исчерпан",
    stopped: "остановлена командой Tavo",
  },
  surfacesTitle: "Где показывать",
  surfaceLabels: { group: "Колоды групп", solo: "«Для вас»" },
  surfaceHints: {
    group: "2–8 человек выбирают вместе; одно включение на группу.",
    solo: "Личная колода одного гостя с профилем Tavo; одна и та же реклама в «Для вас» — не чаще раза в сутки.",
  },
  surfacesNone: "Выберите хотя бы одно место показа.",
  formTitle: "Заявка на продвижение",
  close: "Закрыть",
  rulesTitle: "Как это работает",
  // Only the third of the five entries depends on `solo`. The type is a plain list of strings, so
  // the compiler won't notice a language with an entry too few. The figures in the texts, such as
  // 10 regular cards or one second, are literal and have to be changed in all three languages
  // together.
  rules: (solo: boolean) => [
    "Одна карточка с пометкой «Реклама» на колоду и не чаще одной на 10 обычных карточек; в маленькой колоде рекламы нет.",
    "Реклама не меняет голоса и не гарантирует, что место выберут.",
    solo
      ? "Включение — карточка с пометкой в колоде: при старте выбора группы (одно на группу, сколько бы ни было участников) или при выдаче «Для вас». Лимит тратит только включение."
      : "Включение — карточка с пометкой в колоде группы при старте выбора (одно на группу, сколько бы ни было участников). Лимит тратит только включение.",
    "Просмотр — карточка была верхней в колоде и видна хотя бы наполовину не меньше секунды, пока приложение открыто; в группе каждый участник — отдельный просмотр. О просмотре сообщает приложение гостя: при плохой связи часть сообщений может не дойти.",
    "Цены и условия обсуждаются с командой Tavo; оплаты в приложении нет.",
  ],
  plansTitle: "Пакет",
  // The limit comes as formatted text, the days as a bare number. The word "дней" agrees with 30,
  // the duration of both packages; 1 or 22 would need another form.
  planLimit: (limit: string, days: number) => `До ${limit} включений за ${days} дней`,
  send: "Отправить заявку",
  sendError: "Не удалось отправить заявку. Повторите действие.",
  alreadyOpen: "У заведения уже есть заявка или идущая кампания.",
  forbidden: "Нет доступа к этому заведению.",
  rateLimited: "Слишком много запросов. Повторите чуть позже.",
};

/**
 * Taken from the Russian object, so a key missing from a translation, or an unknown one written in
 * it, fails to compile.
 */
export type PromotionCopy = typeof ru;

/**
 * Parameters need no annotations here or in English, because `PromotionCopy` supplies their types.
 */
const kk: PromotionCopy = {
  ...campaignFiguresCopy.kk,
  promotion: "Жылжыту",
  title: "Колодаларда жылжыту",
  // Both variants put the matching condition first and the card after it, as Kazakh word order
  // asks.
  pitch: (solo) =>
    solo
      ? "Орын себебі, бюджеті және ауданы бойынша сай келсе, «Жарнама» белгісі бар мекеме карточкасы топ колодасында немесе «Сізге арналған» бөлімінде үшінші болып шығады."
      : "Орын топқа себебі, бюджеті және ауданы бойынша сай келсе, «Жарнама» белгісі бар мекеме карточкасы топ колодасында үшінші болып шығады.",
  request: "Өтінім қалдыру",
  loading: "Жылжыту жүктелуде…",
  loadError: "Жылжытуды жүктеу мүмкін болмады.",
  requestedTitle: "Өтінім жіберілді",
  // The date opens the sentence and must be in the locative, the case `campaignStanding` requests
  // for it.
  requestedBody: (date) => `${date} жіберілді. Tavo командасы сізбен хабарласып, жылжытуды қосады.`,
  runningTitle: "Жылжыту жүріп жатыр",
  // "дейін" governs the dative, so a date in the form used for `requestedBody` would be
  // ungrammatical here.
  runningUntil: (date) => `${date} дейін.`,
  lastCampaign: (state) => `Соңғы науқан: ${state}.`,
  states: {
    declined: "өтінім қабылданбады",
    ended: "мерзімі аяқталды",
    limit_reached: "қосылым лимиті таусылды",
    stopped: "Tavo командасы тоқтатты",
  },
  surfacesTitle: "Қайда көрсету керек",
  surfaceLabels: { group: "Топ колодалары", solo: "«Сізге арналған»" },
  surfaceHints: {
    group: "2–8 адам бірге таңдайды; бір топқа бір қосылым.",
    solo: "Tavo профилі бар бір қонақтың жеке колодасы; бір жарнама мұнда тәулігіне бір реттен жиі шықпайды.",
  },
  surfacesNone: "Кемінде бір көрсету орнын таңдаңыз.",
  formTitle: "Жылжытуға өтінім",
  close: "Жабу",
  rulesTitle: "Бұл қалай жұмыс істейді",
  // Keeps the order of the Russian entries, with the `solo` variant again in third place.
  rules: (solo) => [
    "Бір колодада «Жарнама» белгісі бар бір карточка болады және ол 10 қарапайым карточкаға бір реттен жиі шықпайды; шағын колодада жарнама жоқ.",
    "Жарнама дауыстарды өзгертпейді және орынның таңдалатынына кепілдік бермейді.",
    solo
      ? "Қосылым — колодадағы белгісі бар карточка: топ таңдауды бастағанда (қатысушы санына қарамай, бір топқа біреу) немесе «Сізге арналған» ұсынылғанда. Лимит тек қосылымға жұмсалады."
      : "Қосылым — таңдау басталғанда топ колодасына түскен белгісі бар карточка (қатысушы санына қарамай, бір топқа біреу). Лимит тек қосылымға жұмсалады.",
    "Қаралым — қолданба ашық тұрғанда карточка колоданың үстінде болып, кемінде жартысы бір секундтан кем емес көрінді; топта әр қатысушы — жеке қаралым. Қаралым туралы қонақтың қолданбасы хабарлайды: байланыс нашар болса, кейбір хабар жетпеуі мүмкін.",
    "Бағалар мен шарттар Tavo командасымен келісіледі; қолданбада төлем жоқ.",
  ],
  plansTitle: "Пакет",
  // The sentence names the days before the limit, while the arguments stay in the order limit,
  // days. Swapping them to match the words would reverse the numbers for callers.
  planLimit: (limit, days) => `${days} күнде ${limit} қосылымға дейін`,
  send: "Өтінімді жіберу",
  sendError: "Өтінімді жіберу мүмкін болмады. Қайталап көріңіз.",
  alreadyOpen: "Мекеменің өтінімі немесе жүріп жатқан науқаны бар.",
  forbidden: "Бұл мекеме сізге қолжетімсіз.",
  rateLimited: "Сұрау саны тым көп. Сәл кейінірек қайталаңыз.",
};

/**
 * The figures wording spread here brings the English `count`, which groups digits with commas.
 */
const en: PromotionCopy = {
  ...campaignFiguresCopy.en,
  promotion: "Promotion",
  title: "Promotion in decks",
  // With `solo` the text says "the occasion" instead of "the group's occasion", since the match
  // then also applies to a guest choosing alone.
  pitch: (solo) =>
    solo
      ? "Your venue's card with the «Ad» label appears third in a group's deck or in “For you” when the venue matches the occasion, budget and district."
      : "Your venue's card with the «Ad» label appears third in a group's deck when the venue matches the group's occasion, budget and district.",
  request: "Request promotion",
  loading: "Loading promotion…",
  loadError: "Couldn't load promotion.",
  requestedTitle: "Request sent",
  // English dates take no case ending, so the label fits as it comes.
  requestedBody: (date) => `Sent ${date}. The Tavo team will contact you and switch the promotion on.`,
  runningTitle: "Promotion is running",
  runningUntil: (date) => `Until ${date}.`,
  // For `limit_reached` this reads "Last campaign: placement limit reached."
  lastCampaign: (state) => `Last campaign: ${state}.`,
  states: {
    declined: "request declined",
    ended: "ended on schedule",
    limit_reached: "placement limit reached",
    stopped: "stopped by the Tavo team",
  },
  surfacesTitle: "Where to show it",
  surfaceLabels: { group: "Group decks", solo: "“For you”" },
  surfaceHints: {
    group: "2–8 people choose together; one placement per group.",
    solo: "One guest's personal deck, guests with a Tavo profile only; the same ad in “For you” at most once a day.",
  },
  surfacesNone: "Choose at least one place to show it.",
  formTitle: "Promotion request",
  close: "Close",
  rulesTitle: "How it works",
  // The third entry explains what uses up the limit and mentions “For you” only when `solo` is
  // true, in step with `pitch`.
  rules: (solo) => [
    "One card labelled «Ad» per deck and at most one per 10 regular cards; small decks carry no ads.",
    "Ads don't change votes or guarantee that your venue is picked.",
    solo
      ? "A placement is the labelled card in a deck: when a group starts choosing (one per group, however many people are in it) or when “For you” is dealt. Only placements count towards the limit."
      : "A placement is the labelled card in a group's deck when the choice starts (one per group, however many people are in it). Only placements count towards the limit.",
    "A view means the card was on top of the deck, at least half visible for at least a second, with the app open; in a group each participant is a separate view. The guest's app reports it, and with a poor connection some reports may not arrive.",
    "Prices and terms are agreed with the Tavo team; there's no payment in the app.",
  ],
  plansTitle: "Package",
  // For the first package, "2,000" and 30 give "Up to 2,000 placements over 30 days".
  planLimit: (limit, days) => `Up to ${limit} placements over ${days} days`,
  send: "Send request",
  sendError: "Couldn't send the request. Try again.",
  alreadyOpen: "The venue already has a request or a running campaign.",
  forbidden: "You don't have access to this venue.",
  rateLimited: "Too many requests. Try again shortly.",
};

/**
 * Indexed by locale, so a new `Locale` member without its own wording stops the build.
 */
export const vorodazePromotionCopy: Record<Locale, PromotionCopy> = { ru, kk, en };
