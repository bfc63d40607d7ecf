/*
 * Checks the page that ties a venue's bookings to a Telegram group, with the group's side played
 * by the sandbox: a test reports that a link was used, has expired or that the bot was removed,
 * and the page has to find out. Addresses at t.me are answered locally, so nothing depends on the
 * real service. Beyond what is on the screen, the tests compare the log of writes, in order, to
 * show that a double press or a lost answer sent neither too much nor too little.
 */
import type { Page } from "@playwright/test";
import { vorodazeTelegramCopy } from "../../../account/telegram/vorodazeTelegramCopy";
import type { Sandbox } from "../../sandbox";
import { expect, signIn, test, WIDTHS } from "../fixture";

const VENUE = "a1c30000-5b1e-4c7a-9d20-000000000001";
const PAGE = `/b2b/telegram?placeId=${VENUE}`;
const API = `/api/v1/b2b/places/${VENUE}/telegram`;
const LOCALES = ["ru", "kk", "en"] as const;
const texts = vorodazeTelegramCopy.ru;

type Backend = Pick<Sandbox, "act" | "requests">;

const inTelegram = (sandbox: Backend, outcome: "connected" | "expired" | "removed") =>
  sandbox.act("telegram", { place_id: VENUE, outcome });

/**
 * Lists the changes sent to this venue's Telegram address, in order and without reads. The common
 * prefix is cut off: a POST to the address ending in /link becomes "POST /link", and a DELETE of
 * the address itself leaves "DELETE " with an empty rest, which trim shortens to "DELETE".
 */
async function writes(sandbox: Backend): Promise<string[]> {
  const calls = await sandbox.requests();
  return calls
    .filter(({ method, path }) => method !== "GET" && path.startsWith(API))
    .map(({ method, path }) => `${method} ${path.slice(API.length)}`.trim());
}

/** The backend does it, and the browser never hears of it. */
async function loseAnswer(page: Page, method: string, path: string) {
  let lost = false;
  await page.route(`**${API}${path}`, async (route) => {
    // Requests of another method, such as reads of the same address, and all that follow the lost
    // one are passed on untouched.
    if (lost || route.request().method() !== method) return route.fallback();
    // Set before the waiting starts, so that a second request arriving meanwhile is not lost as
    // well.
    lost = true;
    // Fetching carries the request out on the backend; the abort after it keeps the answer from
    // the page.
    await route.fetch();
    await route.abort();
  });
}

async function connect(page: Page, sandbox: Backend) {
  await page.getByTestId("telegram-connect").click();
  // The outcome is reported only once the page is waiting, that is, after it has asked for a link.
  await expect(page.getByTestId("telegram-waiting")).toBeVisible();
  // The press has opened Telegram in another tab, so the page is brought back to the front before
  // it is expected to notice anything.
  await page.bringToFront();
  await inTelegram(sandbox, "connected");
  await expect(page.getByTestId("telegram-connected")).toBeVisible();
}

// Set on the context and not on the page, so that it also covers the tabs that the page opens.
test.beforeEach(({ context }) => context.route(/t\.me/, (route) => route.fulfill({ body: "Telegram" })));

WIDTHS.forEach((viewport, index) => {
  const locale = LOCALES[index] ?? "ru";
  test(`a manager connects the team's group and disconnects it (${viewport.width}, ${locale})`, async ({
    page,
    sandbox,
  }) => {
    const copy = vorodazeTelegramCopy[locale];
    const notice = page.getByTestId("telegram-notice");
    await page.setViewportSize(viewport);
    await signIn(page, "erlan@tamyz.example", "/b2b/restaurant");
    await page.getByRole("radio", { name: copy.langNames[locale] }).click();
    await page.getByTestId("vorodaze-telegram-row").click();

    // The wait starts before the press, because a popup that opens sooner would be missed. It is
    // awaited only after the page shows that it is waiting.
    const opened = page.waitForEvent("popup");
    await page.getByTestId("telegram-connect").dblclick();
    await expect(page.getByTestId("telegram-waiting")).toBeVisible();
    expect((await opened).url()).toMatch(/^https:\/\/t\.me\/.+startgroup=/);
    await page.bringToFront();
    // The QR code is expected only from a width of 1024 on.
    await expect(page.getByRole("img", { name: copy.qrLabel })).toHaveCount(viewport.width < 1024 ? 0 : 1);
    await inTelegram(sandbox, "connected");
    await expect(notice).toContainText(copy.connectedNow);
    await expect(page.getByTestId(`telegram-language-${locale}`)).toBeChecked();

    await page.getByTestId("telegram-test").click();
    await expect(notice).toContainText(copy.tested);
    // Choosing the language that is already set must send nothing: the log below holds a single
    // PUT, the one for the other language.
    await page.getByTestId(`telegram-language-${locale}`).click();
    const other = locale === "ru" ? "en" : "ru";
    await page.getByTestId(`telegram-language-${other}`).click();
    await expect(notice).toContainText(copy.languageSet(copy.langNames[other]));
    await expect(page.getByTestId(`telegram-language-${other}`)).toBeChecked();

    await page.getByTestId("telegram-disconnect").click();
    // Leaving the dialog with Escape must change nothing. The single DELETE in the log comes from
    // the double press on yes further down.
    await page.keyboard.press("Escape");
    await expect(page.getByTestId("telegram-disconnect-dialog")).toBeHidden();
    await page.getByTestId("telegram-disconnect").click();
    await page.getByTestId("telegram-disconnect-yes").dblclick();
    await expect(notice).toContainText(copy.disconnected);
    await expect(page.getByTestId("telegram-start")).toBeVisible();
    expect(await writes(sandbox)).toEqual(["POST /link", "POST /test", "PUT /language", "DELETE"]);

    await page.getByTestId("vorodaze-back").click();
    await expect(page.getByTestId("vorodaze-telegram-row-state")).toBeVisible();
  });
});

test("a link that expires or is cancelled leaves the group of before; a failed read in between changes nothing", async ({
  page,
  sandbox,
}) => {
  await signIn(page, "aliya@tamyz.example", PAGE);
  await connect(page, sandbox);
  const waiting = page.getByTestId("telegram-waiting");

  await page.getByTestId("telegram-change").click();
  await expect(waiting).toBeVisible();
  await page.bringToFront();
  // One read fails while the link is still open. The page has to say so and go on waiting, not
  // take the link for ended.
  await sandbox.fault({ path: API, method: "GET", times: 1, status: 500 });
  await expect(page.getByRole("alert")).toHaveText(texts.loadError);
  await expect(waiting).toBeVisible();
  await inTelegram(sandbox, "expired");
  await expect(page.getByTestId("telegram-expired")).toBeVisible();
  // An expired link only ends the attempt to change the group; the group connected before stays.
  await expect(page.getByTestId("telegram-connected")).toBeVisible();

  await page.getByTestId("telegram-change").click();
  await expect(page.getByTestId("telegram-expired")).toBeHidden();
  await page.bringToFront();
  // The page reads the ended link before it hears that the link was cancelled.
  await sandbox.fault({ path: `${API}/link`, method: "DELETE", times: 1, delay_ms: 2500 });
  await page.getByTestId("telegram-cancel").click();
  await expect(page.getByTestId("telegram-notice")).toContainText(texts.cancelled);
  await expect(page.getByTestId("telegram-expired")).toBeHidden();
  await expect(page.getByTestId("telegram-connected")).toBeVisible();
});

test("after a lost answer the page shows what has really happened", async ({ page, sandbox }) => {
  await signIn(page, "aliya@tamyz.example", PAGE);
  const notice = page.getByTestId("telegram-notice");
  // The backend has made this link although the page reports a failure, so connecting afterwards
  // asks for another. That is why the log ends up with two POST /link.
  await loseAnswer(page, "POST", "/link");
  await page.getByTestId("telegram-connect").click();
  await expect(notice).toContainText(texts.errors.offline);
  await connect(page, sandbox);

  await loseAnswer(page, "PUT", "/language");
  await page.getByTestId("telegram-language-kk").click();
  await expect(notice).toContainText(texts.errors.offline);
  // The error and the new choice stand side by side: the answer was lost, yet the change was made,
  // and the page must show the state that the backend holds.
  await expect(page.getByTestId("telegram-language-kk")).toBeChecked();

  await loseAnswer(page, "DELETE", "");
  await page.getByTestId("telegram-disconnect").click();
  await page.getByTestId("telegram-disconnect-yes").click();
  await expect(page.getByTestId("telegram-disconnect-dialog")).toBeHidden();
  await expect(page.getByTestId("telegram-start")).toBeVisible();
  // One PUT and one DELETE: the page learned their outcome without sending them again.
  expect(await writes(sandbox)).toEqual(["POST /link", "POST /link", "PUT /language", "DELETE"]);
});

test("a removed bot is noticed and connected again; a hostess sees the state and changes nothing", async ({
  page,
  sandbox,
  browser,
  baseURL,
}) => {
  await signIn(page, "aliya@tamyz.example", PAGE);
  await connect(page, sandbox);
  await inTelegram(sandbox, "removed");
  // The removal has happened on Telegram's side only; this press has to bring it to light.
  await page.getByTestId("telegram-test").click();
  await expect(page.getByTestId("telegram-notice")).toContainText(texts.errors.notConnected);
  await expect(page.getByTestId("telegram-removed")).toContainText("Тамыз");
  await expect(page.getByTestId("telegram-connect")).toHaveText(texts.reconnect);
  await connect(page, sandbox);
  await expect(page.getByTestId("telegram-removed")).toBeHidden();

  // A page opened straight from the browser gets a context of its own, so the hostess signs in
  // beside the owner and not in the owner's place.
  const hostess = await browser.newPage({ baseURL });
  await signIn(hostess, "dana@tamyz.example", PAGE);
  await expect(hostess.getByTestId("telegram-connected")).toContainText(texts.hostessNote);
  // Counted inside the Telegram page only, since the navigation around it may have buttons of its
  // own.
  await expect(hostess.getByTestId("telegram-page").getByRole("button")).toHaveCount(0);
  await expect(hostess.getByTestId("telegram-page").getByRole("radio")).toHaveCount(0);
  await hostess.close();
});
