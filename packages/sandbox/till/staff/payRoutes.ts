/*
 * Keeps the pay terms and the bonuses or deductions of a place, and serves the pay sheet computed
 * from them. Terms and adjustments live in the place's labour record, which paySheet reads again
 * on each request, so a change shows at once in earlier periods too. Changes are also written to
 * the journal under the employee's name.
 */
import { sameJson } from "../../../client/core/sameJson";
import type { PlaceCall, Route } from "../../area";
import { preparedFile } from "../../files/preparedFile";
import { flag, nullable, oneOf, record, text, whole } from "../../read";
import { found, invalid } from "../../refusals";
import { createOnce } from "../../repeats";
import { aDay, askedDays, askedExport } from "../askedDays";
import { addToJournal } from "../history/journalOf";
import { inTill, TILL_CONFLICT } from "../inTill";
import { type Adjustment, labourOf } from "./labourOf";
import { paySheet } from "./paySheet";
import { staffOf } from "./staffOf";

/**
 * In hundredths of a tenge, so the limit is 10,000,000 ₸.
 */
const MOST_MINOR = 1_000_000_000;
/**
 * percent_bp counts hundredths of a percent: 10_000 is the whole of the sales or revenue.
 */
const readTerms = record({
  valid_from: aDay,
  base: oneOf("none", "hour", "shift", "month"),
  base_minor: whole(0, MOST_MINOR),
  percent: oneOf("none", "sales", "revenue"),
  percent_bp: whole(0, 10_000),
});
const readAdjustment = record({
  id: text(),
  staff_id: text(),
  day: aDay,
  kind: oneOf("bonus", "deduction"),
  amount_minor: whole(100, MOST_MINOR),
  reason: text(200, 1),
  ground: nullable(oneOf("advance", "damage", "other", "court")),
  consent: flag,
});

function setTerms({ world, place, param, body }: PlaceCall) {
  const { id, name } = found(staffOf(world, place.id).members, param("staffId"));
  const next = readTerms(body);
  // Kind and amount must agree: "hour" with 0 is refused, and so is "none" with 500. The share
  // below follows the same rule.
  if ((next.base === "none") !== (next.base_minor === 0)) throw invalid("base_minor", "0 exactly without a rate.");
  if ((next.percent === "none") !== (next.percent_bp === 0)) throw invalid("percent_bp", "0 exactly without a share.");
  const { terms } = labourOf(world, place.id);
  const stored = terms.get(id) ?? [];
  // Sending terms that are already stored adds no second journal entry.
  if (stored.some((each) => sameJson(each, next))) return;
  // One entry per starting day: new terms replace those with the same valid_from. The list is then
  // sorted by day, because dayPay picks the last entry that has begun and would choose wrongly in
  // an unsorted list.
  const all = [...stored.filter(({ valid_from }) => valid_from !== next.valid_from), next];
  terms.set(
    id,
    all.sort((a, b) => a.valid_from.localeCompare(b.valid_from)),
  );
  addToJournal(world, place.id, { action: "pay_terms_set", name });
}

/**
 * Throws when the place has no such employee, which also guards the callers that run it before
 * they write.
 */
function tell({ world, place }: PlaceCall, adjustment: Adjustment, what: "added" | "removed", reason: string) {
  const { kind, staff_id, amount_minor } = adjustment;
  const { name } = found(staffOf(world, place.id).members, staff_id);
  addToJournal(world, place.id, { action: `pay_${kind}_${what}`, name, amount_minor, reason });
}

function addAdjustment(call: PlaceCall) {
  const adjustment = readAdjustment(call.body);
  const { id, kind, ground, consent, reason } = adjustment;
  if ((kind === "bonus") !== (ground === null)) throw invalid("ground", "Deductions have a ground, bonuses none.");
  // Consent must be true for "damage" and "other" and false for "advance", "court" and a bonus,
  // whose ground is null.
  if (consent !== (ground === "damage" || ground === "other")) throw invalid("consent", "It must fit the ground.");
  const create = () => {
    // Runs before the push, so an adjustment for an unknown staff_id is refused without being
    // stored.
    tell(call, adjustment, "added", reason);
    labourOf(call.world, call.place.id).adjustments.push(adjustment);
  };
  createOnce(call.world, id, adjustment, create, TILL_CONFLICT);
}

/**
 * The adjustment stays in the list and is only marked. A second deletion still needs a reason but
 * writes nothing more to the journal.
 */
function deleteAdjustment(call: PlaceCall) {
  const adjustment = found(labourOf(call.world, call.place.id).adjustments, call.param("adjustmentId"));
  const { reason } = record({ reason: text(200, 1) })(call.body);
  if (!adjustment.removed) tell(call, adjustment, "removed", reason);
  adjustment.removed = true;
}

/**
 * The titles follow the order of the cells built in exportPay; a column added to one must be added
 * to the other.
 */
const HEADS = {
  ru: ["Сотрудник", "Часы", "Смены", "Начислено, ₸", "Чаевые безналичные, ₸", "Удержано, ₸", "К выплате, ₸"],
  kk: ["Қызметкер", "Сағат", "Ауысым", "Есептелді, ₸", "Қолма-қолсыз шайпұл, ₸", "Ұсталды, ₸", "Төленетіні, ₸"],
  en: ["Employee", "Hours", "Shifts", "Accrued, ₸", "Cashless tips, ₸", "Deducted, ₸", "To pay, ₸"],
};

function exportPay({ world, place, body }: PlaceCall) {
  const { days, lang } = askedExport(body);
  // Minutes become hours with one decimal: 870 / 6 = 145, then 14.5. Sums are divided by 100 to
  // give tenge.
  const rows = paySheet(world, place.id, days).staff.map((line) => [
    line.name,
    Math.round(line.minutes / 6) / 10,
    line.days,
    ...[line.accrued_minor, line.tips_cashless_minor, line.deduction_minor, line.total_minor].map((sum) => sum / 100),
  ]);
  return preparedFile(world, `pay-${days.from}-${days.to}`, [HEADS[lang], ...rows]);
}

const needs = { flag: "staff" } as const;

export const payRoutes: Route[] = [
  inTill("GET", "/pay", ({ world, place, query }) => paySheet(world, place.id, askedDays(query)), needs),
  inTill("PUT", "/pay/terms/:staffId", setTerms, needs),
  inTill("POST", "/pay/adjustments", addAdjustment, needs),
  inTill("POST", "/pay/adjustments/:adjustmentId/delete", deleteAdjustment, needs),
  inTill("POST", "/pay/export", exportPay, needs),
];
