/** Makes one stop of a group of radios for the keyboard; only the browser needs it. Returns how to end that. */
export function watchRadioKeys(): () => void {
  return () => {};
}
