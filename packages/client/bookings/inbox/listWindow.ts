/** The mounted part of a list, and the height of what was shown before and stands empty now. */
export type ListWindow = { from: number; to: number; above: number; below: number };

export const firstWindow = (step: number): ListWindow => ({ from: 0, to: step * 2, above: 0, below: 0 });

type Sight = { top: number; bottom: number };

/**
 * Moves the window towards the part in sight, by at most `step` items a time, so that no move takes long.
 * A height is undefined until its item has been drawn.
 */
export function moveWindow(
  now: ListWindow,
  heights: readonly (number | undefined)[],
  sight: Sight,
  step: number,
): ListWindow {
  const count = heights.length;
  const heightOf = (index: number) => heights[index] ?? 0;
  const drawn = Math.min(now.to, count);

  let first = 0;
  let y = 0;
  while (first < drawn && y + heightOf(first) < sight.top) y += heightOf(first++);
  let last = first;
  while (last < count && y < sight.bottom) {
    if (heights[last] === undefined) {
      // What is mounted and not measured yet decides first whether more is needed.
      last = last < drawn ? drawn : last + step;
      break;
    }
    y += heightOf(last++);
  }
  last = Math.min(Math.max(last, first), count);

  const apart = last <= now.from || first >= drawn;
  const from = apart ? first : Math.max(first, now.from - step);
  const to = apart ? Math.min(last, first + step) : Math.min(last, drawn + step);
  const sum = (start: number, end: number) => {
    let total = 0;
    for (let index = start; index < end; index++) total += heightOf(index);
    return total;
  };
  const next = { from, to, above: sum(0, from), below: sum(to, count) };
  const same = (["from", "to", "above", "below"] as const).every((field) => next[field] === now[field]);
  return same ? now : next;
}
