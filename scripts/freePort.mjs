import { createServer } from "node:net";

/** The port that PORT names, or 4100. Refuses a taken one before anything is built. */
export async function freePort() {
  const port = Number(process.env.PORT || 4100);
  const server = createServer();
  await new Promise((resolve, reject) => {
    server.on("error", () => reject(new Error(`Port ${port} is taken. Set PORT to another one: PORT=4200 npm start`)));
    server.listen(port, "127.0.0.1", resolve);
  });
  await new Promise((resolve) => server.close(resolve));
  return port;
}
