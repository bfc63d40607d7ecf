import { AppState } from "react-native";
import { resolveApiUrl } from "../core/http/endpoints";

const ANSWER_WITHIN_MS = 5000;
const PAUSE_MS = 15000;

async function backendAnswers(signal: AbortSignal): Promise<boolean> {
  const request = { cache: "no-store", signal } as const;
  try {
    const answer = await fetch(resolveApiUrl("/health"), request);
    // A captive portal or a proxy also answers 200, with a page of its own.
    if (!answer.ok || !answer.headers.get("content-type")?.includes("application/json")) return false;
    const body: { status?: unknown } | null = await answer.json();
    return body?.status === "ok";
  } catch {
    return false;
  }
}

type HealthProbe = {
  run: () => void;
  /** for somebody who waits for the connection: without the pause, but no second probe beside one under way */
  hurry: () => void;
  stop: () => void;
};

export function healthProbe(onVerdict: (online: boolean) => void): HealthProbe {
  let underWay: AbortController | null = null;
  let next: ReturnType<typeof setTimeout> | undefined;

  const stop = () => {
    clearTimeout(next);
    underWay?.abort();
    underWay = null;
  };

  const run = async () => {
    stop();
    const own = new AbortController();
    underWay = own;
    const limit = setTimeout(() => own.abort(), ANSWER_WITHIN_MS);
    const online = await backendAnswers(own.signal);
    clearTimeout(limit);
    if (underWay !== own) return;
    underWay = null;
    onVerdict(online);
    if (AppState.currentState === "active") next = setTimeout(run, PAUSE_MS);
  };

  const hurry = () => {
    if (!underWay && AppState.currentState === "active") run();
  };

  return { run, hurry, stop };
}
