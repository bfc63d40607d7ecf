/*
 * Serves the application for development: a sandbox backend on a port the system picks, and the
 * Expo bundler on the public port, told of the backend through SANDBOX_PORT.
 */
import { spawn } from "node:child_process";
import { freePort } from "./freePort.mjs";
import { prepare } from "./prepare.mjs";
import { client, main, sandbox } from "./run.mjs";

await main(async () => {
  const port = await freePort();
  await prepare();
  // Registers the TypeScript loader, without which serve.ts could not be imported.
  await import("tsx");
  const { serve } = await import(`${sandbox}/serve.ts`);
  // The bundler stands in front and hands the API's calls on.
  const backend = await serve({ port: 0, address: `http://localhost:${port}` });
  console.log("(The first page takes a while to bundle.)\n");

  const { CI: _, ...env } = process.env; // with CI set the bundler watches no files
  const bundler = spawn("npx", ["expo", "start", "--web", "--port", String(port)], {
    cwd: client,
    env: { ...env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", BROWSER: "none", SANDBOX_PORT: String(backend.port) },
    stdio: ["ignore", "inherit", "inherit"],
  });
  process.on("exit", () => bundler.kill());
  // A signal's default end would skip the "exit" handler and leave the bundler running.
  for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit(0));
  bundler.on("exit", (code) => process.exit(code ?? 1));
});
