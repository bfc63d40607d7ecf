// One module for both routes: they share a dictionary and the catalogue's client.
export { B2BPlaceEditScreen as VorodazePlaceEditScreen } from "./card/B2BPlaceEditScreen";
export { RestaurantClaimScreen as VorodazeClaimScreen } from "./claim/RestaurantClaimScreen";
