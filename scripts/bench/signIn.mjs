import { gzipSync } from "node:zlib";
import { median, openPage, report } from "./browser.mjs";

const LOADS = 11;
const MOST_SCRIPT = 80 * 1024;
const MOST_TIME = 1.4;

/** The address to which a browser that opens `url` fresh comes, and how soon it can type there. */
async function load(browser, url, { slow }) {
  const { page, close } = await openPage(browser, { slow });
  const scripts = [];
  page.on("response", (response) => {
    if (response.request().resourceType() === "script") scripts.push(response.body());
  });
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
  if ((await field.inputValue()) !== "aliya@tamyz.example") throw new Error("The field lost what was typed");
  await page.waitForLoadState("networkidle");
  const bytes = (await Promise.all(scripts)).reduce((sum, body) => sum + gzipSync(body).length, 0);
  const usable = await page.evaluate(() => window.__usable);
  await close();
  return { bytes, usable };
}

/** The first load of the sign-in page, beside an application that only shows a text field. */
export async function benchSignIn(browser, cabinetUrl, emptyUrl) {
  const url = `${cabinetUrl}/login`;
  const own = await load(browser, url, { slow: false });
  const empty = await load(browser, emptyUrl, { slow: false });
  report(
    "sign-in page: script beyond an empty application",
    (own.bytes - empty.bytes) / 1024,
    MOST_SCRIPT / 1024,
    " KB",
  );

  const times = { own: [], empty: [] };
  for (let round = 0; round < LOADS; round += 1) {
    times.own.push((await load(browser, url, { slow: true })).usable);
    times.empty.push((await load(browser, emptyUrl, { slow: true })).usable);
  }
  const [ownTime, emptyTime] = [median(times.own), median(times.empty)];
  console.log(
    `      e-mail field after ${Math.round(ownTime)} ms, in the empty application ${Math.round(emptyTime)} ms`,
  );
  report("sign-in page: time to the e-mail field, against the empty application", ownTime / emptyTime, MOST_TIME, "×");
}
