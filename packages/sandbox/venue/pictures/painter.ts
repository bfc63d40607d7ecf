/*
 * Paints on a single buffer of RGB rows, in the layout that png expects. Every shape comes down to
 * a stroke with round ends: a disc is a stroke of no length, and a piece is three strokes for
 * shadow, body and light. Strokes blend into the buffer at once and can't be undone; file encodes
 * it as it stands.
 */
import { png } from "./png";

/** The middle of the picture is 0, 0; its shorter side runs from -1 to 1. */
export type Point = readonly [x: number, y: number];
type Finish = { blur?: number; opacity?: number };
export type Painter = ReturnType<typeof painter>;

/** Paints with round strokes on a ground; colours are numbers like 0xff8800. */
export function painter(width: number, height: number, ground: number) {
  const channels = (colour: number) => [colour >> 16, (colour >> 8) & 255, colour & 255] as const;
  const line = 1 + width * 3;
  const rows = Buffer.alloc(height * line);
  for (let y = 0; y < height; y++) rows.fill(Buffer.from(channels(ground)), y * line + 1, (y + 1) * line);
  const unit = Math.min(width, height) / 2;

  function stroke(from: Point, to: Point, radius: number, colour: number, { blur = 0, opacity = 1 }: Finish = {}) {
    const [x0, y0] = [width / 2 + from[0] * unit, height / 2 + from[1] * unit];
    const [dx, dy] = [(to[0] - from[0]) * unit, (to[1] - from[1]) * unit];
    const [red, green, blue] = channels(colour);
    const edge = Math.max(1, blur * unit);
    // Half the soft edge lies outside the radius and half inside. A radius of 24 pixels with an
    // edge of 1 is solid up to 23.5 and gone at 24.5.
    const reach = radius * unit + edge / 2;
    // A disc has no length; the 1 avoids 0 / 0, which would make every distance NaN.
    const squared = dx * dx + dy * dy || 1;
    const right = Math.min(width, Math.max(x0, x0 + dx) + reach);
    const bottom = Math.min(height, Math.max(y0, y0 + dy) + reach);
    for (let y = Math.max(0, Math.floor(Math.min(y0, y0 + dy) - reach)); y < bottom; y++) {
      for (let x = Math.max(0, Math.floor(Math.min(x0, x0 + dx) - reach)); x < right; x++) {
        // The nearest point on the line, as a share of its length. Holding it between 0 and 1 is
        // what rounds the ends.
        const along = Math.min(1, Math.max(0, ((x - x0) * dx + (y - y0) * dy) / squared));
        const distance = Math.sqrt((x - x0 - along * dx) ** 2 + (y - y0 - along * dy) ** 2);
        const cover = Math.min(1, (reach - distance) / edge) * opacity;
        if (cover <= 0) continue;
        const at = y * line + 1 + x * 3;
        // The buffer cuts off fractions, so adding 0.5 rounds to the nearest value.
        rows[at] = (rows[at] ?? 0) * (1 - cover) + red * cover + 0.5;
        rows[at + 1] = (rows[at + 1] ?? 0) * (1 - cover) + green * cover + 0.5;
        rows[at + 2] = (rows[at + 2] ?? 0) * (1 - cover) + blue * cover + 0.5;
      }
    }
  }

  // A positive amount moves down and to the right, a negative one towards the light.
  const shifted = ([x, y]: Point, by: number): Point => [x + by * 0.7, y + by];

  return {
    stroke,
    disc: (at: Point, radius: number, colour: number, finish?: Finish) => stroke(at, at, radius, colour, finish),
    /** Something that lies on the picture: a shadow under it, and light from the top left. */
    piece(from: Point, to: Point, radius: number, colour: number) {
      const lift = Math.min(0.05, radius * 0.25);
      stroke(shifted(from, lift), shifted(to, lift), radius, 0x2a1608, { blur: lift * 2.5, opacity: 0.26 });
      stroke(from, to, radius, colour);
      stroke(shifted(from, -radius * 0.28), shifted(to, -radius * 0.28), radius * 0.36, 0xffffff, {
        blur: radius * 0.6,
        opacity: 0.2,
      });
    },
    file: () => png(width, height, rows),
  };
}
