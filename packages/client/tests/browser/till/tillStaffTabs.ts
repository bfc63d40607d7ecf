/*
 * Signs in, opens a tab of the till and hands back helpers bound to the tab panel, so tests name
 * what they press and fill. The helpers hold locators that are resolved at each use, so they keep
 * working after a change of tab. A separate function delays matching network calls until the test
 * lets them go.
 */
import type { Locator, Page } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { signIn } from "../fixture";

export const TILL = `/api/v1/b2b/places/${FIRST_PLACE}/till`;
export const UNSURE = "Не удалось подтвердить сохранение";

/** The first venue's till, and the ways to press and type in its shown tab. */
export async function openTill(page: Page, first: string, email = "aliya@tamyz.example") {
  await signIn(page, email, `/b2b/till?placeId=${FIRST_PLACE}`);
  const panel = page.getByRole("tabpanel");
  const tab = (name: string) => page.getByTestId(`till-tab-${name}`).click();
  const button = (name: string | RegExp, within: Locator = panel) => within.getByRole("button", { name, exact: true });
  await tab(first);
  return {
    panel,
    tab,
    button,
    press: (name: string | RegExp, within?: Locator) => button(name, within).click(),
    choose: (name: string) => panel.getByRole("radio", { name: new RegExp(`^${name}`) }).click(),
    field: (name: string) => panel.getByRole("textbox", { name, exact: true }),
    fill: async (values: Record<string, string>) => {
      for (const [name, value] of Object.entries(values))
        await panel.getByRole("textbox", { name, exact: true }).fill(value);
    },
    // The text filter matches any part of the card and ignores case, so a name contained in
    // another would find both.
    card: (name: string) => panel.getByTestId(/^till-(employee|staff-row)$/).filter({ hasText: name }),
  };
}

/** Keeps the calls of this address on their way until the answer is called. */
export async function hold(page: Page, address: string) {
  let release = () => {};
  const held = new Promise<void>((resolve) => {
    release = resolve;
  });
  // The calls share one promise: releasing it frees those that wait, and later ones pass straight
  // through.
  await page.route(address, (route) => held.then(() => route.continue()));
  return release;
}
