/*
 * Takes the staff console through its sections: edits, reports, reviews, campaigns, access, claims
 * and the till. A test opens a section with `openConsole`, acts as the staff would, and checks
 * what the page shows and often, through `sentTo`, what the sandbox received. Trouble comes from
 * outside the page: `sandbox.fault` spoils an answer, `holdNext` delays one, `setReachable` cuts
 * the network, and `sandbox.act` or a change to `sandbox.world` stands for somebody else's work.
 * Such a step has to come before the press it is meant for. Each test has its own sandbox, so
 * these changes do not reach the next one.
 */
import { reportId } from "../../../../sandbox/console/demoConsole";
import { demoId, placeId } from "../../../../sandbox/demoPlaces";
import { memberUserId } from "../../../../sandbox/till/loyalty/loyaltyOf";
import { reviewId } from "../../../../sandbox/venue/reviews/demoReviews";
import { manageCopy } from "../../../console/copy/manageCopy";
import { button, expectNoStrayPress, pressTwice } from "../controls";
import { expect, expectSound, test } from "../fixture";
import { holdNext, setReachable } from "../network";
import { chip, confirm, MANAGE, notice, openConsole, openTab, STAFF, sentTo } from "./consoleMode";

const { ru } = manageCopy;
const claimId = (number: number) => demoId("e5a70000", number);

test("an edit that has gone stale can only be rejected, with a reason", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await openConsole(page);
  await button(page, ru.openRequest("Чайная на Тулебаева")).click();
  await page.getByTestId("manage-content-back").click();
  // Going back must return the focus to the request it came from. The Enter below goes to whatever
  // has the focus, so it reopens the same request without a pointer.
  await expect(button(page, ru.openRequest("Чайная на Тулебаева"))).toBeFocused();
  await page.keyboard.press("Enter");
  await expect(page.getByTestId("manage-content-detail")).toContainText("Станет: Сорок сортов чая");
  // The venue's text changes while the staff have the request open, so the page still offers to
  // publish and learns of the change from the refusal.
  await sandbox.act("content-change", { place_id: placeId(10), field: "hook", value: "Чай и тишина." });
  await confirm(page, "manage-content-publish");
  await expect(page.getByRole("alert")).toHaveText(ru.errors.stale);
  await expect(page.getByTestId("manage-content-publish-confirm")).toBeHidden();

  // After a fresh read the page knows beforehand that the request is stale: it names the changed
  // field and does not offer to publish at all.
  await page.reload();
  await button(page, ru.openRequest("Чайная на Тулебаева")).click();
  await expect(page.getByRole("alert")).toHaveText(ru.stale("Описание"));
  await expect(page.getByTestId("manage-content-publish")).toBeHidden();
  // Two spaces count as no reason. The note typed further down loses its outer spaces before it is
  // sent.
  await page.getByTestId("manage-content-note").fill("  ");
  await expect(page.getByTestId("manage-content-reject")).toBeDisabled();
  await expectSound(page);
  await page.getByTestId("manage-content-note").fill(" Описание уже обновили ");
  await page.getByTestId("manage-content-reject").click();
  await expect(notice(page)).toContainText(ru.rejected);
  await expect(page.getByTestId(/^manage-content-open-/)).toHaveCount(1);
  expect(await sentTo(sandbox, "/reject")).toEqual([{ note: "Описание уже обновили" }]);
});

test("guests' reports are dismissed, and names hidden, groups renamed, guests blocked and let in again", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  const device = await openConsole(page, "reports");
  const card = (number: number) => page.getByTestId(`manage-report-${reportId(number)}`);
  // The other open report on this target is number 3, which is why hiding the name from card 1
  // shows on card 3 as well.
  await expect(card(1)).toContainText(ru.openOnTarget(2));
  await confirm(page, `manage-report-hide-${reportId(1)}`);
  await expect(card(3)).toContainText(ru.nameHidden);

  // A failed passkey step keeps its confirmation; a failed re-read hides it, and what was typed, only for a while.
  const rename = `manage-report-rename-${reportId(2)}`;
  const name = page.getByTestId(`manage-report-name-${reportId(2)}`);
  await name.fill(" Ужин в пятницу ");
  await page.getByTestId(rename).click();
  await device.verifies(false);
  await page.getByTestId(`${rename}-key`).click();
  await expect(page.getByRole("alert")).toHaveText(ru.passkey.cancelled);
  await expectSound(page);
  await device.verifies(true);
  // The fault lies on the address of the list, not on the dismissal, so the decision itself goes
  // through and the reading after it fails.
  await sandbox.fault({ path: `${MANAGE}/reports`, times: 1, status: 500 });
  await page.getByTestId(`manage-report-dismiss-${reportId(3)}`).click();
  await expect(name).toBeHidden();
  await button(page, ru.retry).click();
  // The field returns locked because its confirmation is still open: what is confirmed has to stay
  // what the box shows, here the name without its outer spaces.
  await expect(name).not.toBeEditable();
  await expect(page.getByTestId(`${rename}-values`)).toHaveText(ru.renameTo("Ужин в пятницу"));
  await page.getByTestId(`${rename}-key`).click();
  await expect(page.getByText(ru.reportsEmpty)).toBeVisible();
  expect(await sentTo(sandbox, "/rename")).toEqual([{ name: "Ужин в пятницу", report_id: reportId(2) }]);

  // The same guest stands on two cards: the confirmation on the second must not turn into one of "Unblock".
  await chip(page, "all");
  await page.getByTestId(`manage-report-ban-${reportId(3)}`).click();
  await confirm(page, `manage-report-ban-${reportId(1)}`);
  await expect(notice(page)).toContainText(ru.banOutcome(1, 1));
  // A list of one text also demands exactly one button, so the confirmation opened on this card
  // earlier must be gone.
  await expect(card(3).getByRole("button")).toHaveText([ru.unban]);
  // The reports are settled by now, so the ban carries no report, whereas the renaming above sent
  // the id of its open one.
  expect(await sentTo(sandbox, "/ban")).toEqual([{ report_id: null }]);
  await confirm(page, `manage-report-unban-${reportId(3)}`);
  await expect(card(1).getByRole("button")).toHaveText([ru.ban]);
});

test("reviews, replies and complaints are decided, and the history tells it", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  // Adds a complaint before the console reads its lists. Together with the one in the demo data
  // that makes two: one is rejected below, and the other ends with the review taken down.
  await sandbox.act("review-complaint", { review_id: reviewId(4) });
  await openConsole(page, "reviews");
  await expect(page.getByTestId(`manage-review-review-${reviewId(1)}`)).toContainText("Имя сотрудника");
  await expect(page.getByTestId(`manage-review-reply-${reviewId(5)}`).getByRole("button")).toHaveCount(2);

  const form = `manage-review-reject-${reviewId(1)}`;
  await page.getByTestId(`manage-review-reject-open-${reviewId(1)}`).click();
  // Pressed with no reason chosen. The single entry expected from `sentTo` further down proves
  // that this press sent nothing.
  await page.getByTestId(`${form}-confirm`).click();
  await expect(page.getByRole("alert")).toHaveText("Выберите причину");
  await page.getByTestId(`${form}-contacts`).click();
  // A note of spaces alone goes out as null, not as an empty text.
  await page.getByTestId(`${form}-note`).fill("  ");
  await expectSound(page);
  await page.getByTestId(`${form}-confirm`).click();
  await expect(notice(page)).toContainText("автор увидит причину");
  expect(await sentTo(sandbox, "/reject")).toEqual([{ reason: "contacts", note: null }]);
  const publish = (number: number) => page.getByTestId(`manage-review-publish-${reviewId(number)}`);
  // This does publish review 2. When its card goes, the next one may slide under the finger, so
  // the helper checks that the button of 5 ignores a press at first and takes it later.
  await expectNoStrayPress(page, publish(2), publish(5));
  await publish(5).click();
  await expect(page.getByText("Новых отзывов и ответов нет.")).toBeVisible();

  await chip(page, "complaints");
  await page
    .getByTestId(/^manage-review-keep-/)
    .first()
    .click();
  await expect(page.getByTestId(/^manage-review-keep-/)).toHaveCount(1);
  // The same label serves twice: the first press opens the reasons, the second sends the chosen
  // one.
  await button(page, "Снять отзыв").click();
  await page.getByRole("radio", { name: "Не о посещении этого заведения" }).click();
  await button(page, "Снять отзыв").click();
  await expect(page.getByText("Открытых жалоб нет.")).toBeVisible();
  await chip(page, "all");
  await expect(page.getByText("Гости больше не видят этот отзыв.")).toBeVisible();
  const author = demoId("c3e60000", 4);
  await confirm(page, `manage-review-block-${author}`);
  await expect(notice(page)).toContainText("скрыто отзывов: 1");
  await expectSound(page);
  await confirm(page, `manage-review-unblock-${author}`);
  await expect(notice(page)).toContainText("Блокировка снята");

  const { history } = sandbox.world.reviews;
  // Forty copies of the last entry, with ids "0" to "39", make the history longer than one page of
  // 50. They go to the end of the array, and the real decisions stay on top. The list is read when
  // its chip is pressed, so this has to come first.
  history.push(
    ...history.slice(-1).flatMap((line) => Array.from({ length: 40 }, (_, id) => ({ ...line, id: `${id}` }))),
  );
  await chip(page, "history");
  const lines = page.getByTestId("manage-review-history-line");
  await expect(lines).toHaveCount(50);
  // The newest decision comes first, so the texts run backwards through what this test did. Other
  // lines may stand between them.
  await expect(lines).toContainText([
    "Блокировка автора снята",
    "Автор заблокирован",
    "Отзыв снят",
    "Жалоба отклонена",
    "Отзыв отклонён",
  ]);
  await button(page, "Показать ещё").click();
  await expect(lines).toHaveCount(history.length);
  await expect(button(page, "Показать ещё")).toBeHidden();
});

test("a decision goes out once, never later, and renews its list though its card has gone", async ({
  page,
  sandbox,
}) => {
  await openConsole(page, "reviews");
  const publish = (number: number) => page.getByTestId(`manage-review-publish-${reviewId(number)}`);
  await expect(publish(1)).toBeVisible();
  // The press below fails with the network cut. Were it kept and sent on reconnecting, the count
  // of `/publish` requests further down would be 2 instead of 1.
  await setReachable(page, false);
  await publish(1).click();
  await expect(page.getByText(ru.errors.failed)).toBeVisible();
  await setReachable(page, true);

  // The form is opened and given a reason before publishing, so that only the decision under way
  // can explain why its button is disabled later.
  await page.getByTestId(`manage-review-reject-open-${reviewId(2)}`).click();
  await page.getByRole("radio", { name: "Другое" }).click();
  const published = await holdNext(page, "**/publish");
  // Both clicks land before the page can redraw, so a button that is merely drawn as disabled
  // would let the second through.
  await pressTwice(publish(2));
  await expect(page.getByTestId(`manage-review-reject-${reviewId(2)}-confirm`)).toBeDisabled();
  published();
  await expect(publish(2)).toBeHidden();
  expect(await sentTo(sandbox, "/publish")).toHaveLength(1);

  await page.getByTestId(`manage-review-reject-open-${reviewId(5)}`).click();
  await page.getByRole("radio", { name: "Другое" }).click();
  const release = await holdNext(page, "**/reply/reject");
  await page.getByTestId(`manage-review-reject-${reviewId(5)}-confirm`).click();
  // Moves away while the rejection is still held. The history is first read without it, and the
  // new top line after the release proves that the list was read again, though the card that sent
  // the decision has gone.
  await chip(page, "history");
  await expect(page.getByTestId("manage-review-history-line").first()).toContainText("Отзыв опубликован");
  release();
  await expect(page.getByTestId("manage-review-history-line").first()).toContainText("Ответ ресторана отклонён");
  await expect(notice(page)).toBeHidden();
});

test("campaigns are switched on, declined and stopped", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  // A second request beside the demo's own. Once the first is switched on, a single Decline button
  // remains and can be found by its label alone.
  await sandbox.act("campaign", { place_id: placeId(9), state: "requested" });
  await openConsole(page, "campaigns");
  const id = demoId("d4f60000", 1);
  await confirm(page, `manage-campaign-activate-${id}`);
  await expect(notice(page)).toContainText("Мейрам: Идёт");
  await expect(button(page, ru.campaignDecline)).toHaveCount(1);
  await button(page, ru.campaignDecline).click();
  // Cancelling must leave the campaign undecided, so the same button can open the step again.
  await button(page, ru.cancel).click();
  await button(page, ru.campaignDecline).click();
  await button(page, ru.confirm).click();
  await expect(notice(page)).toContainText("Оймак: Отклонена");

  await chip(page, "running");
  await page.getByTestId(`manage-campaign-stop-${id}`).click();
  // A refusal for too many requests leaves the confirmation open: the next press on Confirm
  // succeeds without opening it anew.
  await sandbox.fault({ path: `${MANAGE}/campaigns/${id}/stop`, times: 1, status: 429, code: "RATE_LIMITED" });
  await button(page, ru.confirm).click();
  await expect(page.getByRole("alert")).toHaveText(ru.errors.rateLimited);
  await expectSound(page);
  await button(page, ru.confirm).click();
  await expect(notice(page)).toContainText("Мейрам: Остановлена");
});

test("a manager gets a new link and loses a venue; a confirmation does not follow to another venue", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await page.context().grantPermissions(["clipboard-read", "clipboard-write"]);
  await openConsole(page, "access");
  // This is the sandbox's own record, not a copy, so the invitation and the venues read from it
  // below show what the console has changed.
  const erlan = sandbox.world.accounts.find(({ email }) => email.startsWith("erlan"));
  const [invite, remove] = [`manage-manager-invite-${erlan?.id}`, `manage-manager-remove-${erlan?.id}`];
  // Three capital letters are enough to find both branches of Тамыз, so the search has to ignore
  // case and accept part of a name.
  const choose = async (branch: string) => {
    await page.getByTestId("manage-access-search").fill("ТАМ");
    await button(page, ru.placeChoose(`Тамыз · ${branch}`)).click();
  };
  await choose("в Самале");
  await confirm(page, invite);
  await button(page, ru.inviteCopy).click();
  await expect(page.getByText(ru.inviteCopied)).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(erlan?.invitation?.token);
  await expectSound(page);

  await page.getByTestId(remove).click();
  // The removal is left waiting for its confirmation before the other branch is chosen. The same
  // manager stands there under the same test ids, so a confirmation carried over would be aimed at
  // another venue.
  await expect(page.getByTestId(`${remove}-confirm`)).toBeVisible();
  await choose("на Кабанбай батыра");
  await expect(page.getByTestId("manage-once-link")).toBeHidden();
  await confirm(page, remove);
  await expect(notice(page)).toContainText(ru.managerRemoved);
  // The first branch chosen, where the removal was opened but not confirmed, is the one he keeps.
  expect(erlan?.place_ids).toEqual([placeId(2)]);
});

test("an approval locks its fields from the press and sends what its box showed", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await openConsole(page, "claims");
  const field = (name: string) => page.getByTestId(`manage-claim-${name}-${claimId(2)}`);
  await field("notes").fill(" Звонили ");
  // The claim has no venue attached yet, and approval is not offered until one is picked.
  await expect(field("approve")).toBeHidden();
  await field("place-search").fill("мейрам");
  await button(page, ru.placeChoose("Мейрам · у Медеу")).click();
  await confirm(page, `manage-claim-approve-${claimId(2)}`);
  await expect(page.getByRole("alert")).toHaveText(ru.errors.accountExists);

  await field("attach").click();
  // Holds the request that the press on Approve makes before the passkey step. In that gap the
  // fields must already be locked, or the box could show one thing and the approval send another.
  const release = await holdNext(page, "**/confirmations");
  await field("approve").click();
  await expect(field("notes")).not.toBeEditable();
  await expect(field("attach")).toBeDisabled();
  await expect(field("place-clear")).toBeDisabled();
  release();
  await expect(page.getByText(ru.approveWith("Звонили", true, "Мейрам · у Медеу"))).toBeVisible();
  await expectSound(page);
  await button(page, ru.confirmWithKey).click();
  await expect(notice(page)).toContainText(ru.claimApproved);
  // Entry 0 is the approval refused because the account exists; entry 1 is the one that attaches
  // the claim to that account.
  expect((await sentTo(sandbox, "/approve"))[1]).toEqual({
    admin_notes: "Звонили",
    attach_existing_manager: true,
    place_id: placeId(5),
  });
});

test("a venue just added to the catalogue is found for its claim; a list that fails leaves the console open", async ({
  page,
  sandbox,
}) => {
  await openConsole(page, "claims");
  const search = page.getByTestId(`manage-claim-place-search-${claimId(2)}`);
  await expect(search).toBeVisible();
  const { places, accounts } = sandbox.world;
  // The copy keeps the branch of the first venue, hence the label chosen at the end. The staff's
  // account must get the id as well, since the search reads the venues of the signed-in account.
  places.push(...places.slice(0, 1).map((place) => ({ ...place, id: placeId(99), name: "Сорок ступеней" })));
  accounts.find(({ email }) => email === STAFF)?.place_ids.push(placeId(99));
  // Moves the page's clock on by 31 seconds, after which the next search must ask for the venues
  // again; without a new request the wait below would run out.
  await page.clock.fastForward(31_000);
  await sandbox.fault({ path: "/api/v1/b2b/my-places", times: 1, status: 500 });
  const failed = page.waitForResponse("**/my-places");
  await search.fill("сорок");
  // The response is announced before its body has arrived. Waiting for the end and then running
  // the clock for 100 ms lets the page deal with the failure before more is typed.
  await (await failed).finished();
  await page.clock.runFor(100);
  await search.fill("сорок с");
  await button(page, ru.placeChoose("Сорок ступеней · на Кабанбай батыра")).click();
});

test("after a record has changed elsewhere, the next chip reads its list again", async ({ page, sandbox }) => {
  await openConsole(page, "claims");
  const readRejected = () => page.waitForResponse(/claims\?status=rejected/);
  const first = readRejected();
  await chip(page, "rejected");
  await first;
  await chip(page, "pending");
  const reject = `manage-claim-reject-${claimId(2)}`;
  await sandbox.fault({ path: `${MANAGE}/claims/${claimId(2)}/reject`, times: 1, status: 409 });
  await page.getByTestId(reject).click();
  await expect(page.getByRole("alert")).toHaveText(ru.errors.conflict);
  // Set up after the first reading has been answered, so only a new request can satisfy it. A list
  // kept from the earlier visit would leave this wait to time out.
  const second = readRejected();
  await chip(page, "rejected");
  await second;
});

test("one-time links stay until Done, whatever the list says, and go with the tab", async ({ page, sandbox }) => {
  const late = await sandbox.act<{ id: string }>("claim", {
    applicant_name: "Зарина",
    applicant_email: "zarina@new.example",
  });
  await openConsole(page, "claims");
  const links = page.getByTestId("manage-once-link");
  await confirm(page, `manage-claim-approve-${claimId(1)}`);
  // The approved claim keeps its card while its link is on show, with nothing left to decide: just
  // Copy and Done.
  await expect(page.getByTestId(`manage-claim-${claimId(1)}`).getByRole("button")).toHaveText([ru.inviteCopy, ru.done]);

  // The rejection goes through but the list after it fails. The link must outlive that failure,
  // and also the retry, which brings a list without the approved claim.
  await sandbox.fault({ path: `${MANAGE}/claims`, times: 1, status: 500 });
  await page.getByTestId(`manage-claim-reject-${claimId(2)}`).click();
  await expect(page.getByRole("alert")).toBeVisible();
  await expect(links).toBeVisible();
  await button(page, ru.retry).click();
  await expect(page.getByTestId(`manage-claim-${claimId(1)}`)).toHaveCount(0);

  const release = await holdNext(page, "**/approve");
  const sent = page.waitForRequest("**/approve");
  await confirm(page, `manage-claim-approve-${late.id}`);
  // Makes sure the approval has left the page before the chip is changed; otherwise the switch
  // might come before there is anything to wait for.
  await sent;
  await chip(page, "rejected");
  release();
  // The second link arrives after its list has been left, and joins the first in the order of
  // approval. Done then removes one link and leaves the other.
  await expect(links).toContainText(["Асхат Нургалиев", "Зарина"]);
  await button(page, ru.done).first().click();
  await expect(links).toContainText(["Зарина"]);
  await openTab(page, "keys");
  await openTab(page, "claims");
  await expect(page.getByText(ru.claimsEmpty)).toBeVisible();
  await expect(links).toHaveCount(0);
});

test("a till is looked into, its journal paged and filtered, and a guest taken out of a programme", async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openConsole(page, "till");
  await page.getByTestId(`manage-till-open-${placeId(1)}`).click();
  await expect(page.getByTestId("manage-till-devices")).toContainText("Старый планшет");
  await expect(page.getByTestId("manage-till-loyalty")).toContainText("Участников: 3");
  const entries = page.getByTestId(/^manage-till-entry-/);
  await expect(entries).toHaveCount(50);
  // Fails the reading of the second page. The journal gives way to a retry, and after it the
  // entries return and can be paged on to 100.
  await sandbox.fault({ path: `${MANAGE}/till/places/${placeId(1)}/journal`, times: 1, status: 500 });
  await page.getByTestId("manage-till-journal-more").click();
  await expect(entries.first()).toBeHidden();
  await page.getByTestId("manage-till-journal").getByRole("button", { name: "Повторить" }).click();
  await expect(entries.first()).toBeVisible();
  await page.getByTestId("manage-till-journal-more").click();
  await expect(entries).toHaveCount(100);
  await page.getByTestId("manage-till-journal-filter").click();
  await chip(page, "shift_opened");
  await expect(entries).toHaveCount(30);
  // The 30 entries of this kind fit into one page of 50, so there is nothing more to load.
  await expect(page.getByTestId("manage-till-journal-more")).toBeHidden();
  await expectSound(page);

  await chip(page, "guests");
  // As long as a UUID but not made of hex digits: the right length alone must not enable the
  // search. The real id below is accepted in capitals.
  await page.getByTestId("manage-till-guest-id").fill("x".repeat(36));
  await expect(page.getByTestId("manage-till-find")).toBeDisabled();
  await page.getByTestId("manage-till-guest-id").fill(memberUserId(1).toUpperCase());
  await page.keyboard.press("Enter");
  const member = demoId("0f8d0000", 1);
  // Removal needs a reason. Its outer spaces are dropped both in the confirmation and in what is
  // sent.
  await expect(page.getByTestId(`manage-till-remove-${member}`)).toBeDisabled();
  await page.getByTestId(`manage-till-reason-${member}`).fill(" Просьба гостя ");
  await expectSound(page);
  await confirm(page, `manage-till-remove-${member}`, "Программа «Клуб «Тамыз»». Причина: Просьба гостя");
  await expect(page.getByText("У этого аккаунта нет карт.")).toBeVisible();
  expect(await sentTo(sandbox, "/remove")).toEqual([{ reason: "Просьба гостя" }]);
});
