import { findChromium } from "./chromium.mjs";
import { client, must, root, sandbox } from "./run.mjs";

const types = (cwd, project) => () => must("npx", ["tsc", "--noEmit", "-p", project], { cwd });

export const typesAndLint = [
  [
    "Route types",
    () => must("npx", ["expo", "customize", "tsconfig.json"], { cwd: client, env: { CI: "1", EXPO_OFFLINE: "1" } }),
  ],
  ["Types: phone", types(client, "tsconfig.json")],
  ["Types: browser", types(client, "tsconfig.web.json")],
  ["Types: sandbox", types(sandbox, "tsconfig.json")],
  ["Lint", () => must("npx", ["biome", "check", "--error-on-warnings", "."], { cwd: root })],
];

/** The tests that go through the built application, in the browser and on a played phone. */
export async function roads(words = []) {
  const env = words.includes("--project=phone") ? {} : { CHROMIUM_PATH: await findChromium() };
  await must("npx", ["playwright", "test", ...words], { cwd: client, env });
}

/** Runs the steps in order and ends the process at the first that fails. */
export async function runSteps(steps) {
  const started = Date.now();
  let passed = 0;
  for (const [name, work] of steps) {
    console.log(`\n== ${name}`);
    try {
      await work();
    } catch (error) {
      console.error(`\n${name}: ${error instanceof Error ? error.message : error}\nchecks: ${passed} passed, 1 failed`);
      process.exit(1);
    }
    passed += 1;
  }
  console.log(
    `\nEverything passes (${Math.round((Date.now() - started) / 1000)} s).\nchecks: ${passed} passed, 0 failed`,
  );
}
