/*
 * Describes what the fault run creates in the menu and add-on tabs: how to fill in each form, find
 * the result and count it in the sandbox. New records are told apart by the probe's name. Dish
 * setups change existing dishes instead, so the probe's serial picks the dish and its version
 * stands in for the count.
 */
import type { Locator } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { catalogueOf } from "../../../../sandbox/till/catalogue/catalogueOf";
import { tillMenu } from "../../../../sandbox/till/catalogue/tillMenu";
import { addonsCopy } from "../../../till/kit/copy/addonsCopy";
import { menuCopy } from "../../../till/kit/copy/menu/menuCopy";
import { tillSetupComboCopy } from "../../../till/kit/copy/tillSetupComboCopy";
import { tillSetupPricesCopy } from "../../../till/menu/prices/tillSetupPricesCopy";
import { button } from "../controls";
import type { Creation, Probe } from "./creations";

const [menu, addons, prices, combo] = [menuCopy.ru, addonsCopy.ru, tillSetupPricesCopy.ru, tillSetupComboCopy.ru];

function record(tab: Creation["tab"], add: string, list: "stations" | "groups", fields: string[]): Creation {
  return {
    what: add,
    tab,
    times: 5,
    enter: async (panel, { name }) => {
      await button(panel, add).click();
      // One name goes into all the listed fields; only the record's own name is looked for
      // afterwards.
      for (const field of fields) await panel.getByLabel(field, { exact: true }).fill(name);
      return button(panel, "Сохранить");
    },
    listed: (panel, { name }) => button(panel, `Изменить: ${name}`),
    stored: (world, { name }) => catalogueOf(world, FIRST_PLACE)[list].filter((each) => each.name === name).length,
  };
}

// Each was saved once before the run, and has no add-ons.
const DISHES = ["Ачичук", "Цомян", "Медовик", "Айран"];
/**
 * The serial wraps around the four dishes: 1 and 5 both give the second one.
 */
const dishOf = ({ serial }: Probe) => DISHES[serial % DISHES.length] ?? "";

function dishSetup(tag: string, fill: (panel: Locator) => Promise<void>): Creation {
  return {
    what: tag,
    tab: "menu",
    times: 2,
    enter: async (panel, probe) => {
      await button(panel, `Изменить: ${dishOf(probe)}`).click();
      await fill(panel);
      return button(panel, "Сохранить");
    },
    listed: (panel, probe) =>
      panel.getByText(dishOf(probe), { exact: true }).locator("..").getByText(tag, { exact: true }),
    // A dish saved once before has version 1, which counts as 0. One save makes it 2 and gives 1;
    // a save carried out twice gives 2.
    stored: (world, probe) =>
      (tillMenu(world, FIRST_PLACE).items.find(({ name }) => name === dishOf(probe))?.version ?? 0) - 1,
  };
}

export const menuCreations: Creation[] = [
  record("menu", menu.addStation, "stations", [menu.stationName]),
  dishSetup(prices.tag, async (panel) => {
    await panel.getByRole("radio", { name: prices.own }).click();
    await panel.getByLabel(prices.field).fill("4400");
  }),
  dishSetup(combo.tag, async (panel) => {
    await button(panel, combo.make).click();
    // The same dish goes into both slots.
    for (const slot of [1, 2]) await button(panel, combo.addToOf("Цезарь с курицей", slot)).click();
  }),
  record("addons", addons.add, "groups", [addons.name, addons.option(1)]),
];
