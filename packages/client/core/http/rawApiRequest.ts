import type { ApiProblem } from "../api/common";
import { doubtConnection } from "../write/connection";
import { ApiError } from "./ApiError";
import { resolveApiUrl } from "./endpoints";
import { codeOf } from "./failure";
import { NetworkError } from "./NetworkError";
import { pageOrigin } from "./page";
import { createRequestId } from "./requestIdentity";

/** Begins the handle that stands in for an access token while a browser session is used; its CSRF token follows. */
export const WEB_SESSION_PREFIX = "portal-session:";

const WEB_SESSION_BEARER = `Bearer ${WEB_SESSION_PREFIX}`;

export type ApiRequestInit = RequestInit & {
  /** A photo or a spreadsheet goes up: on a slow line that takes longer than an ordinary answer may. */
  upload?: boolean;
};

/** Null when another token would change nothing about the refusal. */
type CsrfRenewal = (refused: string, request: string) => Promise<string | null>;

let renewCsrfToken: CsrfRenewal = async () => null;

export function registerCsrfRenewal(renewal: CsrfRenewal): void {
  renewCsrfToken = renewal;
}

export async function rawApiRequest<T>(path: string, init: ApiRequestInit = {}): Promise<T> {
  const headers = new Headers(init.headers);
  const authorization = headers.get("Authorization");
  const csrf = authorization?.startsWith(WEB_SESSION_BEARER) ? authorization.slice(WEB_SESSION_BEARER.length) : null;
  if (csrf !== null) {
    headers.delete("Authorization");
    headers.set("X-CSRF-Token", csrf);
  }
  if (!headers.has("X-Request-ID")) headers.set("X-Request-ID", createRequestId());
  if (init.body && !headers.has("Content-Type")) headers.set("Content-Type", "application/json");

  const webSession = csrf !== null || path.startsWith("/api/v1/portal/");
  if (webSession && !path.startsWith("/api/")) throw new Error("Web sessions require a same-origin API path");
  const origin = webSession ? pageOrigin() : null;
  const url = origin === null ? resolveApiUrl(path) : origin + path;

  const send = async () => parseResponse<T>(await exchange(url, { ...init, headers }));
  try {
    return await send();
  } catch (failure) {
    if (csrf === null || codeOf(failure) !== "FORBIDDEN") throw failure;
    const renewed = await renewCsrfToken(csrf, `${init.method} ${path}`);
    if (renewed === null) throw failure;
    headers.set("X-CSRF-Token", renewed);
    return send(); // even a write: nothing of a refused one was stored
  }
}

/** Browsers and phones wait without end for an answer that got lost: a poll would never come again. */
const ANSWER_WAIT_MS = 60_000;
const UPLOAD_WAIT_MS = 5 * 60_000;

type Answer = { status: number; ok: boolean; json: boolean; text: string | null };

/** Reading the body belongs to the exchange: the connection can still break there. */
async function exchange(url: string, { upload, ...init }: ApiRequestInit): Promise<Answer> {
  const limit = new AbortController();
  const stop = () => limit.abort();
  const timer = setTimeout(stop, upload ? UPLOAD_WAIT_MS : ANSWER_WAIT_MS);
  if (init.signal?.aborted) stop();
  init.signal?.addEventListener("abort", stop);
  // All accounts that use a browser share its cache: one must not be shown the answers of another.
  const request = { ...init, credentials: "include", cache: "no-store", signal: limit.signal } as const;
  try {
    const response = await fetch(url, request);
    const { status, ok } = response;
    const json = response.headers.get("content-type")?.includes("json") ?? false;
    const hasBody = ok ? status !== 204 : json;
    return { status, ok, json, text: hasBody ? await response.text() : null };
  } catch (failure) {
    if (init.signal?.aborted) throw failure;
    doubtConnection();
    throw failure instanceof TypeError ? failure : new NetworkError(failure);
  } finally {
    clearTimeout(timer);
    init.signal?.removeEventListener("abort", stop);
  }
}

function parseResponse<T>({ status, ok, json, text }: Answer): T {
  const body = text === null ? undefined : JSON.parse(text);
  if (ok) return body;
  throw new ApiError(status, json ? readProblem(body) : null);
}

/** Not every JSON answer of a proxy on the way is a whole problem document. */
function readProblem(body: unknown): ApiProblem | null {
  return typeof body === "object" && body !== null ? { code: "", detail: "", errors: [], ...body } : null;
}
