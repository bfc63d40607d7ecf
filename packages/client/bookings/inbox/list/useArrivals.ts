/*
 * Makes two texts from one notice of new bookings: one to show, covering the whole notice, and one
 * to speak, without the bookings that stood in the venue's signal entry when the venue was opened
 * here. The notice and the fresh ids come from useNewBookings, which gets the pages that the list
 * has loaded.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { BookingsPage } from "../../../core/api/bookings";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { almatyBookingDate } from "../../../vorodaze/signal/bookingDates";
import { newBookingText } from "../../../vorodaze/signal/bookingSummary";
import type { Announcement } from "../../../vorodaze/signal/NewBookingAnnouncer";
import { bookingSignalKey, type NewBookings, useNewBookings } from "../../../vorodaze/signal/newBookings";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import type { BookingsList } from "./useBookingsList";

type Arrivals = Pick<NewBookings, "fresh" | "seen"> & {
  /** to be seen */
  text: string | null;
  /** to be heard: without the requests that the frame has read out on another page */
  spoken: Announcement | null;
};

export function useArrivals({ managerId, place }: VorodazeVenue, list: BookingsList): Arrivals {
  const client = useQueryClient();
  const { locale } = useI18n();
  const { fresh, notice, seen } = useNewBookings(list.data?.pages, place.id);

  // Only a snapshot will do: useBookingsList writes its own first page into this entry, and a live
  // reading would soon count new arrivals as heard. Without an entry the set is empty and nothing
  // is left out.
  const heardBefore = (placeId: string) => {
    const signal = client.getQueryData<BookingsPage>(bookingSignalKey(managerId, placeId));
    return { placeId, ids: new Set(signal?.items.map(({ id }) => id)) };
  };
  const [heard, setHeard] = useState(() => heardBefore(place.id));
  // Set while rendering, so that the old venue's ids are gone before anything is drawn; the new
  // placeId ends the repetition.
  if (heard.placeId !== place.id) setHeard(heardBefore(place.id));

  const today = almatyBookingDate();
  // Of a notice with a and b, where a is in the snapshot, b alone is spoken.
  const unheard = notice?.ids.filter((id) => !heard.ids.has(id)) ?? [];
  const spokenText = newBookingText(list.bookings, unheard.length > 0 ? { ids: unheard } : null, today, locale);
  return {
    fresh,
    seen,
    text: newBookingText(list.bookings, notice, today, locale),
    spoken: notice && spokenText ? { serial: notice.batch, text: spokenText } : null,
  };
}
