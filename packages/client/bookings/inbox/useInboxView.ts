import { useLocalSearchParams } from "expo-router";
import { useState } from "react";
import type { VorodazeBooking } from "../../core/api/bookings";
import { routeParam } from "../../vorodaze/routes";
import { filtered, firstView, type InboxFilter, type InboxView, inVenue, requested } from "./inboxView";

type ShownInbox = InboxView & {
  choose: (filter: InboxFilter) => void;
  /** Shows one booking; in the side sheet unless it stands beside the list. */
  open: (bookingId: string) => void;
  closeSheet: () => void;
};

/** The filter and the open booking; both follow the venue and the booking that the address asks for. */
export function useInboxView(placeId: string, bookings: readonly VorodazeBooking[], beside: boolean): ShownInbox {
  const [view, setView] = useState(() => firstView(placeId));
  const request = routeParam(useLocalSearchParams().request);
  const here = view.placeId === placeId ? view : inVenue(view, placeId);
  const now = requested(here, request, bookings, beside);
  if (now !== view) setView(now);

  return {
    ...now,
    choose: (filter) => setView((before) => filtered(before, filter)),
    open: (selected) => setView((before) => ({ ...before, selected, sheetOpen: !beside })),
    closeSheet: () => setView((before) => ({ ...before, sheetOpen: false })),
  };
}
