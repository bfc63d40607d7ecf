import { ApiError } from "../http/ApiError";
import { type ApiRequestInit, rawApiRequest } from "../http/rawApiRequest";

type Call = Pick<ApiRequestInit, "signal" | "cache" | "upload"> & {
  method?: "POST" | "PUT" | "PATCH" | "DELETE";
  body?: object;
  idempotencyKey?: string;
};

/** A call of a signed-in account. Without a token it fails like a refused one, and nothing is sent. */
export async function accountRequest<T>(token: string | null, path: string, call: Call = {}): Promise<T> {
  if (!token) throw new ApiError(401);
  const { body, idempotencyKey, ...init } = call;
  const headers = new Headers({ Authorization: `Bearer ${token}` });
  if (idempotencyKey) headers.set("Idempotency-Key", idempotencyKey);
  return rawApiRequest<T>(path, { ...init, headers, body: body && JSON.stringify(body) });
}

export const placePath = (placeId: string): string => `/api/v1/b2b/places/${encodeURIComponent(placeId)}`;
