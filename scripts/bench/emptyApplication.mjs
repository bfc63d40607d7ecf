import { cpSync, mkdirSync, rmSync } from "node:fs";
import { client, must } from "../run.mjs";

/** Builds an application that shows one text field: what the framework itself weighs on this machine. */
export async function buildEmptyApplication() {
  const folder = `${client}/dist/empty`;
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  cpSync(new URL("empty", import.meta.url), folder, { recursive: true });
  await must("npx", ["expo", "export", "--platform", "web", "--output-dir", "out"], {
    cwd: folder,
    env: { CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" },
  });
  return `${folder}/out`;
}
