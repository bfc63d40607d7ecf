import type { TextInputProps } from "react-native";
/** Only the browser loses its place when the control in focus goes. */
export function keepFocus(): () => void {
  return () => {};
}

/** Whether the focus stands nowhere in particular. */
export function focusIsLoose(): boolean {
  return false;
}

/** Puts the focus on a view that is no control, until something better takes it. */
export function parkFocus(_view: unknown): void {}

/** For a text input: on the phone Enter puts the keyboard away. */
export const focusAfterEnter: Pick<TextInputProps, "blurOnSubmit"> = {};
