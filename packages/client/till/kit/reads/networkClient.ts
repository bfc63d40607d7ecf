/*
 * Talks to the server about the restaurant's network of places: lists them, copies settings and
 * fetches the common report. The hook hands screens a plain list in place of a query state.
 */
import type { Day } from "../../../core/api/common";
import type {
  TillNetworkCopied,
  TillNetworkCopy,
  TillNetworkPlace,
  TillNetworkReport,
} from "../../../core/api/ownTill/till";
import { joined } from "../../../core/format/joined";
import { get, query, reads, writes } from "../client";
import type { TillSetupContext } from "../context";
import { keysOf, useTillRead } from "../useTillRead";

const getTillNetworkPlaces = reads<{ places: TillNetworkPlace[] }>("/network/places");
export const copyTillSettings = writes<TillNetworkCopy, TillNetworkCopied>("POST", "/network/copy");
/**
 * The days travel in the query string, so this one is written out where the fixed paths use
 * `reads`.
 */
export const getTillNetworkReport = (placeId: string, token: string, from: Day, to: Day, signal: AbortSignal) =>
  get<TillNetworkReport>(placeId, token, `/report/network${query({ from, to })}`, signal);

/** The restaurant's other places with a till. While they can't be read there are none, and nothing is said of it. */
export function useNetworkPlaces(ctx: TillSetupContext) {
  // `data` is undefined while loading and after a failed first read, and both give an empty list.
  const { data, refetch } = useTillRead(ctx, keysOf(ctx).networkPlaces, getTillNetworkPlaces);
  return { places: data?.places ?? [], refetch };
}

export const placeLabel = ({ name, branch_title }: TillNetworkPlace) => joined([name, branch_title]);
