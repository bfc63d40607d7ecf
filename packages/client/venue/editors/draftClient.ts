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

type Token = string | null;
const CARD_DRAFT = "/content/draft";
const MENU_DRAFT = "/catalog-menu/draft";

const read = <T>(placeId: string, token: Token, suffix: string, signal?: AbortSignal) =>
  accountRequest<T>(token, placePath(placeId) + suffix, { signal });
const write = <T>(placeId: string, token: Token, method: "POST" | "PUT" | "DELETE", suffix: string, body?: object) =>
  accountRequest<T>(token, placePath(placeId) + suffix, { method, body });

// The steps that a card's draft and a menu's draft have in common. Each answers the editor's whole state.
const versioned =
  <State>(suffix: string) =>
  (placeId: string, token: Token, expected_version: number) =>
    write<State>(placeId, token, "POST", suffix, { expected_version });
const discarding =
  <State>(draft: string) =>
  (placeId: string, token: Token, version: number) =>
    write<State>(placeId, token, "DELETE", `${draft}?expected_version=${version}`);
const restoring =
  <State>(draft: string) =>
  (placeId: string, token: Token, request_id: string, expected_version: number) =>
    write<State>(placeId, token, "POST", `${draft}/restore`, { request_id, expected_version });

export const submitProfile = versioned<ProfileEditorState>(`${CARD_DRAFT}/submit`);
export const withdrawProfile = versioned<ProfileEditorState>(`${CARD_DRAFT}/withdraw`);
export const discardProfile = discarding<ProfileEditorState>(CARD_DRAFT);
export const restoreProfile = restoring<ProfileEditorState>(CARD_DRAFT);

export const submitMenu = versioned<MenuEditorState>(`${MENU_DRAFT}/submit`);
export const withdrawMenu = versioned<MenuEditorState>(`${MENU_DRAFT}/withdraw`);
export const discardMenu = discarding<MenuEditorState>(MENU_DRAFT);
export const restoreMenu = restoring<MenuEditorState>(MENU_DRAFT);

export const getProfileEditor = (placeId: string, token: Token, signal?: AbortSignal) =>
  read<ProfileEditorState>(placeId, token, "/content", signal);

export const saveProfileDraft = (
  placeId: string,
  token: Token,
  expected_version: number,
  profile: ProfilePatch,
  rebase = false,
) => write<ProfileEditorState>(placeId, token, "PUT", CARD_DRAFT, { expected_version, profile, rebase });

export const setBookingEnabled = (placeId: string, token: Token, booking_enabled: boolean) =>
  write<unknown>(placeId, token, "PUT", "/profile", { booking_enabled });

export const saveMenuDraft = (
  placeId: string,
  token: Token,
  expected_version: number,
  menu: MenuDraft,
  base_revision: number | null,
) => write<MenuEditorState>(placeId, token, "PUT", MENU_DRAFT, { expected_version, menu, base_revision });

export const publishMenu = (placeId: string, token: Token, request_id: string, expected_version: number) =>
  write<MenuPublication>(placeId, token, "POST", `${MENU_DRAFT}/publish`, { request_id, expected_version });

export const menuHistoryKey = (accountId: string, placeId: string) => venueKey(accountId, "menu-history", placeId);

export const getMenuHistory = (placeId: string, token: Token, signal?: AbortSignal) =>
  read<{ entries: MenuHistoryEntry[] }>(placeId, token, "/catalog-menu/history", signal);

export async function uploadMedia(
  placeId: string,
  token: Token,
  purpose: MediaPurpose,
  image: Blob,
): Promise<{ id: string }> {
  return rawApiRequest(`${placePath(placeId)}/media?purpose=${purpose}`, {
    method: "POST",
    headers: { ...getB2BHeaders(token), "Content-Type": image.type || "image/jpeg" },
    body: image,
    upload: true,
  });
}

export const mediaPreview = (placeId: string, mediaId: string): string =>
  `${placePath(placeId)}/media/${encodeURIComponent(mediaId)}`;
