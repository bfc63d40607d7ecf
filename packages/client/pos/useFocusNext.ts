import { type RefObject, useEffect, useRef, useState } from "react";
import type { HostInstance } from "react-native";
import { focusView } from "../ui/focus";

type Target = { view: RefObject<HostInstance | null> };

/** Moves the focus to a view once that is drawn, and no longer disabled because the page is `busy`. */
export function useFocusNext(busy = false): (view: Target["view"]) => void {
  const [target, setTarget] = useState<Target | null>(null);
  const reached = useRef<Target | null>(null);
  useEffect(() => {
    if (busy || target === reached.current) return;
    reached.current = target;
    focusView(target?.view);
  }, [target, busy]);
  return (view) => setTarget({ view });
}
