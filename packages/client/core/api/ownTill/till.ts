/*
 * Covers the setup of a venue's own till: settings, fiscal provider, paired devices, floor plan,
 * API keys, webhooks and copying between the places of a network. Settings and floor updates carry
 * the version last read, so that two people saving at once can be noticed. Secrets are kept out of
 * the listed records and come in a type of their own.
 */
import type { Clock, Instant, Uuid } from "../common";

export type TaxMode = "simplified" | "vat";
export type TillSettings = {
  /**
   * Basis points: 1000 is 10%, which on a bill of 5000 tenge makes 500; the upper bound is 30%.
   */
  service_bp: number; // 0 to 3000
  day_cutoff: Clock;
  tax_mode: TaxMode;
  vat_bp: number; // 0 to 10000
  auto_send: boolean; // new items go to the kitchen by themselves
  fiscal_provider: FiscalProvider;
  version: number;
};
export type FiscalProvider = "none" | "test" | FiscalCloud;
export type FiscalCloud = "rekassa" | "webkassa";
export type TillSummary = { settings: TillSettings | null; fiscal_providers?: FiscalProvider[]; devices: number }; // null: never saved; missing = none
export type TillSettingsFields = Omit<TillSettings, "fiscal_provider" | "version">;
/**
 * The provider is taken out and added back as optional, so a form for the other settings can leave
 * it out. The version is sent under the name expected_version.
 */
export type TillSettingsUpdate = TillSettingsFields & { fiscal_provider?: FiscalProvider; expected_version: number };

export type TillFiscalStatus = {
  provider: FiscalCloud;
  connected: boolean;
  status: "ok" | "failed" | "unchecked";
  error?: string | null; // code of the register or the backend, with "failed"
  cash_register?: { name?: string; model?: string } | null;
  checked_at?: Instant | null;
};
export type TillFiscalCredentials = { znm: string; password: string; login?: string }; // znm: the serial; login: Webkassa only

export type TillDeviceMode = "hall" | "kitchen" | "customer" | "pickup" | "kiosk";
/**
 * A revoked device can still be in the list, so being listed does not mean having access; look at
 * revoked_at.
 */
export type TillDevice = {
  id: string;
  name: string;
  mode: TillDeviceMode;
  last_seen_at?: Instant | null;
  revoked_at?: Instant | null;
  display_for?: string | null; // customer display: the hall device whose bill it shows
  kaspi_terminal?: string | null; // hall and kiosk: the payment terminal's address, lower case
};
export type TillPairingRequest = { name: string; mode: TillDeviceMode; display_for?: string };
export type TillPairing = TillPairingRequest & { code: string; expires_at: Instant }; // 8 characters, 10 minutes, once

export type TillFloorZone = { name: string; tables: string[] }; // ids of the table directory, in order
export type TillFloor = { version: number; zones: TillFloorZone[] }; // 0: never saved; at most 50 zones
export type TillFloorUpdate = { expected_version: number; zones: TillFloorZone[] };
export type TillTableCode = { table_id: string; table_name: string; zone?: string | null; url: string };
export type TillTableCodes = { place_name: string; tables: TillTableCode[] };

export type TillApiScope = "menu" | "sales" | "stock";
export type TillApiKey = {
  id: Uuid;
  name: string;
  prefix: string;
  scopes: TillApiScope[];
  created_at: Instant;
  revoked_at?: Instant | null;
  last_used_at?: Instant | null;
};
/**
 * The id is part of the creation request, so a retry after a lost answer can repeat it and be
 * recognised. Such a retry brings no secret, as OneTimeSecret notes.
 */
export type NewTillApiKey = Pick<TillApiKey, "id" | "name" | "scopes">;
export type TillApiCall = { at: Instant; method: string; path: string; status: number };
export type OneTimeSecret = { secret?: string }; // missing when the creation is repeated

export type TillWebhookEvent = "check.closed" | "stoplist.changed" | "stock.low";
export type TillWebhook = {
  id: Uuid;
  url: string;
  events: TillWebhookEvent[];
  created_at: Instant;
  last?: TillWebhookDelivery | null;
};
export type NewTillWebhook = Pick<TillWebhook, "id" | "url" | "events">;
export type TillWebhookDelivery = {
  id: string;
  /**
   * "ping" is added for deliveries alone: it is not a TillWebhookEvent, so a webhook can't
   * subscribe to it.
   */
  event: TillWebhookEvent | "ping";
  status: "queued" | "sending" | "delivered" | "retrying" | "failed" | "cancelled";
  attempts: number; // of 6
  response_status?: number | null; // HTTP status of the receiver
  error?: "timeout" | "dns" | "tls" | "address" | "connect" | "secret" | "error" | null;
  created_at: Instant;
  delivered_at?: Instant | null;
  next_attempt_at?: Instant | null;
};

export type TillNetworkPlace = { id: string; name: string; branch_title?: string | null };
export type TillNetworkCopy = {
  source_place_id: string;
  methods: boolean;
  discounts: boolean;
  stations: boolean;
  service: boolean;
};
/**
 * Three lists are answered with counts, but service is one setting, so it has just a yes or no.
 */
export type TillNetworkCopied = { methods: number; discounts: number; stations: number; service: boolean };
export type TillNetSales = {
  count: number;
  guests: number;
  average_minor: number;
  net_minor: number;
  discount_minor: number;
  service_minor: number;
  bonus_minor: number;
};
export type TillSum = { count: number; total_minor: number };
export type TillNetworkReport = {
  places: (TillNetworkPlace & { sales: TillNetSales; refunds: TillSum })[]; // by revenue
  /**
   * Has its own average, since averages of places can't simply be averaged: 10 sales at 3000 and
   * 30 at 5000 give 4500, not 4000.
   */
  total: TillNetSales;
  refunds: TillSum;
};
