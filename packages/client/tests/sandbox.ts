/*
 * Gives tests a typed handle on a sandbox backend. Commands such as acts and faults, and the log
 * of requests, go over HTTP to addresses under /sandbox, while the world is the backend's own
 * object in this process. withSandbox starts a backend and passes the handle to the work; controls
 * builds the HTTP part from the address alone.
 */
import { startSandbox } from "../../sandbox/startSandbox";
import type { World } from "../../sandbox/world";
import { START } from "./testStart";

export type Sandbox = {
  url: string;
  /** What happens outside the cabinet: a guest books, a token expires. */
  act: <T>(name: string, body?: object) => Promise<T>;
  fault: (fault: Fault) => Promise<void>;
  requests: () => Promise<LoggedRequest[]>;
  read: <T>(path: string) => Promise<T>;
  world: World;
};
type Fault = {
  path: string;
  times: number;
  method?: string;
  status?: number;
  code?: string;
  detail?: string;
  errors?: object[];
  delay_ms?: number;
  cut?: "before" | "after";
};
type LoggedRequest = { method: string; path: string; query: string; headers: Record<string, string>; body: string };

export const PASSWORD = "vorodaze-1";

/** Runs the work with a backend of its own, on a clock that starts where every test does. */
export async function withSandbox(work: (sandbox: Sandbox) => Promise<void>, webRoot?: string) {
  // Added to the real time, this makes the clock begin at START and run on at normal speed. If
  // START lies an hour back, the shift is −3 600 000 ms.
  const shift = START - Date.now();
  // Port 0 lets the system pick a free port, so backends can run side by side.
  const { url, world, stop } = await startSandbox({ port: 0, webRoot, clock: () => Date.now() + shift });
  await work({ ...controls(url), world });
  await stop();
}

function controls(url: string): Omit<Sandbox, "world"> {
  // Without a body the option stays undefined, which GET needs: fetch throws on a GET that has
  // one.
  const call = async (method: string, path: string, body?: object) => {
    const answer = await fetch(`${url}/sandbox/${path}`, {
      method,
      headers: { "Content-Type": "application/json" },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} /sandbox/${path}: ${answer.status} ${await answer.text()}`);
    // A 204 answer has no content, and parsing it as JSON would throw.
    return answer.status === 204 ? undefined : answer.json();
  };
  return {
    url,
    act: (name, body = {}) => call("POST", `acts/${name}`, body),
    fault: (fault) => call("POST", "faults", fault),
    requests: () => call("GET", "requests"),
    read: (path) => call("GET", path),
  };
}
