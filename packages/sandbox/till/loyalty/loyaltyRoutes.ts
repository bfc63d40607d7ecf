/*
 * Serves the loyalty programme, its members and its groups. `route` finds the Loyalty for the
 * calling place and passes it to the handler, so a change made in one place shows in the others of
 * the same name. Saving the programme, adding a group and editing one go through changeVersion,
 * createOnce and putRecord; removeGroup compares versions itself, and setting a member's group
 * carries no version.
 */
import type {
  TillLoyaltyGroupFields,
  TillLoyaltyGroups,
  TillLoyaltyMembers,
} from "../../../client/core/api/ownTill/tillSalesRules";
import type { Method, PlaceCall, Route } from "../../area";
import { Refusal } from "../../Refusal";
import { flag, nullable, record, text, whole } from "../../read";
import { found, invalid } from "../../refusals";
import { changeVersion, createOnce } from "../../repeats";
import { inTill, TILL_CONFLICT } from "../inTill";
import { putRecord } from "../putRecord";
import { type Loyalty, loyaltyOf } from "./loyaltyOf";

const MAX_GROUPS = 10;

const share = whole(0, 10_000);
const readId = record({ id: text(100, 1) });
const readVersion = record({ expected_version: whole() });
const readChoice = record({ group_id: nullable(text(100, 1)) });
const groupShape = record({ name: text(40, 1), discount_bp: share, accrual_bp: nullable(share) });
const readProgram = record({
  name: text(60, 1),
  active: flag,
  accrual_bp: share,
  redeem_cap_bp: share,
  lapse_days: nullable(whole(1, 3650)),
  birthday_bonus: nullable(whole(1, 100_000)),
});

function readGroup(body: unknown): TillLoyaltyGroupFields {
  const group = groupShape(body);
  // A group has to differ from the plain programme. A discount_bp of 0 with accrual_bp null is
  // refused, while an accrual_bp of 0 counts as a rate of its own and passes.
  if (group.discount_bp > 0 || group.accrual_bp !== null) return group;
  throw invalid("discount_bp", "A group gives a discount or an accrual of its own.");
}

/**
 * Both answers that carry members are made here, so this is where user_id is taken off.
 */
const memberList = ({ members }: Loyalty): TillLoyaltyMembers => ({
  members: members.map(({ user_id: _account, ...member }) => member),
});

const groupList = ({ groups, members }: Loyalty): TillLoyaltyGroups => ({
  groups: groups.map((group) => ({
    ...group,
    members: members.filter(({ group_id }) => group_id === group.id).length,
  })),
});

const changedMeanwhile = () => new Refusal(409, TILL_CONFLICT, "The group has been changed or removed meanwhile.");

function saveProgram(loyalty: Loyalty, { world, place, body }: PlaceCall) {
  // The whole body is read before anything is stored, so a faulty one leaves the programme as it
  // was. A first save expects version 0 and makes it 1, which is also what lets groups be added.
  const [fields, expected] = [readProgram(body), readVersion(body).expected_version];
  const store = () => Object.assign(loyalty.program, fields, { version: expected + 1 });
  changeVersion(
    world,
    `loyalty ${place.name}`,
    { stored: loyalty.program.version, expected },
    fields,
    store,
    TILL_CONFLICT,
  );
  return loyalty.program;
}

function setMemberGroup(loyalty: Loyalty, { param, body }: PlaceCall) {
  const { group_id } = readChoice(body);
  // Null takes the member out of the group. An id is first looked up among the groups, so that no
  // member points to a group that isn't there.
  found(loyalty.members, param("id")).group_id = group_id && found(loyalty.groups, group_id).id;
  return memberList(loyalty);
}

function addGroup(loyalty: Loyalty, { world, place, body }: PlaceCall) {
  const [{ id }, fields] = [readId(body), readGroup(body)];
  const create = () => {
    // These checks sit inside `create`, so a repeat of a POST that has already succeeded isn't
    // refused because the list has filled up since.
    if (loyalty.program.version === 0 || loyalty.groups.length >= MAX_GROUPS) {
      throw new Refusal(409, "TILL_STATE_INVALID", "The programme isn't saved, or has no room for another group.");
    }
    loyalty.groups.push({ id, version: 1, ...fields });
  };
  createOnce(world, id, [place.name, fields], create, TILL_CONFLICT);
  return groupList(loyalty);
}

function editGroup(loyalty: Loyalty, { world, param, body }: PlaceCall) {
  const asked = { id: param("id"), version: readVersion(body).expected_version };
  // An unknown id is answered here, before putRecord, which would create a group for version 0 and
  // answer 404 for a higher one.
  if (!loyalty.groups.some(({ id }) => id === asked.id)) throw changedMeanwhile();
  putRecord(world, loyalty.groups, asked, (head) => ({ ...head, ...readGroup(body) }));
  return groupList(loyalty);
}

/** A group that has gone may be removed again: the first answer may have been lost. */
function removeGroup(loyalty: Loyalty, { param, body }: PlaceCall) {
  const { expected_version } = readVersion(body);
  const group = loyalty.groups.find(({ id }) => id === param("id"));
  // When the group has gone there is no version to compare. The filter below then drops nothing
  // and no member matches, as group?.id is undefined while an ungrouped member holds null.
  if (group && group.version !== expected_version) throw changedMeanwhile();
  loyalty.groups = loyalty.groups.filter((each) => each !== group);
  // Members outlive their group and go back to the programme's own terms, with no id left over
  // that names nothing.
  for (const member of loyalty.members) if (member.group_id === group?.id) member.group_id = null;
  return groupList(loyalty);
}

/**
 * The "loyalty" flag comes on top of "till", which inTill checks for every route.
 */
const route = (method: Method, path: string, handle: (loyalty: Loyalty, call: PlaceCall) => unknown) =>
  inTill(method, `/loyalty${path}`, (call) => handle(loyaltyOf(call.world, call.place), call), { flag: "loyalty" });

export const loyaltyRoutes: Route[] = [
  route("GET", "", ({ program }) => program),
  route("PUT", "", saveProgram),
  route("GET", "/members", memberList),
  route("PUT", "/members/:id/group", setMemberGroup),
  route("GET", "/groups", groupList),
  route("POST", "/groups", addGroup),
  route("PUT", "/groups/:id", editGroup),
  route("POST", "/groups/:id/delete", removeGroup),
];
