import { spawn } from "node:child_process";
import { prepare } from "./prepare.mjs";
import { client, main, sandbox } from "./run.mjs";

const port = process.env.PORT || "4100";

await main(async () => {
  await prepare();
  const { CI: _, ...env } = process.env; // with CI set the bundler watches no files

  const backend = spawn("node", ["--import", "tsx", "main.ts"], {
    cwd: sandbox,
    env: { ...env, PORT: "0" },
    stdio: ["ignore", "pipe", "inherit"],
  });
  process.on("exit", () => backend.kill());
  for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => process.exit(0));
  backend.on("exit", (code) => process.exit(code ?? 1));

  const sandboxPort = await new Promise((resolve) => {
    let said = "";
    backend.stdout.on("data", (chunk) => {
      process.stdout.write(chunk);
      said += chunk;
      const address = /http:\/\/localhost:(\d+)/.exec(said);
      if (address) resolve(address[1]);
    });
  });

  console.log(`Pages and API: http://localhost:${port} (the first page takes a while to bundle)`);
  const bundler = spawn("npx", ["expo", "start", "--web", "--port", port], {
    cwd: client,
    env: { ...env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", BROWSER: "none", SANDBOX_PORT: sandboxPort },
    stdio: ["ignore", "inherit", "inherit"],
  });
  process.on("exit", () => bundler.kill());
  bundler.on("exit", (code) => process.exit(code ?? 1));
});
