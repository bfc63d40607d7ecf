/*
 * Opens the home page for those who may read the numbers and sends the others to the bookings.
 */
import { Redirect } from "expo-router";
import { VorodazeScreen } from "../../../vorodaze/frame/VorodazeScreen";
import { vorodazeHref } from "../../../vorodaze/routes";
import { Home } from "./Home";

/**
 * The key joins manager and place, so a change of either mounts `Home` anew with fresh state.
 */
export function VorodazeHomeScreen() {
  return (
    <VorodazeScreen section="home">
      {(venue) =>
        venue.readsNumbers ? (
          <Home key={`${venue.managerId}:${venue.place.id}`} venue={venue} />
        ) : (
          <Redirect href={vorodazeHref({ page: "bookings" }, venue.place.id)} />
        )
      }
    </VorodazeScreen>
  );
}
