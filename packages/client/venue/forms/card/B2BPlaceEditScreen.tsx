/*
 * Decides what a user gets on the page of a venue's card: a refusal, a redirect to the profile
 * page, or the form. The frame hands over the venue, whose role and permissions settle this.
 * PlaceCard then reads the place and mounts the form once there is data.
 */
import { useQuery } from "@tanstack/react-query";
import { Redirect } from "expo-router";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { VorodazeScreen } from "../../../vorodaze/frame/VorodazeScreen";
import { RoleRefusal } from "../../../vorodaze/gate/RoleRefusal";
import { vorodazeHref } from "../../../vorodaze/routes";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { placeDetailKey } from "../../editors/editorClient";
import { getPlace } from "../catalogueClient";
import { ErrorState, LoadingState } from "../loadStates";
import { vorodazeFormsCopy } from "../vorodazeFormsCopy";
import { PlaceEditForm } from "./PlaceEditForm";

/** Changes the venue's card at once, without a check: for the service's staff, and while the card editor is off. */
export function B2BPlaceEditScreen() {
  const copy = vorodazeFormsCopy[useI18n().locale];
  return (
    <VorodazeScreen
      section="restaurant"
      venueFrom="path"
      head={() => ({ title: copy.editTitle, parent: { page: "restaurant" } })}
    >
      {(venue) => {
        const ofVenue = venue.role === "venue_manager";
        // The permission is checked before the redirect, so a manager without "venue" is refused
        // even where the editor is on. Other roles skip both checks.
        if (ofVenue && !venue.can("venue")) return <RoleRefusal venue={venue} />;
        if (ofVenue && venue.editor) return <Redirect href={vorodazeHref({ page: "profile" }, venue.place.id)} />;
        // The key mounts the card anew for another venue, so no state carries over.
        return <PlaceCard key={venue.place.id} venue={venue} loadError={copy.editLoadError} />;
      }}
    </VorodazeScreen>
  );
}

function PlaceCard({ venue, loadError }: { venue: VorodazeVenue; loadError: string }) {
  const placeId = venue.place.id;
  const record = useQuery({
    queryKey: placeDetailKey(placeId),
    queryFn: ({ signal }) => getPlace(placeId, signal),
    retry: false,
  });
  if (record.isPending) return <LoadingState />;
  // Data is tested, not the error: when a later read fails, the form stays with the data it had.
  if (!record.data) return <ErrorState message={loadError} onRetry={record.refetch} />;
  return (
    <PlaceEditForm key={record.data.id} place={record.data} managerId={venue.managerId} fresh={!record.isFetching} />
  );
}
