/*
 * Moves a content request from status to status, refusing any step that does not fit its present
 * state. Each step runs inside `writeOnce`, finds its request through `openRequest` or
 * `discardedOf`, and ends in `moveTo`, which raises the version. Callers name the version they
 * last saw, so a write based on an older one is refused with a conflict.
 */
import { Refusal } from "../../Refusal";
import type { World } from "../../world";
import type { ContentRequest } from "./record";
import { isOpen, refuseStale } from "./requests";

/** The requests of one card or one menu, of which at most one is open. */
export type Desk<R extends ContentRequest> = { world: World; name: string; requests: R[] };

export const conflict = () => new Refusal(409, "CONTENT_REQUEST_CONFLICT", "The request has been changed meanwhile.");

/** Runs `apply`, which checks before it changes. The last accepted write may come again, and changes nothing. */
export function writeOnce({ world, name }: Desk<ContentRequest>, write: unknown, apply: () => void): void {
  // Submitting version 3 makes it 4; the same call again is refused by `apply`, but its text
  // equals the last accepted write, so the refusal is swallowed. Nothing is rolled back, hence
  // `apply` must finish its checks before its first change.
  const content = JSON.stringify(write);
  try {
    apply();
    world.accepted.set(`draft ${name}`, content);
  } catch (refusal) {
    if (!(refusal instanceof Refusal) || world.accepted.get(`draft ${name}`) !== content) throw refusal;
  }
}

export function openRequest<R extends ContentRequest>(
  { requests }: Desk<R>,
  expected: number,
  status?: "draft" | "submitted",
): R {
  const request = requests.find(isOpen);
  if (!request) throw new Refusal(404, "CONTENT_REQUEST_NOT_FOUND", "No open request.");
  if (request.version !== expected || (status && request.status !== status)) throw conflict();
  return request;
}

/** Null: the save opens a new request. */
export const draftToSave = <R extends ContentRequest>(desk: Desk<R>, expected: number): R | null =>
  expected === 0 && !desk.requests.some(isOpen) ? null : openRequest(desk, expected, "draft");

/** Only the latest request can come back. */
export function discardedOf<R extends ContentRequest>(requests: R[]): R | null {
  const last = requests.at(-1);
  return last?.status === "discarded" ? last : null;
}

/**
 * Checks nothing itself, so callers must have settled that the step is allowed. A withdrawn
 * request keeps its old `submitted_at` until it is submitted again.
 */
export function moveTo(world: World, request: ContentRequest, status: ContentRequest["status"]): void {
  request.status = status;
  request.version += 1;
  if (status === "submitted") request.submitted_at = world.clock();
  if (status === "published" || status === "rejected") request.decided_at = world.clock();
}

export function submit(desk: Desk<ContentRequest>, expected: number): void {
  writeOnce(desk, ["submit", expected], () => {
    const request = openRequest(desk, expected, "draft");
    refuseStale(desk.world, request);
    moveTo(desk.world, request, "submitted");
  });
}

export function withdraw(desk: Desk<ContentRequest>, expected: number): void {
  writeOnce(desk, ["withdraw", expected], () => moveTo(desk.world, openRequest(desk, expected, "submitted"), "draft"));
}

export function discard(desk: Desk<ContentRequest>, expected: number): void {
  writeOnce(desk, ["discard", expected], () => moveTo(desk.world, openRequest(desk, expected, "draft"), "discarded"));
}

export function restore(desk: Desk<ContentRequest>, id: string, expected: number): void {
  writeOnce(desk, ["restore", id, expected], () => {
    const request = discardedOf(desk.requests);
    if (request?.id !== id || request.version !== expected) throw conflict();
    // A menu draft comes back only if it is not stale; a card draft comes back without this check.
    if (request.kind === "menu") refuseStale(desk.world, request);
    moveTo(desk.world, request, "draft");
  });
}
