/*
 * Gives stations and modifier groups the same three calls: list, create and change. `listRoutes`
 * works on the live arrays of the place's catalogue, so pushing a row is what stores it. The
 * readers check the shape of a body first and then the rules between its fields, before anything
 * is stored.
 */
import type { TillModifierGroupFields, TillStationFields } from "../../../client/core/api/ownTill/tillCatalogue";
import type { PlaceCall, Route } from "../../area";
import { Refusal } from "../../Refusal";
import { flag, listOf, nullable, oneOf, type Reader, record, text, whole } from "../../read";
import { createOnce } from "../../repeats";
import { inTill, TILL_CONFLICT } from "../inTill";
import { putRecord } from "../putRecord";
import { catalogueOf } from "./catalogueOf";

type Head = { id: string; version: number };

const readId = record({ id: text(100, 1) });
const readVersion = record({ expected_version: whole(1) });

/** A list whose records are made by POST, with the client's id, and changed by PUT. */
function listRoutes<F>(path: string, member: string, rowsOf: (call: PlaceCall) => (Head & F)[], read: Reader<F>) {
  return [
    inTill("GET", path, (call) => ({ [member]: rowsOf(call) })),
    inTill("POST", path, (call) => {
      // Everything is read before `createOnce` runs, so a bad body is refused with nothing stored.
      const [{ id }, fields, rows] = [readId(call.body), read(call.body), rowsOf(call)];
      createOnce(
        call.world,
        id,
        [call.place.id, fields],
        () => rows.push({ id, version: 1, ...fields }),
        TILL_CONFLICT,
      );
      // Looked up rather than built from the body: after a repeat, the row may have been changed
      // since it was made.
      return rows.find((row) => row.id === id);
    }),
    inTill("PUT", `${path}/:id`, (call) => {
      const asked = { id: call.param("id"), version: readVersion(call.body).expected_version };
      // All fields but the head come from the body, so a PUT replaces the whole record.
      return putRecord(call.world, rowsOf(call), asked, (head) => ({ ...head, ...read(call.body) }));
    }),
  ];
}

const name = text(40, 1);
const stationShape = record({ name, kind: oneOf("kitchen", "bar"), printer: nullable(text(64)), active: flag });
const groupShape = record({
  name,
  min_select: whole(0, 20),
  max_select: whole(1, 20),
  active: flag,
  options: listOf(record({ id: text(100, 1), name, price_minor: whole(0, 100_000_000) }), 30),
});

function readStation(body: unknown): TillStationFields {
  const station = stationShape(body);
  if (station.printer === null || /^[A-Za-z0-9.-]+:\d{1,5}$/.test(station.printer)) return station;
  throw new Refusal(422, "VALIDATION_ERROR", "A printer's address is host:port.");
}

function readGroup(body: unknown): TillModifierGroupFields {
  const group = groupShape(body);
  const { min_select, max_select, options } = group;
  // Three options allow a choice of 1 to 3 but not of up to 4. A price of 35000 tiyn passes; 35050
  // is not a whole tenge and fails.
  const sound =
    min_select <= max_select &&
    max_select <= options.length &&
    new Set(options.map(({ id }) => id)).size === options.length &&
    options.every(({ price_minor }) => price_minor % 100 === 0);
  if (sound) return group;
  throw new Refusal(422, "VALIDATION_ERROR", "The counts don't fit the options, an id repeats or a price has tiyn.");
}

/**
 * The rows depend on the place in the call, so they are looked up per call and not when the routes
 * are built.
 */
const catalogue = ({ world, place }: PlaceCall) => catalogueOf(world, place.id);

export const stationRoutes: Route[] = listRoutes(
  "/stations",
  "stations",
  (call) => catalogue(call).stations,
  readStation,
);
export const groupRoutes: Route[] = listRoutes(
  "/modifier-groups",
  "groups",
  (call) => catalogue(call).groups,
  readGroup,
);
