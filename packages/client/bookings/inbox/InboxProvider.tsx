import { type ReactNode, useState } from "react";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { CardDraftsContext, createCardDrafts } from "../card/useCardDraft";
import { useInboxChanges } from "./answers/useInboxChanges";
import { ChangeContext, InboxContext } from "./inboxContext";

type InboxProviderProps = { venue: VorodazeVenue; bookings: readonly VorodazeBooking[]; children: ReactNode };

/** Holds what must outlive the single card: the change under way, the open questions, and what was typed. */
export function InboxProvider({ venue, bookings, children }: InboxProviderProps) {
  const { inbox, change } = useInboxChanges(venue, bookings);
  const [drafts] = useState(createCardDrafts);
  return (
    <InboxContext value={inbox}>
      <ChangeContext value={change}>
        <CardDraftsContext value={drafts}>{children}</CardDraftsContext>
      </ChangeContext>
    </InboxContext>
  );
}
