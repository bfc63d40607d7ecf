import { existsSync, statSync } from "node:fs";
import { must, root } from "./run.mjs";

/** Installs the packages when they are missing or older than the lock file, and cuts the icon font. */
export async function prepare() {
  const installed = `${root}node_modules/.package-lock.json`;
  const lock = `${root}package-lock.json`;
  if (!existsSync(installed) || statSync(installed).mtimeMs < statSync(lock).mtimeMs) {
    console.log("Installing packages (about a minute the first time)…");
    await must("npm", ["ci", "--no-fund", "--no-audit", "--loglevel=error"]);
  }
  const { buildIconFont } = await import("./iconFont.mjs");
  await buildIconFont();
}
