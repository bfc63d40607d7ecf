type Input = string | URL | Request;
type Tokens = {
  isOwn: (token: string) => boolean;
  freshToken: (expired: string) => Promise<string | null>;
};

const ANSWER_WAIT_MS = 60_000;

/** Sends a request once more when only its access token had expired; the caller sees the second answer alone. */
export function tokenRetryFetch(plainFetch: typeof fetch, { isOwn, freshToken }: Tokens) {
  const send = (input: Input, init?: RequestInit) => {
    const signal = init?.signal ?? (input instanceof Request ? input.signal : undefined);
    return plainFetch(input, { ...init, signal: limited(signal) });
  };

  return async (input: Input, init?: RequestInit): Promise<Response> => {
    const answer = await send(input, init);
    if (answer.status !== 401) return answer;
    const headers = new Headers(init?.headers ?? (input instanceof Request ? input.headers : undefined));
    const sent = headers.get("Authorization")?.replace(/^Bearer /, "");
    if (!sent || !isOwn(sent) || !(await isExpiredToken(answer))) return answer;
    const token = await freshToken(sent);
    if (!token) return answer;
    headers.set("Authorization", `Bearer ${token}`);
    return send(input, { ...init, headers });
  };
}

async function isExpiredToken(answer: Response): Promise<boolean> {
  try {
    return (await answer.clone().json())?.code === "TOKEN_EXPIRED";
  } catch {
    return false;
  }
}

/** The phone's HTTP client waits without end for an answer that got lost: a poll would never come again. */
function limited(signal: AbortSignal | undefined): AbortSignal {
  const limit = new AbortController();
  const stop = () => limit.abort();
  setTimeout(stop, ANSWER_WAIT_MS);
  if (signal?.aborted) stop();
  signal?.addEventListener("abort", stop);
  return limit.signal;
}
