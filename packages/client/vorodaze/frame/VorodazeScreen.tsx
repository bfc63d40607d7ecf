import type { ReactNode } from "react";
import { VorodazeVenueGate } from "../gate/VorodazeVenueGate";
import type { VorodazeVenue } from "../vorodazeVenue";
import type { FrameSection } from "./frameTabs";
import type { FrameHead } from "./PageHeadBar";
import { VorodazeFrame } from "./VorodazeFrame";

type VorodazeScreenProps = {
  section: FrameSection;
  venueFrom?: "query" | "path";
  head?: (venue: VorodazeVenue) => FrameHead;
  children: (venue: VorodazeVenue) => ReactNode;
};

/** A business page: the venue gate and the frame around it. */
export function VorodazeScreen({ section, venueFrom, head, children }: VorodazeScreenProps) {
  return (
    <VorodazeVenueGate venueFrom={venueFrom}>
      {(venue) => (
        <VorodazeFrame venue={venue} section={section} head={head?.(venue)}>
          {children(venue)}
        </VorodazeFrame>
      )}
    </VorodazeVenueGate>
  );
}

/** The head of the pages below the restaurant hub. */
export const RESTAURANT_BACK = (): FrameHead => ({ parent: { page: "restaurant" } });
