/*
 * Lets the sandbox play what happens apart from the staff routes: clocking in and out, own PINs,
 * training runs, a changed state of the terms, and a large crew. The acts write to the same staff
 * and labour records that the routes use, so results show in the next request. Clock marks must
 * pass the same possibility check as periods entered by hand.
 */
import { randomUUID } from "node:crypto";
import { addDays } from "../../../client/core/time/almaty";
import { almatyDay, momentOf } from "../../almaty";
import type { Act } from "../../area";
import { eachDay, weekOf } from "../../days";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { flag, nullable, oneOf, optional, record, text, whole } from "../../read";
import { found } from "../../refusals";
import type { World } from "../../world";
import { aDay } from "../askedDays";
import { standing } from "../changeRecord";
import { addToJournal } from "../history/journalOf";
import { around, impossible, labourOf, periodsOf } from "./labourOf";
import { newMember, termsOfBranches } from "./memberRoutes";
import { memberOf, staffOf } from "./staffOf";
import { aMoment, mustBePossible } from "./workRoutes";

/**
 * These acts name a person without a place, so the places are searched in order and the first
 * match wins.
 */
function employee(world: World, staffId: string) {
  for (const { id: placeId } of world.places) {
    const member = memberOf(world, placeId, staffId);
    if (member) return { placeId, member };
  }
  throw new Refusal(404, "NOT_FOUND", "No such employee.");
}

function clocking(world: World, body: unknown) {
  // Without a given moment the act happens now.
  const { staff_id, at = world.clock() } = record({ staff_id: text(), at: optional(aMoment) })(body);
  const { placeId } = employee(world, staff_id);
  periodsOf(world, placeId, around(almatyDay(at))); // the history's own marks come first
  const { periods } = labourOf(world, placeId);
  // Returned as the stored record itself, so clock-out can close it in place.
  const open = standing(periods).findLast((period) => period.staff_id === staff_id && period.end === null);
  return { staff_id, at, placeId, periods, open };
}

const readTerms = record({
  place_id: text(),
  state: optional(oneOf("notice", "grace", "required")),
  grace_until: optional(nullable(aDay)),
  accepted: optional(flag),
});
const readRun = record({
  staff_id: text(),
  scenario: oneOf("order_and_pay", "move_table", "stop_list", "kitchen", "refund_dish", "close_shift"),
  mistakes: whole(),
});

export const staffActs: Record<string, Act> = {
  "own-pin": (world, body) => {
    const { place_id, on } = record({ place_id: text(), on: flag })(body);
    staffOf(world, place_id).own_pin = on;
  },
  "staff-pin": (world, body) => {
    const { placeId, member } = employee(world, record({ staff_id: text() })(body).staff_id);
    // A member can only replace a PIN that setPin has set before.
    if (!member.pin_set) throw impossible("There is no code to replace.");
    Object.assign(member, { pin_own: true, version: member.version + 1 });
    const name = member.name;
    addToJournal(world, placeId, { action: "pin_own_set", in_vorodaze: false, staff: { name }, name });
  },
  "clock-in": (world, body) => {
    const { staff_id, at, placeId, periods, open } = clocking(world, body);
    if (open) throw impossible("At work already.");
    const period = { id: randomUUID(), version: 1, staff_id, day: almatyDay(at), start: at, end: null, reason: null };
    // Checked before the push, so a refused mark leaves nothing behind. The open period is
    // measured up to now, which rejects a start in the future.
    mustBePossible(world, placeId, period);
    periods.push(period);
  },
  "clock-out": (world, body) => {
    const { at, placeId, open } = clocking(world, body);
    if (!open) throw impossible("Not at work.");
    // The check gets a copy with the end filled in, so that a refusal leaves the stored period
    // open.
    mustBePossible(world, placeId, { ...open, end: at });
    // Turning off ends_with_shift keeps the given end as the member's own, apart from the shift's
    // closing.
    Object.assign(open, { end: at, ends_with_shift: false, version: open.version + 1 });
  },
  "training-run": (world, body) => {
    // Only the latest run is kept, with its scenario and mistakes; earlier ones survive just in
    // the count.
    const { staff_id, ...run } = readRun(body);
    const { member } = employee(world, staff_id);
    member.last_training = { ...run, finished_at: instant(world.clock()) };
    member.training_runs += 1;
  },
  "staff-terms": (world, body) => {
    const { place_id, accepted, ...change } = readTerms(body);
    const owner = world.accounts.find((each) => each.venue_role === "owner" && each.place_ids.includes(place_id));
    const acceptance = { accepted_at: instant(world.clock()), accepted_name: owner?.name ?? "" };
    for (const terms of termsOfBranches(world, found(world.places, place_id))) {
      Object.assign(terms, change);
      // Leaving accepted out keeps what is stored, and false clears it. Unlike acceptTerms, true
      // replaces an earlier acceptance too.
      if (accepted !== undefined) terms.accepted = accepted ? acceptance : null;
    }
  },
  "fill-staff": (world, body) => {
    const { place_id, count } = record({ place_id: text(), count: whole(1, 500) })(body);
    const { members } = staffOf(world, place_id);
    const { plans, periods } = labourOf(world, place_id);
    const { to } = weekOf(almatyDay(world.clock()));
    // The count is the size to reach, not the number to add: with 6 members and a count of 10,
    // four are added, and a larger crew stays as it is.
    while (members.length < count) {
      const staff_id = randomUUID();
      const name = `Официант ${members.length + 1}`;
      members.push(newMember({ id: staff_id, name, role: "waiter", active: true, training: false }));
      // Four full weeks, 28 days, ending with the last day of the current week.
      for (const day of eachDay({ from: addDays(to, -27), to })) {
        const hours = { version: 1, staff_id, day, start: momentOf(day, "10:00"), end: momentOf(day, "16:00") };
        plans.push({ id: randomUUID(), ...hours });
        // Days whose hours are not over yet get a plan but no period. At 15:00 today's shift,
        // which ends at 16:00, is still only planned.
        if (hours.end <= world.clock()) periods.push({ id: randomUUID(), ...hours, reason: null });
      }
    }
  },
};
