import { ApiError } from "./ApiError";
import { codeOf, isOffline, statusOf } from "./failure";
import { NetworkError } from "./NetworkError";
import * as page from "./page";
import { rawApiRequest, registerCsrfRenewal } from "./rawApiRequest";

const UUID = /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/;

const send = jest.fn<Promise<Response>, [string, RequestInit]>();
globalThis.fetch = (input: string | URL | Request, init: RequestInit = {}) => send(String(input), init);

const answer = (status: number, body?: string, type = "application/json; charset=utf-8") =>
  send.mockResolvedValueOnce(new Response(body, { status, headers: { "Content-Type": type } }));

function sent() {
  const [url, init] = send.mock.lastCall ?? ["", {}];
  return { url, headers: Object.fromEntries(new Headers(init.headers)) };
}

beforeEach(() => send.mockReset());
afterEach(() => jest.restoreAllMocks());

test("a request names itself, and its body only when it has one", async () => {
  answer(200, "{}");
  await rawApiRequest("/api/v1/a");
  expect(sent()).toEqual({
    url: "http://localhost:4100/api/v1/a",
    headers: { "x-request-id": expect.stringMatching(UUID) },
  });
  answer(200, "{}");
  const headers = { "X-Request-ID": "mine" };
  await rawApiRequest("/api/v1/a", { method: "POST", body: "{}", headers });
  expect(sent().headers).toEqual({ "x-request-id": "mine", "content-type": "application/json" });
  answer(200, "{}");
  await rawApiRequest("/api/v1/a", { method: "PUT", body: "GIF89a", headers: { "Content-Type": "image/gif" } });
  expect(sent().headers["content-type"]).toBe("image/gif");
});

test("a browser session is proved by its CSRF token, at the page's own origin", async () => {
  const headers = { Authorization: "Bearer portal-session:csrf-1" };
  answer(204);
  expect(await rawApiRequest("/api/v1/b2b/team", { headers })).toBeUndefined();
  expect(sent().headers).toEqual({ "x-request-id": expect.any(String), "x-csrf-token": "csrf-1" });
  expect(sent().url).toBe("http://localhost:4100/api/v1/b2b/team");

  jest.spyOn(page, "pageOrigin").mockReturnValue("https://example.kz");
  answer(204);
  await rawApiRequest("/api/v1/b2b/team", { headers });
  expect(sent().url).toBe("https://example.kz/api/v1/b2b/team");
  answer(204);
  await rawApiRequest("/api/v1/portal/partner/session");
  expect(sent().url).toBe("https://example.kz/api/v1/portal/partner/session");

  send.mockReset();
  await expect(rawApiRequest("https://elsewhere.kz/api/v1/a", { headers })).rejects.toThrow("same-origin");
  expect(send).not.toHaveBeenCalled();
});

test("no answer is left in the browser for whoever signs in next", async () => {
  answer(204);
  await rawApiRequest("/api/v1/a");
  expect(send.mock.lastCall).toEqual([expect.any(String), expect.objectContaining({ cache: "no-store" })]);
});

test("of the failed calls of a browser session only a refused one goes out again", async () => {
  registerCsrfRenewal(async () => "csrf-2");
  const headers = { Authorization: "Bearer portal-session:csrf-1" };
  answer(409, '{"code":"STALE"}');
  await expect(rawApiRequest("/api/v1/a", { method: "POST", headers })).rejects.toMatchObject({ status: 409 });
  expect(send).toHaveBeenCalledTimes(1);
  answer(403, '{"code":"FORBIDDEN"}');
  answer(204);
  await rawApiRequest("/api/v1/a", { method: "POST", headers });
  expect(sent().headers["x-csrf-token"]).toBe("csrf-2");
});

test.each([
  [
    "a problem document",
    409,
    '{"code":"TEAM_EMAIL_TAKEN","detail":"Taken","errors":[]}',
    undefined,
    "TEAM_EMAIL_TAKEN",
    "Taken",
  ],
  ["other JSON", 502, '{"message":"Bad gateway"}', undefined, null, "API request failed with status 502"],
  ["a page", 502, "<h1>Bad gateway</h1>", "text/html", null, "API request failed with status 502"],
])("a failure with %s", async (_, status, body, type, code, message) => {
  answer(status, body, type);
  const failure = await rawApiRequest<Error>("/api/v1/a").catch((error: Error) => error);
  expect(failure).toBeInstanceOf(ApiError);
  expect([statusOf(failure), codeOf(failure), failure.message, isOffline(failure)]).toEqual([
    status,
    code,
    message,
    false,
  ]);
});

test("a lost connection counts as offline however the platform reports it, a cancelled request does not", async () => {
  const lost = new Error("fetch failed: socket closed");
  send.mockRejectedValueOnce(lost);
  const failure = await rawApiRequest<Error>("/api/v1/a").catch((error: Error) => error);
  expect(failure).toBeInstanceOf(NetworkError);
  expect([isOffline(failure), failure.message, failure.cause]).toEqual([true, lost.message, lost]);

  const broken = new Response("{}");
  jest.spyOn(broken, "text").mockRejectedValueOnce(lost);
  send.mockResolvedValueOnce(broken);
  await expect(rawApiRequest("/api/v1/a")).rejects.toThrow(NetworkError);

  const cancelled = new AbortController();
  cancelled.abort();
  send.mockRejectedValueOnce(lost);
  await expect(rawApiRequest("/api/v1/a", { signal: cancelled.signal })).rejects.toBe(lost);
});

test("an answer that never comes is given up after a minute", async () => {
  jest.useFakeTimers();
  send.mockImplementationOnce(
    (_, { signal }) =>
      new Promise((_resolve, reject) => signal?.addEventListener("abort", () => reject(new Error("aborted")))),
  );
  const failure = rawApiRequest("/api/v1/a").catch(isOffline);
  jest.advanceTimersByTime(60_000);
  jest.useRealTimers();
  expect(await failure).toBe(true);
});

test("a success that can't be read is a failure", async () => {
  answer(200, "");
  await expect(rawApiRequest("/api/v1/a")).rejects.toThrow(SyntaxError);
});
