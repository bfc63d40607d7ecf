/*
 * Takes an owner's promotion page from the request form through a running campaign to a stopped
 * one, with the sandbox as the server. The long test carries one state along: `fault` and `act`
 * change the server, the page is read again, and the logged requests show what was really sent.
 * Its steps build on the campaign asked for earlier, so their order matters.
 */
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { vorodazePromotionCopy } from "../../../venue/campaigns/vorodazePromotionCopy";
import { expect, expectSound, signIn, test } from "../fixture";
import { loseAnswer } from "../network";

const CAMPAIGNS = `/api/v1/b2b/places/${FIRST_PLACE}/campaigns`;
const copy = vorodazePromotionCopy.ru;

test("an owner asks for a campaign through a lost answer, and sees it run and end", async ({ page, sandbox }) => {
  await signIn(page, "aliya@tamyz.example", "/b2b/restaurant");
  await page.getByTestId("vorodaze-promotion-row").click();
  await page.getByRole("button", { name: copy.request }).click();
  const send = page.getByRole("button", { name: copy.send });
  const groups = page.getByRole("button", { name: copy.surfaceLabels.group });
  // Groups are chosen at first, so this press leaves no surface and blocks sending. They come back
  // after solo, yet the body below lists `group` first: the order of presses does not reach the
  // server.
  await groups.click();
  await expect(page.getByText(copy.surfacesNone)).toBeVisible();
  await expect(send).toBeDisabled();
  await page.getByRole("button", { name: copy.surfaceHints.solo }).click();
  await groups.click();
  await expectSound(page);

  await sandbox.fault({ method: "POST", path: CAMPAIGNS, times: 1, status: 429 });
  await send.click();
  await expect(page.getByText(copy.rateLimited)).toBeVisible();
  await page.getByRole("button", { name: "Beacon Max" }).click();
  await loseAnswer(page, `**${CAMPAIGNS}`);
  await send.click();
  await expect(page.getByText(copy.sendError)).toBeVisible();
  await send.click();
  await expect(page.getByTestId("promotion-form")).toBeHidden();
  const card = page.getByTestId("promotion-card");
  await expect(card).toContainText(copy.requestedBody("18 марта"));

  const sent = (await sandbox.requests()).filter(({ method, path }) => method === "POST" && path === CAMPAIGNS);
  const [refused, lost, repeated] = sent.map(({ headers }) => headers["idempotency-key"]);
  // A new key after the refusal and the choice of plan, but the same key after the lost answer,
  // since the server may already hold that request.
  expect([refused === lost, lost === repeated]).toEqual([false, true]);
  expect(sent.at(-1)?.body).toBe(
    '{"plan":"beacon_max","duration_days":30,"impressions_limit":5000,"surfaces":["group","solo"]}',
  );

  await sandbox.act("campaign", { place_id: FIRST_PLACE, state: "running" });
  await sandbox.act("advance-clock", { ms: 2 * 3_600_000 });
  await page.reload();
  // Thirty days from 18 March: 13 to the month's end, then 17 in April.
  await expect(card).toContainText(copy.runningUntil("17 апреля"));
  await expect(card).toContainText("Включений: 6 из 5 000 (в группах — 3, в «Для вас» — 3)");
  await expectSound(page);

  await sandbox.act("campaign", { place_id: FIRST_PLACE, state: "stopped" });
  await sandbox.act("features", { solo_promotions: false });
  await page.reload();
  await expect(card).toContainText(copy.lastCampaign(copy.states.stopped));
  await page.getByRole("button", { name: copy.request }).click();
  // Changed while the form is open and without a reload, so the page learns of the open campaign
  // only from the refusal.
  await sandbox.act("campaign", { place_id: FIRST_PLACE, state: "requested" });
  await send.click();
  await expect(page.getByText(copy.alreadyOpen)).toBeVisible();
  expect((await sandbox.requests()).filter(({ method }) => method === "POST").at(-1)?.body).not.toContain("surfaces");
});

test("promotion is the owner's affair", async ({ page }) => {
  await signIn(page, "erlan@tamyz.example", "/b2b/promotion");
  await expect(page.getByTestId("vorodaze-role-refusal")).toBeVisible();
});
