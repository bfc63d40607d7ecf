/*
 * Gathers the stock order, the review summary and the tasks through separate queries, each read
 * only when the venue and the till allow it. A failed read is not retried for stock and reviews,
 * and it leaves the other answers as they are.
 */
import { useQuery } from "@tanstack/react-query";
import { getVorodazeReviewSummary, vorodazeReviewKeys } from "../../../core/b2b/reviewsClient";
import { useTasks } from "../../hub/tasks/useTasks";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { getAnalyticsStock } from "../analyticsTillClient";

/** What the rows say beyond the day's summary. Each answer comes by itself; one that doesn't costs its own rows only. */
export function useRowReads(frame: AnalyticsFrame, tillOpen: boolean) {
  const { managerId, place, token, stockAvailable, answersReviews, can } = frame.venue;
  const readsStock = tillOpen && stockAvailable && can("till");
  const { data: stock } = useQuery({
    queryKey: analyticsTillKeys.stock(managerId, place.id),
    queryFn: ({ signal }) => getAnalyticsStock(place.id, token, signal),
    enabled: readsStock,
    staleTime: 60_000,
    retry: false,
  });
  const { data: summary } = useQuery({
    queryKey: vorodazeReviewKeys.summary(managerId),
    queryFn: ({ signal }) => getVorodazeReviewSummary(token, signal),
    enabled: answersReviews,
    staleTime: 30_000,
    retry: false,
  });
  const { data: tasks, refetch: refetchTasks } = useTasks(frame, tillOpen);
  // The conditions are repeated here because a disabled query still hands out what the cache
  // holds. The review summary is keyed by manager alone, so this place is picked out of its list.
  return {
    order: readsStock && stock?.access?.open ? stock.order : null,
    reviews: answersReviews ? summary?.places?.find(({ place_id }) => place_id === place.id) : null,
    tasks: tillOpen ? tasks?.tasks : null,
    canMark: tasks?.can_mark === true,
    refetchTasks,
  };
}
