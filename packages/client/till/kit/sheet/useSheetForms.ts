import type { QueryKey } from "@tanstack/react-query";
import { useState } from "react";
import { useWaitGuard } from "../../../vorodaze/drafts/useWaitGuard";
import { type OpenForms, useFrozenSubmit, useLockReport, useOpenForms } from "../kit";

export const TITLE = "title";

/** The one open form of a sheet. `dismiss` closes it, leaves the focus where it is and goes on to another period. */
export function useSheetForms(): { forms: OpenForms; dismiss: (goOn: () => void) => void } {
  const forms = useOpenForms();
  const waitGuard = useWaitGuard();
  const { open, awaited, show: showForm, close, focus } = forms;
  // The title takes the focus now, and not again when the form comes back with its period.
  const show = (name: string) => showForm(name, TITLE);
  const dismiss = (goOn: () => void) =>
    waitGuard(() => {
      close(open ?? awaited ?? "");
      focus.next();
      goOn();
    });
  return { forms: { ...forms, show }, dismiss };
}

/** A request with all that it sends, so that it can be frozen as one. */
export type Request<A> = { send: () => Promise<A> };
export type Effects<A> = { touches: readonly QueryKey[]; onSuccess: (answer: A) => unknown };

/** A write of a sheet. While it runs no form opens, also when its own has been closed meanwhile. */
export function useSheetWrite<A>(forms: OpenForms, name: string, effects: Effects<A>) {
  const write = useFrozenSubmit({
    ...effects,
    call: ({ send }: Request<A>) => {
      forms.onLocked("request", true);
      return send().finally(() => forms.onLocked("request", false));
    },
  });
  useLockReport(forms, name, write.pending);
  return write;
}

export type FormPlace = { forms: OpenForms; name: string };

/** What is typed in a form, and its write. An edit gives up a save that got no answer; a success closes the form. */
export function useSheetForm<D, A>({ forms, name }: FormPlace, start: () => D, { touches, onSuccess }: Effects<A>) {
  const [draft, setDraft] = useState(start);
  const write = useSheetWrite(forms, name, {
    touches,
    onSuccess: async (answer: A) => {
      await onSuccess(answer);
      forms.close(name);
    },
  });
  const change = (patch: Partial<D>) => {
    write.reset();
    setDraft((before) => ({ ...before, ...patch }));
  };
  return { draft, change, write };
}
