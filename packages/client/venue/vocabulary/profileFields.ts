/*
 * Names the profile fields that hold plain text, and the wider card set built from them.
 */
import type { ProfileField, ProfileTextField } from "../../core/api/content";

export const TEXT_FIELDS: readonly ProfileTextField[] = [
  "hook",
  "hook_kk",
  "hook_en",
  "phone",
  "website",
  "menu_url",
  "booking_url",
  "special_offer",
  "special_offer_kk",
  "branch_title",
  "branch_title_en",
];

/**
 * Spreading the text fields keeps both lists in step.
 */
export const CARD_FIELDS: readonly ProfileField[] = [...TEXT_FIELDS, "cuisines", "features", "photos"];
