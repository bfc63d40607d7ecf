import { median, openPage, report, signIn } from "./browser.mjs";
import { keysDrawnBy, watchDrawings } from "./drawings.mjs";

const PLACE = "a1c30000-5b1e-4c7a-9d20-000000000005"; // its till has no staff
const STAFF = 80;

async function openTill(browser, url, { slow, watched }) {
  const { page, close } = await openPage(browser, { baseURL: url, slow, viewport: { width: 390, height: 800 } });
  page.setDefaultTimeout(120_000);
  if (watched) await page.addInitScript(watchDrawings);
  await signIn(page, "marat@meiram.example", `/b2b/till?placeId=${PLACE}`);
  const labelled = (label) => page.locator(`[aria-label="${label}"]:visible`);
  return { page, close, labelled };
}

async function benchDrawings(browser, url) {
  const { page, close, labelled } = await openTill(browser, url, { watched: true });
  const forms = [
    ["staff", "Изменить", "Имя"],
    ["schedule", "Добавить смену", "Начало, ЧЧ:ММ"],
    ["work", "Добавить период", "Причина"],
    ["pay", "Добавить премию или удержание", "Сумма, ₸"],
  ];
  for (const [tab, link, field] of forms) {
    await page.getByTestId(`till-tab-${tab}`).click();
    await labelled(`${link}: Официант 40`).click();
    await labelled(field).focus();
    await page.mouse.move(0, 0); // what slides under the pointer is drawn for that
    const keys = await keysDrawnBy(page, () => page.keyboard.type("1"));
    // Cards and their lines stand under the ids of their records, the form under that of its own employee.
    const records = keys.filter((key) => /^[\da-f-]{36}$/.test(key));
    report(`staff: other employees drawn by a letter in the tab "${tab}"`, records.length - 1, 0);
  }
  await close();
}

/** Runs in the page: from the end of the week's answer to the frame after the one with its first cards. */
function timeWeek(tab) {
  performance.clearResourceTimings();
  const answered = () => performance.getEntriesByType("resource").find(({ name }) => name.includes(`/till/${tab}?`));
  window.__week = new Promise((resolve) => {
    const look = () => {
      const answer = answered();
      if (!answer || !document.querySelector("[data-testid=till-employee]")) return requestAnimationFrame(look);
      requestAnimationFrame(() => resolve(performance.now() - answer.responseEnd));
    };
    look();
  });
}

async function benchSteps(browser, url, tab) {
  const { page, close, labelled } = await openTill(browser, url, { slow: true });
  // A backend across a network answers later than the old week takes to go.
  await page.route(`**/till/${tab}?*`, async (route) => {
    await page.getByText("Загружаем…").last().waitFor();
    await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
    await route.continue();
  });
  await page.getByTestId(`till-tab-${tab}`).click();
  const times = [];
  for (let step = 0; step < 3; step += 1) {
    await page
      .getByTestId("till-employee")
      .nth(STAFF - 1)
      .waitFor();
    await page.waitForTimeout(1_000);
    await page.evaluate(timeWeek, tab);
    await labelled("‹ Раньше").click();
    times.push(await page.evaluate(() => window.__week));
  }
  report(`staff: another week's first screenful in the tab "${tab}"`, Math.round(median(times)), 200, " ms");
  await close();
}

/** A large team with every day of the week planned and worked. */
export async function benchStaff(browser, url) {
  await fetch(`${url}/sandbox/acts/fill-staff`, {
    method: "POST",
    body: JSON.stringify({ place_id: PLACE, count: STAFF }),
  });
  await benchDrawings(browser, url);
  for (const tab of ["schedule", "work"]) await benchSteps(browser, url, tab);
}
