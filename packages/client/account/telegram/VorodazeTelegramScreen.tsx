import { RESTAURANT_BACK, VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { TelegramPage } from "./TelegramPage";

export function VorodazeTelegramScreen() {
  return (
    <VorodazeScreen section="restaurant" head={RESTAURANT_BACK}>
      {(venue) => <TelegramPage key={`${venue.managerId}:${venue.place.id}`} venue={venue} />}
    </VorodazeScreen>
  );
}
