/*
 * Checks the request made from a filled claim form, and which error comes first when something is
 * wrong.
 */
import { type ClaimForm, EMPTY_CLAIM, readClaim } from "./claimForm";

/**
 * Valid, but untidy on purpose: outer spaces, a phone starting with 8 and a note of one space.
 */
const filled: ClaimForm = {
  ...EMPTY_CLAIM,
  isNew: true,
  venueName: " Орис ",
  address: "Абая, 1",
  name: " Ян ",
  phone: "8 (701) 123-45-67",
  email: "a@ ",
  note: " ",
};

test("a claim is sent trimmed, with the phone in one form and without a blank note", () => {
  const claim = readClaim(filled);
  expect(typeof claim !== "string" && JSON.stringify(claim.request)).toBe(
    JSON.stringify({
      new_place: { name: "Орис", address: "Абая, 1", link: null },
      applicant_name: "Ян",
      applicant_phone: "+7 701 123 45 67",
      applicant_email: "a@",
      applicant_role: "owner",
    }),
  );
});

// Rows change the valid claim above. Where two fields are wrong, as with the short name and the
// empty phone, the row pins which is reported. " Абая " fails because four letters remain after
// trimming and five are needed.
test.each<[Partial<ClaimForm>, string | null]>([
  [EMPTY_CLAIM, "claimPlaceRequired"],
  [{ venueName: "О ", address: "" }, "claimVenueNameRequired"],
  [{ address: " Абая " }, "claimVenueAddressRequired"],
  [{ link: " HTTPS://A.B " }, null],
  [{ link: "https://site/a.b" }, "claimVenueLinkInvalid"],
  [{ link: "ftp://a.b" }, "claimVenueLinkInvalid"],
  [{ link: "https://a.b/c d" }, "claimVenueLinkInvalid"],
  [{ name: "Я ", phone: "" }, "claimNameRequired"],
  [{ phone: "+7 495 123 45 67", email: "" }, "claimPhoneInvalid"],
  [{ email: "a.example" }, "claimEmailInvalid"],
])("%j: %s", (change, error) => {
  const claim = readClaim({ ...filled, ...change });
  expect(typeof claim === "string" ? claim : null).toBe(error);
});
