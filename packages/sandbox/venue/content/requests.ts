/*
 * Looks up content requests and tells whether one is still open and whether its starting point
 * still holds. A request carries in base the state it was begun from; staleFields compares that
 * with the present card or menu, and refuseStale turns a difference into a 409.
 */
import { randomUUID } from "node:crypto";
import type { ProfileField } from "../../../client/core/api/content";
import { sameJson } from "../../../client/core/sameJson";
import { CARD_FIELDS } from "../../../client/venue/vocabulary/profileFields";
import { Refusal } from "../../Refusal";
import { found } from "../../refusals";
import type { Account, Place, World } from "../../world";
import { cardOf } from "./cards";
import { branchesOf, menuOf } from "./menus";
import type { CardRequest, ContentRequest, MenuRequest } from "./record";

export const cardRequests = (world: World, place: Place): CardRequest[] =>
  world.content.requests
    .filter((request) => request.kind === "profile")
    .filter(({ place_id }) => place_id === place.id);

/**
 * Takes in requests filed for any place that branchesOf returns, where cardRequests matches the
 * one place.
 */
export function menuRequests(world: World, place: Place): MenuRequest[] {
  const branches = branchesOf(world, place).map(({ id }) => id);
  return world.content.requests
    .filter((request) => request.kind === "menu")
    .filter(({ place_id }) => branches.includes(place_id));
}

export const isOpen = ({ status }: ContentRequest) => status === "draft" || status === "submitted";

export function requestOf(world: World, id: string): ContentRequest {
  const request = world.content.requests.find((each) => each.id === id);
  if (!request) throw new Refusal(404, "CONTENT_REQUEST_NOT_FOUND", "No such request.");
  return request;
}

export function placeOfRequest(world: World, { place_id }: { place_id: string }): Place {
  return found(world.places, place_id, "venue");
}

/** What has been published since the draft began. */
export function staleFields(world: World, request: ContentRequest): (ProfileField | "menu")[] {
  // A menu is compared by its revision alone, so one newer revision makes it stale as a whole. A
  // card is compared field by field and by content, so the answer names just the fields that
  // differ.
  const place = placeOfRequest(world, request);
  if (request.kind === "menu") return request.base.revision === menuOf(world, place).revision ? [] : ["menu"];
  const card = cardOf(world, place);
  return CARD_FIELDS.filter((field) => !sameJson(card[field], request.base[field]));
}

export const staleRefusal = () =>
  new Refusal(409, "CONTENT_REQUEST_STALE", "Something was published after the draft began.");

/**
 * Throws on the first sign of staleness, so a caller has to run it before writing anything.
 */
export function refuseStale(world: World, request: ContentRequest): void {
  if (staleFields(world, request).length > 0) throw staleRefusal();
}

/**
 * Holds the fields common to both kinds; kind and base are left to the caller. The const assertion
 * keeps status as the literal "draft" rather than any string.
 */
export const newRequest = (place: Place, author: Pick<Account, "name">) =>
  ({
    id: randomUUID(),
    place_id: place.id,
    status: "draft",
    version: 1,
    author_name: author.name,
    submitted_at: null,
    decided_at: null,
    note: null,
  }) as const;
