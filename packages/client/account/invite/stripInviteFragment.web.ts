/** Takes the token out of the address bar and of the browser's history. */
export function stripInviteFragment(): void {
  const { pathname, search, hash } = window.location;
  if (hash) window.history.replaceState(window.history.state, "", pathname + search);
}

/** A link that differs from the open page by its fragment alone loads nothing anew. */
export function onNewFragment(listener: () => void): () => void {
  window.addEventListener("hashchange", listener);
  return () => window.removeEventListener("hashchange", listener);
}
