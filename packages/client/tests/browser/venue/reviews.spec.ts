/*
 * Drives the reviews page as the owner who answers, filters and reports, and as a hostess who is
 * turned away. The tests act through the card of one author, Игорь, and compare what the page says
 * with the POSTs that the sandbox logged. Faults, lost answers, held answers and a cut connection
 * are set just before the press they are meant for. Decisions on a reply are made in the sandbox,
 * so the page is reloaded to see them.
 */
import type { Page } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { reviewId } from "../../../../sandbox/venue/reviews/demoReviews";
import { vorodazeReviewsCopy } from "../../../venue/reviews/vorodazeReviewsCopy";
import { button } from "../controls";
import { type BrowserSandbox, expect, expectSound, signIn, test } from "../fixture";
import { holdNext, loseAnswer, setReachable } from "../network";

const OWNER = "aliya@tamyz.example";
const REVIEWS = "/api/v1/b2b/reviews";
const IGOR = reviewId(4);
const copy = vorodazeReviewsCopy.ru;

/**
 * Picks the card by its heading, so a review that merely mentions the name in its text does not
 * match.
 */
const cardOf = (page: Page, author: string) =>
  page.getByTestId("vorodaze-review").filter({ has: page.getByRole("heading", { name: author }) });
/**
 * The prefix takes in replies and complaints alike, in the order they were sent.
 */
const posts = async (sandbox: BrowserSandbox) =>
  (await sandbox.requests()).filter(({ method, path }) => method === "POST" && path.startsWith(REVIEWS));

test("an owner's reply is checked, rejected, written anew and published; a lost answer doubles nothing", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, OWNER, "/b2b/reviews");
  const card = cardOf(page, "Игорь");
  const text = card.getByTestId("vorodaze-reply-text");
  const send = card.getByTestId("vorodaze-reply-send");
  const message = card.getByTestId("vorodaze-reply-filter");
  await button(page, copy.answerFor("Игорь")).click();
  await expect(text).toBeFocused();
  await send.click();
  await expect(message).toHaveText(copy.replyEmpty);
  // Breaks two rules at once, and one message has to name both.
  await text.fill("Звоните 8 701 123 45 67, tamyz.kz");
  await send.click();
  await expect(message).toHaveText(copy.replyFilter("номер телефона и ссылку"));
  await expectSound(page);
  // Both the empty text and the forbidden one were stopped in the page, before any request.
  expect(await posts(sandbox)).toEqual([]);

  const path = `${REVIEWS}/${IGOR}/reply`;
  await sandbox.fault({ path, times: 1, status: 422, code: "TEXT_NOT_ALLOWED", errors: [{ problems: ["rude"] }] });
  await text.fill("Ну и ладно");
  await send.click();
  await expect(message).toHaveText(copy.replyFilter("грубые слова"));
  // The refused text is pressed again unchanged and must not be sent: the list below holds it
  // once, although the fault was good for one request only.
  await send.click();

  await loseAnswer(page, `**${path}`);
  await text.fill(" Простите за ожидание. ");
  await send.click();
  await expect(card.getByText(copy.failed)).toBeVisible();
  // The first press reached the server and lost its answer. The double press adds one request, not
  // two, which makes three in all with the refused one.
  await send.dblclick();
  await expect(card.getByText(copy.replyPending)).toBeVisible();
  await expect(page.getByTestId("vorodaze-reviews-notice")).toHaveText(copy.replySent);
  await expect(button(page, copy.onlyUnanswered(4))).toBeVisible();
  const sent = await posts(sandbox);
  expect(sent.map(({ body }) => JSON.parse(body).text)).toEqual([
    "Ну и ладно",
    "Простите за ожидание.",
    "Простите за ожидание.",
  ]);
  // One key serves all three, even across the change of text after the refusal, so the repeat
  // cannot count as a second reply.
  expect(new Set(sent.map(({ headers }) => headers["idempotency-key"])).size).toBe(1);

  await sandbox.act("reply-decision", { review_id: IGOR, status: "rejected", note: "Добавьте, что изменили" });
  await page.reload();
  // The decision brings a note but no reason of its own, and the card shows the reason `other`.
  await expect(card).toContainText(copy.replyRejected(copy.teamReasons.other));
  await button(page, copy.answerFor("Игорь")).click();
  await text.fill("Мы взяли ещё одного повара.");
  await send.click();
  await expect(card.getByText(copy.replyPending)).toBeVisible();
  await sandbox.act("reply-decision", { review_id: IGOR, status: "published" });
  await page.reload();
  // The date and the reply adjoin in the card's text content, hence no space between them.
  await expect(card).toContainText(`${copy.replyPublished("18 марта")}Мы взяли ещё одного повара.`);
  await expect(card.getByTestId("vorodaze-review-answer")).toBeHidden();
});

test("filters and further pages; a reply being written outlives a failed read and another filter", async ({
  page,
  sandbox,
}) => {
  await signIn(page, OWNER, "/b2b/reviews");
  const cards = page.getByTestId("vorodaze-review");
  const text = cardOf(page, "Игорь").getByTestId("vorodaze-reply-text");
  await button(page, copy.answerFor("Игорь")).click();
  await text.fill("Игорь, простите");

  // Fails one read of the list, which will be the one for the next page. The error then takes the
  // place of the whole list, the open reply included.
  await sandbox.fault({ path: REVIEWS, times: 1, status: 500 });
  await button(page, copy.showMore).click();
  await expect(page.getByText(copy.loadError)).toBeVisible();
  await expect(text).toBeHidden();
  await button(page, copy.retry).click();
  await expect(text).toHaveValue("Игорь, простите");
  // Retry brings back the first 20 cards with the draft still in its field; the next page adds the
  // last 5, and the button goes.
  await expect(cards).toHaveCount(20);
  await button(page, copy.showMore).click();
  await expect(cards).toHaveCount(25);
  await expect(button(page, copy.showMore)).toBeHidden();

  await page.getByTestId(`vorodaze-reviews-venue-${FIRST_PLACE}`).click();
  await button(page, copy.onlyUnanswered(4)).click();
  await expect(cards).toHaveCount(4);
  // Four unanswered reviews at this venue, none of them with four stars: the filters narrow each
  // other.
  await button(page, copy.starsChip(4)).click();
  await expect(page.getByText(copy.empty)).toBeVisible();
  await expectSound(page);
  await button(page, copy.resetFilters).click();
  await expect(cards).toHaveCount(25);
  await expect(text).toHaveValue("Игорь, простите");

  await setReachable(page, false);
  await cardOf(page, "Игорь").getByTestId("vorodaze-reply-send").click();
  // A mere draft let the filters change freely above. With a reply on its way the page asks first,
  // and staying lets it arrive once the connection is back, with no second press.
  await button(page, copy.starsChip(4)).click();
  await button(page, "Остаться").click();
  await setReachable(page, true);
  await expect(cardOf(page, "Игорь").getByText(copy.replyPending)).toBeVisible();
});

test("an owner reports a review; the dialog stays while it sends", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await signIn(page, OWNER, "/b2b/reviews");
  await button(page, copy.complainFor("Игорь")).click();
  await button(page, copy.sendComplaint).click();
  await expect(page.getByText(copy.reasonError)).toBeVisible();
  await page.getByRole("radio", { name: copy.reasons.spam }).click();
  // A note of blanks counts as none: the body below carries the reason alone.
  await page.getByTestId("vorodaze-complaint-note").fill("  ");
  await expectSound(page);

  const answer = await holdNext(page, "**/complaints");
  await button(page, copy.sendComplaint).click();
  // The answer is held until `answer()` is called, so Escape falls in the middle of the sending.
  // The disabled Cancel shows that the dialog is still there.
  await page.keyboard.press("Escape");
  await expect(button(page, copy.cancel)).toBeDisabled();
  answer();
  await expect(page.getByTestId("vorodaze-reviews-notice")).toHaveText(copy.complained);
  await expect(cardOf(page, "Игорь")).toContainText(copy.complaintOpen);
  expect((await posts(sandbox)).map(({ body }) => body)).toEqual(['{"reason":"spam"}']);
});

test("a hostess is refused, and without the feature the page leads to the bookings", async ({ page, sandbox }) => {
  await signIn(page, "dana@tamyz.example", "/b2b/reviews");
  await expect(page.getByTestId("vorodaze-role-refusal")).toBeVisible();
  // The same account, refused a moment ago, is now led elsewhere: the missing feature outweighs
  // the refusal of the role.
  await sandbox.act("features", { reviews: false });
  await page.reload();
  await expect(page).toHaveURL(/\/b2b\/bookings/);
});
