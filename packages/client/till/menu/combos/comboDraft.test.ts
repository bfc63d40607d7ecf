/*
 * Checks the pure combo rules with sample dishes and no rendering: which dishes a slot may be
 * offered, which drafts are refused, and how a stored combo reads as one line. The dishes, groups
 * and stations come from the shared menu samples, and each expected value is written out by hand.
 */
import { dish, group, STATIONS, slots } from "../../kit/samples/menuSamples";
import { comboCandidates, comboIssue, comboText } from "./comboDraft";

test("a slot is offered only what the till can sell and cook without a question", () => {
  // "required, off" has a minimum of 1 as well, but a group that is off asks nothing, so its dish
  // is still offered.
  const groups = [
    group("required", { min_select: 1 }),
    group("required, off", { min_select: 1, active: false }),
    group("optional"),
  ];
  // Each dish that is left out breaks one condition: the combo itself, already in the slot,
  // station off, no station, unsellable, a combo, or an active required group.
  const items = [
    dish("Set"),
    dish("in the slot"),
    dish("plain"),
    dish("station off", { station_id: "Grill" }),
    dish("no station", { station_id: null }),
    dish("tiyn", { unsellable: "tiyn" }),
    dish("combo", { combo: slots(["plain"], ["plain"]) }),
    ...groups.map(({ id }) => dish(id, { modifier_group_ids: [id] })),
  ];
  const offered = comboCandidates(items, "Set", ["in the slot"], STATIONS, groups);
  expect(offered.map(({ name }) => name)).toEqual(["plain", "required, off", "optional"]);
});

test.each<[string, string[][] | null, string[], string | null]>([
  ["no contents", null, ["Sauce"], null],
  ["one dish in two slots", [["a"], ["a"]], [], null],
  ["one slot", [["a"]], [], "invalid"],
  ["seven slots", Array(7).fill(["a"]), [], "invalid"],
  ["eleven dishes", [["a"], [..."abcdefghijk"]], [], "invalid"],
  ["an empty slot and add-ons", [["a"], []], ["Sauce"], "invalid"],
  ["add-ons", [["a"], ["b"]], ["Sauce"], "addons"],
])("a combo with %s", (_, draft, groupIds, issue) => {
  // Slots are judged before add-ons, so the draft with both faults gives "invalid" and not
  // "addons".
  expect(comboIssue(draft, groupIds)).toBe(issue);
});

test("a dish that has left the menu stands as a dash", () => {
  const set = dish("Set", { combo: slots(["Soup", "gone"], ["Tea"]) });
  expect(comboText({ locale: "en" }, set, [dish("Soup"), dish("Tea")])).toBe("Soup or — · Tea");
});
