import type { WebSessionBody } from "../api/session";
import { WEB_SESSION_PREFIX } from "../http/rawApiRequest";
import { useAdminAuthStore } from "./adminAuthStore";
import { PORTAL_KIND, restorePortalSession, sessionHandle } from "./portalSession";

// What one account asked for is never sent as another.
const accountOf = new Map<string, string>();
// Refused although their token was the session's own: a poll of them must not read the session each time.
const refusedForGood = new Set<string>();
let reading: Promise<WebSessionBody> | null = null;

useAdminAuthStore.subscribe(({ token, admin }) => {
  if (token && admin) accountOf.set(token, admin.id);
});

/**
 * All tabs of a browser share one session, but each remembers its CSRF token for itself: a new password or a new
 * sign-in in one of them leaves the others with an old token. Null when the refusal has another reason.
 */
export async function renewCsrfToken(refused: string, request: string): Promise<string | null> {
  const name = `${refused} ${request}`;
  if (refusedForGood.has(name)) return null;
  reading ??= readSession().finally(() => {
    reading = null;
  });
  // When this fails, so does the request: its refusal would tell the page that the account has no access.
  const { admin, csrf_token } = await reading;
  if (csrf_token === refused) {
    refusedForGood.add(name);
    return null;
  }
  return accountOf.get(WEB_SESSION_PREFIX + refused) === admin.id ? csrf_token : null;
}

/** The tab goes on as whoever is signed in by now. */
async function readSession(): Promise<WebSessionBody> {
  const { token } = useAdminAuthStore.getState();
  const session = await restorePortalSession(PORTAL_KIND);
  if (token !== null && useAdminAuthStore.getState().token === token) {
    useAdminAuthStore.setState({ token: sessionHandle(session), admin: session.admin });
  }
  return session;
}
