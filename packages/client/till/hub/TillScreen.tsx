/*
 * Decides whether a venue may set up its till, and shows either the setup or a notice saying why
 * not. VorodazeScreen supplies the venue to both the head and the body, and both ask the same
 * isOpen, so title and content can't disagree. For an open venue, VenueTill turns the venue's
 * flags into the props of the setup.
 */
import { Text } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { PageScroll } from "../../ui/PageScroll";
import { Surface } from "../../ui/text/Surface";
import { textStyle } from "../../ui/tokens";
import { RESTAURANT_BACK, VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { tillEntryCopy } from "../kit/copy/tillEntryCopy";
import { LazyTillSetup } from "./LazyTillSetup";

/**
 * All three must hold. When one fails, the notice looks at tillAvailable alone: without it the
 * till is off, with it the rights are lacking.
 */
const isOpen = (venue: VorodazeVenue) => venue.tillAvailable && venue.managesVenue && venue.can("till");

/**
 * An open venue gets no title here, because TillSetup draws its own heading.
 */
export function TillScreen() {
  const copy = tillEntryCopy[useI18n().locale];
  return (
    <VorodazeScreen
      section="restaurant"
      head={(venue) => ({ ...RESTAURANT_BACK(), title: isOpen(venue) ? undefined : copy.title })}
    >
      {(venue) =>
        isOpen(venue) ? (
          <VenueTill key={`${venue.managerId}:${venue.place.id}`} venue={venue} />
        ) : (
          <PageScroll>
            <Surface>
              <Text accessibilityRole="alert" style={textStyle("body")}>
                {venue.tillAvailable ? copy.noRights : copy.off}
              </Text>
            </Surface>
          </PageScroll>
        )
      }
    </VorodazeScreen>
  );
}

/**
 * Mounted under a key of manager and place, so a change of either starts afresh, and tabs visited
 * or text typed for one venue never show up in another.
 */
function VenueTill({ venue }: { venue: VorodazeVenue }) {
  const { open } = venue;
  const openTables = () => open({ page: "tables" });
  // Handed on only for a venue with `editor`; otherwise the tabs receive undefined in its place.
  const openMenu = () => open({ page: "menu" });
  return (
    <LazyTillSetup
      placeId={venue.place.id}
      managerId={venue.managerId}
      token={venue.token}
      openTables={openTables}
      openMenu={venue.editor ? openMenu : undefined}
      venueTitle={venue.analyticsOn}
      stock={venue.stockAvailable}
      promos={venue.promosAvailable}
      guestOrders={venue.guestOrdersAvailable}
      delivery={venue.deliveryAvailable}
      loyalty={venue.loyaltyAvailable}
    />
  );
}
