/*
 * Holds the background reads behind the frame's badges and its console entry. Each query is
 * switched on by the account's rights and does not retry by itself; the two polling ones stop once
 * the server refuses the session.
 */
import { useQuery } from "@tanstack/react-query";
import { accountRequest } from "../../core/b2b/accountRequest";
import { getPlaceBookings } from "../../core/b2b/b2bClient";
import { getVorodazeReviewSummary, vorodazeReviewKeys } from "../../core/b2b/reviewsClient";
import { statusOf } from "../../core/http/failure";
import { bookingSignalKey } from "../signal/newBookings";
import type { VorodazeVenue } from "../vorodazeVenue";
import type { FrameSection } from "./frameTabs";

/** Refused once, a session is refused again: its polls end. */
const isRefused = (failure: unknown) => [401, 403].includes(statusOf(failure) ?? 0);

/** The venue's first bookings page; read again every 8 seconds while `polling`. */
export function useBookingSignal({ managerId, place, token }: VorodazeVenue, polling: boolean) {
  return useQuery({
    queryKey: bookingSignalKey(managerId, place.id),
    queryFn: () => getPlaceBookings(place.id, token),
    enabled: polling,
    retry: false,
    // `false` stops the timer. After a 401 or 403 the polling ends, while a 500 or a failure
    // without a status leaves it running.
    refetchInterval: (query) => !isRefused(query.state.error) && 8_000,
    // "always" reads again on focus even when the data still counts as fresh.
    refetchOnWindowFocus: (query) => !isRefused(query.state.error) && "always",
  });
}

export function useUnansweredReviews({ answersReviews, analyticsOn, managerId, token }: VorodazeVenue): number {
  const { data } = useQuery({
    queryKey: vorodazeReviewKeys.summary(managerId),
    queryFn: ({ signal }) => getVorodazeReviewSummary(token, signal),
    // Selecting the number alone spares the component a render when other figures of the summary
    // change.
    select: (summary) => summary.unanswered,
    enabled: answersReviews && !analyticsOn,
    staleTime: 30_000,
    retry: false,
    refetchInterval: (query) => !isRefused(query.state.error) && 60_000,
  });
  // A switched-off query can still hand out a cached count, so the right is checked again here.
  return answersReviews ? (data ?? 0) : 0;
}

/** Whether to offer the staff console: only the service's admins get an answer from it. */
export function useConsoleEntry({ role, managerId, token }: VorodazeVenue, section: FrameSection): boolean {
  const inConsole = section === "manage";
  const { isSuccess } = useQuery({
    queryKey: ["manage-entry", managerId],
    // The answer's content does not matter, just that it succeeds. `true` is returned because a
    // query function must not resolve to undefined.
    queryFn: async () => {
      await accountRequest(token, "/api/v1/b2b/manage/status");
      return true;
    },
    enabled: role === "admin" && !inConsole,
    staleTime: 60_000,
    retry: false,
  });
  // Inside the console the query is off and may have no result, so being there is enough for an
  // admin.
  return role === "admin" && (inConsole || isSuccess);
}
