import { dayRanOut } from "./dayRanOut";
import { cardParams, currentTab, tabParams } from "./sectionRoute";
import { tabEntries } from "./tabEntries";

const MINUTE = 60_000;

test.each([
  ["before the server's midnight", 9, 0, "idle", false],
  ["after it", 11, 0, "idle", true],
  ["within a minute of a failure", 11, 10.5, "idle", false],
  ["a minute after a failure", 12, 10.5, "idle", true],
  ["while a read waits for the connection", 12, 0, "paused", false],
] as const)(
  "on a device that believes in 1970, whether the day is read again %s",
  (_, now, failed, fetchStatus, again) => {
    const data = { generated_at: "2026-03-18T23:50:00+05:00" };
    expect(dayRanOut({ data, dataUpdatedAt: 0, errorUpdatedAt: failed * MINUTE, fetchStatus }, now * MINUTE)).toBe(
      again,
    );
  },
);

test("the accountant starts on the sales, and sees no tab closed to her role", () => {
  expect([currentTab("nonsense", true), currentTab(null, false)]).toEqual(["sales", "guests"]);
  expect([tabParams("guests", true).tab, tabParams("guests", false).tab]).toEqual(["guests", undefined]);
  const sections = [
    { id: "sales", access: { open: false, reason: "till" } },
    { id: "control", access: { open: false, reason: "role" } },
  ] as const;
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
  expect(cardParams({ kind: "product", id: "p", span }, shown)).toEqual({ tab: "stock", view: "product", id: "p" });
});
