/*
 * Checks how cabinet addresses are built, how an address to return to is accepted, and which venue
 * wins. The return path is rebuilt from its recognised parts, not passed through. `signInHref` is
 * held to the same result in each row.
 */
import { dashboardAlias, resolveVenue, routeParam, safeReturnPath, signInHref, vorodazeHref } from "./routes";

/**
 * Has letters in it, so `toUpperCase()` changes it and the rows can show that it returns in lower
 * case.
 */
const ID = "0a1b2c3d-0000-4000-8000-00000000000f";

// A page gets only the parameters it knows: `request` stays for the bookings and is dropped for
// the menu. A slash in an id becomes `%2F`, so the id remains one segment.
test.each([
  [vorodazeHref({ page: "bookings", request: "a b&c" }, ID), `/b2b/bookings?placeId=${ID}&request=a%20b%26c`],
  [vorodazeHref({ page: "tables", view: "blocks" }, ID), `/b2b/tables?placeId=${ID}&view=blocks`],
  [vorodazeHref({ page: "pos", request: "x" }, "a/b"), "/b2b/pos/a%2Fb"],
  [vorodazeHref({ page: "menu", request: "x" }, ID), `/b2b/menu?placeId=${ID}`],
  [dashboardAlias("management", ID.toUpperCase()), `/b2b/restaurant?placeId=${ID}`],
  [dashboardAlias("analytics", "elsewhere"), "/b2b/analytics"],
])("the address %s", (href, expected) => {
  expect(href).toBe(expected);
});

// `/b2b/menu?` has 10 characters: with 290 more it makes 300 and passes, with 291 it makes 301 and
// is refused. A malformed id in the query is only dropped, but in the path of `pos` it refuses the
// whole address.
test.each([
  [`/b2b/bookings?request=7&placeId=${ID.toUpperCase()}`, `/b2b/bookings?placeId=${ID}`],
  [`/b2b/tables?view=blocks&placeId=${ID}`, `/b2b/tables?placeId=${ID}&view=blocks`],
  ["/b2b/tables?view=blocks&placeId=7", "/b2b/tables?view=blocks"],
  [`/b2b/pos/${ID.toUpperCase()}?next=x`, `/b2b/pos/${ID}`],
  ["/b2b/dashboard?tab=management", "/b2b/restaurant"],
  ["/b2b/dashboard", "/b2b/bookings"],
  [`/b2b/menu?${"x".repeat(290)}`, "/b2b/menu"],
  [`/b2b/menu?${"x".repeat(291)}`, null],
  ["/b2b/pos/", null],
  ["/b2b/pos/7", null],
  ["/b2b/menu/", null],
  ["/b2b/", null],
  ["/b2b/claim", null],
  ["/b2b/menu?a?b", null],
  ["/b2b//menu", null],
  ["/b2b/menu?next=https:x", null],
  ["/b2b/menu#x", null],
  ["/b2b/menu ", null],
  ["/b2b/\\evil", null],
  ["//evil.example/b2b/menu", null],
  ["https://evil.example/b2b/menu", null],
  [["/b2b/menu"], null],
  [undefined, null],
])("after signing in, %j reopens %j", (asked, reopened) => {
  expect(safeReturnPath(asked)).toBe(reopened);
  expect(signInHref(asked)).toBe(reopened ? `/login?next=${encodeURIComponent(reopened)}` : "/login");
});

test("the venue chosen earlier goes before the one in the address, and that before the first", () => {
  const venues = [{ id: "a" }, { id: "b" }, { id: "c" }];
  expect(resolveVenue(venues, "b", "c")).toBe(venues[2]);
  // A choice that is no longer in the list is passed over, and the address decides.
  expect(resolveVenue(venues, "b", "gone")).toBe(venues[1]);
  expect(resolveVenue(venues, null, null)).toBe(venues[0]);
  expect(resolveVenue([], "b", "c")).toBeNull();
  expect([undefined, "", [], ["x", "y"]].map(routeParam)).toEqual([null, null, null, "x"]);
});
