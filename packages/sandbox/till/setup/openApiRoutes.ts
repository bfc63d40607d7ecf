/*
 * Serves the till's API keys and webhooks, and plays the receiver that a webhook would have.
 * Callers choose the ids of keys, webhooks and pings, so a repeated request can be recognised and
 * makes no second record. Deliveries change state through settle, either when answerWebhook brings
 * an outcome or when a list is read and a queued delivery has waited long enough. Keys, webhooks
 * and deliveries are added at the front of their lists, so the first one is the newest.
 */
import { randomBytes } from "node:crypto";
import type { OneTimeSecret, TillWebhookDelivery } from "../../../client/core/api/ownTill/till";
import { MINUTE } from "../../almaty";
import type { Act, Method, PlaceCall, Route } from "../../area";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { listOf, oneOf, optional, record, text, whole } from "../../read";
import { found, invalid } from "../../refusals";
import { createOnce } from "../../repeats";
import type { World } from "../../world";
import { inTill, TILL_CONFLICT } from "../inTill";
import { type StoredWebhook, type Till, tillOf } from "./tillOf";

const id = text(36, 36);
const readKey = record({ id, name: text(40, 1), scopes: listOf(oneOf("menu", "sales", "stock"), 3) });
const readWebhook = record({
  id,
  url: text(500, 1),
  events: listOf(oneOf("check.closed", "stoplist.changed", "stock.low"), 3),
});
const readOutcome = record({
  delivery_id: text(),
  status: oneOf("queued", "sending", "delivered", "retrying", "failed", "cancelled"),
  response_status: optional(whole(100, 599)),
  error: optional(oneOf("timeout", "dns", "tls", "address", "connect", "secret", "error")),
});

/**
 * A negative "later" gives a moment in the past, as the two-minute limit below needs.
 */
const now = (world: World, later = 0) => instant(world.clock() + later);

/** Only the call that really makes the record gets its secret. */
function issue(world: World, body: { id: string }, prefix: string, create: (secret: string) => void): OneTimeSecret {
  // It stays empty unless "once" runs, so a repeat of the same request gets {} and no secret.
  const answer: OneTimeSecret = {};
  const once = () => {
    answer.secret = `${prefix}_${randomBytes(16).toString("hex")}`;
    create(answer.secret);
  };
  createOnce(world, body.id, body, once, TILL_CONFLICT);
  return answer;
}

function issueKey({ keys }: Till, { world, body }: PlaceCall) {
  const key = readKey(body);
  if (key.scopes.length === 0) throw invalid("scopes", "A key reads something.");
  return issue(world, key, "tavo", (secret) => {
    // The limit is checked while the key is being made, not before, so repeating the request for
    // the fifth key is not refused. Revoked keys leave room for new ones.
    if (keys.filter(({ revoked_at }) => !revoked_at).length >= 5) throw new Refusal(409, "TILL_STATE_INVALID");
    keys.unshift({
      ...key,
      prefix: secret.slice(0, 9),
      created_at: now(world),
      revoked_at: null,
      last_used_at: null,
      calls: [],
    });
  });
}

function addWebhook({ webhooks }: Till, { world, body }: PlaceCall) {
  const hook = readWebhook(body);
  if (!/^https:\/\/[^/]+\.[a-z]/i.test(hook.url) || !URL.canParse(hook.url)) throw invalid("url", "Not a public site.");
  if (hook.events.length === 0) throw invalid("events", "A webhook tells of something.");
  return issue(world, hook, "sign", () => {
    if (webhooks.length >= 3) throw new Refusal(409, "TILL_STATE_INVALID");
    webhooks.unshift({ ...hook, created_at: now(world), deliveries: [] });
  });
}

function ping({ webhooks }: Till, { world, body, param }: PlaceCall) {
  const { deliveries } = found(webhooks, param("webhookId"));
  const test = record({ id })(body);
  // A repeated ping with the same id queues nothing new.
  if (deliveries.some((each) => each.id === test.id)) return;
  deliveries.unshift({
    ...test,
    event: "ping",
    status: "queued",
    attempts: 0,
    response_status: null,
    error: null,
    created_at: now(world),
    delivered_at: null,
    next_attempt_at: null,
  });
}

function settle(
  world: World,
  delivery: TillWebhookDelivery,
  outcome: Pick<TillWebhookDelivery, "status" | "response_status" | "error">,
) {
  // The defaults fill in only what the outcome leaves undefined: a delivery without a response
  // status counts as 200 when delivered, and as null otherwise.
  const { status, response_status = status === "delivered" ? 200 : null, error = null } = outcome;
  // A delivered or retrying outcome adds one attempt: from 0, retrying gives 1 and a next attempt
  // in five minutes, and delivered then gives 2. Failed sets 6 whatever came before, and the other
  // states leave the number alone.
  const tried = status === "delivered" || status === "retrying";
  return Object.assign(delivery, {
    status,
    response_status,
    error,
    attempts: status === "failed" ? 6 : delivery.attempts + Number(tried),
    delivered_at: status === "delivered" ? now(world) : null,
    next_attempt_at: status === "retrying" ? now(world, 5 * MINUTE) : null,
  });
}

/** When nobody plays the receiver, it takes a delivery after two minutes. */
function deliveriesOf(world: World, { deliveries }: StoredWebhook) {
  const due = deliveries.filter(
    ({ status, created_at }) => status === "queued" && created_at < now(world, -2 * MINUTE),
  );
  // Nothing runs in the background. The delivery is settled when somebody reads the list, and
  // delivered_at is the moment of that reading.
  for (const delivery of due) settle(world, delivery, { status: "delivered" });
  return deliveries;
}

const inApi = (method: Method, path: string, handle: (till: Till, call: PlaceCall) => unknown) =>
  inTill(method, path, (call) => handle(tillOf(call.world, call.place.id), call), { flag: "api" });

export const openApiRoutes: Route[] = [
  inApi("GET", "/api-keys", ({ keys }) => ({ keys: keys.map(({ calls: _, ...key }) => key) })),
  inApi("POST", "/api-keys", issueKey),
  inApi("POST", "/api-keys/:keyId/revoke", ({ keys }, { world, param }) => {
    // Revoking twice keeps the first time.
    found(keys, param("keyId")).revoked_at ??= now(world);
  }),
  inApi("GET", "/api-keys/:keyId/calls", ({ keys }, { param }) => ({ calls: found(keys, param("keyId")).calls })),
  inApi("GET", "/webhooks", ({ webhooks }, { world }) => ({
    webhooks: webhooks.map((hook) => ({ ...hook, deliveries: undefined, last: deliveriesOf(world, hook)[0] ?? null })),
  })),
  inApi("POST", "/webhooks", addWebhook),
  inApi("POST", "/webhooks/:webhookId/delete", (till, { param }) => {
    // The list is replaced, not changed, so this handler needs the till itself and not its
    // destructured webhooks.
    till.webhooks = till.webhooks.filter((hook) => hook.id !== param("webhookId"));
  }),
  inApi("POST", "/webhooks/:webhookId/ping", ping),
  inApi("GET", "/webhooks/:webhookId/deliveries", ({ webhooks }, { world, param }) => ({
    deliveries: deliveriesOf(world, found(webhooks, param("webhookId"))),
  })),
];

/** The receiver of a webhook answers, or doesn't. */
export const answerWebhook: Act = (world, body) => {
  const { delivery_id, ...outcome } = readOutcome(body);
  // An act comes without a place, so the delivery is sought among the webhooks of all tills.
  const all = [...world.tills.values()].flatMap(({ webhooks }) => webhooks.flatMap(({ deliveries }) => deliveries));
  return settle(world, found(all, delivery_id), outcome);
};
