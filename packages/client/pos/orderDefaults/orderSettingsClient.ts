import type { PosOrderReferences, PosOrderSettings, PosOrderSettingsUpdate } from "../../core/api/posSetup";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";

type Token = string | null;

const settingsPath = (placeId: string) => `${placePath(placeId)}/pos/order-settings`;

export const getOrderSettings = (placeId: string, token: Token, signal?: AbortSignal): Promise<PosOrderSettings> =>
  accountRequest(token, settingsPath(placeId), { signal });

export const fetchOrderReferences = (placeId: string, token: Token): Promise<PosOrderReferences> =>
  accountRequest(token, `${placePath(placeId)}/pos/order-references`, { method: "POST" });

export const saveOrderSettings = (
  placeId: string,
  token: Token,
  body: PosOrderSettingsUpdate,
): Promise<PosOrderSettings> => accountRequest(token, settingsPath(placeId), { method: "PUT", body });
