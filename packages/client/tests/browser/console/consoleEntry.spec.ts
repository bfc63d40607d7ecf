/*
 * Takes the staff console through its whole life in a browser: enrolling a passkey, opening the
 * mode with password and key, working in the tabs, and losing the mode through idling, leaving,
 * revoking or an ended session. The first two tests walk through enrolment step by step, while
 * those about an already open console start from `openConsole`. Virtual authenticators stand for
 * the devices, and faults or lost answers are staged just before the click they should hit. Most
 * expected texts come from `ru`, the console's own copy, so rewording it there does not break the
 * checks.
 */
import { manageCopy } from "../../../console/copy/manageCopy";
import { PASSWORD } from "../../sandbox";
import { expect, expectSound, signIn, test } from "../fixture";
import { lookAway, loseAnswer } from "../network";
import {
  addAuthenticator,
  beginEnrollment,
  chip,
  confirm,
  MANAGE,
  notice,
  openConsole,
  openMode,
  openTab,
  STAFF,
  sentTo,
} from "./consoleMode";

const { ru } = manageCopy;

test("the staff enrol, open the mode, reload, idle out, open again and leave", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  const device = await addAuthenticator(page);
  await signIn(page, STAFF, "/b2b/bookings");
  await page.getByTestId("manage-entry").click();
  // The first three letters are Cyrillic lookalikes, so the hint about Latin letters is expected
  // after the one about the format.
  await beginEnrollment(page, "АВСDE-FGH0J-KMNPQ-RSTVW");
  await expect(page.getByRole("alert")).toHaveText(`${ru.codeFormat} ${ru.codeLatin}`);
  await expectSound(page);
  await beginEnrollment(page, " abcde fghoj kmnpq rstvw ");
  // The device now refuses its owner's check, so creating the key fails as cancelled. The form
  // must survive that, since the next attempt clicks create again without refilling anything.
  await device.verifies(false);
  await page.getByTestId("manage-enroll-create").click();
  await expect(page.getByRole("alert")).toHaveText(ru.passkey.cancelled);
  await device.verifies(true);
  await page.getByTestId("manage-enroll-create").click();
  await expect(page.getByText(ru.keyAdded("MacBook"))).toBeVisible();
  // One entry in all: neither the malformed code nor the cancelled attempt was sent. The outer
  // blanks are gone, while the inner ones and the lower case go out as typed.
  expect(await sentTo(sandbox, "/keys/enrollment")).toMatchObject([{ code: "abcde fghoj kmnpq rstvw" }]);

  // A wrong password still leads to the key step, and the refusal is expected after the key has
  // been used.
  await page.getByTestId("manage-open-password").fill("wrong");
  await page.keyboard.press("Enter");
  await page.getByTestId("manage-open-key").click();
  await expect(page.getByRole("alert")).toHaveText(ru.errors.verification);
  await expectSound(page);
  await openMode(page);
  await page.reload();
  await expect(page.getByTestId("manage-open")).toContainText(/Открыт до 17:0\d/);

  await page
    .getByTestId(/^manage-content-open-/)
    .first()
    .click();
  await page.getByTestId("manage-content-note").fill("Черновик причины");
  // The latest such request is taken because the page has been reloaded since the mode was opened.
  // Its token must not turn up in storage, the address or the cookies that scripts can read.
  const token = (await sandbox.requests()).findLast(({ path }) => path.includes("content-requests"))?.headers[
    "x-manage-csrf-token"
  ];
  expect(
    await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, location.href, document.cookie])),
  ).not.toContain(token);
  // Who only looks in again does not keep the mode open.
  await lookAway(page, 300_000);
  // Five minutes away and 5:01 more make 10:01 without real work. If looking in again counted as
  // work, just 5:01 would have passed.
  await page.clock.fastForward("05:01");
  await expect(page.getByRole("alert")).toHaveText(ru.closed);

  // Matching the end of the path counts reads of the list and leaves out longer paths below it.
  // Reopening must load the list exactly once, and the draft note typed before the closing must be
  // gone.
  const lists = async () => (await sandbox.requests()).filter(({ path }) => path.endsWith("/content-requests")).length;
  const before = await lists();
  await openMode(page);
  await page
    .getByTestId(/^manage-content-open-/)
    .first()
    .click();
  await expect(page.getByTestId("manage-content-note")).toHaveValue("");
  expect(await lists()).toBe(before + 1);
  // The first attempt to leave fails and must say so; the fault is then used up and the second
  // succeeds. The reload afterwards shows that the mode has ended for the backend too, not just on
  // the screen.
  await sandbox.fault({ path: `${MANAGE}/session`, method: "DELETE", times: 1, status: 500 });
  await page.getByTestId("manage-leave").click();
  await expect(page.getByRole("alert")).toHaveText(ru.errors.failed);
  await page.getByTestId("manage-leave").click();
  await expect(page.getByTestId("manage-opening")).toBeVisible();
  await expect(page.getByRole("alert")).toBeHidden();
  await page.reload();
  await expect(page.getByTestId("manage-opening")).toBeVisible();
});

test("a key whose answer got lost is found, a second one is added, and revoking one signs out", async ({ page }) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  const first = await addAuthenticator(page);
  await signIn(page, STAFF, "/b2b/manage");
  await beginEnrollment(page);
  // The key is stored although the page never hears of it, so `openMode` can use it straight away.
  await loseAnswer(page, `**${MANAGE}/keys`);
  await page.getByTestId("manage-enroll-create").click();
  await openMode(page);
  await openTab(page, "keys");
  await expect(page.getByRole("heading", { name: "MacBook" })).toBeVisible();
  // A sole key offers no revoke button.
  await expect(page.getByTestId(/^manage-key-revoke-/)).toHaveCount(0);

  await confirm(page, "manage-key-add");
  await page.getByTestId("manage-key-name").fill("Брелок");
  await page.getByTestId("manage-key-create").click();
  // The first device already holds a key for this account and refuses another. The name typed
  // survives the refusal, but a new confirmation is needed before the next try.
  await expect(page.getByRole("alert")).toHaveText(ru.passkey.exists);
  await confirm(page, "manage-key-add");
  await expect(page.getByTestId("manage-key-name")).toHaveValue("Брелок");
  await expectSound(page);
  // With the first device out, the usb one has to answer.
  await first.unplug();
  await addAuthenticator(page, "usb");
  await loseAnswer(page, `**${MANAGE}/keys`);
  await page.getByTestId("manage-key-create").click();
  await expect(page.getByRole("alert")).toHaveText(ru.errors.failed);

  // This button is itself proof that the second key was stored despite the lost answer, since a
  // sole key has none. The first device is unplugged, so the second key confirms the revoking of
  // the first.
  await page.getByRole("button", { name: ru.revokeKey("MacBook") }).click();
  await page.getByRole("button", { name: ru.confirmWithKey }).click();
  await expect(page.getByLabel("Email")).toBeVisible();
  await expect(page).toHaveURL(/\/login$/);
});

test("a failed status read hides the open mode and gives it back as it was", async ({ page, sandbox }) => {
  const first = await openConsole(page, "keys");
  await confirm(page, "manage-key-add");
  await page.getByTestId("manage-key-name").fill(" Брелок ");
  await first.unplug();
  await addAuthenticator(page, "usb");
  // The key gets created, but the status read that follows fails. The notice about the new key
  // must wait behind the error and appear after the retry.
  await sandbox.fault({ path: `${MANAGE}/status`, times: 1, status: 500 });
  await page.getByTestId("manage-key-create").click();
  await expect(page.getByRole("alert")).toHaveText(ru.loadError);
  await expect(page.getByTestId("manage-open")).toBeHidden();
  await page.getByRole("button", { name: ru.retry }).click();
  await expect(notice(page)).toContainText(ru.keyAdded("Брелок"));
});

test("a session that the backend has ended closes the mode; an ended sign-in leads to the sign-in page", async ({
  page,
  sandbox,
}) => {
  await openConsole(page);
  // Moves the sandbox's time by 10:01. The page learns that its session is over from the next
  // request, which opening a tab triggers.
  await sandbox.act("advance-clock", { ms: 601_000 });
  await openTab(page, "claims");
  await expect(page.getByRole("alert")).toHaveText(ru.closed);
  await openMode(page);
  await openTab(page, "claims");
  // This 401 is staged for one request while the sign-in itself still stands. Once the account's
  // sessions are really ended, the retry leads to the sign-in page.
  await sandbox.fault({ path: `${MANAGE}/claims`, times: 1, status: 401 });
  await chip(page, "rejected");
  await expect(page.getByRole("alert")).toHaveText(ru.signedOut);
  await sandbox.act("end-sessions", { account_id: sandbox.world.accounts.find(({ email }) => email === STAFF)?.id });
  await page.getByRole("button", { name: ru.retry }).click();
  await expect(page.getByLabel("Email")).toBeVisible();
  await expect(page).toHaveURL(/\/login$/);
});

test("a passkey that answers when another account has signed in confirms nothing", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openConsole(page, "campaigns");
  // Holds back the passkey's answer until the test calls `window.touched()`. It has to be
  // installed after `openConsole`, whose own use of the key would otherwise hang. The `bind` is
  // needed because the browser's `get` fails when called without its owner object.
  await page.evaluate(() => {
    const get = navigator.credentials.get.bind(navigator.credentials);
    navigator.credentials.get = async (options) => {
      const credential = await get(options);
      await new Promise((touched) => Object.assign(window, { touched }));
      return credential;
    };
  });
  await page.getByTestId(/^manage-campaign-activate-/).click();
  await page.getByRole("button", { name: ru.confirmWithKey }).click();
  // `touched` appears once the real credential has been obtained, so from here on the answer
  // exists but has not reached the page.
  await page.waitForFunction("window.touched !== undefined");
  // The lookahead skips the button that merely leaves the mode.
  await page.getByRole("button", { name: /^Выйти(?! из режима)/ }).click();
  await page.getByLabel("Email").fill("dana@tamyz.example");
  await page.getByLabel("Пароль", { exact: true }).fill(PASSWORD);
  await page.keyboard.press("Enter");
  await expect(page).toHaveURL(/\/b2b\/bookings/);
  await page.evaluate("touched()");
  await expectSound(page);
  expect(await sentTo(sandbox, "/activate")).toEqual([]);
});

/**
 * Beginnings of the action buttons' test ids, without "manage-". "low" offers these, and "high"
 * adds the risky ones below. A new action must be put in one of the lists, or the level tests will
 * not notice it.
 */
const PLAIN = [
  "content-reject",
  "report-dismiss",
  "review-publish",
  "review-reject-open",
  "campaign-decline",
  "claim-reject",
];
const RISKY = [
  "content-publish",
  "report-hide",
  "report-ban",
  "report-rename",
  "review-block",
  "campaign-activate",
  "manager-invite",
  "manager-remove",
  "claim-approve",
  "till-rollback",
];

for (const [level, expected] of [
  ["read", []],
  ["low", PLAIN],
  ["high", [...PLAIN, ...RISKY]],
] as const) {
  test(`the level "${level}" offers its own actions and no others`, async ({ page, sandbox }) => {
    const groups = Object.fromEntries(Object.keys(sandbox.world.console.terms.groups).map((group) => [group, level]));
    await sandbox.act("manage-session", { groups });
    await openConsole(page);
    const offered = new Set<string>();
    // Counting does not wait, so a card has to be visible first; otherwise an action not yet drawn
    // would pass for one not offered.
    const look = async (card: RegExp) => {
      await expect(page.getByTestId(card).first()).toBeVisible();
      for (const action of [...PLAIN, ...RISKY]) {
        if (await page.getByTestId(new RegExp(`^manage-${action}`)).count()) offered.add(action);
      }
    };
    await page
      .getByTestId(/^manage-content-open-/)
      .first()
      .click();
    await look(/^manage-content-detail/);
    for (const [tab, card] of Object.entries({
      reports: /^manage-report-/,
      reviews: /^manage-review-review-/,
      campaigns: /^manage-campaign-/,
      access: /^manage-manager-/,
      claims: /^manage-claim-/,
    })) {
      await openTab(page, tab);
      await look(card);
    }
    await openTab(page, "till");
    await chip(page, "publications");
    await look(/^manage-till-publication-/);
    // Comparing whole sets catches a missing action as well as one too many.
    expect(offered).toEqual(new Set(expected));
  });
}

test("with every group off only the passkeys are left", async ({ page, sandbox }) => {
  // Set before the console is opened. The content tab is then gone, so `openConsole` has to be
  // told to go to the keys.
  sandbox.world.console.terms.groups = { content: "off" };
  await openConsole(page, "keys");
  await expect(page.getByTestId(/^manage-tab-/)).toHaveText([ru.sections.keys]);
  await expect(page.getByText(ru.groupOff)).toBeVisible();
});

test("an account that is no admin lands on the bookings", async ({ page }) => {
  await signIn(page, "aliya@tamyz.example", "/b2b/manage");
  await expect(page).toHaveURL(/\/b2b\/bookings/);
});

test("a browser without passkeys shows the note, unless the status has failed", async ({ page, sandbox }) => {
  // Runs ahead of the page's own scripts on every load, so the reloads below lack passkeys too.
  await page.addInitScript(() => Reflect.deleteProperty(window, "PublicKeyCredential"));
  await signIn(page, STAFF, "/b2b/manage");
  await expect(page.getByRole("alert")).toHaveText(ru.unsupported);
  // All three answers carry the same code, so the text has to follow from the HTTP status. Each
  // one must also win over the note about passkeys.
  for (const [status, text] of [
    [404, ru.off],
    [403, ru.forbidden],
    [503, ru.vorodazeOff],
  ] as const) {
    await sandbox.fault({ path: `${MANAGE}/status`, times: 1, status, code: "FEATURE_DISABLED" });
    await page.reload();
    await expect(page.getByRole("alert")).toHaveText(text);
  }
});
