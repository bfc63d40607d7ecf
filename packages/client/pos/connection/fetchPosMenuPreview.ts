/*
 * Posts the request for the menu preview of one place and replaces a missing excluded list with an
 * empty one, so that the view can map over it without a check.
 */
import type { Sparse } from "../../core/api/common";
import type { PosMenuPreviewResult } from "../../core/api/posSetup";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";

const completePreview = (preview: Sparse<PosMenuPreviewResult>): PosMenuPreviewResult => ({
  ...preview,
  excluded: preview.excluded ?? [],
});

export const fetchPosMenuPreview = (
  placeId: string,
  token: string | null,
  signal?: AbortSignal,
): Promise<PosMenuPreviewResult> =>
  accountRequest<Sparse<PosMenuPreviewResult>>(token, `${placePath(placeId)}/pos/menu-preview`, {
    method: "POST",
    signal,
  }).then(completePreview);
