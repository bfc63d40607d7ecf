import { serve } from "@hono/node-server";
import { areas } from "./areas";
import { createWorld } from "./createWorld";
import { sandboxApp } from "./server/sandboxApp";
import { webApplication } from "./server/webApplication";
import type { World } from "./world";

export type SandboxOptions = { port: number; webRoot?: string; clock?: () => number };
export type Sandbox = { url: string; port: number; world: World; stop: () => Promise<void> };

/** Starts the sandbox on the loopback address, with the built browser application if `webRoot` is given. */
export function startSandbox({ port, webRoot, clock }: SandboxOptions): Promise<Sandbox> {
  const world = createWorld(clock);
  const app = sandboxApp(areas, world);
  if (webRoot) app.get("*", webApplication(webRoot));
  return new Promise((resolve, reject) => {
    // A client on a busy machine may still use a connection that the server has just given up: only clients close them.
    const serverOptions = { keepAliveTimeout: 0 };
    const options = { port, hostname: "127.0.0.1", overrideGlobalObjects: false, serverOptions };
    const server = serve({ fetch: app.fetch, ...options }, (address) => {
      resolve({ url: `http://localhost:${address.port}`, port: address.port, world, stop });
    });
    server.on("error", reject);
    const stop = () =>
      new Promise<void>((done) => {
        server.close(() => done());
        if ("closeAllConnections" in server) server.closeAllConnections();
      });
  });
}
