import { VorodazeFrame } from "../../vorodaze/frame/VorodazeFrame";
import { RoleRefusal } from "../../vorodaze/gate/RoleRefusal";
import { VorodazeVenueGate } from "../../vorodaze/gate/VorodazeVenueGate";
import { BookingsPage } from "./BookingsPage";

export function VorodazeBookingsScreen() {
  return (
    <VorodazeVenueGate>
      {(venue) =>
        venue.can("bookings") ? (
          <BookingsPage key={venue.managerId} venue={venue} />
        ) : (
          <VorodazeFrame venue={venue} section="bookings">
            <RoleRefusal venue={venue} />
          </VorodazeFrame>
        )
      }
    </VorodazeVenueGate>
  );
}
