/*
 * Renders the lazily loaded price agreement as the guest gets it, and checks when it asks for an
 * answer and what it then sends. `show` mounts a booking with a single proposal and `press` works
 * the buttons by name. The longest case opens the form, answers, meets a failed request, retries
 * and compares the two requests.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { PriceProposal } from "../../core/api/preorders";
import { I18nProvider } from "../../core/i18n/I18nProvider";
import { CardDraftsContext, createCardDrafts } from "../card/useCardDraft";
import { testBooking } from "../testBooking";
import { LazyPriceAgreement } from "./LazyPriceAgreement";
import { priceAgreementCopy } from "./priceAgreementCopy";

const copy = priceAgreementCopy.en;
const otherDishes = { composition: { fingerprint: "f", items: [{ name: "Tea", quantity: 1, modifiers: [] }] } };
const pending: PriceProposal = {
  id: "p",
  status: "pending",
  total_minor: 1200,
  previous_total_minor: 1000,
  composition: null,
  reason: "Prices have changed",
  proposed_at: "2026-03-18T09:50:00Z",
};

/**
 * Overrides are laid over `pending`, so a test names only what differs. Each call makes a new
 * query client and new drafts, so an answer taken in one test doesn't carry over to the next.
 */
async function show(proposal: Partial<PriceProposal>, status: VorodazeBooking["status"] = "confirmed") {
  const preorder = {
    items: [],
    total_minor: 1000,
    delivery_status: "sent" as const,
    serving_requested_at: null,
    serving_proposals: [],
    serving_agreed: null,
    price_proposals: [{ ...pending, ...proposal }],
    price_agreed: null,
    composition_agreed: null,
  };
  const booking = testBooking({ status, booking_date: "2026-03-19", preorder });
  render(
    <QueryClientProvider client={new QueryClient()}>
      <I18nProvider>
        <CardDraftsContext value={createCardDrafts()}>
          <LazyPriceAgreement role="guest" booking={booking} locale="en" />
        </CardDraftsContext>
      </I18nProvider>
    </QueryClientProvider>,
  );
  await act(async () => {}); // the stored language is read
}

// A cold cache would translate the form inside a test's waits.
beforeAll(() => void require("./PriceAgreement"), 120_000);

/**
 * Waits for the button, because the form comes through a dynamic import and its later states
 * follow promises.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole("button", { name }));

// Each row breaks one of the two conditions for the entry button: a pending proposal and a
// confirmed booking.
test.each([
  ["declined", "confirmed"],
  ["pending", "cancelled"],
] as const)("a %s proposal of a %s booking asks the guest nothing", async (status, bookingStatus) => {
  await show({ status }, bookingStatus);
  expect(screen.queryByRole("button")).toBeNull();
});

test.each([
  ["Respond to the proposed total", copy.accept, {}, { decision: "accepted" }],
  [
    "Respond to the order change",
    copy.compositionAccept,
    otherDishes,
    { decision: "accepted", composition_fingerprint: "f" },
  ],
  ["Respond to the order change", copy.compositionDecline, otherDishes, { decision: "declined" }],
])("%s: «%s» goes out again as it was after a lost answer", async (entry, answer, proposal, body) => {
  // The rejection leaves the client not knowing whether the answer arrived; the 204 then settles
  // the retry.
  const fetched = jest
    .spyOn(globalThis, "fetch")
    .mockReset()
    .mockRejectedValueOnce(new TypeError("Failed to fetch"))
    .mockResolvedValueOnce(new Response(null, { status: 204 }));
  await show(proposal);
  await press(entry);
  await press(answer);
  await screen.findByText(copy.uncertain);
  // While the outcome is uncertain, the answer button must be gone, leaving the retry to repeat
  // the same request.
  expect(screen.queryByRole("button", { name: answer })).toBeNull();
  await press(copy.retry);
  await screen.findByText(copy.saved);

  const request = [
    "http://localhost:4100/api/v1/bookings/b/price-answer",
    { method: "POST", body: JSON.stringify({ proposal_id: "p", ...body }) },
  ];
  // toMatchObject tolerates further request options, but the address, method and body string must
  // be the same both times.
  expect(fetched.mock.calls).toMatchObject([request, request]);
});
