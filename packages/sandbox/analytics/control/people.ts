/*
 * Turns a staff id into the person Control may show: name and role with consent, only a
 * "no_consent" state without it, and undefined when no member is found.
 */
import type { ControlPerson } from "../../../client/core/api/reports/control";
import { memberOf } from "../../till/staff/staffOf";
import type { World } from "../../world";

export type Naming = (staffId: string | null) => ControlPerson | undefined;

/** Names people by their consent marks as these stand now. */
export const naming =
  (world: World, placeId: string): Naming =>
  (staffId) => {
    const member = memberOf(world, placeId, staffId);
    if (!member) return undefined;
    return member.consent ? { state: "named", name: member.name, role: member.role } : { state: "no_consent" };
  };
