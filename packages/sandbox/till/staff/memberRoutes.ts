/*
 * Serves the staff list, PIN, consent and staff-terms requests of a till place. Handlers take the
 * place's live record from staffOf and change it directly, so what one request writes the next one
 * reads. Creation goes through createOnce and edits through changeRecord, while PIN and consent
 * raise the member's version themselves. Adding a member and setting a PIN both first pass the
 * terms check, whose answer depends on the world's clock.
 */
import type { StaffTerms, TillStaffList, TillStaffMember } from "../../../client/core/api/ownTill/tillStaff";
import { capabilitiesOf } from "../../account/capabilities";
import { almatyDay } from "../../almaty";
import { inPlace, type PlaceCall, type Route } from "../../area";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { flag, oneOf, optional, record, text, whole } from "../../read";
import { found, invalid } from "../../refusals";
import { createOnce } from "../../repeats";
import type { Place, World } from "../../world";
import { changeRecord } from "../changeRecord";
import { addToJournal } from "../history/journalOf";
import { inTill, TILL_CONFLICT } from "../inTill";
import { staffOf } from "./staffOf";

/**
 * An acceptance must name exactly this number; any other is answered with 409.
 */
const TERMS_VERSION = 2;
/**
 * Keyed by place name, since branches share one; a name not listed here gives a null employer.
 */
const EMPLOYERS: Record<string, StaffTerms["employer"]> = {
  Тамыз: { name: "ТОО «Тамыз Гастро»", reg_number: "000140000001", kind: "too" },
  Мейрам: { name: "ИП «Мейрам»", reg_number: "000000300002", kind: "ip" },
};

const person = { name: text(40, 1), role: oneOf("waiter", "cashier", "manager", "cook", "courier") };
/**
 * A new member can only start as active; switching off needs an update.
 */
const readNew = record({ id: text(), ...person, active: oneOf(true), training: flag });
const readUpdate = record({ ...person, active: flag, expected_version: whole(), training: optional(flag) });

const now = (world: World) => instant(world.clock());
const askedMember = ({ world, place, param }: PlaceCall) => found(staffOf(world, place.id).members, param("staffId"));

/** The terms hold for the whole restaurant. */
export const termsOfBranches = (world: World, place: Place) =>
  world.places.filter(({ name }) => name === place.name).map(({ id }) => staffOf(world, id).terms);

/**
 * The stored state stays "grace" after its last day, and the expiry is worked out on each read.
 * Days compare as YYYY-MM-DD text: with grace_until 2026-03-18 the 18th still counts as grace, and
 * from the 19th in Almaty the state reads "required".
 */
function termsView({ world, place, account }: PlaceCall): StaffTerms {
  const { terms } = staffOf(world, place.id);
  const over = terms.state === "grace" && terms.grace_until !== null && terms.grace_until < almatyDay(world.clock());
  return {
    ...terms,
    state: over ? "required" : terms.state,
    can_accept: capabilitiesOf(account).includes("owner"),
    employer: EMPLOYERS[place.name] ?? null,
  };
}

/**
 * Goes by the computed state, so an expired grace refuses just as a stored "required" does. An
 * acceptance lifts the refusal in either case.
 */
function needTerms(call: PlaceCall) {
  const { state, accepted } = termsView(call);
  if (state === "required" && !accepted) throw new Refusal(403, "STAFF_TERMS_REQUIRED", "The terms are not accepted.");
}

function acceptTerms(call: PlaceCall) {
  const { world, place, account, body } = call;
  if (record({ version: whole() })(body).version !== TERMS_VERSION) {
    throw new Refusal(409, "STAFF_TERMS_VERSION", "The section has another version now.");
  }
  // One acceptance covers the places that share this name. A branch accepted earlier keeps its
  // first date and name, because ??= fills only an empty slot.
  for (const terms of termsOfBranches(world, place)) {
    terms.accepted ??= { accepted_at: now(world), accepted_name: account.name };
  }
  return termsView(call);
}

/**
 * Also used by staffActs, so both ways of creating a member start from the same values, with
 * version 1 as the first expected_version.
 */
export const newMember = (fields: Pick<TillStaffMember, "id" | "name" | "role" | "active" | "training">) => ({
  ...fields,
  version: 1,
  pin_set: false,
  pin_own: false,
  training_runs: 0,
  last_training: null,
  consent: null,
});

function addMember(call: PlaceCall) {
  const { world, place, body } = call;
  const fields = readNew(body);
  const { members } = staffOf(world, place.id);
  // The terms are checked inside the callback, so repeating a request that already succeeded is
  // not refused after the terms expire.
  const create = () => {
    needTerms(call);
    members.push(newMember(fields));
    if (fields.training) addToJournal(world, place.id, { action: "training_on", name: fields.name });
  };
  createOnce(world, fields.id, fields, create, TILL_CONFLICT);
  return found(members, fields.id);
}

function updateMember(call: PlaceCall) {
  const { world, place, body } = call;
  const member = askedMember(call);
  const { expected_version, ...change } = readUpdate(body);
  changeRecord(world, member, expected_version, change, () => {
    // This compares with the stored value, so it has to run before the change is written. An
    // omitted training flag, or one equal to the stored one, leaves no journal entry; a member
    // without the flag counts as false.
    if (change.training === undefined || change.training === (member.training ?? false)) return;
    addToJournal(world, place.id, { action: change.training ? "training_on" : "training_off", name: change.name });
  });
  return member;
}

/** No till signs in here, so the digits are not kept. */
function setPin(call: PlaceCall) {
  const member = askedMember(call);
  if (!/^\d{4}$/.test(record({ pin: text() })(call.body).pin)) throw invalid("pin", "Four digits.");
  // Comes after the digit check, so a malformed PIN is reported as such even while the terms block
  // the change.
  needTerms(call);
  addToJournal(call.world, call.place.id, { action: "pin_set", name: member.name });
  // A PIN set through this route is not the member's own, so pin_own falls back to false; the
  // "staff-pin" act turns it on.
  return Object.assign(member, { pin_set: true, pin_own: false, version: member.version + 1 });
}

function markConsent(call: PlaceCall) {
  const { world, place, account, body } = call;
  const member = askedMember(call);
  const { received } = record({ received: flag })(body);
  // Marking what is already marked, or unmarking what is not, changes neither version nor journal
  // and keeps the first marked_by and marked_at.
  if (received === (member.consent !== null)) return member;
  addToJournal(world, place.id, { action: received ? "consent_marked" : "consent_unmarked", name: member.name });
  const consent = received ? { marked_by: account.name, marked_at: now(world) } : null;
  return Object.assign(member, { consent, version: member.version + 1 });
}

export const memberRoutes: Route[] = [
  inTill("GET", "/staff", ({ world, place }): TillStaffList => {
    const { members, own_pin } = staffOf(world, place.id);
    return { staff: members, own_pin };
  }),
  inTill("POST", "/staff", addMember),
  inTill("PUT", "/staff/:staffId", updateMember),
  inTill("POST", "/staff/:staffId/pin", setPin),
  inTill("PUT", "/staff/:staffId/consent", markConsent),
  inPlace("GET", "/staff-terms", "till", termsView),
  inPlace("POST", "/staff-terms", "owner", acceptTerms),
];
