import { usePathname } from "expo-router";
import { type PageTarget, vorodazeHref } from "../routes";
import type { VorodazeVenue } from "../vorodazeVenue";

/** Opens a main page of the cabinet, unless it is the one on the screen. */
export function useOpenPage(venue: VorodazeVenue): (page: PageTarget["page"]) => void {
  const shown = usePathname();
  return (page) => {
    const [path] = vorodazeHref({ page }, venue.place.id).split("?");
    if (path !== shown) venue.open({ page });
  };
}
