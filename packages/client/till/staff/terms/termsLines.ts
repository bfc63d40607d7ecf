import type { StaffTerms } from "../../../core/api/ownTill/tillStaff";
import { dayMonthLabel } from "../../../core/format/words";
import type { Locale } from "../../../core/i18n/locale";
import { calendarDay } from "../../kit/sheet/days";
import { staffTermsCopy } from "./staffTermsCopy";

/** Why the section is asked for. A grace period without its last day can say no more than the notice. */
export function termsLead(
  { state, grace_until, can_accept }: Omit<StaffTerms, "accepted" | "employer">,
  locale: Locale,
) {
  const t = staffTermsCopy[locale];
  if (state === "required") return can_accept ? t.leadRequired : t.notOwnerRequired;
  if (state !== "grace" || !grace_until) return can_accept ? t.leadNotice : t.notOwnerNotice;
  return (can_accept ? t.leadGrace : t.notOwnerGrace)(dayMonthLabel(grace_until, locale, "dative"));
}

export const acceptedLine = ({ accepted_at, accepted_name }: NonNullable<StaffTerms["accepted"]>, locale: Locale) =>
  staffTermsCopy[locale].accepted(dayMonthLabel(calendarDay(accepted_at), locale, "locative"), accepted_name);
