/** Takes the token out of the address bar and of the browser's history. */
export function stripInviteFragment(): void {
  const { pathname, search, hash } = window.location;
  if (hash) window.history.replaceState(window.history.state, "", pathname + search);
}
