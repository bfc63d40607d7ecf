/*
 * Opens dashboard addresses as each role and compares where the browser ends up, and what it is
 * refused, with a table of expected outcomes. Every role gets two tests, one with the reports
 * feature on and one with it off. A test sets the feature in the sandbox, signs in unless the role
 * has no email, then visits the table's addresses one after another in a single page and boils
 * each down to a short string.
 */
import type { Page } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { tillEntryCopy } from "../../../till/kit/copy/tillEntryCopy";
import { PATH_PAGES, type VORODAZE_PAGES } from "../../../vorodaze/routes";
import { vorodazeShellCopy } from "../../../vorodaze/shellCopy";
import { OWNER } from "../../ownersApi";
import { expect, signIn, test } from "../fixture";
import { visit, visitor, WIDE_ENGLISH } from "./visit";

/**
 * The order is binding: the position of a role here is the column read from each row of the tables
 * below, so owner is 0 and visitor is 5.
 */
const ACCOUNTS = {
  owner: OWNER,
  manager: "erlan@tamyz.example",
  hostess: "dana@tamyz.example",
  accountant: "olga@tamyz.example",
  staff: "support@tavo.example",
  visitor: null,
};

type Key = (typeof VORODAZE_PAGES | typeof PATH_PAGES)[number] | "claim" | "/";
/** "page", "refused", or the page that one is sent to, with " refused" if that refuses in turn; in the order above. */
type Outcomes = [string, string, string, string, string, string];

const WITH_REPORTS: Record<Key, Outcomes> = {
  "/": ["home", "home", "bookings", "analytics", "home", "login"],
  home: ["page", "page", "bookings", "bookings refused", "page", "login"],
  bookings: ["page", "page", "page", "refused", "page", "login"],
  menu: ["page", "page", "refused", "refused", "page", "login"],
  reviews: ["page", "page", "refused", "refused", "refused", "login"],
  analytics: ["page", "page", "refused", "page", "page", "login"],
  restaurant: ["page", "page", "page", "page", "page", "login"],
  profile: ["page", "page", "refused", "refused", "page", "login"],
  schedule: ["page", "page", "refused", "refused", "page", "login"],
  tables: ["page", "page", "page", "refused", "page", "login"],
  "order-settings": ["page", "refused", "refused", "refused", "page", "login"],
  manage: ["bookings", "bookings", "bookings", "bookings refused", "page", "login"],
  till: ["page", "page", "refused", "refused", "page", "login"],
  team: ["page", "refused", "refused", "refused", "refused", "login"],
  security: ["page", "page", "page", "page", "page", "login"],
  telegram: ["page", "page", "page", "refused", "page", "login"],
  promotion: ["page", "refused", "refused", "refused", "page", "login"],
  pos: ["page", "refused", "refused", "refused", "page", "login"],
  edit: ["profile", "profile", "refused", "refused", "page", "login"],
  claim: ["page", "page", "page", "page", "page", "page"],
};

/**
 * Only the addresses listed here are visited with the reports off. The accountant, for one, then
 * goes from home to bookings and is refused there.
 */
const WITHOUT_REPORTS: Partial<Record<Key, Outcomes>> = {
  "/": ["bookings", "bookings", "bookings", "bookings refused", "bookings", "login"],
  home: ["bookings", "bookings", "bookings", "bookings refused", "bookings", "login"],
  analytics: ["page", "refused", "refused", "refused", "page", "login"],
};

const REFUSALS = [vorodazeShellCopy.en.roleRefusal, tillEntryCopy.en.noRights];

/**
 * The start address names no place. The others carry it in the path if they are among PATH_PAGES,
 * and in the query if not.
 */
function addressOf(key: string) {
  if (key === "/") return key;
  return PATH_PAGES.some((each) => each === key) ? `/b2b/${key}/${FIRST_PLACE}` : `/b2b/${key}?placeId=${FIRST_PLACE}`;
}

/** Any other alert, and a read that a page made though the role may not, come out as they are. */
async function outcomeOf(page: Page, key: string) {
  // The first part of the path after /b2b: "/b2b/bookings/x" gives "bookings", and "/login" gives
  // "login".
  const [reached] = new URL(page.url()).pathname.replace("/b2b", "").slice(1).split("/");
  const alerts = await page.getByRole("alert").allInnerTexts();
  const refused = alerts.some((alert) => REFUSALS.includes(alert));
  const forbidden = await page.evaluate(() => window.wire.refused.filter((call) => call.startsWith("403")));
  // A known refusal stands for everything else on the page. Without one, other alerts and 403
  // answers join the outcome, so that it no longer equals a plain "page".
  const signs = refused ? ["refused"] : [...alerts, ...forbidden];
  // Staying on the page without any sign leaves an empty string, which becomes "page". Asking for
  // home and being refused on bookings gives "bookings refused".
  return [reached === key ? "" : reached, ...signs].join(" ").trim() || "page";
}

for (const [column, [role, email]] of Object.entries(ACCOUNTS).entries()) {
  for (const [analytics, table] of [
    [true, WITH_REPORTS],
    [false, WITHOUT_REPORTS],
  ] as const) {
    test(`what the ${role} gets, with the reports ${analytics ? "on" : "off"}`, async ({
      context,
      page: door,
      sandbox,
    }) => {
      test.slow();
      await sandbox.act("features", { analytics });
      if (email) await signIn(door, email, "/health");
      const page = await visitor(context);
      for (const [key, outcomes] of Object.entries(table)) {
        await visit(page, addressOf(key), WIDE_ENGLISH);
        // A soft check lets the remaining addresses be visited after a mismatch, and the key tells
        // which one it was.
        expect.soft(await outcomeOf(page, key), key).toBe(outcomes[column]);
      }
    });
  }
}
