/*
 * Answers clock questions about a menu section in Almaty time; missing hours mean it is served all
 * day.
 */
import type { SectionHours } from "../../core/api/content";
import { almaty } from "../../core/time/almaty";

type Hours = SectionHours | null | undefined;

export const sameHours = (a: Hours, b: Hours): boolean =>
  (a?.opens ?? null) === (b?.opens ?? null) && (a?.closes ?? null) === (b?.closes ?? null);

export const almatyClockAt = (at: number): string => almaty(at).clock;

/**
 * Clock times are compared as text, which needs two-digit hours. Closing is exclusive: from 22:00
 * to 02:00, 01:59 is open and 02:00 is not.
 */
export function openAt(hours: Hours, clock: string): boolean {
  if (!hours) return true;
  const { opens, closes } = hours;
  return opens < closes ? opens <= clock && clock < closes : clock >= opens || clock < closes;
}

/** The instant of a clock time on the Almaty day of `at`. */
export const almatyTodayAt = (clock: string, at: number = Date.now()): string =>
  new Date(`${almaty(at).day}T${clock}:00+05:00`).toISOString();
