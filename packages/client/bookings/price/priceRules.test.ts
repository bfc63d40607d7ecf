/*
 * Checks when a total found by a POS check may be put to the guest, and which dishes go with it.
 * Small builders make a preorder, a check report and an earlier proposal that fit together, and
 * each case overrides just the fields it is about. The table asks for a yes or no at a fixed
 * moment; the last test looks at the dishes themselves.
 */
import type { PosCheckReport } from "../../core/api/pos";
import type { CompositionItem, Preorder, PriceProposal } from "../../core/api/preorders";
import { checkedPrice, proposablePrice } from "./priceRules";

/**
 * A fixed clock makes the five-minute limit exact: the default report was requested at 11:55:01,
 * so it is 4 min 59 s old and passes, while 11:54:59 makes 5 min 1 s and fails.
 */
const NOW = Date.parse("2026-03-01T12:00:00Z");
const tea: CompositionItem = { name: "Чай", quantity: 1, modifiers: [] };
const soup: CompositionItem = { name: "Сорпа", quantity: 2, modifiers: ["Зелень × 1"] };
const order = (...items: CompositionItem[]) => ({ fingerprint: "f", items });

const preorder = (more: Partial<Preorder> = {}): Preorder => ({
  items: [],
  total_minor: 1000,
  delivery_status: "sent",
  serving_requested_at: null,
  serving_proposals: [],
  serving_agreed: null,
  price_proposals: [],
  price_agreed: null,
  composition_agreed: null,
  ...more,
});
/**
 * 1200 against the preorder's 1000 with matching dishes: by default there is a new total to
 * propose and no dishes to send with it.
 */
const report = (more: Partial<PosCheckReport> = {}): PosCheckReport => ({
  state: "mismatch",
  requested_at: "2026-03-01T11:55:01Z",
  checked_at: "2026-03-01T11:55:02Z",
  expected_total_minor: 1000,
  actual_total_minor: 1200,
  difference_minor: 200,
  composition_matches: true,
  composition: order(tea, soup),
  items: [],
  ...more,
});
const proposal = (more: Partial<PriceProposal> = {}): PriceProposal => ({
  id: "p",
  status: "pending",
  total_minor: 1200,
  previous_total_minor: 1000,
  composition: null,
  reason: "",
  proposed_at: "2026-03-01T11:50:00Z",
  ...more,
});
/**
 * Once a composition is agreed, it is compared with the check's own list, and the
 * composition_matches flag no longer decides.
 */
const agreedOn = (...items: CompositionItem[]) => ({ composition_agreed: { id: "c", composition: order(...items) } });

test.each<[string, Preorder, PosCheckReport | null, boolean]>([
  ["another total", preorder(), report(), true],
  ["the total in force", preorder({ price_agreed: { total_minor: 1200 } }), report(), false],
  ["a check of 5 minutes and a second ago", preorder(), report({ requested_at: "2026-03-01T11:54:59Z" }), false],
  ["an incomplete check", preorder(), report({ state: "incomplete" }), false],
  ["a check without a total", preorder(), report({ actual_total_minor: null }), false],
  ["no check", preorder(), null, false],
  [
    "other dishes that the check can't name",
    preorder(),
    report({ composition_matches: false, composition: null }),
    false,
  ],
  ["what the guest has yet to answer", preorder({ price_proposals: [proposal()] }), report(), false],
  ["what the guest declined", preorder({ price_proposals: [proposal({ status: "declined" })] }), report(), true],
  [
    "a newer total than the pending one",
    preorder({ price_proposals: [proposal({ total_minor: 1100 })] }),
    report(),
    true,
  ],
  [
    "other dishes than the pending ones",
    preorder({ price_proposals: [proposal({ composition: order(tea) })] }),
    report({ composition_matches: false }),
    true,
  ],
])("%s: whether it may be proposed", (_, before, check, expected) => {
  expect(proposablePrice(before, check, NOW) !== null).toBe(expected);
});

test("agreed dishes in another order go with the total as a whole new order", () => {
  // The total equals the 1000 in force, so a result can come from the dishes alone.
  const same = report({ actual_total_minor: 1000 });
  expect(checkedPrice(preorder(agreedOn(tea, soup)), same)).toMatchObject({ composition: null, changesDishes: false });
  expect(proposablePrice(preorder(agreedOn(soup, tea)), same, NOW)?.composition).toEqual(order(tea, soup));
});
