/*
 * Pure rules that turn the card editor's state, form and patch into what the manager sees: limits,
 * problem flags, the status pill and a readable list of values. Nothing here keeps state or calls
 * the backend. useProfileEditor builds the form and the patch first, then passes them in, so the
 * results are as fresh as its latest render. The label helpers feed describeProfile, which lists a
 * whole form as pairs of label and text.
 */
import type { ProfileEditorState, ProfileLimits, ProfilePatch } from "../../../core/api/content";
import { dotted } from "../../../core/format/joined";
import { formatVenuePhones } from "../../../core/format/phones";
import type { Locale } from "../../../core/i18n/locale";
import { cuisineName, isCuisine } from "../../vocabulary/cuisines";
import { featureLabel } from "../../vocabulary/featureLabel";
import { isWebUrl } from "../../vocabulary/isWebUrl";
import { type EditorCopy, textOfCode } from "../copy/editorCopy";
import type { Status } from "../kit";
import { changedFieldCount, type ProfileForm } from "./profileForm";
import { visiblePhotos } from "./profilePhotos";

/**
 * The order here is also the order of the description lines in describeProfile.
 */
export const LANGUAGES = ["ru", "kk", "en"] as const;
export const DESCRIPTIONS = { ru: "hook", kk: "hook_kk", en: "hook_en" } as const;
export const LINK_FIELDS = ["website", "menu_url", "booking_url"] as const;

/**
 * Each limit falls back on its own, so an empty `limits` gives 10 photos and 3 cuisines. Only null
 * or undefined is replaced: a limit of 0 stays 0.
 */
export const profileLimits = ({ limits }: ProfileEditorState): ProfileLimits => ({
  max_visible_photos: limits?.max_visible_photos ?? 10,
  hook_max: limits?.hook_max ?? 240,
  max_cuisines: limits?.max_cuisines ?? 3,
  offer_max: limits?.offer_max ?? 500,
  branch_title_max: limits?.branch_title_max ?? 150,
});

/**
 * Changes when the published card or the draft's version changes. With no request the version
 * counts as 0, so a card without a draft ends in `|0` and its third draft version in `|3`.
 */
export const profileRevision = ({ published, request }: ProfileEditorState): string =>
  `${JSON.stringify(published)}|${request?.version ?? 0}`;

/**
 * A blank phone or link is no problem, as those fields are optional. The description in `hook`
 * must have text; the other two languages aren't checked.
 */
export function profileProblems({ texts }: ProfileForm) {
  const phone = texts.phone.trim() !== "" && formatVenuePhones(texts.phone) === null;
  // One bad address among the three is enough to raise the flag, which doesn't tell which field it
  // was.
  const link = LINK_FIELDS.map((field) => texts[field].trim()).some((address) => address !== "" && !isWebUrl(address));
  const description = texts.hook.trim() === "";
  return { phone, link, description, any: phone || link || description };
}

/** The status pill, with the title and the line of the review card. */
export function profileStatus(
  { request }: ProfileEditorState,
  sentBack: boolean,
  patch: ProfilePatch,
  copy: EditorCopy,
): Status & { title: string; line: string } {
  const count = changedFieldCount(patch);
  // Fields that share a label are named once, in the order of the patch's keys.
  const groups = [...new Set(Object.keys(patch).map((field) => textOfCode(copy.fields, field)))].join(", ");
  const line = groups ? groups.charAt(0).toUpperCase() + groups.slice(1) : copy.reviewNone;
  // A submitted request wins over everything below, even over local changes in the patch.
  if (request?.status === "submitted")
    return { label: copy.pill.submitted, tone: "review", title: copy.reviewTitle.submitted, line };
  if (sentBack) return { label: copy.pill.rejected, tone: "draft", title: copy.reviewTitle.rejected, line };
  const title = count > 0 ? copy.reviewTitle.draft(count) : copy.reviewTitle.none;
  // A request with an empty patch is still a draft, shown with a count of 0 and the title for no
  // changes. Only no request and no changes together give the live pill.
  return count > 0 || request
    ? { label: copy.pill.draft(count), tone: "draft", title, line }
    : { label: copy.pill.published, tone: "live", title, line };
}

/**
 * describeProfile walks these entries, so their order is the order of its lines, and each key must
 * be a field of the form's texts to show a value.
 */
export const fieldLabels = (copy: EditorCopy) => ({
  phone: copy.phone,
  website: copy.website,
  menu_url: copy.menuLink,
  booking_url: copy.bookingLink,
  special_offer: dotted(copy.offer, copy.offerRu),
  special_offer_kk: dotted(copy.offer, copy.offerKk),
  branch_title: dotted(copy.branch, copy.branchRu),
  branch_title_en: dotted(copy.branch, copy.branchEn),
});

/**
 * Codes outside the vocabulary are dropped here, while featureName shows an unknown feature by its
 * raw code.
 */
export const cuisineNames = ({ cuisines }: ProfileForm, locale: Locale): string =>
  cuisines
    .filter(isCuisine)
    .map((code) => cuisineName(code, locale))
    .join(", ");

export const featureName = (feature: string, locale: Locale): string => featureLabel(feature, locale) ?? feature;

/** Kept edits, a line to a field. */
export function describeProfile(form: ProfileForm, copy: EditorCopy, locale: Locale): (readonly [string, string])[] {
  // Empty fields keep their line, so the list has the same labels whatever the form holds. Photos
  // appear only as the number of visible ones.
  return [
    ...LANGUAGES.map(
      (language) =>
        [dotted(copy.description, copy.languageShort[language]), form.texts[DESCRIPTIONS[language]]] as const,
    ),
    [copy.cuisine, cuisineNames(form, locale)],
    [copy.features, form.features.map((feature) => featureName(feature, locale)).join(", ")],
    ...Object.entries(fieldLabels(copy)).map(([field, label]) => [label, textOfCode(form.texts, field) ?? ""] as const),
    [copy.photos, String(visiblePhotos(form.photos))],
  ];
}
