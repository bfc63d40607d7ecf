/** Remembers what has the keyboard's focus; the answer gives it back. The phone keeps track by itself. */
export function rememberFocus(): () => void {
  return () => {};
}
