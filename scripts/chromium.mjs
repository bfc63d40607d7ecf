/*
 * Settles which Chromium executable the tests use, and installs one through apt-get only as a last
 * resort.
 */
import { execFileSync } from "node:child_process";
import { existsSync } from "node:fs";
import { run } from "./run.mjs";

const NAMES = ["chromium-headless-shell", "chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

function onPath() {
  // The order of names outranks that of folders: chromium-headless-shell in the last folder wins
  // over google-chrome in the first.
  for (const name of NAMES) {
    for (const folder of (process.env.PATH ?? "").split(":")) {
      if (folder && existsSync(`${folder}/${name}`)) return `${folder}/${name}`;
    }
  }
  return null;
}

function mayInstall() {
  try {
    // `which` fails when apt-get is absent, and the throw becomes false.
    execFileSync("which", ["apt-get"], { stdio: "ignore" });
    return process.getuid?.() === 0;
  } catch {
    return false;
  }
}

/** The browser for the tests: CHROMIUM_PATH, else one on the PATH, else Debian's, installed where we may. */
export async function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const found = onPath();
  if (found) return found;
  if (mayInstall()) {
    console.log("Installing Chromium and its fonts…");
    const env = { DEBIAN_FRONTEND: "noninteractive" };
    // `run` resolves even on a failing exit code, so a failed installation shows only in the
    // second search below.
    await run("apt-get", ["update", "-qq"], { env });
    await run("apt-get", ["install", "-y", "-qq", "chromium-headless-shell", "fonts-noto-core"], { env });
  }
  const installed = onPath();
  if (installed) return installed;
  throw new Error(
    "The browser tests need Chromium: install it (on Debian: apt-get install chromium-headless-shell fonts-noto-core) or set CHROMIUM_PATH.",
  );
}
