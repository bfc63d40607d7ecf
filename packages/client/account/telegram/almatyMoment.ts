/*
 * Words a moment as today's clock time or as a date with the time, by comparing calendar days in
 * Almaty and not elapsed hours.
 */
import { dayMonthLabel } from "../../core/format/words";
import type { Locale } from "../../core/i18n/locale";
import { almaty, type Instant } from "../../core/time/almaty";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

/** "today at 19:30" or "6 March, 00:30", in Almaty time. */
export function almatyMoment(
  at: string,
  locale: Locale,
  copy: Pick<TeamTelegramTexts, "today" | "at">,
  now: Instant = Date.now(),
): string {
  // Text that is no date gets a dash before almaty sees it.
  if (Number.isNaN(Date.parse(at))) return "—";
  const { day, clock } = almaty(at);
  return day === almaty(now).day ? copy.today(clock) : copy.at(dayMonthLabel(day, locale), clock);
}
