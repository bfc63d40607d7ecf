/*
 * Converts between raw bytes and unpadded base64url text, and refuses malformed text with the
 * PasskeyError that passkey callers already handle.
 */
import { PasskeyError } from "./PasskeyError";

export function toBase64url(bytes: ArrayBuffer | ArrayBufferView): string {
  // A view may cover only part of its buffer, so its offset and length must be carried over.
  const view = ArrayBuffer.isView(bytes)
    ? new Uint8Array(bytes.buffer, bytes.byteOffset, bytes.byteLength)
    : new Uint8Array(bytes);
  const binary = Array.from(view, (byte) => String.fromCharCode(byte)).join("");
  return btoa(binary).replace(/\+/g, "-").replace(/\//g, "_").replace(/=+$/, "");
}

export function fromBase64url(text: unknown): Uint8Array<ArrayBuffer> {
  // Padding is refused, and so is a remainder of 1: a single leftover character holds 6 bits, less
  // than a byte, so "AAAAA" fails here.
  if (typeof text !== "string" || !/^[\w-]*$/.test(text) || text.length % 4 === 1) throw new PasskeyError("failed");
  const padded = text
    .replace(/-/g, "+")
    .replace(/_/g, "/")
    .padEnd(Math.ceil(text.length / 4) * 4, "=");
  return Uint8Array.from(atob(padded), (character) => character.charCodeAt(0));
}
