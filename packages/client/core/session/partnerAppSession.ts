import { AppState } from "react-native";
import type { AppSessionBody } from "../api/session";
import { statusOf } from "../http/failure";
import { pause } from "../time/pause";
import { completePartnerAppSignIn, endPartnerAppSession, refreshPartnerApp, signInPartnerApp } from "./appSessionCalls";
import { forgetManagerPush } from "./managerPush";
import { deleteRefreshToken, inTurn, readRefreshToken, writeRefreshToken } from "./refreshTokenStore";
import type { AppSession, Renewed, SignedInSession } from "./sessionTypes";
import { tokenRetryFetch } from "./tokenRetryFetch";

const RENEW_BEFORE_MS = 60_000;
const TIMER_PACE_MS = 30_000;
const LONGEST_TIMER_MS = 2 ** 31 - 1;
const SIGN_OUT_WAIT_MS = 5_000;
const TOKENS_REMEMBERED = 5;

type Session = {
  access: { token: string; expiresAt: number } | null;
  issued: readonly string[]; // the latest access tokens, oldest first
  unsaved: string | null; // a refresh token that the secure store has not taken yet
  refresh: Promise<AppSessionBody | null> | null;
};

const emptySession = (): Session => ({ access: null, issued: [], unsaved: null, refresh: null });

// Work that waits compares this with the session it began in: what belongs to an earlier one changes nothing.
let session = emptySession();
let timer: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<(renewed: Renewed) => void>();

const ignore = () => {};

function announce(body: AppSessionBody | null): void {
  const renewed = body && { token: body.access_token, admin: body.admin };
  for (const listener of [...listeners]) listener(renewed);
}

function serve(body: AppSessionBody, unsaved: string | null): void {
  session.access = { token: body.access_token, expiresAt: Date.parse(body.access_expires_at) };
  session.issued = [...session.issued, body.access_token].slice(-TOKENS_REMEMBERED);
  session.unsaved = unsaved;
  schedule(session.access.expiresAt);
}

function schedule(expiresAt: number): void {
  clearTimeout(timer);
  const left = expiresAt - Date.now();
  const delay = Math.max(left - RENEW_BEFORE_MS, TIMER_PACE_MS);
  // A token that seems to have expired on arrival tells of a wrong clock. A timer set for longer than the longest rings
  // at once. An expiry that can't be read sets none either.
  if (left > 0 && delay <= LONGEST_TIMER_MS) timer = setTimeout(() => renew().catch(ignore), delay);
}

/** The pair in memory serves meanwhile, so a store that fails is only tried again later. */
function save(own: Session): Promise<void> {
  return inTurn(async () => {
    const token = own.unsaved;
    if (session !== own || token === null) return;
    await writeRefreshToken(token);
    if (own.unsaved === token) own.unsaved = null;
  }).catch(ignore);
}

function forget(): Promise<void> {
  const own = emptySession();
  session = own;
  clearTimeout(timer);
  forgetManagerPush();
  return inTurn(async () => {
    if (session === own) await deleteRefreshToken();
  }).catch(ignore);
}

function renew(): Promise<AppSessionBody | null> {
  const own = session;
  own.refresh ??= refresh(own)
    .finally(() => save(own))
    .finally(() => {
      own.refresh = null;
    });
  return own.refresh;
}

async function refresh(own: Session): Promise<AppSessionBody | null> {
  const refreshToken = own.unsaved ?? (await inTurn(readRefreshToken));
  if (session !== own) return null;
  if (refreshToken === null) {
    await forget();
    return null;
  }
  const body = await exchange(refreshToken);
  if (session !== own) return null;
  if (body === null) {
    const forgotten = forget();
    announce(null);
    await forgotten;
    return null;
  }
  serve(body, body.refresh_token);
  announce(body);
  return body;
}

/** Null when the backend refuses the token. */
async function exchange(refreshToken: string): Promise<AppSessionBody | null> {
  try {
    return await refreshPartnerApp(refreshToken);
  } catch (error) {
    if (statusOf(error) === 401) return null;
    throw error;
  }
}

/** Nobody is signed in before the refresh token is safe: a sign-in that fails here changes nothing. */
async function begin(body: AppSessionBody): Promise<SignedInSession> {
  await inTurn(async () => {
    await writeRefreshToken(body.refresh_token);
    session = emptySession();
    serve(body, null);
  });
  return { admin: body.admin, expires_at: body.access_expires_at, token: body.access_token, token_type: "Bearer" };
}

export const partnerAppSession: AppSession = {
  signIn: async (email, password) =>
    begin(await signInPartnerApp({ email, password, platform: "android", device_name: "Android" })),

  secondStep: async (challenge, code) => begin(await completePartnerAppSignIn({ challenge, code })),

  replace: async (body) => {
    session = { ...emptySession(), issued: session.issued };
    serve(body, body.refresh_token);
    announce(body);
    await save(session);
  },

  restore: async () => {
    const body = await renew();
    return body && { token: body.access_token, admin: body.admin };
  },

  end: async (token) => {
    // The tokens stay until the backend has heard of it: an expired one is renewed for this last call.
    const ending = { ...session, refresh: null };
    session = ending;
    await Promise.race([endPartnerAppSession(token).catch(ignore), pause(SIGN_OUT_WAIT_MS)]);
    if (session === ending) await forget();
  },

  onToken: (listener) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

AppState.addEventListener("change", (state) => {
  if (state !== "active") return;
  if (session.access && session.access.expiresAt - Date.now() < RENEW_BEFORE_MS) renew().catch(ignore);
  else save(session);
});

const isOwn = (token: string) => session.issued.includes(token);

/**
 * What a request should carry whose token has expired. A renewal that got lost fails the request with it:
 * its 401 would tell the pages that the session has ended, and they would stop reading.
 */
async function freshToken(expired: string): Promise<string | null> {
  if (isOwn(expired) && session.access?.token === expired) await renew();
  const current = session.access?.token;
  return current && current !== expired && isOwn(expired) ? current : null;
}

globalThis.fetch = tokenRetryFetch(globalThis.fetch, { isOwn, freshToken });
