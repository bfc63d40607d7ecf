/*
 * Pins down the texts and lists that the console's screens show, through the pure functions that
 * make them, without drawing a component. The tables favour edge cases: codes that no label
 * covers, members left out, zeros, and findings that overlap. Records for the history, author and
 * till tests pass through `wire`, so the functions meet them as parsed JSON rather than as neatly
 * typed objects. Expected texts come from the copy where only the choice matters, and are spelled
 * out where the wording is put together.
 */
import type { ManageReviewHint, ManageReviewHistoryLine, ManageTillJournalEntry } from "../core/api/console";
import { labelOf } from "../core/format/labelOf";
import { ApiError } from "../core/http/ApiError";
import { manageCopy } from "./copy/manageCopy";
import { failureText } from "./failureText";
import { formatCount, formatMoment } from "./formats";
import { manageReviewsCopy } from "./reviews/manageReviewsCopy";
import { authorText, historyText, stretchesOf } from "./reviews/reviewLines";
import { matchingPlaces } from "./sections/matchingPlaces";
import { manageTillCopy } from "./tillSupport/manageTillCopy";
import { entryOrigin, entryText } from "./tillSupport/tillLines";

const { en } = manageCopy;
/**
 * Leaving out the code makes `failureText` fall back on the status alone, so one status can be
 * tried with and without a code.
 */
const refusal = (status: number, code = "") => new ApiError(status, { code, detail: "", errors: [] });
/** As the backend may send it: null members left out, codes that the client has never heard of. */
const wire = <T>(record: object): T => JSON.parse(JSON.stringify(record));

// The same 401 reads as a closed mode with its code and as signed out without one. "constructor"
// is a name that every plain object inherits, so a bare lookup would find a function there instead
// of falling back to the conflict text.
test.each([
  [refusal(403, "CONTENT_REQUEST_STALE"), en.errors.stale],
  [refusal(401, "MANAGE_SESSION_REQUIRED"), en.closed],
  [refusal(401), en.signedOut],
  [refusal(400), en.errors.invalid],
  [refusal(409, "constructor"), en.errors.conflict],
  [new TypeError("offline"), en.errors.failed],
])("%j is told by its code before its status", (failure, text) => expect(failureText(failure, en)).toBe(text));

// 19:05 UTC on 31 August is 00:05 on 1 September at UTC+5, so a formatter using UTC would get both
// the day and the month wrong. The grouping space in Russian and Kazakh is a no-break one.
test.each([
  ["ru", "1 сент., 00:05", "1\u00a0234,5"],
  ["kk", "1 қыркүйек, 00:05", "1\u00a0234,5"],
  ["en", "1 Sep, 00:05", "1,234.5"],
] as const)("in %s moments are Almaty's", (locale, moment, count) => {
  expect(formatMoment("2026-08-31T19:05:00Z", locale)).toBe(moment);
  expect(formatCount(1234.5, locale)).toBe(count);
  // The pattern wants an ASCII hyphen as the minus and both decimals kept, with either a comma or
  // a point.
  expect(formatCount(-0.25, locale)).toMatch(/^-0[.,]25$/);
});

test("a code without a label shows as sent", () => expect(labelOf(en.fields, "toString")).toBe("toString"));

// Ends are exclusive: [1, 3] marks "bc". The findings may come unsorted. In the last row [3, 5]
// overlaps the marked [1, 4] and [5, 7] runs past the six letters, so neither is marked, yet "ef"
// still shows.
test.each<[[number, number][], string]>([
  [[], "abcdef"],
  [[[0, 6]], "[abcdef]"],
  [
    [
      [4, 5],
      [1, 3],
    ],
    "a[bc]d[e]f",
  ],
  [
    [
      [1, 4],
      [3, 5],
      [5, 7],
    ],
    "a[bcd]ef",
  ],
])("the findings %j mark %s, and lose no letter", (spans, expected) => {
  const hints = spans.map(([start, end]): ManageReviewHint => ({ kind: "staff", start, end }));
  expect(
    stretchesOf("abcdef", hints)
      .map(({ text, marked }) => (marked ? `[${text}]` : text))
      .join(""),
  ).toBe(expected);
});

// A zero count is still told, since `hidden: 0` is a fact and not a missing member. An unknown
// action shows as its code, while an unknown reason is dropped.
test.each([
  [
    { action: "guest_review_author_blocked", hidden: 0, actor_name: "Ann" },
    "Author blocked · Max · Tamyz · reviews hidden: 0 · by Ann",
  ],
  [
    { action: "guest_review_kept", reason: "spam" },
    "Report dismissed, the review stays · Max · Tamyz · advertising or spam",
  ],
  [{ action: "new_action", reason: "new_reason" }, "new_action · Max · Tamyz"],
])("the review history tells %j", (line, text) => {
  expect(
    historyText(
      wire<ManageReviewHistoryLine>({ author_name: "Max", place_name: "Tamyz", ...line }),
      manageReviewsCopy.en,
    ),
  ).toBe(text);
});

// Here zero is silent: `rejected_before: 0` adds nothing, while 2 does. A provider without a
// label, such as "sms", shows as sent.
test.each([
  [{ providers: [], rejected_before: 0 }, "Author: Guest · signs in with no saved profile · reviews: 1200"],
  [
    { name: "Max", providers: ["password", "sms"], rejected_before: 2 },
    "Author: Max · signs in with Email, sms · reviews: 1200 · rejected before: 2",
  ],
])("the author %j", (author, text) =>
  expect(authorText(wire({ reviews: 1200, ...author }), manageReviewsCopy.en)).toBe(text),
);

// Amounts are in hundredths and shown whole: 1,234,550 gives 12,345.5 and rounds to 12,346, while
// -150 gives -1.5 and rounds up to -1. An expected sum shows only beside a counted one. For the
// origin, a staff name wins over `in_vorodaze`, and a table is told only together with its check,
// even check 0; otherwise the shift stands in.
test.each([
  [{ item: "Tea", reason: "no_product", table: { name: "4" }, shift: 7 }, "Tea × 1 · out of stock", "shift No. 7"],
  [{ amount_minor: 1_234_550, percent_bp: 1250, in_vorodaze: true }, "12.5 % · 12\u00a0346 ₸", "in Tavo Vorodaze"],
  [{ amount_minor: -150, expected_minor: 100, staff: { name: "Ann" }, in_vorodaze: true }, "-1 ₸", "by Ann"],
  [
    { expected_minor: 100, counted_minor: 0, table: { name: "4" }, check: 0, shift: 7 },
    "expected 1 ₸, counted 0 ₸",
    "table 4, check 0",
  ],
])("the till's journal tells %j", (facts, text, origin) => {
  const entry = wire<ManageTillJournalEntry>({ action: "check_refunded", ...facts });
  expect(entryText(entry, manageTillCopy.en, "en")).toBe(`Refund · ${text}`);
  expect(entryOrigin(entry, manageTillCopy.en)).toBe(origin);
});

test.each([
  [" МЕЙ ", 6],
  ["  ", 0],
  ["Абая", 0],
])("the search for %j offers %i venues", (search, count) => {
  // All ten venues match alike, so the 6 expected for " МЕЙ " shows the cap on offers, as well as
  // trimming and ignoring case. "Абая" finds none although each `branch_title` holds it.
  const places = Array.from({ length: 10 }, (_, id) => ({
    id: `${id}`,
    name: "Мейрам",
    branch_title: "на Абая",
    address: "",
  }));
  expect(matchingPlaces(places, search, "ru")).toHaveLength(count);
});
