/*
 * Holds the wording for takeaway orders in three languages, looked up by locale. The Russian texts
 * set the type that the Kazakh and English ones must match.
 */
import type { Locale } from "../../core/i18n/locale";

const ru = {
  pickedUp: "Заберут",
  kind: "Заказ",
  accept: "Принять заказ",
  // Repeats the words of `accept` before the code, so the two should be changed together.
  acceptFor: (code: string) => `Принять заказ: ${code}`,
  hint: "Гость заберёт заказ сам и оплатит при получении. Принятый заказ пробейте на кассе Tavo: «Брони из Tavo сегодня» → «Пробить».",
  note: "Tavo POS: заказ с собой откроется с этими блюдами, когда в кассе нажмут «Пробить».",
};

export type TakeawayTexts = typeof ru;

/**
 * Each language quotes the till's button in both `hint` and `note` («Пробить», «Өткізу», “Ring
 * up”), so renaming it there means changing both.
 */
export const takeawayVorodazeCopy: Record<Locale, TakeawayTexts> = {
  ru,
  kk: {
    pickedUp: "Алып кетеді",
    kind: "Тапсырыс",
    accept: "Растау",
    acceptFor: (code) => `Тапсырысты растау: ${code}`,
    hint: "Қонақ тапсырысты өзі алып кетіп, алған кезде төлейді. Расталған тапсырысты Tavo кассасында өткізіңіз: «Tavo-дан бүгінгі броньдар» → «Өткізу».",
    note: "Tavo POS: кассада «Өткізу» басылғанда, алып кететін тапсырыс осы тағамдармен ашылады.",
  },
  en: {
    pickedUp: "Pick-up",
    kind: "Order",
    accept: "Accept order",
    acceptFor: (code) => `Accept order: ${code}`,
    hint: "The guest picks the order up and pays on pick-up. Ring the accepted order up at the Tavo till: “Tavo bookings today” → “Ring up”.",
    note: "Tavo POS: the takeaway order opens with these dishes when the till presses “Ring up”.",
  },
};
