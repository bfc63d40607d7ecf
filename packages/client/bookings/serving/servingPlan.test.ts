/*
 * Checks the serving plan as plain functions, with small tables of choices and dish quantities.
 * The first table compares the offsets and courses that come out of the choices, the next test
 * moves single portions, and the last table holds a finished plan against an accepted proposal. A
 * dish is known by its position, so all the dishes here can share one name and differ only in
 * quantity.
 */
import type { ServingProposal } from "../../core/api/preorders";
import type { ServingItem } from "./servingItems";
import { FIRST_CHOICES, isAgreed, type ServingChoices, servingPlan, withPortion } from "./servingPlan";

const dish = (quantity: number): ServingItem => ({ name: "Плов", quantity, modifiers: [] });
/**
 * Later spreads win, so a row names only what it changes; `common` stays 30 unless the row sets
 * it, and a dish without its own offset falls back to that.
 */
const courses = (choices: Partial<ServingChoices>): ServingChoices => ({
  ...FIRST_CHOICES,
  byCourse: true,
  ...choices,
});

// In the split row, dish 0 has 2 portions at 0 and 1 at 60, and its zero at 15 opens no course.
// Dish 1 has no split, so both its portions come at the common 30. One split dish is enough for
// every course to carry `item_quantities`.
test.each<[string, ServingChoices, number[], object]>([
  ["everything together", FIRST_CHOICES, [1], { complete: true, offset_minutes: 30, courses: [] }],
  ["no dishes", { ...FIRST_CHOICES, common: 15 }, [], { complete: true, offset_minutes: 15, courses: [] }],
  [
    "dishes that all come at one time",
    courses({ offsets: { 0: 15, 1: 15 } }),
    [1, 2],
    { complete: true, offset_minutes: 15, courses: [] },
  ],
  [
    "one dish now, one later",
    courses({ offsets: { 0: 30, 1: 0 } }),
    [1, 2],
    {
      offset_minutes: 0,
      courses: [
        { offset_minutes: 0, item_indices: [1] },
        { offset_minutes: 30, item_indices: [0] },
      ],
    },
  ],
  [
    "split portions beside a whole dish",
    courses({ splits: { 0: { 0: 2, 15: 0, 60: 1 } } }),
    [3, 2],
    {
      complete: true,
      offset_minutes: 0,
      courses: [
        { offset_minutes: 0, item_indices: [0], item_quantities: [2] },
        { offset_minutes: 30, item_indices: [1], item_quantities: [2] },
        { offset_minutes: 60, item_indices: [0], item_quantities: [1] },
      ],
    },
  ],
  ["a portion without a time", courses({ splits: { 0: { 0: 2 } } }), [3], { complete: false }],
  [
    "courses that were switched off",
    { ...courses({ offsets: { 0: 0 }, splits: { 1: { 60: 1 } } }), byCourse: false },
    [1, 2],
    { complete: true, offset_minutes: 30, courses: [] },
  ],
])("the plan of %s", (_, choices, quantities, expected) => {
  // `toMatchObject` passes over properties a row leaves out, such as `portions`, but an array must
  // have the same length, so `courses: []` does prove that there are none.
  expect(servingPlan(choices, quantities.map(dish))).toMatchObject(expected);
});

test("portions move one by one, within the dish", () => {
  // 2 + 1 makes 3, exactly the dish's quantity, which is still allowed.
  expect(withPortion({ 0: 2 }, 30, 1, 3)).toEqual({ 0: 2, 30: 1 });
  // A fourth portion of a dish ordered three times is refused.
  expect(withPortion({ 0: 3 }, 30, 1, 3)).toBeNull();
  // Nothing comes at 30, so taking one away would leave -1 there.
  expect(withPortion({ 0: 3 }, 30, -1, 3)).toBeNull();
});

/**
 * 19:30 at +05:00 is 14:30Z, the `serving_at` of the proposal below, so offset 0 means the agreed
 * time and offset 30 means 15:00Z.
 */
const START = Date.parse("2026-03-01T19:30:00+05:00");
/**
 * Dish 0 comes whole at the start; dish 1 has three portions, one at the start and two half an
 * hour later.
 */
const agreed: ServingProposal = {
  id: "a",
  status: "accepted",
  replaces_proposal_id: null,
  serving_at: "2026-03-01T14:30:00Z",
  courses: [
    { serving_at: "2026-03-01T14:30:00Z", item_indices: [0, 1], item_quantities: [1, 1] },
    { serving_at: "2026-03-01T15:00:00Z", item_indices: [1], item_quantities: [2] },
  ],
};
/**
 * Without courses, the full quantity of each dish counts as agreed for the proposal's own
 * `serving_at`.
 */
const together = { ...agreed, courses: [] };

// `FIRST_CHOICES` has a common offset of 30, so it gives 15:00Z against the agreed 14:30Z and is
// not in force. Without dishes there are no portions to compare, and the plan's single time
// decides.
test.each<[string, ServingProposal | null, ServingChoices, number[], boolean]>([
  ["the same courses", agreed, courses({ common: 0, splits: { 1: { 0: 1, 30: 2 } } }), [1, 3], true],
  ["one portion moved", agreed, courses({ common: 0, splits: { 1: { 0: 2, 30: 1 } } }), [1, 3], false],
  ["the same single time", together, { ...FIRST_CHOICES, common: 0 }, [1, 3], true],
  ["another single time", together, FIRST_CHOICES, [1, 3], false],
  ["the same time without dishes", together, { ...FIRST_CHOICES, common: 0 }, [], true],
  ["nothing agreed", null, FIRST_CHOICES, [1], false],
])("%s: whether the plan is in force", (_, before, choices, quantities, expected) => {
  const dishes = quantities.map(dish);
  expect(isAgreed(servingPlan(choices, dishes), dishes, before, START)).toBe(expected);
});
