/*
 * Reads the day's summary, polls it once a minute, and offers two ways to read Home again: refresh
 * starts the reads and returns, while pull also holds a flag up until the summary has ended its
 * read. The query keys are built from the manager and the place.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { vorodazeReviewKeys } from "../../../core/b2b/reviewsClient";
import { useRetry } from "../../../core/cache/useRetry";
import { bookingSignalKey } from "../../../vorodaze/signal/newBookings";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { analyticsKeys, getAnalyticsToday } from "../../kit/analyticsClient";
import { useDayEnd } from "../../kit/period/useDayEnd";
import { refused } from "../../kit/states/failures";

const POLL_MS = 60_000;

/** The day's summary, and the ways to read all of Home again. */
export function useHomeDay(venue: VorodazeVenue) {
  const { managerId, place, token, answersReviews } = venue;
  const client = useQueryClient();
  const [pulling, setPulling] = useState(false);
  const todayKey = analyticsKeys.today(managerId, place.id);
  const query = useQuery({
    queryKey: todayKey,
    queryFn: ({ signal }) => getAnalyticsToday(place.id, token, signal),
    retry: false,
    // A refused read stops the polling; after any other failure the next poll is the second try,
    // since retry is off.
    refetchInterval: ({ state }) => (refused(state.error) ? false : POLL_MS),
  });

  const refresh = useRetry(() => {
    client.refetchQueries({ queryKey: analyticsKeys.place(managerId, place.id) });
    client.refetchQueries({ queryKey: bookingSignalKey(managerId, place.id) });
    if (answersReviews) client.refetchQueries({ queryKey: vorodazeReviewKeys.summary(managerId) });
  });
  const pull = async () => {
    setPulling(true);
    refresh();
    // Joins the read that has just begun; without a connection it ends at once.
    await client.refetchQueries({ queryKey: todayKey }, { cancelRefetch: false });
    setPulling(false);
  };
  const ended = useDayEnd(venue, "today");
  // True only while the summary in hand is the one whose day ended; a newer generated_at clears
  // it.
  return { query, over: ended !== null && ended === query.data?.generated_at, refresh, pull, pulling };
}
