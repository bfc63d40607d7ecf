/*
 * Turns a chosen file into something small enough to upload. The type is checked first, then a
 * fitting file returns before any decoding; the rest is decoded and passed to `shrink`, which
 * tries lower qualities before smaller sizes. Failures surface as ImagePrepareError.
 */
import type { DecodedImage } from "./DecodedImage";
import { decodeImage } from "./decodeImage";
import { ImagePrepareError } from "./ImagePrepareError";

const UPLOAD_TARGET_BYTES = 1_000_000;
const SERVER_TYPES = ["image/jpeg", "image/png", "image/webp"];
const LONGEST_SIDE = 2560;
const LONGEST_SIDE_FLOOR = 1200;
const QUALITIES = [0.86, 0.78, 0.7];
const PASSES = 6;

const isHeic = ({ type, name }: File) => /^image\/hei[cf](-sequence)?$/i.test(type) || /\.hei[cf]$/i.test(name);

/** The file itself when the backend takes it as it is, else a JPEG that is small enough. */
export async function prepareImage(file: File): Promise<Blob> {
  const type = file.type.toLowerCase();
  const heic = isHeic(file);
  // An empty type passes, since a browser may not know the format; decoding then decides.
  if (type === "image/svg+xml" || !(heic || type === "" || type.startsWith("image/")))
    throw new ImagePrepareError("not_image");
  if (SERVER_TYPES.includes(type) && file.size <= UPLOAD_TARGET_BYTES) return file;

  const image = await decodeImage(file);
  try {
    if (!image || Math.max(image.width, image.height) === 0) throw new ImagePrepareError(heic ? "heic" : "unreadable");
    return await shrink(image);
  } finally {
    image?.release();
  }
}

async function shrink({ width, height, drawAt }: DecodedImage): Promise<Blob> {
  const longest = Math.max(width, height);
  let scale = Math.min(1, LONGEST_SIDE / longest);
  // A picture already below 1200 has its own size as the floor, so it gets one pass.
  for (let pass = 0; pass < PASSES && longest * scale >= Math.min(LONGEST_SIDE_FLOOR, longest); pass++) {
    const encode = drawAt(Math.max(1, Math.round(width * scale)), Math.max(1, Math.round(height * scale)));
    const sizes: number[] = [];
    for (const quality of QUALITIES) {
      const jpeg = await encode?.(quality);
      if (jpeg && jpeg.size <= UPLOAD_TARGET_BYTES) return jpeg;
      if (jpeg) sizes.push(jpeg.size);
    }
    if (sizes.length === 0) break;
    // Weight is taken to grow with area, hence the square root; the 0.95 leaves a margin.
    scale *= Math.min(0.8, Math.max(0.5, Math.sqrt(UPLOAD_TARGET_BYTES / Math.min(...sizes)) * 0.95));
  }
  throw new ImagePrepareError("too_large");
}
