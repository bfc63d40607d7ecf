/*
 * Runs the full set of checks in order, from types and lint to Android bytecode.
 */
import { checkAndroidProject } from "./androidProject.mjs";
import { buildAndroid, buildWeb, compileAndroid } from "./bundle.mjs";
import { prepare } from "./prepare.mjs";
import { client, main, must, sandbox } from "./run.mjs";
import { roads, runSteps, typesAndLint } from "./steps.mjs";

await main(async () => {
  await prepare();
  // Both builds stand before the browser and phone tests, which go through the built application;
  // a failed build ends the process before them.
  await runSteps([
    ...typesAndLint,
    ["Sandbox", () => must("npm", ["test"], { cwd: sandbox })],
    ["Unit tests", () => must("npx", ["jest"], { cwd: client })],
    ["Browser application", buildWeb],
    ["Android application", buildAndroid],
    ["Browser and phone tests", () => roads()],
    ["Android project", checkAndroidProject],
    ["Android bytecode", compileAndroid],
  ]);
});
