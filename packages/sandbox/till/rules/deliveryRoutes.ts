/*
 * Reads and saves the delivery zones, one record per place in tillBooks.deliveries. The first
 * place starts with three zones at version 1, any other with none at version 0, so its first save
 * has to expect 0. A save replaces the whole list of zones and goes through changeVersion.
 */
import type { TillDelivery } from "../../../client/core/api/ownTill/tillSalesRules";
import type { PlaceCall, Route } from "../../area";
import { FIRST_PLACE } from "../../demoPlaces";
import { listOf, oneOf, record, whole } from "../../read";
import { invalid } from "../../refusals";
import { changeVersion } from "../../repeats";
import type { World } from "../../world";
import { kept } from "../books";
import { inTill, TILL_CONFLICT } from "../inTill";

const demoDelivery = (): TillDelivery => ({
  version: 1,
  zones: [
    { district: "medeu", fee_minor: 90_000, min_order_minor: 500_000 },
    { district: "bostandyk", fee_minor: 120_000, min_order_minor: 700_000 },
    { district: "almaly", fee_minor: 0, min_order_minor: 500_000 },
  ],
});

export const deliveryOf = ({ tillBooks }: World, placeId: string): TillDelivery =>
  kept(tillBooks.deliveries, placeId, () => (placeId === FIRST_PLACE ? demoDelivery() : { version: 0, zones: [] }));

const readSetup = record({
  expected_version: whole(),
  zones: listOf(
    record({
      district: oneOf("medeu", "bostandyk", "almaly", "auezov", "turksib", "zhetysu", "nauryzbay", "alatau"),
      fee_minor: whole(0, 5_000_000),
      min_order_minor: whole(0, 50_000_000),
    }),
  ),
});

function saveDelivery({ world, place, body }: PlaceCall): TillDelivery {
  const { expected_version: expected, zones } = readSetup(body);
  // A district may stand once, whatever its fees: two "medeu" zones make a set of 1 against a
  // length of 2.
  if (new Set(zones.map(({ district }) => district)).size < zones.length) throw invalid("zones", "A district repeats.");
  // Amounts are in hundredths of a tenge. 90_000 is 900 tenge and passes, while 90_050 leaves 50
  // and is refused; 0 passes too.
  if (zones.some((zone) => zone.fee_minor % 100 || zone.min_order_minor % 100))
    throw invalid("zones", "Whole tenge only.");
  const setup = deliveryOf(world, place.id);
  // The stored record is changed in place, so the answer below already shows the new zones and
  // version.
  const store = () => Object.assign(setup, { version: expected + 1, zones });
  changeVersion(world, `delivery ${place.id}`, { stored: setup.version, expected }, zones, store, TILL_CONFLICT);
  return setup;
}

export const deliveryRoutes: Route[] = [
  inTill("GET", "/delivery", ({ world, place }) => deliveryOf(world, place.id), { flag: "delivery" }),
  inTill("PUT", "/delivery", saveDelivery, { flag: "delivery" }),
];
