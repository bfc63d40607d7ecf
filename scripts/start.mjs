import { buildWeb } from "./bundle.mjs";
import { freePort } from "./freePort.mjs";
import { prepare } from "./prepare.mjs";
import { main, sandbox, webRoot } from "./run.mjs";

await main(async () => {
  const port = await freePort();
  await prepare();
  await buildWeb();
  await import("tsx"); // the loader that the tests run the sandbox with
  const { serve } = await import(`${sandbox}/serve.ts`);
  await serve({ port, webRoot, arrivals: true });
});
