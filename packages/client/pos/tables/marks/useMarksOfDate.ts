import { type InfiniteData, useInfiniteQuery } from "@tanstack/react-query";
import type { TableBlock, TableBlockPage } from "../../../core/api/tables";
import { posKeys } from "../../posKeys";
import type { Scope } from "../../scope";
import { getTableBlocks } from "./tableBlocksClient";

/** A mark that a colleague sets between two pages moves the offsets, and one that was read comes again. */
function marksIn({ pages }: InfiniteData<TableBlockPage>): TableBlock[] {
  return [...new Map(pages.flatMap(({ items }) => items).map((mark) => [mark.id, mark])).values()];
}

export function useMarksOfDate({ placeId, managerId, token }: Scope, date: string) {
  return useInfiniteQuery({
    queryKey: [...posKeys.marks(managerId, placeId), date],
    queryFn: ({ pageParam, signal }) => getTableBlocks(placeId, token, date, pageParam, signal),
    initialPageParam: 0,
    getNextPageParam: ({ next_offset }) => next_offset ?? null,
    select: marksIn,
    retry: false,
  });
}
