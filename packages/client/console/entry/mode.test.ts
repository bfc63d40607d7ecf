/*
 * Tests the rules of the mode without drawing anything: the reducer by replaying lists of events,
 * the deadline with fake timers, and the tabs and the code check by their results.
 */
import type { ManageSession } from "../../core/api/console";
import { manageCopy } from "../copy/manageCopy";
import { noteActivity } from "../manageRequest";
import { codeProblem } from "./enrollmentCode";
import { headOf, type ModeEvent, modeReducer, UNOPENED } from "./modeReducer";
import { modeTabs } from "./modeTabs";
import { watchDeadline } from "./watchDeadline";

const session: ManageSession = {
  opened_at: "2026-03-18T10:00:00Z",
  expires_at: "2026-03-18T12:00:00Z",
  key_name: "Mac",
  idle_seconds: 600,
  csrf_token: "x",
  groups: {},
};
const opened: ModeEvent = { type: "opened", session };
const restored: ModeEvent = { type: "restored", session };
const noSession: ModeEvent = { type: "status", session: null };
/**
 * A status that agrees with the session unless change overrides a field.
 */
const status = (change = {}): ModeEvent => ({ type: "status", session: { ...headOf(session), ...change } });

// Each row gives a name, the events in order, whether a session is left and the kind of notice. In
// the row with another spelling, 17:00 at +05:00 is the same moment as 12:00Z, yet it closes,
// because the heads are compared as strings.
test.each<[string, ModeEvent[], boolean, string | undefined]>([
  ["a fresh session outlives the status from before it", [noSession, opened, status()], true, undefined],
  ["a restored session is not compared when it comes", [status({ key_name: "Old" }), restored], true, undefined],
  ["a status without a session closes", [restored, noSession], false, "closed"],
  ["so does one that leaves the member out", [restored, { type: "status", session: undefined }], false, "closed"],
  [
    "the same end in another spelling closes",
    [opened, status({ expires_at: "2026-03-18T17:00:00+05:00" })],
    false,
    "closed",
  ],
  ["nothing is restored after the end", [opened, { type: "closed" }, status(), restored], false, "closed"],
  [
    "leaving says nothing, whatever comes late",
    [opened, { type: "left" }, noSession, { type: "closed" }],
    false,
    undefined,
  ],
  ["a new opening clears the end and its notice", [opened, { type: "closed" }, opened], true, undefined],
])("%s", (_, events, open, notice) => {
  const mode = events.reduce(modeReducer, UNOPENED);
  expect([mode.session !== null, mode.notice?.kind]).toEqual([open, notice]);
});

describe("the mode closes by itself", () => {
  const close = jest.fn();
  const MINUTE = 60_000;
  beforeEach(() => {
    // The clock starts at the session's opening, so without activity the idle end is 600 seconds
    // away and the hard end two hours.
    jest.useFakeTimers({ now: Date.parse(session.opened_at) });
    close.mockClear();
  });
  afterEach(() => jest.useRealTimers());
  // Checks both sides of the end: nothing one millisecond before it, and one call by 50 ms after
  // it, which is the grace the watcher may add.
  const closesAfter = (ms: number) => {
    jest.advanceTimersByTime(ms - 1);
    expect(close).not.toHaveBeenCalled();
    jest.advanceTimersByTime(51);
    expect(close).toHaveBeenCalledTimes(1);
  };

  test("ten minutes after the last call", () => {
    watchDeadline(session, close);
    jest.advanceTimersByTime(9 * MINUTE);
    noteActivity();
    closesAfter(10 * MINUTE);
  });

  // Activity each minute keeps pushing the idle end away, so the hard end is what closes.
  test("at its hard end, however busy", () => {
    watchDeadline(session, close);
    setInterval(noteActivity, MINUTE);
    closesAfter(120 * MINUTE);
  });

  // The idle time is 3,000,000,000 ms, above the 2,147,483,647 that setTimeout can hold. Moving
  // the system time fires no timers; it leaves 10,000 ms to go.
  test("also when that is further off than a timer reaches", () => {
    watchDeadline({ ...session, expires_at: "2027-01-01T00:00:00Z", idle_seconds: 3_000_000 }, close);
    jest.setSystemTime(Date.now() + 2_999_990_000);
    closesAfter(10_000);
  });

  // Eleven minutes exceed the idle time of ten, so the late activity is ignored and the pending
  // look, due within a second, closes.
  test("at once when the computer has slept past the end, whatever is called first", () => {
    watchDeadline(session, close);
    jest.setSystemTime(Date.now() + 11 * MINUTE);
    noteActivity();
    jest.advanceTimersByTime(1000);
    expect(close).toHaveBeenCalledTimes(1);
  });

  // Nothing is left at the first look, so close runs inside watchDeadline itself, before any
  // timer.
  test("at once when its end has passed", () => {
    watchDeadline({ ...session, expires_at: session.opened_at }, close);
    expect(close).toHaveBeenCalledTimes(1);
  });
});

// JSON.parse gives an untyped value, which lets the unknown level "all" past the compiler. The
// result follows the order of the tab table, not of the JSON.
test("a tab shows from the level read on; an unknown level opens nothing", () => {
  const groups = JSON.parse('{"till":"read","claims":"off","reviews":"all","managers":"high","moderation":"low"}');
  expect(modeTabs(groups)).toEqual(["reports", "access", "till", "keys"]);
});

const { en } = manageCopy;
// The first code passes once its blanks and hyphen are gone and o and l are read as 0 and 1. The
// next three fail by the letter U, by 19 symbols and by 21. The last begins with a Cyrillic
// letter, which adds the hint about Latin ones.
test.each([
  [" abcde fghoj-kmnpq rstvl ", null],
  ["ABCDE-FGH0J-KMNPQ-RSTVU", en.codeFormat],
  ["ABCDE-FGH0J-KMNPQ-RSTV", en.codeFormat],
  ["ABCDE-FGH0J-KMNPQ-RSTVWX", en.codeFormat],
  ["АBCDE-FGH0J-KMNPQ-RSTVW", `${en.codeFormat} ${en.codeLatin}`],
])("the enrolment code %s", (code, problem) => expect(codeProblem(code, en)).toBe(problem));
