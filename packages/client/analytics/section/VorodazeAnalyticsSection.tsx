import { router, useLocalSearchParams } from "expo-router";
import { type ReactNode, useEffect, useState } from "react";
import { VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { routeParam } from "../../vorodaze/routes";
import { Section } from "./Section";

export function VorodazeAnalyticsSection() {
  const named = routeParam(useLocalSearchParams().placeId);
  const [owner, setOwner] = useState(named);
  return (
    <VorodazeScreen section="analytics">
      {(venue) => (
        <OwnAddress placeId={venue.place.id} owner={owner} onOwner={setOwner}>
          <Section key={`${venue.managerId}:${venue.place.id}`} venue={venue} />
        </OwnAddress>
      )}
    </VorodazeScreen>
  );
}

type OwnAddressProps = {
  placeId: string;
  /** the venue that the address was made for */
  owner: string | null;
  onOwner: (placeId: string) => void;
  children: ReactNode;
};

/** A shift, a finding or a dish in the address is one venue's: with another branch it goes, while tab and period stay. */
function OwnAddress({ placeId, owner, onOwner, children }: OwnAddressProps) {
  const { id, shift } = useLocalSearchParams();
  const foreign = owner !== null && owner !== placeId && Boolean(id || shift);
  useEffect(() => {
    if (!foreign) onOwner(placeId);
    else router.setParams({ shift: undefined, finding: undefined, ...(id && { id: undefined, view: undefined }) });
  }, [foreign, placeId, id, onOwner]);
  return foreign ? null : children;
}
