/*
 * Plays an owner's work with the team: inviting, changing rights, switching access off and on, and
 * the refusal that other accounts get. The first test runs once per language, each with its own
 * viewport, and follows the invited person in a second browser context to see both ends of the
 * link. The other tests break requests or press twice, then read the sandbox's log of requests,
 * since the screen alone can't show that something was sent twice or not at all.
 */
import type { Page } from "@playwright/test";
import { vorodazeTeamCopy } from "../../../account/team/vorodazeTeamCopy";
import { button, expectNoStrayPress } from "../controls";
import { expect, signIn, test, WIDTHS } from "../fixture";
import { loseAnswer, writesTo } from "../network";

const OWNER = "aliya@tamyz.example";
const TEAM = "/api/v1/b2b/team";
const ru = vorodazeTeamCopy.ru;

const LANGUAGES = [
  { locale: "ru", name: "Русский" },
  { locale: "kk", name: "Қазақша" },
  { locale: "en", name: "English" },
] as const;

/**
 * Goes through the login's next parameter, where the path is encoded as %2Fb2b%2Fteam. Waiting for
 * placeId in the address makes sure that a venue has been chosen before a test acts.
 */
async function openTeam(page: Page, email = OWNER) {
  await signIn(page, email, `/login?next=${encodeURIComponent("/b2b/team")}`);
  await expect(page).toHaveURL(/\/b2b\/team\?placeId=/);
}

/**
 * The name is matched as a part of the card's text, so a name used here must occur on one card
 * only.
 */
const cardOf = (page: Page, name: string) => page.getByTestId(/^team-member-/).filter({ hasText: name });

for (const [index, { locale, name: language }] of LANGUAGES.entries()) {
  // Languages and widths are paired by position: the first language gets the first width, and so
  // on.
  const viewport = WIDTHS[index];
  test(`an owner invites a hostess, changes her rights and switches her off and on (${locale}, ${viewport?.width})`, async ({
    page,
    browser,
  }) => {
    const copy = vorodazeTeamCopy[locale];
    if (viewport) await page.setViewportSize(viewport);
    // The test reads the copied link back from the clipboard, which the browser refuses without
    // this grant.
    await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
    await openTeam(page);
    await page.getByRole("radio", { name: language }).click();

    await button(page, copy.invite).click();
    // The name has spaces around it and the email has capitals; the card is later expected to show
    // the address in lower case.
    await page.getByLabel(copy.name, { exact: true }).fill("  Сауле ");
    await page.getByLabel(copy.email).fill("Saule@Tamyz.example");
    await expectNoStrayPress(page, button(page, copy.create), button(page, copy.done));
    await button(page, copy.shareLink).click();
    await expect(page.getByText(copy.copied)).toBeVisible();
    const link = await page.evaluate(() => navigator.clipboard.readText());
    await expect(page.getByTestId("team-invite-url")).toHaveText(link);
    await expect(cardOf(page, "Сауле")).toContainText("saule@tamyz.example");

    // A separate context has its own cookies, so the invited person's sign-in does not replace the
    // owner's on the first page.
    const invited = await (await browser.newContext({ locale: "ru-RU" })).newPage();
    await invited.goto(link);
    await invited.getByLabel("Новый пароль").fill("quiet-Harbor-27");
    await invited.getByLabel("Повторите пароль").fill("quiet-Harbor-27");
    await button(invited, "Сохранить пароль и войти").click();
    await expect(invited).toHaveURL(/\/b2b\/bookings/);

    await button(page, copy.changeFor("Сауле")).click();
    // Nothing has been changed yet, so there is nothing to save; the role and the second venue
    // chosen next enable the button.
    await expect(button(page, copy.save)).toBeDisabled();
    await cardOf(page, "Сауле").getByRole("radio", { name: copy.roles.manager }).click();
    await cardOf(page, "Сауле").getByRole("checkbox").nth(1).click();
    await button(page, copy.save).click();
    await expect(page.getByText(copy.changed("Сауле", copy.roles.manager))).toBeVisible();
    await expect(cardOf(page, "Сауле")).toContainText(/Кабанбай.+Самал/);
    await expect(cardOf(page, "Сауле")).toContainText(copy.status.active);

    // Her link goes with her access, and nobody else's does.
    await button(page, copy.disableFor("Дана Ким")).click();
    await button(page, copy.disableAction).click();
    await expect(page.getByText(copy.disabledDone("Дана Ким"))).toBeVisible();
    await expect(page.getByTestId("team-invite-link")).toBeVisible();
    await button(page, copy.disableFor("Сауле")).click();
    await button(page, copy.disableAction).click();
    await expect(page.getByTestId("team-invite-link")).toBeHidden();
    await expect(cardOf(page, "Сауле")).toContainText(copy.status.disabled);
    await invited.reload();
    await expect(invited).toHaveURL(/\/login/);

    await button(page, copy.restoreFor("Сауле")).click();
    await expect(page.getByTestId("team-invite-link")).toContainText(copy.linkTitle("Сауле"));
    // Restoring access must issue a new link. The one read from the clipboard earlier is kept for
    // this comparison.
    await expect(page.getByTestId("team-invite-url")).not.toHaveText(link);
  });
}

test("an open invitation outlives a failed re-read, a lost answer and a double press", async ({ page, sandbox }) => {
  await openTeam(page);
  await button(page, ru.invite).click();
  await page.getByLabel(ru.name).fill("Сауле");
  await page.getByLabel(ru.email).fill("saule@tamyz.example");

  // The first request for a link loses its answer. Pressing again has to repeat that request under
  // the same key, which the log confirms further down.
  await loseAnswer(page, `**${TEAM}/*/invite`);
  await button(page, ru.newLinkFor("Дана Ким")).click();
  await expect(page.getByRole("alert")).toHaveText(ru.errors.offline);
  // This fault meets the reading of the team that follows, not the request for the link: after the
  // retry both the link and the half-filled form are there.
  await sandbox.fault({ path: TEAM, times: 1, status: 500 });
  await button(page, ru.newLinkFor("Дана Ким")).click();
  await expect(page.getByText(ru.loadError)).toBeVisible();
  await expect(page.getByTestId("team-invite-form")).toBeHidden();
  await button(page, ru.retry).click();
  await expect(page.getByLabel(ru.name)).toHaveValue("Сауле");
  const link = page.getByTestId("team-invite-link");
  await expect(link).toContainText(ru.linkTitle("Дана Ким"));
  const first = await page.getByTestId("team-invite-url").innerText();

  await loseAnswer(page, `**${TEAM}/invites`);
  // Both presses together may send one request. Its answer is lost, so the single press below
  // makes the second and last one.
  await button(page, ru.create).dblclick();
  await expect(page.getByRole("alert")).toHaveText(ru.errors.offline);
  await button(page, ru.create).click();
  await expect(page.getByTestId("team-invite-link")).toContainText(ru.linkTitle("Сауле"));
  await expect(cardOf(page, "Сауле")).toHaveCount(1);

  for (const end of ["/invite", "/invites"]) {
    // For "/invite" the two writes are the lost one and its repeat; for "/invites" they are the
    // double press, counted once, and its repeat. One distinct key in each pair lets the server
    // see a repeat and not a new wish.
    const sent = await writesTo(sandbox, end);
    expect(sent).toHaveLength(2);
    expect(new Set(sent.map(({ headers }) => headers["idempotency-key"])).size).toBe(1);
  }

  // The earlier request has been answered by now, so this press is a new wish and must bring a
  // link other than the first.
  await button(page, ru.newLinkFor("Дана Ким")).click();
  await expect(link).toContainText(ru.linkTitle("Дана Ким"));
  await expect(link).not.toContainText(first);
});

test("two quick presses on one person's button never reach another's, which has moved there", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 390, height: 667 });
  await openTeam(page);
  for (const name of ["Ерлан Касымов", "Дана Ким", "Ольга Верещагина", "Арман Жумабеков"]) {
    // The first press swaps the button for a question and shifts what lies below. The second must
    // not land on whatever has moved under the pointer, and the same goes for the way back.
    await button(page, ru.disableFor(name)).dblclick();
    await button(page, ru.keep).dblclick();
    await expect(button(page, ru.keep)).toBeHidden();
  }
  expect((await sandbox.requests()).filter(({ path, method }) => method !== "GET" && path.startsWith(TEAM))).toEqual(
    [],
  );
});

for (const email of ["erlan@tamyz.example", "dana@tamyz.example", "support@tavo.example"]) {
  test(`the team stays closed to ${email}`, async ({ page, sandbox }) => {
    await openTeam(page, email);
    await expect(page.getByTestId("vorodaze-role-refusal")).toBeVisible();
    // Reads count here too: the page must refuse without asking for the team at all.
    expect((await sandbox.requests()).filter(({ path }) => path.startsWith(TEAM))).toHaveLength(0);
  });
}
