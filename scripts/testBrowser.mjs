/*
 * Prepares first, then builds the web application before the command-line words are handed on.
 */
import { buildWeb } from "./bundle.mjs";
import { prepare } from "./prepare.mjs";
import { main } from "./run.mjs";
import { browserTests } from "./steps.mjs";

await main(async () => {
  await prepare();
  await buildWeb();
  await browserTests(process.argv.slice(2));
});
