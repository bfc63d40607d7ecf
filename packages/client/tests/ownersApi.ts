/*
 * Calls the sandbox's API as the owner, apart from the session that the application under test
 * holds. Each call signs in anew and sends its request with the token it got, so nothing is kept
 * between calls.
 */
import { PASSWORD } from "./sandbox";

export const OWNER = "aliya@tamyz.example";

export type OwnersApi = <T>(path: string, body?: object) => Promise<T>;

/** Calls below /api/v1/b2b/ as the owner makes them on another device: a GET, or with a body a POST. */
export function ownersApi(url: string): OwnersApi {
  const send = async (path: string, headers: object, body?: object) => {
    const answer = await fetch(`${url}/api/v1/b2b/${path}`, {
      method: body ? "POST" : "GET",
      headers: { ...headers, "Content-Type": "application/json" },
      body: body && JSON.stringify(body),
    });
    // The sign-in passes here too, so its refusal also rejects, with "app/sessions" in the
    // message.
    if (!answer.ok) throw new Error(`${path}: ${answer.status} ${await answer.text()}`);
    // A 204 has no body, and json() would reject on it.
    return answer.status === 204 ? undefined : answer.json();
  };
  return async (path, body) => {
    const device = { platform: "android", device_name: "Android" };
    const { access_token } = await send("app/sessions", {}, { email: OWNER, password: PASSWORD, ...device });
    return send(path, { Authorization: `Bearer ${access_token}`, "Idempotency-Key": crypto.randomUUID() }, body);
  };
}
