/*
 * Works out a picture pixel by pixel: a diagonal blend of two colours, with a ring and a flower
 * laid over it in a third. The name's checksum plus the index choose both palette and petal count,
 * so the same pair gives the same picture and consecutive photos of a venue differ.
 */
import { crc32 } from "node:zlib";
import { png } from "./png";

type Colour = readonly [red: number, green: number, blue: number];
type Palette = { from: Colour; to: Colour; ornament: Colour };
const CLAY: Palette = { from: [196, 92, 58], to: [122, 40, 42], ornament: [255, 226, 178] };
const PALETTES: Palette[] = [
  CLAY,
  { from: [46, 125, 98], to: [18, 66, 62], ornament: [232, 240, 196] },
  { from: [224, 164, 66], to: [168, 88, 34], ornament: [255, 246, 224] },
  { from: [72, 104, 158], to: [34, 48, 92], ornament: [248, 214, 160] },
  { from: [146, 78, 118], to: [78, 34, 72], ornament: [252, 220, 214] },
  { from: [108, 124, 62], to: [54, 68, 34], ornament: [250, 232, 186] },
];

const mix = (from: Colour, to: Colour, share: number): Colour => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
  from[2] + (to[2] - from[2]) * share,
];

/** A venue's photo: an ornamented plate in colours that follow from its name and the photo's index. */
export function placePicture(name: string, index: number, width: number, height: number): Uint8Array<ArrayBuffer> {
  const seed = crc32(name) + index;
  const { from, to, ornament } = PALETTES[seed % PALETTES.length] ?? CLAY;
  // From 5 to 8 petals. A seed of 10 would take palette 4 and 7 petals.
  const petals = 5 + (seed % 4);
  const unit = Math.min(width, height) / 2;
  // Takes the distance to an edge, negative inside. The edge itself gives 0.5, and half a pixel
  // either way gives 1 or 0, which smooths the outline.
  const covered = (distance: number) => Math.min(1, Math.max(0, 0.5 - distance * unit));

  const rows = Buffer.alloc(height * (1 + width * 3));
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const [dx, dy] = [(x + 0.5 - width / 2) / unit, (y + 0.5 - height / 2) / unit];
      const radius = Math.hypot(dx, dy);
      // Angle 0 points straight down, so a petal does too, whatever their number.
      const angle = Math.atan2(dy, dx) - Math.PI / 2;
      const rim = covered(Math.abs(radius - 0.66) - 0.035);
      // The outline swings between 0.2 and 0.48 from the middle.
      const flower = covered(radius - 0.34 - 0.14 * Math.cos(petals * angle));
      const heart = covered(radius - 0.13);
      const ground = mix(from, to, Math.min(1, Math.max(0, (dx + dy + 2) / 4)));
      // The heart lies wholly within the flower, so subtracting it cuts a round hole where the
      // ground shows.
      const colour = mix(ground, ornament, Math.max(rim, flower - heart));
      rows.set(colour.map(Math.round), y * (1 + width * 3) + 1 + x * 3);
    }
  }
  return png(width, height, rows);
}
