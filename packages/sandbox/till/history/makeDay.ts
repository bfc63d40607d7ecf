/*
 * Makes one finished business day out of a place and a date. The dice are seeded with both, and
 * one `roll` runs through the whole day, so an added, removed or moved throw changes what comes
 * after it. The steps depend on each other: orders are made, incidents mark some of them, `settle`
 * bills them, and then they are numbered and their cash is counted into the shift.
 */
import type { Day } from "../../../client/core/api/common";
import type { TillRole } from "../../../client/core/api/ownTill/tillStaff";
import { DAY, MINUTE, momentOf, weekdayOf } from "../../almaty";
import { demoId } from "../../demoPlaces";
import { shareOf, sum } from "../../sums";
import { type Dice, dice } from "./dice";
import { INCIDENTS } from "./incidents";
import { type Duty, makeOrder, settle } from "./makeOrder";
import type { CashMovement, Order, Shift, TillDay } from "./records";
import { cashOf } from "./salesOf";
import { tradeOf } from "./tradeOf";

/** Monday first. */
const BUSY = [0.8, 0.85, 0.95, 1, 1.35, 1.55, 1.25];
const CASH_START = 3_000_000;
const PETTY_EXPENSES = ["Лёд и лимоны", "Такси для повара", "Салфетки", "Вода в кулер"];

/** A whole business day of a venue, the same whenever it is made. All of it lies between 09:30 and midnight. */
export function makeDay(placeId: string, day: Day, firstDay: Day): TillDay {
  const trade = tradeOf(placeId);
  const roll = dice(`${placeId} ${day}`);
  const serial = Date.parse(day) / DAY;
  // Keeps ids apart while `number` is below 1000 and `serial` below 100,000: trade 2 on serial
  // 20,000 gives 220,000,001 for its first order.
  const idOf = (group: string, number: number) => demoId(group, (trade.number * 100_000 + serial) * 1000 + number);

  // Colleagues take turns, two days on and two off; of the waiters one is off each day.
  const withRole = (role: TillRole) => trade.staff.filter((member) => member.role === role).map(({ id }) => id);
  // The index moves on every second day: with two people, serials 20,000 and 20,001 give the
  // first, 20,002 and 20,003 the second.
  const inTurn = (role: TillRole) => withRole(role).filter((_, at, all) => at === Math.floor(serial / 2) % all.length);
  const waiters = withRole("waiter").filter((_, at, all) => at !== serial % all.length);
  const [manager_id = "", cashier_id = ""] = [...inTurn("manager"), ...inTurn("cashier")];
  const duty: Duty = { trade, roll, day, shift_id: idOf("5b1f7000", 0), waiters };

  // With 40 usual orders, a Saturday (1.55) and a roll of 100, the day gets 62.
  const count = Math.round((trade.orders * (BUSY[weekdayOf(day)] ?? 1) * roll.between(88, 112)) / 100);
  const orders = Array.from({ length: count }, (_, index) => makeOrder(duty, idOf("c4ec0000", index + 1)));
  // Incidents need a table and a waiter, and with two lines or more a refund of one leaves another
  // dish on the check.
  const seated = orders.filter((order) => order.kind === "hall" && order.lines.length > 1);
  for (const [index, { every, happen }] of INCIDENTS.entries()) {
    // `pop` hands an order to one incident at most, so their marks don't mix. When no seated
    // orders are left, the remaining incidents are skipped. Serial 20,000 calls for indexes 0, 1
    // and 2.
    const order = (serial + index) % every === 0 ? seated.pop() : undefined;
    if (order) happen(order, duty);
  }
  for (const order of orders) settle(order, duty);
  // Checks are numbered by closing time, which differs from the order in which they were made.
  orders.sort((a, b) => a.closed_at - b.closed_at);
  for (const [index, order] of orders.entries()) order.number = index + 1;

  // Has to follow `settle`, since the cash is read from the payments.
  const cash_movements = cashMovements(orders, day, serial, roll);
  const expected = CASH_START + cashOf(orders) + sum(cash_movements, (movement) => movement.amount_minor);
  const miscount = serial % 6 === 0 && waiters.length > 0 ? roll.pick([-350_000, -150_000, -220_000, 100_000]) : 0;
  const shift: Shift = {
    id: duty.shift_id,
    number: serial - Date.parse(firstDay) / DAY + 1,
    day,
    opened_at: momentOf(day, "09:30") + roll.between(0, 25) * MINUTE,
    closed_at: momentOf(day, "23:45") + roll.between(0, 12) * MINUTE,
    manager_id,
    cashier_id,
    crew: [manager_id, cashier_id, ...waiters, ...inTurn("cook"), ...inTurn("courier")],
    cash_start_minor: CASH_START,
    cash_movements,
    drawer_opened: serial % 4 === 0 ? [momentOf(day, "13:00") + roll.between(0, 400) * MINUTE] : [],
    cash_expected_minor: expected,
    cash_counted_minor: expected + miscount,
  };
  return { shift, orders };
}

/** The evening's collection leaves the drawer as it was in the morning, give or take the small change. */
function cashMovements(orders: Order[], day: Day, serial: number, roll: Dice): CashMovement[] {
  const movements: CashMovement[] = [];
  const add = (kind: CashMovement["kind"], clock: string, amount_minor: number, words: string) =>
    movements.push({ kind, at: momentOf(day, clock) + roll.between(0, 4) * MINUTE, amount_minor, words });
  if (serial % 7 === 1) add("deposit", "10:05", 1_000_000, "Размен");
  if (serial % 3 === 0) add("expense", "12:20", -roll.between(15, 120) * 10_000, roll.pick(PETTY_EXPENSES));
  if (serial % 11 === 0) add("correction", "17:40", -50_000, "Ошибка при размене");
  // The morning's cash is not in this sum, so the collection leaves it in the drawer: 5,000,000
  // taken means 5,000 × 1000 collected. Below 100,000 nothing is collected.
  const taken = cashOf(orders) + sum(movements, (movement) => movement.amount_minor);
  if (taken >= 100_000) add("collection", "23:38", -shareOf(taken, 10) * 1000, "В сейф");
  return movements;
}
