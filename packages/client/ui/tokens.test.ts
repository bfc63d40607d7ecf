/*
 * Pins the rounding and the cap of tile corners, and the exact widths at which the size class
 * changes, one pixel to each side.
 */
import { tileRadius } from "./tokens";
import { sizeClassFor } from "./useLayout";

test.each([
  [38, 11],
  [40, 12],
  [45, 14],
  [56, 17],
  [59, 18],
  [200, 18],
])("a tile of %p has corners of %p", (size, radius) => {
  expect(tileRadius(size)).toBe(radius);
});

test.each([
  [599, "compact"],
  [600, "medium"],
  [1023, "medium"],
  [1024, "expanded"],
])("a window %p wide is %s", (width, sizeClass) => {
  expect(sizeClassFor(width)).toBe(sizeClass);
});
