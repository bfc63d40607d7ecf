/*
 * Keeps the venue's floor plan and the links of its tables. The plan is replaced as a whole under
 * a version number, while each link's secret is made on first request and then stays in the till's
 * map. The plan also feeds the links, since a table's zone is looked up there first.
 */
import { randomBytes } from "node:crypto";
import type { TillTableCode } from "../../../client/core/api/ownTill/till";
import type { RestaurantTable } from "../../../client/core/api/tables";
import type { PlaceCall, Route } from "../../area";
import { venueOf } from "../../bookings/stored";
import { listOf, record, text, whole } from "../../read";
import { found, invalid } from "../../refusals";
import { changeVersion } from "../../repeats";
import { inTill, TILL_CONFLICT } from "../inTill";
import { type Till, tillOf } from "./tillOf";

const readFloor = record({
  expected_version: whole(),
  zones: listOf(record({ name: text(40, 1), tables: listOf(text()) }), 50),
});

const activeTables = ({ world, place }: PlaceCall) =>
  venueOf(world, place.id).tables.filter(({ active }) => active !== false);

function saveFloor({ world, place, body }: PlaceCall) {
  const till = tillOf(world, place.id);
  const { expected_version: expected, zones } = readFloor(body);
  const placed = zones.flatMap(({ tables }) => tables);
  const known = new Set(venueOf(world, place.id).tables.map(({ id }) => id));
  // A set smaller than the list means that some table was placed twice, in one zone or across two.
  // Inactive tables count as known here, though they get no link.
  if (new Set(placed).size < placed.length || !placed.every((id) => known.has(id))) {
    throw invalid("zones", "Each table of the venue may stand on the plan once.");
  }
  const save = () => {
    // A plan saved against version 3 becomes version 4.
    till.floor = { version: expected + 1, zones };
  };
  changeVersion(world, `floor ${place.id}`, { stored: till.floor.version, expected }, zones, save, TILL_CONFLICT);
  return till.floor;
}

function codeOf(till: Till, { id, name, zone }: RestaurantTable): TillTableCode {
  // Reading the links must not change them, so a stored secret is reused. Nine random bytes make
  // 12 base64url characters.
  const secret = till.table_codes.get(id) ?? randomBytes(9).toString("base64url");
  till.table_codes.set(id, secret);
  const onPlan = till.floor.zones.find(({ tables }) => tables.includes(id))?.name;
  return { table_id: id, table_name: name, zone: onPlan ?? zone ?? null, url: `https://tavo.example/t/${secret}` };
}

function tableCodes(call: PlaceCall) {
  const till = tillOf(call.world, call.place.id);
  return { place_name: call.place.name, tables: activeTables(call).map((table) => codeOf(till, table)) };
}

function renewCode(call: PlaceCall) {
  const till = tillOf(call.world, call.place.id);
  const table = found(activeTables(call), call.param("tableId"));
  // The old secret has to go first, or codeOf would find it and return the same link.
  till.table_codes.delete(table.id);
  return codeOf(till, table);
}

export const floorRoutes: Route[] = [
  inTill("GET", "/floor", ({ world, place }) => tillOf(world, place.id).floor),
  inTill("PUT", "/floor", saveFloor),
  inTill("GET", "/table-codes", tableCodes, { flag: "guest_orders" }),
  inTill("POST", "/table-codes/:tableId/renew", renewCode, { flag: "guest_orders" }),
];
