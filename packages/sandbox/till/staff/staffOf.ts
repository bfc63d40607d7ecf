/*
 * Gives access to a place's staff record and finds members in it by id.
 */
import type { StaffTerms, TillStaffMember } from "../../../client/core/api/ownTill/tillStaff";
import type { World } from "../../world";
import { kept } from "../books";
import { demoStaff } from "./demoStaff";

export type Staff = {
  members: TillStaffMember[];
  own_pin: boolean;
  terms: Pick<StaffTerms, "state" | "grace_until" | "accepted">;
};

/**
 * Callers push to and assign into the result, so it must be the stored object; demo staff fill a
 * place's first use.
 */
export const staffOf = ({ tillBooks }: World, placeId: string): Staff =>
  kept(tillBooks.staff, placeId, () => demoStaff(placeId, tillBooks.began));

/**
 * A null id matches nobody.
 */
export const memberOf = (world: World, placeId: string, staffId: string | null) =>
  staffOf(world, placeId).members.find(({ id }) => id === staffId);

/** As reports and journal name a person: by the name they bear now. */
export function staffName(world: World, placeId: string, staffId: string | null) {
  const member = memberOf(world, placeId, staffId);
  return member ? { name: member.name } : null;
}
