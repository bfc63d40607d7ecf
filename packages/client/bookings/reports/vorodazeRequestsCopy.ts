/*
 * Holds the wording of a report on how a venue answers booking requests, in Russian, Kazakh and
 * English. The Russian object sets the shape, and its inferred type makes the compiler demand the
 * same keys and compatible functions from the other two. Plain strings stand as they are, while
 * the functions put ready counts and formatted values into a sentence. Nothing here counts, rounds
 * or formats, so the caller has to supply figures that fit the claims in the wording.
 */
import type { Locale } from "../../core/i18n/locale";

const ru = {
  title: "Как вы отвечаете на заявки",
  // Both ends arrive as finished strings. The text promises full days in Almaty time, so the
  // caller must cut the period at Almaty midnights for it to be true.
  period: (first: string, last: string) => `${first} — ${last}, полные дни по времени Алматы`,
  loading: "Загрузка заявок…",
  loadError: "Не удалось загрузить заявки.",
  retry: "Повторить",
  empty: "За этот период заявок не было.",
  requests: "Заявок за период",
  previous: (count: number) => `в прошлом периоде: ${count}`,
  median: "Медиана времени до ответа",
  // Takes a string, so rounding and the decimal mark must be settled before the call.
  minutes: (value: string) => `${value} мин`,
  noAnswer: "Ответов за период нет — время не считается.",
  // The 15 is part of the text in all three languages, so a changed limit in the count needs a
  // change here, in kk and in en. quick(7, 9) reads as 7 of 9.
  quick: (within: number, answered: number) => `Ответили за 15 минут: ${within} из ${answered}`,
  // The value must be the 90th percentile, as the words fix the share at 9 in 10.
  p90: (value: string) => `9 из 10 ответов — не дольше ${value} мин`,
  // measured is the part and requests the whole: measured(8, 10) says the time is known for 8 of
  // 10.
  measured: (measured: number, requests: number) =>
    `Время ответа известно для ${measured} из ${requests} заявок: история заявок записывается с 29 сентября 2026.`,
  pending: "Ждут ответа сейчас",
  expired: "Истекли без ответа",
  expiredHint: "Заявка ждала ответа дольше срока и закрылась сама — гость получил отказ.",
  declined: "Отклонены вами",
  reasons: {
    no_tables: "нет мест",
    cannot_prepare: "не успеваем приготовить",
    other: "другая причина",
    unspecified: "без причины",
  },
  cancelled: "Отменены гостем",
  completed: "Отмечены выполненными",
  definitions:
    "Считаются заявки, созданные за период, в любом нынешнем статусе. Ответ — подтверждение или отказ в кабинете или в Telegram. Только данные вашего заведения.",
};

/**
 * The strings widen to string, so translations may differ in words but not in keys, the nested
 * reasons included.
 */
export type RequestsCopy = typeof ru;

/**
 * A new Locale fails to compile until its texts are added. The parameter types in kk and en come
 * from RequestsCopy.
 */
export const vorodazeRequestsCopy: Record<Locale, RequestsCopy> = {
  ru,
  kk: {
    title: "Өтінімдерге қалай жауап бересіз",
    period: (first, last) => `${first} — ${last}, Алматы уақыты бойынша толық күндер`,
    loading: "Өтінімдер жүктелуде…",
    loadError: "Өтінімдерді жүктеу мүмкін болмады.",
    retry: "Қайталау",
    empty: "Бұл кезеңде өтінім болған жоқ.",
    requests: "Кезеңдегі өтінімдер",
    previous: (count) => `өткен кезеңде: ${count}`,
    median: "Жауапқа дейінгі уақыттың медианасы",
    minutes: (value) => `${value} мин`,
    noAnswer: "Кезеңде жауап жоқ — уақыт есептелмейді.",
    quick: (within, answered) => `15 минут ішінде жауап берілді: ${within} / ${answered}`,
    p90: (value) => `10 жауаптың 9-ы — ${value} минуттан аспайды`,
    // Kazakh names the whole first: measured(8, 10) prints 10 before 8, though the arguments keep
    // their order.
    measured: (measured, requests) =>
      `Жауап уақыты ${requests} өтінімнің ${measured}-і үшін белгілі: өтінімдер тарихы 2026 жылғы 29 қыркүйектен бастап жазылады.`,
    pending: "Қазір жауап күтуде",
    expired: "Жауапсыз мерзімі өтті",
    expiredHint: "Өтінім мерзімнен ұзақ жауап күтіп, өзі жабылды — қонақ бас тарту алды.",
    declined: "Сіз қабылдамадыңыз",
    reasons: {
      no_tables: "орын жоқ",
      cannot_prepare: "дайындап үлгермейміз",
      other: "басқа себеп",
      unspecified: "себепсіз",
    },
    cancelled: "Қонақ болдырмады",
    completed: "Орындалды деп белгіленді",
    definitions:
      "Кезеңде жасалған өтінімдер кез келген қазіргі мәртебеде есептеледі. Жауап — кабинетте немесе Telegram-да растау не бас тарту. Тек сіздің мекемеңіздің деректері.",
  },
  en: {
    title: "How you answer requests",
    period: (first, last) => `${first} — ${last}, full days in Almaty time`,
    loading: "Loading requests…",
    loadError: "Couldn't load requests.",
    retry: "Retry",
    empty: "No requests in this period.",
    requests: "Requests in the period",
    previous: (count) => `previous period: ${count}`,
    median: "Median time to answer",
    minutes: (value) => `${value} min`,
    noAnswer: "No answers in this period — no time is counted.",
    quick: (within, answered) => `Answered within 15 minutes: ${within} of ${answered}`,
    p90: (value) => `9 in 10 answers took ${value} min or less`,
    measured: (measured, requests) =>
      `Time to answer is known for ${measured} of ${requests} requests: request history is recorded since 29 September 2026.`,
    pending: "Waiting for an answer now",
    expired: "Expired unanswered",
    expiredHint: "The request waited past its term and closed on its own — the guest was declined.",
    declined: "Declined by you",
    reasons: {
      no_tables: "no tables",
      cannot_prepare: "can't prepare in time",
      other: "other reason",
      unspecified: "no reason",
    },
    cancelled: "Cancelled by the guest",
    completed: "Marked as completed",
    definitions:
      "Counts requests created in the period, in any current status. An answer is a confirmation or a decline in the cabinet or in Telegram. Your venue's data only.",
  },
};
