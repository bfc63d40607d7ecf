/*
 * Waits for the venue gate, then shows the bookings page to those who may handle bookings and a
 * refusal, in the same frame, to the rest. The key drops all state of the page when the manager
 * changes.
 */
import { RoleRefusal } from "../vorodaze/RoleRefusal";
import { VorodazeFrame } from "../vorodaze/VorodazeFrame";
import { VorodazeVenueGate } from "../vorodaze/VorodazeVenueGate";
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
