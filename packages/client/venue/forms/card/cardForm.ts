import type { PlaceProfile, PlaceProfileUpdate } from "../../../core/api/profile";
import { formatVenuePhones } from "../../../core/format/phones";
import { sameJson } from "../../../core/sameJson";
import { isWebUrl } from "../../vocabulary/isWebUrl";

export type CardFormEdits = ReturnType<typeof cardFormEdits>;

/** `baseline`: the values that count as saved. `revision`: the record that they were typed against. */
export type CardForm = { values: CardFormEdits; baseline: CardFormEdits; revision: string };

export type CardSave = { values: CardFormEdits; update: PlaceProfileUpdate };

const TEXT_FIELDS = [
  ["phone", "phone"],
  ["website", "website"],
  ["menuUrl", "menu_url"],
  ["bookingUrl", "booking_url"],
  ["specialOffer", "special_offer"],
  ["branchTitle", "branch_title"],
] as const;

export function cardFormEdits(profile: PlaceProfile) {
  return {
    phone: profile.phone ?? "",
    website: profile.website ?? "",
    menuUrl: profile.menu_url ?? "",
    bookingUrl: profile.booking_url ?? "",
    specialOffer: profile.special_offer ?? "",
    branchTitle: profile.branch_title ?? "",
    bookingEnabled: profile.booking_enabled ?? true,
    features: (profile.features ?? []).join(", "),
  };
}

export const revisionOf = (profile: PlaceProfile) => JSON.stringify(cardFormEdits(profile));

export function untouchedForm(profile: PlaceProfile): CardForm {
  const values = cardFormEdits(profile);
  return { values, baseline: values, revision: revisionOf(profile) };
}

export const isDirty = ({ values, baseline }: CardForm) => !sameJson(values, baseline);

/** What to send, or what is wrong. Empty texts are left out of the body. */
export function readCardForm(values: CardFormEdits): CardSave | "editPhoneInvalid" | "editLinkInvalid" {
  const phone = formatVenuePhones(values.phone);
  if (phone === null) return "editPhoneInvalid";
  const links = [values.website, values.menuUrl, values.bookingUrl].map((link) => link.trim());
  if (links.some((link) => link && !isWebUrl(link))) return "editLinkInvalid";

  const texts: Partial<PlaceProfileUpdate> = {};
  for (const [field, member] of TEXT_FIELDS) {
    const text = field === "phone" ? phone : values[field].trim();
    if (text) texts[member] = text;
  }
  const features = values.features
    .split(",")
    .map((feature) => feature.trim())
    .filter(Boolean);
  return { values, update: { ...texts, booking_enabled: values.bookingEnabled, features } };
}

/**
 * What counts as saved after the backend's answer. It may keep a text that the body left out: the user's emptying of
 * that field is then not saved, and the save not `complete`.
 */
export function savedBaseline(before: CardFormEdits, { values, update }: CardSave, answer: PlaceProfile) {
  const baseline = { ...values };
  let complete = true;
  for (const [field, member] of TEXT_FIELDS) {
    const kept = answer[member];
    if (kept && !update[member] && before[field].trim()) {
      baseline[field] = kept;
      complete = false;
    }
  }
  return { baseline, complete };
}
