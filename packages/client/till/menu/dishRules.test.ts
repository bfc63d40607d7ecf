/*
 * Checks the rules behind the dish form and the dish list without rendering either. The form tests
 * build a draft from a stored dish, lay changes over it and look at what checkDish would send. The
 * list tests run one set of dishes through the filters, the sections and the row texts.
 */
import type { TillMenuItem } from "../../core/api/ownTill/tillCatalogue";
import { tillSetupCopy } from "../kit/copy/tillSetupCopy";
import { dish, group, STATIONS, slots } from "../kit/samples/menuSamples";
import { checkDish, type DishDraft, dishDraft } from "./dishDraft";
import { groupChoices, toggleGroup } from "./dishGroups";
import { detailsLine, groupsLine } from "./dishLines";
import { bySection, type DishFilter, dishShown } from "./dishList";

const ON = { own_prices: true, combos: true };
const OFF = { own_prices: false, combos: false };
const words = { c: tillSetupCopy.en, locale: "en" } as const;
/**
 * Starts from the dish's own draft, so the changes passed in are the sole difference between draft
 * and dish.
 */
const check = (item: TillMenuItem, changes: Partial<DishDraft> = {}, features = ON) =>
  checkDish({ ...dishDraft(item), ...changes }, item, STATIONS, features);

describe("a dish's form", () => {
  test("has nothing to save until something changes, unless the dish's station is off: that is cleared", () => {
    expect(check(dish("Soup"))).toMatchObject({ changed: false, ready: false });
    // Grill is off, so the initial station is already null: nothing counts as changed, yet it
    // differs from the stored "Grill" and the form is ready.
    expect(check(dish("Kebab", { station_id: "Grill" }))).toMatchObject({
      changed: false,
      ready: true,
      fields: { station_id: null },
    });
  });

  // On the left what is typed, on the right the part of the update that must result, or null when
  // saving is blocked. The row with an unused "900" also changes the course, because giving no own
  // price to a dish without one is no change. The last row takes "a" out and puts it back at the
  // end, so just the order differs.
  test.each<[Partial<DishDraft>, object | null]>([
    [{ minutes: " 180 " }, { cook_minutes: 180 }],
    [{ minutes: "" }, { cook_minutes: null }],
    [{ minutes: "0" }, null],
    [{ minutes: "181" }, null],
    [{ minutes: "1.5" }, null],
    [{ price: { own: true, text: "0" } }, { own_price_minor: 0 }],
    [{ price: { own: true, text: "1 500" } }, { own_price_minor: 150_000 }],
    [{ price: { own: true, text: "" } }, null],
    [{ price: { own: false, text: "900" }, course: 2 }, { own_price_minor: null }],
    [{ combo: [[], []] }, null],
    [{ groupIds: toggleGroup(toggleGroup(["a", "b"], "a"), "a") }, { modifier_group_ids: ["b", "a"] }],
  ])("with %j sends %j", (changes, sent) => {
    // Stored minutes of 9 make the emptied field a real change to null.
    const { fields, ready, changed } = check(
      dish("Soup", { cook_minutes: 9, modifier_group_ids: ["a", "b"] }),
      changes,
    );
    expect({ fields, ready, changed }).toEqual({
      fields: sent && expect.objectContaining(sent),
      ready: sent !== null,
      changed: true,
    });
  });

  test("is blocked by a stored own price with tiyn", () => {
    // 150 050 becomes the text "1500.5", which isn't whole tenge, so even a change of course alone
    // can't be sent.
    expect(check(dish("Soup", { own_price_minor: 150_050 }), { course: 1 }).fields).toBeNull();
  });

  test("with own prices and combos off sends them only for a dish that has them", () => {
    expect(Object.keys(check(dish("Soup"), {}, OFF).fields ?? {})).toEqual([
      "station_id",
      "course",
      "cook_minutes",
      "modifier_group_ids",
    ]);
    // Both are stored on the dish, so they stay in the form with the features off and can be
    // cleared; the text "1" is ignored once own is false.
    const set = dish("Set", { own_price_minor: 100, combo: slots(["a"], ["b"]) });
    expect(check(set, { combo: null, price: { own: false, text: "1" } }, OFF)).toMatchObject({
      ready: true,
      fields: { own_price_minor: null, combo: null },
    });
  });

  test("offers a group that is off only to a dish that has it", () => {
    const groups = [group("on"), group("had", { active: false }), group("other", { active: false })];
    expect(groupChoices(groups, ["had"]).map(({ id }) => id)).toEqual(["on", "had"]);
  });
});

describe("the list of dishes", () => {
  // Kebab's station is off and Bread has none. Set and Fish soup have none either, but a combo or
  // an unsellable dish isn't counted as lacking one.
  const items = [
    dish("Soup"),
    dish("Kebab", { station_id: "Grill", section: "Grill" }),
    dish("Bread", { station_id: null }),
    dish("Set", { station_id: null, combo: slots(["Soup"], ["Bread"]) }),
    dish("Fish soup", { station_id: null, unsellable: "no_price", price_minor: null }),
  ];

  test.each<[DishFilter, string, string[]]>([
    ["all", " SOUP", ["Soup", "Fish soup"]],
    ["noStation", "", ["Kebab", "Bread"]],
    ["noStation", "soup", []],
    ["unsellable", "", ["Fish soup"]],
  ])("%s with the search %j", (filter, search, names) => {
    expect(items.filter((item) => dishShown(item, filter, search, STATIONS)).map(({ name }) => name)).toEqual(names);
  });

  // Kebab comes second in the list, yet Bread, Set and Fish soup still join Soup's section, which
  // was opened first.
  test("a section stands where its first dish does", () => {
    expect(bySection(items).map((each) => [each.section, each.items.length])).toEqual([
      ["Mains", 4],
      ["Grill", 1],
    ]);
  });

  test("a row tells price, station, course, time and add-ons", () => {
    const own = dish("Tea", { price_minor: 180_000, own_price_minor: 180_000, course: 2, cook_minutes: 5 });
    // \s also matches no-break spaces, so the expected rows can be written with plain ones
    // whatever the price format puts between digits.
    expect([...items, own].map((item) => detailsLine(words, item, STATIONS).replace(/\s/g, " "))).toEqual([
      "1 500 ₸ · Kitchen",
      "1 500 ₸ · Grill — off",
      "1 500 ₸ · No station chosen",
      "1 500 ₸",
      "",
      "1 800 ₸ · on the menu 1 500 ₸ · Kitchen · course 2 · 5 min",
    ]);
    const groups = [group("Sauce"), group("Side", { active: false })];
    // The names follow the dish's order, not that of the groups, and "gone" drops out because no
    // group has that id.
    expect(groupsLine(words, dish("Soup", { modifier_group_ids: ["Side", "gone", "Sauce"] }), groups)).toBe(
      "Add-ons: Side (off), Sauce",
    );
  });
});
