/*
 * Carries the keyboard focus from a control on the page being left to the control of the same name
 * on the next one.
 */
import type { RefObject } from "react";
import type { HostInstance } from "react-native";

/**
 * One slot for the whole module, so the last control left with the focus wins.
 */
let left: string | null = null;

export function carryFocus(control: RefObject<HostInstance | null>, name: string): () => void {
  const element: unknown = control.current;
  if (!(element instanceof HTMLElement)) return () => {};
  if (left === name) {
    left = null;
    if (document.activeElement === document.body) element.focus({ preventScroll: true });
  }
  // Must run while the old element is still in the document; once removed, it no longer is the
  // active element.
  return () => {
    if (document.activeElement === element) left = name;
  };
}
