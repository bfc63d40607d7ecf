/*
 * Renders the whole summary card from the guest's side and presses each button it finds. The
 * recorded calls of `onAnswer` then show which answers the guest could give in that state.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import type { CatalogPriceOffer } from "../../core/api/preorders";
import { testBooking } from "../testBooking";
import { CatalogPreorderSummary } from "./CatalogPreorderSummary";
import { catalogMenuCopy } from "./catalogMenuCopy";

const copy = catalogMenuCopy.en;

function show(status: CatalogPriceOffer["status"], { closed = false, busy = false } = {}) {
  const onAnswer = jest.fn();
  const offer = { amount_minor: 120_000, reason: "other" } as const;
  // The earlier, declined offer is there to show that the card goes by the latest one.
  const preorder = {
    items: [],
    total_minor: 100_000,
    agreed_total_minor: null,
    serving_requested_at: null,
    price_offers: [
      { ...offer, id: "earlier", status: "declined" as const },
      { ...offer, id: "latest", status },
    ],
  };
  const guest = { busy, onAnswer };
  render(
    <CatalogPreorderSummary preorder={preorder} locale="en" booking={testBooking()} closed={closed} guest={guest} />,
  );
  // The query returns an empty list when there are no buttons, so states without them need no
  // special case.
  for (const button of screen.queryAllByRole("button")) fireEvent.press(button);
  return onAnswer.mock.calls;
}

test("the guest accepts or declines the offer that waits", () => {
  expect(show("pending")).toEqual([
    ["latest", true],
    ["latest", false],
  ]);
  // The offer of 120,000 minor units comes first, then the menu total of 100,000, which is in
  // force because nothing else was agreed.
  expect(screen.getByText(/1 200 ₸.*1 000 ₸/)).toBeOnTheScreen();
});

// Closing takes the buttons away, while being busy leaves them on screen without effect.
test.each([{ closed: true }, { busy: true }])("no answer can be given while %j", (state) => {
  expect(show("pending", state)).toEqual([]);
});

test.each([
  ["accepted", copy.offerAccepted("1 200 ₸")],
  ["declined", copy.offerDeclined],
] as const)("an offer that was %s is only told", (status, text) => {
  // No calls means that an answered offer has no working button left.
  expect(show(status)).toEqual([]);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
