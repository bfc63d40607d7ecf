/*
 * Checks what happens when till data changes in the sandbox while a form or tab is open. A change
 * from another window is imitated by writing straight into the objects that catalogueOf, stockOf
 * and staffOf return, so the page learns of it only by reading again. Such a reading is provoked
 * by moving the page's clock, cutting and restoring the connection, or looking away for an hour.
 * The tests tell apart a foreign change, which must stop a save, from the user's own actions,
 * which must not.
 */
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { catalogueOf } from "../../../../sandbox/till/catalogue/catalogueOf";
import { tillOf } from "../../../../sandbox/till/setup/tillOf";
import { staffOf } from "../../../../sandbox/till/staff/staffOf";
import { stockOf } from "../../../../sandbox/till/stock/stockOf";
import { dishId } from "../../../../sandbox/venue/content/demoMenus";
import type { World } from "../../../../sandbox/world";
import { addonsCopy } from "../../../till/kit/copy/addonsCopy";
import { commonCopy } from "../../../till/kit/copy/commonCopy";
import { menuCopy } from "../../../till/kit/copy/menu/menuCopy";
import { paymentsCopy } from "../../../till/kit/copy/paymentsCopy";
import { promosCopy } from "../../../till/kit/copy/promosCopy";
import { settingsCopy } from "../../../till/kit/copy/settingsCopy";
import { staffCopy } from "../../../till/kit/copy/staffCopy";
import { stockCopy } from "../../../till/kit/copy/stock/stockCopy";
import { tillSetupSharedCopy } from "../../../till/kit/shared/tillSetupSharedCopy";
import { expect, test } from "../fixture";
import { lookAway, setReachable } from "../network";
import { openTill, TILL } from "./openTill";

const [c, menu, stock] = [commonCopy.ru, menuCopy.ru, stockCopy.ru];
const THEIRS = "Из другого окна";

type Case = {
  tab: string;
  name: string;
  /** what is typed into the form, and into which field */
  mine: Record<string, string>;
  /**
   * The sandbox's own object and not a copy: the test changes it in place and later checks that
   * the page did not overwrite it.
   */
  stored: { version: number };
  change: object;
  shows: string;
};

/**
 * Collects one case per kind of editable entry. The test calls it once before its loop, so names
 * are those from the start, while the stored objects stay live.
 */
function cases(world: World): Case[] {
  const { stations, groups, dishes, methods, discounts, promotions } = catalogueOf(world, FIRST_PLACE);
  const { items, warehouses, suppliers } = stockOf(world, FIRST_PLACE);
  // Takes the first entry of a list and prepares a rename for it. The new name carries the old
  // one's length and first letter, so that cases sharing a tab do not satisfy each other's check:
  // an entry called Карта would become "Из другого окна 5К". An empty list throws at once, naming
  // its tab.
  const renamed = (tab: string, field: string, [stored]: { name: string; version: number }[]): Case => {
    if (!stored) throw new Error(`An empty list in ${tab}`);
    const shows = `${THEIRS} ${stored.name.length}${stored.name[0]}`;
    return { tab, name: stored.name, mine: { [field]: "Моё" }, stored, change: { name: shows }, shows };
  };
  // The fallback object is not part of the catalogue. If the dish were missing, changing it would
  // never bring 44 мин to the screen and the case would fail there.
  const dish = dishes.get(dishId(19)) ?? { version: 0 };
  return [
    {
      tab: "menu",
      name: "Цомян",
      mine: { [menu.cookMinutes]: "9" },
      stored: dish,
      change: { cook_minutes: 44 },
      shows: "44 мин",
    },
    renamed("menu", menu.stationName, stations),
    renamed("addons", addonsCopy.ru.name, groups),
    renamed("service", paymentsCopy.ru.name, methods),
    renamed("service", paymentsCopy.ru.discountName, discounts),
    renamed("promos", promosCopy.ru.name, promotions),
    renamed("stock", stock.name, items),
    renamed("stock", stock.name, warehouses),
    renamed("stock", stock.name, suppliers),
    renamed("staff", staffCopy.ru.name, staffOf(world, FIRST_PLACE).members),
  ];
}

test("no form writes over a change that its list has read since the form opened", async ({ page, sandbox }) => {
  const { panel, tab, press, fill } = await openTill(page, "menu");
  // The tab name stays inside the rest object because a plain destructured tab would hide the
  // helper that switches tabs.
  for (const { name, mine, stored, change, shows, ...where } of cases(sandbox.world)) {
    await test.step(name, async () => {
      await tab(where.tab);
      await press(c.editOf(name));
      await fill(mine);
      // The version goes up together with the change, as it would after a real save elsewhere. The
      // form was opened on the older version, and that difference is what the save must be refused
      // for.
      const theirs = { ...change, version: stored.version + 1 };
      Object.assign(stored, theirs);
      // Lists that have grown old are read again when the connection comes back.
      await page.clock.fastForward(30_000);
      await setReachable(page, false);
      await setReachable(page, true);
      // Waiting for the foreign value proves that the list was read anew before saving. The case
      // to guard against is a form that picks up the fresh version from that list and so
      // overwrites the change unnoticed.
      await expect(panel).toContainText(shows);

      await press(c.save);
      await expect(panel).toContainText(c.problems.conflict);
      // The refused save must have left both the changed field and its version as the other window
      // set them.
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
  // A method other than the one being edited is changed, so the open form has no conflict of its
  // own and its typed value has to survive the refresh.
  const other = catalogueOf(sandbox.world, FIRST_PLACE).methods.find(({ name }) => name !== "Карта");
  if (!other) throw new Error("One payment method only");
  await press(c.editOf("Карта"));
  await fill({ [paymentsCopy.ru.feeField]: "2" });
  Object.assign(other, { name: THEIRS, version: other.version + 1 });
  await lookAway(page, 3_600_000);
  await expect(panel).toContainText(THEIRS);
  await expect(field(paymentsCopy.ru.feeField)).toHaveValue("2");
});

test("after an hour a hidden tab reads nothing until it is chosen, and then what has changed", async ({
  page,
  sandbox,
}) => {
  const { panel, tab } = await openTill(page, "stock");
  const [item] = stockOf(sandbox.world, FIRST_PLACE).items;
  await expect(panel).toContainText(item?.name ?? "");
  await tab("service");
  await expect(panel).toContainText("Карта");
  Object.assign(item ?? {}, { name: THEIRS });
  // Counts the logged requests under the stock path. Comparing two counts keeps the readings made
  // when the tab was first opened out of the result.
  const reads = async () => (await sandbox.requests()).filter(({ path }) => path.startsWith(`${TILL}/stock`)).length;
  const before = await reads();
  // The visible tab's own refresh marks the moment when the return has been handled. Without
  // waiting for it, the count could be compared before a reading had a chance to start.
  const back = page.waitForResponse(`**${TILL}/payment-methods`);
  await lookAway(page, 3_600_000);
  await back;
  expect(await reads()).toBe(before);
  await tab("stock");
  await expect(panel).toContainText(THEIRS);
});

test("the user's own move, share or consent mark under an open form is no conflict", async ({ page }) => {
  const { panel, tab, press, fill, card } = await openTill(page, "service");
  await press(c.editOf("Карта"));
  await fill({ [paymentsCopy.ru.feeField]: "2" });
  await press(c.upOf("Карта"));
  // Positions count from zero, so this is the second place, where the method lands after moving up
  // by one. The save that follows must succeed although the order was changed after the form
  // opened.
  const second = panel.getByTestId("till-method").nth(1);
  await expect(second).toContainText(/^Карта/);
  await press(c.save);
  await expect(second).toContainText(/^Карта.*Комиссия 2\s%/);

  await press(c.editOf("День рождения"));
  await fill({ [paymentsCopy.ru.discountPercent]: "17" });
  await press(tillSetupSharedCopy.ru.shareOf("День рождения"));
  await press(c.save);
  await expect(panel.getByTestId("till-discount").filter({ hasText: "День рождения" })).toContainText("17 %");

  await tab("staff");
  await press(c.editOf("Олег Данилов"));
  await fill({ Имя: "Олег Д." });
  const consent = card("Олег Данилов").getByRole("checkbox").first();
  // The mark's starting state is read first and its opposite expected, so the test does not depend
  // on how the demo data sets it.
  const checked = await consent.isChecked();
  await consent.click();
  await expect(consent).toBeChecked({ checked: !checked });
  await press(c.save);
  // The card and its edit button are looked up by the new name, which shows that the rename was
  // saved, and the focus must return to that button.
  await expect(card("Олег Д.").getByRole("button", { name: c.editOf("Олег Д.") })).toBeFocused();
});

test("what one editor of the settings saves, the other one sends on", async ({ page, sandbox }) => {
  const { panel, tab, press, fill } = await openTill(page, "service");
  // Typed but not saved before leaving the tab. The settings tab then saves a different field of
  // the same record, and the later save here must keep that field as well as send its own.
  await fill({ [paymentsCopy.ru.serviceField]: "7" });
  await tab("settings");
  await fill({ [settingsCopy.ru.cutoff]: "4:30" });
  await press(settingsCopy.ru.save);
  await tab("service");
  await press(paymentsCopy.ru.saveService);
  await expect(panel).toContainText(c.saved);
  // Both edits end up in one record. The 7 percent is stored in hundredths of a percent, as 700,
  // and the time 4:30 is padded to 04:30.
  expect(tillOf(sandbox.world, FIRST_PLACE).settings).toMatchObject({ service_bp: 700, day_cutoff: "04:30" });
});
