/*
 * Keeps drafts of a venue's card and publishes patches to it. A save writes to a request in
 * `world.content.requests` and leaves the published card alone; `publishPatch` is what changes the
 * card. `cardEditorState` joins both sides into one answer for the editor.
 */
import type { ProfileDraftBody, ProfileEditorState, ProfilePatch } from "../../../client/core/api/content";
import { TEXT_FIELDS } from "../../../client/venue/vocabulary/profileFields";
import { Refusal } from "../../Refusal";
import type { Account, Place, World } from "../../world";
import { cardOf, changeCard } from "./cards";
import { type Desk, discardedOf, draftToSave, writeOnce } from "./draftSteps";
import { LIMITS } from "./readDrafts";
import type { CardRequest, StoredCard } from "./record";
import { cardRequests, isOpen, newRequest, staleFields } from "./requests";

/**
 * The desk hands the shared draft steps this venue's card requests, under a name that differs for
 * each venue.
 */
export const cardDesk = (world: World, place: Place): Desk<CardRequest> => ({
  world,
  name: `card ${place.id}`,
  requests: cardRequests(world, place),
});

export function cardEditorState(world: World, place: Place): ProfileEditorState {
  // `booking_enabled` is taken out because it stands beside the published card in the answer, not
  // within it.
  const { booking_enabled, photos, ...card } = cardOf(world, place);
  const requests = cardRequests(world, place);
  const open = requests.find(isOpen);
  // The search runs from the end, so the last decided request in the list is the one shown.
  const decided = requests.findLast(({ decided_at }) => decided_at !== null);
  const discarded = discardedOf(requests);
  // Hidden photos get a `b2b` preview address, since the open `pictures` address is used for
  // visible ones only. `media_id` is left out of the answer.
  return {
    place_name: place.name,
    booking_enabled,
    published: {
      ...card,
      photos: photos.map(({ index, visible }) => ({
        index,
        visible,
        preview_url: `/api/v1/${visible ? "pictures" : "b2b"}/places/${place.id}/photos/${index}`,
      })),
    },
    request: open
      ? {
          id: open.id,
          version: open.version,
          status: open.status === "draft" ? "draft" : "submitted",
          profile: open.profile,
          stale_fields: staleFields(world, open),
        }
      : null,
    last_decision: decided
      ? {
          status: decided.status === "rejected" ? "rejected" : "published",
          decision_note: decided.note,
          profile: decided.profile,
        }
      : null,
    discarded: discarded && { id: discarded.id, version: discarded.version, profile: discarded.profile },
    limits: LIMITS,
  };
}

export function saveCardDraft(world: World, place: Place, account: Account, body: ProfileDraftBody): void {
  const desk = cardDesk(world, place);
  const { expected_version, profile, rebase } = body;
  writeOnce(desk, body, () => {
    const draft = draftToSave(desk, expected_version);
    const card = cardOf(world, place);
    // Each photo must be a stored upload or an index already on the card. Without `photos` the
    // result is undefined, which is why the test below compares with `false`; an empty list
    // passes.
    const known = profile.photos?.every((photo) =>
      "media_id" in photo
        ? world.content.media.has(photo.media_id)
        : card.photos.some(({ index }) => index === photo.index),
    );
    if (known === false) throw new Refusal(422, "VALIDATION_ERROR", "No such photo.");
    // A save raises the version by one, say from 3 to 4, and keeps the old `base` unless a rebase
    // is asked for. `base` may be the stored card itself, because `changeCard` puts a new object
    // in its place and doesn't alter the old one.
    if (draft) Object.assign(draft, { profile, version: draft.version + 1, base: rebase ? card : draft.base });
    else world.content.requests.push({ ...newRequest(place, account), kind: "profile", profile, base: card });
  });
}

export function publishPatch(world: World, place: Place, patch: ProfilePatch): void {
  const card = cardOf(world, place);
  // New uploads are numbered above the highest index: after 0 to 5 comes 6. The -1 makes an empty
  // card start at 0.
  let nextIndex = Math.max(-1, ...card.photos.map(({ index }) => index)) + 1;
  // A given photo list replaces the old one, in its own order, so photos it omits leave the card.
  const change: Partial<StoredCard> = {
    cuisines: patch.cuisines ?? card.cuisines,
    features: patch.features ?? card.features,
    photos:
      patch.photos?.map((photo) =>
        "media_id" in photo
          ? { index: nextIndex++, visible: photo.visible, media_id: photo.media_id }
          : { ...photo, media_id: card.photos.find(({ index }) => index === photo.index)?.media_id ?? null },
      ) ?? card.photos,
  };
  // A missing or null text keeps the published one; an empty text clears it to null.
  for (const field of TEXT_FIELDS) change[field] = (patch[field] ?? card[field]) || null;
  // `changeCard` also updates the venue's `branch_title` and its cover, the first visible photo.
  changeCard(world, place, change);
}
