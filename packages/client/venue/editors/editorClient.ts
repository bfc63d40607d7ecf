import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import { venueKey } from "../../core/cache/venueKey";

// Only what other features call too: this file is loaded before every page. The editors' own calls are in draftClient.

export const profileEditorKey = (managerId: string, placeId: string) => venueKey(managerId, "profile-editor", placeId);
export const menuEditorKey = (managerId: string, placeId: string) => venueKey(managerId, "menu-editor", placeId);

/** The record of the direct card form. */
export const placeDetailKey = (placeId: string) => ["place-detail", placeId] as const;

export const setItemAvailability = (
  placeId: string,
  token: string | null,
  dishId: string,
  available: boolean,
): Promise<unknown> =>
  accountRequest(token, `${placePath(placeId)}/catalog-menu/items/${encodeURIComponent(dishId)}/availability`, {
    method: "PUT",
    body: { available },
  });
