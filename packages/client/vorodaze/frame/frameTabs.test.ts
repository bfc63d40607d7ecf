/*
 * Pins down which tabs each kind of account gets, in which order, and where a refused account is
 * sent. The cases go through the real `venueRights`, so a change to the rights shows up here as
 * well as one to the tabs.
 */
import type { AdminAccount } from "../../core/api/session";
import type { B2BFeatures } from "../../core/api/venues";
import { refusalExit } from "../gate/refusalExit";
import { vorodazeShellCopy } from "../shellCopy";
import { venueRights } from "../vorodazeVenue";
import { frameTabs, selectedTab } from "./frameTabs";

/**
 * The base account of the cases; each row spreads its own fields over it. It has no `venue_role`,
 * and the first row expects it to be treated as an owner.
 */
const account: AdminAccount = { id: "a", email: "a@tavo.example", role: "venue_manager", is_active: true };
const areas: B2BFeatures = { editor: true, reviews: true };

// Each row holds a name, the changed fields, the tabs without analytics and the tabs with them.
// The accountant's row shows that the reports-only set applies with analytics on; without them the
// same account gets bookings and the hub.
test.each<[string, Partial<AdminAccount>, string, string]>([
  ["owner", {}, "bookings menu reviews analytics restaurant", "home analytics bookings menu restaurant"],
  ["manager", { venue_role: "manager" }, "bookings menu reviews restaurant", "home analytics bookings menu restaurant"],
  ["hostess", { venue_role: "hostess" }, "bookings restaurant", "bookings restaurant"],
  ["accountant", { venue_role: "accountant" }, "bookings restaurant", "analytics restaurant"],
  ["admin", { role: "admin" }, "bookings menu analytics restaurant", "home analytics bookings menu restaurant"],
  ["curator", { role: "curator" }, "bookings analytics restaurant", "home analytics bookings restaurant"],
])("the tabs of the %s", (_, fields, before, withAnalytics) => {
  const tabs = (features: B2BFeatures) =>
    frameTabs(venueRights({ ...account, ...fields }, features), vorodazeShellCopy.en)
      .map((tab) => tab.key)
      .join(" ");
  // Comparing the joined keys as one string checks the order too, not just which tabs are present.
  expect(tabs(areas)).toBe(before);
  expect(tabs({ ...areas, analytics: true })).toBe(withAnalytics);
});

test("the reviews page has a tab of its own only while analytics are off", () => {
  expect([selectedTab("reviews", false), selectedTab("reviews", true)]).toEqual(["reviews", "restaurant"]);
});

// The accountant appears twice because the exit depends on the analytics feature, not on the role
// alone. The last row empties `capabilities` and expects the hub as the page that is left.
test.each<[string, Partial<AdminAccount>, B2BFeatures, string]>([
  ["a hostess", { venue_role: "hostess" }, { analytics: true }, "bookings"],
  ["an accountant with reports", { venue_role: "accountant" }, { analytics: true }, "analytics"],
  ["an accountant without reports", { venue_role: "accountant" }, {}, "restaurant"],
  ["an account without any right", { capabilities: [] }, { analytics: true }, "restaurant"],
])("a refusal leads %s to a page that takes it", (_, fields, features, page) => {
  expect(refusalExit(venueRights({ ...account, ...fields }, features)).page).toBe(page);
});
