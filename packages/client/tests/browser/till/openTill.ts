/*
 * Opens the till at a chosen tab and hands back short helpers for pressing, choosing and typing
 * inside its panel. tillOn expects the till to be on screen already, while openTill signs in and
 * gets there first. The helpers look elements up at each use, so they go on working after a change
 * of tab.
 */
import type { Locator, Page } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { button, field } from "../controls";
import { signIn } from "../fixture";

export const TILL = `/api/v1/b2b/places/${FIRST_PLACE}/till`;
export const UNSURE = "Не удалось подтвердить сохранение";

export const showTab = (page: Page, tab: string) => page.getByTestId(`till-tab-${tab}`).click();

export async function openTill(page: Page, first: string, email = "aliya@tamyz.example", placeId = FIRST_PLACE) {
  await signIn(page, email, `/b2b/till?placeId=${placeId}`);
  await showTab(page, first);
  return tillOn(page);
}

/** The ways to press and type in the shown tab of the till that is open. */
export function tillOn(page: Page) {
  const panel = page.getByRole("tabpanel");
  return {
    panel,
    tab: (name: string) => showTab(page, name),
    button: (name: string | RegExp, within: Locator = panel) => button(within, name),
    press: (name: string | RegExp, within: Locator = panel) => button(within, name).click(),
    // Only the start of the label has to match, so text after the name does no harm.
    choose: (name: string) => panel.getByRole("radio", { name: new RegExp(`^${name}`) }).click(),
    field: (name: string) => field(panel, name),
    fill: async (values: Record<string, string>) => {
      for (const [name, value] of Object.entries(values)) await field(panel, name).fill(value);
    },
    card: (name: string) => panel.getByTestId(/^till-(employee|staff-row)$/).filter({ hasText: name }),
  };
}
