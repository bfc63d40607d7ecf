import { expect, signIn, test, WIDTHS } from "./fixture";

for (const viewport of WIDTHS) {
  test(`an owner signs in, walks the frame and signs out (${viewport.width})`, async ({ page }) => {
    await page.setViewportSize(viewport);
    await signIn(page, "aliya@tamyz.example");
    await expect(page).toHaveURL(/\/b2b\/bookings\?placeId=/);
    await expect(page.getByTestId("vorodaze-nav-pending")).toBeVisible();

    await page.getByTestId("vorodaze-venue-picker").click();
    await page.getByTestId("vorodaze-venue-list").getByRole("button").nth(1).click();
    await expect(page).toHaveURL(/000000000002/);

    await page.getByTestId("vorodaze-nav-restaurant").click();
    await page.getByRole("radio", { name: "Қазақша" }).click();
    await expect(page.locator("html")).toHaveAttribute("lang", "kk");
    await page.reload();
    await expect(page.getByRole("radio", { name: "Қазақша" })).toBeChecked();
    await page.getByRole("radio", { name: "English" }).click();

    await page.getByRole("button", { name: "Sign out of the dashboard" }).click();
    await expect(page).toHaveURL(/\/login$/);
    await page.goto("/b2b/restaurant");
    await expect(page).toHaveURL(/\/login\?next=%2Fb2b%2Frestaurant/);
  });
}

test("an outage shows a banner and ends by itself; a failed venue list keeps the page behind it", async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await signIn(page, "aliya@tamyz.example");
  await expect(page).toHaveURL(/placeId=/);
  await sandbox.fault({ path: "/health", times: 1, status: 503 });
  await page.clock.runFor(16_000);
  await expect(page.getByTestId("offline-banner-area")).toBeVisible();
  await page.clock.runFor(16_000);
  await expect(page.getByTestId("offline-banner-area")).toBeHidden();

  await sandbox.fault({ path: "/api/v1/b2b/my-places", times: 1, status: 500 });
  await page.clock.runFor(31_000);
  await page.getByTestId("vorodaze-nav-restaurant").click();
  await expect(page.getByRole("alert").filter({ hasText: "Не удалось загрузить" })).toBeVisible();
  await page.getByRole("button", { name: "Повторить" }).click();
  await expect(page.getByTestId("vorodaze-page")).toBeVisible();
});

test("an account signed out elsewhere is led to sign-in and back to its page", async ({ page, sandbox }) => {
  await signIn(page, "aliya@tamyz.example");
  await expect(page).toHaveURL(/placeId=/);
  const { admin } = await (await page.request.get("/api/v1/portal/partner/session")).json();
  await sandbox.act("end-sessions", { account_id: admin.id });
  await page.goto("/b2b/restaurant");
  await expect(page).toHaveURL(/next=%2Fb2b%2Frestaurant/);
  await signIn(page, "aliya@tamyz.example", page.url());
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
  await expect(page.getByTestId("session-alert-area")).toBeVisible();
  await expect(page).toHaveURL(/placeId=/);
  await page.getByRole("button", { name: "Выйти из кабинета" }).click();
  await expect(page).toHaveURL(/\/login$/);
});
