import type { Lang, Uuid } from "../client/core/api/common";
import type { AccountRole, VenueRole } from "../client/core/api/session";
import type { B2BFeatures, MyPlace } from "../client/core/api/venues";
import type { ControlRecord } from "./analytics/control/record";
import type { HubRecord } from "./analytics/hub/record";
import type { AnalyticsRecord } from "./analytics/record";
import type { BookingsRecord } from "./bookings/record";
import type { ConsoleRecord } from "./console/record";
import type { PreparedFile } from "./files/preparedFile";
import type { PosRecord } from "./pos/record";
import type { TillBooks } from "./till/books";
import type { Till } from "./till/setup/tillOf";
import type { Campaign } from "./venue/campaigns/campaigns";
import type { Claim } from "./venue/claims/claims";
import type { ContentRecord } from "./venue/content/record";
import type { ReviewsRecord } from "./venue/reviews/record";

/** Everything the sandbox knows. A reset makes a new one. */
export type World = {
  /** Milliseconds since 1970; every rule about time asks here. */
  clock: () => number;
  features: B2BFeatures;
  accounts: Account[];
  sessions: Session[];
  /** Second steps under way, by their challenge. */
  challenges: Map<string, Challenge>;
  places: Place[];
  /** First answers of calls with an Idempotency-Key, as JSON. */
  answers: Map<string, { body: string; answer: string | undefined }>;
  /** Writes that were accepted and may come again, see `repeats.ts`. */
  accepted: Map<string, string>;
  /** Prepared files, by the key in their address. */
  files: Map<string, PreparedFile>;
  /** The team's Telegram groups, by venue; a venue without one is missing. */
  telegram: Map<Uuid, TelegramGroup>;
  analytics: AnalyticsRecord;
  control: ControlRecord;
  hub: HubRecord;
  content: ContentRecord;
  reviews: ReviewsRecord;
  /** Newest first; read them through `campaignsOf`. */
  campaigns: Campaign[];
  /** Newest first. */
  claims: Claim[];
  console: ConsoleRecord;
  /** The venues' own tills, by venue. */
  tills: Map<Uuid, Till>;
  tillBooks: TillBooks;
  bookings: BookingsRecord;
  pos: PosRecord;
};

export type Account = {
  id: Uuid;
  name: string;
  email: string;
  /** Null until the invitation is accepted. */
  password: string | null;
  is_active: boolean;
  role: AccountRole;
  venue_role: VenueRole;
  place_ids: Uuid[];
  /** Accounts of one business share it. */
  team: string;
  invitation: { token: string; ends: number } | null;
  /** `setup`: the secret that waits for its first code. */
  two_factor: { on: boolean; setup: string | null; backup_codes: string[] };
};

export type TelegramGroup = {
  state: "on" | "removed" | "off";
  chat_title: string | null;
  language: Lang;
  connected_at: number | null;
  connected_by: string | null;
  removed_at: number | null;
  link: { ends: number; language: Lang; asked_by: string } | null;
};

export type Portal = "partner" | "staff";
export type WebSession = { kind: "web"; account_id: Uuid; portal: Portal; cookie: string; csrf: string; ends: number };
export type AppSession = {
  kind: "app";
  account_id: Uuid;
  refresh_token: string;
  /** The latest few, newest last: calls under way during a refresh still carry the one before. */
  access: { token: string; ends: number }[];
};
export type Session = WebSession | AppSession;
export type Challenge = { account_id: Uuid; way_in: Portal | "app"; tries_left: number; ends: number };

export type Place = MyPlace;
