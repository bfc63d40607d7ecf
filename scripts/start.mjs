import { buildWeb } from "./bundle.mjs";
import { prepare } from "./prepare.mjs";
import { main, sandbox, webRoot } from "./run.mjs";

const port = Number(process.env.PORT || 4100);

await main(async () => {
  await prepare();
  await buildWeb();
  await import("tsx"); // the loader that the tests run the sandbox with
  const { serve } = await import(`${sandbox}/serve.ts`);
  await serve({ port, webRoot, arrivals: true });
});
