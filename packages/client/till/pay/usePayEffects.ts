import type { TabProps } from "../kit/context";
import { useRenewal } from "../kit/sheet/useRenewal";
import type { FormPlace } from "../kit/sheet/useSheetForms";
import { keysOf } from "../kit/useTillRead";

export type PayFormProps = TabProps & FormPlace & { onSaved: () => void };

export function usePayEffects(ctx: TabProps["ctx"], onSaved: () => void) {
  const { touches, refresh } = useRenewal([keysOf(ctx).pay]);
  const onSuccess = () => {
    refresh();
    onSaved();
  };
  return { touches, refresh, onSuccess };
}
