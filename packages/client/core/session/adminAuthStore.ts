import { create } from "zustand";
import type { AdminAccount, RenewedSession } from "../api/session";
import { statusOf } from "../http/failure";
import { forgetOldSessions } from "../http/page";
import { WEB_SESSION_PREFIX } from "../http/rawApiRequest";
import { sameJson } from "../sameJson";
import { pause } from "../time/pause";
import { logoutPortalSession, PORTAL_KIND, restorePortalSession, sessionHandle } from "./portalSession";
import { SIGNS_IN } from "./product";
import type { AppSession } from "./sessionTypes";

export type { SignedInSession } from "./sessionTypes";

type AdminAuthState = {
  token: string | null;
  admin: AdminAccount | null;
  isHydrated: boolean; // the session has been checked
  sessionError: "session_check_failed" | "logout_failed" | null;
  /** The session has ended in the browser: whoever is at the open page signs in over it. */
  asksPassword: boolean;
  usesAppSession: boolean;
  setAuth: (token: string, admin: AdminAccount) => void;
  renewSession: (renewed: RenewedSession) => Promise<void>;
  isAuthenticated: () => boolean;
  restore: (options?: { keepDrawn?: boolean }) => Promise<void>;
  /** Looks under the open page whether its session is still there. Without an answer nothing changes. */
  recheck: () => Promise<"found" | "ended" | "unknown">;
  /** False when a browser session could not be ended: the account stays signed in. */
  logout: () => Promise<boolean>;
};

const WEB_SIGN_OUT_WAIT_MS = 10_000;

let appSession: AppSession | null = null;
let stopListening: () => void = () => {};
let webLogout: Promise<unknown> | null = null;
// Every action takes the next number. An answer that comes after a later action has begun changes nothing.
let generation = 0;

const SETTLED = { isHydrated: true, sessionError: null, asksPassword: false } as const;
const signedIn = (token: string, admin: AdminAccount) => ({ ...SETTLED, token, admin });
const SIGNED_OUT = { ...SETTLED, token: null, admin: null } as const;
const CHECK_FAILED = { ...SIGNED_OUT, sessionError: "session_check_failed" } as const;

export const useAdminAuthStore = create<AdminAuthState>()((set, get) => ({
  token: null,
  admin: null,
  isHydrated: false,
  sessionError: null,
  asksPassword: false,
  usesAppSession: false,

  setAuth: (token, admin) => {
    if (!appSession && !token.startsWith(WEB_SESSION_PREFIX)) throw new Error("A web session is required");
    generation += 1;
    set(signedIn(token, admin));
  },

  renewSession: async ({ web, app }) => {
    generation += 1;
    const own = generation;
    if (appSession && app) {
      await appSession.replace(app);
      if (generation === own) set(signedIn(app.access_token, app.admin));
    } else if (!appSession && web) {
      set(signedIn(sessionHandle(web), web.admin));
    }
  },

  isAuthenticated: () => Boolean(get().token && get().admin),

  restore: async ({ keepDrawn = false } = {}) => {
    // Otherwise the check would read back the session that is being ended.
    if (webLogout) await webLogout;
    generation += 1;
    const own = generation;
    if (!SIGNS_IN) {
      set({ isHydrated: true });
      return;
    }
    forgetOldSessions();
    if (!keepDrawn) set({ isHydrated: false, sessionError: null });
    const outcome = await check();
    if (generation !== own) return;
    // Nobody knows yet who is there: an open page stays covered, and keeps what was typed.
    set(outcome.sessionError && get().token ? { sessionError: outcome.sessionError } : outcome);
  },

  recheck: async () => {
    if (webLogout) await webLogout;
    const own = generation;
    if (!get().token) return "ended";
    const outcome = await check();
    if (generation !== own || outcome.sessionError) return "unknown";
    if (!outcome.token) return "ended";
    const { admin } = get();
    set(sameJson(outcome.admin, admin) ? { ...outcome, admin } : outcome);
    return "found";
  },

  logout: async () => {
    const { token } = get();
    if (!token) return true;
    generation += 1;
    const own = generation;
    if (appSession) {
      await appSession.end(token);
    } else if (!(await endWebSession(token))) {
      if (generation === own) set({ sessionError: "logout_failed" });
      return false;
    }
    if (generation === own) set(SIGNED_OUT);
    return true;
  },
}));

const check = () => (appSession ? checkAppSession(appSession) : checkWebSession());

async function checkAppSession(session: AppSession) {
  try {
    const restored = await session.restore();
    return restored ? signedIn(restored.token, restored.admin) : SIGNED_OUT;
  } catch {
    return CHECK_FAILED;
  }
}

async function checkWebSession() {
  try {
    const body = await restorePortalSession(PORTAL_KIND);
    return signedIn(sessionHandle(body), body.admin);
  } catch (error) {
    return statusOf(error) === 401 ? SIGNED_OUT : CHECK_FAILED;
  }
}

async function endWebSession(handle: string): Promise<boolean> {
  const answered = logoutPortalSession(PORTAL_KIND, handle).then(
    () => true,
    (error) => statusOf(error) === 401, // it had ended already
  );
  const ended = Promise.race([answered, pause(WEB_SIGN_OUT_WAIT_MS).then(() => false)]);
  webLogout = ended;
  const success = await ended;
  if (webLogout === ended) webLogout = null;
  return success;
}

/** Binds the device's own session to the store; with null the browser's cookie session is used. */
export function connectAppSession(session: AppSession | null): void {
  stopListening();
  appSession = session;
  useAdminAuthStore.setState({ usesAppSession: session !== null });
  stopListening =
    session?.onToken((renewed) => {
      const { admin } = useAdminAuthStore.getState();
      if (!renewed) useAdminAuthStore.setState({ token: null, admin: null, isHydrated: true });
      else useAdminAuthStore.setState({ ...renewed, admin: sameJson(renewed.admin, admin) ? admin : renewed.admin });
    }) ?? (() => {});
}
