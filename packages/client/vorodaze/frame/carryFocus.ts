import type { RefObject } from "react";
import type { HostInstance } from "react-native";

/** Takes the keyboard's focus over from the control of the same name on the page before. The phone has none to lose. */
export function carryFocus(_control: RefObject<HostInstance | null>, _name: string): () => void {
  return () => {};
}
