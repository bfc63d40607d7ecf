/*
 * Tests the menu draft cycle, sold-out dishes and uploads against a freshly created world. The
 * tests call the modules directly, without routes, and each builds its own world through `tamyz`,
 * so none depends on another. Time comes from a variable that a test can move forward.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { MenuDraftDish } from "../../../client/core/api/content";
import { HOUR } from "../../almaty";
import { createWorld } from "../../createWorld";
import { placePicture } from "../pictures/placePicture";
import { storeUpload } from "../pictures/storeUpload";
import { publishRequest, rollBack } from "./decisions";
import { dishId } from "./demoMenus";
import { discard, restore } from "./draftSteps";
import { draftOf } from "./menuChanges";
import { menuDesk, menuEditorState, publishDirectly, replaceMenu, saveMenuDraft } from "./menuDrafts";
import { dishesOnSale, markSoldOut, menuOf } from "./menus";

/**
 * `place` and `branch` are the first two venues, and `first` reads from the second, so a change
 * made at `place` is seen from another branch.
 */
function tamyz() {
  const time = { now: Date.parse("2026-03-04T12:00:00+05:00") };
  const world = createWorld(() => time.now);
  const [[place, branch], [owner]] = [world.places, world.accounts];
  assert.ok(place && branch && owner);
  // Drafts the currently published menu with `change` laid over its first dish, then returns the
  // request as the editor shows it. `expected_version` 0 stands for no draft yet.
  const save = (change: Partial<MenuDraftDish>, expected_version = 0) => {
    const { sections, revision } = menuOf(world, place);
    const menu = draftOf(sections);
    Object.assign(menu.sections[0]?.items[0] ?? {}, change);
    saveMenuDraft(world, place, owner, { expected_version, menu, base_revision: revision });
    const { request } = menuEditorState(world, place, owner);
    assert.ok(request);
    return request;
  };
  const first = () => dishesOnSale(world, branch)[0];
  return { time, world, place, branch, owner, save, first };
}

test("the last write may come again; another one under its version is a conflict", () => {
  const { save } = tamyz();
  assert.equal(save({ price_minor: 100 }).version, 1);
  // The same body under the same expected version is a repeat, so the version stays at 1.
  assert.equal(save({ price_minor: 100 }).version, 1);
  assert.throws(() => save({ price_minor: 200 }), { code: "CONTENT_REQUEST_CONFLICT" });
});

test("a price goes live at once in every branch, its description waits, and a later publication bars the rollback", () => {
  const { world, place, owner, save, first } = tamyz();
  const { id, version } = save({ price_minor: 100, description: "Новое" });
  // The price is published here; the description moves to a second request, whose id comes back
  // for review.
  const { review_request_id } = publishDirectly(world, place, owner, id, version);
  assert.equal(first()?.price_minor, 100);
  assert.notEqual(first()?.description, "Новое");
  publishRequest(world, review_request_id ?? "");
  assert.equal(first()?.description, "Новое");
  // Publishing the description gave the menu a newer revision than the one the price publication
  // made.
  assert.throws(() => rollBack(world, id), { code: "CONTENT_REQUEST_STALE" });
});

test("an overtaken menu draft stays stale through saves, and once deleted can't come back", () => {
  const { world, place, owner, save } = tamyz();
  save({ price_minor: 100 });
  // Publishing even the same sections again is enough to overtake the draft.
  replaceMenu(world, place, menuOf(world, place).sections);
  // `save` now sends the new revision as `base_revision`, and the draft is still stale.
  const { id, stale_fields } = save({ price_minor: 200 }, 1);
  assert.deepEqual(stale_fields, ["menu"]);
  // The second save made version 2 and the discard makes 3, which `restore` then expects.
  discard(menuDesk(world, place, owner), 2);
  assert.throws(() => restore(menuDesk(world, place, owner), id, 3), { code: "CONTENT_REQUEST_STALE" });
});

test("a dish is sold out at one branch, until the till's day ends", () => {
  const { time, world, place, branch, first } = tamyz();
  markSoldOut(world, branch.id, dishId(2), true);
  assert.equal(first()?.unavailable_today, true);
  assert.equal(dishesOnSale(world, place)[0]?.unavailable_today, false);
  // From 12:00, 18 hours lead to 06:00 the next morning; one millisecond earlier the dish is still
  // sold out.
  time.now += 18 * HOUR - 1;
  assert.equal(first()?.unavailable_today, true);
  time.now += 1;
  assert.equal(first()?.unavailable_today, false);
});

test("an upload is judged by its bytes", () => {
  const { world, place } = tamyz();
  const photo = placePicture("any", 0, 800, 600);
  // The same bytes stored twice give the same id.
  assert.equal(storeUpload(world, place, photo, "image/png"), storeUpload(world, place, photo, "image/png"));
  // Twelve bytes keep the eight-byte PNG signature but lose the picture; dropping the first byte
  // breaks the signature itself.
  for (const [bytes, type, reason] of [
    [photo, "image/jpeg", "type_mismatch"],
    [photo.slice(0, 12), "image/png", "corrupt"],
    [photo.slice(1), "image/png", "format"],
  ] as const) {
    assert.throws(() => storeUpload(world, place, bytes, type), { errors: [{ reason }] });
  }
});
