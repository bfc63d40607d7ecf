import { spawn } from "node:child_process";
import { resolve } from "node:path";

export type Sandbox = {
  url: string;
  /** What happens outside the cabinet: a guest books, a token expires. */
  act: <T>(name: string, body?: object) => Promise<T>;
  fault: (fault: Fault) => Promise<void>;
  requests: () => Promise<LoggedRequest[]>;
  read: <T>(path: string) => Promise<T>;
  stop: () => void;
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

/** A backend for a phone test, in a process of its own: the test's environment is no place for a server. */
export async function startSandbox(): Promise<Sandbox> {
  const child = spawn("node", ["--import", "tsx", "main.ts"], {
    cwd: resolve(__dirname, "../../sandbox"),
    env: { ...process.env, PORT: "0" },
    stdio: ["ignore", "pipe", "inherit"],
  });
  const url = await new Promise<string>((found, failed) => {
    child.stdout.on("data", (chunk) => {
      const address = /http:\/\/localhost:\d+/.exec(String(chunk));
      if (address) found(address[0]);
    });
    child.on("exit", (code) => failed(new Error(`The sandbox ended with ${code}`)));
  });
  return { ...controls(url), stop: () => child.kill() };
}

/** The control API of a sandbox that runs already. */
export function controls(url: string): Omit<Sandbox, "stop"> {
  const call = async (method: string, path: string, body?: object) => {
    const answer = await fetch(`${url}/sandbox/${path}`, {
      method,
      headers: { "Content-Type": "application/json" },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} /sandbox/${path}: ${answer.status} ${await answer.text()}`);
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
