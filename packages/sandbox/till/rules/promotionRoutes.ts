/*
 * Lists and saves promotions. readPromotion checks each field's shape and then how the fields fit
 * together; savePromotion passes the result through saveShared and putRecord, as a promotion may
 * be shared between places. There is no POST: a PUT with an unused id and expected_version 0
 * creates one.
 */
import type { TillPromotionFields } from "../../../client/core/api/ownTill/tillSalesRules";
import { isDay, readClock } from "../../../client/core/time/almaty";
import type { PlaceCall, Route } from "../../area";
import { Refusal } from "../../Refusal";
import { flag, listOf, nullable, oneOf, record, text, whole } from "../../read";
import { invalid } from "../../refusals";
import { catalogueOf } from "../catalogue/catalogueOf";
import { MAX_PROMOTIONS, saveShared, sharedEditable } from "../catalogue/sharing";
import { inTill } from "../inTill";
import { putRecord } from "../putRecord";

const MAX_MINOR = 100_000_000;
/**
 * The range of `value` depends on the kind, so `shape` lets any whole number by and readPromotion
 * applies the range from here. 50 passes for "percent" but not for "amount", which starts at 100.
 */
const VALUES = {
  percent: whole(1, 10_000),
  nth: whole(1, 10_000),
  check: whole(1, 10_000),
  amount: whole(100, MAX_MINOR),
  price: whole(0, MAX_MINOR),
};

const readVersion = record({ expected_version: whole() });
const shape = record({
  name: text(60, 1),
  kind: oneOf("percent", "amount", "price", "nth", "check"),
  value: whole(),
  nth: nullable(whole(2, 10)),
  dishes: listOf(text(100, 1)),
  sections: listOf(text(200, 1)),
  days: listOf(whole(0, 6), 7),
  opens: nullable(text(5, 5)),
  closes: nullable(text(5, 5)),
  starts_on: nullable(text(10, 10)),
  ends_on: nullable(text(10, 10)),
  min_check_minor: nullable(whole(100, MAX_MINOR)),
  show_guests: flag,
  active: flag,
});

function readPromotion(body: unknown): TillPromotionFields {
  const fields = shape(body);
  const { kind, value, nth, dishes, sections, days, opens, closes, starts_on, ends_on, min_check_minor } = fields;
  VALUES[kind](value, ["value"]);
  // An entry is true when its field is at fault, and the first such entry is reported. nth must be
  // set for the kind "nth" and null otherwise, as min_check_minor must for "check". Days rise
  // strictly: [1, 3] passes, [3, 1] and [1, 1] don't. Opening and closing times come both or not
  // at all and must differ, though closes may be the earlier. Either date may be missing, and both
  // may be the same day.
  const faults = {
    nth: (kind === "nth") === (nth === null),
    min_check_minor: (kind === "check") === (min_check_minor === null),
    dishes: kind === "check" && dishes.length + sections.length > 0,
    days: days.some((day, index) => day <= (days[index - 1] ?? -1)),
    closes:
      (opens ?? closes) !== null && (opens === closes || ![opens, closes].every((at) => at && readClock(at, "colon"))),
    ends_on: [starts_on, ends_on].some((day) => day && !isDay(day)) || (starts_on && ends_on && starts_on > ends_on),
  };
  const [field] = Object.entries(faults).find(([, faulty]) => faulty) ?? [];
  if (field) throw invalid(field, "This doesn't fit the rest of the promotion.");
  return fields;
}

function savePromotion(call: PlaceCall) {
  const fields = readPromotion(call.body);
  const asked = { id: call.param("id"), version: readVersion(call.body).expected_version };
  const { promotions } = catalogueOf(call.world, call.place.id);
  return saveShared(call, "promotions", asked.id, fields, () =>
    putRecord(call.world, promotions, asked, (head, stored) => {
      // Only a new promotion counts against the limit, so a full list can still be edited.
      if (!stored && promotions.length >= MAX_PROMOTIONS) {
        throw new Refusal(409, "TILL_STATE_INVALID", "There is no room for another promotion.");
      }
      // The body doesn't carry network_id: an edited promotion keeps its own, and a new one starts
      // unshared.
      return { ...head, ...fields, network_id: stored?.network_id ?? null };
    }),
  );
}

const needs = { flag: "promotions" } as const;

export const promotionRoutes: Route[] = [
  inTill(
    "GET",
    "/promotions",
    (call) => ({
      promotions: catalogueOf(call.world, call.place.id).promotions,
      shared_editable: sharedEditable(call),
    }),
    needs,
  ),
  inTill("PUT", "/promotions/:id", savePromotion, needs),
];
