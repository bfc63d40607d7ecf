import { useQueryClient } from "@tanstack/react-query";
import type { TillStock } from "../../../core/api/ownTill/tillStock";
import { randomUuid } from "../../../core/http/randomUuid";
import { readAgain } from "../../../core/write/useWrite";
import { getTillStock } from "../client";
import type { TillSetupContext } from "../context";
import { type OpenForms, useDraftVersion, useFrozenSubmit } from "../kit";
import { changeCached, keysOf, useTillRead } from "../useTillRead";

async function readStock(placeId: string, token: string, signal: AbortSignal): Promise<TillStock> {
  const { items, warehouses, suppliers } = await getTillStock(placeId, token, signal);
  return { items: items ?? [], warehouses: warehouses ?? [], suppliers: suppliers ?? [] };
}

export const useStock = (ctx: TillSetupContext) => useTillRead(ctx, keysOf(ctx).stock, readStock);

/** All that a change of the stock may touch: the lists below its key, and the recipes with their costs. */
export const stockKeys = (ctx: TillSetupContext) => [keysOf(ctx).stock, keysOf(ctx).recipes];

export function useStockRenewal(ctx: TillSetupContext) {
  const client = useQueryClient();
  return () => readAgain(client, stockKeys(ctx));
}

/** Where a record's form stands among the forms of the tab. */
export type RecordFormProps = { ctx: TillSetupContext; forms: OpenForms; name: string };

/** What the form of an item, a warehouse or a supplier hands to `OpenForm`. `fields` are null while it is invalid. */
export function useRecordForm<F, R extends { id: string; version: number }>(
  { ctx, forms, name }: RecordFormProps,
  stored: R | null,
  draftOf: (stored: R) => unknown,
  save: (placeId: string, token: string, id: string, body: { expected_version: number } & F) => Promise<R>,
  listed: (stock: TillStock, saved: R) => Partial<TillStock>,
) {
  const client = useQueryClient();
  const renew = useStockRenewal(ctx);
  const version = useDraftVersion(stored, draftOf);
  const write = useFrozenSubmit({
    call: ({ id, body }: { id: string; body: { expected_version: number } & F }) =>
      save(ctx.placeId, ctx.token, id, body),
    touches: stockKeys(ctx),
    onSuccess: (saved) => {
      changeCached<TillStock>(client, keysOf(ctx).stock, (stock) => ({ ...stock, ...listed(stock, saved) }));
      renew();
      forms.close(name);
    },
  });
  const frame = (fields: F | null, changed: boolean) => ({
    c: ctx.c,
    forms,
    name,
    write,
    framed: stored === null,
    dirty: changed,
    ready: fields !== null && (stored === null || changed),
    onRefresh: renew,
    onSubmit: () =>
      write.submit(() => fields && { id: stored?.id ?? randomUuid(), body: { expected_version: version, ...fields } }),
  });
  return { locked: write.locked, frame };
}
