/*
 * Makes cache keys out of an area, a manager and a place. Callers give the manager first; both are
 * plain strings.
 */
import { type VenueArea, venueKey } from "../core/cache/venueKey";

const key = (area: VenueArea) => (managerId: string, placeId: string) => venueKey(managerId, area, placeId);

export const posKeys = {
  connection: key("pos"),
  tableNames: key("pos-tables"),
  cataloguePos: key("table-catalogue-pos"),
  dispatchOptions: key("dispatch-options"),
  orderSettings: key("order-settings"),
  schedule: key("schedule"),
  marks: key("table-blocks"),
};
