export type JpegEncoder = (quality: number) => Promise<Blob | null>;

export type DecodedImage = {
  width: number;
  height: number;
  /** Draws it on white at this size; null when there is nothing to draw on. */
  drawAt: (width: number, height: number) => JpegEncoder | null;
  release: () => void;
};
