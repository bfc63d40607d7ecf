/*
 * Checks the window arithmetic without any rendering. A helper plays the part of the screen: it
 * fills in the real heights of mounted items and moves the window again until it rests.
 */
import { firstWindow, type ListWindow, moveWindow, withRoom } from "./listWindow";

const STEP = 3;
const SCREEN = 800;
const real = Array.from({ length: 500 }, (_, index) => 200 + ((index * 37) % 300));

/** Lets what is mounted be measured and the window follow, until nothing moves any more. */
function settle(window: ListWindow, heights: (number | undefined)[], top: number): ListWindow {
  for (let now = window, moves = 0; moves < 400; moves++) {
    for (let index = now.from; index < now.to; index++) heights[index] = real[index];
    const next = moveWindow(now, heights, { top: top - SCREEN, bottom: top + 2 * SCREEN }, STEP);
    // An unchanged window comes back as the same object, so identity marks the end.
    if (next === now) return now;
    const added = [...Array(next.to - next.from).keys()].filter(
      (i) => next.from + i < now.from || next.from + i >= now.to,
    );
    // A window may grow by STEP at both ends in one move.
    expect(added.length).toBeLessThanOrEqual(2 * STEP);
    now = next;
  }
  throw new Error("The window never came to rest");
}

test("wherever the list is scrolled to, the screen is filled with few mounted items", () => {
  const heights: (number | undefined)[] = real.map(() => undefined);
  let window = firstWindow(STEP);
  for (const top of [0, 500, 3_000, 90_000, 89_000, 174_000, 20_000, 0]) {
    window = settle(window, heights, top);
    const mounted = real.slice(window.from, window.to).reduce((sum, height) => sum + height, 0);
    expect(window.above).toBeLessThanOrEqual(top);
    // Near the end less than a screen may be left, so the list's whole height caps the demand.
    expect(window.above + mounted).toBeGreaterThanOrEqual(
      Math.min(top + SCREEN, window.above + mounted + window.below),
    );
    expect(window.to - window.from).toBeLessThan(16);
  }
});

test("a list that has not come yet keeps room for its first items", () => {
  // With no heights the window comes back untouched, still 0 to 9.
  expect(moveWindow(firstWindow(STEP), [], { top: -SCREEN, bottom: 2 * SCREEN }, STEP).to).toBeGreaterThan(0);
});

test("a list that has become shorter is shown to its end", () => {
  // The search stops at the last item, index 1, which lies far from 40 to 50, so the window jumps
  // there.
  expect(
    moveWindow({ from: 40, to: 50, above: 8000, below: 0 }, [100, 100], { top: 7000, bottom: 9000 }, STEP),
  ).toEqual({
    from: 1,
    to: 2,
    above: 100,
    below: 0,
  });
});

test("the items left out leave their room, also those never drawn", () => {
  // The known heights average 200, so the tops are 0, 100, 400, 600, 800 and 1000. Before "e"
  // stand "c" and "d": 800 - 400 = 400.
  const heights = [100, 300, undefined, 200, undefined, undefined];
  const mounted = (item: string) => "be".includes(item);
  expect(withRoom([..."abcdef"], heights, mounted)).toEqual({
    mounted: [
      { item: "b", before: 100 },
      { item: "e", before: 400 },
    ],
    after: 200,
  });
});
