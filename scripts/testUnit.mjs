/*
 * Runs Jest in the client folder after preparation, forwarding command-line arguments.
 */
import { prepare } from "./prepare.mjs";
import { client, main, must } from "./run.mjs";

await main(async () => {
  await prepare();
  await must("npx", ["jest", ...process.argv.slice(2)], { cwd: client });
});
