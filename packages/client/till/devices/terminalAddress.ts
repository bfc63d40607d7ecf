/** The payment terminals have their host names under it. */
export const terminalDomain = process.env.EXPO_PUBLIC_TERMINAL_DOMAIN?.trim().toLowerCase() || "terminals.example";

const LABEL = /^[a-z0-9]([a-z0-9-]{0,61}[a-z0-9])?$/;

function isPrivate(groups: string[]): boolean {
  if (groups.some((group) => /^0\d/.test(group) || Number(group) > 255)) return false;
  const [first, second = 0] = groups.map(Number);
  return first === 10 || (first === 172 && second >= 16 && second <= 31) || (first === 192 && second === 168);
}

/** The typed address as it is stored: a private IPv4 address or a host under the terminals' domain. Else null. */
export function terminalAddress(typed: string): string | null {
  const address = typed.trim().toLowerCase();
  const parts = address.split(".");
  const valid = /^\d{1,3}(\.\d{1,3}){3}$/.test(address)
    ? isPrivate(parts)
    : address.length <= 253 && address.endsWith(`.${terminalDomain}`) && parts.every((part) => LABEL.test(part));
  return valid ? address : null;
}
