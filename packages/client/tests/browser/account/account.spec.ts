/*
 * Drives the account pages in a browser against the sandbox: sign-in with a second step,
 * invitations, two-step setup, password changes and sessions shared by tabs. The server's side is
 * steered from outside the page, with sandbox.act for its state, sandbox.fault for single
 * failures, and page.route where one answer has to be held or replaced. Such a fault or route must
 * be in place before the step that meets it. Several tests end by reading the requests the sandbox
 * received, since the page alone would not show that a double click was sent twice.
 */
import type { Page, Route } from "@playwright/test";
import type { VorodazeBooking } from "../../../core/api/bookings";
import type { IssuedInvite, TeamView } from "../../../core/api/team";
import { PASSWORD } from "../../sandbox";
import { button } from "../controls";
import { expect, expectSound, signIn, signInByForm, test, WIDTHS } from "../fixture";
import { loseAnswer } from "../network";

const OWNER = "aliya@tamyz.example";
const FRESH = "vK9#mr2Lq";
const SECURITY = "/login?next=%2Fb2b%2Fsecurity";

const alert = (page: Page) => page.getByRole("alert");

/** The team as its owner changes it meanwhile, on another device. */
async function ownersTeam(url: string) {
  const send = (path: string, headers: Record<string, string>, body?: object) =>
    fetch(url + path, {
      method: body ? "POST" : "GET",
      headers: { ...headers, "Content-Type": "application/json" },
      body: body && JSON.stringify(body),
    });
  // Signs in from Node and not in the browser, so the page under test does not get the owner's
  // cookie. Of set-cookie only the part before the first semicolon is sent back; the CSRF token
  // comes from the body.
  const login = await send("/api/v1/portal/partner/login", {}, { email: OWNER, password: PASSWORD });
  const headers = {
    Cookie: login.headers.get("set-cookie")?.split(";")[0] ?? "",
    "X-CSRF-Token": (await login.json()).csrf_token,
  };
  // Each call has a key of its own, so asking twice for a link to the same member counts as two
  // requests and not as a repeat of the first.
  const link = async (path: string, body: object): Promise<IssuedInvite> =>
    (await send(`/api/v1/b2b/team/${path}`, { ...headers, "Idempotency-Key": crypto.randomUUID() }, body)).json();
  // Read once, so newLink knows the members of this moment and not those invited later.
  const { members }: TeamView = await (await send("/api/v1/b2b/team", headers)).json();
  return {
    invite: (email: string) =>
      link("invites", { name: "Жанар", email, venue_role: "manager", place_ids: members[0]?.place_ids }),
    newLink: (email: string) => link(`${members.find((member) => member.email === email)?.id}/invite`, {}),
  };
}

/**
 * Takes only the hash from the link, so the page opens under the test's own base address whatever
 * host the link names. Nothing is sent yet: the focus stays in the second field, and a following
 * Enter submits the form.
 */
async function choosePassword(page: Page, link: IssuedInvite["invite"], password = FRESH) {
  await page.goto(`/invite${new URL(link.url).hash}`);
  await page.getByLabel("Новый пароль").fill(password);
  await page.getByLabel("Повторите пароль").fill(password);
}

// Without the reports an owner lands in the inbox.
test.beforeEach(({ sandbox }) => sandbox.act("features", { analytics: false }));

test("a sign-in with a code: wrong ones until the tries are used up, then a backup code, and on to the page asked for", async ({
  page,
  sandbox,
}) => {
  await signInByForm(page, "arman@tamyz.example", SECURITY);
  const code = page.getByLabel("Код из приложения");
  await code.fill("000000");
  await code.press("Enter");
  await expect(alert(page)).toContainText("Осталось попыток: 4.");
  // The wrong code above left 4 tries. These four leave 3, 2, 1 and none, when the text ends by
  // asking for a new code. As each round ends differently, the check cannot pass on the alert of
  // the round before.
  for (const left of ["3", "2", "1", "новый код."]) {
    await expect(code).toBeFocused();
    await code.fill("000000");
    await code.press("Enter");
    await expect(alert(page)).toHaveText(new RegExp(`${left}\\.?$`));
  }
  // Other tests get through with this code. Here the tries are used up, so it must lead back to
  // the password.
  await code.fill("123456");
  await code.press("Enter");
  await expect(alert(page)).toContainText("Войдите заново");
  await expect(code).toBeHidden();

  await button(page, "Войти заново").click();
  await expect(page.getByLabel("Email")).toHaveValue("arman@tamyz.example");
  await expect(page.getByLabel("Пароль", { exact: true })).toBeFocused();
  await page.keyboard.type(PASSWORD);
  await page.keyboard.press("Enter");
  await button(page, "Нет телефона? Ввести запасной код").click();
  await page.getByLabel("Запасной код").fill("kwmp-72rd");
  await button(page, "Подтвердить").dblclick();
  await expect(page).toHaveURL(/\/b2b\/security\?placeId=/);
  // One wrong code, four in the loop, one too late and one backup code make 7. An eighth would
  // mean that the double click had sent the backup code twice.
  const codes = (await sandbox.requests()).filter(({ path }) => path.endsWith("/login/two-factor"));
  expect(codes).toHaveLength(7);
});

for (const viewport of WIDTHS) {
  test(`an invited person chooses a password and is in, whatever the flags and the probe say (${viewport.width})`, async ({
    page,
    sandbox,
  }) => {
    await page.setViewportSize(viewport);
    const team = await ownersTeam(sandbox.url);
    const { invite } = await team.invite("zhanar@tamyz.example");
    await choosePassword(page, invite, "tavo#2024");
    await expect(page).toHaveURL(/\/invite$/);
    // The token came in the hash. With the address cleaned, the state of the history entry is
    // another place where it could have stayed behind.
    expect(await page.evaluate(() => JSON.stringify(history.state))).not.toContain("token");
    await expect(button(page, "Сохранить пароль и войти")).toBeDisabled();
    // The button is disabled, but Enter in a field still has to bring an alert that says why
    // nothing is sent.
    await page.getByLabel("Повторите пароль").press("Enter");
    await expect(alert(page)).toContainText("Пароль пока не подходит");
    await page.getByLabel("Новый пароль").fill(FRESH);
    await page.getByLabel("Повторите пароль").fill(FRESH);
    await expect(alert(page)).toBeHidden();

    // With these flags the road would lead to another page: read again, they would be found.
    await sandbox.act("features", { analytics: true });
    await sandbox.fault({ path: "/api/v1/b2b/features", times: 1, status: 500 });
    await sandbox.fault({ path: "/health", times: 1, status: 503 });
    // The health probe rests 15,000 ms after a verdict, so 16,000 on the page's clock are enough
    // for the next one. It meets the 503 and raises the banner, and the form must work all the
    // same.
    await page.clock.runFor(16_000);
    await expect(page.getByTestId("offline-banner-area")).toBeVisible();
    await button(page, "Сохранить пароль и войти").dblclick();
    await expect(page).toHaveURL(/\/b2b\/bookings/);
    await page.clock.runFor(16_000);
    await expect(page.getByTestId("vorodaze-page")).toBeVisible();
    const accepted = (await sandbox.requests()).filter(({ path }) => path.endsWith("/partner/invite"));
    expect(accepted).toHaveLength(1);
  });
}

test("a link that was used, has expired or is cut short leads to sign-in; a new one lets a member back in", async ({
  page,
  sandbox,
}) => {
  const team = await ownersTeam(sandbox.url);
  const { invite, member } = await team.newLink("arman@tamyz.example");
  await sandbox.act("invitation", { member_id: member.id });
  await choosePassword(page, invite);
  await page.keyboard.press("Enter");
  await expect(alert(page)).toContainText("Срок ссылки истёк");

  const again = await team.newLink("arman@tamyz.example");
  // The call fails while the link stays usable: the second Enter sends the form as it still
  // stands, without typing, and gets in.
  await sandbox.fault({ path: "/api/v1/portal/partner/invite", times: 1, cut: "before" });
  // From /invite, a link that differs only in its hash would not load the page anew. The detour
  // makes it start afresh.
  await page.goto("/");
  await choosePassword(page, again.invite);
  await page.keyboard.press("Enter");
  await expect(alert(page)).toContainText("Не удалось сохранить пароль");
  await page.keyboard.press("Enter");
  await expect(page).toHaveURL(/\/b2b\/bookings/);

  await page.context().clearCookies();
  await page.goto("/");
  await choosePassword(page, again.invite);
  await page.keyboard.press("Enter");
  await expect(alert(page)).toContainText("Ссылка уже использована");
  await page.goto("/");
  await page.goto("/invite#token=short");
  await expect(alert(page)).toContainText("В ссылке нет кода приглашения");
  await expect(page).toHaveURL(/\/invite$/);
  await button(page, "Войти с паролем").click();
  await expect(page).toHaveURL(/\/login$/);
});

test("two-step sign-in is set up from the QR code to saved backup codes, over a lost answer and a failed re-read", async ({
  page,
  sandbox,
}) => {
  const twoFactor = "/api/v1/b2b/security/two-factor";
  await signIn(page, OWNER, SECURITY);
  await sandbox.fault({ path: `${twoFactor}/setup`, times: 1, status: 422 });
  await button(page, "Включить вход в два шага").click();
  await expect(alert(page)).toHaveText("Не получилось. Повторите попытку.");
  await button(page, "Включить вход в два шага").dblclick();
  await expect(page.getByRole("img", { name: "QR-код для приложения-аутентификатора" })).toBeVisible();
  const secret = await page.getByTestId("security-secret").innerText();
  const code = page.getByLabel("Код из приложения");
  await code.fill("12345");
  await code.press("Enter");
  await expect(alert(page)).toContainText("Введите код целиком");

  await sandbox.fault({ path: `${twoFactor}/confirm`, times: 1, status: 422 });
  await code.fill("123456");
  await code.press("Enter");
  await expect(alert(page)).toContainText("Код не подошёл");
  // Cut after the server has acted: two-step sign-in is on, but the page hears nothing of it, and
  // the backup codes are lost with the answer.
  await sandbox.fault({ path: `${twoFactor}/confirm`, times: 1, cut: "after" });
  await code.fill("123456");
  await code.press("Enter");
  await expect(alert(page)).toContainText("Нет связи с сервером");
  await expect(code).toHaveValue("");
  // Hits the reading of the settings that follows the confirmation. The retry must still bring out
  // the ten codes, though the confirmation itself is not sent again: the list below has three and
  // no fourth.
  await sandbox.fault({ path: "/api/v1/b2b/security", times: 1, status: 500 });
  await code.fill("654321"); // the app shows another one by now, and two-step sign-in is on
  await code.press("Enter");
  await expect(alert(page)).toContainText("Не удалось загрузить настройки безопасности");
  await button(page, "Повторить").click();
  const codes = page.getByTestId("security-codes").getByText(/^\w{4}-\w{4}$/);
  await expect(codes).toHaveCount(10);
  const sent = (await sandbox.requests()).filter(({ path }) => path.includes("/two-factor/"));
  expect(sent.map(({ path }) => path.split("/").at(-1))).toEqual(["setup", "setup", "confirm", "confirm", "confirm"]);
  // Five calls carry two different keys in total, so the repeats go out under a key already used,
  // even with a failure or another code in between.
  expect(new Set(sent.map(({ headers }) => headers["idempotency-key"])).size).toBe(2);

  const first = await codes.first().innerText();
  // The codes must outlive a change of page, as goBack shows, and yet appear neither in storage
  // nor in the address or the history state. They are gone from the page once the owner says they
  // are saved.
  await page.getByTestId("vorodaze-nav-restaurant").click();
  const stored = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage, location, history.state]));
  expect(stored).not.toContain(first);
  // The secret is shown in groups, so its spaces go before the comparison; otherwise a copy stored
  // without them would pass unnoticed.
  expect(stored).not.toContain(secret.replaceAll(" ", ""));
  await page.goBack();
  await expect(codes.first()).toHaveText(first);
  await button(page, "Я сохранил коды").click();
  await expect(codes).toHaveCount(0);
  await expect(page.getByText("Осталось запасных кодов: 10.")).toBeVisible();

  await button(page, "Выключить вход в два шага").click();
  await page.getByLabel("Код из приложения или запасной код").fill(first);
  await button(page, "Выключить").click();
  await expect(page.getByText("Вход в два шага выключен.")).toBeVisible();
  await expect(button(page, "Включить вход в два шага")).toBeVisible();
});

test("a code form that is left after a lost answer shows whether two-step sign-in is still on", async ({ page }) => {
  await signInByForm(page, "arman@tamyz.example", SECURITY);
  await expect(page.getByLabel("Код из приложения")).toBeFocused();
  await page.keyboard.insertText("123 456"); // as the authenticator shows it
  await page.keyboard.press("Enter");
  await button(page, "Выключить вход в два шага").click();
  await loseAnswer(page, "**/two-factor/disable");
  await page.getByLabel("Код из приложения или запасной код").fill("123456");
  await page.keyboard.press("Enter");
  await expect(alert(page)).toContainText("Нет связи с сервером");
  // The page heard only of a lost connection, while the server did switch two-step sign-in off.
  // The offer to switch it on can appear only if leaving the form reads the state again.
  await button(page, "Отмена").click();
  await expect(button(page, "Включить вход в два шага")).toBeVisible();
});

test("a changed password signs out every device but this one, also when its page was left meanwhile", async ({
  page,
  browser,
  sandbox,
}) => {
  // browser.newPage opens a context of its own with separate cookies, so this page acts as another
  // device. The one after it in the "tabs" test comes from context.newPage and shares them.
  const elsewhere = await browser.newPage({ baseURL: sandbox.url });
  await signIn(elsewhere, OWNER);
  // Waits until the other device is really signed in; otherwise its later way to /login would
  // prove nothing.
  await expect(elsewhere).toHaveURL(/placeId=/);

  await signIn(page, OWNER, SECURITY);
  const current = page.getByLabel("Текущий пароль");
  const change = async (from: string, to: string) => {
    await current.fill(from);
    await page.getByLabel("Новый пароль", { exact: true }).fill(to);
    await page.getByLabel("Повторите новый пароль").fill(to);
    await button(page, "Сменить пароль").click();
  };
  await change("not-mine-1", FRESH);
  await expect(alert(page)).toContainText("Текущий пароль не подошёл");
  await expect(button(page, "Сменить пароль")).toBeEnabled();

  // Three seconds give the test time to leave the page while the change is still under way.
  await sandbox.fault({ path: "/api/v1/b2b/security/password", times: 1, delay_ms: 3000 });
  await change(PASSWORD, FRESH);
  await page.getByTestId("vorodaze-nav-bookings").click();
  // While the answer is held back, the old session is refused already and the gate shows its
  // button. It goes by itself when the answer arrives. The order matters: the second check alone
  // could pass before the button had ever come up.
  await expect(button(page, "Войти в кабинет")).toBeVisible();
  await expect(button(page, "Войти в кабинет")).toBeHidden();
  await elsewhere.reload();
  await expect(elsewhere).toHaveURL(/\/login/);

  // An answer without a session to go on with.
  await page.route("**/security/password", async (route) => {
    // The password does change, since the sign-in below uses the new one. Only the answer is
    // swapped for an empty object, and the cookies are cleared after the fetch so that those it
    // set go too.
    await route.fetch();
    await page.context().clearCookies();
    await route.fulfill({ json: {} });
  });
  await page.goto("/b2b/security");
  await change(FRESH, `${FRESH}+`);
  await expect(page.getByText("Пароль изменён.")).toBeVisible();
  await expect(current).toHaveValue("");
  await expect(alert(page)).toHaveText("Сессия закончилась. Войдите заново.");
  await button(page, "Войти заново").click();
  await page.getByLabel("Пароль", { exact: true }).fill(`${FRESH}+`);
  await page.keyboard.press("Enter");
  await expect(alert(page)).toHaveCount(0);
  await expect(button(page, "Сменить пароль")).toBeVisible();
});

test("tabs share a session: one changes the password, the other answers a guest; then somebody else signs in", async ({
  page,
  context,
  sandbox,
}) => {
  const { code } = await sandbox.act<VorodazeBooking>("booking", { kind: "takeaway" });
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, OWNER);
  await expect(page.getByTestId(`booking-accept-${code}`)).toBeVisible();

  const other = await context.newPage();
  await other.goto("/b2b/security");
  await other.getByLabel("Текущий пароль").fill(PASSWORD);
  await other.getByLabel("Новый пароль", { exact: true }).fill(FRESH);
  await other.getByLabel("Повторите новый пароль").fill(FRESH);
  await button(other, "Сменить пароль").click();
  await expect(other.getByText("Пароль изменён.")).toBeVisible();
  // The tabs share their cookies, but the answer to the password change went to the other one.
  // This tab must still get its accept through.
  await page.getByTestId(`booking-accept-${code}`).click();
  await expect(page.getByTestId(`booking-complete-${code}`)).toBeVisible();

  const login = "/api/v1/portal/partner/login";
  // context.request uses the cookies of the open tabs, so this login replaces their session
  // without either page taking part.
  await context.request.post(login, { data: { email: "gulnara@oris.example", password: PASSWORD } });
  // Nobody touches the page, which has to notice the other account by itself; hence the wait of up
  // to 12 seconds.
  await expect(page.getByText("Нет привязанных заведений")).toBeVisible({ timeout: 12_000 });
});

test("a link leaves the address at once, outlives a session that is found later, and gives way to a second link", async ({
  page,
  sandbox,
}) => {
  const team = await ownersTeam(sandbox.url);
  const [first, second] = [await team.invite("first@tamyz.example"), await team.invite("second@tamyz.example")];
  await signIn(page, OWNER, "/health");
  // Resolves with the route itself, and the request hangs until the test continues it. So the
  // address has to be cleaned before the session is known. With times: 1 later checks pass freely.
  const sessionCheck = new Promise<Route>((hold) => void page.route("**/partner/session", hold, { times: 1 }));
  await page.goto(`/invite${new URL(first.invite.url).hash}`);
  await expect(page).toHaveURL(/\/invite$/);
  await (await sessionCheck).continue();
  await page.getByLabel("Новый пароль").fill("typed for the first");

  // No detour over "/" this time: only the hash differs from the open address, so the browser
  // keeps the document and the page must notice the second link itself. The empty field shows that
  // nothing typed for the first was carried over.
  await page.goto(`/invite${new URL(second.invite.url).hash}`);
  await expect(page.getByLabel("Новый пароль")).toHaveValue("");
  await expect(page).toHaveURL(/\/invite$/);
  await page.getByLabel("Новый пароль").fill(FRESH);
  await page.getByLabel("Повторите пароль").fill(FRESH);
  await page.keyboard.press("Enter");
  await expect(page).toHaveURL(/\/b2b\//);
  // Three accounts could be signed in here: the owner and both invited people. The server's own
  // view of the session tells which link counted.
  const { admin } = await (await page.request.get("/api/v1/portal/partner/session")).json();
  expect(admin.email).toBe("second@tamyz.example");
});

test("a poll that the old session sent does not stop the polls of the new one", async ({ page, sandbox }) => {
  await signIn(page, OWNER, SECURITY);
  const pending = page.getByTestId("vorodaze-nav-pending");
  const before = Number(await pending.textContent());
  // Catches one poll sent under the old session and keeps it open while the password changes.
  // Moving the page's clock by 8,000 ms sets it off.
  const held = new Promise<Route>((hold) => void page.route("**/bookings", hold, { times: 1 }));
  await page.clock.fastForward(8_000);
  const poll = await held;
  await page.getByLabel("Текущий пароль").fill(PASSWORD);
  await page.getByLabel("Новый пароль", { exact: true }).fill(FRESH);
  await page.getByLabel("Повторите новый пароль").fill(FRESH);
  await page.keyboard.press("Enter");
  await expect(page.getByText("Пароль изменён.")).toBeVisible();
  // The refusal belongs to the session before the change and arrives after the new one has begun.
  // Were it taken for the new session's, polling would end and the count would never rise by one.
  await poll.fulfill({ status: 401, json: { code: "AUTH_REQUIRED" } });
  await sandbox.act("booking");
  await expect(pending).toHaveText(String(before + 1));
});

test("a tablet is offered the authenticator app, and nothing else is opened in its name", async ({ page }) => {
  await page.route("**/two-factor/setup", async (route) => {
    const setup = await (await route.fetch()).json();
    // Everything else in the setup stays as the server sent it. If the page opened this address,
    // the title would change, which the check below would see; an alert has to appear instead.
    await route.fulfill({ json: { ...setup, otpauth_uri: "javascript:document.title='opened'" } });
  });
  await signIn(page, OWNER, SECURITY);
  await button(page, "Включить вход в два шага").click();
  await button(page, "Открыть в приложении-аутентификаторе").click();
  await expect(alert(page)).toBeVisible();
  await expect(page).not.toHaveTitle("opened");
  await expectSound(page);
});
