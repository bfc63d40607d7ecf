/*
 * Reduces a connection to the text and the state of its chip. The first match wins, in the order
 * not configured, switched off, status from the server, so a connection with enabled false reads
 * as off even when its status is "ready".
 */
import type { PosConnection } from "../../core/api/pos";
import { PROVIDER_NAMES } from "./connectionDraft";
import type { PosTexts } from "./posCopy";

export type ChipState = "idle" | "working" | "ready" | "failed";

const STATES: Record<NonNullable<PosConnection["status"]>, ChipState> = {
  disabled: "working",
  queued: "working",
  syncing: "working",
  waiting: "working",
  ready: "ready",
  error: "failed",
};

export function connectionStatus(connection: PosConnection, copy: PosTexts): { text: string; state: ChipState } {
  const { configured, enabled, provider, status } = connection;
  // A provider missing from the map yields no name, and the text then stands alone. A status
  // missing from STATES likewise ends as the unknown text with "working".
  const name = provider && PROVIDER_NAMES[provider];
  const chip = (text: string, state: ChipState) => ({ text: name ? `${name} · ${text}` : text, state });
  if (!configured) return chip(copy.notConfigured, "idle");
  if (!enabled) return chip(copy.disabled, "idle");
  return status && STATES[status] ? chip(copy[status], STATES[status]) : chip(copy.unknown, "working");
}
