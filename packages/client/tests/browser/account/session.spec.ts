/*
 * Drives the partner's pages in a browser while the session behind them ends, returns or changes
 * hands, and checks what stays on the screen. The tests sign in through the shared fixture and
 * change the server's side through the sandbox, by ending the owner's sessions or by editing an
 * account of its world in place. The page then finds out by a moved clock, by a press, or by
 * coming back into view. The last three tests play the browser's page cache: they dispatch
 * pagehide and pageshow by hand, two of them with the page's own messages swallowed on the way.
 */
import type { Locator, Page } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { vorodazeTeamCopy } from "../../../account/team/vorodazeTeamCopy";
import { posTablesCopy } from "../../../bookings/pos/posTablesCopy";
import type { VorodazeBooking } from "../../../core/api/bookings";
import { posCopy } from "../../../pos/connection/posCopy";
import { PASSWORD } from "../../sandbox";
import { button, field } from "../controls";
import { type BrowserSandbox, expect, expectSound, signIn, test } from "../fixture";
import { lookAway, setReachable } from "../network";

const OWNER = "aliya@tamyz.example";
const POS_PAGE = `/b2b/pos/${FIRST_PLACE}`;
const ru = vorodazeTeamCopy.ru;
const pos = posCopy.ru;
const names = posTablesCopy.ru;

/**
 * Hands out the account found in the sandbox's world, which the test of roles below changes by
 * assigning to its fields. An unknown email throws here, so a mistyped address does not surface
 * later as a puzzling undefined.
 */
const accountOf = ({ world }: BrowserSandbox, email: string) => {
  const account = world.accounts.find((each) => each.email === email);
  if (!account) throw new Error(`No account of ${email}`);
  return account;
};

const endSessions = (sandbox: BrowserSandbox) =>
  sandbox.act("end-sessions", { account_id: accountOf(sandbox, OWNER).id });

const nameField = (page: Page) => field(page, ru.name);
const signInButton = (page: Page) => button(page, "Войти в кабинет");

async function startInvitation(page: Page) {
  await signIn(page, OWNER, "/b2b/team");
  await button(page, ru.invite).click();
  await nameField(page).fill("Сауле");
}

test("a session that ends under a form: the same account goes on typing, another one starts afresh", async ({
  page,
  sandbox,
}) => {
  await startInvitation(page);
  await endSessions(sandbox);
  // Only the page's clock moves. Within these eight seconds the page must notice by itself that
  // its session is gone and offer the sign-in button pressed below.
  await page.clock.runFor(8_000);
  // With times: 1 only the first check of the session breaks. The first press therefore ends at
  // the offer to check again, and the second press gets through to the sign-in form.
  await page.route("**/partner/session", (route) => route.abort(), { times: 1 });
  await signInButton(page).click();
  await button(page, "Проверить вход ещё раз").click();
  await expect(field(page, "Email")).toHaveValue(OWNER);
  await expectSound(page);
  // The test has focused no field, so these letters land in the password only if the form, with
  // the email already filled in, has put the focus there.
  await page.keyboard.type("not-mine");
  await page.keyboard.press("Enter");
  await expect(page.getByRole("alert").last()).toHaveText("Неверный email или пароль");
  await field(page, "Пароль").fill(PASSWORD);
  await page.keyboard.press("Enter");
  // The text typed before the session ended must still be there, because the same account has
  // signed in again.
  await expect(nameField(page)).toHaveValue("Сауле");
  await expect(nameField(page)).toBeVisible();

  await endSessions(sandbox);
  await page.clock.runFor(8_000);
  await signInButton(page).click();
  await field(page, "Email").fill("marat@meiram.example");
  await field(page, "Пароль").fill(PASSWORD);
  await page.keyboard.press("Enter");
  await expect(button(page, ru.invite)).toBeVisible();
  // A count of zero asks for more than hidden: nothing of the first account's form may remain in
  // the document for the second one.
  await expect(nameField(page)).toHaveCount(0);
});

/**
 * One row for each kind of change. The button named by open, if there is one, is pressed first to
 * bring up the control; press then finds the control that sends the change. Only the first row
 * uses the order's code.
 */
const WRITES: { name: string; address: string; open?: string; press: (page: Page, order: string) => Locator }[] = [
  { name: "an order", address: "/b2b/bookings", press: (page, order) => page.getByTestId(`booking-accept-${order}`) },
  { name: "the POS", address: POS_PAGE, open: pos.remove, press: (page) => button(page, pos.confirmRemove) },
  { name: "the POS's tables", address: POS_PAGE, open: names.edit, press: (page) => button(page, names.save) },
  { name: "the team's group", address: "/b2b/telegram", press: (page) => page.getByTestId("telegram-connect") },
  { name: "a dish", address: "/b2b/menu", press: (page) => page.getByRole("switch").first() },
];

for (const { name, address, open, press } of WRITES) {
  test(`after signing in again nothing says that the session has ended: ${name}`, async ({ page, sandbox }) => {
    const order = await sandbox.act<VorodazeBooking>("booking", { kind: "takeaway", catalog_preorder: {} });
    await page.setViewportSize({ width: 390, height: 1600 });
    await signIn(page, OWNER, address);
    if (open) await button(page, open).click();
    const control = press(page, order.code);
    await expect(control).toBeVisible();
    // The session ends once the control is on the screen, and the clock is not run forward here,
    // so it is the press that has to meet the ended session.
    await endSessions(sandbox);
    await control.click();
    await expect(page.getByTestId("vorodaze-page")).toBeHidden();
    await signInButton(page).click();
    await field(page, "Пароль").fill(PASSWORD);
    await page.keyboard.press("Enter");
    await expect(page.getByTestId("vorodaze-page")).toBeVisible();
    // A refusal shown for the failed press must not outlive the new sign-in. The pattern ignores
    // case, so it also finds the word at the start of a sentence.
    await expect(page.getByText(/войдите/i)).toHaveCount(0);
  });
}

test("of two tabs whose session has ended the second goes on with the session that the first has begun", async ({
  page,
  context,
  sandbox,
}) => {
  // A page of the same context shares its cookies with the first tab, which is what lets a session
  // begun in one serve the other.
  const second = await context.newPage();
  for (const tab of [page, second]) {
    await signIn(tab, OWNER, "/b2b/restaurant");
    await expect(tab.getByTestId("vorodaze-page")).toBeVisible();
  }
  await endSessions(sandbox);
  for (const tab of [page, second]) {
    await tab.clock.runFor(8_000);
    await expect(signInButton(tab)).toBeVisible();
  }
  await signInButton(page).click();
  await field(page, "Пароль").fill(PASSWORD);
  await page.keyboard.press("Enter");
  await expect(page.getByTestId("vorodaze-page")).toBeVisible();
  // No password is typed in this tab: the press alone must find the session that the first tab has
  // begun.
  await signInButton(second).click();
  await expect(second.getByTestId("vorodaze-page")).toBeVisible();
  // The reload shows that the first tab's session still holds after the second tab has gone on
  // with it.
  await page.reload();
  await expect(page.getByTestId("vorodaze-page")).toBeVisible();
});

test("who comes back to the page has the role and the venues of by now", async ({ page, sandbox }) => {
  await signIn(page, "dana@tamyz.example", "/b2b/restaurant");
  await expect(page.getByTestId("vorodaze-nav-bookings")).toBeVisible();
  await expect(page.getByTestId("vorodaze-nav-menu")).toHaveCount(0);
  // The role changes behind the open page with no new sign-in. Coming back after a minute away has
  // to be enough for the menu to appear.
  accountOf(sandbox, "dana@tamyz.example").venue_role = "manager";
  await lookAway(page, 60_000);
  await expect(page.getByTestId("vorodaze-nav-menu")).toBeVisible();

  await signIn(page, "gulnara@oris.example", "/b2b/restaurant");
  await expect(page.getByText("Нет привязанных заведений")).toBeVisible();
  // The spread gives this account a list of its own, so the two accounts do not share one array.
  accountOf(sandbox, "gulnara@oris.example").place_ids = [...accountOf(sandbox, OWNER).place_ids];
  await lookAway(page, 60_000);
  await expect(page.getByTestId("vorodaze-page")).toBeVisible();
});

test("a page that the browser has kept shows nothing before its session is checked", async ({ page }) => {
  // The browser under test keeps no pages itself.
  const pageIs = (event: "pagehide" | "pageshow") =>
    page.evaluate((type) => {
      // The callback runs in the browser and can't see the test's variables, so the event's name
      // is passed in as an argument. The persisted flag marks the page as one that goes into the
      // cache or comes out of it.
      window.dispatchEvent(new PageTransitionEvent(type, { persisted: true }));
    }, event);
  await startInvitation(page);
  await pageIs("pagehide");
  await expect(nameField(page)).toBeHidden();
  // The network goes before the page returns, so its check can't finish. Until it does, the page
  // may show the alert but none of its content.
  await setReachable(page, false);
  await pageIs("pageshow");
  await expect(page.getByTestId("session-alert-area")).toBeVisible();
  await expect(page.getByTestId("vorodaze-page")).toBeHidden();
  await setReachable(page, true);
  await expect(nameField(page)).toBeVisible();
  await expect(nameField(page)).toHaveValue("Сауле");

  await pageIs("pagehide");
  // This time the check can be made and finds no session, so the page must leave for the login
  // instead of showing the form again.
  await page.context().clearCookies();
  await pageIs("pageshow");
  await expect(page).toHaveURL(/\/login/);
  await expect(page.getByTestId("vorodaze-page")).toHaveCount(0);
});

test("a page that the browser has kept is drawn again, though it lost the messages that it sent itself when it was left", async ({
  page,
}) => {
  await signIn(page, OWNER);
  await expect(page).toHaveURL(/b2b\/home/);
  await page.waitForLoadState("networkidle");
  // As Firefox does.
  await page.evaluate(async () => {
    const { postMessage } = MessagePort.prototype;
    // Whatever the page posts to itself while it is being left now vanishes. The real method is
    // back before pageshow, so drawing has to start again from that event.
    MessagePort.prototype.postMessage = () => {};
    window.dispatchEvent(new PageTransitionEvent("pagehide", { persisted: true }));
    await Promise.resolve(); // React begins to draw
    MessagePort.prototype.postMessage = postMessage;
    window.dispatchEvent(new PageTransitionEvent("pageshow", { persisted: true }));
  });
  await expect(page.getByTestId("vorodaze-page")).toBeVisible();
});

test("a page that was left in the middle of a drawing, and never draws again, is loaded anew", async ({ page }) => {
  await signIn(page, OWNER, "/b2b/restaurant");
  await expect(page.getByTestId("vorodaze-page")).toBeVisible();
  await page.evaluate(async () => {
    const { postMessage } = MessagePort.prototype;
    // Settles when React's first message has been swallowed, which means that a drawing was asked
    // for and will not run. Other messages are passed on with their own port as this, so the
    // test's clock keeps working.
    const lost = new Promise<void>((resolve) => {
      // React's messages are null. The test's clock sends itself some too.
      MessagePort.prototype.postMessage = function (message: unknown) {
        if (message === null) resolve();
        else postMessage.call(this, message);
      };
    });
    document.querySelector<HTMLElement>("[data-testid=vorodaze-nav-menu]")?.click();
    await lost;
    // A mark on this very document. A freshly loaded one lacks it, so its absence below proves a
    // reload and not merely another drawing.
    document.documentElement.dataset.left = "";
    window.dispatchEvent(new PageTransitionEvent("pagehide", { persisted: true }));
    MessagePort.prototype.postMessage = postMessage;
    window.dispatchEvent(new PageTransitionEvent("pageshow", { persisted: true }));
  });
  await expect(page.locator("html[data-left]")).toHaveCount(0);
  await expect(page.getByTestId("vorodaze-page")).toBeVisible();
});
