/*
 * Draws a dish from above as a PNG. The dish id seeds a random sequence, which first picks the
 * cloth and rim colours; the painter, the sequence and the rim then go as one table to the recipe
 * for the dish's look. Recipes paint straight onto the table through shared helpers, and later
 * paint covers earlier, so the order of calls is the order of layers from the bottom up. The
 * sequence is shared too: one random call more or less changes whatever is drawn after it.
 */
import { crc32 } from "node:zlib";
import type { DishLook } from "../content/record";
import { type Painter, type Point, painter } from "./painter";

type Table = Painter & { random: () => number; rim: number };

const CLOTHS = [0xe9dccb, 0xd5e0d6, 0xd6dfe8, 0xefd9cd, 0xe6e0d0, 0xdcd3c6];
const RIMS = [0x2f5d8a, 0x2c6e5b, 0xb5563a, 0xc8963e];
const MIDDLE: Point = [0, 0];
const [CHINA, HERB, LEAF, TOMATO, ONION, MEAT, CRUST, CREAM, CARROT] = [
  0xfdfbf7, 0x3f7d34, 0x7db343, 0xd9432f, 0xeadbe8, 0x7a4226, 0xd9963f, 0xfff4dc, 0xee8a2b,
];

/**
 * Angles are in radians. As y grows downwards, a larger angle turns clockwise on the picture, and
 * a negative distance goes the opposite way.
 */
const towards = ([x, y]: Point, angle: number, distance: number): Point => [
  x + Math.cos(angle) * distance,
  y + Math.sin(angle) * distance,
];
/**
 * Evenly spaced points, starting at -1 radian: four of them lie at about -1, 0.57, 2.14 and 3.71.
 */
const ring = (count: number, radius: number, around = MIDDLE) =>
  Array.from({ length: count }, (_, index) => towards(around, (index / count) * 2 * Math.PI - 1, radius));

/**
 * At the default radius the china reaches 0.815, which leaves a thin coloured edge; the dots sit
 * at 0.76 and the blurred hollow ends near 0.69.
 */
function plate(table: Table, radius = 0.84) {
  table.piece(MIDDLE, MIDDLE, radius, table.rim);
  table.disc(MIDDLE, radius - 0.025, CHINA);
  for (const at of ring(28, radius - 0.08)) table.disc(at, 0.014, table.rim);
  table.disc(MIDDLE, radius - 0.15, 0xf0eae0, { blur: 0.03 });
}

/** Pieces of one kind, spread evenly over a round patch. */
function strew(table: Table, count: number, patch: number, radius: number, length: number, ...colours: number[]) {
  const turn = table.random() * 6;
  // Counts down so that the outer pieces are painted first and the inner ones lie on top.
  for (let index = count - 1; index >= 0; index--) {
    // 2.4 radians is close to the golden angle, so neighbours in the count land far apart. The
    // square root keeps the density even from middle to edge: with 18 pieces on a patch of 0.4,
    // piece 0 lies within 0.094 and piece 17 beyond 0.388.
    const at = towards(MIDDLE, turn + index * 2.4, patch * Math.sqrt((index + table.random()) / count));
    // Half a turn is enough, since a piece looks the same from either end.
    const angle = table.random() * Math.PI;
    const size = radius * (0.85 + table.random() * 0.3);
    // Colours take turns by index. A length of 0 puts both ends on one point and gives a ball.
    table.piece(
      towards(at, angle, -length / 2),
      towards(at, angle, length / 2),
      size,
      colours[index % colours.length] ?? HERB,
    );
  }
}

const herbs = (table: Table, patch = 0.4) => strew(table, 18, patch, 0.013, 0.035, HERB, LEAF);

/**
 * The filling stops 0.06 short of the edge, and that ring shows as the wall. The faint white glow
 * sits up and left of the middle, to match the light on the pieces.
 */
function vessel(table: Table, radius: number, filling: number, wall = CHINA) {
  table.piece(MIDDLE, MIDDLE, radius, wall);
  table.disc(MIDDLE, radius - 0.06, filling);
  table.disc([-0.03, -0.04], radius * 0.55, 0xffffff, { blur: radius * 0.5, opacity: 0.12 });
}

function cup(table: Table, filling: number) {
  plate(table, 0.78);
  // The handle goes before the bowl, which then hides its inner end.
  table.piece([0.4, 0.1], [0.62, 0.16], 0.065, CHINA);
  vessel(table, 0.48, filling);
}

function glass(table: Table, filling: number) {
  table.piece(MIDDLE, MIDDLE, 0.72, 0xb98b5a);
  vessel(table, 0.55, filling, 0xe8f0f2);
}

function lemon(table: Table, at: Point) {
  table.piece(at, at, 0.15, 0xf2c728);
  table.disc(at, 0.125, 0xfbe98f);
  for (const end of ring(7, 0.12, at)) table.stroke(at, end, 0.006, CREAM);
}

/**
 * Typed by DishLook, so a look without a recipe doesn't compile. isDishLook checks against these
 * same keys.
 */
const LOOKS: Record<DishLook, (table: Table) => void> = {
  meat(table) {
    plate(table);
    strew(table, 13, 0.44, 0.15, 0.12, 0xf3dca6, 0xeccb85);
    strew(table, 13, 0.34, 0.075, 0.11, MEAT, 0x8f5232, 0x693620);
    strew(table, 10, 0.34, 0.014, 0.15, ONION);
    herbs(table);
  },
  sliced(table) {
    plate(table);
    for (const at of ring(10, 0.44)) {
      table.piece(at, at, 0.17, 0x7d2f2b);
      table.disc(at, 0.15, 0xa2483f);
      table.stroke(towards(at, 3, 0.05), towards(at, 5, 0.05), 0.05, 0xf5dfb8);
    }
    strew(table, 14, 0.13, 0.015, 0.14, ONION, 0xb97aa6);
    herbs(table, 0.16);
  },
  rice(table) {
    plate(table);
    table.piece(MIDDLE, MIDDLE, 0.55, 0xe0ac52);
    strew(table, 420, 0.56, 0.014, 0.04, 0xf4d58c, 0xefc46b, 0xf9e5b0);
    strew(table, 24, 0.48, 0.018, 0.13, CARROT);
    strew(table, 7, 0.2, 0.075, 0.06, MEAT, 0x8f5232);
    strew(table, 16, 0.45, 0.018, 0, 0x8c1f2b);
  },
  dumplings(table) {
    plate(table);
    for (const at of ring(5, 0.41)) {
      table.piece(at, at, 0.22, 0xf1dbab);
      for (const end of ring(7, 0.16, at)) table.stroke(at, end, 0.008, 0xd5b574, { blur: 0.012 });
      table.piece(at, at, 0.04, 0xf7e8c4);
    }
    table.piece(MIDDLE, MIDDLE, 0.13, 0xffffff);
    herbs(table, 0.5);
  },
  noodles(table) {
    vessel(table, 0.8, 0xb5532a, table.rim);
    strew(table, 90, 0.5, 0.02, 0.36, 0xf3d792, 0xeac674);
    strew(table, 24, 0.36, 0.042, 0.1, MEAT, TOMATO, MEAT, LEAF);
    herbs(table);
  },
  soup(table) {
    plate(table);
    vessel(table, 0.64, 0xeda23b);
    // A spiral of cream, just over two turns. Its radius grows by 0.028 per radian to about 0.36,
    // well inside the filling's 0.58.
    for (let turn = 0; turn < 13; turn += 0.2) {
      table.stroke(
        towards(MIDDLE, turn, turn * 0.028),
        towards(MIDDLE, turn + 0.2, (turn + 0.2) * 0.028),
        0.016,
        CREAM,
      );
    }
    strew(table, 9, 0.42, 0.02, 0.035, HERB);
  },
  broth(table) {
    plate(table);
    vessel(table, 0.66, 0xe3b95e, table.rim);
    strew(table, 26, 0.42, 0.016, 0.2, 0xf6e2ab);
    strew(table, 9, 0.36, 0.07, 0.05, 0x9a6240, CARROT, 0x9a6240);
    herbs(table, 0.5);
  },
  salad(table) {
    plate(table);
    strew(table, 26, 0.46, 0.1, 0.14, LEAF, 0x5d9a3a, 0xa3c95c);
    strew(table, 11, 0.42, 0.07, 0.05, TOMATO, 0xe75f45);
    strew(table, 12, 0.42, 0.035, 0.03, CREAM, 0xe8be72);
  },
  beets(table) {
    plate(table);
    strew(table, 22, 0.48, 0.06, 0.18, HERB, LEAF);
    strew(table, 13, 0.36, 0.085, 0.06, 0x8a1f47, 0xa52c55);
    strew(table, 10, 0.38, 0.04, 0, 0xffffff);
    strew(table, 16, 0.55, 0.02, 0, CARROT);
  },
  skewers(table) {
    plate(table);
    table.piece(MIDDLE, MIDDLE, 0.6, 0xf0dcae);
    for (const offset of [-0.27, 0, 0.27]) {
      // 1.1 is -0.47 plus a quarter turn, so the offset sets the skewers side by side, square to
      // their length.
      const middle = towards(MIDDLE, 1.1, offset);
      table.piece(towards(middle, -0.47, -0.72), towards(middle, -0.47, 0.95), 0.012, 0x9aa0a6);
      for (const along of [-0.4, -0.2, 0, 0.2, 0.4]) {
        const at = towards(middle, -0.47, along);
        // Uses two random numbers, the lean first and then the colour.
        table.piece(at, towards(at, table.random() * 6, 0.04), 0.1, table.random() < 0.5 ? 0x9b5527 : MEAT);
        table.stroke(towards(at, 1.1, -0.06), towards(at, 1.1, 0.06), 0.012, 0x40200f, { blur: 0.015 });
      }
    }
    herbs(table, 0.55);
  },
  fish(table) {
    plate(table);
    strew(table, 14, 0.42, 0.07, 0.15, LEAF, HERB);
    for (const y of [-0.12, 0.12]) table.piece([0.42, 0], [0.62, y], 0.055, 0x96683a);
    // The body is a row of overlapping discs from tail to head: radius 0.05 at the tail, 0.2 at
    // its widest near x = -0.11, and about 0.12 at the head.
    for (let x = 0.45; x > -0.5; x -= 0.01) table.disc([x, 0], 0.05 + 0.15 * Math.sin((0.45 - x) * 2.8), 0xc8955a);
    for (const x of [-0.2, -0.06, 0.08, 0.22])
      table.stroke([x, -0.11], [x - 0.06, 0.11], 0.014, 0x633a1a, { blur: 0.02 });
    table.disc([-0.47, -0.03], 0.022, 0x33200f);
    lemon(table, [0.12, 0.42]);
  },
  eggs(table) {
    plate(table);
    table.piece([-0.25, 0.36], [0.25, 0.36], 0.17, CRUST);
    for (const at of [
      [-0.24, -0.14],
      [0.22, -0.2],
    ] as const) {
      table.piece(at, towards(at, 1, 0.06), 0.27, 0xffffff);
      table.piece(at, at, 0.1, 0xf7b320);
    }
    herbs(table, 0.5);
  },
  bread(table) {
    table.piece(MIDDLE, MIDDLE, 0.84, 0x9c6b40);
    table.piece(MIDDLE, MIDDLE, 0.66, CRUST);
    table.disc(MIDDLE, 0.38, 0xf0cd8a, { blur: 0.1 });
    // 6, 12 and 18 dots on growing rings keep them all about 0.1 apart.
    for (const at of [...ring(6, 0.09), ...ring(12, 0.19), ...ring(18, 0.29)]) table.disc(at, 0.013, 0xb87a33);
    strew(table, 50, 0.58, 0.008, 0.018, CREAM);
  },
  buns(table) {
    plate(table);
    // The middle bun comes last and so overlaps the seven around it.
    for (const at of [...ring(7, 0.42), MIDDLE])
      table.piece(at, towards(at, table.random() * 6, 0.05), 0.18, table.random() < 0.5 ? CRUST : 0xe3a850);
    strew(table, 50, 0.52, 0.006, 0.01, CREAM);
  },
  cake(table) {
    plate(table);
    table.piece(MIDDLE, MIDDLE, 0.5, 0xb9793a);
    table.disc(MIDDLE, 0.45, 0xe6b96f);
    for (const at of ring(12, 0.38)) table.piece(at, at, 0.065, CREAM);
    strew(table, 8, 0.15, 0.058, 0, 0xc22a45, 0x3d3f7a);
    strew(table, 2, 0.1, 0.03, 0.07, LEAF);
  },
  tea(table) {
    cup(table, 0xb8621f);
    lemon(table, [-0.08, 0.06]);
  },
  coffee(table) {
    cup(table, 0x9a5f33);
    table.disc(MIDDLE, 0.32, 0xc08a55, { blur: 0.12 });
    // Two discs shrink and close in as they move down, which makes a heart: they start at x = ±0.1
    // with radius 0.133 and meet in a point near y = 0.22.
    for (let step = 0; step <= 1; step += 0.04) {
      for (const side of [-1, 1])
        table.disc([side * 0.1 * (1 - step), -0.07 + step * 0.29], 0.125 * (1 - step) + 0.008, CREAM);
    }
  },
  juice(table) {
    glass(table, 0xf2a12b);
    strew(table, 5, 0.28, 0.085, 0.05, 0xf9cf85);
    table.piece([0.1, -0.1], [0.75, -0.62], 0.03, table.rim);
  },
  milk(table) {
    glass(table, 0xfffdf6);
    strew(table, 3, 0.08, 0.04, 0.1, LEAF, HERB);
  },
  wine: (table) => glass(table, 0x6d1430),
};

/**
 * Looks at own keys alone, so an inherited name such as "toString" isn't taken for a look.
 */
export const isDishLook = (look: string): look is DishLook => Object.hasOwn(LOOKS, look);

/** A dish seen from above. Cloth, plate and the lie of the pieces follow from its id. */
export function dishPicture(look: DishLook, dishId: string, width: number, height: number): Uint8Array<ArrayBuffer> {
  let seed = crc32(dishId);
  const random = () => {
    // Math.imul keeps the exact low 32 bits, which a plain product would lose beyond 2 ** 53. The
    // shift makes the result unsigned, so the returned number is at least 0 and below 1.
    seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0;
    return seed / 2 ** 32;
  };
  const pick = (colours: number[]) => colours[Math.floor(random() * colours.length)] ?? CHINA;
  // The cloth is picked before the rim; swapping the two would recolour every dish.
  const table = { ...painter(width, height, pick(CLOTHS)), random, rim: pick(RIMS) };
  // Stripes on the cloth. They lie beyond ±1, so they show just in pictures clearly wider than
  // high.
  for (const x of [-1.16, -1.08, 1.08, 1.16]) table.stroke([x, -2], [x, 2], 0.014, 0xffffff, { opacity: 0.5 });
  LOOKS[look](table);
  return table.file();
}
