/*
 * Writes the till's figures for a period into one sheet for the accountant, in Russian, Kazakh or
 * English. The request is read and its days checked before the checks are fetched. The summary,
 * days, payments, dishes and single checks are all drawn from that one list, so they agree with
 * each other; the shifts are fetched apart. Sums are kept in hundredths and turned into tenge only
 * as they are written.
 */
import type { ExportLink } from "../../../client/core/api/common";
import { isDay } from "../../../client/core/time/almaty";
import { almatyClock } from "../../almaty";
import type { PlaceCall } from "../../area";
import { preparedFile } from "../../files/preparedFile";
import { Refusal } from "../../Refusal";
import { oneOf, record, text } from "../../read";
import { groupBy } from "../../sums";
import { checksOf, shiftsOf } from "../../till/history/historyOf";
import type { Order } from "../../till/history/records";
import { dishesOf, methodsOf, refundsOf, salesOf } from "../../till/history/salesOf";

/**
 * Each text is split at the bars into the cells of a heading, so its parts must match the rows
 * below in number and order, in all three languages.
 */
const HEADS = {
  ru: {
    summary: "Итоги периода|Чеки|Продажи|Возвраты",
    days: "День|Чеки|Продажи|Возвраты",
    methods: "Способ оплаты|Оплаты|Сумма|Возвраты",
    dishes: "Блюдо|Порции|Сумма",
    shifts: "Смена|День|Ожидалось|Насчитали",
    checks: "Чек|День|Время|Сумма|Возврат",
  },
  kk: {
    summary: "Кезең қорытындысы|Чектер|Сатылым|Қайтарулар",
    days: "Күн|Чектер|Сатылым|Қайтарулар",
    methods: "Төлем тәсілі|Төлемдер|Сома|Қайтарулар",
    dishes: "Тағам|Порция|Сома",
    shifts: "Ауысым|Күн|Күтілгені|Саналғаны",
    checks: "Чек|Күн|Уақыт|Сома|Қайтару",
  },
  en: {
    summary: "The period's summary|Checks|Sales|Refunds",
    days: "Day|Checks|Sales|Refunds",
    methods: "Way of paying|Payments|Sum|Refunds",
    dishes: "Dish|Portions|Sum",
    shifts: "Shift|Day|Expected|Counted",
    checks: "Check|Day|Time|Sum|Refund",
  },
};

const readExport = record({ first_day: text(), last_day: text(), lang: oneOf("ru", "kk", "en") });
/**
 * Null and undefined leave the cell empty, as for a check without a refund, while 0 stays 0.
 * 1_860_000 becomes 18 600.
 */
const tenge = (minor: number | null | undefined) => (minor == null ? null : minor / 100);
/**
 * Gives the last three cells of both the summary and the day rows, in the order of their headings:
 * checks, sales, refunds.
 */
const totals = (checks: Order[]) => [
  checks.length,
  tenge(salesOf(checks).total_minor),
  tenge(refundsOf(checks).total_minor),
];

/** One sheet with six tables; it names nobody. */
export function accountantFile({ world, place, body }: PlaceCall): ExportLink {
  const { first_day: from, last_day: to, lang } = readExport(body);
  // Days are written year first, so comparing them as text puts them in order. A single day, with
  // both ends equal, is allowed.
  if (!isDay(from) || !isDay(to) || from > to) throw new Refusal(422, "VALIDATION_ERROR", "Not a period.");
  const checks = checksOf(world, place.id, { from, to });
  const head = (table: keyof typeof HEADS.ru) => HEADS[lang][table].split("|");
  // The empty rows keep the tables apart. A day without checks gets no row, since the days are
  // gathered from the checks, and an empty period still has its headings and a summary. Rows give
  // a shift or a check by number; a column for its waiter would break the promise above.
  return preparedFile(world, `reports-${from}-${to}`, [
    head("summary"),
    [`${from} – ${to}`, ...totals(checks)],
    [],
    head("days"),
    ...[...groupBy(checks, ({ day }) => day)].map(([day, own]) => [day, ...totals(own)]),
    [],
    head("methods"),
    ...methodsOf(checks).map((row) => [row.name, row.count, tenge(row.amount_minor), tenge(row.refunded_minor)]),
    [],
    head("dishes"),
    ...dishesOf(checks).map((row) => [row.name, row.quantity, tenge(row.total_minor)]),
    [],
    head("shifts"),
    ...shiftsOf(world, place.id, { from, to }).map((shift) => [
      shift.number,
      shift.day,
      tenge(shift.cash_expected_minor),
      tenge(shift.cash_counted_minor),
    ]),
    [],
    head("checks"),
    ...checks.map(({ number, day, closed_at, total_minor, refund }) => [
      number,
      day,
      almatyClock(closed_at),
      tenge(total_minor),
      tenge(refund?.amount_minor),
    ]),
  ]);
}
