import type { Uuid } from "../../client/core/api/common";
import type { ManageGroups, ManageGuestReport, ManageKey, ManageSession } from "../../client/core/api/console";

export type ConsoleRecord = {
  keys: Passkey[];
  /** By their id; each is taken once. */
  ceremonies: Map<string, Ceremony>;
  /** By the account's own session, with which they end. */
  sessions: WeakMap<object, OpenSession>;
  /** What the next session gets. */
  terms: { groups: ManageGroups; idle_seconds: number };
  /** Newest first. */
  reports: GuestReport[];
  /** Guests whose accounts are closed. */
  banned: Set<Uuid>;
};

export type Passkey = ManageKey & { account_id: Uuid; credential_id: string };

/** `purpose` is "creation", "opening", or the very action, target and payload that are being confirmed. */
export type Ceremony = { account_id: Uuid; purpose: string; challenge: string; ends: number };

export type OpenSession = { view: ManageSession; last_call: number };

export type GuestReport = Omit<ManageGuestReport, "target_banned" | "open_on_target">;
