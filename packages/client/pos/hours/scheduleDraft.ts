/*
 * Turns a saved schedule into the text that is typed in the form, and that text back into the body
 * of a save. draftFrom writes the ranges out, periods reads and checks one day's text, and payload
 * runs it over the week and the exceptions, stopping at the first problem.
 */
import type {
  RestaurantSchedule,
  RestaurantScheduleUpdate,
  ScheduleDay,
  ScheduleException,
  SchedulePeriod,
} from "../../core/api/schedule";
import { isDay } from "../../core/time/almaty";

export type DraftException = { date: string; hours: string };
/** The hours as they are typed: "09:00-14:00, 16:00-23:00". */
export type ScheduleDraft = { version: number; week: string[]; exceptions: DraftException[] };

export const HOURS_TEXT_MAX = 100;
export const EXCEPTIONS_MAX = 90;
const PERIODS_MAX = 4;
const DAY_MINUTES = 1440;

const CLOCK = "(?:[01]\\d|2[0-3]):[0-5]\\d";
/**
 * "24:00" is accepted only as an end, and the dash may be a hyphen or an en dash.
 */
const PERIOD = new RegExp(`^\\s*(${CLOCK})\\s*[-–]\\s*(${CLOCK}|24:00)\\s*$`);

/** One day's ranges in the order typed, or what is wrong with them. */
export function periods(text: string): SchedulePeriod[] | "period" | "overlap" {
  if (text.trim() === "") return [];
  const typed: SchedulePeriod[] = [];
  for (const piece of text.split(",")) {
    // A piece that doesn't match leaves both undefined; a trailing comma ends up here too, through
    // its empty last piece.
    const [, start, end] = PERIOD.exec(piece) ?? [];
    if (!start || !end || start === end) return "period";
    typed.push({ start, end });
  }
  const spans = typed.map(spanOf).sort((a, b) => a.from - b.from);
  // Sorted by start, each range need only be compared with the one before. "18:00-02:00,
  // 22:00-23:00" gives 1080 to 1560 and 1320 to 1380, and 1320 lies below 1560. Ranges that merely
  // touch pass.
  const overlaps = spans.some(({ from }, index) => from < (spans[index - 1]?.to ?? 0));
  // A fifth range is reported as "overlap" as well.
  return overlaps || typed.length > PERIODS_MAX ? "overlap" : typed;
}

function spanOf({ start, end }: SchedulePeriod) {
  const minutes = (clock: string) => Number(clock.slice(0, 2)) * 60 + Number(clock.slice(3));
  // Clock texts have a fixed width, so comparing them as strings follows the time. An end before
  // its start falls on the next day: "02:00" after "18:00" becomes 120 + 1440 = 1560.
  return { from: minutes(start), to: minutes(end) + (end < start ? DAY_MINUTES : 0) };
}

/** The body of a save, or the first thing that is wrong with the draft. */
export function payload(draft: ScheduleDraft): RestaurantScheduleUpdate | "period" | "overlap" | "date" {
  const week: ScheduleDay[] = [];
  for (const text of draft.week) {
    const read = periods(text);
    if (typeof read === "string") return read;
    week.push({ periods: read });
  }
  const exceptions: ScheduleException[] = [];
  for (const { date, hours } of draft.exceptions) {
    if (!isDay(date) || exceptions.some((earlier) => earlier.date === date)) return "date";
    const read = periods(hours);
    if (typeof read === "string") return read;
    exceptions.push({ date, periods: read });
  }
  return { expected_version: draft.version, timezone: "Asia/Almaty", week, exceptions };
}

export function draftFrom({ version, schedule }: RestaurantSchedule): ScheduleDraft {
  return {
    version,
    week: Array.from({ length: 7 }, (_, day) => hoursText(schedule?.week[day])),
    exceptions: (schedule?.exceptions ?? []).map((exception) => ({
      date: exception.date,
      hours: hoursText(exception),
    })),
  };
}

const hoursText = (day: ScheduleDay | undefined) =>
  day?.periods.map(({ start, end }) => `${start}-${end}`).join(", ") ?? "";
