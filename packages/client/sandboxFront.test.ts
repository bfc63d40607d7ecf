/** @jest-environment node */
import { createServer, type IncomingMessage, type RequestListener, request, type Server } from "node:http";
import { sandboxFront } from "./sandboxFront";

const servers: Server[] = [];
afterAll(() => {
  for (const server of servers) server.close();
});

async function listen(answer: RequestListener): Promise<number> {
  const server = createServer(answer);
  servers.push(server);
  // Port 0 lets the system pick a free one, which can be read only once the server listens.
  await new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready));
  const address = server.address();
  return typeof address === "object" && address ? address.port : 0;
}

const reply =
  (status: number): RequestListener =>
  (_, res) =>
    void res.writeHead(status).end();

/**
 * Two statuses that tell which server answered; 403 can then come only from the front itself.
 */
const SANDBOX = 201;
const BUNDLER = 202;

test.each([
  ["127.0.0.1", "/sandbox/reset", SANDBOX],
  ["::1", "/sandbox/reset", SANDBOX],
  ["::ffff:127.0.0.1", "/sandbox/reset", SANDBOX],
  ["192.168.0.7", "/sandbox/reset", 403],
  ["192.168.0.7", "/api/../sandbox/reset", 403],
  ["192.168.0.7", "/api/v1/b2b/features", SANDBOX],
  ["192.168.0.7", "/b2b/bookings", BUNDLER],
])("%s that asks for %s is answered with %d", async (from, path, expected) => {
  const port = await listen(reply(SANDBOX));
  const answer = sandboxFront(port)(reply(BUNDLER));
  const front = await listen((req, res) => {
    Object.defineProperty(req.socket, "remoteAddress", { value: from });
    answer(req, res);
  });
  // request sends the path as written, so "/api/../sandbox/reset" reaches the front with its dots.
  // The body is drained by resume, as nothing else reads it.
  const { statusCode } = await new Promise<IncomingMessage>((got) =>
    request({ host: "127.0.0.1", port: front, path, agent: false }, (given) => got(given.resume())).end(),
  );
  expect(statusCode).toBe(expected);
});
