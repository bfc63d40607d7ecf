/** Only the browser shows an address that could keep the token. */
export function stripInviteFragment(): void {}

export function onNewFragment(_listener: () => void): () => void {
  return () => {};
}
