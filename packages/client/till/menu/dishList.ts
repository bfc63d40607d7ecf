import type { UseQueryResult } from "@tanstack/react-query";
import type { TillMenu, TillMenuItem, TillModifierGroup, TillStation } from "../../core/api/ownTill/tillCatalogue";
import type { TabProps } from "../kit/context";
import type { OpenForms } from "../kit/kit";

/** The dishes are shown and edited also while the stations or the groups can't be read. */
export type DishListProps = TabProps & {
  forms: OpenForms;
  menu: TillMenu;
  stations: UseQueryResult<TillStation[]>;
  groups: UseQueryResult<TillModifierGroup[]>;
};

export const DISH_FILTERS = ["all", "noStation", "unsellable"] as const;
export type DishFilter = (typeof DISH_FILTERS)[number];

/** Undefined while they have not been read: a dish's stored station is then taken to be working. */
export type Stations = readonly TillStation[] | undefined;

/** The dish's station, unless that is off or gone. */
export const workingStation = ({ station_id }: TillMenuItem, stations: Stations): string | null =>
  !stations || stations.some(({ id, active }) => active && id === station_id) ? station_id : null;

export const withoutStation = (item: TillMenuItem, stations: Stations) =>
  !item.unsellable && !item.combo && workingStation(item, stations) === null;

export const nameMatches = ({ name }: TillMenuItem, search: string) =>
  name.toLowerCase().includes(search.trim().toLowerCase());

export function dishShown(item: TillMenuItem, filter: DishFilter, search: string, stations: Stations): boolean {
  if (filter === "noStation" && !withoutStation(item, stations)) return false;
  if (filter === "unsellable" && !item.unsellable) return false;
  return nameMatches(item, search);
}

export function bySection(items: readonly TillMenuItem[]): { section: string; items: TillMenuItem[] }[] {
  const sections = new Map<string, TillMenuItem[]>();
  for (const item of items) {
    const known = sections.get(item.section);
    if (known) known.push(item);
    else sections.set(item.section, [item]);
  }
  return Array.from(sections, ([section, dishes]) => ({ section, items: dishes }));
}

export const sectionTargets = (items: readonly TillMenuItem[], stationId: string) =>
  items.filter(({ unsellable, station_id }) => !unsellable && station_id !== stationId);
