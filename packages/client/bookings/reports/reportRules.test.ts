/*
 * Pins the rounding and the choice of wording in the report texts, mostly by comparing with the
 * real copy instead of spelling sentences out again.
 */
import { changeLine, declinesOf, interestPhrase, isPartial, likesShare, statusShare, updatedText } from "./reportRules";
import { vorodazeReportCopy } from "./vorodazeReportCopy";
import { vorodazeRequestsCopy } from "./vorodazeRequestsCopy";

const copy = vorodazeReportCopy.en;

// Halves round upwards, also below zero: -12.5 becomes -12 and -0.5 becomes 0. For 229 after 200,
// 29 / 200 * 100 lands just under 14.5 in floating point, hence 14 and not 15.
test.each([
  [6, 4, "+2 (+50%) vs. the previous period"],
  [7, 8, "-1 (-12%) vs. the previous period"],
  [199, 200, "-1 (0%) vs. the previous period"],
  [229, 200, "+29 (+14%) vs. the previous period"],
  [3, 3, "0 (0%) vs. the previous period"],
  [5, undefined, copy.noBaseline],
  [0, 0, copy.noChange],
])("%d after %p", (current, previous, line) => {
  expect(changeLine(copy, current, previous)).toBe(line);
});

test("a share of nothing is a dash", () => {
  expect([likesShare(2, 3), likesShare(0, 0), statusShare(1, 8), statusShare(0, 0)]).toEqual([
    "66.7%",
    "—",
    "13%",
    "—",
  ]);
});

// The third column is the measured days of the previous period: 3 of 7 there rules out a
// comparison even though this period is complete.
test.each([
  [0, null, 0, copy.interestNone],
  [0, "2026-10-01", 0, copy.interestPeriodNone("01.10.2026")],
  [5, null, 0, `${copy.interestPartial("—", 5, 7)} ${copy.interestNoComparison}`],
  [7, "2026-10-01", 3, `${copy.interestFull(7)} ${copy.interestNoComparison}`],
  [7, "2026-10-01", 7, copy.interestFull(7)],
])(
  "interest measured on %d of 7 days since %s, before on %d",
  (measured_days, measured_since, previous_measured_days, phrase) => {
    expect(interestPhrase(copy, { measured_days, measured_since, previous_measured_days }, 7)).toBe(phrase);
  },
);

test("impressions count as incomplete from 4 October 2026", () => {
  expect(["2026-10-03", "2026-10-04"].map((end_date) => isPartial({ end_date }))).toEqual([false, true]);
});

test("the time of the report is told in its own zone, or in Almaty's when that is unknown", () => {
  // 10:00:05 UTC is 11:00:05 in Berlin, still on winter time on 18 March. The unknown zone takes
  // the fallback, which prints 15:00 without seconds.
  const at = (timezone: string) => updatedText({ generated_at: "2026-03-18T10:00:05Z", timezone }, "kk");
  expect([at("Europe/Berlin"), at("Nowhere/Else")]).toEqual(["18.03.2026, 11:00:05", "18.03.2026, 15:00"]);
});

test("declines name only the reasons that occurred", () => {
  // The two zeros are left out of the text, and the total is 2 + 1 = 3.
  const declined = { no_tables: 2, cannot_prepare: 0, other: 1, unspecified: 0 };
  expect(declinesOf(vorodazeRequestsCopy.ru, { declined })).toEqual({
    total: 3,
    reasons: "нет мест — 2, другая причина — 1",
  });
});
