/*
 * Checks the pure logic behind the profile editor: how edits become a patch, how photos move and
 * hide, which inputs count as problems and where the gallery tiles stand. The cases share one
 * published card, and most go the way the editor does, from edits through profileForm to
 * profileChanges or profileProblems. Nothing is rendered and no request is sent.
 */
import type { PublishedProfile } from "../../../core/api/content";
import { galleryGrid } from "./galleryGrid";
import { editsAfterSending, isStored, type ProfileEdits, profileChanges, profileForm } from "./profileForm";
import { movePhoto, setPhotoVisible, storedPhoto } from "./profilePhotos";
import { profileProblems } from "./profileRules";

/**
 * The "vip room" feature is on purpose outside VENUE_FEATURES: the form leaves it out, yet the
 * patch must stay empty until features are touched.
 */
const published: Partial<PublishedProfile> = {
  hook: "Quiet yard",
  phone: "+7 701 555 20 01",
  cuisines: ["kazakh"],
  features: ["wifi", "vip room"],
  photos: [0, 1, 2].map((index) => ({ index, visible: true, preview_url: `/${index}.png` })),
};
const { photos } = profileForm("p", published);
/**
 * No stored patch here, so the result shows the effect of the unsaved edits alone.
 */
const patchOf = (edits: ProfileEdits) => profileChanges(profileForm("p", published, null, edits), published);

// In the last case the edited list has the upload and photos 0 and 1; photo 2 is on the published
// card but not in the list, so the form appends it at the end.
test.each<[string, ProfileEdits, object]>([
  ["blanks around a text are no change", { hook: " Quiet yard " }, {}],
  ["an emptied field is cleared", { phone: " " }, { phone: "" }],
  ["touched features replace those that the editor doesn't offer", { features: ["wifi"] }, { features: ["wifi"] }],
  [
    "a photo hidden and shown again is no change",
    { photos: setPhotoVisible(setPhotoVisible(photos, "index:1", false, 10), "index:1", true, 10) },
    {},
  ],
  [
    "photos go whole, with those that a colleague has added since",
    { photos: [storedPhoto("p", { media_id: "m" }), ...photos.slice(0, 2)] },
    {
      photos: [
        { media_id: "m", visible: true },
        { index: 0, visible: true },
        { index: 1, visible: true },
        { index: 2, visible: true },
      ],
    },
  ],
])("%s", (_what, edits, patch) => expect(patchOf(edits)).toEqual(patch));

// Three layers meet here. The null hook in the stored patch counts as untouched, the stored
// website and the unsaved hook_en differ from the card and are sent, and the newer phone shows
// through without entering the patch.
test("only touched fields lie over what a colleague has saved or published", () => {
  const newer = { ...published, phone: "+7 702 000 00 00" };
  const form = profileForm("p", newer, { hook: null, website: "https://colleague.example" }, { hook_en: "Mine" });
  expect(profileChanges(form, newer)).toEqual({ hook_en: "Mine", website: "https://colleague.example" });
});

test("a stored patch is known again through its null members", () => {
  expect(isStored(patchOf({ phone: "" }), { hook: null, phone: "", photos: null })).toBe(true);
  expect(isStored(patchOf({}), undefined)).toBe(true);
  expect(isStored(patchOf({}), { phone: "" })).toBe(false);
});

// The hook went out as "a" and has become "ab" since, so it stays. The phone equals what was sent
// and goes. The website wasn't sent at all.
test("fields touched during a send stay, the sent ones go", () => {
  expect(editsAfterSending({ hook: "ab", phone: "", website: "w" }, { hook: "a", phone: "" })).toEqual({
    hook: "ab",
    website: "w",
  });
  // Lists are compared by identity, so the same array on both sides counts as sent, and null says
  // that nothing is left.
  expect(editsAfterSending({ photos }, { photos })).toBeNull();
});

// Moves past either end and a key that isn't in the list leave the order as it was.
test.each([
  ["index:2", "cover", [2, 0, 1]],
  ["index:2", "up", [0, 2, 1]],
  ["index:0", "down", [1, 0, 2]],
  ["index:2", "down", [0, 1, 2]],
  ["index:0", "up", [0, 1, 2]],
  ["gone", "cover", [0, 1, 2]],
] as const)("the photo %s moved to %s", (key, where, order) => {
  expect(movePhoto(photos, key, where).map(({ index }) => index)).toEqual(order);
});

// Three photos are visible under a limit of 2, so hiding works even above the limit. That leaves
// two, and showing one more gives back the very same array.
test("at the limit a photo can be hidden, and none shown", () => {
  const hidden = setPhotoVisible(photos, "index:0", false, 2);
  expect(hidden[0]?.visible).toBe(false);
  expect(setPhotoVisible(hidden, "index:0", true, 2)).toBe(hidden);
});

test.each<[ProfileEdits, string[]]>([
  [{ phone: "", website: " https://tamyz.example " }, []],
  [{ phone: Array(4).fill("+7 701 555 20 01").join("; ") }, ["phone", "any"]],
  [{ menu_url: "tamyz.example" }, ["link", "any"]],
  [{ hook: " ", hook_en: "Yard" }, ["description", "any"]],
])("the problems of %j", (edits, problems) => {
  const found = Object.entries(profileProblems(profileForm("p", published, null, edits)));
  expect(found.filter(([, holds]) => holds).map(([name]) => name)).toEqual(problems);
});

// At 519 there are 3 columns of about 166.3 by 120, so the cover is 250 high. Tile 2 ends at the
// right edge and at 250, and tile 3 starts a row at 260. At 520 a fourth column makes room for
// four tiles. Widths can be fractions, hence the loose comparison.
test.each([
  [519, 2],
  [520, 4],
])("in a grid %i wide %i photos stand beside the cover", (width, beside) => {
  const boxOf = galleryGrid(width);
  const cover = boxOf(0);
  expect(boxOf(beside).left + boxOf(beside).width).toBeCloseTo(width);
  expect(boxOf(beside).top + boxOf(beside).height).toBe(cover.height);
  expect(boxOf(beside + 1)).toMatchObject({ left: 0, top: cover.height + 10 });
});
