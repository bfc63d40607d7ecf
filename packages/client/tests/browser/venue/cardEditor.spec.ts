/*
 * Drives the editor of a venue's card in a real browser against the sandbox: drafts, photos,
 * review, lost answers and colleagues who edit the same card. The tests change the card through
 * the page, play the reviewer or break the network through the sandbox, and then check both the
 * screen and the stored request. Faults and held requests have to be set up before the press they
 * are meant for.
 */
import type { Page } from "@playwright/test";
import { placeId } from "../../../../sandbox/demoPlaces";
import { button, chooseFile, expectNoStrayPress, pressTwice } from "../controls";
import { expect, expectSound, signIn, test } from "../fixture";
import { holdNext, lookAway, loseAnswer, setReachable, writesTo } from "../network";
import { lastRequest, noisyPhoto } from "./editing";

const OIMAQ = placeId(9);
const CONTENT = `/api/v1/b2b/places/${OIMAQ}/content`;
const openCard = (page: Page) => signIn(page, "marat@meiram.example", `/b2b/profile?placeId=${OIMAQ}`);
const review = (page: Page) => page.getByTestId("editor-review");
const hook = (page: Page) => page.getByTestId("editor-hook");

/** A colleague saves a draft of the same card. */
async function saveElsewhere(colleague: Page, name: string, text: string) {
  // The colleague signs in with the same account as the test's own page, so the two differ as
  // pages and not as users.
  await openCard(colleague);
  await colleague.getByLabel(name, { exact: true }).fill(text);
  await colleague.getByTestId("editor-save").click();
  // Waiting for the message makes sure the draft is stored before the page closes and the test
  // goes on.
  await expect(review(colleague)).toContainText("Черновик сохранён");
  await colleague.close();
}

test("a card with new photos is sent, comes back with a note, is fixed and published", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await openCard(page);
  await page.getByLabel("Ссылка на меню").fill("oimaq.example");
  await expect(page.getByTestId("editor-submit")).toBeDisabled();
  await page.getByLabel("Ссылка на меню").fill("https://oimaq.example/menu");
  await button(page, "Гриль").click();
  // With "Гриль" three cuisines are chosen, and a fourth can't be added.
  await expect(button(page, "Бургеры")).toBeDisabled();
  await expect(page.getByTestId("editor-preview")).toContainText("Казахская, Авторская, Гриль · 12 000–22 000 ₸");

  await chooseFile(page, page.getByTestId("editor-add-photo"), await noisyPhoto(page, 200, 150));
  await expect(review(page).getByRole("alert")).toContainText("Фото слишком маленькое");
  await expect(review(page).getByRole("alert")).toBeInViewport();
  // Typing in another field must not wipe the refusal of the photo.
  await hook(page).fill("Двенадцать столов и открытая кухня.");
  await expect(review(page).getByRole("alert")).toContainText("Фото слишком маленькое");
  await chooseFile(page, page.getByTestId("editor-add-photo"), await noisyPhoto(page, 800, 600));
  // The new photo is the sixth. As the cover it becomes the first and the old cover moves to
  // second place, so "Фото 2", hidden below, is the old cover.
  await button(page, "Фото 6: сделать обложкой").click();
  await page.getByTestId("editor-photo-1").click();
  const viewer = page.getByRole("dialog");
  await button(viewer, "Следующее фото").click();
  await button(viewer, "Скрыть: Фото 2").click();
  await expectSound(page);
  await button(viewer, "Закрыть").click();
  await expect(review(page)).toContainText("Описание, контакты, кухня, фото");
  await page.getByTestId("editor-submit").click();
  // The field locks once the card is sent. The decision below takes the last request, so it has to
  // wait for this.
  await expect(hook(page)).not.toBeEditable();
  await expectSound(page);

  await sandbox.act("content-decision", {
    request_id: lastRequest(sandbox)?.id,
    status: "rejected",
    note: "Короче, пожалуйста",
  });
  await page.reload();
  await expect(review(page)).toContainText("Короче, пожалуйста");
  await button(page, "Исправить").click();
  // A rejected text comes back for correction rather than being replaced by the published one.
  await expect(hook(page)).toHaveValue("Двенадцать столов и открытая кухня.");
  await hook(page).fill("Открытая кухня.");
  await page.getByTestId("editor-submit").click();
  await expect(review(page)).toContainText("Отправлено на проверку");
  await sandbox.act("content-decision", { request_id: lastRequest(sandbox)?.id, status: "published" });
  await page.reload();
  await expect(review(page)).toContainText("Изменений нет");
  await expect(page.getByTestId("editor-preview")).toContainText("Открытая кухня.");
  await expect(page.getByTestId("editor-photo-2")).toHaveAccessibleName("Фото 2 · скрыто");
  // The first photo of the stored card has a media id, so the uploaded cover went through the
  // review together with the text.
  expect(sandbox.world.content.cards.get(OIMAQ)?.photos[0]?.media_id).toEqual(expect.any(String));
});

test("a draft is deleted, brought back, sent and withdrawn, and bookings go off beside it", async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 844 });
  await openCard(page);
  await hook(page).fill("Новое описание");
  await page.getByTestId("editor-save").click();
  await button(page, "Удалить черновик").click();
  await button(page, "Да, удалить").click();
  // With the draft deleted the field shows the published text again, recognised here by its
  // beginning.
  await expect(hook(page)).toHaveValue(/^Небольшой зал/);
  await page.getByTestId("editor-restore-draft").click();
  // Sending the draft brings up the button that withdraws it, so the second press of a double one
  // could land there.
  await expectNoStrayPress(page, page.getByTestId("editor-submit"), page.getByTestId("editor-withdraw"));
  await page.getByTestId("editor-booking").click();
  // Bookings are switched off while the card is under review, and the withdrawn draft below must
  // still have its text.
  await expect(page.getByText("Брони выключены")).toBeVisible();
  await page.getByTestId("editor-withdraw").click();
  await expect(hook(page)).toBeEditable();
  await expect(hook(page)).toHaveValue("Новое описание");
  await expectSound(page);
});

test("a double press, a lost answer and typing during the save lose nothing", async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 800, height: 1100 });
  await openCard(page);
  await hook(page).fill("Первое");
  // The request is held before the press, so that there is time to type while the save is under
  // way.
  const release = await holdNext(page, "**/content/draft");
  await pressTwice(page.getByTestId("editor-save"));
  await hook(page).fill("Первое и второе");
  release();
  await expect(review(page)).toContainText("Черновик сохранён");
  // The answer concerns "Первое", the text at the time of the press. It must not overwrite what
  // was typed since.
  await expect(hook(page)).toHaveValue("Первое и второе");
  // Two presses, one write.
  expect(await writesTo(sandbox, "/draft")).toHaveLength(1);

  // A photo that arrives leaves the choice with the one that was chosen meanwhile.
  const arrives = await holdNext(page, "**/media?*");
  await chooseFile(page, page.getByTestId("editor-add-photo"), await noisyPhoto(page, 800, 600));
  // The choice moves to the third photo while the upload is still held; the new one then arrives
  // as the sixth.
  await page.getByTestId("editor-photo-3").click();
  arrives();
  await expect(page.getByTestId("editor-photo-6")).toBeVisible();
  await expect(page.getByTestId("editor-photo-tools")).toHaveAccessibleName("Фото 3");

  // The sandbox carries out the submission but the answer is cut off. The page reports no
  // connection, and a second press has to end in the sent state instead of an error.
  await sandbox.fault({ path: `${CONTENT}/draft/submit`, times: 1, cut: "after" });
  await page.getByTestId("editor-submit").click();
  await expect(review(page)).toContainText("Нет соединения");
  await page.getByTestId("editor-submit").click();
  await expect(review(page)).toContainText("Отправлено на проверку");
  expect(lastRequest(sandbox)).toMatchObject({ status: "submitted", profile: { hook: "Первое и второе" } });
  await expectSound(page);
});

test("after a conflict and a failed re-read a save puts back nothing of a colleague's", async ({
  page,
  browser,
  sandbox,
}) => {
  await openCard(page);
  await hook(page).fill("Моё описание");
  await saveElsewhere(await browser.newPage({ baseURL: sandbox.url }), "Ссылка на бронь", "https://oimaq.example/book");
  // The page is now behind in two ways: a colleague's draft has a new booking link, and the live
  // card has a new phone number.
  await sandbox.act("content-change", { place_id: OIMAQ, field: "phone", value: "+7 702 000 11 22" });

  // The path is that of the card itself, without /draft, so the save reaches the server and the
  // re-read after it fails. It fails once, which lets the retry through.
  await sandbox.fault({ path: CONTENT, times: 1, status: 500 });
  await page.getByTestId("editor-save").click();
  await button(page, "Повторить").click();
  // Until the user decides what becomes of the edits, nothing can be sent.
  await expect(page.getByTestId("editor-submit")).toBeDisabled();
  await button(page, "Оставить мои правки").click();
  await expect(page.getByTestId("editor-submit")).toBeEnabled();
  const request = lastRequest(sandbox);
  // The request holds the user's text and the colleague's link. A phone number here would fail the
  // comparison: an old one sent back would undo the change made meanwhile. A request of another
  // kind turns the left side into false and fails too.
  expect(request?.kind === "profile" && request.profile).toEqual({
    hook: "Моё описание",
    booking_url: "https://oimaq.example/book",
  });
});

const elsewhere = "Заявку уже изменили в другой вкладке";

test("a colleague's draft is replaced only by those who were told of it", async ({ page, browser, sandbox }) => {
  const save = async (told: string) => {
    await page.getByTestId("editor-save").click();
    await expect(review(page)).toContainText(told);
  };
  const colleague = (name: string, text: string) =>
    browser.newPage({ baseURL: sandbox.url }).then((other) => saveElsewhere(other, name, text));

  await openCard(page);
  await hook(page).fill("Моё описание");
  await colleague("Ссылка на бронь", "https://oimaq.example/book");
  // This switch is saved apart from the draft, and using it must not count as having been told of
  // the colleague's draft.
  await page.getByTestId("editor-booking").click();
  await expect(page.getByText("Брони выключены")).toBeVisible();
  // After an hour away and a reconnection the page has had every occasion to read the card again.
  // The user still hasn't been told, so the first save is refused with a message and the second
  // goes through.
  await lookAway(page, 3_600_000);
  await setReachable(page, false);
  await setReachable(page, true);
  await save(elsewhere);
  await save("Черновик сохранён");

  // The answer is lost, but the draft is one's own.
  await hook(page).fill("Моё второе описание");
  await loseAnswer(page, "**/content/draft");
  await save("Нет соединения");
  await hook(page).fill("Моё третье описание");
  // The draft on the server is newer than the page knows, but it came from this very page, so no
  // warning appears.
  await save("Черновик сохранён");

  await hook(page).fill("Моё четвёртое описание");
  await loseAnswer(page, "**/content/draft");
  await save("Нет соединения");
  // This time a colleague saves after the lost answer. The earlier loss must not make the page
  // take that draft for its own, so the warning has to come first.
  await colleague("Ссылка на бронь", "https://oimaq.example/table");
  await save(elsewhere);
  await save("Черновик сохранён");
});
