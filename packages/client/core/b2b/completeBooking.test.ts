/*
 * Checks that a dish without add-ons gets an empty list at each of the three depths where the
 * fixture puts it: the preorder's own items, a price proposal and the agreed composition. The same
 * dish goes into all three, so a difference between them comes from the completing code and not
 * from the data.
 */
import type { Sparse } from "../api/common";
import type { Preorder } from "../api/preorders";
import { completeBooking } from "./completeBooking";

const booking = {
  id: "b",
  code: "AB12",
  place_id: "p",
  kind: "table",
  status: "confirmed",
  booking_date: "2025-01-05",
  booking_time: "19:30",
  created_at: "2025-01-05T10:00:00Z",
  guests_count: 2,
  guest_name: "Aida",
  guest_phone: "+77010000000",
  guest_removed: false,
  catalog_preorder: null,
  visit: null,
  guest_signals: null,
} as const;
/**
 * The key is there but undefined, which `??` treats like a missing one.
 */
const dish = { name: "Tea", quantity: 1, modifiers: undefined };
const composition = { fingerprint: "f", items: [dish] };
const proposal = { total_minor: 2, previous_total_minor: 1, reason: "", proposed_at: "2025-01-05T10:00:00Z" };

test("wherever a dish stands without its list of add-ons, it has none", () => {
  const preorder: Sparse<Preorder> = {
    items: [{ ...dish, item_id: "d", total_minor: 1 }],
    total_minor: 1,
    delivery_status: "sent",
    serving_requested_at: null,
    serving_proposals: null,
    serving_agreed: null,
    price_proposals: [{ ...proposal, id: "a", status: "accepted", composition }],
    price_agreed: null,
    composition_agreed: { id: "a", composition },
  };
  const whole = completeBooking({ ...booking, preorder }).preorder;
  const dishes = [
    whole?.items,
    whole?.price_proposals[0]?.composition?.items,
    whole?.composition_agreed?.composition.items,
  ];
  // One inner list per place, in the order of `dishes`.
  expect(dishes).toMatchObject([[{ modifiers: [] }], [{ modifiers: [] }], [{ modifiers: [] }]]);
});
