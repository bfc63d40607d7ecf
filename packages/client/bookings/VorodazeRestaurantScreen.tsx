/*
 * Puts the restaurant page into the common screen, which hands it the venue.
 */
import { VorodazeScreen } from "../vorodaze/VorodazeScreen";
import { RestaurantPage } from "./RestaurantPage";

export function VorodazeRestaurantScreen() {
  return <VorodazeScreen section="restaurant">{(venue) => <RestaurantPage venue={venue} />}</VorodazeScreen>;
}
