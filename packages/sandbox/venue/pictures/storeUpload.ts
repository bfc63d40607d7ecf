/*
 * Takes in a venue's photo: reads its real type and size from the file's own bytes, checks them
 * against the rules, and keeps it in the world's media. Parsing problems come back as a reason,
 * which becomes a 422. Nothing is stored until every check has passed.
 */
import { createHash } from "node:crypto";
import { Refusal } from "../../Refusal";
import type { Place, World } from "../../world";

type Head = { type: string; width: number; height: number; animated?: boolean };

function jpegHead(file: Buffer): Head {
  let at = 2;
  // Hops from segment to segment until a frame header turns up; a segment's length counts itself
  // but not its two marker bytes. Without such a header the read runs off the end and throws,
  // which headOf reports as "corrupt".
  while (![0xc0, 0xc1, 0xc2].includes(file.readUInt8(at + 1))) at += 2 + file.readUInt16BE(at + 2);
  return { type: "image/jpeg", height: file.readUInt16BE(at + 5), width: file.readUInt16BE(at + 7) };
}

function webpHead(file: Buffer): Head {
  const type = "image/webp";
  // Three layouts. VP8X and VP8L store each side less one, so 799 means 800; the plain one stores
  // it as it is.
  const kind = file.toString("latin1", 12, 16);
  if (kind === "VP8X")
    return {
      type,
      width: file.readUIntLE(24, 3) + 1,
      height: file.readUIntLE(27, 3) + 1,
      animated: (file.readUInt8(20) & 2) > 0,
    };
  if (kind !== "VP8L") return { type, width: file.readUInt16LE(26) & 0x3fff, height: file.readUInt16LE(28) & 0x3fff };
  const sides = file.readUInt32LE(21);
  return { type, width: (sides & 0x3fff) + 1, height: ((sides >> 14) & 0x3fff) + 1 };
}

/** The head of a picture file, or the reason for which it has none. */
function headOf(file: Buffer): Head | "format" | "corrupt" {
  // Latin-1 turns each byte into one character, so the signatures can be compared as text.
  const start = file.toString("latin1", 0, 12);
  try {
    if (start.startsWith("\x89PNG"))
      return { type: "image/png", width: file.readUInt32BE(16), height: file.readUInt32BE(20) };
    if (start.startsWith("\xff\xd8")) return jpegHead(file);
    return start.endsWith("WEBP") ? webpHead(file) : "format";
  } catch {
    return "corrupt";
  }
}

const invalid = (reason: string) => new Refusal(422, "MEDIA_INVALID", "This picture can't be used.", [{ reason }]);

/** Answers the picture's id; the same file gets the same one again. */
export function storeUpload(world: World, place: Place, bytes: Uint8Array<ArrayBuffer>, type: string | null): string {
  if (bytes.length > 1_000_000) throw new Refusal(413, "VALIDATION_ERROR", "More than 1,000,000 bytes.");
  const head = headOf(Buffer.from(bytes));
  if (typeof head === "string") throw invalid(head);
  if (head.type !== type) throw invalid("type_mismatch");
  if (head.animated) throw invalid("animated");
  // Works for either orientation: 600 by 800 passes, 799 by 799 doesn't.
  if (Math.max(head.width, head.height) < 800 || Math.min(head.width, head.height) < 600) throw invalid("dimensions");

  const { media } = world.content;
  // The venue's id is part of the hash, so the same file at two venues is stored twice.
  const id = createHash("sha256").update(place.id).update(bytes).digest("hex").slice(0, 32);
  // A file the venue already has passes even at 100, as it adds no record.
  if (!media.has(id) && [...media.values()].filter(({ place_id }) => place_id === place.id).length >= 100) {
    throw new Refusal(409, "MEDIA_LIMIT", "This venue has 100 photos.", [{ reason: "records" }]);
  }
  media.set(id, { place_id: place.id, type, bytes });
  return id;
}
