/*
 * Describes what a user can enter on the pay and finance tabs as data for the fault run. Each
 * entry fills its form and returns the save button unpressed, so the caller decides how to press
 * it. The probe's name goes into the reason or the note, and that text later finds the row on
 * screen and counts the stored records in the sandbox world.
 */
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { financeOf } from "../../../../sandbox/till/finance/financeOf";
import { labourOf } from "../../../../sandbox/till/staff/labourOf";
import { ru as finance } from "../../../till/finance/copy/ru";
import { ru as pay } from "../../../till/pay/copy/ru";
import { button } from "../controls";
import type { Creation } from "./creations";

const adjustment = (kind: "bonus" | "deduction"): Creation => ({
  what: pay.kinds[kind],
  tab: "pay",
  times: 5,
  enter: async (panel, { name }) => {
    await button(panel, pay.addAdjustmentFor("Сауле Ибраева")).click();
    await panel.getByRole("radio", { name: pay.kinds[kind] }).click();
    // A bonus skips this step: only a deduction picks a ground here.
    if (kind === "deduction") await panel.getByRole("radio", { name: pay.grounds.advance }).click();
    await panel.getByLabel(pay.amount).fill("1000");
    await panel.getByLabel(pay.reason).fill(name);
    return button(panel, "Сохранить");
  },
  listed: (panel, { name }) => panel.getByText(`· ${name}`),
  stored: (world, { name }) => labourOf(world, FIRST_PLACE).adjustments.filter(({ reason }) => reason === name).length,
});

const money = (list: "ops" | "transfers", link: string, save: string): Creation => ({
  what: link,
  tab: "finance",
  times: 6,
  enter: async (panel, { name }) => {
    await button(panel, link).click();
    await panel.getByLabel(finance.amount).fill("1000");
    await panel.getByLabel(finance.note).fill(name);
    return button(panel, save);
  },
  // The match is exact and stays inside the operations list, so the same text elsewhere in the
  // panel does not count.
  listed: (panel, { name }) => panel.getByTestId("till-operations").getByText(name, { exact: true }),
  // Only the named list is searched. A transfer that landed among the operations would count as 0.
  stored: (world, { name }) => financeOf(world, FIRST_PLACE)[list].filter(({ note }) => note === name).length,
});

export const staffCreations: Creation[] = [
  adjustment("bonus"),
  adjustment("deduction"),
  money("ops", finance.add, finance.save),
  money("transfers", finance.transfer, finance.saveTransfer),
];
