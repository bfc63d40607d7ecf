/** What a shape is painted with: a gradient of the icon ("face", "light") or a plain colour of its tone. */
export type Paint = "face" | "light" | "edge" | "mark";
export type Shape = { d: string; fill?: Paint; stroke?: Paint; width?: number; opacity?: number };

// The kinds of shape that the drawings are made of, back to front.
export const shadow = (d: string, opacity: number): Shape => ({ d, fill: "edge", opacity });
export const face = (d: string): Shape => ({ d, fill: "face", stroke: "edge", width: 0.55 });
export const faceStroke = (d: string, width: number): Shape => ({ d, stroke: "face", width });
/** A straight bar of the face's colours. A stroke along an axis has no box for the gradient to run through. */
export const faceBar = (d: string): Shape => ({ d, fill: "face" });
export const sheen = (d: string, width = 1.3): Shape => ({ d, stroke: "light", width });
export const sheenPart = (d: string): Shape => ({ d, fill: "light" });
export const mark = (d: string, opacity?: number): Shape => ({ d, fill: "mark", opacity });
export const markStroke = (d: string, width = 1.7, opacity?: number): Shape => ({ d, stroke: "mark", width, opacity });
export const edge = (d: string): Shape => ({ d, fill: "edge" });
export const edgeStroke = (d: string, width: number): Shape => ({ d, stroke: "edge", width });

const short = (n: number) => +n.toFixed(2);

export function disc(x: number, y: number, r: number): string {
  return `M${short(x - r)} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
}

export function box(x: number, y: number, width: number, height: number, r: number): string {
  const across = short(width - 2 * r);
  const down = short(height - 2 * r);
  const corner = (right: number, below: number) => `a${r} ${r} 0 0 1 ${right} ${below}`;
  return `M${short(x + r)} ${y}h${across}${corner(r, r)}v${down}${corner(-r, r)}h${-across}${corner(-r, -r)}v${-down}${corner(r, -r)}z`;
}

/** A polygon with rounded corners; the points are x and y in turn. */
export function polygon(r: number, ...points: number[]): string {
  const count = points.length / 2;
  const at = (i: number) => {
    const k = ((i + count) % count) * 2;
    return [points[k] ?? 0, points[k + 1] ?? 0] as const;
  };
  let d = "";
  for (let i = 0; i < count; i++) {
    const [x, y] = at(i);
    const towards = ([toX, toY]: readonly [number, number]) => {
      const part = Math.min(r / Math.hypot(toX - x, toY - y), 0.5);
      return `${short(x + (toX - x) * part)} ${short(y + (toY - y) * part)}`;
    };
    d += `${i ? "L" : "M"}${towards(at(i - 1))}Q${x} ${y} ${towards(at(i + 1))}`;
  }
  return `${d}z`;
}
