import type { Unit } from "../../../core/api/common";
import type { StockLeft } from "../../../core/api/reports/stockAnalytics";
import { labelOf } from "../../../core/format/labelOf";
import { milliText } from "../../../core/format/numbers";
import { amount } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import type { TagTone } from "../../kit/parts/Tag";

type Wording = Pick<AnalyticsFrame, "words" | "locale">;

/** "1,5 кг"; the number alone where the unit is not known. */
export function quantity({ words, locale }: Wording, milli: number, unit: Unit | null | undefined): string {
  const rounded = amount(milli, locale);
  // Two grams of a spice are not "0 кг".
  return `${rounded === "0" ? milliText(milli, locale) : rounded} ${labelOf(words.units, unit)}`.trimEnd();
}

/** The tag of how long a product lasts. */
export function lasts({ words: { stock } }: Wording, left: Partial<StockLeft>): { text: string; tone: TagTone } {
  const { state, days_left: days, below_min } = left;
  if (state === "out") return { text: stock.out, tone: "out" };
  if (days == null) return below_min ? { text: stock.belowMin, tone: "warn" } : { text: stock.idle, tone: "neutral" };
  if (days < 1) return { text: stock.lessDay, tone: "danger" };
  return { text: stock.days(days), tone: days <= 1 ? "danger" : state === "low" ? "warn" : "neutral" };
}
