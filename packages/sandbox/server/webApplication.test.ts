/*
 * Starts a real sandbox over a small temporary web folder and compares each answer, joined into
 * one string of status, media type, Cache-Control and body.
 */
import assert from "node:assert/strict";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { after, test } from "node:test";
import { startSandbox } from "../startSandbox";

const webRoot = mkdtempSync(join(tmpdir(), "web-"));
mkdirSync(join(webRoot, "_expo"));
writeFileSync(join(webRoot, "index.html"), "<p>page</p>");
writeFileSync(join(webRoot, "_expo/entry-1f.js"), "run()");
/**
 * Port 0 lets the system pick a free one, so the tests use the returned `url`.
 */
const { url, stop } = await startSandbox({ port: 0, webRoot });
after(async () => {
  await stop();
  rmSync(webRoot, { recursive: true });
});

const PAGE = "200 text/html no-cache <p>page</p>";
/**
 * Two spaces after `text/plain` mean that Cache-Control is absent. An encoded slash is no
 * separator to `URL`, so the path with `..%2f` stays as it is, names no file and gets the page.
 */
const CASES = {
  "/": PAGE,
  "/b2b/restaurant?placeId=1": PAGE,
  "/..%2f..%2fetc%2fpasswd": PAGE,
  "/_expo/entry-1f.js": "200 text/javascript public, max-age=31536000, immutable run()",
  "/_expo/entry-2e.js": "404 text/plain  Not found",
  "/assets/icon.png": "404 text/plain  Not found",
  "/api/v1/nothing": '404 application/json no-store {"code":"NOT_FOUND","detail":"No such address.","errors":[]}',
};

for (const [path, expected] of Object.entries(CASES)) {
  test(`${path} answers ${expected.slice(0, 14)}`, async () => {
    const answer = await fetch(url + path);
    const type = answer.headers.get("content-type")?.split(";")[0];
    const kept = answer.headers.get("cache-control") ?? "";
    assert.equal([answer.status, type, kept, await answer.text()].join(" "), expected);
  });
}
