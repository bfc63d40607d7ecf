/*
 * Publishes, rejects or rolls back content requests. Publishing and rejecting start from a
 * submitted request, while a rollback starts from a past menu publication. The live card or menu
 * changes through `publishPatch`, `publishSections` or `replaceMenu`.
 */
import { Refusal } from "../../Refusal";
import type { World } from "../../world";
import { publishPatch } from "./cardDrafts";
import { conflict, moveTo } from "./draftSteps";
import { sectionsOf } from "./menuChanges";
import { publishSections, replaceMenu } from "./menuDrafts";
import { menuOf } from "./menus";
import type { ContentRequest } from "./record";
import { placeOfRequest, refuseStale, requestOf, staleRefusal } from "./requests";

// What the service's staff decide, in the console or through an act.

function submitted(world: World, id: string): ContentRequest {
  const request = requestOf(world, id);
  if (request.status !== "submitted") throw conflict();
  return request;
}

export function publishRequest(world: World, id: string): void {
  const request = submitted(world, id);
  // Checked before anything is published, so a request overtaken by a later change can't overwrite
  // it.
  refuseStale(world, request);
  if (request.kind === "menu") {
    publishSections(world, request, sectionsOf(request.menu, request.base), false);
  } else {
    publishPatch(world, placeOfRequest(world, request), request.profile);
    // Comes after the patch, so a patch that throws leaves the request submitted.
    moveTo(world, request, "published");
  }
}

export function rejectRequest(world: World, id: string, note: string | null): void {
  const request = submitted(world, id);
  request.note = note;
  moveTo(world, request, "rejected");
}

/** The menu before a publication comes back as a new revision, unless something was published after it. */
export function rollBack(world: World, id: string): void {
  const request = requestOf(world, id);
  if (request.kind !== "menu" || !request.publication) throw new Refusal(404, "NOT_FOUND", "No such publication.");
  const place = placeOfRequest(world, request);
  // If the publication made revision 2 and the menu is now at 3, the rollback is refused. A
  // rollback makes a new revision itself, so repeating it fails here too.
  if (menuOf(world, place).revision !== request.publication.revision) throw staleRefusal();
  if (request.base.revision === null) throw new Refusal(409, "CONTENT_REQUEST_CONFLICT", "There was no earlier menu.");
  replaceMenu(world, place, request.base.sections);
  request.publication.rolled_back_at = world.clock();
}
