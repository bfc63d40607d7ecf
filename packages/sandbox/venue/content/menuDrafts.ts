/*
 * Keeps the editing of a brand's menu: shows its state, saves drafts, publishes them and lists
 * past publications. Writes pass `menuDesk` for permission and then `writeOnce`, which lets the
 * last write be repeated. Publishing puts a new menu record in `world.content.menus` and notes on
 * the request what changed. Descriptions and photos do not go out directly: they wait in a
 * submitted request.
 */
import type {
  MenuDraftBody,
  MenuEditorState,
  MenuHistoryEntry,
  MenuPublication,
} from "../../../client/core/api/content";
import { sameJson } from "../../../client/core/sameJson";
import { almatyDay } from "../../almaty";
import { instant, instantOrNull } from "../../instant";
import { Refusal } from "../../Refusal";
import { placesWithTill } from "../../till/setup/tillOf";
import type { Account, Place, World } from "../../world";
import { conflict, type Desk, discardedOf, draftToSave, moveTo, openRequest, writeOnce } from "./draftSteps";
import { draftOf, menuChanges, sectionsOf, withoutReviewed } from "./menuChanges";
import { branchesOf, menuOf, publishedMenu } from "./menus";
import type { MenuRequest, StoredSection } from "./record";
import { isOpen, menuRequests, newRequest, placeOfRequest, refuseStale, staleFields, staleRefusal } from "./requests";

const isDirect = (world: World, place: Place) => placesWithTill(world, place).length > 0;
/**
 * A till takes precedence: a venue with an outside POS is not managed by it once `isDirect` holds.
 */
const isPosManaged = (world: World, place: Place) =>
  Boolean(world.bookings.venues[place.id]?.pos) && !isDirect(world, place);
/**
 * Anyone but an admin needs every branch of the brand, since a change reaches them all.
 */
const canEdit = (world: World, place: Place, account: Account) =>
  account.role === "admin" || branchesOf(world, place).every(({ id }) => account.place_ids.includes(id));

export function refusePosManaged(world: World, place: Place): void {
  if (isPosManaged(world, place)) throw new Refusal(409, "MENU_POS_MANAGED", "The outside POS keeps this menu.");
}

/** For writing: refuses whoever may not change the brand's menu here. */
export function menuDesk(world: World, place: Place, account: Account): Desk<MenuRequest> {
  if (!canEdit(world, place, account)) throw new Refusal(403, "FORBIDDEN", "The menu belongs to all branches.");
  refusePosManaged(world, place);
  // The desk is named by brand, so its branches share one memory of the last accepted write.
  return { world, name: `menu ${place.name}`, requests: menuRequests(world, place) };
}

export function menuEditorState(world: World, place: Place, account: Account): MenuEditorState {
  const requests = menuRequests(world, place);
  const open = requests.find(isOpen);
  const decided = requests.findLast(({ decided_at }) => decided_at !== null);
  const discarded = discardedOf(requests);
  // The draft is shown as saved, together with the fields in which it has gone stale.
  const shown = (request: MenuRequest) => ({
    id: request.id,
    version: request.version,
    menu: request.menu,
    stale_fields: staleFields(world, request),
  });
  return {
    published: publishedMenu(world, place),
    request: open
      ? {
          ...shown(open),
          status: open.status === "draft" ? "draft" : "submitted",
          menu_summary: menuChanges(open.base.sections, sectionsOf(open.menu, open.base)),
        }
      : null,
    can_edit: canEdit(world, place, account),
    stop_list_editable: !isPosManaged(world, place),
    direct: isDirect(world, place),
    pos_managed: isPosManaged(world, place),
    branches: branchesOf(world, place).map(({ id, branch_title = null }) => ({ place_id: id, branch_title })),
    last_decision: decided
      ? { status: decided.status === "rejected" ? "rejected" : "published", decision_note: decided.note }
      : null,
    discarded: discarded && shown(discarded),
  };
}

export function saveMenuDraft(world: World, place: Place, account: Account, body: MenuDraftBody): void {
  const desk = menuDesk(world, place, account);
  const { expected_version, menu, base_revision } = body;
  writeOnce(desk, body, () => {
    const draft = draftToSave(desk, expected_version);
    // The draft keeps this very record as its base. That works because `replaceMenu` stores a new
    // record and leaves the old one unchanged.
    const base = menuOf(world, place);
    if (base_revision !== base.revision) throw staleRefusal();
    const dishes = menu.sections.flatMap(({ items }) => items);
    if (dishes.some(({ photo_media_id }) => photo_media_id !== null && !world.content.media.has(photo_media_id))) {
      throw new Refusal(422, "VALIDATION_ERROR", "No such photo.");
    }
    // Saving replaces the whole menu of an open draft but not its base, so the summary still
    // counts from where the draft began.
    if (draft) Object.assign(draft, { menu, version: draft.version + 1 });
    else world.content.requests.push({ ...newRequest(place, account), kind: "menu", menu, base, publication: null });
  });
}

/** Answers the new revision. */
export function replaceMenu(world: World, place: Place, sections: StoredSection[]): number {
  // A missing revision counts as 0, so the first publication is 1; a menu at 2 goes to 3.
  const revision = (menuOf(world, place).revision ?? 0) + 1;
  world.content.menus.set(place.name, {
    revision,
    checked_at: almatyDay(world.clock()),
    source_kind: "restaurant",
    sections,
  });
  return revision;
}

export function publishSections(
  world: World,
  request: MenuRequest,
  sections: StoredSection[],
  self_published: boolean,
): void {
  const revision = replaceMenu(world, placeOfRequest(world, request), sections);
  // Changes are counted from the request's own base, not from the menu just replaced.
  request.publication = {
    revision,
    self_published,
    changes: menuChanges(request.base.sections, sections),
    rolled_back_at: null,
  };
  moveTo(world, request, "published");
}

export function publishDirectly(
  world: World,
  place: Place,
  account: Account,
  id: string,
  expected: number,
): MenuPublication {
  const desk = menuDesk(world, place, account);
  if (!isDirect(world, place)) throw new Refusal(409, "MENU_DIRECT_UNAVAILABLE", "No venue of the brand has the till.");
  writeOnce(desk, ["publish", id, expected], () => {
    // No status is given, so a submitted request can be published as well as a draft.
    const request = openRequest(desk, expected);
    // The version alone is not enough: after a partial publication another request is open, and
    // its number could be the same.
    if (request.id !== id) throw conflict();
    refuseStale(world, request);
    const { menu, base } = request;
    const wanted = sectionsOf(menu, base);
    const atOnce = withoutReviewed(wanted, base);
    // With a new price and a new description, the price goes out now and the description waits. If
    // only the description changed, nothing is published and this request itself is submitted. The
    // base goes through the same conversion as the draft, so that the two compare alike.
    const forReview = !sameJson(wanted, atOnce);
    if (forReview && sameJson(atOnce, sectionsOf(draftOf(base.sections), base)))
      return moveTo(world, request, "submitted");

    request.author_name = account.name;
    // Set by hand, because `moveTo` fills only `decided_at` on publication.
    request.submitted_at = world.clock();
    publishSections(world, request, atOnce, true);
    if (!forReview) return;
    // Must come after `publishSections`: its base is then the new menu, and what still differs is
    // just the descriptions and photos.
    const rest: MenuRequest = {
      ...newRequest(place, account),
      kind: "menu",
      menu,
      base: menuOf(world, place),
      publication: null,
    };
    moveTo(world, rest, "submitted");
    world.content.requests.push(rest);
  });
  const state = menuEditorState(world, place, account);
  // Read from the stored request rather than from the step above, so a repeated call, which
  // changes nothing, still gets its answer.
  const changes = desk.requests.find((request) => request.id === id)?.publication?.changes ?? null;
  return { menu: state, published: changes !== null, changes, review_request_id: state.request?.id ?? null };
}

export function menuHistory(world: World, place: Place): MenuHistoryEntry[] {
  return menuRequests(world, place)
    .toReversed()
    .flatMap(({ id, publication, decided_at, author_name }) => {
      // Requests that never led to a publication are left out.
      if (!publication || decided_at === null) return [];
      const { self_published, changes, rolled_back_at } = publication;
      return {
        request_id: id,
        published_at: instant(decided_at),
        self_published,
        author: self_published ? author_name : null,
        changes,
        rolled_back_at: instantOrNull(rolled_back_at),
      };
    });
}
