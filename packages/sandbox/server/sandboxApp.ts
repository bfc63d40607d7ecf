/*
 * Builds an HTTP application that answers every call from one shared World. Calls under /api and
 * /health first pass a middleware that logs them and may apply a planned fault instead of, or on
 * top of, the route's answer. The areas supply the routes, which hand a plain call object to
 * `answerCall`; the control calls under /sandbox change the same world, fault list and log that
 * the middleware uses. Whatever is thrown on the way ends in `onError` as an `ApiProblem`.
 */
import { setTimeout as wait } from "node:timers/promises";
import type { HttpBindings } from "@hono/node-server";
import { RESPONSE_ALREADY_SENT } from "@hono/node-server/utils/response";
import { type Context, Hono } from "hono";
import type { ApiProblem } from "../../client/core/api/common";
import type { Area } from "../area";
import { createWorld } from "../createWorld";
import { Refusal } from "../Refusal";
import type { World } from "../world";
import { answerCall } from "./answerCall";
import { type Fault, readFault, takeFault } from "./faults";

type LoggedCall = { method: string; path: string; query: string; headers: Record<string, string>; body: string };
type Env = { Bindings: HttpBindings };
const LOGGED_CALLS = 5000;

/** The API and its control calls over one World. */
export function sandboxApp(areas: Area[], world: World = createWorld()): Hono<Env> {
  const app = new Hono<Env>();
  const faults: Fault[] = [];
  const log: LoggedCall[] = [];

  const drop = (c: Context<Env>) => {
    // Browsers silently repeat a call when a connection that they had used before just ends; not after a broken answer.
    c.env.incoming.socket.end("no answer\r\n\r\n");
    // Hono merges the headers of a response already set into the next one, so the old one is
    // cleared first.
    c.res = undefined;
    c.res = RESPONSE_ALREADY_SENT;
  };

  for (const path of ["/api/*", "/health"]) {
    app.use(path, async (c, next) => {
      const { method } = c.req;
      const { pathname: path, search: query } = new URL(c.req.url);
      // Logged before any fault applies, so a call that is refused or cut is in the log too. Hono
      // keeps the body it has read, so the route can read it again.
      log.push({ method, path, query, headers: c.req.header(), body: (await bodyOf(c)).text });
      if (log.length > LOGGED_CALLS) log.shift();

      const fault = takeFault(faults, method, path);
      // A fault with a status replaces the route, which then changes nothing. A cut "before" skips
      // the route too; any other cut lets it run and loses only its answer.
      if (fault?.status) {
        const { status, code = "", detail = "", errors = [] } = fault;
        c.res = Response.json({ code, detail, errors } satisfies ApiProblem, { status });
      } else if (fault?.cut !== "before") {
        await next();
      }
      if (!c.res.headers.has("Cache-Control")) c.res.headers.set("Cache-Control", "no-store");
      // The route has already run here, so its changes stand while the client still waits.
      if (fault?.delay_ms) await wait(fault.delay_ms);
      if (fault?.cut) drop(c);
    });
  }

  app.get("/health", (c) => c.json({ status: "ok" }));

  for (const route of areas.flatMap(({ routes }) => routes)) {
    app.on(route.method, route.path, async (c) => {
      const { bytes, text: body } = await bodyOf(c);
      const url = new URL(c.req.url);
      const call = {
        world,
        origin: url.origin,
        headers: c.req.raw.headers,
        param: (name: string) => c.req.param(name) ?? "",
        query: url.searchParams,
        body: parsed(body),
        bytes,
      };
      return asResponse(answerCall(route, call, url.pathname, body));
    });
  }

  app.post("/sandbox/reset", (c) => {
    // Routes hold this very object, so a fresh world's fields are copied into it, and the clock
    // carries over. The two arrays are emptied in place for the same reason.
    Object.assign(world, createWorld(world.clock));
    faults.length = 0;
    log.length = 0;
    return c.body(null, 204);
  });
  app.post("/sandbox/faults", async (c) => {
    faults.push(readFault(parsed(await c.req.text())));
    return c.body(null, 204);
  });
  app.get("/sandbox/requests", (c) => c.json(log));
  for (const [name, act] of areas.flatMap(({ acts }) => Object.entries(acts))) {
    app.post(`/sandbox/acts/${name}`, async (c) => asResponse(act(world, parsed(await c.req.text()))));
  }

  for (const path of ["/api/*", "/sandbox/*"]) {
    // Hono tries handlers in order of registration, so this answers only what no route above has
    // taken.
    app.all(path, () => {
      throw new Refusal(404, "NOT_FOUND", "No such address.");
    });
  }

  app.onError((error) => {
    const { status, code, detail, errors } =
      error instanceof Refusal ? error : new Refusal(500, "INTERNAL_ERROR", "The sandbox has failed.");
    // An unexpected error is printed here, while the client sees only the general 500.
    if (!(error instanceof Refusal)) console.error(error);
    return Response.json({ code, detail, errors } satisfies ApiProblem, { status });
  });
  return app;
}

/** A picture has no text. */
async function bodyOf(c: Context<Env>) {
  const bytes = new Uint8Array(await c.req.arrayBuffer());
  const picture = c.req.header("content-type")?.startsWith("image/");
  return { bytes, text: picture ? "" : new TextDecoder().decode(bytes) };
}

function parsed(body: string): unknown {
  // No body is allowed and reads as `undefined`; `JSON.parse` would throw on it.
  if (body === "") return undefined;
  try {
    return JSON.parse(body);
  } catch {
    throw new Refusal(422, "VALIDATION_ERROR", "The body is no JSON.");
  }
}

function asResponse(answer: unknown): Response {
  if (answer instanceof Response) return answer;
  // Only `undefined` means no content: `null` is sent as JSON with status 200.
  return answer === undefined ? new Response(null, { status: 204 }) : Response.json(answer);
}
