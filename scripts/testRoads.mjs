/*
 * Builds one application, then runs one Playwright project against it.
 */
import { buildAndroid, buildWeb } from "./bundle.mjs";
import { prepare } from "./prepare.mjs";
import { main } from "./run.mjs";
import { roads } from "./steps.mjs";

/**
 * `phone a b` gives project `phone` and words `a`, `b`.
 */
const [project, ...words] = process.argv.slice(2);

await main(async () => {
  await prepare();
  await (project === "phone" ? buildAndroid() : buildWeb());
  await roads([`--project=${project}`, ...words]);
});
