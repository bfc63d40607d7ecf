import type { PosCheckReport } from "../../core/api/pos";
import type { Preorder, PreorderComposition } from "../../core/api/preorders";

const FRESH_MS = 5 * 60_000;

const textOf = (order: PreorderComposition | null | undefined): string | null =>
  order
    ? JSON.stringify([
        order.fingerprint,
        order.items.map(({ name, quantity, modifiers }) => [name, quantity, modifiers]),
      ])
    : null;

/** What a check of the outside POS has found, beside what was agreed with the guest. */
export function checkedPrice(preorder: Preorder | null, report: PosCheckReport | null) {
  const agreed = preorder?.composition_agreed?.composition;
  const found = report?.composition ?? null;
  const sameDishes = agreed ? textOf(agreed) === textOf(found) : report?.composition_matches === true;
  return {
    total: report?.actual_total_minor ?? null,
    /** the changed dishes, which go with the new total */
    composition: sameDishes ? null : found,
    sameDishes,
    changesDishes: !sameDishes && (found !== null || report?.composition_matches === false),
  };
}

/** Whether the check gives something new that may be proposed; null when not. */
export function proposablePrice(preorder: Preorder | null, report: PosCheckReport | null, now: number) {
  const { total, composition, sameDishes } = checkedPrice(preorder, report);
  if (!report || total === null || (!sameDishes && !composition)) return null;
  if (report.state !== "matched" && report.state !== "mismatch") return null;
  if (!(now - Date.parse(report.requested_at) <= FRESH_MS)) return null;
  const inForce = preorder?.price_agreed?.total_minor ?? preorder?.total_minor ?? 0;
  if (total === inForce && !composition) return null;
  const latest = preorder?.price_proposals.at(-1);
  const repeats =
    latest?.status === "pending" && latest.total_minor === total && textOf(latest.composition) === textOf(composition);
  return repeats ? null : { total, composition, checkedAt: report.checked_at };
}
