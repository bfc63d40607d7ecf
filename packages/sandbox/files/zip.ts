/*
 * Writes a ZIP archive by hand: a header and the bytes for each file, then a directory that
 * repeats the headers with their offsets, then an end record with the totals.
 */
import { crc32 } from "node:zlib";

/**
 * Packs the values little-endian, as ZIP wants, each in its stated width. A value too large for
 * its width makes writeUIntLE throw.
 */
function numbers(...fields: [bytes: 2 | 4, value: number][]): Buffer {
  return Buffer.concat(
    fields.map(([bytes, value]) => {
      const field = Buffer.alloc(bytes);
      field.writeUIntLE(value, 0, bytes);
      return field;
    }),
  );
}

/**
 * ZIP packs a date as years since 1980, month and day: month 1 shifted by five bits plus day 1
 * gives 0x21.
 */
const FIRST_OF_JANUARY_1980 = 0x21;

/** An archive of texts by their paths, not compressed. */
export function zip(files: Record<string, string>): Buffer<ArrayBuffer> {
  const entries: Buffer[] = [];
  const directory: Buffer[] = [];
  let offset = 0;
  for (const [path, text] of Object.entries(files)) {
    const name = Buffer.from(path);
    const content = Buffer.from(text);
    // Both headers share these fields. The size stands twice because stored content is as long
    // packed as unpacked, and lengths count bytes, not characters.
    const facts = Buffer.concat([
      numbers([2, 20], [2, 0], [2, 0], [2, 0], [2, FIRST_OF_JANUARY_1980]),
      numbers([4, crc32(content)], [4, content.length], [4, content.length], [2, name.length], [2, 0]),
    ]);
    const entry = Buffer.concat([numbers([4, 0x04034b50]), facts, name, content]);
    directory.push(
      numbers([4, 0x02014b50], [2, 20]),
      facts,
      numbers([2, 0], [2, 0], [2, 0], [4, 0], [4, offset]),
      name,
    );
    entries.push(entry);
    // Gives the start of the next entry and, after the loop, the start of the directory.
    offset += entry.length;
  }
  const listing = Buffer.concat(directory);
  const count = entries.length;
  const end = numbers([4, 0x06054b50], [4, 0], [2, count], [2, count], [4, listing.length], [4, offset], [2, 0]);
  return Buffer.concat([...entries, listing, end]);
}
