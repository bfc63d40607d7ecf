import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { gzipSync } from "node:zlib";
import { client, mustQuietly, root, webRoot } from "./run.mjs";

const NOT_IN_THE_BUNDLE = new Set(["node_modules", "dist", ".expo", "android", "tests", "test-results"]);
const androidRoot = `${client}/dist/android`;

function* sources(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    if (NOT_IN_THE_BUNDLE.has(entry.name)) continue;
    const path = `${folder}/${entry.name}`;
    if (entry.isDirectory()) yield* sources(path);
    else yield path;
  }
}

function fingerprint() {
  const hash = createHash("sha256");
  for (const path of [`${root}package-lock.json`, ...sources(client)].sort()) {
    const { size, mtimeMs } = statSync(path);
    hash.update(`${path}:${size}:${mtimeMs}\n`);
  }
  for (const name of Object.keys(process.env).sort()) {
    if (name.startsWith("EXPO_PUBLIC_")) hash.update(`${name}=${process.env[name]}\n`);
  }
  return hash.digest("hex");
}

const expo = (words, env = {}) =>
  mustQuietly("npx", ["expo", ...words], {
    cwd: client,
    env: { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1", ...env },
  });

/** Builds unless the last build came from the same sources. */
async function unlessBuilt(folder, build) {
  const stamp = `${folder}/.built-from`;
  const now = fingerprint();
  if (existsSync(stamp) && readFileSync(stamp, "utf8") === now) return;
  await build();
  writeFileSync(stamp, now);
}

/** The bundler loads what any two pages share with every page. The sign-in page needs none of it and comes first. */
function deferSharedPageCode() {
  const page = `${webRoot}/index.html`;
  const html = readFileSync(page, "utf8");
  const deferred = html.replace(
    /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/,
    '<link rel="prefetch" as="script" href="$1" data-shared-page-code />',
  );
  if (deferred === html) throw new Error("The page has no shared code to defer");
  writeFileSync(page, deferred);
}

const INBOX_LIMIT_KB = 480;
const INBOX_SCRIPTS = /^(entry|__common|__expo-metro-runtime|VorodazeBookingsScreen|drawings)-/;

/** What a hostess downloads before her first booking shows. Every file that two pages share is part of it. */
function checkInboxWeight() {
  const folder = `${webRoot}/_expo/static/js/web`;
  const scripts = readdirSync(folder).filter((name) => INBOX_SCRIPTS.test(name));
  const bytes = scripts.reduce((sum, name) => sum + gzipSync(readFileSync(`${folder}/${name}`)).length, 0);
  const weight = Math.round(bytes / 1024);
  console.log(`A cold /b2b/bookings loads ${weight} KB of gzipped script (at most ${INBOX_LIMIT_KB}).`);
  if (weight > INBOX_LIMIT_KB) throw new Error("Too heavy: look at what two on-demand modules share.");
}

export const buildWeb = () =>
  unlessBuilt(webRoot, async () => {
    console.log("Building the browser application…");
    await expo(["export", "--platform", "web", "--output-dir", "dist/web"]);
    deferSharedPageCode();
    checkInboxWeight();
  });

/** The script that an Android release packs. The phone has no page to take addresses from: both must be known here. */
export const buildAndroid = () =>
  unlessBuilt(androidRoot, async () => {
    console.log("Building the Android application…");
    mkdirSync(androidRoot, { recursive: true });
    const api = process.env.EXPO_PUBLIC_API_BASE_URL || "https://cabinet.tavo.example";
    const entry = [
      "--entry-file",
      `${root}node_modules/expo-router/entry.js`,
      "--bundle-output",
      `${androidRoot}/index.js`,
    ];
    await expo(["export:embed", "--platform", "android", "--dev", "false", "--bytecode", "false", ...entry], {
      EXPO_PUBLIC_API_BASE_URL: api,
      EXPO_PUBLIC_APP_URL: process.env.EXPO_PUBLIC_APP_URL || new URL(api).origin,
    });
  });

/** The script as the phone's engine reads it. */
export async function compileAndroid() {
  const system = { darwin: "osx-bin", win32: "win64-bin" }[process.platform] ?? "linux64-bin";
  const compiler = `${root}node_modules/hermes-compiler/hermesc/${system}/hermesc`;
  const output = ["-out", `${androidRoot}/index.android.bundle`, `${androidRoot}/index.js`];
  await mustQuietly(compiler, ["-w", "-O", "-emit-binary", ...output]);
}
