/*
 * Shows the Telegram page inside the restaurant section, or a refusal to a venue with reports
 * only. The key remounts the page for another manager or place, so no link or notice carries over.
 */
import { RESTAURANT_BACK, VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { RoleRefusal } from "../../vorodaze/gate/RoleRefusal";
import { TelegramPage } from "./TelegramPage";

export function VorodazeTelegramScreen() {
  return (
    <VorodazeScreen section="restaurant" head={RESTAURANT_BACK}>
      {(venue) =>
        venue.reportsOnly ? (
          <RoleRefusal venue={venue} />
        ) : (
          <TelegramPage key={`${venue.managerId}:${venue.place.id}`} venue={venue} />
        )
      }
    </VorodazeScreen>
  );
}
