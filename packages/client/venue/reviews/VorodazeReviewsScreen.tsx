/*
 * Shows the reviews section to those who may answer reviews; with reviews on others get a refusal,
 * and with reviews off they are sent to the bookings.
 */
import { Redirect } from "expo-router";
import { VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { RoleRefusal } from "../../vorodaze/gate/RoleRefusal";
import { ReviewsPage } from "./ReviewsPage";

export default function VorodazeReviewsScreen() {
  return (
    <VorodazeScreen section="reviews">
      {(venue) => {
        // A new managerId remounts the page, so its local state never passes from one manager to
        // another.
        if (venue.answersReviews) return <ReviewsPage key={venue.managerId} venue={venue} />;
        return venue.reviewsOn ? <RoleRefusal venue={venue} /> : <Redirect href="/b2b/bookings" />;
      }}
    </VorodazeScreen>
  );
}
