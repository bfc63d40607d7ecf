/*
 * Sums up a promotion in one line of text for the list. The record is first completed by
 * storedFields, so missing members and unsorted days need no care here; then the offer, its
 * targets, the weekly times and the dates are worded separately and joined, leaving out parts that
 * don't apply.
 */
import type { TillPromotion, TillPromotionFields } from "../../core/api/ownTill/tillSalesRules";
import { joined } from "../../core/format/joined";
import type { Words } from "../kit/context";
import { formatPercent, stockMoney } from "../kit/tillFormats";
import { dayText } from "../kit/tillTime";
import { storedFields } from "./promoDraft";

function offerText({ kind, value, nth, min_check_minor }: TillPromotionFields, { c, locale }: Words): string {
  const { line } = c.promos;
  const rate = formatPercent(value, locale);
  switch (kind) {
    case "percent":
      return line.percent(rate);
    case "amount":
    case "price":
      return line[kind](stockMoney(value));
    case "nth":
      return line.nth(nth ?? 2, rate);
    case "check":
      return line.check(rate, stockMoney(min_check_minor ?? 0));
    // A kind outside the five is shown by its raw name, so the line is never left without an
    // offer.
    default:
      return kind;
  }
}

/** What it gives, on what, when, and between which dates. */
export function promoLine(
  promo: TillPromotion,
  words: Words,
  dishNames: ReadonlyMap<string, string> | undefined,
): string {
  const t = words.c.promos;
  const fields = storedFields(promo);
  const { kind, sections, dishes, days, opens, closes, starts_on, ends_on } = fields;
  // Without the menu nothing tells that a dish has left it.
  const names = dishes.map((id) => (dishNames ? (dishNames.get(id) ?? id) : "…"));
  // Sections come before dishes; with neither, the promotion covers the whole menu.
  const targets = [...sections, ...names].join(", ") || t.allMenu;
  const weekdays = joined(
    days.map((day) => t.dayNames[day]),
    ", ",
  );
  // Hours need both ends: with opens alone they are left out. A promotion on the check names no
  // targets.
  return joined([
    offerText(fields, words),
    kind !== "check" && targets,
    joined([weekdays, opens && closes && `${opens}–${closes}`], " "),
    joined([starts_on && t.from(dayText(starts_on)), ends_on && t.until(dayText(ends_on))], " "),
  ]);
}
