import { useEffect, useState } from "react";

export type Mark = (key: string, on: boolean) => void;

/** Named flags, and whether any of them is set. */
export function useFlags(): [any: boolean, mark: Mark] {
  const [set, setSet] = useState<readonly string[]>([]);
  const [mark] = useState<Mark>(
    () => (key: string, on: boolean) =>
      setSet((keys) => (keys.includes(key) === on ? keys : on ? [...keys, key] : keys.filter((each) => each !== key))),
  );
  return [set.length > 0, mark];
}

/** Gathers the unsaved marks of a tab's forms for the hub. */
export function useDirtyFlags(report?: (dirty: boolean) => void): Mark {
  const [dirty, mark] = useFlags();
  useEffect(() => report?.(dirty), [report, dirty]);
  return mark;
}

/** Keeps one flag in step with a form, and clears it when the form goes. */
export function useDirtyMark(mark: Mark, key: string, on: boolean): void {
  useEffect(() => {
    mark(key, on);
    return () => mark(key, false);
  }, [mark, key, on]);
}

/** Keeps the tab's other forms shut while this one is `locked`. */
export function useLockReport(forms: { onLocked: Mark }, name: string, locked: boolean): void {
  useDirtyMark(forms.onLocked, name, locked);
}
