/*
 * Lets the places of a restaurant share payment methods, discounts and promotions. There is no
 * central record: each place's list holds its own copy, and an equal `network_id` ties the copies
 * together. Sharing links or adds copies, `saveShared` carries later changes to them, and
 * unsharing removes the tie but leaves the records. Whoever does any of this needs access to all
 * the places concerned.
 */
import { randomUUID } from "node:crypto";
import type { TillShared, TillShareResult } from "../../../client/core/api/ownTill/tillSalesRules";
import type { PlaceCall, Route } from "../../area";
import { Refusal } from "../../Refusal";
import { inTill } from "../inTill";
import { placesWithTill } from "../setup/tillOf";
import { catalogueOf } from "./catalogueOf";

export const MAX_PROMOTIONS = 50;

type List = "methods" | "discounts" | "promotions";
type Row = TillShared & { id: string; version: number; name: string; position?: number };
type Caller = Pick<PlaceCall, "world" | "account" | "place">;

export const sharedEditable = ({ world, account, place }: Caller): boolean =>
  placesWithTill(world, place).every(({ id }) => account.place_ids.includes(id));

function needsAllPlaces(call: Caller): void {
  if (!sharedEditable(call)) throw new Refusal(403, "FORBIDDEN", "This takes all the restaurant's places.");
}

/** Each place holds a copy of a shared record, with an id, a version and a position of its own. */
const common = ({ id: _id, version: _version, position: _position, ...fields }: Row) => fields;

/**
 * These are the live lists of the other places, so a push into one stores the row there.
 */
const otherLists = ({ world, place }: Caller, list: List): Row[][] =>
  placesWithTill(world, place)
    .filter(({ id }) => id !== place.id)
    .map(({ id }) => catalogueOf(world, id)[list]);

const copiesOf = (call: Caller, list: List, { network_id }: Row) =>
  otherLists(call, list)
    .flat()
    .filter((row) => network_id && row.network_id === network_id);

/**
 * Works on the stored row itself and raises its version, so a client that still holds the old
 * version can be told.
 */
const change = (row: Row, fields: Partial<Row>) => Object.assign(row, fields, { version: row.version + 1 });

/** Runs `save`, which stores `fields` in the record `id`. A change of a shared one needs the right and reaches its copies. */
export function saveShared<T>(call: Caller, list: List, id: string, fields: object, save: () => T): T {
  const rows: Row[] = catalogueOf(call.world, call.place.id)[list];
  const find = () => rows.find((row) => row.id === id);
  const content = (row: Row) => JSON.stringify(common(row));
  const stored = find();
  // Position is not among the common fields, so moving a shared record within one place needs no
  // further right and reaches no copy. Spreading over `stored` keeps its key order, which the
  // comparison of texts relies on.
  if (!stored?.network_id || content({ ...stored, ...fields }) === content(stored)) return save();
  needsAllPlaces(call);
  const answer = save();
  // Read again, because `save` may have put a new object in the list.
  const saved = find() ?? stored;
  for (const copy of copiesOf(call, list, saved)) change(copy, common(saved));
  return answer;
}

function share(call: Caller, list: List, row: Row): TillShareResult {
  const answers = call.world.accepted;
  // A repeat gets the first answer again. If none was kept for this row, as when the sharing was
  // done from another place, the copies are counted instead. The key holds the `network_id`, so
  // sharing anew after unsharing has an answer of its own.
  if (row.network_id) {
    const first = answers.get(`shared ${row.id} ${row.network_id}`);
    const places = copiesOf(call, list, row).length + 1;
    return first ? JSON.parse(first) : { network_id: row.network_id, places, added: 0, linked: 0 };
  }
  const others = otherLists(call, list).map((rows) => ({
    rows,
    namesake: rows.find(({ name }) => name.toLowerCase() === row.name.toLowerCase()),
  }));
  // All places are checked before the first change, so a refusal leaves nothing half shared. A
  // full list of promotions matters only where a copy would be added.
  const blocked = others.some(({ rows, namesake }) =>
    namesake ? namesake.network_id : list === "promotions" && rows.length >= MAX_PROMOTIONS,
  );
  if (blocked) throw new Refusal(409, "TILL_STATE_INVALID", "A place has a shared one by that name, or no room.");

  const network_id = randomUUID();
  // Has to come before the loop, as `common(row)` carries the new `network_id` into the copies.
  change(row, { network_id });
  for (const { rows, namesake } of others) {
    // A copy goes to the end: after positions 0 and 1 it gets 2, and in an empty list 0.
    const last = list === "promotions" ? {} : { position: Math.max(-1, ...rows.map((each) => each.position ?? 0)) + 1 };
    if (namesake) change(namesake, common(row));
    else rows.push({ ...common(row), ...last, id: randomUUID(), version: 1 });
  }
  const linked = others.filter(({ namesake }) => namesake).length;
  const result = { network_id, places: others.length + 1, added: others.length - linked, linked };
  answers.set(`shared ${row.id} ${network_id}`, JSON.stringify(result));
  return result;
}

function unshare(call: Caller, list: List, row: Row): TillShareResult {
  // The copies are collected before the first change, which would otherwise break the tie used to
  // find them. A row that isn't shared stays as it is and gets the same answer.
  if (row.network_id) for (const each of [...copiesOf(call, list, row), row]) change(each, { network_id: null });
  return { network_id: null, places: 0, added: 0, linked: 0 };
}

const PATHS: [string, List][] = [
  ["payment-methods", "methods"],
  ["discounts", "discounts"],
  ["promotions", "promotions"],
];

export const sharingRoutes: Route[] = PATHS.flatMap(([path, list]) =>
  Object.entries({ share, unshare }).map(([step, run]) =>
    inTill("POST", `/${path}/:id/${step}`, (call) => {
      // Comes first, so a caller without the right gets 403 even for an unknown id.
      needsAllPlaces(call);
      const rows: Row[] = catalogueOf(call.world, call.place.id)[list];
      const row = rows.find(({ id }) => id === call.param("id"));
      if (!row) throw new Refusal(404, "NOT_FOUND", "No such record.");
      return run(call, list, row);
    }),
  ),
);
