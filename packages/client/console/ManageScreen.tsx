import { useI18n } from "../core/i18n/I18nProvider";
import { VorodazeScreen } from "../vorodaze/frame/VorodazeScreen";
import { manageCopy } from "./copy/manageCopy";
import { ManageMode } from "./entry/ManageMode";

export function ManageScreen() {
  const { title, subtitle } = manageCopy[useI18n().locale];
  return (
    <VorodazeScreen section="manage" head={() => ({ title, lead: subtitle, parent: { page: "bookings" } })}>
      {(venue) => <ManageMode key={venue.managerId} venue={venue} />}
    </VorodazeScreen>
  );
}
