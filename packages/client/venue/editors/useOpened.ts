import { useEffect, useRef, useState } from "react";
import { rememberFocus } from "../../vorodaze/drafts/returnFocus";

/** Names what a side sheet shows. When it closes, the keyboard goes on from the control that opened it. */
export function useOpened() {
  const [opened, setOpened] = useState<string | null>(null);
  const giveBack = useRef<(() => void) | null>(null);
  useEffect(() => {
    if (opened !== null) return;
    giveBack.current?.();
    giveBack.current = null;
  }, [opened]);

  const open = (name: string | null) => {
    if (name !== null && giveBack.current === null) giveBack.current = rememberFocus();
    setOpened(name);
  };
  return [opened, open] as const;
}
