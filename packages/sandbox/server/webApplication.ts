import { readFile } from "node:fs/promises";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import type { Handler } from "hono";
import { getMimeType } from "hono/utils/mime";

/** Their names carry a hash of their content. */
const HASHED = /^\/(_expo|assets)\//;
const PACKED_ALREADY = /\.(png|jpe?g|webp|gif|ico|woff2?)$/;

/** As the README asks of a server, so that the tests run under it. */
const CONTENT_SECURITY_POLICY = [
  "default-src 'self'", // for Firefox, which asks it about the prefetched script
  "object-src 'none'",
  "frame-src 'none'",
  "script-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "img-src 'self' data: blob: https:",
  "font-src 'self'",
  "connect-src 'self'",
  "frame-ancestors 'none'",
].join("; ");

/** Serves the built browser application: a path that names no file is a page of its own. */
export function webApplication(webRoot: string): Handler {
  const packed = new Map<string, Buffer<ArrayBuffer>>();

  return async (c) => {
    const path = new URL(c.req.url).pathname; // without ".."; left encoded, so nothing can leave the folder
    const hashed = HASHED.test(path);
    let name = path;
    let content = await readFile(join(webRoot, name)).catch(() => null);
    if (!content) {
      // Answered with the page, a missing code file could never be loaded again.
      if (hashed) return c.text("Not found", 404);
      name = "/index.html";
      content = await readFile(join(webRoot, name));
    }
    c.header("Content-Type", getMimeType(name) ?? "application/octet-stream");
    c.header("Cache-Control", hashed ? "public, max-age=31536000, immutable" : "no-cache");
    if (name === "/index.html") c.header("Content-Security-Policy", CONTENT_SECURITY_POLICY);
    if (PACKED_ALREADY.test(name)) return c.body(Uint8Array.from(content));
    c.header("Vary", "Accept-Encoding");
    if (!c.req.header("Accept-Encoding")?.includes("gzip")) return c.body(Uint8Array.from(content));
    c.header("Content-Encoding", "gzip");
    const body = packed.get(path) ?? gzipSync(content);
    if (hashed) packed.set(path, body);
    return c.body(body);
  };
}
