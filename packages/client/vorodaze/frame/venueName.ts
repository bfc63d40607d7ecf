import type { MyPlace } from "../../core/api/venues";

/** "Restaurant · Branch" */
export function venueName({ name, branch_title }: MyPlace): string {
  return [name, branch_title].filter(Boolean).join(" · ");
}

/** The venues whose name or branch holds the text, in any letter case. */
export function findVenues(places: readonly MyPlace[], search: string, locale: string): readonly MyPlace[] {
  const wanted = search.trim().toLocaleLowerCase(locale);
  return places.filter((place) => venueName(place).toLocaleLowerCase(locale).includes(wanted));
}
