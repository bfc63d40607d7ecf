import { ApiError } from "./ApiError";
import { codeOf } from "./failure";
import { type ApiRequestInit, rawApiRequest } from "./rawApiRequest";

/** How the guest app lends its session to `apiRequest`. The business cabinet registers none. */
export type AuthBridge = {
  getAccessToken(): string | null;
  getUserId?(): string | null;
  refresh(): Promise<string | null>;
  accountClosed?(userId: string): void;
};

export class AuthIdentityChangedError extends Error {
  constructor() {
    super("The request belongs to another guest");
    this.name = "AuthIdentityChangedError";
  }
}

let registered: AuthBridge | null = null;

export function registerAuthBridge(bridge: AuthBridge | null): void {
  registered = bridge;
}

export function currentGuestId(): string | null {
  return registered?.getAccessToken() ? (registered.getUserId?.() ?? null) : null;
}

export async function apiRequest<T>(
  path: string,
  init: ApiRequestInit = {},
  retryOnExpiry = true,
  expectedUserId?: string,
): Promise<T> {
  const headers = new Headers(init.headers);
  const bridge = registered;
  const userId = bridge?.getUserId?.() ?? null;
  if (expectedUserId !== undefined && userId !== expectedUserId) throw new AuthIdentityChangedError();

  const token = bridge?.getAccessToken() ?? null;
  const authorization = headers.get("Authorization");
  const ownToken = authorization === null || authorization === `Bearer ${token}`;
  if (token && authorization === null) headers.set("Authorization", `Bearer ${token}`);

  try {
    return await rawApiRequest<T>(path, { ...init, headers });
  } catch (error) {
    // A bridge that was replaced meanwhile has nothing to do with this answer.
    if (!(error instanceof ApiError) || !bridge || registered !== bridge || !ownToken) throw error;
    if (codeOf(error) === "ACCOUNT_BLOCKED" && userId !== null && bridge.getUserId?.() === userId) {
      bridge.accountClosed?.(userId);
    }
    if (error.status !== 401 || codeOf(error) !== "TOKEN_EXPIRED" || !retryOnExpiry) throw error;
    const current = bridge.getAccessToken();
    const renewed = current && current !== token ? current : await bridge.refresh();
    if (!renewed) throw error;
    headers.set("Authorization", `Bearer ${renewed}`);
    return apiRequest<T>(path, { ...init, headers }, false, expectedUserId);
  }
}
