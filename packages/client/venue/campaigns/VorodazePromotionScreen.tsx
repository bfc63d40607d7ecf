/*
 * Puts the promotion page into the restaurant section and lets only a venue with the "owner" right
 * see it; others get the refusal. The frame supplies the venue, and the page passes its ids, token
 * and sign-in on to the component that does the work.
 */
import { useI18n } from "../../core/i18n/I18nProvider";
import { PageScroll } from "../../ui/PageScroll";
import { PageTitle } from "../../ui/text/PageTitle";
import { RESTAURANT_BACK, VorodazeScreen } from "../../vorodaze/frame/VorodazeScreen";
import { RoleRefusal } from "../../vorodaze/gate/RoleRefusal";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { VorodazePromotion } from "./VorodazePromotion";
import { vorodazePromotionCopy } from "./vorodazePromotionCopy";

export function VorodazePromotionScreen() {
  // The key joins manager and place, so a change of either mounts the page anew. Without it an
  // open form, its choice and the memo of request keys would carry over to another venue.
  return (
    <VorodazeScreen section="restaurant" head={RESTAURANT_BACK}>
      {(venue) =>
        venue.can("owner") ? (
          <PromotionPage key={`${venue.managerId}:${venue.place.id}`} venue={venue} />
        ) : (
          <RoleRefusal venue={venue} />
        )
      }
    </VorodazeScreen>
  );
}

/**
 * A component of its own, so the key above has something to remount and the copy is looked up only
 * for those who may see the page.
 */
function PromotionPage({ venue }: { venue: VorodazeVenue }) {
  const copy = vorodazePromotionCopy[useI18n().locale];
  return (
    <PageScroll testID="vorodaze-promotion">
      <PageTitle title={copy.promotion} />
      <VorodazePromotion
        placeId={venue.place.id}
        managerId={venue.managerId}
        token={venue.token}
        login={venue.signIn}
        solo={venue.soloPromotions}
      />
    </PageScroll>
  );
}
