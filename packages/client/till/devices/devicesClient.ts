/*
 * Defines two device writes; callers pass the place, token, device id and body, and get the
 * changed device.
 */
import type { TillDevice } from "../../core/api/ownTill/till";
import { writesOne } from "../kit/client";

export const setTillDisplay = writesOne<{ display_for: string }, TillDevice>("PUT", "/devices/*/display");
export const setTillKaspiTerminal = writesOne<{ address: string | null }, TillDevice>(
  "PUT",
  "/devices/*/kaspi-terminal",
);
