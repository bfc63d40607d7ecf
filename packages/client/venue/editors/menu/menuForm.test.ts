/*
 * Checks the menu editor's logic without rendering anything: reading prices, turning a published
 * menu into a form and back into a draft, moving dishes, carrying edits through a save, and
 * building rows and texts. Most cases start from one small menu with the sections "Snacks" and
 * "Tea", whose form is shared between tests. The edit functions therefore have to return new
 * sections and leave their input as it was. Results are often reduced to ids, keys or prices to
 * keep the expectations short.
 */
import type { MenuHistoryEntry, PublishedDish } from "../../../core/api/content";
import { vorodazeEditorCopy } from "../copy/editorCopy";
import { editsAfterSending, sectionNames, withKeysOf, withLiveMarks } from "./menuEdits";
import { changesOffer, dishChanged, liveDishes, menuDraft, menuForm, newDishForm, newDishId } from "./menuForm";
import { appendDish, dropEmptyNew, moveDish, moveDishTo, updateDish, updateSection } from "./menuMoves";
import { menuGrid, menuRows } from "./menuRows";
import { historyLines, menuSummaryText } from "./menuTexts";
import { parsePrice, priceSuspicious } from "./prices";

const { ru, en } = vorodazeEditorCopy;
/**
 * The name equals the id, so an expected id also tells which dish was meant. By default the dish
 * has a photo and is neither deleted nor sold out; `more` overrides any of this.
 */
const dish = (id: string, price_minor: number | null, more: Partial<PublishedDish> = {}): PublishedDish => ({
  id,
  name: id,
  description: null,
  portion: null,
  price_minor,
  has_photo: true,
  photo_preview_url: `/${id}.png`,
  deleted: false,
  alcohol: false,
  unavailable_today: false,
  ...more,
});
/**
 * There is no `request` in this state, so the forms come from the published menu unless a test
 * passes a draft.
 */
const stateOf = (...sections: [string, PublishedDish[]][]) => ({
  published: {
    revision: 1,
    checked_at: null,
    source_kind: null,
    sections: sections.map(([title, items]) => ({ title, deleted: false, items })),
  },
});
/**
 * 99,950 is not a whole number of tenge: the form shows it as "1000", which lets a test tell a
 * price left alone from one typed over.
 */
const kurt = dish("kurt", 99_950);
const state = stateOf(
  ["Snacks", [kurt, dish("kazy", 420_000, { description: "With onion" })]],
  ["Tea", [dish("tea", null)]],
);
const form = menuForm("p", state);
const ids = (sections: typeof form) => sections.map(({ items }) => items.map(({ id }) => id).join(" "));
/**
 * Gives undefined, not an empty list, when the sections cannot be made into a draft.
 */
const prices = (sections: typeof form) =>
  menuDraft(sections)?.sections.flatMap(({ items }) => items.map(({ price_minor }) => price_minor));

// Whole tenge become tiyn, so "1 500" with a no-break space gives 150,000. A blank means no price,
// which differs from a price of 0. Seven digits are still accepted, eight are not.
test.each([
  [" ", null],
  ["1\u00a0500", 150_000],
  ["0", 0],
  ["9 999 999", 999_999_900],
  ["10000000", "invalid"],
  ["1,5", "invalid"],
  ["-1", "invalid"],
])("the price typed as %j", (text, price) => expect(parsePrice(text)).toBe(price));

// Pins the limits on both sides: exactly three times the old price passes and 3001 from 1000 does
// not, while 999 is less than a third of 3000. A change from 0 or to no price is not judged.
test.each([
  [1000, 3000, false],
  [1000, 3001, true],
  [3000, 999, true],
  [0, 5000, false],
  [5000, null, false],
])("from %j to %j is suspicious: %j", (before, after, suspicious) =>
  expect(priceSuspicious(before, after)).toBe(suspicious),
);

// A portion is changed on "kurt" so that the dish is edited while its price is not: 99,950 must
// survive, though the form shows "1000". The second expectation sends the draft through `menuForm`
// once more, where the rounded text could replace the exact price. Typing "1001" drops the old
// tiyn and gives 100,100.
test("tiyn go back as they came until the price itself is typed over, also through a saved draft", () => {
  const edited = updateDish(
    updateDish(form, "kazy", () => ({ price: "4300" })),
    "kurt",
    () => ({ portion: "50 g" }),
  );
  expect(prices(edited)).toEqual([99_950, 430_000, null]);
  expect(prices(menuForm("p", state, menuDraft(edited)))).toEqual([99_950, 430_000, null]);
  expect(form[0]?.items.map((each) => [each.price, dishChanged(each, liveDishes(state).get(each.id))])).toEqual([
    ["1000", false],
    ["4200", false],
  ]);
  expect(prices(updateDish(form, "kurt", () => ({ price: "1001" })))?.[0]).toBe(100_100);
});

// One bad dish or title makes the whole draft null rather than being left out of it. A deleted
// dish is no exception: its price must still be readable.
test.each([
  ["a nameless new dish", appendDish(form, "section:1", newDishForm("new"))],
  ["an invalid price on a deleted dish", updateDish(form, "tea", () => ({ price: "free", deleted: true }))],
  ["a blank title", updateSection(form, "section:1", () => ({ title: " " }))],
  ["no dish at all", menuForm("p", stateOf(["Empty", []]))],
])("%s blocks the draft", (_what, sections) => expect(menuDraft(sections)).toBeNull());

// Comparing the JSON text is stricter than `toEqual`, as the order of the fields must match too.
test("a stored draft with its empty members left out reads like the whole one", () => {
  const terse = { sections: [{ title: "Tea", items: [{ id: "tea", name: "tea" }] }] };
  expect(JSON.stringify(menuForm("p", state, terse))).toBe(
    JSON.stringify(menuForm("p", stateOf(["Tea", [dish("tea", null)]]))),
  );
});

// "tea" has a published photo, so `remove_photo` has to win over it. The slash in the media id
// must be encoded as %2F, or it would split the path.
test("a draft's dish shows its new photo, and none where the photo goes", () => {
  const items = [
    { id: "kurt", name: "kurt", photo_media_id: "m/1" },
    { id: "tea", name: "tea", remove_photo: true },
  ];
  expect(menuForm("p", state, { sections: [{ title: "All", items }] })[0]?.items).toMatchObject([
    { hasPhoto: true, preview: "/api/v1/b2b/places/p/media/m%2F1" },
    { hasPhoto: false, preview: null },
  ]);
});

// The change is written onto the first dish, "kurt". A price of 100,000 counts although the form
// shows the published 99,950 as the same "1000", so the comparison is made in tiyn.
test.each([
  ["a description and a photo", { description: "Dried curd", remove_photo: true }, false],
  ["a price", { price_minor: 100_000 }, true],
  ["a deletion", { deleted: true }, true],
])("a request with %s changes what guests can order: %j", (_what, change, changes) => {
  const menu = menuDraft(form) ?? { sections: [] };
  Object.assign(menu.sections[0]?.items[0] ?? {}, change);
  const request = { id: "r", version: 1, status: "submitted" as const, menu, menu_summary: null, stale_fields: [] };
  expect(changesOffer({ ...state, request })).toBe(changes);
});

// "kazy" is last in its section, so a step further leaves the order alone instead of carrying it
// into "Tea". `toBe` asks for the same array back when the target is the dish's own section or
// does not exist.
test("dishes move within and between sections, and nowhere else", () => {
  expect(ids(moveDish(form, "kurt", 1))).toEqual(["kazy kurt", "tea"]);
  expect(ids(moveDish(form, "kazy", 1))).toEqual(ids(form));
  expect(ids(moveDishTo(form, "kurt", "section:1"))).toEqual(["kazy", "tea kurt"]);
  expect(moveDishTo(form, "kurt", "section:0")).toBe(form);
  expect(moveDishTo(form, "kurt", "gone")).toBe(form);
});

// Emptying the name of the published "tea" must not remove it, while the unnamed new dish goes and
// leaves the form as before. In the id the letters become lower case, the hyphen goes and zeros
// fill it up to 16 characters.
test("only a new dish goes for want of a name", () => {
  expect(dropEmptyNew(appendDish(form, "section:1", newDishForm("new")), "new")).toEqual(form);
  expect(
    ids(
      dropEmptyNew(
        updateDish(form, "tea", () => ({ name: "" })),
        "tea",
      ),
    ),
  ).toEqual(ids(form));
  expect(newDishId("AB-12")).toBe("ab12000000000000");
});

// True means that edits remain to be sent. "tea " gives the same draft as the form that was sent,
// so nothing remains. The unnamed dish yields no draft to compare, and the edits are kept so that
// unfinished typing is not lost.
test.each([
  ["nothing", form, false],
  ["a blank typed after a name", updateDish(form, "tea", () => ({ name: "tea " })), false],
  ["a new price", updateDish(form, "tea", () => ({ price: "900" })), true],
  ["a dish just added", appendDish(form, "section:1", newDishForm("new")), true],
])("what stays of the edits when %s came during a send", (_what, edited, stay) => {
  expect(editsAfterSending({ edited, editedOn: 1, base: "1||0" }, form) !== null).toBe(stay);
});

// "Tea" and "Snacks" take back their old keys by title. The colleague's section is numbered
// section:0, which "Snacks" already had on the screen, so it gets a "+". The second "Tea" finds no
// free entry of that title and keeps section:3. Running the result through once more must change
// nothing.
test("sections keep their keys when a save numbers them anew, and no two share one", () => {
  const shown = [
    { key: "new:1", title: "Tea" },
    { key: "section:0", title: "Snacks" },
  ];
  const saved = withKeysOf(
    menuForm("p", stateOf(["A colleague's", []], ["Tea", []], ["Snacks", []], ["Tea", []])),
    shown,
  );
  expect(saved.map(({ key }) => key)).toEqual(["section:0+", "new:1", "section:0", "section:3"]);
  expect(withKeysOf(saved, sectionNames(saved))).toEqual(saved);
});

// The mark reaches the form although nobody edited the dish. `toBe` on the second dish checks that
// an unaffected one stays the same object.
test("unsaved edits follow the stop list", () => {
  const live = new Map(liveDishes(state)).set("kurt", { ...kurt, unavailable_today: true });
  const [stopped, other] = withLiveMarks(form, live)[0]?.items ?? [];
  expect(stopped?.unavailableToday).toBe(true);
  expect(other).toBe(form[0]?.items[1]);
});

// With two columns "kurt" and "kazy" fill a row, so "add" starts another, while "tea" leaves room
// beside it. The search ignores case and outer blanks and finds "kazy" by its description; during
// a search the "add" cells and sections without a match go.
test.each([
  [{ filter: "all", search: "" }, ["Snacks", "kurt kazy", "add", "Tea", "tea add"]],
  [{ filter: "section:1", search: "" }, ["Tea", "tea add"]],
  [{ filter: "all", search: " ONION " }, ["Snacks", "kazy"]],
  [{ filter: "section:1", search: "onion" }, []],
])("the rows under %j", (sight, rows) => {
  const shown = menuRows(form, { ...sight, columns: 2, editable: true });
  expect(
    shown.map(
      ({ section, cells }) => cells?.map((cell) => (cell === "add" ? cell : cell.id)).join(" ") ?? section.title,
    ),
  ).toEqual(rows);
});

// Two cards of 260 and a gap of 16 need 536, so 535 still gives one column; three cards and two
// gaps need 812. At 200 there is one column all the same, as the count does not fall to zero.
test("a card is at least 260 wide", () => {
  expect([200, 535, 536, 812].map((width) => menuGrid(width).columns)).toEqual([1, 1, 2, 3]);
});

/**
 * Six prices are one more than a history entry lists, and the zeros for moved and restored dishes
 * check that empty counts are left out.
 */
const changes = {
  added: 2,
  changed: 1,
  moved: 0,
  deleted: 3,
  restored: 0,
  hours_changes: [{ section: "Tea", before: null, after: { opens: "08:00", closes: "12:00" } }],
  price_changes: [1, 2, 3, 4, 5, 6].map((n) => ({ name: `d${n}`, before: null, after: n * 100, suspicious: false })),
};

// The third argument switches to the wording of a publication: what was due for removal is then
// "removed". The price changes add nothing to this line.
test("a summary names what changed, in the wording of a draft or of a publication", () => {
  expect(menuSummaryText(changes, ru)).toBe("2 новых блюда · 1 правка · 3 к удалению · время: 1 раздел");
  expect(menuSummaryText(changes, en, true)).toBe("2 new dishes · 1 edit · 3 removed · hours: 1 section");
});

// 19:05 UTC is 00:05 on the next day in Almaty, so the date moves from 1 to 2 March. The `$` after
// d5 makes the test fail if a sixth price follows. A missing author becomes a dash, and an entry
// that was not self-published names the team even though an author is given. Without `changes`
// there are no details.
test("a history entry tells Almaty's time, who published, and five prices at most", () => {
  const entry: MenuHistoryEntry = {
    request_id: "r",
    published_at: "2026-03-01T19:05:00Z",
    self_published: true,
    author: null,
    changes,
    rolled_back_at: null,
  };
  const { title, details } = historyLines(entry, en);
  expect(title).toBe("02.03, 00:05 · —");
  expect(details[1]).toMatch(/^d1: no price → 1 ₸; .*d5: no price → 5 ₸$/);
  expect(details[2]).toBe("Tea: All day → 08:00–12:00");
  expect(historyLines({ ...entry, self_published: false, author: "Aliya", changes: null }, en)).toEqual({
    title: "02.03, 00:05 · The Tavo team",
    details: [],
  });
});
