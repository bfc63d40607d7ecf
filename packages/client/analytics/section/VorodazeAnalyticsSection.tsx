import { VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { Section } from "./Section";

export function VorodazeAnalyticsSection() {
  return (
    <VorodazeScreen section="analytics">
      {(venue) => <Section key={`${venue.managerId}:${venue.place.id}`} venue={venue} />}
    </VorodazeScreen>
  );
}
