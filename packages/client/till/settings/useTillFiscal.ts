/*
 * Reads the connection status of one cloud register, and owns the query key under which it is
 * cached.
 */
import type { FiscalCloud } from "../../core/api/ownTill/till";
import { getTillFiscal } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { keysOf, useTillRead } from "../kit/useTillRead";

/**
 * Ends with the provider to keep the two registers apart. Reads and writes must both build the key
 * here, or an answer would miss its cache entry.
 */
export const fiscalKey = (ctx: TillSetupContext, provider: FiscalCloud) => [...keysOf(ctx).fiscal, provider];

export function useTillFiscal(ctx: TillSetupContext, provider: FiscalCloud, enabled: boolean) {
  return useTillRead(
    ctx,
    fiscalKey(ctx, provider),
    (placeId, token, signal) => getTillFiscal(placeId, token, provider, signal),
    { enabled },
  );
}
