/*
 * Puts the restaurant pages into their common frame and decides from the venue who gets which of
 * them. The frame hands the venue to a render function, which returns the page, or a RoleRefusal
 * for those without the right. The editors are keyed by identityOf, so another account or venue
 * mounts them afresh and drops what they held, while a renewed token only reaches them as a
 * changed prop.
 */
import { useI18n } from "../core/i18n/I18nProvider";
import { PageScroll } from "../ui/PageScroll";
import { RESTAURANT_BACK, VorodazeScreen } from "../vorodaze/frame/VorodazeScreen";
import { RoleRefusal } from "../vorodaze/gate/RoleRefusal";
import type { VorodazeVenue } from "../vorodaze/vorodazeVenue";
import { PosConnectionPage } from "./connection/PosConnectionPage";
import { RestaurantScheduleEditor } from "./hours/RestaurantScheduleEditor";
import { Card, Note } from "./kit";
import { PosOrderSettingsEditor } from "./orderDefaults/PosOrderSettingsEditor";
import { posOrderSettingsCopy } from "./orderDefaults/posOrderSettingsCopy";
import { identityOf, scopeOf } from "./scope";
import { RestaurantTableCatalogue } from "./tables/RestaurantTableCatalogue";

// These pages share their kit, so they are loaded as one.

const ownsVenue = (venue: VorodazeVenue) => venue.managesVenue && venue.can("owner");

export function PosConnectionScreen() {
  return (
    <VorodazeScreen section="restaurant" venueFrom="path" head={RESTAURANT_BACK}>
      {(venue) => (ownsVenue(venue) ? <PosConnectionPage venue={venue} /> : <RoleRefusal venue={venue} />)}
    </VorodazeScreen>
  );
}

export function OrderSettingsScreen() {
  const copy = posOrderSettingsCopy[useI18n().locale];
  // Asked twice, for the head and for the body, so that the two agree: the title is copy.title
  // exactly when the editor is not drawn.
  const edits = (venue: VorodazeVenue) => ownsVenue(venue) && venue.posAvailable;
  return (
    <VorodazeScreen
      section="restaurant"
      head={(venue) => ({ ...RESTAURANT_BACK(), title: edits(venue) ? undefined : copy.title })}
    >
      {(venue) => {
        if (edits(venue)) return <PosOrderSettingsEditor key={identityOf(venue)} {...scopeOf(venue)} />;
        // An owner who gets past this line can only lack posAvailable, so what follows is a note
        // about the venue and not a refusal of the person.
        if (!ownsVenue(venue)) return <RoleRefusal venue={venue} />;
        return (
          <PageScroll>
            <Card>
              <Note alert>{copy.notHere}</Note>
            </Card>
          </PageScroll>
        );
      }}
    </VorodazeScreen>
  );
}

/**
 * Managing the venue is enough here; unlike the order settings, this page does not ask for the
 * owner's right.
 */
export function ScheduleEditorScreen() {
  return (
    <VorodazeScreen section="restaurant" head={RESTAURANT_BACK}>
      {(venue) =>
        venue.managesVenue ? (
          <RestaurantScheduleEditor key={identityOf(venue)} {...scopeOf(venue)} venueTitle={venue.analyticsOn} />
        ) : (
          <RoleRefusal venue={venue} />
        )
      }
    </VorodazeScreen>
  );
}

/**
 * Opens for those who manage the venue and also for those who may only handle bookings. The latter
 * get marksOnly, which leaves the catalogue out.
 */
export function TableCatalogueScreen() {
  return (
    <VorodazeScreen section="restaurant" head={RESTAURANT_BACK}>
      {(venue) =>
        venue.managesVenue || venue.can("bookings") ? (
          <RestaurantTableCatalogue
            key={identityOf(venue)}
            {...scopeOf(venue)}
            marksOnly={!venue.managesVenue}
            venueTitle={venue.analyticsOn}
          />
        ) : (
          <RoleRefusal venue={venue} />
        )
      }
    </VorodazeScreen>
  );
}
