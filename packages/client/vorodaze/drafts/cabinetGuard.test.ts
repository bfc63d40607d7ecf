/*
 * Drives the guard directly, without React: the tests call `mark`, `stash`, `confirm`, `leave` and
 * `stay` by hand, in the order that editors and buttons would. Two records show the outcome: how
 * often the guarded action ran, and whether the question is open. Drafts live in a module-wide map
 * rather than in the guard, so they have to be emptied between tests. Fake timers step through the
 * second that an editor has to go after the user chose to leave.
 */
import { onlineManager } from "@tanstack/react-query";
import { sendOnceOnline } from "../../core/write/connection";
import { createCabinetGuard, forgetDrafts } from "./cabinetGuard";

/**
 * Shared by the tests: both its place and its editor go into the draft's key, so changing either
 * gives a separate draft.
 */
const keep = { place: "venue", editor: "menu", revision: "r1", edits: { name: "Plov" } };

function guardWithQuestion() {
  // Without this a draft from an earlier test would still hold the same key, and as the first
  // draft stays, a new stash would be ignored.
  forgetDrafts();
  // An object, because callers destructure the result: a plain boolean would be copied once and
  // never show later changes.
  const question = { open: false };
  const guard = createCabinetGuard(
    (open) => {
      question.open = open;
    },
    () => false,
  );
  guard.signedIn("account");
  return { guard, question };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it("asks only while an editor is dirty, and runs the action only when the user leaves", () => {
  const { guard, question } = guardWithQuestion();
  const go = jest.fn();

  guard.confirm(go);
  expect([go.mock.calls.length, question.open]).toEqual([1, false]);

  guard.mark("a", true, true);
  guard.confirm(go);
  // The count stays at 1 because `confirm` has only stored the action as pending.
  expect([go.mock.calls.length, question.open]).toEqual([1, true]);
  guard.stay();
  expect([go.mock.calls.length, question.open]).toEqual([1, false]);

  guard.confirm(go);
  guard.leave();
  expect([go.mock.calls.length, question.open]).toEqual([2, false]);

  // `leave` does not clear the dirty mark. An editor does that itself when it goes, so the test
  // does it here; otherwise the next `confirm` would ask again.
  guard.mark("a", false, true);
  guard.confirm(go);
  expect([go.mock.calls.length, question.open]).toEqual([3, false]);
});

it("asks while a pressed write waits that would go with the page, until it is taken back", () => {
  const { guard, question } = guardWithQuestion();
  onlineManager.setOnline(false);
  const takeBack = sendOnceOnline(async () => {});
  guard.confirm(() => {});
  expect(question.open).toBe(true);
  guard.stay();
  takeBack?.();
  guard.confirm(() => {});
  expect(question.open).toBe(false);
  // The online state is shared by the whole module, so it is put back for the tests that follow.
  onlineManager.setOnline(true);
});

it("keeps the edits of an editor that went away unasked, only the first ones, and asks before a sign-out", () => {
  const { guard, question } = guardWithQuestion();
  guard.stash("a", keep);
  // Same place and editor, so the same key as the stash before: "Manty" is dropped and "Plov"
  // stays.
  guard.stash("b", { ...keep, edits: { name: "Manty" } });
  expect(guard.read("venue", "menu")).toMatchObject({ revision: "r1", edits: { name: "Plov" } });
  expect(guard.read("venue", "profile")).toBeNull();
  expect(guard.losesOnReload()).toBe(true);
  const go = jest.fn();
  guard.confirm(go);
  guard.confirm(go, true);
  // A kept draft alone does not make the guard ask, so the first `confirm` ran at once. The second
  // signs out, which would lose the draft, so it asks and the count stays at 1.
  expect([go.mock.calls.length, question.open]).toEqual([1, true]);
  guard.drop("venue", "menu");
  expect(guard.read("venue", "menu")).toBeNull();
  expect(guard.losesOnReload()).toBe(false);
});

describe("after the user chose to leave", () => {
  function left() {
    const { guard } = guardWithQuestion();
    guard.mark("a", true, true);
    guard.mark("b", true, true);
    guard.confirm(() => {});
    guard.leave();
    return guard;
  }

  it("keeps nothing of the editors that go within the second", () => {
    const guard = left();
    // One millisecond before the timer ends, both ids still count as leaving, so neither stash is
    // stored.
    jest.advanceTimersByTime(999);
    guard.stash("a", keep);
    guard.stash("b", { ...keep, editor: "profile" });
    expect(guard.read("venue", "menu")).toBeNull();
    expect(guard.read("venue", "profile")).toBeNull();
  });

  it("keeps edits again when the editor is still there a second later", () => {
    const guard = left();
    jest.advanceTimersByTime(1000);
    guard.stash("a", keep);
    expect(guard.read("venue", "menu")).not.toBeNull();
  });

  it("keeps edits that were typed after a save within that second", () => {
    const guard = left();
    // The save makes "a" clean, yet its id still counts as leaving. The timer works from the ids
    // copied when `leave` was called, so it releases "a" all the same.
    guard.mark("a", false, true);
    jest.advanceTimersByTime(1000);
    guard.mark("a", true, true);
    guard.stash("a", keep);
    expect(guard.read("venue", "menu")).not.toBeNull();
  });

  it("keeps edits again at once when the action did not leave", () => {
    const guard = left();
    // No time passes here: `stayed` clears the leaving ids itself instead of waiting for the
    // timer.
    guard.stayed();
    guard.stash("a", keep);
    expect(guard.read("venue", "menu")).not.toBeNull();
  });
});

it("guards the edits of an editor whose leaving action fails, and passes the failure on", () => {
  const { guard, question } = guardWithQuestion();
  guard.mark("a", true, true);
  guard.confirm(() => {
    throw new Error("no route");
  });
  // The error reaches the caller only after the leaving ids are released, and the question is
  // closed on the way out.
  expect(() => guard.leave()).toThrow("no route");
  expect(question.open).toBe(false);
  guard.stash("a", keep);
  expect(guard.read("venue", "menu")).not.toBeNull();
});

it("forgets drafts of lost venues and of another account, and tells its listeners", () => {
  const { guard } = guardWithQuestion();
  const told = jest.fn();
  const end = guard.subscribe(told);
  guard.stash("a", keep);
  guard.stash("b", { ...keep, place: "other" });
  guard.keepVenues(["other"]);
  expect(guard.read("venue", "menu")).toBeNull();
  expect(guard.read("other", "menu")).not.toBeNull();
  guard.signedIn("somebody else");
  // Signing in as somebody else has already deleted the draft, so coming back to the first account
  // finds nothing.
  guard.signedIn("account");
  expect(guard.read("other", "menu")).toBeNull();
  end();
  const calls = told.mock.calls.length;
  guard.stash("c", keep);
  // The five calls are two stashes, `keepVenues` and two sign-ins; reads tell nobody. The stash
  // after `end()` does store a draft, but this listener no longer hears of it.
  expect([calls, told.mock.calls.length]).toEqual([5, 5]);
});
