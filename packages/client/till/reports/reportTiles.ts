/*
 * Turns a sales report into the short label-and-value tiles of its summary, in the order they are
 * listed. Sums are formatted from minor units, and some tiles carry a second line with a count, a
 * share or the reasons. Bonuses appear only above zero, and cost and margin only when the report
 * has a cost part.
 */
import type { TillSalesReport } from "../../core/api/ownTill/tillReports";
import { joined } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import type { Words } from "../kit/context";
import { formatPercent, minorText } from "../kit/tillFormats";

export type TileTexts = { label: string; value: string; sub?: string };

export function reportTiles({ c: { reports: t }, locale }: Words, report: TillSalesReport): TileTexts[] {
  const { sales, refunds, external, unpaid, tavo, cost } = report;
  const money = (label: string, minor: number, sub?: string) => ({ label, value: minorText(minor), sub });
  // Gives one text per reason, its label and count; without reasons the list is empty.
  const reasons = (unpaid.reasons ?? []).map(({ reason, count }) => `${labelOf(t.reasons, reason)}: ${count}`);
  // Optional tiles are empty arrays and cost with margin is a nested pair, so `flat()` leaves one
  // plain list.
  return [
    money(t.sales, sales.total_minor, joined([t.checks(sales.count), t.net(minorText(sales.net_minor))])),
    money(t.average, sales.average_minor),
    { label: t.guests, value: String(sales.guests) },
    money(t.refunds, refunds.total_minor, String(refunds.count)),
    money(t.discounts, sales.discount_minor),
    sales.bonus_minor > 0 ? money(t.bonuses, sales.bonus_minor) : [],
    money(t.service, sales.service_minor),
    money(t.external, external.total_minor, t.checks(external.count)),
    money(t.unpaid, unpaid.total_minor, joined([t.checks(unpaid.count), reasons.join(", ")])),
    money(t.tavo, tavo.total_minor, t.tavoShare(formatPercent(tavo.share_bp, locale))),
    cost
      ? [
          money(t.cost, cost.cost_minor, cost.uncosted_minor ? t.uncosted(minorText(cost.uncosted_minor)) : undefined),
          money(t.margin, cost.margin_minor, t.marginShare(formatPercent(cost.margin_bp, locale))),
        ]
      : [],
  ].flat();
}
