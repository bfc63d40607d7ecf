import type { Instant, Uuid } from "./common";
import type { CompositionItem, PreorderComposition } from "./preorders";

export type PosProvider = "iiko" | "rkeeper";
export type PosReference = { key: string; name: string }; // order type or category; key: a UUID (iiko) or digits (R-Keeper)
export type PosTable = { key: string; label?: string | null }; // key: table id (iiko) or table code (R-Keeper), as text
export type PosConnection = {
  place_id: string;
  configured: boolean;
  worker_enabled: boolean; // the backend's updates are running
  enabled?: boolean; // this and the rest only while configured; secrets never come back
  provider?: PosProvider;
  version?: number;
  status?: "disabled" | "queued" | "syncing" | "waiting" | "ready" | "error";
  last_error?: "credentials_unavailable" | "sync_failed" | null;
  last_success_at?: Instant | null;
  excluded_count?: number; // menu positions left out as unsupported; missing = 0
};
export type PosConnectionPayload = { currency: "KZT"; timezone: string; enabled: boolean } & (
  | {
      provider: "iiko";
      app_id: Uuid;
      organization_id: Uuid;
      terminal_group_id: Uuid;
      table_ids: Uuid[];
      credentials: { client_secret: string; api_key: string };
    }
  | { provider: "rkeeper"; object_id: number; table_codes: number[]; credentials: { token: string } }
);
export type PosTableLabels = { provider: PosProvider; revision: number; tables: PosTable[] };
export type PosTableList = PosTableLabels; // as the connection page and the table catalogue read it
export type PosTableNames = { expected_revision: number; labels: Record<string, string> }; // by key, only names that are left
export type PosDispatchOptions = {
  available: boolean;
  provider: PosProvider;
  table_ids?: string[]; // iiko
  table_codes?: number[]; // R-Keeper
  tables?: PosTable[]; // the venue's names; key is the id or code as text
  order_defaults?: { order_type?: PosReference | null; category?: PosReference | null };
  order_settings_revision?: number; // 0 or missing: no defaults saved
};
export type PosOperation = {
  id: string;
  action: "create" | "cancel";
  provider: PosProvider;
  status:
    | "queued"
    | "preparing"
    | "sending"
    | "pending"
    | "reconciling"
    | "waiting"
    | "succeeded"
    | "failed"
    | "unknown"
    | "suppressed";
  resolution?: { outcome: "succeeded" | "failed"; created_at: Instant; actor_id?: string; note: string } | null; // recorded by hand
  last_error?:
    | "preflight_failed"
    | "command_rejected"
    | "connection_unavailable"
    | "response_unavailable"
    | "reconciliation_required"
    | "create_outcome_unknown"
    | "send_lease_expired"
    | null;
  entity_id?: string | null; // of the order in the POS
  task_id?: string | null; // of the command
  blocked_reason?:
    | "in_progress"
    | "resolved"
    | "worker_disabled"
    | "connection_changed"
    | "no_identity"
    | "cooldown"
    | null;
  can_recheck: boolean;
  can_resolve: boolean;
};
export type PosOperations = { items: PosOperation[] };
export type PosResolutionRequest = {
  expected_status: "unknown" | "failed";
  outcome: "succeeded" | "failed";
  entity_id: Uuid | null; // null only with outcome "failed"
  note: string; // 10 to 1000 characters
  verified_in_pos: true;
  request_id: Uuid;
};
export type PosInspection = { can_check: boolean; report: PosCheckReport | null };
export type PosCheckReport = {
  state: "matched" | "mismatch" | "incomplete" | "unavailable";
  requested_at: Instant; // a price proposal is open for 5 minutes from here
  checked_at: Instant;
  expected_total_minor: number;
  actual_total_minor: number | null;
  difference_minor: number | null;
  composition_matches: boolean | null;
  composition?: PreorderComposition | null;
  items: CompositionItem[];
};
