import { accountRequest } from "../core/b2b/accountRequest";
import { ApiError } from "../core/http/ApiError";

const MANAGE = "/api/v1/b2b/manage/";

type Call = { method?: "POST" | "DELETE"; body?: object };

let activityHook: (() => void) | null = null;

/** The open mode learns here of every call that the backend counts against its idle limit. */
export function onModeActivity(hook: (() => void) | null): void {
  activityHook = hook;
}

export const noteActivity = (): void => activityHook?.();

/** A call that needs the account only. */
export const entryRequest = <T>(token: string, path: string, call?: Call): Promise<T> =>
  accountRequest(token, MANAGE + path, call);

/** A call of the open mode. */
export async function manageRequest<T>(token: string, csrf: string, path: string, call?: Call): Promise<T> {
  if (!token || !csrf) throw new ApiError(401);
  noteActivity();
  return accountRequest(token, MANAGE + path, { ...call, headers: { "X-Manage-CSRF-Token": csrf } });
}
