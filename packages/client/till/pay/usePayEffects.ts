import type { Day } from "../../core/api/common";
import type { TabProps } from "../kit/context";
import { useMoneyEffects } from "../kit/sheet/useMoneyEffects";
import type { FormPlace } from "../kit/sheet/useSheetForms";

/** `onSaved` gets the day of what was saved, where it has one. */
export type PayFormProps = TabProps & FormPlace & { onSaved: (day?: Day) => void };

export function usePayEffects(ctx: TabProps["ctx"], onSaved: PayFormProps["onSaved"]) {
  const { touches, refresh } = useMoneyEffects(ctx);
  const saved = (day?: Day) => {
    refresh();
    onSaved(day);
  };
  return { touches, refresh, saved, onSuccess: () => saved() };
}
