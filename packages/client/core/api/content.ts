/*
 * Carries a venue's edits of its profile and menu from draft to publication. Each editor state
 * puts the published content beside an open request, if there is one; the profile is sent back as
 * a patch, the menu as a whole. Stored forms are looser than the sent ones, so a client has to
 * fill the gaps before it saves. Both draft bodies carry the expected version, which lets a save
 * based on an outdated copy be noticed.
 */
import type { Clock, Day, Instant } from "./common";

export type ProfileTextField =
  | "hook"
  | "hook_kk"
  | "hook_en"
  | "phone" // up to three numbers, joined by "; "
  | "website"
  | "menu_url"
  | "booking_url"
  | "special_offer"
  | "special_offer_kk"
  | "branch_title"
  | "branch_title_en";
export type ProfileField = ProfileTextField | "cuisines" | "features" | "photos";
export type CuisineCode =
  | "kazakh"
  | "uyghur"
  | "uzbek"
  | "central_asian"
  | "russian"
  | "european"
  | "italian"
  | "french"
  | "spanish"
  | "greek"
  | "german"
  | "georgian"
  | "mediterranean"
  | "turkish"
  | "asian"
  | "pan_asian"
  | "japanese"
  | "chinese"
  | "korean"
  | "thai"
  | "indian"
  | "american"
  | "steakhouse"
  | "seafood"
  | "burgers"
  | "grill"
  | "street_food"
  | "chefs";

/** Only what changes; "" clears a text, a list comes whole and in order. */
export type ProfilePatch = Partial<Record<ProfileTextField, string>> & {
  /**
   * A missing key leaves the list as it is, while an empty array is a new, empty list, so an
   * untouched list must stay out of the patch.
   */
  cuisines?: CuisineCode[];
  features?: string[];
  photos?: ProfilePhotoRef[]; // the first is the cover
};
/**
 * A photo is named either by its media id or by its index, the way PublishedProfile lists photos.
 * Tell the two apart by the key, not by a truthy value, because an index of 0 is falsy.
 */
export type ProfilePhotoRef = { media_id: string; visible: boolean } | { index: number; visible: boolean };
/**
 * Either reference may be missing or null here, so a stored photo has to be turned into one of the
 * two forms above before it can be sent.
 */
export type StoredPhotoRef = { media_id?: string | null; index?: number | null; visible?: boolean };
/** Null: not changed. */
export type StoredProfilePatch = Partial<Record<ProfileTextField, string | null>> & {
  cuisines?: CuisineCode[] | null;
  features?: string[] | null;
  photos?: StoredPhotoRef[] | null;
};
export type PublishedProfile = Record<ProfileTextField, string | null> & {
  cuisines: CuisineCode[];
  features: string[];
  photos: { index: number; visible: boolean; preview_url: string }[];
};
export type ContentRequestStatus = "draft" | "submitted";
export type ContentDecision = { status: "published" | "rejected"; decision_note: string | null };
export type ProfileLimits = Record<
  "max_visible_photos" | "hook_max" | "max_cuisines" | "offer_max" | "branch_title_max",
  number
>;
export type ProfileEditorState = {
  place_name: string;
  booking_enabled: boolean;
  published: PublishedProfile;
  request: {
    id: string;
    version: number;
    status: ContentRequestStatus;
    profile: StoredProfilePatch;
    stale_fields: string[];
  } | null;
  last_decision: (ContentDecision & { profile: StoredProfilePatch }) | null;
  discarded: { id: string; version: number; profile: StoredProfilePatch } | null;
  /**
   * Any limit may be missing, so a check against it has to handle undefined: a comparison such as
   * length > undefined is false for every length.
   */
  limits: Partial<ProfileLimits>;
};
export type ProfileDraftBody = { expected_version: number; profile: ProfilePatch; rebase: boolean };

/** Every day, never equal, may cross midnight. */
export type SectionHours = { opens: Clock; closes: Clock };
export type MenuDraftDish = {
  id: string;
  name: string;
  description: string | null;
  portion: string | null;
  price_minor: number | null;
  photo_media_id: string | null;
  /**
   * A flag of its own, since null in photo_media_id could not tell "no new photo" from "take the
   * photo away".
   */
  remove_photo: boolean;
  deleted: boolean;
};
export type MenuDraftSection = { title: string; deleted: boolean; hours: SectionHours | null; items: MenuDraftDish[] };
/** Always the whole menu; sections have no id. */
export type MenuDraft = { sections: MenuDraftSection[] };
/**
 * Just the id and the name are certain. A field added to MenuDraftDish turns up here as optional,
 * so the code that completes a stored dish needs a value for it.
 */
export type StoredMenuDish = Pick<MenuDraftDish, "id" | "name"> & Partial<MenuDraftDish>;
export type StoredMenuDraft = {
  sections: { title: string; deleted?: boolean; hours?: SectionHours | null; items?: StoredMenuDish[] }[];
};
export type PublishedDish = {
  id: string;
  name: string;
  description: string | null;
  portion: string | null;
  price_minor: number | null;
  has_photo: boolean;
  photo_preview_url: string | null;
  deleted: boolean;
  alcohol: boolean; // sold in the restaurant only
  unavailable_today: boolean; // stopped at this branch
};
export type PublishedSection = { title: string; deleted: boolean; hours?: SectionHours | null; items: PublishedDish[] };
export type MenuSource = "official_site" | "official_qr_menu" | "aggregator" | "editorial" | "restaurant";
export type PublishedMenu = {
  revision: number | null; // null: no menu yet
  checked_at: Day | null;
  source_kind: MenuSource | null;
  sections: PublishedSection[];
};
export type MenuEditorState = {
  published: PublishedMenu;
  request: {
    id: string;
    version: number;
    status: ContentRequestStatus;
    menu: StoredMenuDraft;
    menu_summary: MenuChangeSummary | null;
    stale_fields: string[];
  } | null;
  can_edit: boolean; // this account, the brand's menu
  stop_list_editable: boolean;
  direct: boolean; // publishes at once, without a check by the service
  pos_managed: boolean;
  branches: { place_id: string; branch_title: string | null }[];
  last_decision: ContentDecision | null;
  discarded: { id: string; version: number; menu: StoredMenuDraft; stale_fields: string[] } | null; // stale: can't come back
};
/**
 * Two separate guards: expected_version is about the draft, base_revision about the published menu
 * it was made from. Null matches a venue whose menu has no revision yet.
 */
export type MenuDraftBody = { expected_version: number; menu: MenuDraft; base_revision: number | null };
export type MenuChangeSummary = {
  added: number;
  changed: number;
  moved: number;
  deleted: number;
  restored: number;
  hours_changes?: { section: string; before: SectionHours | null; after: SectionHours | null }[];
  /**
   * A side without a price is null, so a percentage needs both numbers and a before above zero.
   */
  price_changes: { name: string; before: number | null; after: number | null; suspicious: boolean }[];
};
/**
 * One answer for both outcomes: look at published to learn whether the menu is live, as a
 * successful call may also leave it waiting under review_request_id.
 */
export type MenuPublication = {
  menu: MenuEditorState;
  published: boolean;
  changes: MenuChangeSummary | null;
  review_request_id: string | null;
};
export type MenuHistoryEntry = {
  request_id: string;
  published_at: Instant;
  self_published: boolean;
  author: string | null;
  changes: MenuChangeSummary | null;
  rolled_back_at: Instant | null;
};
export type MediaPurpose = "dish_photo" | "place_photo";
