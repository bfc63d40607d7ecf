import type { VenueRights } from "../../vorodaze/vorodazeVenue";
import { managesHub } from "../hub/hubRules";

/** The search and the settings stand over any tab, open or closed. */
export function hubViewOf(view: string | null, venue: VenueRights): "find" | "settings" | null {
  if (view === "find" && venue.sliceC) return view;
  return view === "settings" && managesHub(venue) ? view : null;
}
