/*
 * Signs people in to the partner and staff portals and the app, and renews or ends the sessions it
 * starts. A correct password either enters at once or, with the second step on, leaves a challenge
 * in `world.challenges` whose name the client sends back with a code. Both paths and an accepted
 * invitation meet in `enter`, which picks the kind of session. State lives in the shared `world`,
 * and time is read from `world.clock()`.
 */
import { type Area, type Call, open, signedIn } from "../area";
import { Refusal } from "../Refusal";
import { record, text } from "../read";
import type { Account, Challenge, Session, World } from "../world";
import { checkNewPassword } from "./passwords";
import { takeCode } from "./secondStep";
import {
  accountOf,
  appSessionBody,
  endSession,
  endSessionsOf,
  renewTokens,
  secret,
  sessionOf,
  startAppSession,
  startWebSession,
  webSessionBody,
  withCookie,
  withoutCookie,
} from "./sessions";

type WayIn = Challenge["way_in"];
/**
 * Five minutes, 300,000 ms; `secondStep` compares with `<=`, so a challenge has ended at that very
 * moment.
 */
const CHALLENGE_MS = 5 * 60_000;
/**
 * The fifth wrong code is answered with `tries_left` 0; after it even the right code is refused as
 * an ended challenge.
 */
const TRIES = 5;

const readSignIn = record({ email: text(), password: text() });
const readSecondStep = record({ challenge: text(), code: text() });
const readInvitation = record({ invite_token: text(), password: text() });
const readRefresh = record({ refresh_token: text() });
const readAccountId = record({ account_id: text() });

/** Browsers name the page that asks; a page of another address may not sign anybody in. */
function checkOrigin({ headers, origin }: Call) {
  // A call without the header passes; only a header that is present and differs is refused.
  const page = headers.get("origin");
  if (page !== null && page !== origin) throw new Refusal(403, "FORBIDDEN", "Untrusted application origin.");
}

function enter(world: World, account: Account, wayIn: WayIn) {
  // The app gets its session in the body alone, while a portal's session also goes into a cookie.
  if (wayIn === "app") return appSessionBody(world, startAppSession(world, account));
  const session = startWebSession(world, account, wayIn);
  return withCookie(session, webSessionBody(world, session));
}

function signIn(call: Call, wayIn: WayIn) {
  const { world, body } = call;
  checkOrigin(call);
  const { email, password } = readSignIn(body);
  // The typed address is lowered because the team area stores addresses in lower case. An invited
  // account has a null password, which no typed text can equal.
  const account = world.accounts.find((each) => each.email === email.toLowerCase() && each.password === password);
  // One answer for an unknown address and a wrong password, so the caller cannot tell which it
  // was.
  if (!account) throw new Refusal(401, "AUTH_REQUIRED", "Wrong e-mail or password.");
  // Asked after the password, so only somebody who knows it learns that the account is not staff.
  if (wayIn === "staff" && account.role === "venue_manager") {
    throw new Refusal(403, "FORBIDDEN", "This account is not the service's staff.");
  }
  if (!account.two_factor.on) return enter(world, account, wayIn);
  const challenge = secret();
  world.challenges.set(challenge, {
    account_id: account.id,
    way_in: wayIn,
    tries_left: TRIES,
    ends: world.clock() + CHALLENGE_MS,
  });
  // No session exists yet: the challenge travels in the details of the 401, and the client must
  // take it from there.
  throw new Refusal(401, "TWO_FACTOR_REQUIRED", "A code is needed too.", [{ challenge }]);
}

function secondStep(call: Call, wayIn: WayIn) {
  const { world, body } = call;
  checkOrigin(call);
  const { challenge: name, code } = readSecondStep(body);
  const challenge = world.challenges.get(name);
  // An unknown name gives undefined here and is refused as well. Comparing `way_in` keeps a
  // challenge begun at one entrance from being finished at another.
  if (challenge?.way_in !== wayIn || challenge.tries_left === 0 || challenge.ends <= world.clock()) {
    throw new Refusal(401, "AUTH_REQUIRED", "The challenge has ended.");
  }
  const account = accountOf(world, challenge.account_id);
  if (!takeCode(account, code)) {
    challenge.tries_left -= 1;
    const { tries_left } = challenge;
    throw new Refusal(401, "TWO_FACTOR_CODE_INVALID", "Wrong code.", [{ tries_left }]);
  }
  // Removed before entering, so one challenge opens one session.
  world.challenges.delete(name);
  return enter(world, account, wayIn);
}

function acceptInvitation(call: Call) {
  const { world, body } = call;
  checkOrigin(call);
  const { invite_token, password } = readInvitation(body);
  // A new link replaces the old token and acceptance clears it, so a used or older link finds no
  // account.
  const account = world.accounts.find(({ invitation }) => invitation?.token === invite_token);
  if (!account?.invitation) throw new Refusal(422, "INVITE_INVALID", "The link has been used or replaced.");
  if (account.invitation.ends <= world.clock()) throw new Refusal(422, "INVITE_EXPIRED", "The link has expired.");
  // Comes before any write: a password refused here leaves the link usable for another try.
  checkNewPassword(password, "password");
  // A new link is also the way back in for somebody who has lost the phone with the codes.
  const two_factor: Account["two_factor"] = { on: false, setup: null, backup_codes: [] };
  Object.assign(account, { password, two_factor, invitation: null, is_active: true });
  // Has to run before `enter`, or the session just started would be ended along with the old ones.
  endSessionsOf(world, account.id);
  return enter(world, account, "partner");
}

function refresh({ world, body }: Call) {
  const { refresh_token } = readRefresh(body);
  const session = world.sessions.find((each) => each.kind === "app" && each.refresh_token === refresh_token);
  // Covers a token that matches nothing, and narrows the type to an app session for `renewTokens`.
  if (session?.kind !== "app") throw new Refusal(401, "AUTH_REQUIRED", "Sign in first.");
  renewTokens(world, session);
  return appSessionBody(world, session);
}

/** Ending a session is open to accounts that are switched off: that is how they leave again. */
function end({ world, headers }: Call, kind: Session["kind"]) {
  const session = sessionOf(world, headers);
  // A session of the other kind is left running, though the answer is the same.
  if (session.kind === kind) endSession(world, session);
  return kind === "web" ? withoutCookie() : undefined;
}

/**
 * Makes four routes for each portal, eight in all; the portal's name doubles as the way in.
 */
const portals = (["partner", "staff"] as const).flatMap((portal) => [
  open("POST", `/api/v1/portal/${portal}/login`, (call) => signIn(call, portal)),
  open("POST", `/api/v1/portal/${portal}/login/two-factor`, (call) => secondStep(call, portal)),
  open("GET", `/api/v1/portal/${portal}/session`, ({ world, headers }) => {
    const session = sessionOf(world, headers, true);
    // A partner's session on the staff path, or the reverse, counts as not signed in.
    if (session.kind !== "web" || session.portal !== portal) throw new Refusal(401, "AUTH_REQUIRED", "Sign in first.");
    return webSessionBody(world, session);
  }),
  open("POST", `/api/v1/portal/${portal}/logout`, (call) => end(call, "web")),
]);

export const signInArea: Area = {
  routes: [
    ...portals,
    open("POST", "/api/v1/portal/partner/invite", acceptInvitation),
    open("POST", "/api/v1/b2b/app/sessions", (call) => signIn(call, "app")),
    open("POST", "/api/v1/b2b/app/sessions/two-factor", (call) => secondStep(call, "app")),
    open("POST", "/api/v1/b2b/app/sessions/refresh", refresh),
    open("POST", "/api/v1/b2b/app/sessions/current/end", (call) => end(call, "app")),
    signedIn("GET", "/api/v1/b2b/app/push", null, () => undefined),
    signedIn("PUT", "/api/v1/b2b/app/push", null, () => undefined),
    signedIn("POST", "/api/v1/b2b/app/push/remove", null, () => undefined),
  ],
  acts: {
    "expire-token": (world, body) => {
      const { account_id } = readAccountId(body);
      for (const session of world.sessions) {
        if (session.kind !== "app" || session.account_id !== account_id) continue;
        // Only the access tokens end; the session and its refresh token stay, so `refresh` can
        // still find it.
        for (const access of session.access) access.ends = world.clock();
      }
    },
    "end-sessions": (world, body) => endSessionsOf(world, readAccountId(body).account_id),
  },
};
