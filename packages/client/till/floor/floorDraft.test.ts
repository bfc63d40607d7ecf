/*
 * Tests the floor draft on plans written as short text, such as "Bar:ab|Yard:c" for two zones with
 * one letter per table. `stored` parses that text into a plan, `draftOf` makes a draft of it, and
 * `shown` writes a draft back as text. Most cases can therefore compare two strings.
 */
import type { RestaurantTable } from "../../core/api/tables";
import * as plan from "./floorDraft";

/**
 * Table x is inactive. The others have no `active` field at all, which counts as active.
 */
const tables: RestaurantTable[] = [..."abcdx"].map((id) => ({
  id,
  name: id,
  capacity: 2,
  version: 1,
  ...(id === "x" && { active: false }),
}));
/** "Hall:ab|Yard:c" */
const stored = (text: string, version = 1) => ({
  version,
  zones: (text ? text.split("|") : [])
    .map((zone) => zone.split(":"))
    .map(([name = "", ids = ""]) => ({ name, tables: [...ids] })),
});
/**
 * Keys follow the stored order, so the zones are z0, z1 and z2 in the edits below.
 */
const draftOf = (text: string) => plan.floorDraft(stored(text), tables, "Main hall");
const shown = ({ zones }: plan.FloorDraft) => zones.map(({ name, tables }) => `${name}:${tables.join("")}`).join("|");

// In the first case the repeated a, the inactive x and the unknown z are dropped. In the second
// the default name is matched despite its case and spaces, and a and c join after b.
test.each([
  ["Bar:axaz|Yard:ab", "Bar:a|Yard:b"],
  [":a| main HALL :b|:c", " main HALL :bac"],
  [":a|Yard:b", "Main hall:a|Yard:b"],
])("the stored plan %s is shown as %s", (text, expected) => {
  expect(shown(draftOf(text))).toBe(expected);
});

// Moving the first table up, or a zone whose key is unknown, changes nothing. In the last case z0
// stays because it holds tables.
test.each<[string, (draft: plan.FloorDraft) => plan.FloorDraft]>([
  ["Bar:ba|Yard:c|New:", (draft) => plan.moveTable(draft, "a", 1)],
  ["Bar:ab|Yard:c|New:", (draft) => plan.moveTable(draft, "a", -1)],
  ["Bar:b|Yard:ca|New:", (draft) => plan.transferTable(draft, "a", "z1")],
  ["Bar:ab|Yard:c|New:d", (draft) => plan.placeTable(draft, "d", "Main hall")],
  ["Yard:c|Bar:ab|New:", (draft) => plan.moveZone(draft, "z1", -1)],
  ["Bar:ab|Yard:c|New:", (draft) => plan.moveZone(draft, "gone", 1)],
  ["Bar:ab|Yard:c", (draft) => plan.deleteZone(plan.deleteZone(draft, "z0"), "z2")],
])("an edit gives %s", (expected, edit) => {
  expect(shown(edit(draftOf("Bar:ab|Yard:c|New:")))).toBe(expected);
});

test("the first table makes the first zone, and a new zone never takes a key that is in use", () => {
  const first = plan.placeTable(draftOf(""), "b", "Main hall");
  expect([shown(first), plan.offPlan(first, tables).map(({ id }) => id)]).toEqual(["Main hall:b", ["a", "c", "d"]]);
  // z0 and z2 remain, so counting the zones would give z2 a second time.
  expect(plan.addZone(plan.deleteZone(draftOf("A:|B:|C:"), "z1")).key).toBe("z3");
});

test("what can't be saved, and what is no change", () => {
  // Fifty zones are the most that pass; the added one makes 51.
  const fifty = draftOf(Array(50).fill("A:").join("|"));
  expect([fifty, plan.renameZone(fifty, "z3", " "), plan.addZone(fifty).draft].map(plan.floorProblem)).toEqual([
    null,
    "unnamed",
    "tooMany",
  ]);
  expect(plan.sameFloor(fifty, plan.renameZone(fifty, "z0", " A "))).toBe(true);
});

test.each([
  ["its own lost save", "Mine:a", 2],
  ["somebody else's save", "Theirs:a", 1],
])("after %s the stored plan is %s, and the draft has version %i", (_, now, version) => {
  // The draft has gained table b since the lost save, so the stored plan must be compared with the
  // body that was sent.
  const lost = plan.floorPayload(draftOf("Mine:a"));
  expect(plan.afterOwnSave(draftOf("Mine:ab"), stored(now, 2), [lost]).version).toBe(version);
});
