/*
 * Packs raw pixel rows into a PNG file: signature, header, one compressed data chunk and an empty
 * end chunk, in that order. The rows must hold exactly height * (1 + width * 3) bytes.
 */
import { crc32, deflateSync } from "node:zlib";

/** `rows`: each line of pixels is a zero, then red, green and blue in turn. */
export function png(width: number, height: number, rows: Buffer): Uint8Array<ArrayBuffer> {
  const chunk = (type: string, data: Buffer) => {
    // The checksum covers the type and the data; the length counts the data alone.
    const body = Buffer.concat([Buffer.from(type), data]);
    const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
    length.writeUInt32BE(data.length);
    sum.writeUInt32BE(crc32(body));
    return Buffer.concat([length, body, sum]);
  };
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width);
  header.writeUInt32BE(height, 4);
  // Eight bits per channel, plain RGB; the last three header bytes stay zero.
  header.set([8, 2], 8);
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return new Uint8Array(
    Buffer.concat([signature, chunk("IHDR", header), chunk("IDAT", deflateSync(rows)), chunk("IEND", Buffer.alloc(0))]),
  );
}
