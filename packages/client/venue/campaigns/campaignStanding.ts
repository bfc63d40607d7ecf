/*
 * Turns the latest campaign into the title and text of the promotion card and tells whether it
 * blocks a new request. Requested and running campaigns are open; everything else, including no
 * campaign, shows the pitch.
 */
import type { PlaceCampaign } from "../../core/api/campaigns";
import type { Instant } from "../../core/api/common";
import { dayMonthLabel, type KazakhCase } from "../../core/format/words";
import type { Locale } from "../../core/i18n/locale";
import { almatyBookingDate } from "../../vorodaze/signal/bookingDates";
import { vorodazePromotionCopy } from "./vorodazePromotionCopy";

/** While a campaign is `open` no other can be asked for. */
type Standing = { open: boolean; title: string; text: string; last?: string };

/**
 * A missing or unparsable date gives NaN and so a dash. The case argument matters to Kazakh, whose
 * "sent" and "until" sentences need different endings.
 */
function dayLabel(at: Instant | null | undefined, locale: Locale, kazakh: KazakhCase): string {
  const moment = Date.parse(at ?? "");
  return Number.isNaN(moment) ? "—" : dayMonthLabel(almatyBookingDate(0, moment), locale, kazakh);
}

/** What the card says above the figures of the latest campaign. */
export function campaignStanding(latest: PlaceCampaign | undefined, solo: boolean, locale: Locale): Standing {
  const copy = vorodazePromotionCopy[locale];
  if (latest?.state === "requested") {
    return {
      open: true,
      title: copy.requestedTitle,
      text: copy.requestedBody(dayLabel(latest.requested_at, locale, "locative")),
    };
  }
  if (latest?.state === "running") {
    return {
      open: true,
      title: copy.runningTitle,
      text: copy.runningUntil(dayLabel(latest.expires_at, locale, "dative")),
    };
  }
  // The open states have returned above, so `states` needs only the finished ones; without a
  // campaign, `last` stays undefined.
  const ending = latest && copy.states[latest.state];
  return { open: false, title: copy.title, text: copy.pitch(solo), last: ending && copy.lastCampaign(ending) };
}
