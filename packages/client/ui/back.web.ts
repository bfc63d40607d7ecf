import { useEffect, useEffectEvent } from "react";

const handlers: (() => boolean)[] = [];

function onKeyDown(event: KeyboardEvent) {
  if (event.key !== "Escape" || event.repeat || event.isComposing || event.defaultPrevented) return;
  if ([...handlers].reverse().some((handler) => handler())) event.preventDefault();
}

export function useBack(handler: () => boolean, active: boolean): void {
  const latest = useEffectEvent(handler);
  useEffect(() => {
    if (!active) return;
    const entry = () => latest();
    // On the window, so that a platform modal, which listens on the document, takes its own Escape first.
    if (handlers.push(entry) === 1) window.addEventListener("keydown", onKeyDown);
    return () => {
      handlers.splice(handlers.indexOf(entry), 1);
      if (handlers.length === 0) window.removeEventListener("keydown", onKeyDown);
    };
  }, [active]);
}
