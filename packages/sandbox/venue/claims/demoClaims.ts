/*
 * Builds three sample claims, dated back from `now`: one for a listed venue, one for a new venue
 * and one already rejected.
 */
import { DAY, HOUR } from "../../almaty";
import { demoId, placeId } from "../../demoPlaces";
import { instant } from "../../instant";
import type { Claim } from "./claims";

export function demoClaims(now: number): Claim[] {
  // `as const` keeps the status a literal type; it would otherwise widen to `string`.
  const pending = { status: "pending", admin_notes: null } as const;
  // Newest first, at 3 hours, 1 day and 9 days old, matching how `addClaim` puts new claims in
  // front. The second has no `place_id`, so `approveClaim` needs one from the approval; the third
  // is decided, so deciding it again is refused with a 409.
  return [
    {
      ...pending,
      id: demoId("e5a70000", 1),
      created_at: instant(now - 3 * HOUR),
      place_name: "Три абрикоса",
      place_id: placeId(11),
      new_place: null,
      applicant_name: "Асхат Нургалиев",
      applicant_role: "owner",
      applicant_phone: "+7 701 555 01 17",
      applicant_email: "askhat@abrikos.example",
      documents_note: "ТОО «Үш өрік», свидетельство пришлю на почту.",
    },
    {
      ...pending,
      id: demoId("e5a70000", 2),
      created_at: instant(now - DAY),
      place_name: "Орис",
      place_id: null,
      new_place: { name: "Орис", address: "Алматы, ул. Байсеитовой, 32", link: "https://oris.example" },
      applicant_name: "Гульнара Омарова",
      applicant_role: "general_manager",
      applicant_phone: "+7 705 555 01 63",
      applicant_email: "gulnara@oris.example",
      documents_note: null,
    },
    {
      id: demoId("e5a70000", 3),
      created_at: instant(now - 9 * DAY),
      place_name: "Оймак",
      place_id: placeId(9),
      new_place: null,
      applicant_name: "Кирилл Пак",
      applicant_role: "marketing",
      applicant_phone: "+7 747 555 01 08",
      applicant_email: "kirill@promo.example",
      documents_note: null,
      status: "rejected",
      admin_notes: "Владелец заявку не подтвердил.",
    },
  ];
}
