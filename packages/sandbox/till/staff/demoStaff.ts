/*
 * Turns a table of rows into the staff of one demo venue. Every member starts from the same
 * defaults, which the row may override, and gets dates counted back from the start of the world.
 */
import type { TillRole, TillStaffMember } from "../../../client/core/api/ownTill/tillStaff";
import { DAY } from "../../almaty";
import { demoId, FIRST_PLACE, SECOND_PLACE } from "../../demoPlaces";
import { instant } from "../../instant";
import type { Staff } from "./staffOf";

type StaffRow = [place: string, name: string, role: TillRole, more?: Partial<TillStaffMember>];
/**
 * Ids come from a row's position, so new rows belong at the end; one put in between would shift
 * the ids after it.
 */
const STAFF: StaffRow[] = [
  [FIRST_PLACE, "Сауле Ибраева", "manager"],
  [FIRST_PLACE, "Нурлан Оспанов", "manager"],
  [FIRST_PLACE, "Мадина Серикова", "cashier"],
  [FIRST_PLACE, "Виктор Цой", "cashier", { consent: null }],
  [FIRST_PLACE, "Айдана Мукашева", "waiter"],
  [FIRST_PLACE, "Даурен Есимов", "waiter"],
  [FIRST_PLACE, "Ксения Морозова", "waiter"],
  [FIRST_PLACE, "Алишер Юсупов", "waiter", { consent: null }],
  [FIRST_PLACE, "Бахыт Садыков", "cook"],
  [FIRST_PLACE, "Рустам Хамраев", "cook"],
  [FIRST_PLACE, "Ильяс Токтаров", "courier"],
  [FIRST_PLACE, "Томирис Аманова", "waiter", { training: true, pin_set: false, consent: null }],
  [FIRST_PLACE, "Олег Данилов", "waiter", { active: false }],
  [SECOND_PLACE, "Жанна Кенжебаева", "manager"],
  [SECOND_PLACE, "Ернар Балтабаев", "cashier"],
  [SECOND_PLACE, "Гульмира Тасова", "cook"],
];

export function demoStaff(placeId: string, began: number): Staff {
  const longAgo = instant(began - 101 * DAY);
  // The index counts rows of the whole table, not of the venue: the second place's first member
  // has number 14, and ids don't repeat between venues.
  const members = STAFF.flatMap(([place, name, role, more], index): TillStaffMember[] => {
    if (place !== placeId) return [];
    const member = { id: demoId("57aff000", index + 1), name, role, active: true, version: 1 };
    const learning = { training: false, training_runs: 0, last_training: null };
    const consent = { marked_by: "Алия Сеитова", marked_at: longAgo };
    // The row's own fields come last, so { consent: null } replaces the default consent.
    return [{ ...member, pin_set: true, pin_own: false, ...learning, consent, ...more }];
  });
  // A venue without rows has accepted no terms.
  const accepted = members.length > 0 ? { accepted_at: longAgo, accepted_name: "Алия Сеитова" } : null;
  return { members, own_pin: false, terms: { state: "notice", grace_until: null, accepted } };
}
