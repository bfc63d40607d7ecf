/*
 * Describes the payment methods, discounts, promotions and loyalty groups that the fault run
 * creates. Their forms all take a name and a percentage, so one builder makes the steps, and each
 * entry supplies its labels and the list where the sandbox keeps the result.
 */
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { catalogueOf } from "../../../../sandbox/till/catalogue/catalogueOf";
import { loyaltyOf } from "../../../../sandbox/till/loyalty/loyaltyOf";
import type { World } from "../../../../sandbox/world";
import { paymentsCopy } from "../../../till/kit/copy/paymentsCopy";
import { promosCopy } from "../../../till/kit/copy/promosCopy";
import { tillSetupLoyaltyCopy } from "../../../till/loyalty/tillSetupLoyaltyCopy";
import { button } from "../controls";
import type { Creation } from "./creations";

const [pay, promos, loyalty] = [paymentsCopy.ru, promosCopy.ru, tillSetupLoyaltyCopy.ru];

type Form = Pick<Creation, "what" | "tab" | "times"> & {
  nameField: string;
  percentField: string;
  save?: string;
  rows: (world: World) => { name: string }[];
};

/**
 * What remains in head is the description, the tab and the number of times, passed on unchanged.
 * The description is also the label of the button that opens the form.
 */
const creation = ({ nameField, percentField, save = "Сохранить", rows, ...head }: Form): Creation => ({
  ...head,
  enter: async (panel, { name }) => {
    await button(panel, head.what).click();
    await panel.getByLabel(nameField, { exact: true }).fill(name);
    await panel.getByLabel(percentField, { exact: true }).fill("7,5");
    // The button is returned without being pressed, so the caller decides when the form is sent.
    return button(panel, save);
  },
  listed: (panel, { name }) => button(panel, `Изменить: ${name}`),
  // The list is fetched from the world at each count. A result of 2 would mean that a repeated
  // send created a second record.
  stored: (world, { name }) => rows(world).filter((row) => row.name === name).length,
});

const catalogue = (world: World) => catalogueOf(world, FIRST_PLACE);

export const salesRuleCreations: Creation[] = [
  creation({
    what: pay.addMethod,
    tab: "service",
    times: 6,
    nameField: pay.name,
    percentField: pay.feeField,
    rows: (world) => catalogue(world).methods,
  }),
  creation({
    what: pay.addDiscount,
    tab: "service",
    times: 6,
    nameField: pay.discountName,
    percentField: pay.discountPercent,
    rows: (world) => catalogue(world).discounts,
  }),
  creation({
    what: promos.add,
    tab: "promos",
    times: 6,
    nameField: promos.name,
    percentField: promos.percent,
    rows: (world) => catalogue(world).promotions,
  }),
  creation({
    what: loyalty.addGroup,
    tab: "loyalty",
    times: 4,
    nameField: loyalty.groupName,
    percentField: loyalty.groupDiscount,
    save: loyalty.groupSave,
    // Loyalty groups are looked up by a name, not by the place's id as in the other three.
    rows: (world) => loyaltyOf(world, { name: "Тамыз" }).groups,
  }),
];
