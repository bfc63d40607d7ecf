/*
 * Puts the supplier order sheet through sending, undoing and receiving goods while the network
 * fails at chosen points: before the server acts, after it has acted, or with a plain refusal. The
 * setup leaves each test on the open sheet with the first supplier shown. Tests note the stock of
 * one product beforehand and compare it at the end, so a delivery booked twice or lost shows as a
 * wrong balance. Document ids gathered from PUT requests tell whether a retry reused its document
 * or started another.
 */
import type { Page, Route } from "@playwright/test";
import { FIRST_PLACE } from "../../../../sandbox/demoPlaces";
import { book } from "../../../../sandbox/till/stock/booking";
import { stockOf, stockView } from "../../../../sandbox/till/stock/stockOf";
import { type BrowserSandbox, expect, expectSound, signIn, test } from "../fixture";
import { holdAnswer, holdNext, loseAnswer, setReachable } from "../network";

const ORDER = `/api/v1/b2b/places/${FIRST_PLACE}/analytics/stock/order`;
const DOCS = "**/till/stock/docs/*";

const by = (page: Page, id: string) => page.getByTestId(`analytics-${id}`);
const sentTag = (page: Page, n: number) => by(page, `order-supplier-${n}`).getByTestId("analytics-order-sent");
const meat = (page: Page) => page.getByRole("textbox", { name: "Количество, кг: Конина" });
/**
 * Counted in thousandths of a kilogram, so 30,5 typed in the form adds 30 500 here. It reads the
 * sandbox itself, not what the page shows.
 */
const meatLeft = ({ world }: BrowserSandbox) =>
  stockView(world, FIRST_PLACE).items.find(({ name }) => name === "Конина")?.quantity_milli ?? Number.NaN;
const marked = ({ world }: BrowserSandbox) => stockOf(world, FIRST_PLACE).orders_sent.size;

/** A press that soon after the last would be taken for a double tap. */
async function press(page: Page, id: string) {
  await page.clock.runFor(500);
  await by(page, id).click();
}

/**
 * Call it before the first delivery is confirmed, as earlier requests are not seen. The returned
 * array goes on filling while the test runs. The last 36 characters of the address are the
 * document's id, and a repeated PUT adds the same id again.
 */
function savedDocs(page: Page) {
  const ids: string[] = [];
  page.on("request", (request) => {
    if (request.method() === "PUT") ids.push(request.url().slice(-36));
  });
  return ids;
}

test.beforeEach(async ({ page }) => {
  // Runs before the page's own scripts on every load, reloads included. No messenger window opens;
  // the address is kept in the session storage for the test to read, and sharing succeeds at once.
  await page.addInitScript(() => {
    window.open = (url) => {
      sessionStorage.setItem("opened", String(url));
      return null;
    };
    navigator.share = async () => {};
  });
  await page.setViewportSize({ width: 390, height: 844 });
  await signIn(page, "aliya@tamyz.example", "/b2b/analytics?tab=stock");
  await by(page, "order-open").click();
  await by(page, "order-supplier-1").waitFor();
});

test("an order is sent, taken back, corrected and received once over a lost answer", async ({ page, sandbox }) => {
  const before = meatLeft(sandbox);
  await expect(by(page, "order-supplier-2").getByRole("button", { name: /WhatsApp/ })).toBeHidden();
  await expect(by(page, "order-supplier-3")).toContainText("поставщик и цена неизвестны");
  await press(page, "order-whatsapp-1");
  // The last digit of the minutes is left open, because each press moves the clock.
  await expect(sentTag(page, 1)).toContainText("15:0");
  const opened = new URL(await page.evaluate(() => sessionStorage.getItem("opened") ?? ""));
  expect([opened.pathname, opened.searchParams.get("text")]).toEqual([
    "/77010000141",
    expect.stringContaining("\nКонина — 22 кг\n"),
  ]);
  await expectSound(page);

  // Keys joined into the path make a valid address only while exactly one supplier is marked as
  // sent, which holds here after a single press.
  await sandbox.fault({
    path: `${ORDER}/sent/${[...stockOf(sandbox.world, FIRST_PLACE).orders_sent.keys()]}`,
    times: 1,
    status: 500,
  });
  await page.setViewportSize({ width: 390, height: 480 }); // the press is far below what it brings
  await press(page, "order-unsend-1");
  await expect(by(page, "order-notice")).toBeInViewport();
  // The failure was set for one request, so the same press now takes the mark back.
  await press(page, "order-unsend-1");
  await expect(sentTag(page, 1)).toBeHidden();

  await press(page, "order-arrived-1");
  // An amount written with a space is turned down before anything is sent, and the form stays open
  // for correction. The decimal comma below is accepted.
  await meat(page).fill("1 000");
  await press(page, "receive-confirm");
  await expect(by(page, "receive-wrong")).toContainText("нужны числа больше нуля");
  await meat(page).fill("30,5");
  await expect(by(page, "receive-total")).toHaveText("Итого 157 500 ₸");
  // The server books the goods and only its answer is lost. The form therefore reports a failure
  // and locks its fields, since other amounts could no longer match what may already be in stock.
  await loseAnswer(page, `${DOCS}/post`);
  await press(page, "receive-confirm");
  await expect(by(page, "receive-failed")).toContainText("Нет интернета");
  await expect(meat(page)).not.toBeEditable();
  await expect(by(page, "low")).not.toContainText("Конина");
  await expectSound(page);

  await press(page, "receive-confirm");
  await expect(by(page, "receive-done")).toContainText("на 157 500 ₸ принята");
  await expect(by(page, "receive-ok")).toBeFocused();
  // Two confirmations, one booking: a second one would have made it 61 000 more.
  expect(meatLeft(sandbox)).toBe(before + 30_500);
  await press(page, "receive-ok");
  await expect(by(page, "order-supplier-1")).toContainText("Томаты");
});

test("two people with the same list don't take the same goods in twice", async ({ page, context, sandbox }) => {
  const before = meatLeft(sandbox);
  // A second page in the same context shares the sign-in but holds its own copy of the order, like
  // another person's screen.
  const colleague = await context.newPage();
  await colleague.goto("/b2b/analytics?tab=stock");
  await by(colleague, "order-open").click();
  const takeIn = async (kilos: string) => {
    await press(colleague, "order-arrived-1");
    await meat(colleague).fill(kilos);
    await press(colleague, "receive-confirm");
    await press(colleague, "receive-ok");
  };
  await expect(by(page, "order-supplier-1")).toContainText("22 кг");
  await takeIn("1");
  await press(page, "order-arrived-1");
  // The list on this page was read at 22 kg. Opening the form brings the amount up to date: 22
  // less the colleague's 1 is 21.
  await expect(meat(page)).toHaveValue("21");

  // Now the open form itself is out of date, so its confirmation is refused whole. The stock grows
  // by the colleague's two kilograms alone, and 20 kg remain due.
  await takeIn("1");
  await press(page, "receive-confirm");
  await expect(by(page, "receive-failed")).toContainText("Склад не изменился.Кто-то изменил это раньше вас");
  expect(meatLeft(sandbox)).toBe(before + 2000);
  await press(page, "receive-cancel");
  await expect(by(page, "order-supplier-1")).toContainText("20 кг");

  // The read that opening the form sets off fails once, and the notice about old data has to come
  // into view.
  await page.route(`**${ORDER}?*`, (route) => route.fulfill({ status: 500 }), { times: 1 });
  await press(page, "order-arrived-1");
  await expect(by(page, "stale")).toBeInViewport();
});

test("a delivery of unknown outcome is found the next day, and booked once", async ({ page, sandbox }) => {
  const ids = savedDocs(page);
  await press(page, "order-arrived-1");
  await meat(page).fill("0,5");
  await loseAnswer(page, `${DOCS}/post`);
  await press(page, "receive-confirm");
  await expect(by(page, "receive-failed")).toHaveText("Нет интернета. Проверьте соединение и повторите.");

  const day = 24 * 3600_000;
  // The sandbox and the page keep separate clocks, so both are moved by a day. The reload then
  // leaves only what the page had stored about the attempt.
  await sandbox.act("advance-clock", { ms: day });
  await page.clock.fastForward(day);
  await page.reload();
  await by(page, "order-open").click();
  await press(page, "order-arrived-1");
  await expect(by(page, "receive")).toContainText("дошла ли прошлая попытка (18 марта)");
  await expect(meat(page)).toHaveValue("0,5");
  // Taken after the lost answer, so the half kilogram is already in it. The retry must leave the
  // balance as it is and use the same document id.
  const left = meatLeft(sandbox);
  await press(page, "receive-confirm");
  await press(page, "receive-ok");
  expect([new Set(ids).size, meatLeft(sandbox)]).toEqual([1, left]);
  await press(page, "order-arrived-1");
  await expect(meat(page)).toBeEditable();
});

test("a delivery that never arrived comes in once, and not at all after a colleague's or on a later day", async ({
  page,
  sandbox,
}) => {
  const { world, act } = sandbox;
  const before = meatLeft(sandbox);
  // The request is cut before it reaches the server, so nothing is booked, yet the page can't know
  // that. Cancelling closes the form but keeps the attempt for the next opening.
  const bringInVain = async () => {
    await page.route(`${DOCS}/post`, (route) => route.abort(), { times: 1 });
    await press(page, "order-arrived-1");
    await meat(page).fill("1");
    await press(page, "receive-confirm");
    await by(page, "receive-failed").waitFor();
    await press(page, "receive-cancel");
  };
  await bringInVain();
  await press(page, "order-days-3"); // less is due for them, though nobody took anything in
  await press(page, "order-arrived-1");
  await press(page, "receive-confirm");
  await press(page, "receive-ok");
  expect(meatLeft(sandbox)).toBe(before + 1000);

  await bringInVain();
  const stock = stockOf(world, FIRST_PLACE);
  const [draft] = stock.docs.slice(-1);
  // Books a copy of the draft left on the server under another id, straight in the sandbox, as if
  // a colleague had received the same goods meanwhile.
  if (draft) book(stock, { ...draft, id: "of a colleague" }, world.clock(), new Map(), () => 0);
  await press(page, "order-arrived-1");
  // Being refused the order says nothing about the fate of the held delivery, so its fields stay
  // locked.
  await page.route(`**${ORDER}?*`, (route) => route.fulfill({ status: 403 }), { times: 1 });
  await press(page, "receive-confirm");
  await expect(by(page, "receive-failed")).toHaveText("Вашей роли это недоступно.");
  await expect(meat(page)).not.toBeEditable();
  // The first round settles the held delivery as refused, which frees the fields. The second sends
  // the form as a fresh delivery, and that is refused too because the goods are already in.
  for (const _ of ["the held one", "a new one from the same form"]) {
    await press(page, "receive-confirm");
    await expect(by(page, "receive-failed")).toContainText("Кто-то изменил это раньше вас");
    await expect(meat(page)).toBeEditable();
  }
  // One kilogram from the first delivery and one from the colleague's; the refused attempts add
  // nothing.
  expect(meatLeft(sandbox)).toBe(before + 2000);
  await press(page, "receive-cancel");

  await bringInVain();
  const day = 24 * 3600_000;
  await act("advance-clock", { ms: day });
  await page.clock.fastForward(day);
  await page.reload();
  await by(page, "order-open").click();
  await press(page, "order-arrived-1");
  // A day later the attempt that never arrived is not offered again: the form is open for typing
  // and does not hold its amount.
  await expect(meat(page)).toBeEditable();
  await expect(meat(page)).not.toHaveValue("1");
});

test("a delivery closed while sending is held on every page, and its id goes to no other", async ({
  page,
  sandbox,
}) => {
  // With storage refusing every write, the held delivery can live only in the page's memory, so
  // this test must not reload.
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new Error("The storage is full");
    };
  });
  const before = meatLeft(sandbox);
  const ids = savedDocs(page);
  let cut = () => {};
  // The request is passed on and the server answers, but the page hears nothing until cut is
  // called. cut gets its real body before the promise resolves, so waiting for posted makes it
  // ready to use.
  const posted = new Promise<void>((done) => {
    const lose = (route: Route) =>
      route.fetch().then(() => {
        cut = () => route.abort();
        done();
      });
    page.route(`${DOCS}/post`, lose, { times: 1 });
  });
  // So little that the supplier stays in the order.
  await press(page, "order-arrived-1");
  await meat(page).fill("0,5");
  await press(page, "receive-confirm");
  await posted;
  await press(page, "sheet-close");
  cut();
  await expect(by(page, "order-supplier-1")).not.toContainText("Куриное бедро");

  // Another supplier's delivery goes through while the first is still unsettled, and it must not
  // borrow the first one's id.
  await press(page, "order-arrived-2");
  await press(page, "receive-confirm");
  await press(page, "receive-ok");
  await page.clock.runFor(500);
  // Reaches the order again by way of a product's card, to show that the held delivery is known
  // there as well.
  await by(page, "order-supplier-1")
    .getByRole("button", { name: /^Конина/ })
    .click();
  await press(page, "product-order-open");
  await press(page, "order-arrived-1");
  await expect(meat(page)).toHaveValue("0,5");
  await expect(meat(page)).not.toBeEditable();

  // Turned away unread: the first try is as unknown as before.
  await page.route(DOCS, (route) => route.fulfill({ status: 429 }), { times: 1 });
  await press(page, "receive-confirm");
  await by(page, "receive-failed").waitFor();
  await expect(meat(page)).not.toBeEditable();
  await press(page, "receive-confirm");
  await press(page, "receive-ok");
  expect(meatLeft(sandbox)).toBe(before + 500);

  await press(page, "order-arrived-1");
  await meat(page).fill("10");
  await press(page, "receive-confirm");
  await by(page, "receive-done").waitFor();
  // Each id is replaced by the place where it first occurred. The first delivery is at 0, the
  // other supplier's at 1, two retries point back to 0, and the last delivery has a new id at 4.
  expect(ids.map((id) => ids.indexOf(id))).toEqual([0, 1, 0, 0, 4]);
  expect(meatLeft(sandbox)).toBe(before + 10_500);
});

test("goods accepted behind a closed form are not offered again by the order from before", async ({ page }) => {
  const answer = await holdNext(page, `${DOCS}/post`);
  await press(page, "order-arrived-1");
  await press(page, "receive-confirm");
  await press(page, "sheet-close");
  await by(page, "order-arrived-1").waitFor();

  // No limit on times: every later read of the order fails. The sheet can't learn the new amounts,
  // so it must offer a retry instead of the goods just accepted.
  await page.route(`**${ORDER}?*`, (route) => route.fulfill({ status: 500 }));
  answer();
  await expect(by(page, "order-sheet").getByRole("button", { name: "Повторить" })).toBeVisible();
  await expect(by(page, "order-arrived-1")).toBeHidden();
});

test("without a connection a delivery fails at once, and its lines stay", async ({ page }) => {
  await press(page, "order-arrived-1");
  await meat(page).fill("7");
  await setReachable(page, false);
  await press(page, "receive-confirm");
  await expect(by(page, "receive-failed")).toContainText("Склад не изменился.Нет интернета");
  await expect(meat(page)).toHaveValue("7");
  await setReachable(page, true);
  // Regaining the connection must not send the delivery by itself; it takes another press.
  await expect(by(page, "receive-done")).toBeHidden();
  await press(page, "receive-confirm");
  await by(page, "receive-done").waitFor();
});

test("a refusal frees a held delivery, and the correction completes the same document", async ({ page, sandbox }) => {
  const before = meatLeft(sandbox);
  const ids = savedDocs(page);
  await press(page, "order-arrived-1");
  // A 500 leaves the outcome open, so the fields stay locked. A 409 is a definite refusal, so they
  // open for correction.
  for (const status of [500, 409]) {
    await page.route(`${DOCS}/post`, (route) => route.fulfill({ status }), { times: 1 });
    await press(page, "receive-confirm");
    await expect(by(page, "receive-failed")).toContainText(status === 500 ? "Сервер не ответил" : "Кто-то изменил");
    await expect(meat(page)).toBeEditable({ editable: status === 409 });
  }
  await meat(page).fill("7");
  await press(page, "receive-confirm");
  await by(page, "receive-done").waitFor();
  expect([new Set(ids).size, meatLeft(sandbox)]).toEqual([1, before + 7000]);
});

// A write still waiting for its answer holds back the later ones, and a slow read that began
// before them must not wipe their marks from the screen.
test("marks and undos go out in turn, none is dropped, and no older read hides one", async ({ page, sandbox }) => {
  const writes = async () =>
    (await sandbox.requests()).filter(({ path }) => path.startsWith(`${ORDER}/sent`)).map(({ method }) => method);
  await press(page, "order-telegram-1");
  await sentTag(page, 1).waitFor();

  const [supplierId] = stockOf(sandbox.world, FIRST_PLACE).orders_sent.keys();
  // The undo's answer is kept back, so the two marks pressed next have to wait their turn. Until
  // it is released the log shows just POST and DELETE.
  const undo = await holdAnswer(page, `${ORDER}/sent/${supplierId}`);
  await press(page, "order-unsend-1");
  await undo.done;
  await press(page, "order-whatsapp-1");
  await press(page, "order-text-2");
  await expectSound(page);
  await press(page, "order-copy");
  await press(page, "order-back");
  await sandbox.fault({ path: ORDER, times: 1, delay_ms: 60_000 });
  await press(page, "order-days-14");
  // The slowed read must have reached the sandbox before the undo is released; otherwise it would
  // not be older than the marks it is tested against.
  await expect.poll(async () => (await sandbox.requests()).some(({ query }) => query.includes("days=14"))).toBe(true);
  expect(await writes()).toEqual(["POST", "DELETE"]);

  await undo.release();
  await expect.poll(() => marked(sandbox)).toBe(2);
  await expect(sentTag(page, 1)).toBeVisible();
  await expect(sentTag(page, 2)).toBeVisible();
  expect(await writes()).toEqual(["POST", "DELETE", "POST", "POST"]);
});
