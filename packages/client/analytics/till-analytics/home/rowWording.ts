/*
 * Turns the answers behind the home rows into a title and a line below it, taking the words from
 * the copy and deciding only which of them fits. The functions keep no state and fetch nothing, so
 * the same answer gives the same texts.
 */
import type { AnalyticsToday } from "../../../core/api/reports/analytics";
import type { StockAnswer } from "../../../core/api/reports/stockAnalytics";
import type { ReviewSummary } from "../../../core/api/reviews";
import type { Locale } from "../../../core/i18n/locale";
import { formatRating } from "../../../venue/vocabulary/formatRating";
import type { ControlCopy } from "../../control/copy/controlCopy";
import { money } from "../../kit/formats";
import type { HomeTexts } from "./homeCopy";

export type RowTexts = { title: string; sub: string | null };

// Each gives null where its row has nothing to say.

export function controlRow(
  home: ControlCopy["home"],
  control: AnalyticsToday["control"],
  owner: boolean,
): RowTexts | null {
  // Covers a missing control part as well as closed access.
  if (!control?.access?.open) return null;
  const { state, count, yesterday, amount_minor } = control;
  // Any state but "on" counts as switched off, and only the owner is told.
  if (state !== "on") return owner ? { title: home.off, sub: home.offSub } : null;
  // Checked before yesterday, so a zero or absent count reads as no findings whichever day it is
  // about.
  if (!count) return { title: home.none, sub: home.noneSub };
  return {
    title: yesterday ? home.yesterday(count) : home.title(count),
    sub: home.sub(amount_minor && amount_minor > 0 ? money(amount_minor) : null),
  };
}

export function stopRow({ stop }: HomeTexts, list: AnalyticsToday["stop"] | undefined): RowTexts | null {
  if (!list?.access?.open || list.count == null) return null;
  if (list.count === 0) return { title: stop.none, sub: stop.noneSub };
  // The first dish is named and the others counted: 3 dishes give one name and 2 more, a single
  // dish gives 0 more.
  return { title: stop.some(list.count), sub: list.first_name ? stop.names(list.first_name, list.count - 1) : null };
}

export function orderRow(
  { stock }: HomeTexts,
  { products, amount_minor }: NonNullable<StockAnswer["order"]>,
): RowTexts {
  if (!products) return { title: stock.ok, sub: stock.okSub };
  // A sum of 0 is treated like a missing one, and the row says there is no price yet.
  return { title: stock.order(products), sub: amount_minor ? stock.orderSub(money(amount_minor)) : stock.orderNoSum };
}

export function reviewsRow(
  { reviews }: HomeTexts,
  { average, count, unanswered }: ReviewSummary["places"][number],
  locale: Locale,
): RowTexts {
  const answered = count > 0 ? reviews.all : reviews.title;
  const unrated = count > 0 ? reviews.count(count) : reviews.none;
  return {
    title: unanswered > 0 ? reviews.waiting(unanswered) : answered,
    sub: average == null ? unrated : reviews.rating(formatRating(average, locale), count),
  };
}
