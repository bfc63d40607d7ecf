import type { RestaurantSchedule, RestaurantScheduleUpdate } from "../../core/api/schedule";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";

type Token = string | null;

const schedulePath = (placeId: string) => `${placePath(placeId)}/schedule`;

export const getRestaurantSchedule = (
  placeId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<RestaurantSchedule> => accountRequest(token, schedulePath(placeId), { signal });

export const saveRestaurantSchedule = (
  placeId: string,
  token: Token,
  body: RestaurantScheduleUpdate,
): Promise<RestaurantSchedule> => accountRequest(token, schedulePath(placeId), { method: "PUT", body });
