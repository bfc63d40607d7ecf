import type { SectionHours } from "../../core/api/content";
import { readClock } from "../../core/time/almaty";

export const parseClock = (text: string): string | null => readClock(text, "loose");

/** Null: all day. An opening later than the closing runs across midnight. */
export function readHours(opensText: string, closesText: string): SectionHours | null | "invalid" {
  if (!opensText.trim() && !closesText.trim()) return null;
  const opens = parseClock(opensText);
  const closes = parseClock(closesText);
  return opens && closes && opens !== closes ? { opens, closes } : "invalid";
}
