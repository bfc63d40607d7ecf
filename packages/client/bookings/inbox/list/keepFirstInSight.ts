/** React Native does this itself. */
export function keepFirstInSight(_view: unknown): () => void {
  return () => {};
}
