import { gzipSync } from "node:zlib";
import { median, openPage, report } from "./browser.mjs";

const LOADS = 15;
const MOST_SCRIPT = 80 * 1024;
const MOST_TIME = 1.4;

/** A load of its own: the page hands out the bodies on its main thread, which would count as its time. */
async function scriptBytes(browser, url) {
  const { page, close } = await openPage(browser);
  const scripts = [];
  page.on("response", (response) => {
    if (response.request().resourceType() === "script") scripts.push(response.body());
  });
  await page.goto(url, { waitUntil: "networkidle" });
  const bodies = await Promise.all(scripts);
  await close();
  return bodies.reduce((sum, body) => sum + gzipSync(body).length, 0);
}

/** How soon a fresh browser that opens `url` can type there. */
async function timeToField(browser, url) {
  const { page, close } = await openPage(browser, { slow: true });
  await page.addInitScript(() => {
    const look = () => {
      if (document.querySelector("input")) window.__usable = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  });
  await page.goto(url);
  const field = page.locator("input").first();
  await field.fill("aliya@tamyz.example");
  await page.waitForLoadState("networkidle");
  if ((await field.inputValue()) !== "aliya@tamyz.example") throw new Error("The field lost what was typed");
  const usable = await page.evaluate(() => window.__usable);
  await close();
  return usable;
}

/** The first load of the sign-in page, beside an application that only shows a text field. */
export async function benchSignIn(browser, cabinetUrl, emptyUrl) {
  const url = `${cabinetUrl}/login`;
  const beyond = (await scriptBytes(browser, url)) - (await scriptBytes(browser, emptyUrl));
  report("sign-in page: script beyond an empty application", beyond / 1024, MOST_SCRIPT / 1024, " KB");

  const times = { own: [], empty: [] };
  for (let round = 0; round < LOADS; round += 1) {
    times.own.push(await timeToField(browser, url));
    times.empty.push(await timeToField(browser, emptyUrl));
  }
  const [ownTime, emptyTime] = [median(times.own), median(times.empty)];
  console.log(
    `      e-mail field after ${Math.round(ownTime)} ms, in the empty application ${Math.round(emptyTime)} ms`,
  );
  report("sign-in page: time to the e-mail field, against the empty application", ownTime / emptyTime, MOST_TIME, "×");
}
