/*
 * Checks the pure rules behind the address and the tab row, with no router or rendering.
 */
import { cardParams, currentTab, tabParams } from "./sectionRoute";
import { tabEntries } from "./tabEntries";

test("the accountant starts on the sales, and sees no tab closed to her role", () => {
  // An unknown tab and a missing one both fall back to the default, which depends on the account.
  expect([currentTab("nonsense", true), currentTab(null, false)]).toEqual(["sales", "guests"]);
  expect([tabParams("guests", true).tab, tabParams("guests", false).tab]).toEqual(["guests", undefined]);
  const sections = [
    { id: "sales", access: { open: false, reason: "till" } },
    { id: "control", access: { open: false, reason: "role" } },
  ] as const;
  // Only a refusal by role hides a tab; one closed for the till stays in the row.
  expect(tabEntries(sections, true).map(({ id }) => id)).toEqual(["sales"]);
  expect(tabEntries(sections, false).map(({ ownersOnly }) => ownersOnly)).toEqual([false, true]);
});

test("a dish's card takes its own period, else the one shown; a product's takes none", () => {
  const span = { from: "2026-02-01", to: "2026-02-28", month: true } as const;
  const shown = { shift: "s1" };
  expect(cardParams({ kind: "dish", id: "d", span }, shown)).toEqual({
    tab: "sales",
    view: "dish",
    id: "d",
    from: span.from,
    to: span.to,
    cmp: "month",
  });
  expect(cardParams({ kind: "staff", id: "w" }, shown)).toEqual({ tab: "sales", view: "staff", id: "w", shift: "s1" });
  // The product is given a span on purpose, to show that it is ignored. toEqual passes over
  // undefined keys, so the cleared period parameters need no mention.
  expect(cardParams({ kind: "product", id: "p", span }, shown)).toEqual({ tab: "stock", view: "product", id: "p" });
});
