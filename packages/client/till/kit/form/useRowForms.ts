import type { OpenForms } from "./useOpenForms";

/**
 * What each row of a long list gets of the tab's forms. `owns` tells the row's own names. The others get the same from
 * form to form, so that opening one draws no other row anew.
 */
export function useRowForms(forms: OpenForms): (owns: (name: string) => boolean) => OpenForms {
  "use memo"; // the compiler passes by a hook that calls no other
  const { locked, show, close, focus, markDirty, onLocked } = forms;
  const closed: OpenForms = { open: null, awaited: null, locked, show, close, focus, markDirty, onLocked };
  const current = forms.open ?? forms.awaited;
  return (owns) => (current !== null && owns(current) ? forms : closed);
}
