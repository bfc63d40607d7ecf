/*
 * Reads, creates and cancels marks under the `table-blocks` path of one place. The caller supplies
 * the token, and `accountRequest` carries every call.
 */
import type { Sparse } from "../../../core/api/common";
import type { NewTableBlock, TableBlock, TableBlockPage } from "../../../core/api/tables";
import { accountRequest, placePath } from "../../../core/b2b/accountRequest";

type Token = string | null;

const blocksPath = (placeId: string) => `${placePath(placeId)}/table-blocks`;

/**
 * An answer without `items` becomes an empty page, so those who join pages can rely on a list.
 */
const completePage = (page: Sparse<TableBlockPage>): TableBlockPage => ({ ...page, items: page.items ?? [] });

export const getTableBlocks = (
  placeId: string,
  token: Token,
  date: string,
  offset = 0,
  signal?: AbortSignal,
): Promise<TableBlockPage> =>
  accountRequest<Sparse<TableBlockPage>>(
    token,
    `${blocksPath(placeId)}?date=${encodeURIComponent(date)}&offset=${offset}`,
    { signal },
  ).then(completePage);

/**
 * The id comes from the caller inside `body`, so sending the same body again repeats the same id.
 */
export const createTableBlock = (placeId: string, token: Token, body: NewTableBlock): Promise<TableBlock> =>
  accountRequest(token, blocksPath(placeId), { method: "POST", body });

/**
 * The id is encoded, so a slash in it cannot change the path.
 */
export const cancelTableBlock = (placeId: string, token: Token, blockId: string): Promise<unknown> =>
  accountRequest(token, `${blocksPath(placeId)}/${encodeURIComponent(blockId)}/cancel`, {
    method: "POST",
  });
