/*
 * Checks how a till is set up in the browser: settings and fiscal register, devices, API keys and
 * webhooks, the floor plan and the tables' QR codes, and who is let in at all. Most tests enter
 * through openAtWidth, which picks the account that goes with the place. The sandbox then plays
 * the other side: act stands for a device, a webhook's receiver or a feature switch, and fault for
 * a bad network. Results are read from the page and, where the stored form matters, from tillOf.
 * Page time is moved by hand, so changes found by polling appear only when the clock is run.
 */
import type { Locator, Page } from "@playwright/test";
import { FIRST_PLACE, placeId } from "../../../../sandbox/demoPlaces";
import { tillOf } from "../../../../sandbox/till/setup/tillOf";
import { button, expectNoStrayPress, field } from "../controls";
import { expect, expectSound, signIn, test } from "../fixture";
import { showTab, TILL, UNSURE } from "./openTill";

const FOURTH_PLACE = placeId(4);
const LOAD_ERROR = "Не удалось загрузить.";

/**
 * A string matches any part of the name here, unlike an exact lookup, so a label may carry further
 * text after the words given.
 */
const radio = (page: Page, name: string | RegExp) => page.getByRole("radio", { name });

/**
 * The first place is opened by its own account and any other place by the second one, so a place
 * which that account cannot manage would need another branch. The width is set before signing in,
 * so the page is laid out for it from the start. Without a tab the page stays where it opens.
 */
async function openAtWidth(page: Page, place: string, width: number, tab?: string) {
  await page.setViewportSize({ width, height: 900 });
  await signIn(
    page,
    place === FIRST_PLACE ? "aliya@tamyz.example" : "marat@meiram.example",
    `/b2b/till?placeId=${place}`,
  );
  if (tab) await showTab(page, tab);
}

/** Lets polls come until the text is there. */
const polled = (page: Page, text: string | RegExp) =>
  expect(async () => {
    // Each try moves the page's clock on by five seconds, enough for a poll to fall due, and then
    // gives the answer up to two real seconds. Page time therefore passes by an unknown amount, so
    // this does not suit a check that depends on an exact moment.
    await page.clock.runFor(5_000);
    await expect(page.getByText(text).first()).toBeVisible({ timeout: 2_000 });
  }).toPass();

test("an untouched till gets its settings and a register", async ({ page, sandbox }) => {
  await openAtWidth(page, FOURTH_PLACE, 390);
  await expect(page.getByText("Касса не откроет смену, пока настройки не сохранены.")).toBeVisible();
  await expectSound(page);
  await button(page, "Открыть «Настройки»").click();
  await expect(page.getByText("Настройки ещё не сохранены")).toBeInViewport();
  await button(page, "Сохранить настройки").click();
  await expect(page.getByText("Сохранено.")).toBeVisible();
  await expect(page.getByText("Настройки ещё не сохранены")).toHaveCount(0);
  // The register cannot be chosen before it is connected, even with the settings saved.
  await expect(radio(page, /^re:Kassa/)).toBeDisabled();

  const card = page.getByTestId("till-fiscal-rekassa");
  // Both fields are filled at each attempt, so the second call replaces the refused serial number
  // and does not rely on what the form kept.
  const connect = async (serial: string) => {
    await card.getByLabel("Заводской номер").fill(serial);
    await card.getByLabel("Пароль интеграции").fill("very-secret");
    await card.getByRole("button", { name: /^Подключить/ }).click();
  };
  await connect("FAIL-WRONG_PASSWORD");
  await expect(card.getByRole("alert")).toContainText("неверный заводской номер или пароль");
  await connect("KZ-0042");
  await expect(card).toContainText("Подключена: Мейрам");
  await expect(card.getByLabel("Пароль интеграции")).toHaveValue("");
  // Spreading copies the stored entries into plain objects that can be turned into text. The
  // password must be in neither storage, just as its field is empty after the connection.
  expect(await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]))).not.toContain(
    "very-secret",
  );

  await radio(page, /^re:Kassa/).click();
  await radio(page, "Плательщик НДС").click();
  await field(page, "Ставка НДС, %").fill("12,5");
  await button(page, "Сохранить настройки").click();
  await expect(card).toContainText("Чтобы отключить, сначала выберите другую");
  // The rate is kept in hundredths of a percent: 12,5 % becomes 1250. Version 2 counts the two
  // saves of the settings; connecting the register in between does not raise it.
  expect(tillOf(sandbox.world, FOURTH_PLACE).settings).toMatchObject({
    vat_bp: 1250,
    fiscal_provider: "rekassa",
    version: 2,
  });
  await expectSound(page);

  // A save that arrived unseen must not stand in the way of the next one.
  await radio(page, "Не подключена").click();
  await sandbox.fault({ path: `/api/v1/b2b/places/${FOURTH_PLACE}/till/settings`, times: 1, cut: "after" });
  await button(page, "Сохранить настройки").click();
  // The lost save has already stored "not connected". Giving up the form and saving a new end of
  // day must go on from that state and not end in a conflict.
  await button(page, "Отменить").click();
  await field(page, "Конец рабочего дня").fill("4:00");
  await button(page, "Сохранить настройки").click();
  await expect(page.getByText("Сохранено.")).toBeVisible();
  // This choice is made only in the form. The stored provider is still "not connected", which is
  // why the register may now be disconnected.
  await radio(page, /^re:Kassa/).click();
  await button(page, "Отключить").dblclick(); // only asks
  await button(page, "Нажмите ещё раз, чтобы отключить").click();
  await expect(card).toContainText("re:Kassa отключена.");
  await expect(radio(page, "Не подключена")).toBeChecked();
  // Disconnecting puts the choice back to what is stored, so the form holds no change and there is
  // nothing to save.
  await expect(button(page, "Сохранить настройки")).toBeDisabled();
});

test("devices are paired, given a terminal and a bill to show, and unpaired", async ({ page, sandbox }) => {
  await openAtWidth(page, FOURTH_PLACE, 800, "devices");
  const code = page.getByTestId("till-pairing-code");
  // Plays the tablet: reads the code shown on the page, hands it to the sandbox and polls until
  // the page reports the device by name.
  const pair = async (name: string) => {
    await sandbox.act("pair-device", { code: await code.innerText() });
    await polled(page, `Устройство «${name}» подключено`);
  };
  await button(page, "Получить код").click();
  await expect(page.getByRole("heading", { name: "Код для «Зал 1»" })).toBeFocused();
  await expectSound(page);
  // 601 000 ms is one second more than ten minutes, after which the code must be shown as expired
  // and a new one can be asked for.
  await page.clock.fastForward(601_000);
  await expect(page.getByText("Срок кода истёк")).toBeVisible();
  await button(page, "Получить код").click();
  await pair("Зал 1");

  await button(page, "Терминал Kaspi: Зал 1").click();
  // A bare IP address is not accepted. The host name that follows is typed with a leading space
  // and capitals, and is stored trimmed and in lower case.
  await field(page, "Адрес терминала").fill("8.8.8.8");
  await expect(button(page, "Сохранить терминал")).toBeDisabled();
  await field(page, "Адрес терминала").fill(" Bar.Terminals.Example");
  // The width changes while the form is open; the address already typed must survive the new
  // layout.
  await page.setViewportSize({ width: 1280, height: 800 });
  await button(page, "Сохранить терминал").click();
  await expect(page.getByText("Терминал Kaspi: bar.terminals.example")).toBeVisible();
  await expect(button(page, "Терминал Kaspi: Зал 1")).toBeFocused();

  await button(page, "Подключить другое устройство").click();
  await radio(page, "Экран покупателя").click();
  // A customer display needs a device whose bill it shows, so no code is given out until one is
  // chosen.
  await expect(button(page, "Получить код")).toBeDisabled();
  await radio(page, "Чей счёт показывать: Зал 1").click();
  await button(page, "Получить код").click();
  await pair("Экран покупателя 1");
  await expect(page.getByText("показывает счёт «Зал 1»")).toBeVisible();

  await button(page, "Отключить: Зал 1").click();
  await expectSound(page);
  await button(page, "Да, отключить").click();
  // Unpairing the tablet leaves the display paired but with nothing to follow. The button that was
  // pressed goes away with its row, so the focus moves to the heading.
  await expect(page.getByText("устройство зала не выбрано")).toBeVisible();
  await expect(page.getByRole("heading", { name: "Устройства" })).toBeFocused();
  await button(page, "Показать отключённые (1)").click();
  await expect(page.getByText("Первый экран: зал · отключено")).toBeVisible();
});

test("“Refresh” under a refused change of a display reads the devices again", async ({ page, sandbox }) => {
  await openAtWidth(page, FIRST_PLACE, 1280, "devices");
  await button(page, "Изменить: Экран у кассы").click();
  await radio(page, "Планшет на террасе").click();
  const terrace = tillOf(sandbox.world, FIRST_PLACE).devices.find(({ name }) => name === "Планшет на террасе");
  // The tablet is revoked behind the page's back, after the list was loaded, so the form still
  // offers it and the save is refused. The count of 2 after Refresh shows that the list was really
  // read again.
  Object.assign(terrace ?? {}, { revoked_at: "2026-03-18T09:59:00Z" });
  await button(page, "Сохранить").click();
  await button(page, "Обновить").click();
  await expect(button(page, "Показать отключённые (2)")).toBeVisible();
  await expect(page.getByText("Данные изменились")).toHaveCount(0);
});

test("the second of two tablets paired in a row keeps its code until it has come", async ({ page, sandbox }) => {
  await openAtWidth(page, FOURTH_PLACE, 390, "devices");
  const code = page.getByTestId("till-pairing-code");
  await button(page, "Получить код").click();
  // The first tablet is paired, but the clock is not run, so the page has not heard of it when the
  // second pairing starts.
  await sandbox.act("pair-device", { code: await code.innerText() });
  await button(page, "Подключить другое устройство").click();
  // The second tablet is given the same name on purpose. When the poll brings the first one, a
  // page that compared names would take it for the second and drop a code still in use.
  await field(page, "Название устройства").fill("Зал 1");
  await button(page, "Получить код").click();
  await expect(code).toBeVisible();
  // The wait is set up before the clock runs, or the poll's answer could be missed. finished()
  // then waits for the whole body, so the check that the code is still there comes after the list
  // has arrived.
  const list = page.waitForResponse(`**/${FOURTH_PLACE}/till/devices`);
  await page.clock.runFor(5_000);
  await (await list).finished();
  await expect(page.getByTestId("till-devices")).toContainText("Зал 1");
  await expect(code).toBeVisible();
  await sandbox.act("pair-device", { code: await code.innerText() });
  await polled(page, "Устройство «Зал 1» подключено");
});

test("the question before unpairing shows its whole frame, and when the device was last online", async ({
  page,
  sandbox,
}) => {
  await openAtWidth(page, FIRST_PLACE, 390, "devices");
  // The window is made so low that the question does not fit under its row without scrolling.
  await page.setViewportSize({ width: 390, height: 360 });
  const [, terrace] = tillOf(sandbox.world, FIRST_PLACE).devices;
  const row = page.getByTestId(`till-device-${terrace?.id}`);
  await expect(row).toContainText("14 мин назад");
  // The device comes online after the page has loaded. The row can change from 14 minutes ago to
  // just now only if opening the question reads the devices again.
  Object.assign(terrace ?? {}, { last_seen_at: new Date(sandbox.world.clock()).toISOString() });
  await button(page, "Отключить: Планшет на террасе").click();
  await expect(row).toContainText("было в сети только что");
  const top = async (shown: Locator) => (await shown.boundingBox())?.y ?? 0;
  // The row must come to rest 12 pixels below the top of the page area, which keeps the upper edge
  // of its frame visible. Polling allows for scrolling that has not ended yet.
  await expect.poll(async () => (await top(row)) - (await top(page.getByTestId("till-page")))).toBe(12);
});

test("with terminals switched off, a stored address can only be removed", async ({ page, sandbox }) => {
  // Terminals are switched off before the page is opened. An address stored earlier must still be
  // removable, though the field for entering one is gone.
  await sandbox.act("features", { kaspi_terminal: false });
  await openAtWidth(page, FIRST_PLACE, 390, "devices");
  await button(page, "Терминал Kaspi: Касса у бара").click();
  await expect(field(page, "Адрес терминала")).toBeHidden();
  await button(page, "Убрать терминал").click();
  await expect(page.getByTestId("till-devices")).not.toContainText("Kaspi");
  await expect(page.getByRole("heading", { name: "Устройства" })).toBeFocused();
});

test("a key is shown once and revoked; a webhook fails, then delivers", async ({ page, sandbox }) => {
  await openAtWidth(page, FOURTH_PLACE, 1280, "api");
  await button(page, "Новый ключ").click();
  await field(page, "Название ключа").fill("Сайт");
  await button(page, "Выпустить ключ").dblclick();
  const secret = await page.getByTestId("till-secret").innerText();
  await expectSound(page);
  await button(page, "Готово").click();
  await expect(button(page, "Новый ключ")).toBeFocused();
  // The secret was read while it was on show. Once the form is closed, it must not be found
  // anywhere on the page.
  await expect(page.getByText(secret)).toHaveCount(0);
  await button(page, "Отозвать ключ «Сайт»").click();
  await button(page, "Да, отозвать").click();
  await expect(page.getByText("Отозван 18.03.2026")).toBeVisible();

  const url = "https://example.com/till";
  await button(page, "Новый вебхук").click();
  await field(page, "Адрес").fill(url);
  await button(page, "Добавить вебхук").click();
  await button(page, "Готово").click();
  await button(page, `Журнал отправок вебхука ${url}`).click();
  // Sends one check and settles it with the given outcome. Waiting for the "sending" line makes
  // sure that the delivery exists before its id is read, and the newest delivery is expected at
  // the head of the list.
  const receive = async (outcome: object, line: string) => {
    await button(page, `Отправить проверку на вебхук ${url}`).click();
    await expect(page.getByText("Проверка · отправляется")).toBeVisible();
    const delivery_id = tillOf(sandbox.world, FOURTH_PLACE).webhooks[0]?.deliveries[0]?.id;
    await sandbox.act("webhook", { delivery_id, ...outcome });
    await polled(page, line);
  };
  await receive({ status: "failed", error: "dns" }, "Проверка · не доставлено: адрес не найден, попытка 6 из 6");
  await receive({ status: "delivered", response_status: 204 }, "Проверка · доставлено, ответ 204");
  await button(page, `Удалить вебхук ${url}`).click();
  await expectSound(page);
  await button(page, "Да, удалить").click();
  await expect(page.getByText("Вебхуков пока нет.")).toBeVisible();
});

test("a key whose answer was lost stays one key, and is seen when its form is given up", async ({ page, sandbox }) => {
  const path = `${TILL}/api-keys`;
  await openAtWidth(page, FIRST_PLACE, 390, "api");
  await button(page, "Новый ключ").click();
  await field(page, "Название ключа").fill("Сайт");
  await sandbox.fault({ method: "POST", path, times: 1, cut: "after" });
  await button(page, "Выпустить ключ").click();
  await expect(page.getByText(UNSURE)).toBeVisible();
  // The second attempt is refused outright, but that says nothing about the first, which may have
  // made a key. The name therefore stays locked, so that a repeat is still the same request.
  await sandbox.fault({ method: "POST", path, times: 1, status: 429, code: "RATE_LIMITED" });
  await button(page, "Выпустить ключ").click();
  await expect(page.getByText("Не удалось сохранить.")).toBeVisible();
  await expect(field(page, "Название ключа")).not.toBeEditable();

  // Giving up the form makes the page read the keys again, and this reading fails. The old list
  // must stay visible beside the error, and the retry then shows one key, not two, for the two
  // attempts.
  await sandbox.fault({ method: "GET", path, times: 1, status: 500 });
  await button(page, "Отменить").click();
  await expect(button(page, "Новый ключ")).toBeFocused();
  await expect(page.getByText(LOAD_ERROR)).toBeVisible();
  await expect(page.getByText("Бухгалтерия")).toBeVisible();
  await expectSound(page);
  await button(page, "Повторить").click();
  await expect(button(page, "Отозвать ключ «Сайт»")).toHaveCount(1);
  await expect(page.getByText(LOAD_ERROR)).toHaveCount(0);
});

test("the floor gets a new zone over a lost answer, and its edits outlive other tabs and widths", async ({
  page,
  sandbox,
}) => {
  await openAtWidth(page, FIRST_PLACE, 800);
  await button(page, "Добавить зону").click();
  await expect(page.getByRole("heading", { name: "Зона без названия" })).toBeFocused();
  // A plan with an unnamed zone cannot be saved. The spaces typed around the name below are gone
  // in the stored zone.
  await expect(button(page, "Сохранить план зала")).toBeDisabled();
  await field(page, "Название зоны 3").fill(" Кабинеты ");
  await button(page, "Поставить на план: Большой кабинет").click();
  await expect(button(page, "Большой кабинет · 14 мест")).toBeFocused();
  await expectSound(page);

  await showTab(page, "devices");
  // Leaving the till with unsaved edits brings up a question. Staying, changing tabs and widening
  // the window must all keep the draft, which is saved only further down.
  await page.getByTestId("vorodaze-nav-bookings").click();
  await button(page, "Остаться").click();
  await page.setViewportSize({ width: 1280, height: 800 });
  await showTab(page, "floor");

  await sandbox.fault({ method: "PUT", path: `${TILL}/floor`, times: 1, cut: "after" });
  await button(page, "Сохранить план зала").click();
  await expect(page.getByText(UNSURE)).toBeVisible();
  await expect(button(page, "Добавить зону")).toBeDisabled();
  // The plan is locked while the outcome is unknown, and Cancel opens it again. The first save had
  // already arrived with one table in the new zone; table 7 joins it now, which gives the 2
  // expected below.
  await button(page, "Отменить").click();
  await button(page, "Стол 7 · 2 места").click();
  await button(page, "Стол 7: в зону «Кабинеты»").click();
  await button(page, "Сохранить план зала").click();
  await expect(page.getByText("План зала сохранён.")).toBeVisible();
  const { floor } = tillOf(sandbox.world, FIRST_PLACE);
  expect(floor.zones.map(({ name, tables }) => `${name} ${tables.length}`)).toEqual([
    "Основной зал 4",
    "Терраса 2",
    "Кабинеты 2",
  ]);

  // Somebody else's save is never overwritten.
  await button(page, "Зону выше: Кабинеты").click();
  // The other save keeps only the first zone, so table 7 loses its place on the plan. After
  // Refresh it is offered for placing again, which shows that the stored plan has replaced the
  // local one.
  Object.assign(floor, { version: 4, zones: floor.zones.slice(0, 1) });
  await button(page, "Сохранить план зала").click();
  await button(page, "Обновить").click();
  await expect(button(page, "Поставить на план: Стол 7")).toBeVisible();
});

test("a table's code is renewed once for a double press, and one that may be dead is not shown", async ({
  page,
  sandbox,
}) => {
  await openAtWidth(page, FIRST_PLACE, 390);
  // The QR code is drawn as one path, so a change in its d attribute is enough to tell a new code
  // from the old.
  const qr = page.getByRole("img", { name: "QR-код: Стол 1" }).locator("path");
  const first = (await qr.getAttribute("d")) ?? "";
  const path = `${TILL}/table-codes/${tillOf(sandbox.world, FIRST_PLACE).floor.zones[0]?.tables[0]}/renew`;
  // The delay keeps the renewal under way during the double press. The request log must hold a
  // single renewal, since a second one would replace the code just made.
  await sandbox.fault({ path, times: 1, delay_ms: 500 });
  await expectNoStrayPress(page, button(page, "Новый код: Стол 1"), button(page, "Да, новый код"));
  await button(page, "Да, новый код").dblclick();
  await expect(page.getByText("Стол 1: новый QR-код готов")).toBeVisible();
  await expect(qr).not.toHaveAttribute("d", first);
  expect((await sandbox.requests()).filter((request) => request.path === path)).toHaveLength(1);

  const second = (await qr.getAttribute("d")) ?? "";
  await sandbox.fault({ path, times: 1, cut: "after" });
  // The renewal is stored, its answer is lost and reading the codes again fails too. The page
  // cannot tell whether the old code still works, so it shows none until the retry succeeds.
  await sandbox.fault({ path: `${TILL}/table-codes`, times: 1, status: 500 });
  await button(page, "Новый код: Стол 1").click();
  await button(page, "Да, новый код").click();
  await expect(page.getByText(LOAD_ERROR)).toBeVisible();
  await expect(qr).toHaveCount(0);
  await button(page, "Повторить").click();
  await expect(qr).not.toHaveAttribute("d", second);
});

test("on paper the floor is its tables' codes, and another tab is itself", async ({ page }) => {
  await openAtWidth(page, FIRST_PLACE, 390);
  const codes = page.getByRole("img", { name: /^QR-код/ });
  await expect(codes.first()).toBeVisible();
  await page.emulateMedia({ media: "print" });
  // innerText leaves out what the print styles hide. The pattern is anchored at both ends, so the
  // printed text may hold table names with their captions and nothing of the menus or forms.
  expect(await page.locator("body").innerText()).toMatch(/^(Стол \d|Большой кабинет)( · Тамыз\s+[^·]+)+$/);
  const last = await codes.last().boundingBox();
  const height = await page.evaluate(() => document.documentElement.scrollHeight);
  // The document must reach past the start of the last code, or the codes further down would be
  // cut off in print. A code without a box counts as infinitely far down and fails the check.
  expect(height).toBeGreaterThan(last?.y ?? Number.POSITIVE_INFINITY);

  await page.emulateMedia({ media: "screen" });
  await showTab(page, "service");
  await page.emulateMedia({ media: "print" });
  await expect(page.getByTestId("till-method").first()).toBeVisible();
  await expect(codes).toHaveCount(0);

  // The answer is replaced with an empty list before the reload. Print emulation is still on, so
  // the notice about no active tables is checked as it would look on paper.
  await page.route(`**${TILL}/table-codes`, (route) => route.fulfill({ json: { place_name: "Тамыз", tables: [] } }));
  await page.reload();
  await expect(page.getByText("Активных столов пока нет.")).toBeVisible();
});

test("a hostess is refused, and with the till off everybody; neither asks for it", async ({ page, sandbox }) => {
  await signIn(page, "dana@tamyz.example", "/b2b/till");
  await expect(page.getByRole("alert")).toHaveText("Кассу настраивают администратор и менеджер места.");
  await expect(page.getByRole("heading", { name: "Касса Tavo" })).toBeVisible();
  await expectSound(page);
  await sandbox.act("features", { till: false });
  // This account may normally set up the till, so its refusal comes from the switch and not from
  // its role.
  await signIn(page, "aliya@tamyz.example", "/b2b/till");
  await expect(page.getByRole("alert")).toHaveText("Касса Tavo в этой среде пока выключена.");
  // The request log covers both visits: a refused page must not ask the backend for till data at
  // all.
  expect((await sandbox.requests()).filter(({ path }) => path.includes("/till"))).toEqual([]);
});
