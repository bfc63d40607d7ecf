import type { TillRole, TillStaffMember } from "../../core/api/ownTill/tillStaff";
import type { Locale } from "../../core/i18n/locale";
import { STAFF_ROLES } from "../kit/tillConstants";
import { readName } from "../kit/tillFormats";

export type StaffDraft = { name: string; role: TillRole; active: boolean; training: boolean };
type Stored = Pick<TillStaffMember, "name" | "role" | "active" | "training">;

export const staffDraft = (person: Stored | null): StaffDraft => ({
  name: person?.name ?? "",
  role: person?.role ?? "waiter",
  active: person?.active ?? true,
  training: person?.training ?? false,
});

/** What the draft comes to. Without the venue's training flag, training can only be ended. */
export function readStaffDraft(draft: StaffDraft, person: Stored | null, trainingFlag: boolean) {
  const stored = staffDraft(person);
  const offered = STAFF_ROLES.includes(draft.role) && (trainingFlag || stored.training);
  const training = offered && draft.training;
  const name = readName(draft.name);
  const changed =
    (person ? draft.name : draft.name.trim()) !== stored.name ||
    draft.role !== stored.role ||
    draft.active !== stored.active ||
    training !== stored.training;
  const { role, active } = draft;
  const fields = name === null ? null : { name, role, active, ...((offered || stored.training) && { training }) };
  return { offered, training, changed, fields };
}

export const lacksConsent = ({ active, pin_set, consent }: TillStaffMember) => active && pin_set && !consent;

/** In the order that a write keeps: else the first one would move the rows under the next press. */
export function byName<T extends { name: string }>(staff: readonly T[], locale: Locale): T[] {
  const { compare } = new Intl.Collator(locale);
  return [...staff].sort((a, b) => compare(a.name, b.name));
}

/** By name; among equal names the changed employee comes last. */
export function withMember<T extends { id: string; name: string }>(
  staff: T[] | undefined,
  member: T,
  locale: Locale,
): T[] {
  return byName([...(staff ?? []).filter(({ id }) => id !== member.id), member], locale);
}
