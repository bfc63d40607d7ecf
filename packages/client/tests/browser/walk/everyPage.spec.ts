import { readdirSync } from "node:fs";
import { resolve } from "node:path";
import type { Page } from "@playwright/test";
import { OWNER, ownersApi } from "../../ownersApi";
import { addressOf, pathOf, STOPS } from "../../stops";
import { START } from "../../testStart";
import { openConsole } from "../console/consoleMode";
import { expect, expectSound, signIn, test } from "../fixture";
import { beyondWindow, cutLabels, russianWords } from "./flaws";
import { atRest, NARROW_KAZAKH, type Reader, shown, visit, WIDE_ENGLISH } from "./visit";
import { mendReads, type Trouble } from "./wire";

/** Without these there is no page to fail: see the last test. */
const GATE_READS = "/(session|features|my-places)$";

/** Stops with a read that offers no "Retry": the page does without it, or says so and waits for the next visit. */
const WITHOUT_RETRY = [
  /^(index|b2b\/home)/, // stock, tasks, reviews, requests and the reminder of two-step sign-in
  /^b2b\/(dashboard|restaurant)/, // the states of the hub's rows
  /^b2b\/menu/, // the history
  /^b2b\/promotion/,
  /^b2b\/till (menu|promos)/, // the names of add-ons and dishes in the lists
  /^b2b\/till (reports|settings)/, // the restaurant's other places
  /^b2b\/analytics tab=sales$/, // the month's goal
];

test("every route file has a stop", () => {
  const routes = readdirSync(resolve(__dirname, "../../../app"), { recursive: true, encoding: "utf8" })
    .filter((file) => file.endsWith(".tsx") && !file.endsWith("_layout.tsx"))
    .map((file) => file.replace(".tsx", ""));
  expect(new Set(STOPS.map(({ name }) => name.split(" ")[0]))).toEqual(new Set(routes));
});

const target = (page: Page, testID: string) => page.locator(`[data-testid^="${testID}"]`).first();

async function press(page: Page, testID: string) {
  await target(page, testID).dispatchEvent("click");
  await atRest(page);
}

async function expectFlawless(page: Page, { locale }: Reader) {
  if (locale === "en") expect.soft(await russianWords(page), "Russian in English").toEqual([]);
  expect.soft(await beyondWindow(page), "beyond the window").toEqual([]);
  expect.soft(await cutLabels(page), "cut labels").toEqual([]);
  await expectSound(page);
}

const retries = (page: Page) =>
  page.getByRole("button", { name: /^(Retry|Try again|Check sign-in again|Load saved \w+|Refresh list)$/ });

/** Presses each "Retry" with its read working again. What that brings may have reads of its own, which fail in turn. */
async function retryAll(page: Page) {
  while ((await retries(page).count()) > 0 && (await mendReads(page)).length > 0) {
    await retries(page).evaluateAll((buttons: HTMLElement[]) => {
      for (const button of buttons) button.click();
    });
    await atRest(page);
  }
}

test.use({ reducedMotion: "reduce" });

for (const stop of STOPS) {
  test(stop.name, async ({ context, page: door, sandbox }) => {
    sandbox.world.clock = () => START;
    if (stop.features) await sandbox.act("features", stop.features);
    const address = await addressOf(stop, ownersApi(sandbox.url));
    if (stop.inConsole) await openConsole(door);
    else if (stop.account) await signIn(door, stop.account, "/health");
    await door.close();

    const open = async (reader: Reader, trouble?: Trouble) => {
      const page = await visit(context, address, reader, trouble);
      for (const testID of stop.presses ?? []) await press(page, testID);
      return page;
    };
    const read = (reader: Reader) =>
      test.step(`in ${reader.locale} at ${reader.width}`, async () => {
        const page = await open(reader);
        expect(new URL(page.url()).pathname).toBe(pathOf(stop, address));
        expect.soft(await page.getByRole("alert").allInnerTexts(), "alerts").toEqual([]);
        await expectFlawless(page, reader);
        const text = await shown(page);
        await page.close();
        return text;
      });
    await read(NARROW_KAZAKH);
    const whole = await read(WIDE_ENGLISH);
    const expectWhole = async (page: Page) =>
      expect(await shown(page), `the whole page; not read again: ${await mendReads(page)}`).toBe(whole);

    await test.step("every read fails, and after Retry comes without its null members", async () => {
      const page = await visit(context, address, WIDE_ENGLISH, { failingBut: GATE_READS, withoutNulls: true });
      for (const testID of stop.presses ?? []) {
        if ((await target(page, testID).count()) === 0) await retryAll(page);
        await press(page, testID);
      }
      if ((await shown(page)) !== whole) await expectFlawless(page, WIDE_ENGLISH);
      await retryAll(page);
      if (WITHOUT_RETRY.some((names) => names.test(stop.name))) {
        await expect(retries(page)).toHaveCount(0);
        await page.close();
        await expectWhole(await open(WIDE_ENGLISH, { withoutNulls: true }));
      } else await expectWhole(page);
    });
  });
}

test("the session, the venues and the flags fail one after the other, and the page still comes", async ({
  context,
  page: door,
}) => {
  await signIn(door, OWNER, "/health");
  const page = await visit(context, "/b2b/team", WIDE_ENGLISH, { failingBut: "^$" });
  await expectFlawless(page, WIDE_ENGLISH);
  await retryAll(page);
  await expect(page.getByRole("main")).toContainText("erlan@tamyz.example");
});
