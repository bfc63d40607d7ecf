/*
 * Starts, renews, ends and finds the sessions kept in `world.sessions`, and builds the answers
 * that hand them to a client. Web and app sessions share that list: the first kind is proven by a
 * cookie, normally with a CSRF token, the second by a bearer access token. Expiry is measured on
 * `world.clock()`, both when a session or token is made and when it is checked.
 */
import { randomBytes } from "node:crypto";
import type { AdminAccount, AppSessionBody, WebSessionBody } from "../../client/core/api/session";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { found } from "../refusals";
import type { Account, AppSession, Portal, Session, WebSession, World } from "../world";

const COOKIE = "tavo_session";
const WEB_SESSION_MS = 30 * 24 * 3600_000;
const ACCESS_MS = 15 * 60_000;
const KEPT_ACCESS_TOKENS = 5;

export const secret = () => randomBytes(24).toString("base64url");

export function accountOf(world: World, accountId: string): Account {
  return found(world.accounts, accountId, "account");
}

/**
 * Fields are picked by name, so the password and the two-step data of the account stay out of the
 * answer. The venue role goes along only for a venue manager.
 */
function adminAccount({ id, email, role, is_active, venue_role }: Account): AdminAccount {
  return role === "venue_manager" ? { id, email, role, is_active, venue_role } : { id, email, role, is_active };
}

export function startWebSession(world: World, account: Account, portal: Portal): WebSession {
  const session: WebSession = {
    kind: "web",
    account_id: account.id,
    portal,
    cookie: secret(),
    csrf: secret(),
    ends: world.clock() + WEB_SESSION_MS,
  };
  world.sessions.push(session);
  return session;
}

export function startAppSession(world: World, account: Account): AppSession {
  // The blank token and empty list last only until `renewTokens` below fills them;
  // `appSessionBody` throws for a session without an access token.
  const session: AppSession = { kind: "app", account_id: account.id, refresh_token: "", access: [] };
  world.sessions.push(session);
  renewTokens(world, session);
  return session;
}

export function renewTokens(world: World, session: AppSession) {
  session.refresh_token = secret();
  // Earlier access tokens keep working until their own end, but only the newest five are held: the
  // sixth pushes out the first. The newest stays last, where `appSessionBody` looks for it.
  session.access = [...session.access, { token: secret(), ends: world.clock() + ACCESS_MS }].slice(-KEPT_ACCESS_TOKENS);
}

export function endSession(world: World, ended: Session) {
  // Compares by identity, so `ended` must be the very object from the list; an equal copy would
  // end nothing.
  world.sessions = world.sessions.filter((session) => session !== ended);
}

export function endSessionsOf(world: World, accountId: string) {
  world.sessions = world.sessions.filter(({ account_id }) => account_id !== accountId);
}

export function webSessionBody(world: World, session: WebSession): WebSessionBody {
  return {
    admin: adminAccount(accountOf(world, session.account_id)),
    expires_at: instant(session.ends),
    csrf_token: session.csrf,
  };
}

export function appSessionBody(world: World, session: AppSession): AppSessionBody {
  const current = session.access.at(-1);
  if (!current) throw new Error("An app session always has an access token");
  return {
    access_token: current.token,
    access_expires_at: instant(current.ends),
    refresh_token: session.refresh_token,
    admin: adminAccount(accountOf(world, session.account_id)),
  };
}

export function withCookie(session: WebSession, body: unknown): Response {
  // Max-Age counts seconds: 30 days are 2,592,000.
  const maxAge = Math.round(WEB_SESSION_MS / 1000);
  return Response.json(body, {
    headers: { "Set-Cookie": `${COOKIE}=${session.cookie}; Path=/; HttpOnly; SameSite=Lax; Max-Age=${maxAge}` },
  });
}

/**
 * Max-Age=0 makes the browser drop the cookie, provided that name and path match those it was set
 * with.
 */
export function withoutCookie(): Response {
  return new Response(null, {
    status: 204,
    headers: { "Set-Cookie": `${COOKIE}=; Path=/; HttpOnly; SameSite=Lax; Max-Age=0` },
  });
}

/** The session that a call proves: a bearer token, else the cookie together with its CSRF token. */
export function sessionOf(world: World, headers: Headers, cookieAlone = false): Session {
  const bearer = headers.get("authorization")?.replace(/^Bearer /, "");
  // Once an authorization header is present it alone decides; a bad token is not made up for by a
  // valid cookie.
  if (bearer !== undefined) {
    for (const session of world.sessions) {
      const access = session.kind === "app" && session.access.find(({ token }) => token === bearer);
      if (!access) continue;
      // An expired token gets its own code, which tells a client to renew rather than sign in. A
      // token already pushed out of the list ends in AUTH_REQUIRED below.
      if (access.ends <= world.clock()) throw new Refusal(401, "TOKEN_EXPIRED", "The access token has expired.");
      return session;
    }
    throw new Refusal(401, "AUTH_REQUIRED", "Sign in first.");
  }
  // The name must start the header or follow "; ", so a cookie whose name merely ends in the same
  // letters is not taken.
  const cookie = headers.get("cookie")?.match(new RegExp(`(?:^|; )${COOKIE}=([^;]+)`))?.[1];
  const session = world.sessions.find(
    (each) => each.kind === "web" && each.cookie === cookie && each.ends > world.clock(),
  );
  if (session?.kind !== "web") throw new Refusal(401, "AUTH_REQUIRED", "Sign in first.");
  // `cookieAlone` waives the CSRF token for callers that have only the cookie to show.
  if (!cookieAlone && headers.get("x-csrf-token") !== session.csrf) {
    throw new Refusal(403, "FORBIDDEN", "The CSRF token is missing or wrong.");
  }
  return session;
}
