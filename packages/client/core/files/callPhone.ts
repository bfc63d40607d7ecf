import { openApp } from "./openApp";

/** A device without a telephone does nothing. */
export function callPhone(phone: string): void {
  openApp(`tel:${phone}`).catch(() => undefined);
}
