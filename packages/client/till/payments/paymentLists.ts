import { useQueryClient } from "@tanstack/react-query";
import type { TillDiscount, TillPaymentMethod } from "../../core/api/ownTill/tillSalesRules";
import { getTillDiscounts, getTillPaymentMethods, updateTillDiscount, updateTillPaymentMethod } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import type { OpenForms } from "../kit/kit";
import { changeCached, keysOf, useTillRead } from "../kit/useTillRead";
import { mergeRows } from "./orderedRows";
import { useOrderedList } from "./useOrderedList";

export function useMethods(ctx: TillSetupContext, forms: OpenForms) {
  const client = useQueryClient();
  const queryKey = keysOf(ctx).methods;
  const read = useTillRead(ctx, queryKey, getTillPaymentMethods);
  const list = useOrderedList<TillPaymentMethod>(forms, {
    records: "payment-methods",
    queryKey,
    rows: read.data?.methods ?? [],
    sharedEditable: read.data?.shared_editable === true,
    merge: (saved) =>
      changeCached<{ methods?: TillPaymentMethod[] }>(client, queryKey, (cached) => ({
        ...cached,
        methods: mergeRows(cached.methods ?? [], saved),
      })),
    savePosition: ({ id, kind, name, fee_bp, active, version }, position) =>
      updateTillPaymentMethod(ctx.placeId, ctx.token, id, {
        kind,
        name,
        fee_bp,
        position,
        active,
        expected_version: version,
      }),
  });
  return { read, list };
}

export function useDiscounts(ctx: TillSetupContext, forms: OpenForms) {
  const client = useQueryClient();
  const queryKey = keysOf(ctx).discounts;
  const read = useTillRead(ctx, queryKey, getTillDiscounts);
  const list = useOrderedList<TillDiscount>(forms, {
    records: "discounts",
    queryKey,
    rows: read.data?.discounts ?? [],
    sharedEditable: read.data?.shared_editable === true,
    merge: (saved) =>
      changeCached<{ discounts?: TillDiscount[] }>(client, queryKey, (cached) => ({
        ...cached,
        discounts: mergeRows(cached.discounts ?? [], saved),
      })),
    savePosition: ({ id, name, percent_bp, active, version }, position) =>
      updateTillDiscount(ctx.placeId, ctx.token, id, { name, percent_bp, position, active, expected_version: version }),
  });
  return { read, list };
}
