/*
 * Gathers one venue's figures for the current day into a single answer, with one block for each
 * source. The bookings, till and stop blocks check access themselves, so a closed one comes back
 * with nulls while the rest of the answer is still filled. The current moment comes from the
 * world's clock, so moving that clock moves the day too.
 */
import type { AnalyticsToday } from "../../client/core/api/reports/analytics";
import { addDays } from "../../client/core/time/almaty";
import { capabilitiesOf } from "../account/capabilities";
import { almatyClock, almatyDay } from "../almaty";
import type { PlaceCall } from "../area";
import { instant } from "../instant";
import { sum } from "../sums";
import { salesOf } from "../till/history/salesOf";
import { dishesOnSale } from "../venue/content/menus";
import { BY_ROLE, OPEN, tabAccess } from "./access";
import { controlToday } from "./control/controlFeed";
import { tavoToday } from "./guests/guestWay";
import { comparisonOf, salesPeriod } from "./sales/salesPeriod";

/** The venue's day, as Home shows it. */
export function today(call: PlaceCall): AnalyticsToday {
  return {
    generated_at: instant(call.world.clock()),
    bookings: bookingsToday(call),
    tavo: tavoToday(call),
    till: tillToday(call),
    stop: stopToday(call),
    control: call.world.features.control ? controlToday(call) : null,
  };
}

/**
 * Counts table bookings only, takeaways are left out. Completed ones stay in today's total, but
 * only confirmed ones can be the next to come.
 */
function bookingsToday({ world, place, account }: PlaceCall): AnalyticsToday["bookings"] {
  if (!capabilitiesOf(account).includes("bookings"))
    return { access: BY_ROLE, today: null, next_time: null, tomorrow: null };
  const day = almatyDay(world.clock());
  const tables = world.bookings.bookings
    .map(({ card }) => card)
    .filter(
      ({ place_id, kind, status }) =>
        place_id === place.id && kind === "table" && ["confirmed", "completed"].includes(status),
    );
  const todays = tables.filter(({ booking_date }) => booking_date === day);
  // Times are compared as text, which needs zero-padded hours: "09:30" sorts before "19:00", but
  // "9:30" would not. A booking for this very minute still counts as coming.
  const coming = todays.filter(
    ({ status, booking_time }) => status === "confirmed" && booking_time >= almatyClock(world.clock()),
  );
  return {
    access: OPEN,
    today: { bookings: todays.length, guests: sum(todays, (booking) => booking.guests_count) },
    next_time: coming.map(({ booking_time }) => booking_time).sort()[0] ?? null,
    tomorrow: { bookings: tables.filter(({ booking_date }) => booking_date === addDays(day, 1)).length },
  };
}

function tillToday(call: PlaceCall): AnalyticsToday["till"] {
  const access = tabAccess(call, "sales");
  const asked = access.open ? salesPeriod(call) : null;
  // `day` is null when the tab is closed and also when the period is not counted; `access` tells
  // the client which of the two it is.
  if (!asked?.counted) return { access, day: null };
  const { net_minor, count, average_minor, guests } = salesOf(asked.checks);
  // Without any checks the average goes out as null, so that it can't be read as an average of
  // zero.
  return {
    access,
    day: {
      day: asked.period.today,
      revenue_minor: net_minor,
      comparison: comparisonOf(call, asked, (checks) => salesOf(checks).net_minor),
      checks: count,
      average_minor: count > 0 ? average_minor : null,
      guests,
    },
  };
}

function stopToday({ world, place, account }: PlaceCall): AnalyticsToday["stop"] {
  if (!capabilitiesOf(account).includes("venue")) return { access: BY_ROLE, count: null, first_name: null };
  // The name shown is the first in the order of `dishesOnSale`; with nothing stopped the count is
  // 0 and the name null.
  const stopped = dishesOnSale(world, place).filter(({ unavailable_today }) => unavailable_today);
  return { access: OPEN, count: stopped.length, first_name: stopped[0]?.name ?? null };
}
