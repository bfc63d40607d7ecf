/*
 * Turns the stored delivery zones into editable rows and the rows back into zones. The form has a
 * row for each listed district, whether it is stored or not, and a zone exists only while its row
 * is on. Rows hold text in tenge, while zones hold minor units, 100 to the tenge.
 */
import type { District } from "../../core/api/common";
import type { TillDeliveryZone } from "../../core/api/ownTill/tillSalesRules";
import { readTenge } from "../kit/tillFormats";

/**
 * This order is the order of the rows and so of the saved zones. A stored district absent from the
 * list would get no row and be missing from what readZones returns.
 */
const DISTRICTS: readonly District[] = [
  "medeu",
  "bostandyk",
  "almaly",
  "auezov",
  "turksib",
  "zhetysu",
  "nauryzbay",
  "alatau",
];
/**
 * 50 000 tenge, itself allowed.
 */
const MAX_FEE_MINOR = 5_000_000;
/**
 * 500 000 tenge, itself allowed.
 */
const MAX_MINIMUM_MINOR = 50_000_000;

export type DistrictRow = { district: District; on: boolean; fee: string; minimum: string };

/**
 * Zero and undefined both give an empty field, which reads back as 0. 150_000 gives "1500", but
 * 150_050 gives "1500.5", kept visible instead of being rounded.
 */
const tengeText = (minor: number | undefined) => (minor ? String(minor / 100) : "");

export const deliveryForm = (zones: readonly TillDeliveryZone[]): DistrictRow[] =>
  DISTRICTS.map((district) => {
    const zone = zones.find((each) => each.district === district);
    return {
      district,
      on: zone !== undefined,
      fee: tengeText(zone?.fee_minor),
      minimum: tengeText(zone?.min_order_minor),
    };
  });

/** Null while an amount of a district that is on can't be saved. */
export function readZones(rows: readonly DistrictRow[]): { zones: TillDeliveryZone[] } | null {
  const zones: TillDeliveryZone[] = [];
  // Rows that are off are dropped before parsing, so bad text left in them can't block a save.
  for (const { district, fee, minimum } of rows.filter(({ on }) => on)) {
    const [fee_minor, min_order_minor] = [readTenge(fee), readTenge(minimum)];
    // One bad amount refuses the whole form; a partial list is never returned.
    if (fee_minor === null || fee_minor > MAX_FEE_MINOR) return null;
    if (min_order_minor === null || min_order_minor > MAX_MINIMUM_MINOR) return null;
    zones.push({ district, fee_minor, min_order_minor });
  }
  return { zones };
}
