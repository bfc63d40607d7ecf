/*
 * Checks the texts about a visit, its no-show mark and the guest's signals, and how a lost answer
 * is judged. The base records `visit` and `mark` are spread with just the fields that a case is
 * about, so a row shows what sets it apart. Expected mark and refusal texts are taken from the
 * copy itself and survive rewording, while the signal cases spell out the English sentences and
 * have to be changed with them.
 */
import type { BookingVisit, NoShowMark } from "../../core/api/bookings";
import { ApiError } from "../../core/http/ApiError";
import { signalLines } from "./signalLines";
import { visitMarksCopy, visitSignalsCopy } from "./visitCopy";
import { disputeAnswer, isRecorded, visitRefusalText } from "./visitMarkAction";
import { noShowLines, visitNotes } from "./visitNotes";

const copy = visitMarksCopy.en.vorodaze;
/**
 * The expectations read this moment as 20:00, because Almaty is five hours ahead of UTC here.
 */
const opens = "2025-01-05T15:00:00Z";
const visit: BookingVisit = {
  marks_on: true,
  terms_accepted: true,
  seated_at: null,
  can_seat: false,
  seat_refusal: null,
  can_mark: false,
  mark_refusal: null,
  mark_opens_at: null,
  no_show: null,
};
/**
 * Marked at 19:10 UTC on 5 January, which is 00:10 on the 6th in Almaty: the expected titles name
 * Monday the 6th, and the withdrawal deadline moves to Tuesday the 7th in the same way.
 */
const mark: NoShowMark = {
  state: "in_force",
  source: "restaurant",
  marked_by_name: "Dana",
  marked_at: "2025-01-05T19:10:00Z",
  removed_reason: null,
  can_withdraw: false,
  withdraw_until: "2025-01-06T19:10:00Z",
  dispute: null,
};

// The rows pin which note wins: being seated beats missing terms, missing terms matter for a
// confirmed booking but not for a pending one, and an existing no-show silences the opening time
// of the mark.
test.each<[Partial<BookingVisit>, "pending" | "confirmed" | "completed", string[]]>([
  [{ seated_at: opens, terms_accepted: false }, "completed", [copy.seated("20:00")]],
  [{ terms_accepted: false }, "confirmed", [copy.termsNeeded]],
  [{ terms_accepted: false }, "pending", []],
  [
    { seat_refusal: "till", mark_refusal: "too_early", mark_opens_at: opens },
    "confirmed",
    [copy.tillSeats, copy.opensAt("20:00")],
  ],
  [{ seat_refusal: "too_early", mark_refusal: "has_order" }, "confirmed", []],
  [{ no_show: mark, mark_refusal: "too_early", mark_opens_at: opens }, "confirmed", []],
])("a visit with %j, %s, is noted", (fields, status, notes) => {
  expect(visitNotes({ status, visit: { ...visit, ...fields } }, "en")).toEqual(notes);
});

// The title names a person just for a restaurant mark that has a name: the team's mark still
// carries "Dana" here, yet reads as the team's. A removed mark without a reason gets no line.
test.each<[Partial<NoShowMark>, string, string[]]>([
  [{ can_withdraw: true }, copy.marked("Dana", "Mon, 6 Jan", "00:10"), [copy.withdrawUntil("Tue, 7 Jan", "00:10")]],
  [{ marked_by_name: null, state: "disputed" }, copy.markedByTeam("Mon, 6 Jan", "00:10"), [copy.underReview]],
  [
    { source: "team", state: "removed", removed_reason: "no_answer" },
    copy.markedByTeam("Mon, 6 Jan", "00:10"),
    [copy.removed.no_answer],
  ],
  [{ state: "removed" }, copy.marked("Dana", "Mon, 6 Jan", "00:10"), []],
])("a no-show mark with %j", (fields, title, lines) => {
  expect(noShowLines({ ...mark, ...fields }, "en")).toEqual({ title, lines });
});

/**
 * Without a `reason` the error list is empty, so the lookup of the first entry has to cope with
 * finding nothing.
 */
const refused = (code: string, reason?: string) =>
  new ApiError(409, { code, detail: "", errors: reason ? [{ reason }] : [] });

// "toString" is inherited by ordinary objects, so that row would fail if the lookup accepted more
// than the texts' own keys. The last two errors carry no refusal code and end in the generic text.
test.each([
  [refused("GUEST_DATA_TERMS_REQUIRED"), copy.refused.terms],
  [refused("FEATURE_DISABLED"), copy.refused.off],
  [refused("VISIT_MARK_REFUSED", "too_late"), copy.refused.too_late],
  [refused("VISIT_MARK_REFUSED", "toString"), copy.refused.generic],
  [refused("VISIT_MARK_REFUSED"), copy.refused.generic],
  [new ApiError(401), copy.refused.generic],
  [new TypeError("Failed to fetch"), copy.refused.generic],
])("%s is told", (error, text) => {
  expect(visitRefusalText(error, copy)).toBe(text);
});

test("a dispute is answered without a blank comment; a lost answer is found in the booking", () => {
  expect(disputeAnswer("no_show", " \n ")).toEqual({ kind: "answer", body: { answer: "no_show" } });
  const mistake = disputeAnswer("mistake", " we mixed it up ");
  expect(mistake).toEqual({ kind: "answer", body: { answer: "mistake", comment: "we mixed it up" } });
  expect(isRecorded(mistake, { visit: { ...visit, no_show: mark } })).toBe(false);
  expect(isRecorded(mistake, { visit: { ...visit, no_show: { ...mark, state: "removed" } } })).toBe(true);
});

test("a no-show that was withdrawn earlier is not the new one whose answer was lost", () => {
  expect(isRecorded({ kind: "mark" }, { visit: { ...visit, no_show: mark } })).toBe(true);
  expect(isRecorded({ kind: "mark" }, { visit: { ...visit, no_show: { ...mark, state: "removed" } } })).toBe(false);
});

// Rows differ in status as well as signals: an unanswered reminder is noted while the booking is
// confirmed and dropped once it is completed, and so is the warning about starting early.
test.each([
  [
    "confirmed",
    { approaching_at: opens, reminder: "coming" },
    "The guest is nearly there · tapped at 20:00",
    ["Starting early is at your own risk."],
  ],
  [
    "confirmed",
    { approaching_at: opens, kitchen_started_at: opens },
    "The guest is nearly there · tapped at 20:00",
    ["The dishes are in the kitchen since 20:00."],
  ],
  ["completed", { approaching_at: opens }, "The guest is nearly there · tapped at 20:00", []],
  ["completed", { reminder: "coming" }, null, ["Answered the reminder: I’ll come."]],
  ["completed", { reminder: "no_answer" }, null, []],
  ["confirmed", { reminder: "no_answer" }, null, ["Did not answer the reminder."]],
] as const)("the guest of a %s booking signals %j", (status, guest_signals, approaching, notes) => {
  const booking = { kind: "table", status, guest_signals } as const;
  expect(signalLines(booking, visitSignalsCopy.en.vorodaze)).toEqual({ approaching, notes });
  // The same signals on a takeaway must give no approaching line; its notes are not compared.
  expect(signalLines({ ...booking, kind: "takeaway" }, visitSignalsCopy.en.vorodaze).approaching).toBeNull();
});
