/*
 * Pins the pay rules and their wording with tables of input and expected result. The builders of
 * request bodies are checked for what they send and for the null they give when nothing may be
 * sent. Money is in minor units, 100 to the unit, and percents are in hundredths, so 250 stands
 * for 2.5 %.
 */
import { adjustmentLine, termsLine } from "./payLines";
import {
  type AdjustmentDraft,
  adjustmentBody,
  payDays,
  type TermsDraft,
  termsAfter,
  termsBody,
  termsDraft,
  tipsOverHalf,
} from "./payRules";

// Covers a February of 28 days, one of 29 and a first half that ends on the 15th in a month of 31
// days.
test.each([
  ["2027-02", "second", "2027-02-16", "2027-02-28"],
  ["2028-02", "whole", "2028-02-01", "2028-02-29"],
  ["2026-12", "first", "2026-12-01", "2026-12-15"],
] as const)("the days of %s, %s", (month, part, first, last) => {
  expect(payDays(month, part)).toEqual({ first, last });
});

const terms = {
  valid_from: "2026-11-01",
  base: "hour",
  base_minor: 150_000,
  percent: "sales",
  percent_bp: 250,
} as const;

// Each row gives the texts typed over the draft and how the body then differs from `terms`: an
// empty object means no difference, null means no body. The limits are tried on both sides: 10 000
// 000 passes and one more is refused, and a share of 0.01 passes while 0 and 100,01 do not.
test.each<[Partial<TermsDraft>, object | null]>([
  [{}, {}],
  [
    { amount: "10 000 000", share: "0.01" },
    { base_minor: 1_000_000_000, percent_bp: 1 },
  ],
  [
    { base: "none", percent: "none", share: "x" },
    { base: "none", base_minor: 0, percent: "none", percent_bp: 0 },
  ],
  [{ amount: "00" }, null],
  [{ amount: "10000001" }, null],
  [{ share: "0" }, null],
  [{ share: "100,01" }, null],
  [{ from: "31.11.2026" }, null],
])("terms typed as %j", (typed, differences) => {
  // The stored terms start on another day than expected, which shows that the draft takes its
  // start from the second argument.
  const draft = termsDraft({ ...terms, valid_from: "2025-05-05" }, "2026-11-01", "ru");
  expect(termsBody({ ...draft, ...typed })).toEqual(differences && { ...terms, ...differences });
});

// Terms starting on the same day replace the old ones; any other start is put in by date.
test.each([
  ["2026-03-01", ["2026-01-01", "2026-03-01"]],
  ["2026-02-01", ["2026-01-01", "2026-02-01", "2026-03-01"]],
])("terms saved from %s stand among the others as they will be read", (valid_from, days) => {
  const saved = { ...terms, valid_from, base_minor: 1 };
  const all = termsAfter(
    ["2026-01-01", "2026-03-01"].map((day) => ({ ...terms, valid_from: day })),
    saved,
  );
  expect(all.map((each) => each.valid_from)).toEqual(days);
  // `toContain` compares by identity, so an old entry with the same day would not pass for the
  // saved one.
  expect(all).toContain(saved);
});

/**
 * The day lacks its leading zeros and the reason has blanks around it, so each accepted case also
 * checks that both are tidied.
 */
const typed = { id: "1", staff_id: "2", day: "5.3.2026", amount: "500", reason: " Бой посуды " };

// A bonus drops a ground and a consent chosen earlier. A deduction for "damage" keeps the consent,
// one for "court" is sent with false, and "other" without consent is refused, as is a deduction
// with no ground.
test.each<[Pick<AdjustmentDraft, "kind" | "ground" | "consent"> & Partial<AdjustmentDraft>, object | null]>([
  [
    { kind: "bonus", ground: "damage", consent: true },
    { kind: "bonus", ground: null, consent: false },
  ],
  [
    { kind: "deduction", ground: "damage", consent: true },
    { kind: "deduction", ground: "damage", consent: true },
  ],
  [
    { kind: "deduction", ground: "court", consent: true },
    { kind: "deduction", ground: "court", consent: false },
  ],
  [{ kind: "deduction", ground: "other", consent: false }, null],
  [{ kind: "deduction", ground: null, consent: false }, null],
  [{ kind: "bonus", ground: null, consent: false, amount: "0" }, null],
  [{ kind: "bonus", ground: null, consent: false, reason: "  " }, null],
])("an adjustment of %j", (chosen, sent) => {
  const fields = { id: "1", staff_id: "2", day: "2026-03-05", amount_minor: 50_000, reason: "Бой посуды" };
  expect(adjustmentBody({ ...typed, ...chosen })).toEqual(sent && { ...fields, ...sent });
});

// Half of the 100 000 accrued is 50 000. Typed "500" is exactly that and doesn't warn, while "501"
// makes 50 100 and does. A bonus is not counted. With 60 000 deducted already the limit was passed
// before this draft, so it adds no second warning.
test.each([
  [0, "deduction", "500", false],
  [0, "deduction", "501", true],
  [0, "bonus", "501", false],
  [60_000, "deduction", "501", false], // the card says so already
] as const)("with %i deducted of 100000, a %s of %s warns: %s", (deduction_minor, kind, amount, warns) => {
  expect(tipsOverHalf({ deduction_minor, accrued_minor: 100_000 }, { kind, amount })).toBe(warns);
});

test("terms and deductions are told in words", () => {
  // The thousands are parted by a no-break space, written as an escape because it looks like a
  // plain one.
  expect(termsLine(terms, "ru")).toBe("1\u00a0500 ₸ в час + 2,5 % личных продаж · с 01.11.2026");
  expect(termsLine({ ...terms, base: "none", percent: "none" }, "en")).toBe("No terms set · from 01.11.2026");
  const old = { id: "1", kind: "deduction", amount_minor: 100, day: "2026-03-05", reason: "—", ground: null } as const;
  expect(adjustmentLine(old, "en")).toBe("Deduction (no ground given) 1 ₸ · 05.03.2026 · —");
});
