import { checkAndroidProject } from "./androidProject.mjs";
import { buildAndroid, buildWeb } from "./bundle.mjs";
import { prepare } from "./prepare.mjs";
import { client, main, must, sandbox } from "./run.mjs";
import { browserTests, runSteps, typesAndLint } from "./steps.mjs";

await main(async () => {
  await prepare();
  await runSteps([
    ...typesAndLint,
    ["Sandbox", () => must("npm", ["test"], { cwd: sandbox })],
    ["Phone and unit tests", () => must("npx", ["jest"], { cwd: client })],
    ["Browser application", buildWeb],
    ["Browser tests", browserTests],
    ["Android project", checkAndroidProject],
    ["Android bundle", buildAndroid],
  ]);
});
