/**
 * Wraps fetch so that an expired access token is replaced without the caller noticing. A 401 leads
 * to a second request only if the token is one of our own, the body names expiry as the reason,
 * and a different token can be had; otherwise the first answer is returned.
 */
type Input = string | URL | Request;
type Tokens = {
  isOwn: (token: string) => boolean;
  freshToken: (expired: string) => Promise<string | null>;
};

/** Sends a request once more when only its access token had expired; the caller sees the second answer alone. */
export function tokenRetryFetch(plainFetch: typeof fetch, { isOwn, freshToken }: Tokens) {
  return async (input: Input, init?: RequestInit): Promise<Response> => {
    const answer = await plainFetch(input, init);
    if (answer.status !== 401) return answer;
    const headers = new Headers(init?.headers ?? (input instanceof Request ? input.headers : undefined));
    const sent = headers.get("Authorization")?.replace(/^Bearer /, "");
    if (!sent || !isOwn(sent) || !(await isExpiredToken(answer))) return answer;
    const token = await freshToken(sent);
    if (!token) return answer;
    headers.set("Authorization", `Bearer ${token}`);
    return plainFetch(input, { ...init, headers });
  };
}

async function isExpiredToken(answer: Response): Promise<boolean> {
  try {
    // Reads a copy, because a body can be read only once and the caller may still get this answer.
    return (await answer.clone().json())?.code === "TOKEN_EXPIRED";
  } catch {
    return false;
  }
}
