/*
 * The editors' calls to the backend for the card, the menu and their media. draftSteps builds the
 * same set of draft calls for both editors from a path and a completing function, and the named
 * exports are taken from those two sets. Reads and draft steps pass through completeState, so
 * callers get full states. Calls that change a draft carry the version the caller expects, so one
 * that has just saved must use the version from that answer.
 */
import type { Sparse } from "../../core/api/common";
import type {
  MediaPurpose,
  MenuDraft,
  MenuEditorState,
  MenuHistoryEntry,
  MenuPublication,
  ProfileEditorState,
  ProfilePatch,
} from "../../core/api/content";
import { accountRequest, getB2BHeaders, placePath } from "../../core/b2b/accountRequest";
import { venueKey } from "../../core/cache/venueKey";
import { rawApiRequest } from "../../core/http/rawApiRequest";
import { completeHistory, completeMenu, completeProfile, completePublication } from "./completeState";

type Token = string | null;
type Method = "POST" | "PUT" | "DELETE";

/** The steps that a card's draft and a menu's draft have in common. Each answers the editor's whole state. */
function draftSteps<State>(draft: string, complete: (answer: Sparse<State>) => State) {
  // The address is the place, the draft's path and the step joined, as in `/content/draft` and
  // `/submit`. Each answer is completed here, so no step can hand on a sparse state.
  const take = (placeId: string, token: Token, method: Method, step: string, body?: object) =>
    accountRequest<Sparse<State>>(token, placePath(placeId) + draft + step, { method, body }).then(complete);
  // Submit and withdraw differ only in their path, so both are made from this.
  const versioned = (step: string) => (placeId: string, token: Token, expected_version: number) =>
    take(placeId, token, "POST", step, { expected_version });
  return {
    save: (placeId: string, token: Token, body: object) => take(placeId, token, "PUT", "", body),
    submit: versioned("/submit"),
    withdraw: versioned("/withdraw"),
    // Discard puts the version in the query, as in `?expected_version=3`, and sends no body.
    discard: (placeId: string, token: Token, version: number) =>
      take(placeId, token, "DELETE", `?expected_version=${version}`),
    // `request_id` names the draft to bring back, while the version is about the draft that stands
    // now.
    restore: (placeId: string, token: Token, request_id: string, expected_version: number) =>
      take(placeId, token, "POST", "/restore", { request_id, expected_version }),
  };
}

/**
 * `save` isn't exported from the set, because the card and the menu wrap it with bodies of their
 * own.
 */
const card = draftSteps("/content/draft", completeProfile);
export const {
  submit: submitProfile,
  withdraw: withdrawProfile,
  discard: discardProfile,
  restore: restoreProfile,
} = card;

const menu = draftSteps("/catalog-menu/draft", completeMenu);
export const { submit: submitMenu, withdraw: withdrawMenu, discard: discardMenu, restore: restoreMenu } = menu;

export const getProfileEditor = (placeId: string, token: Token, signal?: AbortSignal) =>
  accountRequest<Sparse<ProfileEditorState>>(token, `${placePath(placeId)}/content`, { signal }).then(completeProfile);

/**
 * The editor passes version 0 when there is no draft yet. `rebase` stays false unless the caller
 * asks for it.
 */
export const saveProfileDraft = (
  placeId: string,
  token: Token,
  expected_version: number,
  profile: ProfilePatch,
  rebase = false,
) => card.save(placeId, token, { expected_version, profile, rebase });

/**
 * Writes to the place's profile and not to the draft, so it carries no version. The answer isn't
 * an editor state and must not be cached as one.
 */
export const setBookingEnabled = (placeId: string, token: Token, booking_enabled: boolean) =>
  accountRequest<unknown>(token, `${placePath(placeId)}/profile`, { method: "PUT", body: { booking_enabled } });

export const getMenuEditor = (placeId: string, token: Token, signal?: AbortSignal) =>
  accountRequest<Sparse<MenuEditorState>>(token, `${placePath(placeId)}/catalog-menu/editor`, { signal }).then(
    completeMenu,
  );

/**
 * The draft travels under the name `menu`, next to the version of the draft and the revision it
 * was based on.
 */
export const saveMenuDraft = (
  placeId: string,
  token: Token,
  expected_version: number,
  draft: MenuDraft,
  base_revision: number | null,
) => menu.save(placeId, token, { expected_version, menu: draft, base_revision });

/**
 * The answer wraps the menu state together with its changes, so completePublication handles it and
 * not completeMenu.
 */
export const publishMenu = (placeId: string, token: Token, request_id: string, expected_version: number) =>
  accountRequest<Sparse<MenuPublication>>(token, `${placePath(placeId)}/catalog-menu/draft/publish`, {
    method: "POST",
    body: { request_id, expected_version },
  }).then(completePublication);

export const menuHistoryKey = (managerId: string, placeId: string) => venueKey(managerId, "menu-history", placeId);

export const getMenuHistory = (placeId: string, token: Token, signal?: AbortSignal) =>
  accountRequest<Sparse<{ entries: MenuHistoryEntry[] }>>(token, `${placePath(placeId)}/catalog-menu/history`, {
    signal,
  }).then(completeHistory);

/**
 * Sends the image as the raw body, which is why it goes past accountRequest and adds the account
 * headers itself.
 */
export async function uploadMedia(
  placeId: string,
  token: Token,
  purpose: MediaPurpose,
  image: Blob,
): Promise<{ id: string }> {
  // A blob may have no type, and then it is declared as JPEG.
  return rawApiRequest(`${placePath(placeId)}/media?purpose=${purpose}`, {
    method: "POST",
    headers: { ...getB2BHeaders(token), "Content-Type": image.type || "image/jpeg" },
    body: image,
    upload: true,
  });
}

/**
 * Only builds the path and requests nothing; whoever loads it must supply the headers it needs.
 */
export const mediaPreview = (placeId: string, mediaId: string): string =>
  `${placePath(placeId)}/media/${encodeURIComponent(mediaId)}`;
