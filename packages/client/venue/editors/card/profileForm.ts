/*
 * Turns the published card, the stored patch and the unsaved edits into one form, and the form
 * back into a patch of what differs from the published card. profileForm layers the three sources
 * field by field, and profileChanges compares the result with the card. Once a patch is stored,
 * editsAfterSending drops the edits it covered, so those fields follow the backend again. An
 * absent or null field means untouched, while an empty string means cleared, and the functions
 * here rely on that difference.
 */
import type {
  CuisineCode,
  ProfilePatch,
  ProfileTextField,
  PublishedProfile,
  StoredProfilePatch,
} from "../../../core/api/content";
import { sameJson } from "../../../core/sameJson";
import { CARD_FIELDS, TEXT_FIELDS } from "../../vocabulary/profileFields";
import { draftPhotos, type ProfilePhoto, publishedPhotos, storedPhoto } from "./profilePhotos";

/**
 * The features that the editor offers. Others on a published card are filtered out of the form,
 * and are lost from the card once a touched list is sent.
 */
export const VENUE_FEATURES = ["terrace", "veranda", "live music", "parking", "wifi", "kids area"];

export type ProfileForm = {
  /** As typed. */
  texts: Record<ProfileTextField, string>;
  cuisines: CuisineCode[];
  features: string[];
  /** Until then features stay out of the patch, and those that the editor doesn't offer stay on the card. */
  featuresTouched: boolean;
  photos: ProfilePhoto[];
};

/** The fields that the user has touched, and no others: the rest follows the backend. */
export type ProfileEdits = Partial<
  Record<ProfileTextField, string> & Pick<ProfileForm, "cuisines" | "features" | "photos">
>;

const offered = (features: string[]) => features.filter((feature) => VENUE_FEATURES.includes(feature));

export function editsOfPatch(placeId: string, patch: StoredProfilePatch | null | undefined): ProfileEdits {
  const edits: ProfileEdits = {};
  for (const field of TEXT_FIELDS) {
    const text = patch?.[field];
    // An empty string passes this test and stays an edit: it clears the field.
    if (text != null) edits[field] = text;
  }
  // An empty list is truthy, so a patch that clears the cuisines or photos is kept as an edit as
  // well.
  if (patch?.cuisines) edits.cuisines = patch.cuisines;
  if (patch?.features) edits.features = offered(patch.features);
  if (patch?.photos) edits.photos = patch.photos.map((photo) => storedPhoto(placeId, photo));
  return edits;
}

/** The edited list, and after it the photos that the card has got since. */
const withAdded = (edited: ProfilePhoto[], newest: ProfilePhoto[]) => [
  ...edited,
  ...newest.filter(({ key }) => !edited.some((photo) => photo.key === key)),
];

/** The published card, under the stored patch, under the unsaved edits. */
export function profileForm(
  placeId: string,
  published: Partial<PublishedProfile>,
  patch?: StoredProfilePatch | null,
  unsaved?: ProfileEdits | null,
): ProfileForm {
  const stored = editsOfPatch(placeId, patch);
  // Unsaved edits win over the stored patch one whole field at a time.
  const edits = { ...stored, ...unsaved };
  const storedPhotos = stored.photos ?? publishedPhotos(published);
  // Falls through on null and undefined but not on an empty string, so a cleared phone doesn't
  // bring the published one back.
  const text = (field: ProfileTextField) => edits[field] ?? published[field] ?? "";
  // Features from the stored patch count as touched too. Photos missing from an unsaved list are
  // appended from the layer beneath, so a list edited earlier doesn't drop a newer upload.
  return {
    texts: {
      hook: text("hook"),
      hook_kk: text("hook_kk"),
      hook_en: text("hook_en"),
      phone: text("phone"),
      website: text("website"),
      menu_url: text("menu_url"),
      booking_url: text("booking_url"),
      special_offer: text("special_offer"),
      special_offer_kk: text("special_offer_kk"),
      branch_title: text("branch_title"),
      branch_title_en: text("branch_title_en"),
    },
    cuisines: edits.cuisines ?? published.cuisines ?? [],
    features: edits.features ?? offered(published.features ?? []),
    featuresTouched: edits.features !== undefined,
    photos: unsaved?.photos ? withAdded(unsaved.photos, storedPhotos) : storedPhotos,
  };
}

export function profileChanges(form: ProfileForm, published: Partial<PublishedProfile>): ProfilePatch {
  const patch: ProfilePatch = {};
  for (const field of TEXT_FIELDS) {
    const text = form.texts[field].trim();
    // Both sides are trimmed, so " Quiet yard " against "Quiet yard" is no change.
    if (text !== (published[field] ?? "").trim()) patch[field] = text;
  }
  if (!sameJson(form.cuisines, published.cuisines ?? [])) patch.cuisines = form.cuisines;
  // Compared with the full published list: touched ["wifi"] against ["wifi", "vip room"] is a
  // change, though the form showed the same before the touch.
  if (form.featuresTouched && !sameJson(form.features, published.features ?? [])) patch.features = form.features;
  const photos = draftPhotos(form.photos);
  // Both lists are first reduced to references, so a different preview or fresh flag makes no
  // change.
  if (!sameJson(photos, draftPhotos(publishedPhotos(published)))) patch.photos = photos;
  return patch;
}

const present = (patch: StoredProfilePatch) => Object.entries(patch).filter(([, value]) => value != null);

export const changedFieldCount = (patch: StoredProfilePatch): number => present(patch).length;

export const isStored = (patch: ProfilePatch, stored: StoredProfilePatch | null | undefined): boolean =>
  sameJson(present(patch), present(stored ?? {}));

/** What is left once `sent` has been stored: the fields that were touched again meanwhile. */
export function editsAfterSending(edits: ProfileEdits | null, sent: ProfileEdits | null): ProfileEdits | null {
  const left = { ...edits };
  for (const field of CARD_FIELDS) {
    // Strict equality works for lists only while edits replace arrays instead of altering them: a
    // list changed in place during the send would look sent and be dropped.
    if (left[field] === sent?.[field]) delete left[field];
  }
  return Object.keys(left).length > 0 ? left : null;
}
