import type { DecodedImage } from "./DecodedImage";

/** Null when the file can't be opened as a picture; the phone opens none. */
export async function decodeImage(_file: Blob): Promise<DecodedImage | null> {
  return null;
}
