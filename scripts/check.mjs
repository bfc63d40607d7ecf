/*
 * Prepares packages and the icon font, then runs the `typesAndLint` steps.
 */
import { prepare } from "./prepare.mjs";
import { main } from "./run.mjs";
import { runSteps, typesAndLint } from "./steps.mjs";

await main(async () => {
  await prepare();
  await runSteps(typesAndLint);
});
