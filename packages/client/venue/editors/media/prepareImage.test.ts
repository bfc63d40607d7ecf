/*
 * Checks which files pass untouched, which are refused and how far a heavy picture is shrunk. The
 * decoder is mocked: `decodesTo` supplies a picture whose JPEG weight depends only on its width,
 * and records each width drawn. The expected widths thus follow from the shrinking arithmetic
 * alone.
 */
import { decodeImage } from "./decodeImage";
import { prepareImage } from "./prepareImage";

jest.mock("./decodeImage");

const sized = (size: number) => new Blob(["x".repeat(size)]);
const file = (name: string, type: string, size = 10) => new File([sized(size)], name, { type });

/** A picture whose JPEG weighs what `bytes` says for a width. */
function decodesTo(width: number, height: number, bytes: (width: number) => number) {
  const drawn: number[] = [];
  const release = jest.fn();
  const drawAt = (across: number) => {
    drawn.push(across);
    return async () => sized(bytes(across));
  };
  jest.mocked(decodeImage).mockResolvedValue({ width, height, drawAt, release });
  return { drawn, release };
}

test("a file that the backend takes goes as it is; one byte more, or a GIF, and it is drawn anew", async () => {
  const { drawn } = decodesTo(1000, 800, () => 5);
  const fits = file("a.jpg", "image/jpeg", 1_000_000);
  expect(await prepareImage(fits)).toBe(fits);
  expect((await prepareImage(file("a.jpg", "image/jpeg", 1_000_001))).size).toBe(5);
  expect((await prepareImage(file("a.gif", "image/gif"))).size).toBe(5);
  // Two entries for three files: the one of exactly 1,000,000 bytes was returned without being
  // drawn.
  expect(drawn).toEqual([1000, 1000]);
});

test.each([
  ["a.svg", "image/svg+xml", "not_image"],
  ["a.pdf", "application/pdf", "not_image"],
  ["a", "", "unreadable"],
  ["a.HEIC", "", "heic"],
])("%s that can't be opened", async (name, type, problem) => {
  jest.mocked(decodeImage).mockResolvedValue(null);
  await expect(prepareImage(file(name, type))).rejects.toMatchObject({ problem });
});

test("a large photo shrinks by as much as its weight asks for", async () => {
  const { drawn } = decodesTo(6000, 4000, (width) => (width === 2560 ? 2_500_000 : 900_000));
  await prepareImage(file("a.gif", "image/gif"));
  // 2.5 MB at 2560 gives sqrt(0.4) * 0.95, about 0.601, and 2560 * 0.601 rounds to 1538.
  expect(drawn).toEqual([2560, 1538]);
});

test.each([
  [2560, [2560, 2048, 1638, 1311]],
  [1000, [1000]],
])("one of %i pixels that stays too heavy is given up before it gets small", async (side, sizes) => {
  // At 1.1 MB the factor would be about 0.91, so the cap of 0.8 applies. After 1311 comes 1049,
  // below the floor of 1200; for 1000 the floor is 1000 itself, so 800 is not tried.
  const { drawn, release } = decodesTo(side, 600, () => 1_100_000);
  await expect(prepareImage(file("a.gif", "image/gif"))).rejects.toMatchObject({ problem: "too_large" });
  expect(drawn).toEqual(sizes);
  expect(release).toHaveBeenCalledTimes(1);
});
