import { useRef, useState } from "react";
import type { TillStockDoc, TillStockNetwork } from "../../../core/api/ownTill/tillStock";
import { getTillStockDocs, reads } from "../../kit/client";
import type { TillSetupContext } from "../../kit/context";
import { keysOf, useTillRead } from "../../kit/useTillRead";

export const getTillStockNetwork = reads<TillStockNetwork>("/stock/network");

/** `after`: the first page that they were read after; null once one of their documents may have changed. */
type Further = { docs: TillStockDoc[]; next: string | null; after: object | null };

/**
 * The first page is cached. Further pages are held here, so that paging never passes an old first page off as read.
 * They go when it has changed, but not while a document is open, which may stand on one of them.
 */
export function useDocList(ctx: TillSetupContext, open: string | null) {
  const first = useTillRead(ctx, [...keysOf(ctx).stock, "docs"], (placeId, token, signal) =>
    getTillStockDocs(placeId, token, null, signal),
  );
  const [further, setFurther] = useState<Further | null>(null);
  const asking = useRef<object | null>(null);
  const after = further ? further.after : (first.data ?? null);
  if (further && after !== first.data && open === null) setFurther(null);
  const next = further ? further.next : first.data?.next;

  const showMore = async () => {
    if (asking.current) return;
    const request = {};
    asking.current = request;
    const page = await getTillStockDocs(ctx.placeId, ctx.token, next).catch(() => null);
    if (asking.current !== request) return;
    asking.current = null;
    if (page) setFurther({ docs: [...(further?.docs ?? []), ...(page.docs ?? [])], next: page.next, after });
  };
  const dropFurther = () => {
    asking.current = null;
    setFurther(null);
  };

  const newest = first.data && (first.data.docs ?? []);
  const older = (further?.docs ?? []).filter((doc) => !newest?.some(({ id }) => id === doc.id));
  const pushedOff = usePushedOff(newest ?? [], older, open);
  return {
    data: newest && [...newest, ...pushedOff, ...older],
    error: first.error,
    refetch: first.refetch,
    showMore: next ? showMore : null,
    dropFurther,
    doubtFurther: () => setFurther((now) => now && { ...now, after: null }),
  };
}

/** Newer documents may push the open one off the first page. It keeps its row, which holds what was typed. */
function usePushedOff(newest: TillStockDoc[], older: TillStockDoc[], open: string | null): TillStockDoc[] {
  const [kept, keep] = useState<TillStockDoc>();
  const listed = [...newest, ...older].find(({ id }) => id === open);
  if (listed && listed !== kept) keep(listed);
  const last = newest.at(-1);
  return !listed && kept?.id === open && last && last.number > kept.number ? [kept] : [];
}
