/*
 * Opens a file in the browser, first as an ImageBitmap and, if that throws, through an image
 * element. Both end in `decoded`, which pairs the source with its own release. The caller must
 * release only after the last `drawAt`.
 */
import { colors } from "../../../ui/tokens";
import type { DecodedImage } from "./DecodedImage";

export async function decodeImage(file: Blob): Promise<DecodedImage | null> {
  try {
    const bitmap = await createImageBitmap(file);
    return decoded(bitmap, () => bitmap.close());
  } catch {
    return throughElement(file);
  }
}

/** Some browsers open more formats this way. */
async function throughElement(file: Blob): Promise<DecodedImage | null> {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  const release = () => URL.revokeObjectURL(image.src);
  try {
    await image.decode();
    return decoded(image, release);
  } catch {
    // The caller gets null here and has nothing to release, so the object URL is revoked at once.
    release();
    return null;
  }
}

function decoded(source: ImageBitmap | HTMLImageElement, release: () => void): DecodedImage {
  return {
    width: source.width,
    height: source.height,
    release,
    drawAt(width, height) {
      const canvas = Object.assign(document.createElement("canvas"), { width, height });
      const context = canvas.getContext("2d");
      if (!context) return null;
      // JPEG has no transparency, so the background must be painted before the picture.
      context.fillStyle = colors.surface;
      context.fillRect(0, 0, width, height);
      context.imageSmoothingQuality = "high";
      context.drawImage(source, 0, 0, width, height);
      return (quality) => new Promise((resolve) => canvas.toBlob(resolve, "image/jpeg", quality));
    },
  };
}
