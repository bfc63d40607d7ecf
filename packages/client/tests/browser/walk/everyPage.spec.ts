/*
 * Opens each stop in working order, in Kazakh on a narrow page and in English on a wide one, and
 * keeps the English text as the measure. It then opens the stop with its reads failing, presses
 * Retry until they have come, and expects the same text again. `retryAll` and `mendReads` work as
 * a pair: a read goes on failing until it is mended, and a button asks for it anew. Two more tests
 * compare the stops with the route files and let even the session fail.
 */
import { readdirSync } from "node:fs";
import { resolve } from "node:path";
import type { Page } from "@playwright/test";
import { vorodazePromotionCopy } from "../../../venue/campaigns/vorodazePromotionCopy";
import { en as editorTexts } from "../../../venue/editors/copy/en";
import { OWNER, ownersApi } from "../../ownersApi";
import { addressOf, pathOf, STOPS } from "../../stops";
import { START } from "../../testStart";
import { openConsole } from "../console/consoleMode";
import { expect, expectSound, signIn, test } from "../fixture";
import { beyondWindow, cutLabels, russianWords } from "./flaws";
import { atRest, NARROW_KAZAKH, type Reader, shown, visit, visitor, WIDE_ENGLISH } from "./visit";
import { mendReads, type Trouble } from "./wire";

/** Without these there is no page to fail: see the last test. */
const GATE_READS = "/(session|features|my-places)$";

/** The badges of the frame; their next poll is their retry. */
const FRAME_POLLS = /\/(bookings|reviews\/summary)$/;

/** Reads that a page does without, or whose failure it tells without a "Retry"; they come with the next visit. */
const WITHOUT_RETRY: { stop: RegExp; reads: RegExp; says?: string }[] = [
  { stop: /^b2b\/(dashboard|restaurant)/, reads: /\/telegram$/ },
  { stop: /^b2b\/menu/, reads: /\/history$/, says: editorTexts.direct.historyError },
  { stop: /^b2b\/promotion/, reads: /\/campaigns$/, says: vorodazePromotionCopy.en.loadError },
  { stop: /^b2b\/till settings/, reads: /\/network\/places$/ },
  { stop: /^b2b\/analytics tab=sales$/, reads: /\/analytics\/settings$/ },
];

test("every route file has a stop", () => {
  const routes = readdirSync(resolve(__dirname, "../../../app"), { recursive: true, encoding: "utf8" })
    .filter((file) => file.endsWith(".tsx") && !file.endsWith("_layout.tsx"))
    .map((file) => file.replace(".tsx", ""));
  // The first word of a stop's name is its route file, so "b2b/till settings" stands for
  // `b2b/till`. Sets let several stops share one route; a new route without a stop fails here, and
  // so does a stop whose file is gone.
  expect(new Set(STOPS.map(({ name }) => name.split(" ")[0]))).toEqual(new Set(routes));
});

/**
 * Matches the beginning of the id, so a stop can name a row without the part that differs from one
 * row to the next.
 */
const target = (page: Page, testID: string) => page.locator(`[data-testid^="${testID}"]`).first();

async function press(page: Page, testID: string) {
  // A dispatched event skips Playwright's checks that the element can be seen and reached.
  await target(page, testID).dispatchEvent("click");
  await atRest(page);
}

async function expectFlawless(page: Page, { locale, width }: Reader) {
  // Soft checks let the test go on, so one run tells all the flaws of a page.
  if (locale === "en") expect.soft(await russianWords(page), "Russian in English").toEqual([]);
  expect.soft(await beyondWindow(page), "beyond the window").toEqual([]);
  expect.soft(await cutLabels(page), "cut labels").toEqual([]);
  // The narrow page has the same colours as the wide one.
  await expectSound(page, { colours: width > 320 });
}

const retries = (page: Page) =>
  page
    .getByRole("button", { name: /^(Retry|Try again|Check sign-in again|Load saved \w+|Refresh list)$/ })
    .or(page.getByTestId("home-refresh"));

/** Presses each "Retry" with its read working again. What that brings may have reads of its own, which fail in turn. */
async function retryAll(page: Page) {
  // The order of the two conditions matters: with no button left nothing is mended, and the unread
  // paths stay on the list for the caller. A button that remains when nothing is left to mend ends
  // the loop too.
  while ((await retries(page).count()) > 0 && (await mendReads(page)).length > 0) {
    // Clicks them in one go inside the page, since the list may change as soon as one of them is
    // pressed.
    await retries(page).evaluateAll((buttons: HTMLElement[]) => {
      for (const button of buttons) button.click();
    });
    await atRest(page);
  }
}

test.use({ reducedMotion: "reduce" });

for (const stop of STOPS) {
  test(stop.name, async ({ context, page: door, sandbox }) => {
    // The clock stands still, or a time on the page could differ between the two texts that must
    // be equal.
    sandbox.world.clock = () => START;
    if (stop.features) await sandbox.act("features", stop.features);
    const address = await addressOf(stop, ownersApi(sandbox.url));
    if (stop.inConsole) await openConsole(door);
    else if (stop.account) await signIn(door, stop.account, "/health");
    // The sign-in stays in the context, which the next page shares.
    await door.close();

    const page = await visitor(context);
    const open = async (reader: Reader, trouble?: Trouble) => {
      await visit(page, address, reader, trouble);
      for (const testID of stop.presses ?? []) await press(page, testID);
    };
    const whole = await test.step("in Kazakh on a small phone, then in English on a wide screen", async () => {
      await open(NARROW_KAZAKH);
      // A redirect would otherwise let the checks pass on some other page.
      expect(new URL(page.url()).pathname).toBe(pathOf(stop, address));
      const look = async (reader: Reader) => {
        expect.soft(await page.getByRole("alert").allInnerTexts(), "alerts").toEqual([]);
        await expectFlawless(page, reader);
      };
      await look(NARROW_KAZAKH);
      await page.setViewportSize(WIDE_ENGLISH);
      const english = page.getByRole("radio", { name: "English" });
      if ((await english.count()) > 0) await english.dispatchEvent("click");
      else await page.goto(`${address}?lang=en`);
      await atRest(page);
      await look(WIDE_ENGLISH);
      return shown(page);
    });
    const expectWhole = async () =>
      expect(await shown(page), `the whole page; not read again: ${await mendReads(page)}`).toBe(whole);

    await test.step("every read fails, and after Retry comes without its null members", async () => {
      await visit(page, address, WIDE_ENGLISH, { failingBut: GATE_READS, withoutNulls: true });
      for (const testID of stop.presses ?? []) {
        // What is to be pressed may itself come from a failed read; only then is anything retried
        // before the press.
        if ((await target(page, testID).count()) === 0) await retryAll(page);
        await press(page, testID);
      }
      // The same text as before has been checked already; only a page that shows its failures
      // needs another look.
      if ((await shown(page)) !== whole) await expectFlawless(page, WIDE_ENGLISH);
      await retryAll(page);
      const excused = WITHOUT_RETRY.find((each) => each.stop.test(stop.name));
      if (excused) {
        await expect(retries(page)).toHaveCount(0);
        const unread = (await mendReads(page)).filter((path) => !FRAME_POLLS.test(path));
        expect(
          unread.filter((path) => !excused.reads.test(path)),
          "reads without a way back",
        ).toEqual([]);
        // Nothing stands for what was not read: no "none", no zero.
        const lines = (await shown(page)).split("\n");
        // Lines without a letter or a digit, such as a lone dash, may stand in for missing data. A
        // new "0" or "none" may not, as it would pass for an answer.
        const added = lines.filter((line) => /[\p{L}\d]/u.test(line) && !whole.split("\n").includes(line));
        expect(added).toEqual(excused.says && unread.length > 0 ? [excused.says] : []);
        // These reads have no button, so the stop is opened afresh with working reads, still
        // without null members, before the final comparison.
        await open(WIDE_ENGLISH, { withoutNulls: true });
      }
      await expectWhole();
    });
  });
}

test("the session, the venues and the flags fail one after the other, and the page still comes", async ({
  context,
  page: door,
}) => {
  await signIn(door, OWNER, "/health");
  const page = await visitor(context);
  // The pattern fits only an empty path, so the reads spared above fail here as well, and each
  // round of retries uncovers the next.
  await visit(page, "/b2b/team", WIDE_ENGLISH, { failingBut: "^$" });
  await expectFlawless(page, WIDE_ENGLISH);
  await retryAll(page);
  await expect(page.getByRole("main")).toContainText("erlan@tamyz.example");
});
