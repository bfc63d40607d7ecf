/*
 * Builds the browser application, then the Android one; compileAndroid comes last because it reads
 * the index.js that buildAndroid writes.
 */
import { buildAndroid, buildWeb, compileAndroid } from "./bundle.mjs";
import { prepare } from "./prepare.mjs";
import { main } from "./run.mjs";

await main(async () => {
  await prepare();
  await buildWeb();
  await buildAndroid();
  await compileAndroid();
  console.log("Browser application: packages/client/dist/web\nAndroid bundle: packages/client/dist/android");
});
