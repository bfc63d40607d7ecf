export type BarPoint = {
  key: string;
  value: number | null;
  /** why the value is null: a day that was not counted, or a time that has not come */
  missing?: "uncounted" | "ahead";
  said: string;
  top?: string;
  axis?: string;
};

/** With more points than this a bar is too narrow for a label of its own. */
export const MOST_LABELLED = 14;
const GROUP = 5;

export const barScale = (points: readonly BarPoint[]): number => Math.max(1, ...points.map(({ value }) => value ?? 0));

/** In percent of the track. However small, a value that is not zero stays visible. */
export const barHeight = (value: number | null, scale: number): number =>
  value ? Math.max(4, Math.round((value / scale) * 100)) : 0;

/** One label to five bars; a short last group has no room for one. */
export function axisGroups(points: readonly BarPoint[]): { key: string; label: string; bars: number }[] {
  return points.flatMap(({ key, axis }, index) => {
    if (index % GROUP > 0) return [];
    const bars = Math.min(GROUP, points.length - index);
    return [{ key, label: bars < 3 ? "" : (axis ?? ""), bars }];
  });
}

/** The axis of a chart by days: "Пн 9" under each of a few bars, else the date under every fifth. */
export function dayAxis(day: string, index: number, days: number, shortWeekday: string): string {
  const date = String(Number(day.slice(8)));
  if (days <= 10) return `${shortWeekday} ${date}`;
  return index % GROUP === 0 ? date : "";
}
