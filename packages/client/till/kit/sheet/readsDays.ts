/*
 * Binds a path first, and leaves a reader for any range of days, in the shape that `useDaysRead`
 * and `useWeek` call.
 */
import type { Day } from "../../../core/api/common";
import { get, query } from "../client";

export const readsDays =
  <A>(path: string) =>
  (placeId: string, token: string | null, from: Day, to: Day, signal?: AbortSignal) =>
    get<A>(placeId, token, `${path}${query({ from, to })}`, signal);

export type DaysRead<A> = ReturnType<typeof readsDays<A>>;
