/*
 * Walks the dashboard as one account, signs out, signs in as another in the same browser context,
 * and looks for words of the first account in what the page holds. Markup, storage and mounted
 * query caches are searched together: once before the sign-out, to show that the search finds
 * something, then after it, on each tab of the second account and after a step back in the
 * history.
 */
import type { Page } from "@playwright/test";
import type { QueryClient } from "@tanstack/react-query";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { OWNER } from "../../ownersApi";
import { PASSWORD } from "../../sandbox";
import { expect, signIn, test } from "../fixture";
import { atRest, visit, visitor, WIDE_ENGLISH } from "./visit";

const FIRST_ACCOUNTS = new RegExp(`Тамыз|tamyz|Алия Сеитова|${FIRST_PLACE}`, "gi");
const TABS = ["home", "analytics", "bookings", "menu", "restaurant"];

type Fiber = {
  child?: Fiber;
  sibling?: Fiber;
  memoizedProps?: { client?: QueryClient };
  stateNode: { current: Fiber };
};

/** What the page holds: its markup, the hidden too, its storage, and every cache that is mounted. */
const held = (page: Page) =>
  page.evaluate(() => {
    // Follows child and sibling, so a call on the root fiber reaches the whole tree. Fibers
    // without a client add an empty list, which flat() drops.
    const cachesBelow = (fiber?: Fiber): QueryClient[] =>
      fiber ? [fiber.memoizedProps?.client ?? [], cachesBelow(fiber.child), cachesBelow(fiber.sibling)].flat() : [];
    const root = document.getElementById("root") ?? {};
    const container = Object.entries<Fiber>(root).find(([key]) => key.startsWith("__reactContainer"))?.[1];
    const cache = cachesBelow(container?.stateNode.current).map((client) => client.getQueriesData({}));
    const storage = JSON.stringify([localStorage, sessionStorage]);
    return { screen: document.body.innerHTML, storage, cache: JSON.stringify(cache) };
  });

async function expectForgotten(page: Page) {
  await atRest(page);
  for (const [where, text] of Object.entries(await held(page))) expect(text.match(FIRST_ACCOUNTS), where).toBeNull();
}

test("the next account on the same device finds nothing of the first", async ({ context, page: door }) => {
  await signIn(door, OWNER, "/health");
  const page = await visitor(context);
  await visit(page, "/b2b/team", WIDE_ENGLISH);
  for (const tab of TABS) {
    await page.getByTestId(`vorodaze-nav-${tab}`).click();
    await atRest(page);
  }
  const before = await held(page);
  expect(before.screen).toMatch(FIRST_ACCOUNTS);
  // If the walk over the fibers found no cache, the later checks would pass on an empty list; this
  // line rules that out.
  expect(before.cache).toContain(OWNER);

  await page.getByRole("button", { name: "Sign out of the dashboard" }).first().click();
  await expect(page).toHaveURL(/\/login/);
  await expectForgotten(page);

  await page.getByLabel("Email").fill("marat@meiram.example");
  await page.getByLabel("Password", { exact: true }).fill(PASSWORD);
  await page.getByRole("button", { name: "Sign in", exact: true }).click();
  for (const tab of TABS) {
    await page.getByTestId(`vorodaze-nav-${tab}`).click();
    await expectForgotten(page);
  }
  // The browser's history still leads to the first account's addresses.
  await page.evaluate(() => history.go(3 - history.length));
  // With 10 entries the step is 3 - 10 = -7, back to the third: a blank page and /health precede
  // /b2b/team.
  await expect(page).toHaveURL(/\/b2b\/team/);
  // Waits for the second account's own text, as a page not yet drawn would also hold nothing of
  // the first.
  await expect(page.getByRole("main")).toContainText("marat@meiram.example");
  await expectForgotten(page);
});
