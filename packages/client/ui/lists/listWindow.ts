/** Undefined for an item that has not been drawn yet. */
export type Heights = readonly (number | undefined)[];

/** The mounted part of a list, and the heights of what stands empty before and after it. */
export type ListWindow = { from: number; to: number; above: number; below: number };

export const firstWindow = (step: number): ListWindow => ({ from: 0, to: step * 3, above: 0, below: 0 });

/** Items that come above would push the last ones out of the window, and with them what is being typed there. */
export function withAdded(window: ListWindow, before: number, now: number, step: number): ListWindow {
  const added = Math.min(now - before, firstWindow(step).to);
  return before > 0 && added > 0 ? { ...window, to: window.to + added } : window;
}

type Sight = { top: number; bottom: number };

/**
 * Moves the window towards the part in sight, by at most `step` items a time, so that no move takes long.
 * An item that has not been drawn yet counts as high as the others are on average.
 */
export function moveWindow(now: ListWindow, heights: Heights, sight: Sight, step: number): ListWindow {
  const count = heights.length;
  // A measurement from before the items came must not leave them out for good.
  if (count === 0) return now;
  const usual = usualHeight(heights);
  const heightOf = (index: number) => heights[index] ?? usual;
  const heightFrom = (start: number, end: number) => {
    let sum = 0;
    for (let index = start; index < end; index++) sum += heightOf(index);
    return sum;
  };

  let first = 0;
  let y = 0;
  while (first < count - 1 && y + heightOf(first) < sight.top) y += heightOf(first++);
  let last = first;
  while (last < count && (last === first || y < sight.bottom)) y += heightOf(last++);

  const apart = last <= now.from || first >= now.to;
  const from = apart ? first : Math.max(first, now.from - step);
  const to = apart ? Math.min(last, first + step) : Math.min(last, now.to + step);
  const next = { from, to, above: heightFrom(0, from), below: heightFrom(to, count) };
  const same = (["from", "to", "above", "below"] as const).every((field) => next[field] === now[field]);
  return same ? now : next;
}

function usualHeight(heights: Heights): number {
  const known = heights.filter((height) => height !== undefined);
  return known.reduce((sum, height) => sum + height, 0) / (known.length || 1);
}

/** A point of a list that stays the same when other items come, go or change their height. */
export type ListPlace = { id: string; into: number };

/** Where each item begins. */
export function itemTops(heights: Heights): number[] {
  const usual = usualHeight(heights);
  let y = 0;
  return heights.map((height) => {
    const top = y;
    y += height ?? usual;
    return top;
  });
}

/** The mounted items of a list, each with the room of those left out before it, and the room after the last. */
export function withRoom<T>(
  items: readonly T[],
  heights: Heights,
  isMounted: (item: T, index: number) => boolean,
): { mounted: { item: T; before: number }[]; after: number } {
  const tops = itemTops([...heights, undefined]);
  const room = (from: number, to: number) => Math.max(0, (tops[to] ?? 0) - (tops[from] ?? 0));
  const mounted: { item: T; before: number }[] = [];
  let next = 0;
  for (const [index, item] of items.entries()) {
    if (!isMounted(item, index)) continue;
    mounted.push({ item, before: room(next, index) });
    next = index + 1;
  }
  return { mounted, after: room(next, items.length) };
}
