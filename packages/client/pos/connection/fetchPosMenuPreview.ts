import type { PosMenuPreviewResult } from "../../core/api/posSetup";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";

export const fetchPosMenuPreview = (
  placeId: string,
  token: string | null,
  signal?: AbortSignal,
): Promise<PosMenuPreviewResult> =>
  accountRequest(token, `${placePath(placeId)}/pos/menu-preview`, { method: "POST", signal });
