/*
 * Measures how long the kitchen takes, from the paid checks of a period. Lines that belong to a
 * station are grouped into tickets, and the totals and the figures by station are counted from
 * those tickets. The slowest dishes are reckoned from the single lines instead, grouped by name.
 */
import type { KitchenReport } from "../../../client/core/api/reports/salesAnalytics";
import { groupBy } from "../../sums";
import { catalogueOf } from "../../till/catalogue/catalogueOf";
import type { Line } from "../../till/history/records";
import { type Body, quantile } from "./figures";
import type { SalesPeriod, Venue } from "./salesPeriod";

const SLOWEST = { from_tickets: 3, most: 5 };

const timesOf = (lines: Line[]) => lines.flatMap(({ ready_minutes }) => ready_minutes ?? []);

/** A ticket is what one order asks of one station; it is ready with its last dish. */
export function kitchenReport({ world, place }: Venue, { checks }: SalesPeriod): Body<KitchenReport> {
  // Lines stay apart by check here, so that two checks sent to one station make two tickets.
  const cooked = checks.map(({ lines }) => lines.filter(({ station_id }) => station_id !== null));
  const tickets = cooked
    .flatMap((lines) => [...groupBy(lines, ({ station_id }) => station_id)])
    .map(([station_id, lines]) => {
      // Math.max of nothing is -Infinity, so a ticket without a recorded time gets null and is
      // neither measured nor late.
      const minutes = timesOf(lines).length > 0 ? Math.max(...timesOf(lines)) : null;
      // Dishes ready after 8 and 14 minutes, with 10 and 12 allowed, make 14 > 12, a late ticket.
      // When no line has a cook time this is 0 and the ticket is not judged.
      const allowed = Math.max(...lines.map(({ cook_minutes }) => cook_minutes ?? 0));
      return { station_id, minutes, late: minutes !== null && allowed > 0 && minutes > allowed };
    });

  return {
    tickets: tickets.length,
    measured: tickets.filter(({ minutes }) => minutes !== null).length,
    late: tickets.filter(({ late }) => late).length,
    stations: catalogueOf(world, place.id).stations.flatMap(({ id, name, kind }) => {
      const own = tickets.filter(({ station_id }) => station_id === id);
      if (own.length === 0) return [];
      const times = own.flatMap(({ minutes }) => minutes ?? []);
      return {
        station_id: id,
        name,
        kind,
        tickets: own.length,
        median_minutes: quantile(times, 0.5),
        p90_minutes: quantile(times, 0.9),
      };
    }),
    dishes: [...groupBy(cooked.flat(), ({ name }) => name)]
      .map(([name, lines]) => ({
        name,
        tickets: timesOf(lines).length,
        median_minutes: quantile(timesOf(lines), 0.5) ?? 0,
      }))
      .filter((dish) => dish.tickets >= SLOWEST.from_tickets)
      .sort((a, b) => b.median_minutes - a.median_minutes)
      .slice(0, SLOWEST.most),
  };
}
