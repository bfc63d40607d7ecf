import { ApiError } from "../http/ApiError";
import { statusOf } from "../http/failure";
import { type ApiRequestInit, rawApiRequest } from "../http/rawApiRequest";

type Call = Pick<ApiRequestInit, "signal" | "upload"> & {
  method?: "POST" | "PUT" | "PATCH" | "DELETE";
  body?: object;
  headers?: Record<string, string>;
  idempotencyKey?: string;
};

/** Without a token a call fails like a refused one, and nothing is sent. */
export function getB2BHeaders(token: string | null): Record<string, string> {
  if (!token) throw new ApiError(401);
  return { Authorization: `Bearer ${token}` };
}

let lookAtSession = () => {};

/** `look` is called when the backend has refused a call as if nobody were signed in. */
export function whenSignedOut(look: () => void): void {
  lookAtSession = look;
}

/** A call of a signed-in account. */
export async function accountRequest<T>(token: string | null, path: string, call: Call = {}): Promise<T> {
  const { body, headers: more, idempotencyKey, ...init } = call;
  const headers = new Headers({ ...getB2BHeaders(token), ...more });
  if (idempotencyKey) headers.set("Idempotency-Key", idempotencyKey);
  try {
    return await rawApiRequest<T>(path, { ...init, headers, body: body && JSON.stringify(body) });
  } catch (failure) {
    if (statusOf(failure) === 401) lookAtSession();
    throw failure;
  }
}

export const placePath = (placeId: string): string => `/api/v1/b2b/places/${encodeURIComponent(placeId)}`;
