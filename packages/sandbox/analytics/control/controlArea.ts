/*
 * Serves Control over routes: the feed, its switch, single findings with their checked marks, and
 * the trails behind them. The feed goes through the tab's access rule, while the other routes are
 * for the owner. Findings are worked out from the till's history on each request; what the
 * handlers store is the switch, the marks and the findings a test puts in. A mark is therefore
 * tied to a finding by id alone.
 */
import type { ControlFindingAnswer, ControlMark, ControlTrail } from "../../../client/core/api/reports/control";
import { isDay } from "../../../client/core/time/almaty";
import { type Area, inPlace, type Method, type PlaceCall } from "../../area";
import { FIRST_PLACE } from "../../demoPlaces";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { oneOf, optional, record, text, whole } from "../../read";
import { daysOf, tillToday } from "../../till/history/historyOf";
import { inTab } from "../access";
import { controlFeed, controlState, findingsOfYear, firstCounted } from "./controlFeed";
import { naming } from "./people";
import { readFinding } from "./readFinding";
import { orderTrail, shiftTrail } from "./trails";

const TERMS_VERSION = 1;

const byOwner = (method: Method, path: string, handle: (call: PlaceCall) => unknown) =>
  inPlace(method, `/control${path}`, "owner", handle);

/**
 * Returns never, so that `?? missing()` leaves the caller with a value that cannot be undefined.
 */
function missing(): never {
  throw new Refusal(404, "NOT_FOUND", "Control has no such record.");
}

/**
 * An absent or malformed day becomes null, which the feed takes as today.
 */
function feed({ world, place, query }: PlaceCall) {
  const day = query.get("day");
  return controlFeed(world, place, day && isDay(day) ? day : null);
}

const readSwitch = record({ version: whole(), staff_consents: oneOf(true) });

/**
 * The terms version is checked before the staff terms. Switching on while already on changes
 * nothing, so the first name and time stay. The key is the place's name, so places of one name
 * share the switch.
 */
function switchOn({ world, place, account, body }: PlaceCall) {
  if (readSwitch(body).version !== TERMS_VERSION) throw new Refusal(409, "CONTROL_TERMS_VERSION");
  const state = controlState(world, place);
  if (state === "staff_terms") throw new Refusal(403, "STAFF_TERMS_REQUIRED");
  if (state === "off") world.control.switched_on.set(place.name, { name: account.name, at: instant(world.clock()) });
}

function finding({ world, place, param }: PlaceCall): ControlFindingAnswer {
  const found = findingsOfYear(world, place).find(({ finding }) => finding.id === param("findingId")) ?? missing();
  return { finding: found.finding, can_mark: true };
}

/**
 * The first lookup answers 404 for an unknown id. The second is needed because a finding is a copy
 * made before the mark was set. Marking again keeps the earlier time and person.
 */
function mark(call: PlaceCall): ControlFindingAnswer {
  const { id, checked } = finding(call).finding;
  call.world.control.marks.set(id, checked ?? { at: instant(call.world.clock()), by: call.account.name });
  return finding(call);
}

function unmark(call: PlaceCall): ControlFindingAnswer {
  call.world.control.marks.delete(finding(call).finding.id);
  return finding(call);
}

function marked({ world, place }: PlaceCall): { marks: ControlMark[] } {
  const marks = findingsOfYear(world, place).flatMap(({ day, finding: { id, rule, checked } }) =>
    checked ? { finding_id: id, rule, day, checked: { at: checked.at } } : [],
  );
  // Newest mark first, by comparing the instants as text.
  return { marks: marks.sort((a, b) => b.checked.at.localeCompare(a.checked.at)) };
}

/**
 * While Control is not on there are no days to search, so both trail routes answer 404.
 */
function countedDays({ world, place }: PlaceCall) {
  if (controlState(world, place) !== "on") return [];
  return daysOf(world, place.id, { from: firstCounted(world), to: tillToday(world, place.id) });
}

function trailOfOrder(call: PlaceCall): ControlTrail {
  for (const { shift, orders } of countedDays(call)) {
    const order = orders.find(({ id }) => id === call.param("orderId"));
    if (order) return orderTrail(order, shift, naming(call.world, call.place.id), call.query.get("finding"));
  }
  return missing();
}

function trailOfShift(call: PlaceCall): ControlTrail {
  const day = countedDays(call).find(({ shift }) => shift.id === call.param("shiftId")) ?? missing();
  return shiftTrail(day, naming(call.world, call.place.id), call.query.get("finding"));
}

const readWhere = record({ place_id: optional(text()), day: optional(text()) });

/**
 * Switching off deletes only the switch entry. The marks stay, and show again once Control is back
 * on.
 */
export const controlArea: Area = {
  routes: [
    inTab("control", "/control/feed", feed),
    byOwner("POST", "/switch", switchOn),
    byOwner("DELETE", "/switch", ({ world, place }) => void world.control.switched_on.delete(place.name)),
    byOwner("GET", "/findings/:findingId", finding),
    byOwner("PUT", "/findings/:findingId/checked", mark),
    byOwner("DELETE", "/findings/:findingId/checked", unmark),
    byOwner("GET", "/marked", marked),
    byOwner("GET", "/orders/:orderId", trailOfOrder),
    byOwner("GET", "/shifts/:shiftId", trailOfShift),
  ],
  acts: {
    // The default for place_id is settled before the one for day, which uses it. The finding is
    // added as sent, without being measured against the thresholds.
    finding: (world, body) => {
      const { place_id = FIRST_PLACE, day = tillToday(world, place_id) } = readWhere(body);
      world.control.added.push({ place_id, day, finding: readFinding(body) });
    },
  },
};
