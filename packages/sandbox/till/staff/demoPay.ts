/*
 * Builds the pay terms and pay adjustments with which a venue's demo labour records begin. Both
 * refer to the members that demoStaff returns for the same venue and start time, so the ids agree.
 */
import type { TillPayTerms, TillRole } from "../../../client/core/api/ownTill/tillStaff";
import { almatyDay, DAY } from "../../almaty";
import { demoId, FIRST_PLACE } from "../../demoPlaces";
import { demoStaff } from "./demoStaff";
import type { Adjustment, Labour } from "./labourOf";

const BY_ROLE: Record<TillRole, Omit<TillPayTerms, "valid_from">> = {
  manager: { base: "month", base_minor: 38_000_000, percent: "revenue", percent_bp: 50 },
  cashier: { base: "shift", base_minor: 1_600_000, percent: "none", percent_bp: 0 },
  waiter: { base: "hour", base_minor: 65_000, percent: "sales", percent_bp: 200 },
  cook: { base: "shift", base_minor: 2_600_000, percent: "none", percent_bp: 0 },
  courier: { base: "shift", base_minor: 900_000, percent: "none", percent_bp: 0 },
};

export function demoPay(placeId: string, began: number): Pick<Labour, "terms" | "adjustments"> {
  // Trainees and inactive members get no pay terms.
  const paid = demoStaff(placeId, began).members.filter(({ active, training }) => active && !training);
  // Terms start on the first of the month that holds the day 101 days before the world began: if
  // that is a 17th, the day becomes 01.
  const valid_from = `${almatyDay(began - 101 * DAY).slice(0, 7)}-01`;
  // The first paid member with the role receives it.
  const adjustment = (
    number: number,
    role: TillRole,
    fields: Pick<Adjustment, "kind" | "amount_minor" | "reason" | "ground">,
  ) => ({
    id: demoId("ad705700", number),
    staff_id: paid.find((member) => member.role === role)?.id ?? "",
    day: almatyDay(began),
    consent: false,
    ...fields,
  });
  const adjustments = [
    adjustment(1, "waiter", { kind: "bonus", amount_minor: 2_000_000, reason: "Банкет на 40 гостей", ground: null }),
    adjustment(2, "cook", {
      kind: "deduction",
      amount_minor: 3_000_000,
      reason: "Аванс за прошлый месяц",
      ground: "advance",
    }),
  ];
  // Adjustments are built for any venue but handed out only for the first place, which has both a
  // waiter and a cook.
  return {
    terms: new Map(paid.map(({ id, role }) => [id, [{ valid_from, ...BY_ROLE[role] }]])),
    adjustments: placeId === FIRST_PLACE ? adjustments : [],
  };
}
