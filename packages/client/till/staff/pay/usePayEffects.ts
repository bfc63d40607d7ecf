/*
 * Gives the pay forms what they need after a write: the pay keys it touches, and a success handler
 * that starts the refresh before calling `onSaved`.
 */
import type { TabProps } from "../../core/context";
import { keysOf } from "../../core/useTillRead";
import { useRenewal } from "../sheet/useRenewal";
import type { FormPlace } from "../sheet/useSheetForms";

export type PayFormProps = TabProps & FormPlace & { onSaved: () => void };

export function usePayEffects(ctx: TabProps["ctx"], onSaved: () => void) {
  const { touches, refresh } = useRenewal([keysOf(ctx).pay]);
  const onSuccess = () => {
    refresh();
    onSaved();
  };
  return { touches, refresh, onSuccess };
}
