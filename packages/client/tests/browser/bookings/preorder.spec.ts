/*
 * Plays staff working on a booking's preorder card while answers get lost, the guest replies, or
 * the outside POS disagrees. Each test takes a booking from the sandbox, opens its card through
 * `openBooking`, and then alternates clicks in the page with events staged behind it by
 * `sandbox.act` and `sandbox.fault`. The page hears of those events by polling, so the tests move
 * its clock forward by hand. The first two also read the sandbox's request log to prove that a
 * repeat sent nothing extra.
 */
import type { Page } from "@playwright/test";
import type { VorodazeBooking } from "../../../core/api/bookings";
import type { PosOperation } from "../../../core/api/pos";
import { expect, signIn, test } from "../fixture";

type Booked = { booking: VorodazeBooking; operations: PosOperation[] };

/**
 * The returned locator is looked up anew on each use, so it stays valid when the card disappears
 * and comes back. At 390 no list button is clicked, so the card has to be on the page right after
 * the filter is chosen.
 */
async function openBooking(page: Page, code: string, width: number) {
  await page.setViewportSize({ width, height: 900 });
  await signIn(page, "aliya@tamyz.example");
  await page.getByRole("button", { name: /^Подтверждены/ }).click();
  if (width > 390) await page.getByRole("button", { name: `#${code}` }).click();
  return page.getByTestId(`booking-card-${code}`);
}

// Without the reports an owner lands in the inbox.
test.beforeEach(({ sandbox }) => sandbox.act("features", { analytics: false }));

test("a serving time whose answer was lost comes back after a failed poll, is sent as it was, and the guest accepts", async ({
  page,
  sandbox,
}) => {
  // The start time feeds the last check: 19:30 plus the 15 minutes picked below gives the agreed
  // 19:45.
  const booking = await sandbox.act<VorodazeBooking>("booking", {
    status: "confirmed",
    booking_date: "2099-01-05",
    booking_time: "19:30",
    preorder: {},
  });
  const path = `/api/v1/b2b/bookings/${booking.id}/serving-proposals`;
  const card = await openBooking(page, booking.code, 390);
  await card.getByRole("button", { name: "Согласовать подачу" }).click();
  await card.getByRole("button", { name: "Через 15 мин после начала визита" }).click();
  // Staged before the click that it has to hit, and for one request, so the later repeat gets its
  // answer.
  await sandbox.fault({ path, times: 1, cut: "after" });
  await card.getByRole("button", { name: "Предложить время" }).click();
  await expect(card.getByText("Ответ не получен.")).toBeVisible();

  // With the list failing, the card goes away together with its unanswered proposal. The proposal
  // has to outlive that, because the repeat button is expected on the card once it is loaded
  // again.
  await sandbox.fault({ path: `/api/v1/b2b/places/${booking.place_id}/bookings`, times: 2, status: 500 });
  await page.clock.runFor(8_000);
  await expect(card).toBeHidden();
  await page.getByTestId("bookings-failure").getByRole("button", { name: "Повторить" }).click();
  await card.getByRole("button", { name: "Повторить тот же запрос" }).click();
  await expect(card.getByText("Предложение сохранено. Ожидается ответ гостя.")).toBeVisible();
  // The log also holds the request whose answer was cut, hence two entries. The bodies are
  // compared as raw strings, so a repeat rebuilt with a single different value would fail.
  const sent = (await sandbox.requests()).filter((request) => request.path === path);
  expect(sent).toHaveLength(2);
  expect(sent[1]?.body).toBe(sent[0]?.body);

  await sandbox.act("guest", { booking_id: booking.id, action: "accept_serving" });
  await page.clock.runFor(8_000);
  const agreed = card.getByText("Последнее согласованное время подачи: 05.01.2099, 19:45 (Алматы)");
  await expect(agreed.first()).toBeVisible();
  await expect(card.getByText("Предложение сохранено.")).toBeHidden();
});

test("a check of the outside POS finds another total, which is proposed once though the answer was lost", async ({
  page,
  sandbox,
}) => {
  // A booking without a preorder is passed over too: its proposal count is undefined, which is not
  // 0.
  const booked = (await sandbox.read<Booked[]>("bookings")).find(
    ({ booking, operations }) =>
      booking.status === "confirmed" &&
      booking.preorder?.price_proposals.length === 0 &&
      operations[0]?.status === "succeeded",
  );
  if (!booked) throw new Error("The demo data hold no order in the outside POS");
  const { booking, operations } = booked;
  const path = `/api/v1/b2b/bookings/${booking.id}/price-proposals`;
  // The total is in minor units: 3,450,050 is shown as 34 500,50 ₸.
  await sandbox.act("pos-check", {
    operation_id: operations[0]?.id,
    state: "mismatch",
    actual_total_minor: 3_450_050,
  });

  const card = await openBooking(page, booking.code, 1280);
  await card.getByRole("button", { name: "Разобраться с предзаказом" }).click();
  await card.getByRole("button", { name: "Сверить с кассой" }).click();
  await expect(card.getByText("Есть расхождения с предзаказом")).toBeVisible();
  await expect(card.getByText("Предложенная сумма: 34 500,50 ₸")).toBeVisible();
  await card.getByLabel("Причина изменения суммы").fill("Новая цена чая");
  await sandbox.fault({ path, times: 1, cut: "after" });
  // Two double clicks make four clicks, yet two requests are expected: the one whose answer is cut
  // and its repeat. The single "32 700 ₸ → 34 500,50 ₸" line shows that both led to one proposal.
  await card.getByRole("button", { name: "Предложить сумму гостю" }).dblclick();
  await card.getByRole("button", { name: "Повторить тот же запрос" }).dblclick();
  await expect(card.getByText("Результат сохранён")).toBeVisible();
  await expect(card.getByText("32 700 ₸ → 34 500,50 ₸ · Ожидается ответ гостя")).toHaveCount(1);
  expect((await sandbox.requests()).filter((request) => request.path === path)).toHaveLength(2);

  await sandbox.act("guest", { booking_id: booking.id, action: "accept_price" });
  await page.clock.runFor(8_000);
  await expect(card.getByText("Последняя согласованная сумма: 34 500,50 ₸")).toBeVisible();
});

test("an order whose fate the outside POS never told is found by staff and recorded", async ({ page, sandbox }) => {
  const booked = (await sandbox.read<Booked[]>("bookings")).find(
    ({ operations }) => operations[0]?.status === "unknown",
  );
  if (!booked) throw new Error("The demo data hold no order of unknown outcome");
  const card = await openBooking(page, booked.booking.code, 800);
  await expect(card.getByText(/^Результат отправки неизвестен/)).toBeVisible();
  await card.getByRole("button", { name: "Разобраться с предзаказом" }).click();
  await card.getByRole("button", { name: "Зафиксировать результат ручной сверки" }).click();
  const save = card.getByRole("button", { name: "Сохранить результат ручной сверки" });
  await card.getByRole("radio", { name: "Заказ создан в кассе" }).click();
  await card.getByLabel("Основание ручной сверки").fill("Заказ 118 открыт на кассе в зале.");
  // The order's identifier is still blank here, so the tick alone must not enable saving. Filling
  // it in is expected to clear the tick, which is why the box is clicked again: a tick still
  // standing would be taken off by that click.
  await card.getByRole("checkbox").click();
  await expect(save).toBeDisabled();
  await card.getByLabel("Идентификатор заказа в кассе").fill("0F8B6C1E-2D4A-4C39-9A58-7E6F5D4C3B2A");
  await card.getByRole("checkbox").click();
  await save.click();
  await expect(card.getByText("Результат зафиксирован менеджером")).toBeVisible();
  await expect(card.getByText(/^Касса приняла предзаказ/)).toBeVisible();
});
