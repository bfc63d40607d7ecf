/*
 * Drives the sandbox over real HTTP, from sign-in and roles to invitations and injected faults.
 * The tests share one server whose clock stands still at START, and a reset runs before each of
 * them. Helpers sign in demo accounts found by their notes, as a browser with a cookie and CSRF
 * token or as a phone with bearer tokens, and their results become headers for `send`. Since time
 * doesn't pass, expiry is brought about through an act instead of by waiting.
 */
import assert from "node:assert/strict";
import { after, before, beforeEach, test } from "node:test";
import type { AppSessionBody, WebSessionBody } from "../client/core/api/session";
import type { IssuedInvite, TeamView } from "../client/core/api/team";
import { START } from "../client/tests/testStart";
import { demoAccounts } from "./demoAccounts";
import { FIRST_PLACE } from "./demoPlaces";
import { type Sandbox, startSandbox } from "./startSandbox";

let sandbox: Sandbox;
before(async () => {
  // Port 0 lets the system pick a free port, so the address is known only from `sandbox.url` after
  // the start.
  sandbox = await startSandbox({ port: 0, clock: () => START });
});
after(() => sandbox.stop());
// The promise is returned so that the runner waits for the reset; otherwise a test could sign in
// and lose its session to it.
beforeEach(() => send("POST", "/sandbox/reset"));

type Headers = Record<string, string>;
type Answer = { status: number; code?: string; errors: { tries_left?: number; challenge?: string; type?: string }[] };

async function send<T>(method: string, path: string, body?: unknown, headers: Headers = {}) {
  const json: Headers = body === undefined ? {} : { "Content-Type": "application/json" };
  const response = await fetch(sandbox.url + path, {
    method,
    headers: { ...json, ...headers },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const text = await response.text();
  // An empty body, as a 204 has, spreads an empty string and adds no members. The status comes
  // last so that it wins over a body member of the same name.
  const answer: T & Answer = { ...(text && JSON.parse(text)), status: response.status };
  // Only the name=value pair before the first semicolon belongs in a Cookie header; the attributes
  // after it are cut off. Without a cookie this is an empty string.
  return { answer, cookie: response.headers.get("set-cookie")?.split(";")[0] ?? "" };
}

/**
 * The pattern is tried on "role: note", so it can be anchored to the role. A pattern that matches
 * nothing fails here, by name, rather than later as a refused login.
 */
function emailOf(note: RegExp) {
  const account = demoAccounts.find(({ role, note: text }) => note.test(`${role}: ${text}`));
  assert.ok(account, `a demo account like ${note}`);
  return { email: account.email, password: account.password };
}
const OWNER = emailOf(/^owner: owner of two/);
const PLACE = `/api/v1/b2b/places/${FIRST_PLACE}`;

async function inBrowser(account = OWNER): Promise<Headers> {
  const { answer, cookie } = await send<WebSessionBody>("POST", "/api/v1/portal/partner/login", account);
  assert.equal(answer.status, 200);
  // Both headers are needed for ordinary calls; a test that wants to leave the token out takes
  // only `Cookie` from them.
  return { Cookie: cookie, "X-CSRF-Token": answer.csrf_token };
}

async function onPhone(account = OWNER) {
  const body = { ...account, platform: "android", device_name: "Android" };
  const { answer } = await send<AppSessionBody>("POST", "/api/v1/b2b/app/sessions", body);
  assert.equal(answer.status, 200);
  return answer;
}
const bearer = (token: string): Headers => ({ Authorization: `Bearer ${token}` });
/**
 * A refusal reads "403 FORBIDDEN"; an answer without a code leaves a trailing space, which trim
 * removes to give "204".
 */
const outcome = ({ answer }: { answer: Answer }) => `${answer.status} ${answer.code ?? ""}`.trim();

test("a browser session needs its CSRF token, but for the session read and for pictures", async () => {
  const session = await inBrowser();
  const { Cookie = "" } = session;
  assert.equal(outcome(await send("GET", "/api/v1/b2b/my-places", undefined, session)), "200");
  // Even a GET is refused when the cookie comes without the token, while the session read below
  // accepts the cookie alone.
  assert.equal(outcome(await send("GET", "/api/v1/b2b/my-places", undefined, { Cookie })), "403 FORBIDDEN");
  assert.equal(outcome(await send("GET", "/api/v1/portal/partner/session", undefined, { Cookie })), "200");
  // Fetched directly because `send` would try to parse the image as JSON.
  const picture = await fetch(`${sandbox.url}${PLACE}/photos/0?width=160&height=160`, { headers: { Cookie } });
  assert.equal(picture.headers.get("content-type"), "image/png");

  assert.equal(outcome(await send("POST", "/api/v1/portal/partner/logout", undefined, session)), "204");
  // This read needs no CSRF token, so the 401 shows that the session itself has ended, not that a
  // header is missing.
  assert.equal(
    outcome(await send("GET", "/api/v1/portal/partner/session", undefined, { Cookie })),
    "401 AUTH_REQUIRED",
  );
});

test("a refresh gives new tokens and ends the old refresh token; older access tokens only expire", async () => {
  const first = await onPhone();
  const refresh = ({ refresh_token }: AppSessionBody) =>
    send<AppSessionBody>("POST", "/api/v1/b2b/app/sessions/refresh", { refresh_token });
  const { answer: second } = await refresh(first);
  // The first refresh token was used up by the call above, yet the access token issued with it
  // still works below.
  assert.equal(outcome(await refresh(first)), "401 AUTH_REQUIRED");
  assert.equal(outcome(await send("GET", "/api/v1/b2b/security", undefined, bearer(first.access_token))), "200");

  // Expires the account's access tokens but not its refresh token: the read answers TOKEN_EXPIRED,
  // unlike the AUTH_REQUIRED of an ended session, and `refresh(second)` still succeeds.
  await send("POST", "/sandbox/acts/expire-token", { account_id: first.admin.id });
  const read = (token: string) => send("GET", "/api/v1/b2b/security", undefined, bearer(token));
  assert.equal(outcome(await read(second.access_token)), "401 TOKEN_EXPIRED");
  const { answer: third } = await refresh(second);
  assert.equal(outcome(await read(third.access_token)), "200");

  // Ending the session takes both of its tokens, so neither a read nor a refresh gets through
  // afterwards.
  await send("POST", "/api/v1/b2b/app/sessions/current/end", undefined, bearer(third.access_token));
  assert.equal(outcome(await read(third.access_token)), "401 AUTH_REQUIRED");
  assert.equal(outcome(await refresh(third)), "401 AUTH_REQUIRED");
});

test("the second step: tries run out, and a backup code works once", async () => {
  const account = emailOf(/two-step/);
  // The backup code stands only in the account's note, as two groups of four characters joined by
  // a hyphen.
  const backupCode = demoAccounts.find(({ email }) => email === account.email)?.note.match(/\w{4}-\w{4}/)?.[0];
  const login = async () => {
    const { answer } = await send("POST", "/api/v1/portal/partner/login", account);
    assert.equal(outcome({ answer }), "401 TWO_FACTOR_REQUIRED");
    return answer.errors[0]?.challenge;
  };
  const step = (challenge: unknown, code: unknown) =>
    send("POST", "/api/v1/portal/partner/login/two-factor", { challenge, code });

  const spent = await login();
  const left: unknown[] = [];
  // The attempts are awaited one by one, so the tries left come down in a fixed order from 4 to 0.
  for (let attempt = 0; attempt < 5; attempt++) left.push((await step(spent, "000000")).answer.errors[0]?.tries_left);
  assert.deepEqual(left, [4, 3, 2, 1, 0]);
  // The spent challenge refuses even "123456", which the last line of this test shows to be a good
  // code for a fresh challenge.
  assert.equal(outcome(await step(spent, "123456")), "401 AUTH_REQUIRED");

  // Sent in lower case first and as written afterwards: the case doesn't matter, and the code is
  // used up either way. Each step signs in again to get its own challenge.
  assert.equal(outcome(await step(await login(), String(backupCode).toLowerCase())), "200");
  assert.equal(outcome(await step(await login(), backupCode)), "401 TWO_FACTOR_CODE_INVALID");
  assert.equal(outcome(await step(await login(), "123456")), "200");
});

test("a password change renews the caller and ends every other session", async () => {
  // The elements are awaited in turn, which gives three separate sessions of the same owner.
  const [session, other, phone] = [await inBrowser(), await inBrowser(), await onPhone()];
  const change = (current_password: string, new_password: string) =>
    send<{ web: WebSessionBody }>("POST", "/api/v1/b2b/security/password", { current_password, new_password }, session);
  assert.equal(outcome(await change("wrong", "new-pass-1")), "422 CURRENT_PASSWORD_INVALID");
  // All the broken password rules come back together, so a form can show them at once. The two
  // refused changes leave the session usable for the accepted one below.
  const { answer: weak } = await change(OWNER.password, "short");
  assert.deepEqual(
    weak.errors.map(({ type }) => type),
    ["password_length", "password_digit", "password_symbol"],
  );
  const { answer, cookie } = await change(OWNER.password, "new-pass-1");
  // The change replaces the caller's own cookie and token as well, so the old `session` headers
  // are expected to fail with the others.
  const renewed = { Cookie: cookie, "X-CSRF-Token": answer.web.csrf_token };
  const reads = [renewed, session, other, bearer(phone.access_token)].map((headers) =>
    send("GET", "/api/v1/b2b/security", undefined, headers),
  );
  assert.deepEqual((await Promise.all(reads)).map(outcome), ["200", ...Array(3).fill("401 AUTH_REQUIRED")]);
});

test("roles open what is theirs", async () => {
  const paths = {
    telegram: `${PLACE}/telegram`,
    reviews: "/api/v1/b2b/reviews/summary",
    till: `${PLACE}/till`,
    team: "/api/v1/b2b/team",
    console: "/api/v1/b2b/manage/status",
  };
  const allowed = async (note: RegExp) => {
    const session = await inBrowser(emailOf(note));
    const answers = await Promise.all(
      Object.entries(paths).map(async ([name, path]) => {
        const { answer } = await send("GET", path, undefined, session);
        // Anything but 200 or 403 fails the test, so that a wrong path or a server error isn't
        // mistaken for a closed door.
        assert.ok([200, 403].includes(answer.status));
        return answer.status === 200 ? name : [];
      }),
    );
    // Closed paths gave empty arrays, which `flat` removes. Promise.all keeps the order of
    // `paths`, so the names can be compared as one string.
    return answers.flat().join(" ");
  };
  assert.equal(await allowed(/^owner: owner of two/), "telegram reviews till team");
  assert.equal(await allowed(/^manager: manager$/), "telegram reviews till");
  assert.equal(await allowed(/^hostess/), "telegram");
  assert.equal(await allowed(/^accountant/), "");
  assert.equal(await allowed(/^admin/), "telegram reviews till console");
  // The reviews and team paths name no venue and so open for this owner too, while those under
  // PLACE belong to someone else.
  assert.equal(await allowed(/^owner: owner of nine/), "reviews team", "another owner's venue stays closed");
});

test("an account that is switched off gets a session, can use nothing and can leave", async () => {
  // The sign-in itself succeeds, as inBrowser asserts a 200; the refusal comes only when the
  // session is used.
  const session = await inBrowser(emailOf(/switched off/));
  assert.equal(outcome(await send("GET", "/api/v1/b2b/my-places", undefined, session)), "403 FORBIDDEN");
  assert.equal(outcome(await send("POST", "/api/v1/portal/partner/logout", undefined, session)), "204");
});

test("an invitation sent twice with one key invites once; its link works once", async () => {
  // One key goes out with each call of this session, so the invitations below are told apart by
  // their bodies alone.
  const session = { ...(await inBrowser()), "Idempotency-Key": "5c0f3d8e-1111-4222-8333-abcdefabcdef" };
  const body = { name: "Айжан", email: "aizhan@tamyz.example", venue_role: "hostess", place_ids: [FIRST_PLACE] };
  const invite = (changes: Partial<typeof body> = {}) =>
    send<IssuedInvite>("POST", "/api/v1/b2b/team/invites", { ...body, ...changes }, session);

  // The refused call must leave the key free, or the valid invitation after it would be a
  // conflict.
  assert.equal(outcome(await invite({ place_ids: [] })), "422 VALIDATION_ERROR", "a refusal is not kept");
  const [first, second] = [await invite(), await invite()];
  assert.deepEqual(first.answer, second.answer);
  assert.equal(outcome(await invite({ name: "Дина" })), "409 IDEMPOTENCY_CONFLICT");
  const { answer: team } = await send<TeamView>("GET", "/api/v1/b2b/team", undefined, session);
  // Equal answers alone would not rule out a second member, so the invited ones are counted as
  // well.
  assert.equal(team.members.filter(({ status }) => status === "invited").length, 1);

  // The link is the sandbox's own address followed by the token in the fragment; splitting at the
  // text between them yields both.
  const [address, token] = first.answer.invite.url.split("/invite#token=");
  assert.equal(address, sandbox.url);
  const accept = (password: string) =>
    send<WebSessionBody>("POST", "/api/v1/portal/partner/invite", { invite_token: token, password });
  // A password that is too weak doesn't use up the link, so the next call can still accept it;
  // only the third finds it spent.
  assert.equal(outcome(await accept("weak")), "422 VALIDATION_ERROR");
  assert.equal((await accept("aizhan-2026")).answer.admin.venue_role, "hostess");
  assert.equal(outcome(await accept("aizhan-2026")), "422 INVITE_INVALID");
});

test("faults refuse, or drop the connection before or after the write was stored", async () => {
  const session = await inBrowser();
  const path = `${PLACE}/telegram/link`;
  // The request id differs for each call, so the log at the end can show which ones arrived.
  const start = (id: string) => send("POST", path, { language: "kk" }, { ...session, "X-Request-ID": id });
  const pending = async () => {
    const { answer } = await send<{ link_expires_at?: string }>("GET", `${PLACE}/telegram`, undefined, session);
    return answer.link_expires_at !== undefined;
  };
  // With `times: 1` a fault is gone after one call, so each `start` meets the fault set just
  // before it and the fourth meets none.
  const fault = (body: object) => send("POST", "/sandbox/faults", { method: "POST", path, times: 1, ...body });

  await fault({ status: 429, code: "RATE_LIMITED" });
  assert.equal(outcome(await start("1")), "429 RATE_LIMITED");
  await fault({ cut: "before" });
  // The caller sees the same dropped connection for both cuts; only the later read tells whether
  // the write was stored.
  await assert.rejects(start("2"));
  assert.equal(await pending(), false);
  await fault({ cut: "after" });
  await assert.rejects(start("3"));
  assert.equal(await pending(), true);
  // Sending the write again after a lost answer succeeds, although the link is already pending.
  assert.equal(outcome(await start("4")), "200");

  const log = await (await fetch(`${sandbox.url}/sandbox/requests`)).json();
  // Refused and cut calls are logged too. The reads of the telegram state have a shorter path and
  // fall out here.
  const writes = log.filter((call: { path: string }) => call.path === path);
  assert.deepEqual(
    writes.map((call: { headers: Headers; body: string }) => [call.headers["x-request-id"], call.body]),
    ["1", "2", "3", "4"].map((id) => [id, '{"language":"kk"}']),
  );
});
