import { useState } from "react";
import type { TillSetupContext } from "../kit/context";
import { useRenewal } from "../kit/sheet/useRenewal";
import { useSheetForms, useSheetWrite } from "../kit/sheet/useSheetForms";
import { keysOf } from "../kit/useTillRead";
import type { FinanceForm } from "./financeForm";

export type FinanceEditor = ReturnType<typeof useFinanceEditor>;

/** The tab holds its open form itself: the cards go while other days are typed, and the form must come back as it was. */
export function useFinanceEditor(ctx: TillSetupContext) {
  const { financeOps, financeReport, financeAccounts, financeTransfers } = keysOf(ctx);
  const { touches, refresh } = useRenewal([financeOps, financeReport, financeAccounts, financeTransfers]);
  const { forms, dismiss } = useSheetForms();
  const [{ name, form }, setOpened] = useState<{ name: string; form: FinanceForm | null }>({ name: "", form: null });
  const [saved, setSaved] = useState<string | null>(null);
  const write = useSheetWrite<unknown>(forms, name, {
    touches,
    onSuccess: () => {
      refresh();
      setSaved(name);
      forms.close(name);
    },
  });
  return {
    forms,
    form,
    write,
    refresh,
    touches,
    /** The name of the form that was saved last, until another opens. */
    saved,
    /** Opens or edits the form of this name. Either gives up a save that got no answer. */
    put: (name: string, form: FinanceForm) => {
      write.reset();
      setSaved(null);
      setOpened({ name, form });
    },
    dismiss: () => {
      write.reset();
      setSaved(null);
      dismiss();
    },
  };
}
