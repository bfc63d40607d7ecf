/*
 * Checks that repeated writes and creations take effect once, and that stale or altered ones are
 * refused.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { createWorld } from "./createWorld";
import { Refusal } from "./Refusal";
import { changeVersion, createOnce } from "./repeats";

test("only the last accepted write may come again", () => {
  const world = createWorld(() => 0);
  const stored = { version: 0, name: "" };
  const write = (expected: number, name: string) =>
    changeVersion(world, "table 1", { stored: stored.version, expected }, { name }, () => {
      Object.assign(stored, { version: expected + 1, name });
    });

  write(0, "A1");
  write(1, "A2");
  // This still expects version 1, one behind the stored 2, and has the same body, so it counts as
  // a repeat and the callback isn't run.
  write(1, "A2");
  assert.deepEqual(stored, { version: 2, name: "A2" });
  assert.throws(() => write(0, "A1"), Refusal);
  assert.throws(() => write(1, "A3"), Refusal);
  // Version 3 puts the once accepted write two behind, so even an identical body is refused.
  stored.version = 3; // changed by something else
  assert.throws(() => write(1, "A2"), Refusal);
});

test("a known id creates nothing twice and takes no other content; a refused creation may be corrected", () => {
  const world = createWorld(() => 0);
  const made: string[] = [];
  const create = (name: string) => createOnce(world, "id", { name }, () => made.push(name));

  // The throw comes before the id is recorded, so "A1" can still be created under it.
  assert.throws(() =>
    createOnce(world, "id", { name: "" }, () => {
      throw new Refusal(422, "VALIDATION_ERROR");
    }),
  );
  create("A1");
  create("A1");
  assert.throws(() => create("A2"), Refusal);
  assert.deepEqual(made, ["A1"]);
});
