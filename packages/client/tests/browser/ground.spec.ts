/*
 * Walks the signed-in frame in a browser: sign-in and sign-out, the choice of venue and page,
 * outages, scripts that fail to load, keyboard focus, memory and addresses. Trouble is arranged
 * either in the browser with `page.route` or in the backend with `sandbox.fault` and
 * `sandbox.act`, and the test then acts through the page as a person would. A route without
 * `times` stays until `unroute`, while a fault with `times: 1` is used up by one call, so the
 * retry after it gets through. Long waits are made by running the page's clock, not by sitting
 * them out. Visible names are Russian until a test switches the language.
 */
import type { VorodazeBooking } from "../../core/api/bookings";
import { expect, expectSound, signIn, signInByForm, test, WIDTHS } from "./fixture";

// Without the reports an owner lands in the inbox.
test.beforeEach(({ sandbox }) => sandbox.act("features", { analytics: false }));

// One test is registered for each width, so a failure names its width and the other widths still
// run.
for (const viewport of WIDTHS) {
  test(`an owner signs in, walks the frame and signs out (${viewport.width})`, async ({ page }) => {
    await page.setViewportSize(viewport);
    await signInByForm(page, "aliya@tamyz.example");
    await expect(page).toHaveURL(/\/b2b\/bookings\?placeId=/);
    await expect(page.getByTestId("vorodaze-nav-pending")).toBeVisible();
    await expect(page).toHaveTitle("Брони · Tavo Vorodaze");

    await page.getByTestId("vorodaze-venue-picker").click();
    // `nth` counts from zero, so this is the second venue in the list, and the address must then
    // hold the id that ends in 2.
    await page.getByTestId("vorodaze-venue-list").getByRole("button").nth(1).click();
    await expect(page).toHaveURL(/000000000002/);

    await page.getByTestId("vorodaze-nav-restaurant").click();
    await page.getByRole("radio", { name: "Қазақша" }).click();
    await expect(page.locator("html")).toHaveAttribute("lang", "kk");
    // The reload drops whatever the page held in memory, so the Kazakh choice has to come back
    // from somewhere that outlasts it. English is chosen next because the sign-out button below is
    // looked up by its English name.
    await page.reload();
    await expect(page.getByRole("radio", { name: "Қазақша" })).toBeChecked();
    await page.getByRole("radio", { name: "English" }).click();

    await page.getByRole("button", { name: "Sign out of the dashboard" }).click();
    await expect(page).toHaveURL(/\/login$/);
    await expect(page).toHaveTitle("Tavo Vorodaze");
    await page.goto("/b2b/restaurant");
    // The wanted page travels in `next` percent-encoded: `/b2b/restaurant` becomes
    // `%2Fb2b%2Frestaurant`.
    await expect(page).toHaveURL(/\/login\?next=%2Fb2b%2Frestaurant/);
  });
}

test("an outage shows a banner and ends by itself; a failed venue list keeps the page behind it", async ({
  page,
  sandbox,
}) => {
  await signIn(page, "aliya@tamyz.example");
  await expect(page).toHaveURL(/placeId=/);
  const banner = page.getByTestId("offline-banner-area");
  await page.route("/health", (route) => route.abort());
  await page.clock.runFor(16_000);
  await expect(banner).toBeVisible();
  await page.unroute("/health");
  // The moment of the next probe is not assumed. Each try runs the page's clock 4 seconds on and
  // gives the banner half a second of real time to go; `toPass` repeats this until it has gone.
  await expect(async () => {
    await page.clock.runFor(4_000);
    await expect(banner).toBeHidden({ timeout: 500 });
  }).toPass();

  // The one-second delay keeps the failing answer on its way long enough to open the restaurant
  // page and take hold of it before the alert replaces it.
  await sandbox.fault({ path: "/api/v1/b2b/my-places", times: 1, status: 500, delay_ms: 1000 });
  await page.clock.runFor(31_000);
  await page.getByTestId("vorodaze-nav-restaurant").click();
  // A handle stays with this very DOM node, while a locator would also accept a rebuilt page. A
  // removed node counts as hidden too, so it is the later check that `kept` is visible again that
  // proves the page was only covered.
  const kept = await page.getByTestId("vorodaze-page").elementHandle();
  await expect(page.getByRole("alert").filter({ hasText: "Не удалось загрузить" })).toBeVisible();
  expect(await kept?.isHidden()).toBe(true);
  await page.getByRole("button", { name: "Повторить" }).click();
  await expect(page.getByTestId("vorodaze-page")).toBeVisible();
  expect(await kept?.isVisible()).toBe(true);
});

test("after an outage a press does not wait for the next probe", async ({ page }) => {
  await signIn(page, "aliya@tamyz.example");
  await page.getByTestId("vorodaze-nav-restaurant").click();
  await page.route("/health", (route) => route.abort());
  await page.clock.runFor(32_000);
  await expect(page.getByTestId("offline-banner-area")).toBeVisible();
  await page.unroute("/health");
  // The clock is not run on after this press, so the heading has to come from the press itself,
  // within the three seconds given below.
  await page.getByTestId("vorodaze-security-row").click();
  await expect(page.getByRole("heading", { name: "Пароль" })).toBeVisible({ timeout: 3_000 });
  await expect(page.getByTestId("offline-banner-area")).toBeHidden();
});

test("an account signed out elsewhere is led to sign-in and back to its page", async ({ page, sandbox }) => {
  await signIn(page, "aliya@tamyz.example");
  await expect(page).toHaveURL(/placeId=/);
  // `page.request` shares its cookies with the page, so this answer names the account that is
  // signed in there, and its id tells the sandbox whose sessions to end.
  const { admin } = await (await page.request.get("/api/v1/portal/partner/session")).json();
  await sandbox.act("end-sessions", { account_id: admin.id });
  await page.goto("/b2b/restaurant");
  await expect(page).toHaveURL(/next=%2Fb2b%2Frestaurant/);
  // The current address is handed on because it carries `next`; signing in at a plain address
  // would not show that the way back is kept.
  await signInByForm(page, "aliya@tamyz.example", page.url());
  await expect(page).toHaveURL(/\/b2b\/restaurant/);
});

test("a failed session check and a failed sign-out say so and can be repeated", async ({ page, sandbox }) => {
  await sandbox.fault({ path: "/api/v1/portal/partner/session", times: 1, status: 500 });
  await page.goto("/");
  await page.getByRole("button", { name: "Проверить вход ещё раз" }).click();
  await expect(page.getByTestId("session-alert-area")).toBeHidden();
  await signIn(page, "aliya@tamyz.example");
  await expect(page).toHaveURL(/placeId=/);
  await sandbox.fault({ path: "/api/v1/portal/partner/logout", times: 1, status: 500 });
  await page.getByRole("button", { name: "Выйти из кабинета" }).click();
  const kept = await page.getByTestId("vorodaze-page").elementHandle();
  await page.getByRole("button", { name: "Проверить вход ещё раз" }).click();
  await expect(page.getByTestId("session-alert-area")).toBeHidden();
  await expect(page.getByTestId("vorodaze-page")).toBeVisible();
  expect(await kept?.isVisible()).toBe(true);
  await page.getByRole("button", { name: "Выйти из кабинета" }).click();
  await expect(page).toHaveURL(/\/login$/);
});

test("a sign-out that gets no answer is seen to wait, and gives up in time", async ({ page }) => {
  await signIn(page, "aliya@tamyz.example");
  const signOut = page.getByRole("button", { name: "Выйти из кабинета" });
  // A handler that neither answers nor passes the call on leaves it hanging, so only the page's
  // own time limit can end the wait. The 10 seconds run below have to reach that limit.
  await page.route("**/logout", () => {});
  await signOut.click();
  await expect(signOut).toHaveAttribute("aria-busy", "true");
  await page.clock.runFor(10_000);
  await expect(page.getByTestId("session-alert-area")).toContainText("Не удалось завершить сессию");
  await page.unroute("**/logout");
  await signOut.click();
  await expect(page).toHaveURL(/\/login$/);
});

test("an account without access is refused, and its session ends", async ({ page }) => {
  await signInByForm(page, "timur@tamyz.example");
  await expect(page.getByRole("alert")).toContainText("нет доступа");
  // Asked of the backend with the page's cookies, so the 401 shows that the session itself has
  // ended and not merely that the form shows an alert.
  expect((await page.request.get("/api/v1/portal/partner/session")).status()).toBe(401);
});

test("a page whose code did not arrive opens with the next try", async ({ page }) => {
  await signIn(page, "aliya@tamyz.example");
  await expect(page).toHaveURL(/placeId=/);
  const code = /VorodazeRestaurantScreen/;
  await page.route(code, (route) => route.abort());
  await page.getByTestId("vorodaze-nav-restaurant").click();
  const retry = page.getByRole("button", { name: "Повторить" });
  // This first retry is made while the code is still blocked. The button has to survive a second
  // failure, or nothing would be left to press once the route is lifted.
  await retry.click();
  await expect(retry).toBeVisible();
  await page.unroute(code);
  await retry.click();
  await expect(page.getByTestId("vorodaze-security-row")).toBeVisible();
});

test("a page whose first script never arrives says so", async ({ page }) => {
  await page.route(/\/entry-/, (route) => route.abort());
  await page.goto("/");
  await expect(page.getByRole("alert")).toHaveCount(0);
  // With the entry script blocked, the notice cannot depend on it. Its animations are taken
  // straight to their end instead of being waited for; `finish` throws on an endless animation, so
  // this page must not have one.
  await page.evaluate(() => {
    for (const animation of document.getAnimations()) animation.finish();
  });
  await page.unroute(/\/entry-/);
  await page.getByRole("link", { name: "Обновить страницу" }).click();
  await expect(page.getByLabel("Email")).toBeVisible();
});

test("what a press needs is there before a new version takes it off the server", async ({ page, sandbox }) => {
  const { code } = await sandbox.act<VorodazeBooking>("booking");
  await page.setViewportSize({ width: 390, height: 844 });
  const parts = ["RestaurantTablePicker", "PosDispatchPicker", "PortalSecondStep"];
  // The waits are set up before signing in, because `waitForResponse` sees only answers that come
  // after it is called. `finished` also waits for the body, so the scripts have fully arrived
  // before the server loses them.
  const fetched = parts.map((name) => page.waitForResponse(new RegExp(name)).then((answer) => answer.finished()));
  await signIn(page, "aliya@tamyz.example");
  await Promise.all(fetched);
  // From here on a script asked of the network gets a 404, so accepting the booking, choosing the
  // table and confirming must manage with what was fetched earlier.
  await page.route("**/*.js", (route) => route.fulfill({ status: 404 }));
  await page.getByTestId(`booking-accept-${code}`).click();
  await page.getByTestId("booking-table-Стол 1").click();
  await page.getByTestId("table-assignment-confirm").click();
  await expect(page.getByTestId(`booking-confirmed-check-${code}`)).toBeVisible();
});

test("a second step that a new version has taken off the server offers the reload", async ({ page }) => {
  await page.route(/PortalSecondStep/, (route) => route.fulfill({ status: 404 }));
  await signInByForm(page, "arman@tamyz.example");
  await expect(page.getByRole("alert")).toContainText("приложение могло обновиться");
  await page.unroute(/PortalSecondStep/);
  await page.getByRole("button", { name: /^Перезагрузить страницу/ }).click();
  // An empty field shows that the page was really loaded anew: the address typed at sign-in would
  // still stand in a form that had only been redrawn.
  await expect(page.getByLabel("Email")).toHaveValue("");
});

test("venues and pages are chosen from the keyboard, and a page that opens takes it", async ({ page }) => {
  await signIn(page, "marat@meiram.example");
  const picker = page.getByTestId("vorodaze-venue-picker");
  await picker.press("Enter");
  // Leading spaces and capitals are typed on purpose: the search has to disregard both and still
  // find the two venues.
  await page.keyboard.type("  ОЙМ");
  await expect(page.getByTestId("vorodaze-venue-list").getByRole("button")).toHaveCount(2);
  await page.keyboard.press("Tab");
  await page.keyboard.press("Enter");
  await expect(picker).toHaveAccessibleName("Заведение: Оймак");
  await expect(picker).toBeFocused();

  await page.keyboard.press("Enter");
  await expect(page.getByLabel("Найти заведение или филиал")).toBeFocused();
  // Tab from the last entry of the open list must not carry the focus into the page behind it, so
  // no focused element may be found inside `main` or `nav`.
  await page.getByTestId("vorodaze-venue-list").getByRole("button").last().press("Tab");
  await expect(page.locator("main :focus, nav :focus")).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(picker).toBeFocused();

  const tab = page.getByTestId("vorodaze-nav-restaurant");
  await tab.press("Enter");
  await expect(page.getByTestId("vorodaze-security-row")).toBeVisible();
  await expect(page.getByRole("main")).toBeFocused();
  await page.getByTestId("vorodaze-security-row").press("Enter");
  await expect(page.getByRole("heading", { level: 1 })).toBeFocused();
});

test("an evening of polls that bring nothing new draws nothing and takes no memory", async ({ page, sandbox }) => {
  // The script has to run before the page's own: React looks for the devtools hook while it loads,
  // and intervals set earlier would keep their slow pace.
  await page.addInitScript(() => {
    const start = window.setInterval;
    // Polls come 160 times as often; all other timers keep their pace.
    Object.assign(window, {
      // An interval of 8,000 ms, for instance, comes every 50 ms.
      setInterval: (run: () => void, ms = 0) => start(run, ms / 160),
      drawings: 0,
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        renderers: new Map(),
        inject: () => 1,
        checkDCE() {},
        onScheduleFiberRoot() {},
        onCommitFiberUnmount() {},
        onPostCommitFiberRoot() {},
        // React calls this after each commit, so `drawings` counts how often something was really
        // drawn, even if the result looks the same.
        onCommitFiberRoot() {
          Object.assign(window, { drawings: Reflect.get(window, "drawings") + 1 });
        },
      },
    });
  });
  await signIn(page, "aliya@tamyz.example");
  await page.getByTestId("vorodaze-nav-restaurant").click();
  await expect(page.getByTestId("vorodaze-security-row")).toBeVisible();

  const devtools = await page.context().newCDPSession(page);
  // Waits until the sandbox has received that many more calls for bookings, then measures. Garbage
  // is collected first, so `usedSize` covers only what the page still holds.
  const after = async (polls: number) => {
    const done = async () => (await sandbox.requests()).filter(({ path }) => path.endsWith("/bookings")).length;
    const before = await done();
    await expect.poll(done, { timeout: 60_000 }).toBeGreaterThanOrEqual(before + polls);
    await devtools.send("HeapProfiler.collectGarbage");
    const { usedSize } = await devtools.send("Runtime.getHeapUsage");
    return { usedSize, drawings: await page.evaluate(() => Number(Reflect.get(window, "drawings"))) };
  };
  // The first ten polls let the start-up drawing settle and give the baseline. The next 200 may
  // not add a single drawing, and the heap has to stay under 1.1 times its first size: from 20 MB,
  // below 22 MB.
  const first = await after(10);
  const last = await after(200);
  expect(first.drawings).toBeGreaterThan(0);
  expect(last.drawings).toBe(first.drawings);
  expect(last.usedSize).toBeLessThan(first.usedSize * 1.1);
});

test("after a hundred pages the browser's Back still leads one page back", async ({ page }) => {
  await signIn(page, "aliya@tamyz.example");
  const pages = ["restaurant", "bookings"];
  // Fifty rounds of two pages make a hundred visits, the last one to bookings. Back therefore
  // leads to restaurant first and then to bookings, which is the order of `pages` in the loop
  // below.
  for (const name of Array.from({ length: 50 }, () => pages).flat()) {
    await page.getByTestId(`vorodaze-nav-${name}`).click();
    await page.waitForURL(`**/b2b/${name}?*`);
  }
  for (const name of pages) {
    await page.goBack();
    await expect(page).toHaveURL(new RegExp(`/b2b/${name}`));
  }
});

test("a new request is counted and read out on every page", async ({ page, sandbox }) => {
  await signIn(page, "dana@tamyz.example");
  await page.getByTestId("vorodaze-nav-restaurant").click();
  const badge = page.getByTestId("vorodaze-nav-pending");
  // The count is read and not written down, so the test holds however many requests the demo data
  // has waiting.
  const waiting = Number(await badge.textContent());
  await sandbox.act("booking", { guest_name: "Айдана Серик", guests_count: 3 });
  await page.clock.runFor(8_000);
  await expect(badge).toHaveText(String(waiting + 1));
  await expect(page.getByTestId("new-booking-announcer")).toHaveText(/^Новая заявка: .*, 3 чел\., Айдана Серик$/);
  // The announcement must empty itself again while the badge keeps its count.
  await page.clock.runFor(30_000);
  await expect(page.getByTestId("new-booking-announcer")).toBeEmpty();
});

test("addresses that name no page lead to one", async ({ page }) => {
  await page.goto("/b2b/nowhere");
  await page.getByRole("button", { name: "Войти в кабинет" }).click();
  await expect(page).toHaveURL(/\/login$/);
  await signIn(page, "aliya@tamyz.example");
  await expect(page).toHaveURL(/placeId=/);
  // `as const` keeps each entry a pair of an address and a pattern; without it both would have the
  // type `string | RegExp`, and `goto` would not take the first.
  for (const [address, shown] of [
    ["/b2b", /\/b2b\/bookings\?placeId=/],
    ["/b2b/dashboard?tab=management", /\/b2b\/restaurant\?placeId=/],
  ] as const) {
    await page.goto(address);
    await expect(page).toHaveURL(shown);
  }
  // The router would answer the second with a list of the source files.
  for (const address of ["/b2b/nowhere", "/_sitemap"]) {
    await page.goto(address);
    await page.getByRole("button", { name: "Открыть кабинет" }).click();
    await expect(page).toHaveURL(/\/b2b\/bookings\?placeId=/);
  }
});

test("the frame is sound at every width", async ({ page }) => {
  await signIn(page, "aliya@tamyz.example", "/b2b/team");
  for (const viewport of WIDTHS) {
    await page.setViewportSize(viewport);
    await expect(page.getByRole("heading", { level: 1 })).toHaveText("Команда");
    await expectSound(page);
    await page.getByTestId("vorodaze-venue-picker").click();
    await expectSound(page);
    // The list is closed so that the next width begins with the bare frame again.
    await page.keyboard.press("Escape");
  }
});
