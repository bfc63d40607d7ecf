import type { TillDevice, TillDeviceMode, TillPairing } from "../../core/api/ownTill/till";

export const PAIRING_TTL_MS = 600_000;

export type PendingPairing = {
  view: TillPairing;
  /** on this device's clock */
  deadline: number;
  /** the devices that the venue had when the code came */
  known: string[];
};

/** Never more than ten minutes away, and a full ten when this device's clock can't be trusted. */
export function pairingDeadline(expiresAt: string, now: number): number {
  const left = Date.parse(expiresAt) - now;
  return now + (left > 0 && left <= PAIRING_TTL_MS ? left : PAIRING_TTL_MS);
}

const codeGroups = (code: string) => (code.length === 8 ? [code.slice(0, 4), code.slice(4)] : [code]);

export const codeText = (code: string) => codeGroups(code).join(" ");

/** For screen readers: letter by letter, with a pause between the halves. */
export const codeSpelled = (code: string) =>
  codeGroups(code)
    .map((group) => [...group].join(" "))
    .join(", ");

export const activeDevices = (devices: readonly TillDevice[]) => devices.filter(({ revoked_at }) => !revoked_at);

export const hallDevices = (devices: readonly TillDevice[]) =>
  activeDevices(devices).filter(({ mode }) => mode === "hall");

export function suggestedName(devices: readonly TillDevice[], mode: TillDeviceMode, label: string): string {
  const active = activeDevices(devices);
  const names = new Set(active.map(({ name }) => name));
  let n = active.filter((device) => device.mode === mode).length + 1;
  while (names.has(`${label} ${n}`)) n += 1;
  return `${label} ${n}`;
}

const cameBy = (devices: readonly TillDevice[], { view, known }: PendingPairing) =>
  devices.filter(({ id, name, mode }) => !known.includes(id) && name === view.name && mode === view.mode);

export const pairedBy = (devices: readonly TillDevice[], pending: PendingPairing): TillDevice | undefined =>
  activeDevices(cameBy(devices, pending))[0];

/** A code works once, also when its device has been unpaired since. */
export const isUsed = (devices: readonly TillDevice[], pending: PendingPairing) => cameBy(devices, pending).length > 0;

export const facesGuests = (mode: TillDeviceMode) => mode === "customer" || mode === "pickup" || mode === "kiosk";
