import { useState } from "react";
import type { Day } from "../../core/api/common";
import type { TillSetupContext } from "../kit/context";
import { type Days, holds } from "../kit/sheet/days";
import { useMoneyEffects } from "../kit/sheet/useMoneyEffects";
import { useSheetForms, useSheetWrite } from "../kit/sheet/useSheetForms";
import { dayOf, type FinanceForm } from "./financeForm";

export type FinanceEditor = ReturnType<typeof useFinanceEditor>;

/** The tab holds its open form itself: the cards go while other days are typed, and the form must come back as it was. */
export function useFinanceEditor(ctx: TillSetupContext, days: Days | null) {
  const { touches, refresh } = useMoneyEffects(ctx);
  const { forms, dismiss } = useSheetForms();
  const [{ name, form }, setOpened] = useState<{ name: string; form: FinanceForm | null }>({ name: "", form: null });
  const [saved, setSaved] = useState<{ name: string; day: Day | undefined } | null>(null);
  const write = useSheetWrite<unknown>(forms, name, {
    touches,
    onSuccess: () => {
      const day = form ? dayOf(form) : undefined;
      // A record that has been moved to other days takes its row along.
      const rowGoes = name.startsWith("edit:") && days && day && !holds(days, day);
      refresh();
      setSaved({ name: rowGoes ? "add" : name, day });
      forms.close(name);
    },
  });
  return {
    forms,
    /** What is typed in the open form; null before the first edit. */
    form,
    write,
    refresh,
    touches,
    days,
    /** Where the form stood that was saved last, until another opens. */
    saved,
    /** Opens or edits the form of this name. Either gives up a save that got no answer. */
    put: (name: string, form: FinanceForm | null) => {
      write.reset();
      setSaved(null);
      setOpened({ name, form });
    },
    dismiss: (goOn: () => void) =>
      dismiss(() => {
        write.reset();
        setSaved(null);
        goOn();
      }),
  };
}
