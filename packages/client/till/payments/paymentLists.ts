/*
 * Describes the two lists to `useOrderedList`: how each is read, how a row is saved and which of
 * its fields are sent. Reading turns the answer into a shared list under the list's own query key.
 * Saving goes through one helper that gets both the create and the update call, so new rows, edits
 * and moves take the same path.
 */
import type { TillDiscount, TillPaymentMethod } from "../../core/api/ownTill/tillSalesRules";
import {
  createTillDiscount,
  createTillPaymentMethod,
  getTillDiscounts,
  getTillPaymentMethods,
  updateTillDiscount,
  updateTillPaymentMethod,
} from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { createOrUpdate } from "../kit/form/createOrUpdate";
import { sharedList } from "../kit/shared/sharedList";
import { keysOf, tillQuery } from "../kit/useTillRead";
import type { PaymentList } from "./useOrderedList";

export const methodList = (ctx: TillSetupContext): PaymentList<TillPaymentMethod> => ({
  records: "payment-methods",
  query: tillQuery(ctx, keysOf(ctx).methods, async (placeId, token, signal) => {
    const answer = await getTillPaymentMethods(placeId, token, signal);
    // The whole answer is passed along beside its rows, as `sharedList` builds a result that
    // carries more than rows, such as `editable`.
    return sharedList(answer.methods, answer);
  }),
  save: (sent) => createOrUpdate(ctx, createTillPaymentMethod, updateTillPaymentMethod, sent),
  // A move sends these fields unchanged together with the new position, so a field added to the
  // method has to be added here too. The id, version, position and network id are left out on
  // purpose of `RowFields`.
  fieldsOf: ({ kind, name, fee_bp, active }) => ({ kind, name, fee_bp, active }),
});

export const discountList = (ctx: TillSetupContext): PaymentList<TillDiscount> => ({
  records: "discounts",
  query: tillQuery(ctx, keysOf(ctx).discounts, async (placeId, token, signal) => {
    const answer = await getTillDiscounts(placeId, token, signal);
    return sharedList(answer.discounts, answer);
  }),
  save: (sent) => createOrUpdate(ctx, createTillDiscount, updateTillDiscount, sent),
  fieldsOf: ({ name, percent_bp, active }) => ({ name, percent_bp, active }),
});
