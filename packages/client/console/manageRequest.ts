import { ApiError } from "../core/http/ApiError";
import { rawApiRequest } from "../core/http/rawApiRequest";

type Call = { method?: "POST" | "DELETE"; body?: object };

let activityHook: (() => void) | null = null;

/** The open mode learns here of every call that the backend counts against its idle limit. */
export function onModeActivity(hook: (() => void) | null): void {
  activityHook = hook;
}

export const noteActivity = (): void => activityHook?.();

function send<T>(token: string, path: string, { method, body }: Call, more?: Record<string, string>): Promise<T> {
  return rawApiRequest<T>(`/api/v1/b2b/manage/${path}`, {
    method,
    headers: { Authorization: `Bearer ${token}`, ...more },
    body: body && JSON.stringify(body),
  });
}

/** A call that needs the account only. */
export async function entryRequest<T>(token: string, path: string, call: Call = {}): Promise<T> {
  if (!token) throw new ApiError(401);
  return send(token, path, call);
}

/** A call of the open mode. */
export async function manageRequest<T>(token: string, csrf: string, path: string, call: Call = {}): Promise<T> {
  if (!token || !csrf) throw new ApiError(401);
  noteActivity();
  return send(token, path, call, { "X-Manage-CSRF-Token": csrf });
}
