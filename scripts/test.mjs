import { buildAndroid, buildWeb } from "./bundle.mjs";
import { findChromium } from "./chromium.mjs";
import { prepare } from "./prepare.mjs";
import { client, main, must, root, sandbox } from "./run.mjs";

const steps = [
  [
    "Route types",
    () => must("npx", ["expo", "customize", "tsconfig.json"], { cwd: client, env: { CI: "1", EXPO_OFFLINE: "1" } }),
  ],
  ["Types: phone", () => must("npx", ["tsc", "--noEmit", "-p", "tsconfig.json"], { cwd: client })],
  ["Types: browser", () => must("npx", ["tsc", "--noEmit", "-p", "tsconfig.web.json"], { cwd: client })],
  ["Types: sandbox", () => must("npx", ["tsc", "--noEmit", "-p", "tsconfig.json"], { cwd: sandbox })],
  ["Lint", () => must("npx", ["biome", "check", "--error-on-warnings", "."], { cwd: root })],
  ["Sandbox", () => must("npm", ["test"], { cwd: sandbox })],
  ["Phone and unit tests", () => must("npx", ["jest"], { cwd: client })],
  ["Browser application", buildWeb],
  [
    "Browser tests",
    async () => must("npx", ["playwright", "test"], { cwd: client, env: { CHROMIUM_PATH: await findChromium() } }),
  ],
  ["Android bundle", buildAndroid],
];

await main(async () => {
  await prepare();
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
});
