import assert from "node:assert/strict";
import { randomUUID } from "node:crypto";
import { startWebSession } from "../account/sessions";
import { areas } from "../areas";
import { createWorld } from "../createWorld";
import { FIRST_PLACE } from "../demoPlaces";
import { sandboxApp } from "../server/sandboxApp";

/** For tests: a fresh sandbox on a Wednesday afternoon, and the tills' API as the first owner calls it. */
export function testCabinet() {
  const time = { now: Date.parse("2026-03-18T15:00:00+05:00") };
  const world = createWorld(() => time.now);
  const app = sandboxApp(areas, world);
  const [owner] = world.accounts;
  assert.ok(owner);
  const { cookie, csrf } = startWebSession(world, owner, "partner");

  async function call<T>(method: string, path: string, body?: unknown, placeId = FIRST_PLACE) {
    const response = await app.request(`/api/v1/b2b/places/${placeId}/till${path}`, {
      method,
      headers: { Cookie: `tavo_session=${cookie}`, "X-CSRF-Token": csrf, "X-Request-ID": randomUUID() },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    const answer: T & { code?: string } = text ? JSON.parse(text) : {};
    return { answer, said: response.ok ? "ok" : `${response.status} ${answer.code}` };
  }

  async function get<T>(path: string, placeId?: string): Promise<T> {
    const { answer, said } = await call<T>("GET", path, undefined, placeId);
    assert.equal(said, "ok");
    return answer;
  }

  return { world, time, call, get };
}
