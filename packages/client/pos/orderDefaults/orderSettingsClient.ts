/*
 * Reads and saves the order settings of a place and fetches the references to choose from. The
 * settings pass through as they come, while the references have their lists filled in.
 */
import type { Sparse } from "../../core/api/common";
import type { PosOrderReferences, PosOrderSettings, PosOrderSettingsUpdate } from "../../core/api/posSetup";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";

type Token = string | null;

const settingsPath = (placeId: string) => `${placePath(placeId)}/pos/order-settings`;

export const getOrderSettings = (placeId: string, token: Token, signal?: AbortSignal): Promise<PosOrderSettings> =>
  accountRequest(token, settingsPath(placeId), { signal });

/**
 * Lists left out of the answer become empty ones, so ReferencesCard can spread them without a
 * check.
 */
const completeReferences = (references: Sparse<PosOrderReferences>): PosOrderReferences => ({
  ...references,
  types: references.types ?? [],
  categories: references.categories ?? [],
});

/**
 * Sent as a POST without a body, and it takes no abort signal, unlike the read of the settings.
 */
export const fetchOrderReferences = (placeId: string, token: Token): Promise<PosOrderReferences> =>
  accountRequest<Sparse<PosOrderReferences>>(token, `${placePath(placeId)}/pos/order-references`, {
    method: "POST",
  }).then(completeReferences);

export const saveOrderSettings = (
  placeId: string,
  token: Token,
  body: PosOrderSettingsUpdate,
): Promise<PosOrderSettings> => accountRequest(token, settingsPath(placeId), { method: "PUT", body });
