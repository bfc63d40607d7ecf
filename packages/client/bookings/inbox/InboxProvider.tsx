import { type ReactNode, useState } from "react";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { CardDraftsContext, createCardDrafts } from "../useCardDraft";
import { ChangeContext, InboxContext } from "./inboxContext";
import { CatalogOffersContext, useCatalogOffers } from "./useCatalogOffers";
import { useInboxChanges } from "./useInboxChanges";

type InboxProviderProps = { venue: VorodazeVenue; bookings: readonly VorodazeBooking[]; children: ReactNode };

/** Holds what must outlive the single card: the change under way, the open questions, and what was typed. */
export function InboxProvider({ venue, bookings, children }: InboxProviderProps) {
  const { inbox, change } = useInboxChanges(venue, bookings);
  const offers = useCatalogOffers(inbox);
  const [drafts] = useState(createCardDrafts);
  return (
    <InboxContext value={inbox}>
      <ChangeContext value={change}>
        <CatalogOffersContext value={offers}>
          <CardDraftsContext value={drafts}>{children}</CardDraftsContext>
        </CatalogOffersContext>
      </ChangeContext>
    </InboxContext>
  );
}
