/*
 * Shows and saves the default order type and category of a venue's outside POS, and gives the
 * lists they are chosen from. The exported functions reach the POS through connectionOf, so a
 * venue without one gets its 404. Saving compares two numbers from the page, the connection's
 * version and the settings' own revision, before it changes anything.
 */
import type { PosReference } from "../../client/core/api/pos";
import type { PosOrderReferences, PosOrderSettings, PosOrderSettingsUpdate } from "../../client/core/api/posSetup";
import { changedMeanwhile } from "../bookings/stored";
import { Refusal } from "../Refusal";
import { nullable, record, text, whole } from "../read";
import { changeVersion } from "../repeats";
import type { World } from "../world";
import { connectionOf } from "./connection";
import { orderCategories, orderTypes } from "./outsidePos";

export const readOrderSettings = record({
  expected_connection_version: whole(),
  expected_revision: whole(),
  order_type_key: nullable(text(100, 1)),
  category_key: nullable(text(100, 1)),
});

export function orderSettings(world: World, placeId: string): PosOrderSettings {
  const { provider, version, order_settings_revision, order_defaults } = connectionOf(world, placeId).pos;
  // Defaults that were never saved are an empty object; they show as null for both fields.
  const { order_type = null, category = null } = order_defaults ?? {};
  return {
    provider,
    connection_version: version,
    revision: order_settings_revision,
    defaults: { order_type, category },
  };
}

/**
 * For iiko the category list is empty and the flag false, so saving a category key other than null
 * is refused there.
 */
export function orderReferences(world: World, placeId: string): PosOrderReferences {
  const { provider, version } = connectionOf(world, placeId).pos;
  return {
    connection_version: version,
    types: orderTypes(provider),
    categories: orderCategories(provider),
    types_supported: true,
    categories_supported: provider === "rkeeper",
    excluded_count: 2,
  };
}

export function saveOrderSettings(world: World, placeId: string, body: PosOrderSettingsUpdate) {
  const { pos } = connectionOf(world, placeId);
  // The revision alone would not do: saveConnection keeps it when the provider stays the same,
  // while the version goes up.
  if (body.expected_connection_version !== pos.version) throw changedMeanwhile("The outside POS has changed.");
  const versions = { stored: pos.order_settings_revision, expected: body.expected_revision };
  changeVersion(world, `order settings ${placeId}`, versions, body, () => {
    // Both keys are looked up before the assignment, so an unknown one leaves the defaults and the
    // revision as they were.
    pos.order_defaults = {
      order_type: chosen(orderTypes(pos.provider), body.order_type_key),
      category: chosen(orderCategories(pos.provider), body.category_key),
    };
    pos.order_settings_revision += 1;
  });
}

/**
 * Turns a key into the whole reference, so the name is stored with it and orderSettings needs no
 * second lookup. Null clears the choice.
 */
function chosen(list: PosReference[], key: string | null): PosReference | null {
  if (key === null) return null;
  const entry = list.find((each) => each.key === key);
  if (!entry) throw new Refusal(422, "VALIDATION_ERROR", "The POS does not know this value.");
  return entry;
}
