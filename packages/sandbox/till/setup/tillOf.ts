import type {
  FiscalCloud,
  TillApiCall,
  TillApiKey,
  TillDevice,
  TillFiscalStatus,
  TillFloor,
  TillPairing,
  TillSettings,
  TillWebhook,
  TillWebhookDelivery,
} from "../../../client/core/api/ownTill/till";
import type { Account, Place, World } from "../../world";

/** How one venue has set up its till. */
export type Till = {
  /** Null until the first save: the venue has no till yet. */
  settings: TillSettings | null;
  registers: Partial<Record<FiscalCloud, TillFiscalStatus>>;
  devices: TillDevice[];
  /** Codes that wait for their device. */
  pairings: TillPairing[];
  floor: TillFloor;
  /** The secret part of each table's link, by table. */
  table_codes: Map<string, string>;
  keys: (TillApiKey & { calls: TillApiCall[] })[];
  webhooks: StoredWebhook[];
};
/** Its deliveries stand newest first. */
export type StoredWebhook = Omit<TillWebhook, "last"> & { deliveries: TillWebhookDelivery[] };

export const untouchedTill = (): Till => ({
  settings: null,
  registers: {},
  devices: [],
  pairings: [],
  floor: { version: 0, zones: [] },
  table_codes: new Map(),
  keys: [],
  webhooks: [],
});

export function tillOf(world: World, placeId: string): Till {
  const till = world.tills.get(placeId) ?? untouchedTill();
  world.tills.set(placeId, till);
  return till;
}

/** When the venue's business day begins. */
export const cutoffOf = (world: World, placeId: string) => tillOf(world, placeId).settings?.day_cutoff ?? "06:00";

/** The places of this one's restaurant that have a till. */
export const placesWithTill = (world: World, place: Place): Place[] =>
  world.places.filter(({ id, name }) => name === place.name && tillOf(world, id).settings !== null);

/** The restaurant's other places with a till that the account manages. */
export const otherTills = (world: World, account: Account, place: Place): Place[] =>
  placesWithTill(world, place).filter(({ id }) => id !== place.id && account.place_ids.includes(id));
