import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { catalogueOf } from "../../../../sandbox/till/catalogue/catalogueOf";
import { staffOf } from "../../../../sandbox/till/staff/staffOf";
import { stockOf } from "../../../../sandbox/till/stock/stockOf";
import { dishId } from "../../../../sandbox/venue/content/demoMenus";
import type { World } from "../../../../sandbox/world";
import { commonCopy } from "../../../till/kit/copy/commonCopy";
import { paymentsCopy } from "../../../till/kit/copy/paymentsCopy";
import { expect, test } from "../fixture";
import { lookAway, setReachable } from "../network";
import { openTill } from "./openTill";

const c = commonCopy.ru;
const THEIRS = "Из другого окна";

type Case = { tab: string; name: string; stored: { version: number }; change: object; shows: string };

function cases(world: World): Case[] {
  const { stations, groups, dishes, methods, discounts, promotions } = catalogueOf(world, FIRST_PLACE);
  const { items, warehouses, suppliers } = stockOf(world, FIRST_PLACE);
  const renamed = (tab: string, [stored]: { name: string; version: number }[]): Case => {
    if (!stored) throw new Error(`An empty list in ${tab}`);
    const shows = `${THEIRS} ${stored.name.length}${stored.name[0]}`;
    return { tab, name: stored.name, stored, change: { name: shows }, shows };
  };
  const dish = dishes.get(dishId(19)) ?? { version: 0 };
  return [
    { tab: "menu", name: "Цомян", stored: dish, change: { cook_minutes: 44 }, shows: "44 мин" },
    renamed("menu", stations),
    renamed("addons", groups),
    renamed("service", methods),
    renamed("service", discounts),
    renamed("promos", promotions),
    renamed("stock", items),
    renamed("stock", warehouses),
    renamed("stock", suppliers),
    renamed("staff", staffOf(world, FIRST_PLACE).members),
  ];
}

test("no form writes over a change that its list has read since the form opened", async ({ page, sandbox }) => {
  const { panel, tab, press } = await openTill(page, "menu");
  for (const { name, stored, change, shows, ...where } of cases(sandbox.world)) {
    await test.step(name, async () => {
      await tab(where.tab);
      await press(c.editOf(name));
      const theirs = { ...change, version: stored.version + 1 };
      Object.assign(stored, theirs);
      // Lists that have grown old are read again when the connection comes back.
      await page.clock.fastForward(30_000);
      await setReachable(page, false);
      await setReachable(page, true);
      await expect(panel).toContainText(shows);

      await press(c.save);
      await expect(panel).toContainText(c.problems.conflict);
      expect(stored).toMatchObject(theirs);
      await press(c.refresh);
    });
  }
});

test("whoever comes back after an hour finds what has changed meanwhile, and what was typed", async ({
  page,
  sandbox,
}) => {
  const { panel, press, fill, field } = await openTill(page, "service");
  const other = catalogueOf(sandbox.world, FIRST_PLACE).methods.find(({ name }) => name !== "Карта");
  if (!other) throw new Error("One payment method only");
  await press(c.editOf("Карта"));
  await fill({ [paymentsCopy.ru.feeField]: "2" });
  Object.assign(other, { name: THEIRS, version: other.version + 1 });
  await lookAway(page, 3_600_000);
  await expect(panel).toContainText(THEIRS);
  await expect(field(paymentsCopy.ru.feeField)).toHaveValue("2");
});

test("the user's own move or consent mark under an open form is no conflict", async ({ page }) => {
  const { panel, tab, press, fill, card } = await openTill(page, "service");
  await press(c.editOf("Карта"));
  await fill({ [paymentsCopy.ru.feeField]: "2" });
  await press(c.upOf("Карта"));
  const second = panel.getByTestId("till-method").nth(1);
  await expect(second).toContainText(/^Карта/);
  await press(c.save);
  await expect(second).toContainText(/^Карта.*Комиссия 2 %/);

  await tab("staff");
  await press(c.editOf("Олег Данилов"));
  await fill({ Имя: "Олег Д." });
  const consent = card("Олег Данилов").getByRole("checkbox").first();
  const checked = await consent.isChecked();
  await consent.click();
  await expect(consent).toBeChecked({ checked: !checked });
  await press(c.save);
  await expect(card("Олег Д.").getByRole("button", { name: c.editOf("Олег Д.") })).toBeFocused();
});
