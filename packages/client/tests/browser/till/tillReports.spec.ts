/*
 * Covers the till's reports, its journal and the copying of setup from one venue to another.
 * Expected sums are computed from the sandbox's own checks with salesOf and formatted by
 * minorText, the function imported from the till's kit, so they follow the demo data. Dates are
 * tied to the sandbox's present day, 18.03.2026, which makes yesterday the 17th. Failures and late
 * answers are arranged before the click that sends the request.
 */
import { FIRST_PLACE, SECOND_PLACE } from "../../../../sandbox/demoPlaces";
import { catalogueOf } from "../../../../sandbox/till/catalogue/catalogueOf";
import { checksOf } from "../../../../sandbox/till/history/historyOf";
import { salesOf } from "../../../../sandbox/till/history/salesOf";
import { journalCopy } from "../../../till/kit/copy/journal/journalCopy";
import { reportsCopy } from "../../../till/kit/copy/reports/reportsCopy";
import { tillSetupNetworkCopy } from "../../../till/kit/copy/tillSetupNetworkCopy";
import { minorText } from "../../../till/kit/tillFormats";
import { expect, expectSound, test } from "../fixture";
import { holdNext } from "../network";
import { openTill, TILL } from "./openTill";

const t = reportsCopy.ru;
const network = tillSetupNetworkCopy.ru;

test("sales are read for days, for a shift and for all places", async ({ page, sandbox }) => {
  const { panel, press } = await openTill(page, "reports");
  // Sums the first venue's checks for the given days, both ends included, so a single day is asked
  // for by passing it twice.
  const sales = (from: string, to: string) => salesOf(checksOf(sandbox.world, FIRST_PLACE, { from, to }));
  const tile = panel.getByRole("group", { name: /^Продажи\./ });

  await press(t.presets.yesterday);
  await expect(tile).toContainText(minorText(sales("2026-03-17", "2026-03-17").total_minor));
  const dishes = page.getByTestId("till-report-dishes");
  // Only ten dishes are listed until the rest are asked for. Positions count from zero, so nth(20)
  // needs at least 21 dishes in the week's or day's data on screen.
  await expect(dishes.getByRole("group")).toHaveCount(10);
  await dishes.getByRole("button", { name: /^Показать все/ }).click();
  await expect(dishes.getByRole("group").nth(20)).toBeVisible();
  await press(t.presets.week);
  await expect(page.getByTestId("till-report-shifts").getByRole("group")).toHaveCount(7);
  await expectSound(page);

  await press(t.shift);
  // Until a shift is picked there is nothing to total, so the figures of the earlier period must
  // not linger. Shift 99 is expected to equal the sales of 16 March.
  await expect(tile).toBeHidden();
  await panel.getByRole("radio", { name: /^Смена №99 · 16\.03/ }).click();
  await press(t.shift);
  await expect(tile).toContainText(minorText(sales("2026-03-16", "2026-03-16").total_minor));

  await panel.getByRole("radio", { name: network.allPlaces }).click();
  // The report for all places works by days only, so coming from a single shift it shows a note
  // until a period is chosen.
  await expect(panel.getByText(network.daysOnly)).toBeVisible();
  await press(t.presets.yesterday);
  const places = page.getByTestId("till-network-report");
  // The revenue per place is compared with net_minor, whereas the sales tile above is compared
  // with total_minor.
  await expect(places).toContainText(`Выручка ${minorText(sales("2026-03-17", "2026-03-17").net_minor)}`);
  await expect(places).toContainText("Тамыз · в Самале");
  await expectSound(page);
});

test("the file of a period that was left meanwhile is not opened", async ({ page }) => {
  const { panel, press } = await openTill(page, "reports");
  const files: string[] = [];
  page.on("download", (download) => files.push(download.suggestedFilename()));
  const release = await holdNext(page, "**/report/export");

  await press(t.excel);
  await expect(panel.getByText(t.excelPreparing)).toBeVisible();
  await press(t.presets.yesterday);
  // The wait is set up before the held export is released, and the late answer is awaited before
  // the second download. The first file thus has its chance to open, and the exact list of names
  // shows that it did not.
  const late = page.waitForResponse("**/report/export");
  release();
  await late;
  await press(t.excel);
  await expect(panel.getByText(t.excelReady)).toBeVisible();
  await expect.poll(() => files).toEqual(["sales-2026-03-17-2026-03-17.xlsx"]);
});

test("the journal shows risky actions or all, and keeps its rows when a further page fails", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  // Written before the tab is opened, so it is the newest entry and must stand in the first row.
  await sandbox.act("journal", { action: "pin_locked", name: "Виктор Цой" });
  const { panel, press } = await openTill(page, "journal");
  const rows = page.getByTestId("till-journal").getByRole("group");
  await expect(rows.first()).toContainText("PIN-код заблокирован после ошибок: Виктор Цой");
  await expect(panel.getByText("Смена открыта")).toBeHidden();
  await press(journalCopy.ru.all);
  await expect(panel.getByText("Смена открыта")).toBeVisible();

  await press(t.presets.month);
  await expect(rows).toHaveCount(50);
  // The fault is set once the first 50 rows are in, so it hits the request for the next page.
  // Reaching exactly 100 after the retry means that the first page was kept and the second added
  // once.
  await sandbox.fault({ path: `${TILL}/journal`, times: 1, status: 500 });
  await press(journalCopy.ru.more);
  await expect(panel.getByRole("alert")).toBeVisible();
  await expectSound(page);
  await press("Повторить");
  await expect(rows).toHaveCount(100);
});

test("the second venue takes what it lacks from the first", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  const { press } = await openTill(page, "settings", "aliya@tamyz.example", SECOND_PLACE);
  const card = page.getByTestId("till-network-copy");
  await card.getByRole("radio", { name: "Откуда: Тамыз · на Кабанбай батыра" }).click();
  // Choosing where to copy from is not enough: with nothing ticked there is nothing to copy, and
  // the button stays disabled.
  await expect(card.getByRole("button", { name: network.copy })).toBeDisabled();
  for (const name of [network.methods, network.stations, network.service])
    await card.getByRole("checkbox", { name }).click();
  await press(network.copy);
  await expect(card).toContainText(network.copied(2, 0, 3, true));
  await expect(card.getByRole("checkbox", { checked: true })).toHaveCount(0);
  // Stations arrive without a printer, since a printer belongs to the venue it stands in. The list
  // covers all stations the second venue has after copying, four in number.
  expect(catalogueOf(sandbox.world, SECOND_PLACE).stations.map(({ printer }) => printer)).toEqual([
    null,
    null,
    null,
    null,
  ]);
  await expectSound(page);
});
