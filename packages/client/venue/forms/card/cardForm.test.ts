/*
 * Checks how card form values become a request body, and how the backend's answer then decides
 * what counts as saved. The cases override a few fields of one blank set of values, so the rest
 * stay empty with booking on and no features.
 */
import { type CardFormEdits, cardFormEdits, readCardForm, savedBaseline } from "./cardForm";

const blank = cardFormEdits({});

function saveOf(edits: Partial<CardFormEdits>) {
  const save = readCardForm({ ...blank, ...edits });
  if (typeof save === "string") throw new Error(save);
  return save;
}

test("the body leaves empty texts out and tidies the rest", () => {
  const { update } = saveOf({
    phone: "8 701 123 45 67, 8 701 765 43 21",
    website: " ",
    branchTitle: " у Медеу ",
    features: " a; b ,, c,",
  });
  // Comparing strings pins the member order too: texts first, then the booking switch and the
  // features.
  expect(JSON.stringify(update)).toBe(
    JSON.stringify({
      phone: "+7 701 123 45 67; +7 701 765 43 21",
      branch_title: "у Медеу",
      booking_enabled: true,
      features: ["a; b", "c"],
    }),
  );
});

test("a wrong phone is named before a wrong link", () => {
  expect(readCardForm({ ...blank, phone: "123", menuUrl: "tamyz.example" })).toBe("editPhoneInvalid");
  expect(readCardForm({ ...blank, bookingUrl: "https://me@tamyz.example" })).toBe("editLinkInvalid");
});

// The sent form is blank in all three cases. "Чай" leaves the save complete because the user had
// no text there to empty.
test.each([
  ["emptied and gone", "Суп", null, true, ""],
  ["emptied and back", "Суп", "Суп", false, "Суп"],
  ["never filled here, but by a colleague", "", "Чай", true, ""],
])("an offer that was %s", (_, before, answered, complete, specialOffer) => {
  const saved = savedBaseline({ ...blank, specialOffer: before }, saveOf({}), { special_offer: answered });
  expect(saved).toEqual({ complete, baseline: { ...blank, specialOffer } });
});
