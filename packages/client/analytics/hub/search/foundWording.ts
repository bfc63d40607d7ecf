/*
 * Puts search matches into words: a title, a subtitle and formatted figures, in the reader's
 * language. Checks are described by their closing time and place, periods by their dates, and
 * screens by texts from the copy; other matches use the name and note that came with them. Each
 * step has a fallback, so an incomplete or unfamiliar match still gives a string.
 */
import type { ReportFound } from "../../../core/api/reports/reportsHub";
import { joined } from "../../../core/format/joined";
import { labelOf } from "../../../core/format/labelOf";
import { entryFor } from "../../kit/entryFor";
import { amount, count, money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { almatyClock, almatyDay, weekdayOf } from "../../kit/period/periods";
import { spanName } from "../../kit/period/spanName";
import { reportsWords } from "../copy/reportsCopy";
import { foundSpan } from "./findTarget";

/**
 * Just the parts of the frame the wording needs, so these helpers don't depend on the venue.
 */
type Frame = Pick<AnalyticsFrame, "copy" | "words" | "locale" | "today">;

const screenTexts = (frame: Frame, { kind, screen }: ReportFound) =>
  kind === "screen" && screen ? entryFor(reportsWords(frame).find.screens, screen) : undefined;

function periodName({ copy, today }: Frame, found: ReportFound): string | undefined {
  const span = foundSpan(found);
  return span && spanName(copy, span, today);
}

export function foundTitle(frame: Frame, found: ReportFound): string {
  const { kind, check, name } = found;
  // A check without a closing time falls through to its name.
  if (kind === "check" && check?.closed_at) return reportsWords(frame).find.checkTitle(almatyClock(check.closed_at));
  // A period is named from its dates and a screen from the copy; when that gives nothing, the
  // server's name is used, then an empty string.
  return (kind === "period" ? periodName(frame, found) : screenTexts(frame, found)?.title) ?? name ?? "";
}

export function foundSub(frame: Frame, found: ReportFound, withKind = true): string {
  const words = reportsWords(frame).find;
  const { kind, check, sub } = found;
  if (kind === "check" && check) {
    // Uses || so that an empty table name also moves on to the aggregator, and then to takeaway.
    const place = check.table || check.aggregator || words.takeaway;
    if (!check.closed_at) return place;
    const day = almatyDay(check.closed_at);
    return words.checkSub(frame.copy.date.long(weekdayOf(day), day), place);
  }
  // The period is left out for period matches, because their title already says it.
  const parts = [withKind && labelOf(words.kinds, kind), sub, kind !== "period" && periodName(frame, found)];
  // A screen's own subtitle replaces the joined parts entirely, the kind included.
  return screenTexts(frame, found)?.sub ?? joined(parts);
}

export function figureValue(
  frame: Frame,
  { metric, value, unit }: NonNullable<ReportFound["figures"]>[number],
): string {
  const words = reportsWords(frame).find;
  // Catches null and undefined but not 0, which is a real figure and is formatted below.
  if (value == null) return frame.copy.noData;
  switch (metric) {
    case "sold":
      return words.portions(value);
    case "revenue":
    case "profit":
    case "average":
    case "to_order":
      return money(value);
    case "share":
      return `${value}%`;
    case "left":
      // An unknown or missing unit leaves the bare number, and trim removes the space left behind
      // it.
      return `${amount(value, frame.locale)} ${(unit && entryFor(frame.words.units, unit)) ?? ""}`.trim();
    case "days_left":
      return words.daysLeft(value);
    default:
      // A metric not handled above still appears, as a plain count.
      return count(value);
  }
}
