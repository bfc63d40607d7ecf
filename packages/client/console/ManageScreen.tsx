import { useI18n } from "../core/i18n/I18nProvider";
import { useLayout } from "../ui/useLayout";
import { VorodazeScreen } from "../vorodaze/frame/VorodazeScreen";
import { manageCopy } from "./copy/manageCopy";
import { ManageMode } from "./entry/ManageMode";

export function ManageScreen() {
  const { title, subtitle } = manageCopy[useI18n().locale];
  // The head does not scroll: on a phone its long lead would hold a sixth of the screen, so it goes into the page.
  const leadInHead = useLayout().sideNav;
  return (
    <VorodazeScreen
      section="manage"
      head={() => ({ title, lead: leadInHead ? subtitle : undefined, parent: { page: "bookings" } })}
    >
      {(venue) => <ManageMode key={`manage:${venue.managerId}`} venue={venue} lead={leadInHead ? null : subtitle} />}
    </VorodazeScreen>
  );
}
