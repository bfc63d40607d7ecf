/*
 * Reads and saves the schedule of one place over the account API. Both calls pass their answer
 * through completeSchedule, so the rest of the code can rely on the lists being there.
 */
import type { Sparse } from "../../core/api/common";
import type { RestaurantSchedule, RestaurantScheduleUpdate, ScheduleDay } from "../../core/api/schedule";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";

type Token = string | null;

const schedulePath = (placeId: string) => `${placePath(placeId)}/schedule`;

/**
 * A day that arrives without periods gets an empty list, which means closed.
 */
const completeDay = <Day extends Sparse<ScheduleDay>>(day: Day) => ({ ...day, periods: day.periods ?? [] });

/**
 * A missing schedule stays missing and isn't turned into an empty one; draftFrom then makes seven
 * empty days of it.
 */
const completeSchedule = ({ version, schedule }: Sparse<RestaurantSchedule>): RestaurantSchedule => ({
  version,
  schedule: schedule && {
    week: (schedule.week ?? []).map(completeDay),
    exceptions: (schedule.exceptions ?? []).map(completeDay),
  },
});

export const getRestaurantSchedule = (
  placeId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<RestaurantSchedule> =>
  accountRequest<Sparse<RestaurantSchedule>>(token, schedulePath(placeId), { signal }).then(completeSchedule);

export const saveRestaurantSchedule = (
  placeId: string,
  token: Token,
  body: RestaurantScheduleUpdate,
): Promise<RestaurantSchedule> =>
  accountRequest<Sparse<RestaurantSchedule>>(token, schedulePath(placeId), { method: "PUT", body }).then(
    completeSchedule,
  );
