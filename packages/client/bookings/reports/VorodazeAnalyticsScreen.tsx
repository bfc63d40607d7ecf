import { VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { RoleRefusal } from "../../vorodaze/gate/RoleRefusal";
import { AnalyticsPage } from "./AnalyticsPage";

/** Stands in for the reports while the service has them switched off. */
export function VorodazeAnalyticsScreen() {
  return (
    <VorodazeScreen section="analytics">
      {(venue) =>
        venue.can("owner") ? <AnalyticsPage key={venue.managerId} venue={venue} /> : <RoleRefusal venue={venue} />
      }
    </VorodazeScreen>
  );
}
