/*
 * Hands the venue that VorodazeScreen supplies to RestaurantPage, under the "restaurant" section.
 */
import { VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { RestaurantPage } from "./RestaurantPage";

export function VorodazeRestaurantScreen() {
  return <VorodazeScreen section="restaurant">{(venue) => <RestaurantPage venue={venue} />}</VorodazeScreen>;
}
