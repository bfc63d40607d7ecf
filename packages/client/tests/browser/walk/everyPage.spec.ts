import { readdirSync } from "node:fs";
import { resolve } from "node:path";
import type { Page } from "@playwright/test";
import { ownersApi } from "../../ownersApi";
import { addressOf, pathOf, STOPS, type Stop } from "../../stops";
import { START } from "../../testStart";
import { openConsole } from "../consoleMode";
import { expect, expectSound, signIn, test } from "../fixture";
import { beyondWindow, cutLabels, russianWords } from "./flaws";
import { atRest, NARROW_KAZAKH, shown, visit, WIDE_ENGLISH } from "./visit";
import { mendReads } from "./wire";

/** Without these there is no page to fail; they have their own test below. */
const GATE_READS = "/(session|features|my-places)$";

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

async function expectFit(page: Page) {
  expect.soft(await beyondWindow(page), "beyond the window").toEqual([]);
  expect.soft(await cutLabels(page), "cut labels").toEqual([]);
  await expectSound(page);
}

async function arrive(page: Page, stop: Stop, address: string) {
  for (const testID of stop.presses ?? []) await press(page, testID);
  expect(new URL(page.url()).pathname).toBe(pathOf(stop, address));
  await expect(page.getByTestId("vorodaze-role-refusal")).toHaveCount(0);
  expect(await retries(page).count(), "failures").toBe(0);
  return shown(page);
}

const retries = (page: Page) => page.getByRole("button", { name: /^(Қайталау|Қайта көру|Retry|Try again)$/ });

/** Presses each "Retry" with its read working again. What that brings may have reads of its own, which fail in turn. */
async function retryAll(page: Page, beforeEach?: () => Promise<void>) {
  for (let round = 0; round < 5 && (await retries(page).count()) > 0; round += 1) {
    await beforeEach?.();
    await mendReads(page);
    for (const retry of await retries(page).elementHandles()) {
      await retry.evaluate((button) => button instanceof HTMLElement && button.click());
    }
    await atRest(page);
  }
}

for (const stop of STOPS) {
  test(stop.name, async ({ context, page: door, sandbox }) => {
    sandbox.world.clock = () => START;
    if (stop.features) await sandbox.act("features", stop.features);
    const address = await addressOf(stop, ownersApi(sandbox.url));
    if (stop.inConsole) await openConsole(door);
    else if (stop.account) await signIn(door, stop.account, "/health");
    await door.close();

    const english = await test.step("in English, wide", async () => {
      const page = await visit(context, address, WIDE_ENGLISH);
      const text = await arrive(page, stop, address);
      expect.soft(await russianWords(page), "Russian in English").toEqual([]);
      await expectFit(page);
      await page.close();
      return text;
    });

    await test.step("with every null member left out", async () => {
      const page = await visit(context, address, WIDE_ENGLISH, { withoutNulls: true });
      expect.soft(await arrive(page, stop, address), "the same without nulls").toBe(english);
      await page.close();
    });

    const kazakh = await test.step("in Kazakh, narrow", async () => {
      const page = await visit(context, address, NARROW_KAZAKH);
      const text = await arrive(page, stop, address);
      await expectFit(page);
      await page.close();
      return text;
    });

    await test.step("with every read failing", async () => {
      const page = await visit(context, address, NARROW_KAZAKH, { failingBut: GATE_READS });
      for (const testID of stop.presses ?? []) {
        if ((await target(page, testID).count()) === 0) await retryAll(page);
        await press(page, testID);
      }
      await retryAll(page, () => expectFit(page));
      expect(await shown(page), `the same after Retry; unanswered: ${await mendReads(page)}`).toBe(kazakh);
    });
  });
}
