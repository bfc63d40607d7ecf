/*
 * Checks the texts and numbers around a booking's preorder: option surcharges, occasion labels, a
 * typed price offer and the standing of a serving time. Each table calls one function directly
 * with small literal inputs, so nothing is rendered.
 */
import type { Preorder, ServingProposal } from "../../core/api/preorders";
import { bookingOccasionLabel } from "../inbox/bookingOccasionLabel";
import { modifierPrice } from "./modifierPrice";
import { readOffer } from "./priceOffers";
import { servingStatusText } from "./servingStatusText";

// A free count keeps the longer wording even when nothing is left to charge: 2 taken less 2 free
// gives "0 ₸", not the plain "Без доплаты".
test.each([
  [{ quantity: 3, free_quantity: 1, unit_price_minor: 30000 }, "Без доплаты: 1; доплата за порцию: 600 ₸"],
  [{ quantity: 2, free_quantity: 2, unit_price_minor: 30000 }, "Без доплаты: 2; доплата за порцию: 0 ₸"],
  [{ quantity: 1, unit_price_minor: 0 }, "Без доплаты"],
  [{ quantity: 2, unit_price_minor: 15050 }, "150,50 ₸"],
])("an option %j costs %s", (option, text) => {
  const modifier = { group_id: "g", option_id: "o", name: "Сыр", ...option };
  expect(modifierPrice(modifier, "ru").replace(/\u00a0/g, " ")).toBe(text);
});

// An occasion without a translation comes back unchanged, as "Той" does in English.
test.each([
  ["Деловая встреча", "en", "Business meeting"],
  ["Деловая встреча", "ru", "Деловая встреча"],
  ["Семейный ужин", "kk", "Отбасылық кешкі ас"],
  ["Той", "en", "Той"],
] as const)("the occasion %s in %s is %s", (occasion, locale, label) => {
  expect(bookingOccasionLabel(occasion, locale)).toBe(label);
});

// 1500 tenge are 150000 minor units, the total already in force, so there is no offer; 1501 make
// 150100, which is one. Empty input and zero give null as well.
test.each([
  ["1500", 150000, null],
  ["1501", 150050, 150100],
  ["", 150000, null],
  ["0", 150000, null],
  ["999999999", 150000, 99999999900],
])("typed %j over %d minor units offers %s", (typed, inForce, offered) => {
  expect(readOffer(typed, inForce)).toBe(offered);
});

test.each<[string, Partial<ServingProposal>, Partial<Preorder>, boolean, string]>([
  ["in force", { status: "accepted" }, {}, false, "Agreed by the restaurant and the guest"],
  ["for earlier dishes", { status: "accepted", composition_proposal_id: "c" }, {}, false, "Previously agreed"],
  [
    "replaced by another time",
    { status: "accepted" },
    { serving_agreed: { id: "b", status: "accepted", serving_at: "", replaces_proposal_id: "a" } },
    false,
    "Previously agreed",
  ],
  ["open", { status: "pending" }, {}, false, "Proposed by the restaurant — waiting for the guest's reply"],
  ["open when the booking ended", { status: "pending" }, {}, true, "Booking closed — no reply"],
])("a serving time %s", (_, own, about, closed, text) => {
  // `own` and `about` are spread last so that a row overrides the defaults. The id "a" matters: an
  // agreed proposal "b" is what makes this one previous.
  const proposal: ServingProposal = { id: "a", status: "pending", serving_at: "", replaces_proposal_id: null, ...own };
  const preorder: Preorder = {
    items: [],
    total_minor: 0,
    delivery_status: "sent",
    serving_requested_at: null,
    serving_proposals: [proposal],
    serving_agreed: null,
    price_proposals: [],
    price_agreed: null,
    composition_agreed: null,
    ...about,
  };
  expect(servingStatusText(proposal, preorder, closed, "en")).toBe(text);
});
