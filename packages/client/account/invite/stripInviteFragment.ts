/** Only the browser shows an address that could keep the token. */
export function stripInviteFragment(): void {}
