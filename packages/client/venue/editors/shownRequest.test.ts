/*
 * Checks the order of preference, and that two undefined requests give null.
 */
import { shownRequest } from "./shownRequest";

test.each([
  ["open", "decided", "open"],
  [null, "decided", "decided"],
  [undefined, undefined, null],
])("of %s and %s, %s is shown", (first, second, shown) => expect(shownRequest(first, second)).toBe(shown));
