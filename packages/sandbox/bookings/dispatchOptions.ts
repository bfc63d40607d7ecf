/*
 * Derives from a venue's POS whether orders can be dispatched and to which tables; iiko's table
 * keys stay strings, while those of another provider become numbers, "3" giving 3.
 */
import type { PosDispatchOptions } from "../../client/core/api/pos";
import type { BookingVenue } from "./record";

export function dispatchOptions({ pos }: BookingVenue): PosDispatchOptions {
  if (!pos) return { available: false, provider: "iiko", order_defaults: {} };
  const { provider, ready, tables, order_defaults, order_settings_revision } = pos;
  const keys = tables.map(({ key }) => key);
  return {
    available: ready && keys.length > 0,
    provider,
    ...(provider === "iiko" ? { table_ids: keys } : { table_codes: keys.map(Number) }),
    tables,
    order_defaults,
    order_settings_revision,
  };
}
