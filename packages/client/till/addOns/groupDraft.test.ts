/*
 * Checks the draft functions of the add-on group form and the wording of its rule, with one sample
 * group and no rendering. Most cases start from the shared draft, which can be reused because the
 * helpers return new drafts instead of changing the one they get.
 */
import { addonsCopy } from "../kit/copy/addonsCopy";
import { group } from "../kit/samples/menuSamples";
import {
  addOption,
  checkGroup,
  editOption,
  groupDirty,
  groupDraft,
  moveOption,
  optionsText,
  removeOption,
} from "./groupDraft";

/**
 * The cases rely on this sample having two options: "a", which is Mild and free, then "b", which
 * is Hot at 300 tenge.
 */
const stored = group("Sauce");
const draft = groupDraft(stored, "new");

test.each([
  ["0", "2", null],
  ["2", "1", "minOverMax"],
  ["0", "3", "maxOverOptions"],
  ["21", "1", "invalid"],
  ["0", "", "invalid"],
  ["0", "0", "invalid"],
])("choosing %j to %j of two options: %s", (min, max, count) => {
  // "21" has two digits and so passes the pattern; it is the GROUP_LIMITS.select bound that
  // refuses it. "0" is refused as a maximum only, since a minimum may be 0.
  const check = checkGroup({ ...draft, min, max });
  expect([check.count, check.fields === null]).toEqual([count, count !== null]);
});

test.each([
  ["", 0],
  ["1 000 000", 100_000_000],
  ["1000001", undefined],
  ["12.5", undefined],
])("the price %j is saved as %s", (price, minor) => {
  expect(checkGroup(editOption(draft, "b", { price })).fields?.options[1]?.price_minor).toBe(minor);
});

test("stored tiyn, a repeated id and a nameless option each block the save", () => {
  const withTiyn = group("Sauce", { options: [{ id: "a", name: "Hot", price_minor: 12_550 }] });
  const twice = group("Sauce", { options: [...stored.options, ...stored.options] });
  // In turn: 12 550 tiyn turns into "125.5", which is not whole tenge; four options share two ids;
  // the added option has no name.
  for (const blocked of [groupDraft(withTiyn, ""), groupDraft(twice, ""), addOption(draft, "c")]) {
    expect(checkGroup(blocked).fields).toBeNull();
  }
});

test("a group keeps 1 to 30 options", () => {
  // With two options to start from, 28 of the 40 ids are added and the last 12 leave the draft as
  // it is.
  const many = Array.from({ length: 40 }, (_, index) => `id${index}`).reduce(addOption, draft);
  expect(many.options).toHaveLength(30);
  expect(["a", "b"].reduce(removeOption, draft).options.map(({ id }) => id)).toEqual(["b"]);
});

test("a move is a change until it is undone; blanks in a new group are none", () => {
  const moved = moveOption(draft, "b", -1);
  expect(groupDirty(moved, stored)).toBe(true);
  expect(groupDirty(moveOption(moved, "b", 1), stored)).toBe(false);
  expect(groupDirty({ ...groupDraft(null, "a"), name: "  " }, null)).toBe(false);
});

test("a free option shows no price", () => {
  expect(optionsText(stored.options, "en")).toMatch(/^Mild, Hot \+300\s₸$/);
});

test.each([
  [0, 3, 3, "Optional: any of 3"],
  [0, 2, 5, "Optional: up to 2 of 5"],
  [1, 1, 4, "Required: 1 of 4"],
  [2, 3, 4, "Required: 2 to 3 of 4"],
])("the rule for %i to %i of %i reads %j", (min, max, count, text) => {
  expect(addonsCopy.en.rule(min, max, count)).toBe(text);
});
