/*
 * Describes the bodies that draft requests may carry, as readers that check a raw value and return
 * it typed. Small readers from `read` are combined into larger ones, and `prose` adds a ban on
 * links and phone numbers to the length check. Whether a version, photo or base revision really
 * exists is settled later, when the draft is saved.
 */
import type { CuisineCode, MenuDraftBody, ProfileDraftBody, ProfilePhotoRef } from "../../../client/core/api/content";
import { CUISINES } from "../../../client/venue/vocabulary/cuisines";
import { Refusal } from "../../Refusal";
import { flag, listOf, nullable, oneOf, optional, type Reader, record, text, whole } from "../../read";

export const LIMITS = { max_visible_photos: 10, hook_max: 240, max_cuisines: 3, offer_max: 500, branch_title_max: 150 };

/**
 * Ten digits count as a phone number even with spaces, brackets or hyphens between them, so "10
 * 000 - 15 000" is refused too. A colon breaks the run: "07:00-12:00" passes.
 */
const LINK_OR_PHONE = /https?:\/\/|www\.|(\d[\s()-]*){10}/i;

/** Guests read it: no links and no phone numbers. */
const prose =
  (max: number): Reader<string> =>
  (value, location) => {
    const written = text(max)(value, location);
    if (LINK_OR_PHONE.test(written))
      throw new Refusal(422, "TEXT_NOT_ALLOWED", "No links or phone numbers here.", [{ location }]);
    return written;
  };

/**
 * The presence of the `media_id` key picks the shape, whatever its value; otherwise the photo is
 * known by its index.
 */
const photoRef: Reader<ProfilePhotoRef> = (value, location) =>
  typeof value === "object" && value !== null && "media_id" in value
    ? record({ media_id: text(100, 1), visible: flag })(value, location)
    : record({ index: whole(), visible: flag })(value, location);

/**
 * Contact fields use plain `text`, since `prose` would refuse the very links and numbers they
 * hold.
 */
export const readPatch = record({
  hook: optional(prose(LIMITS.hook_max)),
  hook_kk: optional(prose(LIMITS.hook_max)),
  hook_en: optional(prose(LIMITS.hook_max)),
  phone: optional(text()),
  website: optional(text()),
  menu_url: optional(text()),
  booking_url: optional(text()),
  special_offer: optional(prose(LIMITS.offer_max)),
  special_offer_kk: optional(prose(LIMITS.offer_max)),
  branch_title: optional(text(LIMITS.branch_title_max)),
  branch_title_en: optional(text(LIMITS.branch_title_max)),
  cuisines: optional(listOf(oneOf<CuisineCode>(...CUISINES), LIMITS.max_cuisines)),
  features: optional(listOf(text(50))),
  photos: optional(listOf(photoRef, 100)),
});

export const readCardDraft: Reader<ProfileDraftBody> = record({
  expected_version: whole(),
  profile: readPatch,
  rebase: flag,
});

/**
 * There is no alcohol field: `sectionsOf` decides that mark.
 */
const dish = record({
  id: text(100, 1),
  name: text(150, 1),
  description: nullable(prose(500)),
  portion: nullable(text(60)),
  price_minor: nullable(whole()),
  photo_media_id: nullable(text(100, 1)),
  remove_photo: flag,
  deleted: flag,
});
const section = record({
  title: text(150, 1),
  deleted: flag,
  hours: nullable(record({ opens: text(5, 5), closes: text(5, 5) })),
  items: listOf(dish),
});

/**
 * `base_revision` may be null because a brand without a menu has no revision yet.
 */
export const readMenuDraft: Reader<MenuDraftBody> = record({
  expected_version: whole(),
  menu: record({ sections: listOf(section) }),
  base_revision: nullable(whole()),
});

export const readVersion = record({ expected_version: whole() });
export const readNamedVersion = record({ request_id: text(100, 1), expected_version: whole() });
