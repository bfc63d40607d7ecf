/*
 * Walks the Control tab of the analytics page: accepting its terms and switching it on, browsing
 * findings by day, marking them as checked, and polling. Tests that don't concern the switch turn
 * it on directly in the sandbox world before signing in, so the page opens on the findings.
 * Controls are found by test id, and the sandbox's request log shows what was really sent. Dates
 * such as 18 March are fixed text, so they hold only for the sandbox's own data and clock.
 */
import { findingsOfYear } from "../../../../sandbox/analytics/control/controlFeed";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { staffOf } from "../../../../sandbox/till/staff/staffOf";
import { type BrowserSandbox, expect, expectSound, signIn, test } from "../fixture";
import { setReachable } from "../network";
import { beyondWindow } from "../walk/flaws";

const OWNER = "aliya@tamyz.example";
const FEED = `/b2b/analytics?placeId=${FIRST_PLACE}&tab=control`;
const API = `/api/v1/b2b/places/${FIRST_PLACE}/control`;

/** Switches Control on behind the scenes and gives its findings. */
function switchedOn({ world }: BrowserSandbox) {
  const [place] = world.places;
  if (!place) throw new Error("No venue");
  world.control.switched_on.set(place.name, { name: "Алия Сеитова-Омарова", at: "2026-03-05T09:00:00Z" });
  return findingsOfYear(world, place).map(({ finding }) => finding);
}

/**
 * Looking up a finding also switches Control on, so a test that calls this needs no separate
 * `switchedOn`. The result is undefined when no finding has the rule.
 */
const findingOf = (sandbox: BrowserSandbox, rule: string) => switchedOn(sandbox).find((each) => each.rule === rule)?.id;

/**
 * Keeps only requests that change something under this venue's Control address. Requests answered
 * inside the browser by a route handler never reach the sandbox and so are not in this list.
 */
const writes = async (sandbox: BrowserSandbox) =>
  (await sandbox.requests()).filter(({ method, path }) => method !== "GET" && path.startsWith(API));

test("an owner reads the terms, switches Control on, walks the weeks and switches it off", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 700, height: 1100 });
  await signIn(page, OWNER, FEED);
  await page.getByTestId("control-read-terms").click();
  await page.getByTestId("control-terms-kk").click();
  await expect(page.getByTestId("control-terms")).toContainText("Еңбек кодексі");
  await expect(page.getByTestId("control-switch-on")).toBeDisabled();
  await expectSound(page);
  await page.getByTestId("control-confirm").click();
  // The first attempt is refused because the terms have a new version. The fault is spent once, so
  // the second click succeeds, and both attempts show up in the list of writes at the end.
  await sandbox.fault({ path: `${API}/switch`, times: 1, status: 409, code: "CONTROL_TERMS_VERSION" });
  await page.getByTestId("control-switch-on").click();
  await expect(page.getByRole("alert")).toHaveText("Условия изменились: прочитайте их заново.");
  await page.getByTestId("control-switch-on").click();

  await expect(page.getByTestId("control-day")).toContainText("Сегодня, 18 марта");
  await expect(page.getByTestId("control-day")).toBeInViewport({ ratio: 1 });
  await expect(page.getByTestId("control-week-later")).toBeDisabled();
  await page.getByTestId("control-week-earlier").click();
  // One week back from Wednesday 18 March is Wednesday 11 March, and that is as far as the feed
  // goes: the earlier button is disabled there, as the later one was on today's week.
  await expect(page.getByTestId("control-day")).toContainText("Среда, 11 марта");
  await expect(page.getByTestId("control-week-earlier")).toBeDisabled();
  // The button just pressed is now disabled, so this checks that the keyboard can still go on: the
  // next Tab must land inside the row of days.
  await page.keyboard.press("Tab");
  await expect(page.getByTestId("control-week-row").locator(":focus")).toHaveCount(1);
  await page.getByTestId("control-day-2026-03-07").click();
  await expect(page.getByTestId("control-day")).toContainText("Суббота, 7 марта");
  // Compares the left edges of the day card and the findings, which must line up at this width.
  const [card, findings] = await Promise.all(
    ["control-day", "control-findings"].map((id) => page.getByTestId(id).boundingBox()),
  );
  expect(findings?.x).toBe(card?.x);
  await expectSound(page);
  await page.getByTestId("control-week-later").click();
  // The current day needs no parameter, so coming back to this week must remove the chosen day
  // from the address.
  await expect(page).not.toHaveURL(/day=/);

  await page.getByTestId("control-switch-off").click();
  await page.getByTestId("control-switch-off-confirm").click();
  await expect(page.getByTestId("control-confirm")).not.toBeChecked();
  // Both POSTs carry the same body. The DELETE has none, which leaves only the trailing space from
  // the template.
  const accepted = 'POST {"version":1,"staff_consents":true}';
  expect((await writes(sandbox)).map(({ method, body }) => `${method} ${body}`)).toEqual([
    accepted,
    accepted,
    "DELETE ",
  ]);
});

for (const [locale, width] of [
  ["ru", 1280],
  ["kk", 320],
  ["en", 800],
] as const) {
  test(`a finding of every rule opens with its trail in ${locale}`, async ({ page, sandbox }) => {
    // Triples the time limit, since one test opens a finding and its trail for twelve rules.
    test.slow();
    await page.setViewportSize({ width, height: 900 });
    // Runs before the page's own scripts on each load, so the language is already chosen when the
    // client starts, also after the `goto` calls below.
    await page.addInitScript((chosen) => localStorage.setItem("tavo.locale", chosen), locale);
    // Keeps one finding per rule, the last where a rule has several. The size check makes sure
    // that no rule drops out of the loop unnoticed.
    const byRule = new Map(switchedOn(sandbox).map((finding) => [finding.rule, finding]));
    expect(byRule.size).toBe(12);
    await signIn(page, OWNER, FEED);
    await expect(page.getByTestId("control-switched-on")).toBeVisible();
    expect(await beyondWindow(page)).toEqual([]);
    for (const { id, rule, amount_minor } of byRule.values()) {
      // Allows a whitespace character between thousands, whichever kind the locale uses. For
      // example, 1234500 minor units become 12345, and the pattern is `12\s345`. Sums below 1000
      // are matched as they are.
      const sum = new RegExp(String(amount_minor / 100).replace(/\B(?=(\d{3})+$)/g, "\\s"));
      // The full screen check runs for two of the rules only; for the others this gives null, and
      // awaiting that does nothing.
      const look = () => (rule === "kitchen_cancel" || rule === "cash_difference" ? expectSound(page) : null);
      await page.goto(`${FEED}&view=finding&id=${id}`);
      await expect(page.getByTestId("control-what")).toContainText(sum);
      await look();
      await page.getByTestId("control-open-trail").click();
      await expect(page.getByTestId("control-step-found").first()).toBeVisible();
      await expect(page.locator("body")).not.toContainText(/undefined|NaN|Виктор Цой|Алишер Юсупов/);
      await look();
    }
  });
}

test("Home's row leads to today, not to the day looked at before, and another branch to its own findings", async ({
  page,
  sandbox,
}) => {
  switchedOn(sandbox);
  await signIn(page, OWNER, FEED);
  // Other controls share the `control-open-` prefix, such as those for the trail, the till and the
  // marked list, so the search stays inside the findings.
  const openFinding = () =>
    page
      .getByTestId("control-findings")
      .getByTestId(/^control-open-/)
      .first()
      .click();
  await page.getByTestId("control-day-2026-03-14").click();
  await openFinding();
  await page.getByTestId("vorodaze-nav-home").click();
  await page.getByTestId("home-control").click();
  await expect(page.getByTestId("control-day")).toContainText("Сегодня, 18 марта");

  await page.getByTestId("control-day-2026-03-14").click();
  await openFinding();
  await page.getByTestId("control-what").waitFor();
  await page.getByTestId("vorodaze-venue-picker").click();
  await page.getByTestId("vorodaze-venue-list").getByRole("button").nth(1).click();
  await expect(page.getByTestId("analytics-tab-control")).toBeVisible();
  await expect(page).toHaveURL(/tab=control/);
  // Changing the venue has to drop the open finding from the address but keep the tab, because the
  // finding belongs to the venue just left.
  await expect(page).not.toHaveURL(/view=|id=\w*&|finding=/);
});

test("a mark takes a finding out of the feed, and the marked list brings it back", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  switchedOn(sandbox);
  await signIn(page, OWNER, FEED);
  await page.getByTestId("control-day-2026-03-14").click();
  const before = await page.getByTestId("control-week").innerText();
  // The locator is resolved anew on each use. It means the same finding until the mark is set;
  // after that, the first card may be a different one.
  const card = page
    .getByTestId("control-findings")
    .getByTestId(/^control-open-/)
    .first();
  await card.click();
  await page.getByTestId("analytics-back").click();
  await expect(card).toBeFocused();
  await card.click();
  await page.getByTestId("control-check").click();
  await expect(page.getByTestId("control-checked")).toHaveText("Проверено 18 марта · Алия Сеитова");
  await expectSound(page);
  await page.getByTestId("analytics-back").click();
  // The mark must change the week's figures and leave 14 March selected. Undoing it has to bring
  // back exactly the text stored in `before`.
  await expect(page.getByTestId("control-week")).not.toHaveText(before);
  await expect(page.getByTestId("control-day-2026-03-14")).toBeChecked();
  await page.getByTestId("control-open-marked").click();
  await expect(page.getByTestId("control-marked")).toContainText("14 марта");
  await expectSound(page);
  await page.getByTestId(/^control-undo-/).click();
  await expect(page.getByTestId("control-marked-none")).toBeVisible();
  await page.getByTestId("analytics-back").click();
  await expect(page.getByTestId("control-week")).toHaveText(before);
  await expect(page.getByTestId("control-day-2026-03-14")).toBeChecked();
});

test("one mark or undo runs at a time, and a failure is told only while it is true", async ({ page, sandbox }) => {
  const id = findingOf(sandbox, "refund");
  const path = `${API}/findings/${id}/checked`;
  await signIn(page, OWNER, `${FEED}&view=finding&id=${id}`);
  await page.getByTestId("control-check").click();
  await expect(page.getByTestId("control-said-undo")).toBeVisible();

  // Holds the undo request open until the test decides to fail it. The handler replaces this empty
  // function once the request arrives, which may be later than the click, so the `toPass` loop
  // keeps calling it until the failure shows.
  let answer = () => {};
  await page.route(
    `**${path}`,
    (route) => {
      answer = () => void route.fulfill({ status: 500 });
    },
    { times: 1 },
  );
  await page.getByTestId("control-uncheck").click();
  await expect(page.getByTestId("control-uncheck")).toBeDisabled();
  // Pressed while the other undo is still waiting, so it must send nothing. The route catches one
  // request only; a second would reach the sandbox and appear beside the PUT.
  await page.getByTestId("control-said-undo").click();
  await expect(async () => {
    answer();
    await expect(page.getByTestId("control-mark")).toContainText("Не получилось отметить", { timeout: 1000 });
  }).toPass();
  expect((await writes(sandbox)).map(({ method }) => method)).toEqual(["PUT"]);

  await page.getByTestId("control-said-undo").click();
  await expect(page.getByTestId("control-said")).toHaveText("Находка вернулась в ленту.");
  // Here the mark does reach the sandbox and only its answer is lost. The client must show the
  // finding as checked and report no failure, since the mark was in fact made.
  await page.route(`**${path}`, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.getByTestId("control-check").click();
  await expect(page.getByTestId("control-checked")).toBeVisible();
  await expect(page.getByTestId("control-mark")).not.toContainText("Не получилось отметить");

  await setReachable(page, false);
  await expect(page.getByTestId("control-offline")).toBeVisible();
  await expect(page.getByTestId("control-uncheck")).toBeDisabled();
});

test("a refused poll leaves the findings under a band and ends the polling", async ({ page, sandbox }) => {
  switchedOn(sandbox);
  await signIn(page, OWNER, FEED);
  await expect(page.getByTestId("control-day")).toBeVisible();
  // Armed only after the first load has finished, so that the refusal meets the poll and not the
  // opening request.
  await sandbox.fault({ path: `${API}/feed`, times: 1, status: 403 });
  await page.clock.fastForward(61_000);
  await expect(page.getByTestId("analytics-stale")).toBeVisible();
  await page.clock.fastForward(61_000);
  await expectSound(page);
  // The two requests are the first load and the refused poll. The second jump of 61 seconds adds
  // none, which proves that the polling has stopped.
  expect((await sandbox.requests()).filter(({ path }) => path === `${API}/feed`)).toHaveLength(2);
  await expect(page.getByTestId("control-day")).toBeVisible();
});

test("Control is locked for a manager, waits for the staff-data terms, and misses an unknown finding", async ({
  page,
  sandbox,
}) => {
  await signIn(page, "erlan@tamyz.example", FEED);
  await expect(page.getByTestId("control-role")).toBeVisible();
  await expect(page.getByTestId("analytics-tab-control")).toHaveAccessibleName("Контроль, открывает владелец");

  const { terms } = staffOf(sandbox.world, FIRST_PLACE);
  const { accepted } = terms;
  // Takes back the staff-data consent in the world and keeps the old value. It is restored before
  // going back, so that the page then finds the consent in place and offers the switch.
  terms.accepted = null;
  await signIn(page, OWNER, `${FEED}&view=finding&id=gone`);
  await expect(page.getByTestId("control-missing")).toBeVisible();
  await page.getByTestId("analytics-back").click();
  await page.getByTestId("control-open-till").click();
  await expect(page).toHaveURL(/\/b2b\/till/);
  terms.accepted = accepted;
  await page.goBack();
  await expect(page.getByTestId("control-switch")).toBeVisible();
});
