/*
 * Describes what the service's administrators read and act on: publications, guest reports,
 * campaigns, claims, reviews and tills. A session carries a level for each group of work, and the
 * actions that need confirmation take their names from the keys of one payload map, so a key added
 * there extends the action type by itself. Several shapes borrow statuses and reasons from the
 * venue-side modules, so a value added there is accepted here without an edit.
 */
import type { CampaignCounts, CampaignRequest } from "./campaigns";
import type { ApplicantRole, NewPlace } from "./claims";
import type { Day, Instant, Named, Unit } from "./common";
import type { ProfileTextField } from "./content";
import type { FiscalProvider, TaxMode, TillDeviceMode } from "./ownTill/till";
import type { TillJournalEntry } from "./ownTill/tillJournal";
import type { TillPaymentKind } from "./ownTill/tillSalesRules";
import type { TillDocKind, TillStockDoc } from "./ownTill/tillStock";
import type { PasskeyAssertion } from "./passkeys";
import type { ReviewComplaintBody, ReviewReason } from "./reviews";
import type { InviteLink, TeamMember } from "./team";

/**
 * These are plain strings without an order of their own, so "at least low" needs an explicit
 * ranking. Comparing with < would go by the alphabet, where "high" comes before "low".
 */
export type ManageLevel = "off" | "read" | "low" | "high"; // lists; plain actions; passkey-confirmed actions
export type ManageGroup = "content" | "moderation" | "reviews" | "campaigns" | "managers" | "claims" | "till";
/**
 * A group may be absent, and a lookup then gives undefined, which code has to handle besides
 * "off".
 */
export type ManageGroups = Partial<Record<ManageGroup, ManageLevel>>;
export type ManageSessionHead = { opened_at: Instant; expires_at: Instant; key_name: string };
/**
 * The session here is the head alone. The CSRF token and the groups come with ManageSession, so
 * this status is not enough to send an action.
 */
export type ManageStatus = { keys: number; session: ManageSessionHead | null }; // keys 0: enrolment first
export type ManageSession = ManageSessionHead & { idle_seconds: number; csrf_token: string; groups: ManageGroups };
export type ManageKey = {
  id: string;
  name: string;
  created_at: Instant;
  last_used_at: Instant | null;
  backed_up: boolean; // synced between devices
};

/**
 * The two travel together because a passkey assertion answers one particular challenge;
 * ceremony_id says which ceremony that was.
 */
export type ManageConfirmation = { ceremony_id: string; assertion: PasskeyAssertion };
/**
 * Refuses a property with any real value, so these actions can't carry details unnoticed. A plain
 * {} would accept almost anything.
 */
type Nothing = Record<string, never>;
/** What is confirmed together with each action; the action's own request repeats these values. */
export type ManagePayloads = {
  content_publish: Nothing;
  /**
   * Nullable but not optional: the key must be written even when no report is behind the action,
   * so forgetting it does not compile.
   */
  guest_hide_name: { report_id: string | null };
  group_rename: { name: string | null; report_id: string | null };
  guest_ban: { report_id: string | null };
  guest_unban: Nothing;
  campaign_activate: Nothing;
  manager_invite: Nothing;
  manager_remove: Nothing;
  claim_approve: ClaimApproval;
  key_add: Nothing;
  key_revoke: Nothing;
  till_menu_rollback: Nothing;
  loyalty_member_remove: { reason: string };
  review_author_block: { review_id: string };
  review_author_unblock: Nothing;
};
export type ManageAction = keyof ManagePayloads;
export type ClaimApproval = { admin_notes: string | null; attach_existing_manager: boolean; place_id: string | null };

export type ContentField = ProfileTextField | "cuisines" | "features" | "photos" | "menu";
/**
 * Covers a request's whole life. The editors' ContentRequestStatus knows just "draft" and
 * "submitted", while decided and discarded requests appear here too.
 */
export type ManageContentLine = {
  id: string;
  place_name: string;
  name?: string | null; // menu publications only, shown first
  branch_title: string | null;
  kind: "profile" | "menu";
  status: "draft" | "submitted" | "published" | "rejected" | "discarded";
  author_name: string | null;
  submitted_at: Instant | null;
  fields: ContentField[];
};
/**
 * Both sides are text even for list fields such as cuisines, so a changed list arrives already
 * written out as a string.
 */
export type ManageContentChange = { field: ContentField; before: string | null; after: string | null };
export type ManageContentDetail = {
  line: ManageContentLine;
  place_id: string;
  note: string | null;
  stale: ContentField[]; // not empty: cannot be published
  changes: ManageContentChange[];
  new_photos: { media_id: string }[];
  /**
   * The same five counts as in MenuChangeSummary, without its price and hours details.
   */
  menu: { added: number; changed: number; moved: number; deleted: number; restored: number } | null;
  photo_lines: string[];
  menu_lines: string[];
  menu_alcohol: string[]; // lines of the server's check, in Russian
};
/**
 * The type does not link target to the ids: after a check for "participant", target_user_id may
 * still be null and needs its own check.
 */
export type ManageGuestReport = {
  id: string;
  created_at: Instant;
  target: "participant" | "group_name";
  target_name: string | null;
  circle_name: string | null;
  target_user_id: string | null;
  target_banned: boolean;
  circle_id: string | null;
  context: "session" | "circle" | "invite";
  reason: "offensive" | "spam" | "impersonation" | "other";
  status: "open" | "actioned" | "dismissed";
  open_on_target: number;
};
export type ManageCampaign = CampaignCounts & {
  id: string;
  place_name: string;
  requested_at: Instant;
  /**
   * Indexing the union gives both plan names, so a plan added to CampaignRequest is accepted here
   * at once.
   */
  plan: CampaignRequest["plan"];
  duration_days: number;
};
export type ManagePlaceManager = {
  id: string;
  name: string;
  email: string;
  status: TeamMember["status"];
  invite_expires_at: Instant | null;
};
export type ManageInvite = InviteLink;
export type ManageClaim = {
  id: string;
  created_at: Instant;
  place_name: string;
  place_id: string | null; // null: not in the catalogue
  new_place: NewPlace | null;
  applicant_name: string;
  applicant_role: ApplicantRole;
  applicant_phone: string;
  applicant_email: string;
  documents_note: string | null;
  status: "pending" | "approved" | "rejected";
  admin_notes: string | null;
};
export type ManageClaimApproval = {
  applicant_name: string;
  manager: Named | null;
  manager_invite: ManageInvite | null;
}; // the link is shown once

export type ManageReviewAuthor = {
  user_id: string;
  name: string | null;
  providers: ("apple" | "google" | "telegram" | "password")[];
  reviews: number;
  rejected_before: number;
  blocked: boolean;
  banned: boolean;
};
export type ReviewVersion = { stars: number; text: string | null };
/**
 * The public and the waiting version stand side by side, so an edit can be compared with what it
 * would replace. They are nullable separately, so a comparison needs both to be present.
 */
export type ManageReviewItem = {
  kind: "review" | "reply";
  review_id: string;
  place_name: string;
  branch_title: string | null;
  submitted_at: Instant;
  author: ManageReviewAuthor;
  public: ReviewVersion | null; // what guests see now
  waiting: ReviewVersion | null;
  reply_text: string | null;
  hints: ManageReviewHint[];
};
/**
 * The offsets fit String.slice directly: in "Call 8701 now" a "digits" hint with start 5 and end 9
 * gives "8701". Most emoji take two units, so counting whole characters would shift the marks.
 */
export type ManageReviewHint = { kind: "staff" | "digits"; start: number; end: number }; // UTF-16 offsets, end not included
export type ManageReviewComplaint = {
  id: string;
  created_at: Instant;
  source: "guest" | "venue";
  place_name: string;
  branch_title: string | null;
  note: string | null;
  reason: ReviewComplaintBody["reason"] | "fake";
  status: "open" | "dismissed" | "actioned";
  author: ManageReviewAuthor;
  review: ReviewVersion | null; // null: guests no longer see it
  review_id: string;
  open_on_review: number;
};
export type ManageReviewHistoryLine = {
  id: string;
  created_at: Instant;
  author_name: string;
  place_name: string;
  actor_name: string | null;
  hidden: number | null;
  /**
   * Taken from the complaint type by index, so its extra "fake" is accepted in the history as
   * well.
   */
  reason: ReviewReason | ManageReviewComplaint["reason"] | null;
  action:
    | "guest_review_published"
    | "guest_review_rejected"
    | "guest_review_removed"
    | "guest_review_kept"
    | "guest_review_reply_published"
    | "guest_review_reply_rejected"
    | "guest_review_author_blocked"
    | "guest_review_author_unblocked";
};

export type ManageTillPlaceLine = {
  place_id: string;
  name: string | null;
  place_name: string;
  branch_title: string | null;
  modules: ("payments" | "loyalty" | "stock" | "tables" | "kiosk")[];
  devices: number;
  revoked_devices: number;
  shift_open: boolean;
  brand_key?: string; // single place only
};
/**
 * Two fields share a name: place.devices is a number, while devices at this level is the list
 * itself.
 */
export type ManageTillPlaceView = {
  place: ManageTillPlaceLine;
  settings: {
    tax_mode: TaxMode;
    /**
     * Basis points, hundredths of a percent: 1200 is 12%.
     */
    vat_bp: number | null;
    service_bp: number | null;
    /**
     * Both "06:00" and "06:00:00" can arrive, and a plain string comparison would take them for
     * different times.
     */
    day_cutoff: string; // may carry seconds
    auto_send: boolean;
    fiscal_provider: FiscalProvider;
  };
  devices: { name: string; mode: TillDeviceMode; paired_at: Instant; last_seen_at: Instant | null; revoked: boolean }[];
  shift: { number: number; opened_at: Instant } | null;
  last_shift: { number: number; opened_at: Instant; closed_at: Instant | null } | null;
  today: {
    orders: number;
    table_requests: number;
    kiosk_requests: number;
    payments: { kind: TillPaymentKind; amount_minor: number }[];
  };
  /**
   * Quantities are in thousandths of the unit: 1500 with "kg" is 1.5 kg. Both numbers use the same
   * scale, so they compare without conversion.
   */
  stock_low: { name: string; quantity_milli: number; min_milli: number; unit: Unit }[];
  stock_docs: { kind: TillDocKind; number: number; doc_date: Day; status: TillStockDoc["status"] }[];
  loyalty: {
    name: string;
    active: boolean;
    accrual_bp: number;
    redeem_cap_bp: number;
    lapse_days: number | null;
    members: number;
    balance: number;
  } | null;
};
export type ManageTillJournalEntry = TillJournalEntry & { risky: boolean };
/**
 * The cursor may be missing or null; a test against undefined alone would take null for another
 * page.
 */
export type ManageTillJournalPage = { entries: ManageTillJournalEntry[]; next?: string | null };
/**
 * No status in the line stands for a rollback, so rolled_back_at is the one mark of it here.
 */
export type ManageTillPublication = {
  line: ManageContentLine;
  decided_at: Instant | null;
  rolled_back_at: Instant | null;
};
export type ManageGuestCard = { member_id: string; program_name: string; joined_at: Instant; balance: number };
